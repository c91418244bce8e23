import { categorizeVesselType, type VesselCategory } from '@/utils/ships/vesselTypes';
import { foldWords } from '@/utils/text/foldWords';
import { rankIn } from './ranks';

interface ShipWords {
  words: RegExp;
  categories: readonly VesselCategory[];
  /** Where a category holds more than one kind: the folded types that are meant. */
  types?: RegExp;
}

/** Kinds of ships that people ask for; the first whose words stand in a question is meant. */
const KINDS = {
  'LNG/LPG Tankeri': {
    words: /\blpg|\blng|\bga[sz] (tanker|gemi|carrier|ship)/,
    categories: ['tanker'],
    types: /l[pn]g|\bga[sz]\b/,
  },
  'Kimyasal Tanker': { words: /\bkimyasal|\bchemical/, categories: ['tanker'], types: /kimyasal|chemical/ },
  Tanker: { words: /\btanker/, categories: ['tanker'] },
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
  return isOfCategory && (types?.test(foldWords(vesselType ?? '')) ?? true);
}

/** Papers, ranks and what somebody stresses are written in capitals too. */
const NO_SHIP =
  /^(eto|stcw|ecdis|gmdss|pscrb|lpg|lng|imo|uab|usd|eur|try|tum|butun|hepsi|acil|hemen|lutfen|kritik|filo|gemi|personel|all|now|urgent)$/;
/** "M/V TURKUAZ ADA", "ADA-2": a word of at least three capitals, and further ones or a number. */
const IN_CAPITALS = /(?:\p{Lu}+\/\p{Lu} )?\p{Lu}{3,}(?:[ -](?:\p{Lu}{2,}|\d+)(?!\p{Ll}))*/gu;
/** "Hangi gemisinde" and "kaç gemisi" name none. */
const BEFORE_SHIP = /(?<!\S)((?:\S+ ){0,2}(?!(?:hangi|kaç|her|tüm|bütün|bir) )\S+) gemisi/i;

/** What looks like a ship's name in a question, perhaps with a word too many. */
export function shipIn(text: string): string | undefined {
  // Who writes everything in capitals names nothing by them.
  const names = /\p{Ll}/u.test(text) ? text.match(IN_CAPITALS) : null;
  return (
    names?.find((name) => !NO_SHIP.test(foldWords(name)) && !rankIn(foldWords(name))) ??
    BEFORE_SHIP.exec(text)?.[1]
  );
}
