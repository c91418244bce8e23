/*
 * Translates the wording of official certificates into the app's ranks and compares rank texts
 * loosely. A text is folded and first held against the app's own rank names as a whole; only then
 * is it searched for the official titles, in the order of the table. The two numberings differ,
 * since an official "2. KAPTAN" is the app's 3. Kaptan, which is why the whole name has to be
 * tried before the titles.
 */
import { foldTurkish } from '@/utils/text/foldTurkish';
import { RANKS, type Rank } from './ranks';

/** Titles as certificates of competency print them. The first that stands in the text decides: longer ones come first. */
const OFFICIAL_TITLES: readonly (readonly [title: string, rank: Rank])[] = [
  ['UZAKYOL KAPTAN', 'Kaptan (Master)'],
  ['UZAKYOL BIRINCI ZABIT', '2. Kaptan (Chief Officer)'],
  ['UZAKYOL VARDIYA ZABIT', '3. Kaptan (2nd Officer)'],
  ['UZAKYOL BASMUHENDIS', 'Baş Mühendis (Chief Engineer)'],
  ['UZAKYOL IKINCI MAKINIST', '2. Mühendis (2nd Engineer)'],
  ['UZAKYOL VARDIYA MUHENDIS', '3. Mühendis (3rd Engineer)'],
  ['UZAKYOL VARDIYA MAKINIST', '3. Mühendis (3rd Engineer)'],
  ['ABLE SEAFARER ENGINE', 'Usta Makine Tayfası (Able Seafarer Engine)'],
  ['USTA MAKINE TAYFA', 'Usta Makine Tayfası (Able Seafarer Engine)'],
  ['ELEKTRO-TEKNIK TAYFA', 'Elektrikçi (Electrician)'],
  ['ELECTRO-TECHNICAL RATING', 'Elektrikçi (Electrician)'],
  ['YAKINYOL KAPTAN', 'Yakınyol Kaptanı (Near Coastal Master)'],
  ['YAKINYOL 1. ZABIT', 'Yakınyol 1. Zabiti (Near Coastal Chief Officer)'],
  ['YAKINYOL VARDIYA ZABIT', 'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)'],
  ['YAKINYOL BASMUHENDIS', 'Yakınyol Başmühendisi (Near Coastal Chief Engineer)'],
  ['YAKINYOL IKINCI MUHENDIS', 'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)'],
  ['YAKINYOL MAKINE ZABIT', 'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)'],
  ['SINIRLI KAPTAN', 'Sınırlı Kaptan (Limited Master)'],
  ['SINIRLI VARDIYA ZABIT', 'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)'],
  ['SINIRLI BASMAKINIST', 'Sınırlı Başmakinist (Limited Chief Engineer)'],
  ['SINIRLI MAKINE ZABIT', 'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)'],
  ['YAT KAPTAN', 'Yat Kaptanı (Yacht Master)'],
  ['BASMAKINIST', 'Başmakinist (Chief Engineer)'],
  ['IKINCI MAKINIST', 'İkinci Makinist (Second Engineer)'],
  ['MAKINE ZABITI', 'Makine Zabiti (Watchkeeping Engineer)'],
  ['ENGINEER OFFICER', 'Makine Zabiti (Watchkeeping Engineer)'],
  ['BIRINCI ZABIT', 'Birinci Zabit (Chief Mate)'],
  ['VARDIYA ZABITI', 'Vardiya Zabiti (Watchkeeping Officer)'],
  ['WATCHKEEPING OFFICER', 'Vardiya Zabiti (Watchkeeping Officer)'],
  ['ELEKTRIKCI', 'Elektrikçi (Electrician)'],
  ['TELSIZ ZABIT', 'Telsiz Zabiti (Radio Officer)'],
  ['1. KAPTAN', '2. Kaptan (Chief Officer)'],
  ['2. KAPTAN', '3. Kaptan (2nd Officer)'],
  ['3. KAPTAN', '4. Kaptan (3rd Officer)'],
  ['KAPTAN', 'Kaptan (Master)'],
  ['MASTER', 'Kaptan (Master)'],
  ['CHIEF OFFICER', '2. Kaptan (Chief Officer)'],
  ['2ND OFFICER', '3. Kaptan (2nd Officer)'],
  ['SECOND OFFICER', '3. Kaptan (2nd Officer)'],
  ['3RD OFFICER', '4. Kaptan (3rd Officer)'],
  ['THIRD OFFICER', '4. Kaptan (3rd Officer)'],
  ['BAS MUHENDIS', 'Baş Mühendis (Chief Engineer)'],
  ['CHIEF ENGINEER', 'Baş Mühendis (Chief Engineer)'],
  ['2. MUHENDIS', '2. Mühendis (2nd Engineer)'],
  ['2ND ENGINEER', '2. Mühendis (2nd Engineer)'],
  ['SECOND ENGINEER', '2. Mühendis (2nd Engineer)'],
  ['3. MUHENDIS', '3. Mühendis (3rd Engineer)'],
  ['3RD ENGINEER', '3. Mühendis (3rd Engineer)'],
  ['THIRD ENGINEER', '3. Mühendis (3rd Engineer)'],
  ['4. MUHENDIS', '4. Mühendis (4th Engineer)'],
  ['4TH ENGINEER', '4. Mühendis (4th Engineer)'],
  ['FOURTH ENGINEER', '4. Mühendis (4th Engineer)'],
  ['ELEKTRO', 'Elektrik Zabiti (ETO)'],
  ['ELECTRO', 'Elektrik Zabiti (ETO)'],
  ['ETO', 'Elektrik Zabiti (ETO)'],
  ['MAKINE LOSTROMOS', 'Makine Lostromosu (Donkeyman)'],
  ['LOSTROMOS', 'Güverte Lostromosu (Bosun)'],
  ['BOSUN', 'Güverte Lostromosu (Bosun)'],
  ['USTA GEMICI', 'Usta Gemici (Able Seaman)'],
  ['ABLE SEAFARER', 'Usta Gemici (Able Seaman)'],
  ['ABLE SEAMAN', 'Usta Gemici (Able Seaman)'],
  ['ORDINARY SEAMAN', 'Gemici (Ordinary Seaman)'],
  ['GEMICI', 'Gemici (Ordinary Seaman)'],
  ['DONKEYMAN', 'Makine Lostromosu (Donkeyman)'],
  ['YAGCI', 'Yağcı (Oiler)'],
  ['OILER', 'Yağcı (Oiler)'],
  ['SILICI', 'Silici (Wiper)'],
  ['WIPER', 'Silici (Wiper)'],
  ['ASCI', 'Aşçı (Cook)'],
  ['COOK', 'Aşçı (Cook)'],
  ['KAMAROT', 'Kamarot (Steward)'],
  ['STEWARD', 'Kamarot (Steward)'],
  ['FITTER', 'Fitter'],
  ['ENGINE CADET', 'Makine Stajyeri (Engine Cadet)'],
  ['DECK CADET', 'Güverte Stajyeri (Deck Cadet)'],
  ['MAKINE STAJYER', 'Makine Stajyeri (Engine Cadet)'],
  ['GUVERTE STAJYER', 'Güverte Stajyeri (Deck Cadet)'],
];
/**
 * Folded once when the module loads, by the same function as the searched text, so that both sides
 * stay comparable. The order of the table is kept and matters: "ABLE SEAFARER ENGINE" must be
 * tried before "ABLE SEAFARER", and "MAKINE LOSTROMOS" before "LOSTROMOS", or the shorter title
 * would claim the text with another rank.
 */
