import { normalizePositionName } from '@/utils/ranks/normalizePositionName';
import { RANKS, type Rank } from '@/utils/ranks/ranks';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { foldWords } from '@/utils/text/foldWords';

/** What people call a rank besides its two names. */
const OTHER_NAMES: Record<string, Rank> = {
  suvari: 'Kaptan (Master)',
  'ikinci kaptan': '2. Kaptan (Chief Officer)',
  'ucuncu kaptan': '3. Kaptan (2nd Officer)',
  'ikinci zabit': '3. Kaptan (2nd Officer)',
  'dorduncu kaptan': '4. Kaptan (3rd Officer)',
  'ucuncu zabit': '4. Kaptan (3rd Officer)',
  basmuhendis: 'Baş Mühendis (Chief Engineer)',
  carkcibasi: 'Baş Mühendis (Chief Engineer)',
  'ikinci muhendis': '2. Mühendis (2nd Engineer)',
  'ucuncu muhendis': '3. Mühendis (3rd Engineer)',
  'dorduncu muhendis': '4. Mühendis (4th Engineer)',
  eto: 'Elektrik Zabiti (ETO)',
  lostromo: 'Güverte Lostromosu (Bosun)',
};

/** Longest first: "usta gemici" is no "gemici". */
const NAMES: [name: string, rank: Rank][] = [
  ...RANKS.flatMap((rank) => rank.split('(').map((name): [string, Rank] => [foldWords(name), rank])),
  ...Object.entries(OTHER_NAMES),
].sort(([a], [b]) => b.length - a.length);

/** "Kaptan, …" and "kaptanım" speak to the assistant and name no rank. */
const ADDRESS = /^(merhaba |selam )?kaptan(im)? (?=bana|benim|bir |su |bu |nasil|ne |en )|\bkaptanim\b/;

/** Endings may follow a name, but no other letters a short one such as "ETO". */
const isNamed = (words: string, name: string) =>
  ` ${words} `.includes(name.length > 3 ? ` ${name}` : ` ${name} `);

/** The rank that a folded question names in any form. */
export function rankIn(folded: string): Rank | undefined {
  const words = folded.replace(ADDRESS, '');
  return NAMES.find(([name]) => isNamed(words, name))?.[1];
}

/** One rank has several spellings: posts for a ship's gaps say "(Chief Eng)", seafarers "(Chief Engineer)". */
export const isSameRank = (one: string | undefined, other: string | undefined) =>
  toPositionQueryKey(one) === toPositionQueryKey(other);

/** A rank as a model may write it. */
export function readRank(text: string | undefined): Rank | undefined {
  if (!text) return undefined;
  const known = normalizePositionName(text);
  return RANKS.find((rank) => rank === known) ?? rankIn(foldWords(text));
}
