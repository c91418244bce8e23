import { withoutTurkishLetters } from '@/utils/text/foldTurkish';

/** A ship's type is free text on ships and posts. Here stands what queries, forms and cards make of it. */

type Words<Name> = readonly (readonly [name: Name, words: RegExp])[];

/** For queries (`vesselTypeCategory` of a post). The first row that fits decides: an anchor handling tug is a tug. */
const CATEGORIES = [
  [
    'tanker',
    /tanker|chemical|lpg|lng|cng|product|oil|crude|cpp|dpp|petroleum|vlcc|ulcc|suezmax|aframax|gas carrier/,
  ],
  [
    'bulk',
    /bulk|dokme|ore carrier|woodchip|wood chip|cement carrier|coal carrier|panamax|supramax|handymax|capesize|laker/,
  ],
  ['container', /container|konteyner|cellular|feeder|box ?ship|teu/],
  [
    'general_cargo',
    /cargo|kuru|multi-?purpose|mpv|break-?bulk|single deck|tween deck|tweendecker|heavy lift|timber/,
  ],
  ['ro-ro', /ro[- ]?ro|ro ?pax|pcc|pctc|car carrier|vehicle carrier|conro/],
  ['tugboat', /tug|romorkor|workboat|pusher|tow|ahst|anchor handling/],
  ['passenger_yacht', /yolcu|passenger|yat|yacht|cruise|ferry|feribot|catamaran/],
  [
    'offshore',
    /offshore|osv|psv|supply vessel|crew ?boat|dsv|subsea|seismic|research|survey|dredger|barge|cable layer|pipe layer|accommodation|is gemisi/,
  ],
] as const satisfies Words<string>;
export type VesselCategory = (typeof CATEGORIES)[number][0];
export const isVesselCategory = (text: string) => CATEGORIES.some(([category]) => category === text);

const CATEGORY_LABELS = {
  bulk: 'Bulk Carrier',
  container: 'Konteyner',
  general_cargo: 'Kuru Yük',
  'ro-ro': 'Ro-Ro',
  tugboat: 'Römorkör',
  passenger_yacht: 'Yat / Yolcu',
  offshore: 'Offshore / İş Gemisi',
} satisfies Record<Exclude<VesselCategory, 'tanker'>, string>;
const hasLabel = (category: string): category is keyof typeof CATEGORY_LABELS =>
  Object.hasOwn(CATEGORY_LABELS, category);

/** A ship's own type becomes one of these. The first row that fits decides. */
const STANDARD_TYPES = [
  ['Chemical Tanker', /chemical|kimyasal|methanol|acid|phenol/],
  [
    'LNG/LPG Carrier',
    /lpg|lng|cng|gas carrier|gaz tankeri|l\.p\.g\.|l\.n\.g\.|methane|propane|butane|ammonia|ethylene/,
  ],
  ['Oil Tanker', /oil|crude|petroleum|vlcc|ulcc|aframax|suezmax|tanker|product/],
  [
    'Bulk Carrier',
    /bulk|dokme|(?<!offsh)ore|coal|cement|wood ?chip|grain|self[- ]trimming|laker|panamax|supramax|handymax|capesize/,
  ],
  ['Container Ship', /container|konteyner|cellular|feeder|box ?ship/],
  ['Ro-Ro', /ro[- ]?ro|car carrier|pcc|pctc|conro|ro ?pax|vehicle carrier/],
  ['Tug Boat', /tug|romorkor|pusher|tow|ahst|anchor handling/],
  ['Passenger Ship', /passenger|yolcu|cruise|ferry|yacht|yat|catamaran|pax/],
  [
    'Offshore / İş Gemisi',
    /offshore|osv|psv|supply vessel|crew ?boat|workboat|dsv|subsea|seismic|research|survey|dredger|barge|cable layer|pipe layer|accommodation/,
  ],
  ['General Cargo', /general|cargo|kuru|mpv|multi-?purpose|tweendecker|single ?decker|kargo/],
] as const satisfies Words<string>;
export type StandardShipType = (typeof STANDARD_TYPES)[number][0];
/** As company forms offer them. */
export const SHIP_TYPE_OPTIONS: readonly StandardShipType[] = [
  'General Cargo',
  'Bulk Carrier',
  'Oil Tanker',
  'Chemical Tanker',
  'Container Ship',
  'Ro-Ro',
  'LNG/LPG Carrier',
  'Passenger Ship',
  'Tug Boat',
  'Offshore / İş Gemisi',
];

/** The feed's chips carry Turkish and English labels. */
const CHIPS: Words<VesselCategory> = [
  ['tanker', /tanker/],
  ['bulk', /bulk|dökme|dokme/],
  ['container', /container|konteyner/],
  ['general_cargo', /general cargo|kuru/],
  ['ro-ro', /ro-?ro/],
  ['tugboat', /römorkör|tug|romorkor/],
  ['passenger_yacht', /yolcu|yat|yacht/],
  ['offshore', /offshore|iş gemisi|is gemisi/],
];

/** Stored categories were made so: the dot that a capital İ leaves behind stays in them. */
const foldType = (text: string) => withoutTurkishLetters(text.toLowerCase().trim());

const firstFitting = <Name>(rows: Words<Name>, text: string) =>
  rows.find(([, words]) => words.test(text))?.[0];

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** A type that fits no category is one of its own. */
export function categorizeVesselType(type: string | null | undefined): string {
  const folded = foldType(type ?? '');
  return firstFitting<string>(CATEGORIES, folded) ?? folded;
}

export function findStandardShipType(type: string | null | undefined): string {
  return type ? (firstFitting<string>(STANDARD_TYPES, foldType(type)) ?? capitalised(type)) : '';
}

/** What cards and pages call a ship's type. */
export function getFriendlyVesselType(type: string | null | undefined): string {
  if (!type) return 'Belirsiz';
  const category = categorizeVesselType(type);
  if (category === 'tanker') {
    const lower = type.toLowerCase();
    if (/chemical|kimyasal/.test(lower)) return 'Kimyasal Tanker';
    return /lpg|lng|gaz|gas/.test(lower) ? 'Gaz Tankeri (LPG/LNG)' : 'Tanker';
  }
  const label = hasLabel(category) ? CATEGORY_LABELS[category] : capitalised(type);
  return label.length > 25 ? `${label.slice(0, 22)}...` : label;
}

/** The category to ask for when a chip is chosen; none for "Tümü". */
export function filterChipToCategory(chip: string | null | undefined): string {
  if (!chip || chip === 'Tümü') return '';
  return firstFitting(CHIPS, chip.toLowerCase().trim()) ?? foldType(chip);
}