const FOLDED_TITLES = OFFICIAL_TITLES.map(([title, rank]) => [foldTurkish(title), rank] as const);

/** The rank that the state registry's wording means; undefined when it names none of ours. */
export function officialRankToAppRank(official: string): Rank | undefined {
  // Folding evens out case and the dotted and dotless i, so "makıne zabıtı" still finds "MAKINE
  // ZABITI".
  const text = foldTurkish(official);
  // "2. Kaptan (Chief Officer)" equals one of our names and stays what it is. "2. KAPTAN" alone
  // equals none, so the titles decide: it is found before the plain "KAPTAN" and gives "3. Kaptan
  // (2nd Officer)". A title may stand anywhere in the text, so endings and additions such as
  // "(II/1)" do no harm. An empty text contains no title and gives undefined.
  return (
    RANKS.find((rank) => foldTurkish(rank) === text) ??
    FOLDED_TITLES.find(([title]) => text.includes(title))?.[1]
  );
}

/**
 * "3. Kaptan (2nd Officer)" and "3 KAPTAN 2nd officer" both become "3kaptan2ndofficer". Letters
 * outside a to z are dropped and not folded, so "Aşçı (Cook)" becomes "acook"; the result serves
 * for comparing only, not for display.
 */
const lettersAndDigits = (rank: string) => rank.toLowerCase().replace(/[^a-z0-9]/g, '');

/** Whether two texts name one rank, however they are spaced and dotted. */
export const isSameRank = (one: string, other: string) => lettersAndDigits(one) === lettersAndDigits(other);
