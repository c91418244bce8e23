import { categorizeVesselType, type VesselCategory } from '@/utils/ships/vesselTypes';
import { fold } from './fold';

interface ShipWords {
  words: RegExp;
  categories: readonly VesselCategory[];
  /** Where a category holds more than one kind: the folded types that are meant. */
  types?: RegExp;
}

/** Kinds of ships that people ask for; the first whose words stand in a question is meant. */
const KINDS = {
  Tanker: { words: /\btanker|\blpg|\blng|\bkimyasal/, categories: ['tanker'] },
  Konteyner: { words: /\bkonteyner|\bcontainer/, categories: ['container'] },
  'Kuru Yük': { words: /\bkuru ?yuk|\bdokme|\bbulk|\bcargo/, categories: ['bulk', 'general_cargo'] },
  Yat: { words: /\byat(ta|lar|larda|ci)?\b|\byacht/, categories: ['passenger_yacht'], types: /yat|yacht/ },
  Yolcu: {
    words: /\byolcu|\bferibot|\bferry|\bcruise|\bkruvaziyer|\bpassenger/,
    categories: ['passenger_yacht'],
    types: /^(?!.*(yat|yacht))/,
  },
} satisfies Record<string, ShipWords>;
export type ShipKind = keyof typeof KINDS;
export const SHIP_KINDS = Object.keys(KINDS) as ShipKind[];

export const shipKindIn = (folded: string): ShipKind | undefined =>
  SHIP_KINDS.find((kind) => KINDS[kind].words.test(folded));

export function isOfKind(vesselType: string | undefined, kind: ShipKind): boolean {
  const { categories, types }: ShipWords = KINDS[kind];
  const isOfCategory = categories.some((category) => category === categorizeVesselType(vesselType));
  return isOfCategory && (types?.test(fold(vesselType ?? '')) ?? true);
}

/** Papers and ranks are written in capitals too. */
const NO_SHIP = /^(ETO|STCW|ECDIS|GMDSS|PSCRB|LPG|LNG|IMO|UAB)$/;
/** "M/V TURKUAZ ADA", "ADA 2": a word of at least three capitals, and further ones or a number. */
const IN_CAPITALS = /(?:\p{Lu}+\/\p{Lu} )?\p{Lu}{3,}(?: (?:\p{Lu}{2,}|\d+)(?!\p{Ll}))*/gu;
const BEFORE_SHIP = /((?:\S+ ){0,2}\S+) gemisi/i;

/** The ship that a question names, perhaps with a word too many. */
export function shipIn(text: string): string | undefined {
  // Who writes everything in capitals names nothing by them.
  const names = /\p{Ll}/u.test(text) ? text.match(IN_CAPITALS) : null;
  return names?.find((name) => !NO_SHIP.test(name)) ?? BEFORE_SHIP.exec(text)?.[1];
}

/** "M/V", "M/T", "S/Y" and the like. */
const PREFIX = /^(m [vty]|s y|lpg c|lng c) /;

/** Whether people mean this ship: by its whole name, with or without the prefix, or by some words of it. */
export function isShipNamed(name: string | undefined, wanted: string | undefined): boolean {
  if (!wanted) return true;
  const own = fold(name ?? '').replace(PREFIX, '');
  const said = fold(wanted).replace(PREFIX, '');
  return own !== '' && (` ${said} `.includes(` ${own} `) || ` ${own} `.includes(` ${said} `));
}
