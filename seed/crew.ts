import type { CrewMember } from '@/services/crew/crewMember';
import type { NewDocument } from '@/services/storedDocument';
import { dateInDays, daysAgo } from './dates';
import type { Document } from './document';
import { SHIPS } from './ships';

/** [name, rank, ship (none: on leave), months since joining, days until the first paper ends, linked account] */
type Row = [
  name: string,
  rank: string,
  ship: number | null,
  months: number,
  papersEndIn: number,
  userUid?: string,
];

const CREW: Record<string, Row[]> = {
  turkuazpusula: [
    ['Rüya Dalyan', 'Kaptan (Master)', 0, 3, 400],
    ['Onur Mendirek', '2. Kaptan (Chief Officer)', 0, 5, 320],
    ['Ege Halat', 'Güverte Lostromosu (Bosun)', 0, 0, 48, 'egehalat'],
    ['Cem Lombar', 'Baş Mühendis (Chief Engineer)', 0, 1, 700],
    ['Aslı Kabotaj', 'Usta Gemici (Able Seaman)', 0, 4, 83],
    ['Tarık Ambar', 'Kaptan (Master)', 1, 6, 500],
    ['Melis Vinç', '3. Kaptan (2nd Officer)', 1, 2, 610],
    ['Sarp Kamara', 'Yağcı (Oiler)', 1, 1, -6],
    ['Ilgaz Sintine', '2. Mühendis (2nd Engineer)', 2, 3, 240],
    ['Pınar Küpeşte', 'Aşçı (Cook)', 2, 5, 150],
    ['Kuzey Palamar', 'Kaptan (Master)', 3, 0, 820],
    ['Defne Lumbuz', 'Elektrik Zabiti (ETO)', 3, 4, 365],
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

const CONTRACT_MONTHS = 6;

export const crewDocuments = (): Document[] =>
  Object.entries(CREW).flatMap(([companyUid, rows]) => {
    const fleet = SHIPS.filter((ship) => ship.companyUid === companyUid);
    return rows.map(
      ([name, rank, ship, months, papersEndIn, userUid], index): Document => [
        `crew/${companyUid}Crew${index + 1}`,
        {
          name,
          rank,
          vessel: ship === null ? '' : fleet[ship]!.name,
          phone: `+90 500 000 ${String(10 + index)} ${String(10 + companyUid.length)}`,
          email: '',
          joinDate: dateInDays(-months * 30 - 4),
          contractMonths: String(CONTRACT_MONTHS),
          passportExp: dateInDays(papersEndIn + 900),
          seamanBookExp: dateInDays(papersEndIn + 500),
          medicalExp: dateInDays(papersEndIn),
          stcwExp: dateInDays(papersEndIn + 700),
          stcwPSCRExp: dateInDays(papersEndIn + 620),
          stcwPSSRExp: dateInDays(papersEndIn + 620),
          stcwSurvivalExp: dateInDays(papersEndIn + 620),
          stcwFireExp: dateInDays(papersEndIn + 580),
          stcwFirstAidExp: dateInDays(papersEndIn + 580),
          visaExp: '',
          endorsementExp: '',
          vaccinationExp: dateInDays(papersEndIn + 2000),
          yellowFeverExp: '',
          companyUid,
          userUid: userUid ?? null,
          source: userUid ? 'keldo' : undefined,
          createdAt: daysAgo(months * 30 + 10),
        } satisfies NewDocument<CrewMember>,
      ],
    );
  });
