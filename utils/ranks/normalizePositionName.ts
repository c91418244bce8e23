/*
 * Maps a freely typed rank to one of the app's rank names. The text is folded to a compact key,
 * the first rule with a word inside that key is taken, and the rule's `when` list may then pick a
 * narrower rank. Because words are looked for anywhere in the key, the order of the rules is part
 * of their meaning.
 */
import type { Rank } from './ranks';

/**
 * `words`, `exactly` and the words in `when` are compared with the folded text, so they must be
 * written that way: lower case, without accents, spaces or dots. "Baş Mühendis" is found only as
 * "basmuhendis".
 */
type Rule = {
  /** Whichever stands in the text. */
  words: readonly string[];
  /** The whole text: too short to look for inside other words. */
  exactly?: string;
  /** Tried in this order before `name`. */
  when?: readonly [word: string, name: Rank][];
  name: Rank | 'Başmimar' | 'Pompa Zabiti (Pumpman)';
};

/** The first rule that fits decides, so engineers stand before officers and masters after the mates. */
const RULES: readonly Rule[] = [
  {
    words: ['basmuhendis', 'basmakinist', 'chiefengineer'],
    when: [
      ['sinirli', 'Sınırlı Başmakinist (Limited Chief Engineer)'],
      ['yakinyol', 'Yakınyol Başmühendisi (Near Coastal Chief Engineer)'],
    ],
    name: 'Baş Mühendis (Chief Engineer)',
  },
  { words: ['basmimar', 'chiefarchitect'], name: 'Başmimar' },
  {
    words: ['ikincimuhendis', '2muhendis', '2ndengineer'],
    when: [['yakinyol', 'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)']],
    name: '2. Mühendis (2nd Engineer)',
  },
  { words: ['ucuncumuhendis', '3muhendis', '3rdengineer'], name: '3. Mühendis (3rd Engineer)' },
  { words: ['dorduncumuhendis', '4muhendis', '4thengineer'], name: '4. Mühendis (4th Engineer)' },
  {
    words: ['makinezabiti', 'watchkeepingengineer'],
    when: [
      ['yakinyol', 'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)'],
      ['sinirli', 'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)'],
    ],
    name: 'Makine Zabiti (Watchkeeping Engineer)',
  },
  {
    words: ['2kaptan', 'ikincikaptan', 'chiefofficer', 'birincizabit', '1zabit'],
    when: [['yakinyol', 'Yakınyol 1. Zabiti (Near Coastal Chief Officer)']],
    name: '2. Kaptan (Chief Officer)',
  },
  { words: ['3kaptan', '2ndofficer', 'ikincizabit', '2zabit'], name: '3. Kaptan (2nd Officer)' },
  { words: ['4kaptan', '3rdofficer', 'ucuncuzabit', '3zabit'], name: '4. Kaptan (3rd Officer)' },
  {
    words: ['kaptan', 'master', 'suvari'],
    when: [
      ['sinirli', 'Sınırlı Kaptan (Limited Master)'],
      ['yakinyol', 'Yakınyol Kaptanı (Near Coastal Master)'],
      ['yat', 'Yat Kaptanı (Yacht Master)'],
    ],
    name: 'Kaptan (Master)',
  },
  {
    words: ['vardiyazabiti', 'watchkeepingofficer'],
    when: [
      ['yakinyol', 'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)'],
      ['sinirli', 'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)'],
    ],
    name: 'Vardiya Zabiti (Watchkeeping Officer)',
  },
  { words: ['elektrikzabiti', 'eto'], name: 'Elektrik Zabiti (ETO)' },
  { words: ['elektrikci', 'electrician'], name: 'Elektrikçi (Electrician)' },
  { words: ['telsizzabiti', 'radioofficer'], name: 'Telsiz Zabiti (Radio Officer)' },
  {
    words: ['lostromos', 'bosun', 'guvertelostromosu'],
    when: [
      ['makine', 'Makine Lostromosu (Donkeyman)'],
      ['donkyman', 'Makine Lostromosu (Donkeyman)'],
    ],
    name: 'Güverte Lostromosu (Bosun)',
  },
  { words: ['ustagemici', 'ableseaman', 'ableseafarer'], exactly: 'ab', name: 'Usta Gemici (Able Seaman)' },
  { words: ['gemici', 'ordinaryseaman'], exactly: 'os', name: 'Gemici (Ordinary Seaman)' },
  { words: ['silici'], name: 'Silici (Wiper)' },
  { words: ['yagci', 'oiler'], name: 'Yağcı (Oiler)' },
  { words: ['asci', 'cook', 'gemiascisi'], name: 'Aşçı (Cook)' },
  { words: ['kamarot', 'steward'], name: 'Kamarot (Steward)' },
  { words: ['fitter'], name: 'Fitter' },
  { words: ['pompazabiti', 'pumpman'], name: 'Pompa Zabiti (Pumpman)' },
  { words: ['guvertestaj', 'deckcadet'], name: 'Güverte Stajyeri (Deck Cadet)' },
  { words: ['makinestaj', 'enginecadet'], name: 'Makine Stajyeri (Engine Cadet)' },
];

/** The rank that a free text means; a text that no rule knows comes back as it is. */
export function normalizePositionName(text: string | null | undefined): string {
  if (!text) return '';
  // NFD splits accented letters so that their marks can be dropped, and "İ" loses its dot before
  // lowercasing; "ı" has no such mark and is replaced by hand. Only what stands before the first
  // bracket counts: "2. Kaptan (Chief Officer)" becomes "2kaptan", so the English name inside
  // cannot trigger another rule.
  const [folded = ''] = text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('ı', 'i')
    .replace(/[\s.]/g, '')
    .split('(', 1);
  // A general word must come after the longer ones that contain it: "2kaptan" also includes
  // "kaptan", and "ustagemici" includes "gemici". A new rule placed too late is never reached.
  const rule = RULES.find(
    ({ words, exactly }) => folded === exactly || words.some((word) => folded.includes(word)),
  );
  // "Yakınyol 2. Kaptan" folds to "yakinyol2kaptan", fits the rule of "2kaptan" and gets its near
  // coastal name from `when`. Without a rule the text is returned unfolded, bracket included.
  return rule?.when?.find(([word]) => folded.includes(word))?.[1] ?? rule?.name ?? text;
}
