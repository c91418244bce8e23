/*
 * Produces the crew records of the demo companies from a table of named people. `crewOf` turns a
 * company's rows into `CrewPerson` values and, for one company, adds further hands from
 * `fillPosts` with papers drawn by `chancePapers`. `crewDocument` then resolves ship, dates and
 * contact details into a document. A person's place in the combined list decides the document id
 * and phone number, so order matters throughout.
 */
import type { CrewMember } from '@/services/crew/crewMember';
import type { NewDocument } from '@/services/storedDocument';
import type { CrewExpiryDates } from '@/utils/crew/crewRecord';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { emailOf } from './companies';
import { dateInDays, daysAgo } from './dates';
import { dice } from './dice';
import type { Document } from './document';
import { fillPosts } from './fullCrew';
import { ALL_SHIPS, type Ship } from './ships';

/** [name, rank, ship (none: on leave), months since joining, days until the first paper ends, linked account] */
type Row = [
  name: string,
  rank: string,
  ship: number | null,
  months: number,
  papersEndIn: number,
  userUid?: string,
];

/** Its fleet is fully manned, as far as it goes: the rest of its people comes from `fillPosts`. */
const FULL_CREW = 'turkuazpusula';

/**
 * A ship number is a position in that company's own fleet, not in ALL_SHIPS. Negative paper days
 * mean already expired: -6 gives a medical certificate that ended six days ago.
 */
const CREW: Record<string, Row[]> = {
  turkuazpusula: [
    ['Rüya Dalyan', 'Kaptan (Master)', 0, 3, 400],
    ['Onur Mendirek', '2. Kaptan (Chief Officer)', 0, 5, 320],
    ['Ege Halat', 'Güverte Lostromosu (Bosun)', 0, 0, 48, 'egehalat'],
    ['Cem Lombar', 'Baş Mühendis (Chief Engineer)', 0, 1, 700],
    ['Aslı Kabotaj', 'Usta Gemici (Able Seaman)', 0, 4, 83],
    ['Tarık Ambar', 'Kaptan (Master)', 1, 4, 500],
    ['Melis Vinç', '3. Kaptan (2nd Officer)', 1, 2, 610],
    ['Sarp Kamara', 'Yağcı (Oiler)', 1, 1, -6],
    ['Ilgaz Sintine', '2. Mühendis (2nd Engineer)', 2, 3, 240],
    ['Pınar Küpeşte', 'Aşçı (Cook)', 2, 5, 150],
    ['Kuzey Palamar', 'Kaptan (Master)', 3, 0, 820],
    ['Defne Lumbuz', 'Elektrik Zabiti (ETO)', 3, 4, 365],
    ['Hakan Omurga', 'Baş Mühendis (Chief Engineer)', 3, 2, 460, 'hakanomurga'],
    ['Cihan Lostra', 'Güverte Lostromosu (Bosun)', 3, 4, 690, 'cihanlostra'],
    ['Efe Irgat', 'Gemici (Ordinary Seaman)', null, 9, 290],
    ['Su Kerteriz', '4. Kaptan (3rd Officer)', null, 8, 540],
  ],
  poyrazkapisi: [
    ['Hazar Manifold', 'Kaptan (Master)', 0, 2, 450],
    ['İdil Pompa', '2. Mühendis (2nd Engineer)', 1, 4, 380],
    ['Mert Kargo', 'Usta Gemici (Able Seaman)', 2, 1, 200],
  ],
  martiburnu: [
    ['Naz Lashing', '2. Kaptan (Chief Officer)', 0, 3, 330],
    ['Volkan Ambar', 'Usta Makine Tayfası (Able Seafarer Engine)', 1, 2, 275],
  ],
  yakamozkiyi: [['Çınar Cer', 'Kaptan (Master)', 0, 1, 600]],
  incifeneri: [['Bahar Rampa', 'Güverte Lostromosu (Bosun)', 0, 2, 410]],
};

/**
 * Goes to the people named in CREW; those from `fillPosts` bring their own contract length.
 */
const CONTRACT_MONTHS = 6;
/** Verified papers of who has an account. */
const UPLOADS = 7;

/**
 * The medical certificate ends first and the other dated papers follow at fixed distances. With 48
 * days, the medical ends in 48, the fire training in 628 and the passport in 948.
 */
