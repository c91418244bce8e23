/*
 * Invents the people who fill a fleet's posts around those already aboard. For each ship the
 * standard posts are reduced by the ranks taken there and by the intended gaps; further hands and
 * people on leave are then appended. Names come from a person's place in that joined list, and the
 * months served from dice seeded with ship, rank and place, so the same input gives the same crew.
 */
import type { Rank } from '@/utils/ranks/ranks';
import { dice } from './dice';

/** One of the people who fill a fleet's posts. */
export interface Hand {
  name: string;
  rank: Rank;
  /** None: on leave. */
  ship: number | null;
  /**
   * Whole months served so far, from 0 to two less than the contract: 0 to 2 of 4, or 0 to 6 of 8.
   */
  months: number;
  contractMonths: number;
}

/**
 * A rank stands here once for each post, so a ship has three able seamen and two oilers among its
 * 13.
 */
const POSTS: readonly Rank[] = [
  'Kaptan (Master)',
  '2. Kaptan (Chief Officer)',
  '3. Kaptan (2nd Officer)',
  'Baş Mühendis (Chief Engineer)',
  '2. Mühendis (2nd Engineer)',
  'Elektrik Zabiti (ETO)',
  'Güverte Lostromosu (Bosun)',
  'Usta Gemici (Able Seaman)',
  'Usta Gemici (Able Seaman)',
  'Usta Gemici (Able Seaman)',
  'Yağcı (Oiler)',
  'Yağcı (Oiler)',
  'Aşçı (Cook)',
];

/** Posts that the company still has to fill. */
const GAPS = new Map<number, readonly Rank[]>([
  [1, ['Elektrik Zabiti (ETO)', 'Yağcı (Oiler)']],
  [2, ['Usta Gemici (Able Seaman)', 'Güverte Lostromosu (Bosun)', '3. Kaptan (2nd Officer)']],
  [4, ['3. Kaptan (2nd Officer)', 'Aşçı (Cook)']],
  [5, ['Usta Gemici (Able Seaman)', 'Güverte Lostromosu (Bosun)', 'Yağcı (Oiler)']],
  [6, ['Elektrik Zabiti (ETO)', 'Güverte Lostromosu (Bosun)', 'Usta Gemici (Able Seaman)']],
]);

/** Whom the large ships have besides. */
const FURTHER: readonly (readonly [ship: number, rank: Rank])[] = [
  [0, '3. Mühendis (3rd Engineer)'],
  [0, 'Fitter'],
  [0, 'Gemici (Ordinary Seaman)'],
  [0, 'Kamarot (Steward)'],
  [3, '3. Mühendis (3rd Engineer)'],
  [3, 'Gemici (Ordinary Seaman)'],
];

const ON_LEAVE: readonly Rank[] = [
  'Kaptan (Master)',
  '3. Kaptan (2nd Officer)',
  'Baş Mühendis (Chief Engineer)',
  '3. Mühendis (3rd Engineer)',
  'Elektrik Zabiti (ETO)',
  'Usta Gemici (Able Seaman)',
  'Usta Gemici (Able Seaman)',
  'Yağcı (Oiler)',
  'Fitter',
  'Kamarot (Steward)',
];

/**
 * 41 first names against 37 last names: the lengths share no factor, so pairs repeat only after
 * 1,517 people. Index 41 is Ahmet again, but with Borda instead of Abaşo. Keep this when adding
 * names.
 */
const FIRST_NAMES =
  'Ahmet,Aylin,Barış,Berna,Can,Cemile,Deniz,Derya,Emre,Esra,Ferhat,Figen,Gökhan,Gül,Halil,Hande,İlker,İpek,Kaan,Kübra,Levent,Leyla,Mehmet,Merve,Nihat,Nur,Orhan,Özge,Polat,Reyhan,Rıza,Sevgi,Sinan,Şule,Tamer,Tuğba,Ufuk,Ülkü,Volkan,Yasemin,Zafer'.split(
    ',',
  );
const LAST_NAMES =
  'Abaşo,Alabora,Babafingo,Baston,Borda,Camadan,Cunda,Çarmık,Dalgakıran,Demirli,Filika,Flok,Gabya,Güverte,Halat,Iskota,İskandil,Kalyon,Kamara,Kasara,Kerteriz,Laşka,Mandar,Matafora,Orsa,Palanga,Puntel,Randa,Salma,Serdümen,Tornistan,Trinket,Usturmaça,Vardavela,Yelkenci,Yeke,Zincirlik'.split(
    ',',
  );

/** The lists have no common length, so that no two people have one name. */
export const inventedName = (index: number) =>
  `${FIRST_NAMES[index % FIRST_NAMES.length]} ${LAST_NAMES[index % LAST_NAMES.length]}`;

/** Officers change after four months, hands after six or eight. */
const contractOf = (rank: Rank) =>
  /^(Kaptan|2\. Kaptan|Baş)/.test(rank) ? 4 : /Zabiti|Mühendis/.test(rank) ? 6 : 8;

/** Fills every post of the ships that none of the people there holds already. */
export function fillPosts(ships: number, aboard: readonly { rank: string; ship: number | null }[]): Hand[] {
  const open = Array.from({ length: ships }, (_, ship) => {
    const taken = [
      ...aboard.filter((hand) => hand.ship === ship).map(({ rank }) => rank),
      ...(GAPS.get(ship) ?? []),
    ];
    // Each taken entry strikes out one post of its rank and is used up by it, so duplicates count
    // singly. On ship 5 with nobody aboard, the three gaps leave 10 of 13 posts, two able seamen
    // and one oiler among them. A rank outside POSTS strikes out nothing.
    return POSTS.filter((rank) => {
      const at = taken.indexOf(rank);
      if (at >= 0) taken.splice(at, 1);
      return at < 0;
    }).map((rank) => ({ rank, ship }));
  }).flat();
  const further = FURTHER.map(([ship, rank]) => ({ rank, ship }));
  return [...open, ...further, ...ON_LEAVE.map((rank) => ({ rank, ship: null }))].map(
    ({ rank, ship }, index) => {
      const contractMonths = contractOf(rank);
      // The place is part of the seed, so two able seamen of one ship differ. One more person
      // aboard moves the later places, and with them names and months.
      const months = Math.floor(dice(`${ship}${rank}${index}`).upTo(contractMonths - 1));
      return { name: inventedName(index), rank, ship, months, contractMonths };
    },
  );
}