const papersFrom = (days: number): CrewExpiryDates => ({
  passportExp: dateInDays(days + 900),
  seamanBookExp: dateInDays(days + 500),
  medicalExp: dateInDays(days),
  stcwExp: dateInDays(days + 700),
  stcwPSCRExp: dateInDays(days + 620),
  stcwPSSRExp: dateInDays(days + 620),
  stcwSurvivalExp: dateInDays(days + 620),
  stcwFireExp: dateInDays(days + 580),
  stcwFirstAidExp: dateInDays(days + 580),
  visaExp: '',
  endorsementExp: '',
  vaccinationExp: dateInDays(days + 2000),
  yellowFeverExp: '',
});

/** Nearly everybody's papers are good for a while; a few have run out, or will in weeks. */
export function chancePapers(name: string): CrewExpiryDates {
  // The exceptions below are spread after `papers`, so that a visa, fire training or passport date
  // drawn here replaces the ordinary one.
  const chance = dice(name);
  const papers = papersFrom(100 + Math.floor(chance.upTo(560)));
  const hasVisa = chance.happens(0.6);
  return {
    ...papers,
    ...(hasVisa && { visaExp: dateInDays(120 + Math.floor(chance.upTo(1500))) }),
    ...(chance.happens(0.02) && { stcwFireExp: dateInDays(5 + Math.floor(chance.upTo(50))) }),
    ...(chance.happens(0.06) && { passportExp: dateInDays(65 + Math.floor(chance.upTo(25))) }),
  };
}

/**
 * The common form of named and filled-in people. Ship and months are still numbers here;
 * `crewDocument` makes a name and dates of them.
 */
export type CrewPerson = Pick<CrewMember, 'name' | 'rank' | 'userUid'> & {
  ship: number | null;
  months: number;
  contractMonths: number;
  papers: CrewExpiryDates;
};

/**
 * The company must have an entry in CREW. `ships` is the size of its fleet and matters only where
 * posts are filled.
 */
function crewOf(companyUid: string, ships: number): CrewPerson[] {
  const named = CREW[companyUid]!.map(
    ([name, rank, ship, months, papersEndIn, userUid]): CrewPerson => ({
      ...{ name, rank, ship, months, userUid },
      contractMonths: CONTRACT_MONTHS,
      papers: papersFrom(papersEndIn),
    }),
  );
  if (companyUid !== FULL_CREW) return named;
  // Tells `fillPosts` who is already there. People on leave are passed along too, with null as
  // their ship.
  const aboard = named.map(({ rank = '', ship }) => ({ rank, ship }));
  return [
    ...named,
    ...fillPosts(ships, aboard).map((hand) => ({ ...hand, papers: chancePapers(hand.name) })),
  ];
}

/**
 * `index` counts from 0 within one company, and the id adds 1. It also spreads out the phone
 * numbers: index 95 at turkuazpusula, a uid of 13 letters, gives 1, 15 and 23 as the varying
 * parts. A ship number must exist in `fleet`, or reading its name throws. Three months of service
 * means joining 94 days ago and a record created 100 days ago, so the record is always older than
 * the joining date.
 */
export const crewDocument = (
  companyUid: string,
  fleet: readonly Ship[],
  { name, rank, ship, months, contractMonths, papers, userUid }: CrewPerson,
  index: number,
): Document => [
  `crew/${companyUid}Crew${index + 1}`,
  {
    ...{ name, rank, ...papers },
    vessel: ship === null ? '' : fleet[ship]!.name,
    phone: `+90 500 00${Math.floor(index / 90)} ${10 + (index % 90)} ${10 + companyUid.length}`,
    email: emailOf(userUid ?? foldTurkish(name!).replaceAll(' ', '.')),
    joinDate: dateInDays(-months * 30 - 4),
    contractMonths: String(contractMonths),
    companyUid,
    userUid: userUid ?? null,
    source: userUid ? 'keldo' : undefined,
    uploadedDocCount: userUid ? UPLOADS : undefined,
    verifiedDocCount: userUid ? UPLOADS : undefined,
    createdAt: daysAgo(months * 30 + 10),
  } satisfies NewDocument<CrewMember>,
];

export const crewDocuments = (): Document[] =>
  Object.keys(CREW).flatMap((companyUid) => {
    // Filtering keeps the order of ALL_SHIPS, which gives the ship numbers in CREW their meaning.
    // Reordering a company's ships there moves its people to other vessels.
    const fleet = ALL_SHIPS.filter((ship) => ship.companyUid === companyUid);
    return crewOf(companyUid, fleet.length).map((person, index) =>
      crewDocument(companyUid, fleet, person, index),
    );
  });
