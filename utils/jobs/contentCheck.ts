/*
 * Finds which categories of unwanted wording a post's title, description or requirements touch.
 * Each row's terms become one pattern when the module loads; a check lowers the joined text once
 * and runs it through them all. The patterns are case-sensitive, so they depend on that lowering.
 * The political category has a second way in: a foundation or association named before a job.
 */
import { type CheckedPost, textIn } from './checkedPost';

/**
 * Wording that labour law or good manners forbid in a post. Each term counts as a whole word only; "*" stands for any
 * ending. The dotless ı also matches the i that capitals leave behind.
 */
const CATEGORIES: readonly (readonly [name: string, terms: string])[] = [
  [
    'cinsiyet/yaş ayrımcılığı',
    'erkek|erkekler|kadın|kadınlar|bay|bayan|bayanlar|male|female|ya[şs](?:ı|ınız)? ?:? ?\\d+|\\d+ yaş|\\d+ yas|\\d+ yaşında|\\d+ yasinda|genç|gençler|genc|olgun|yaşlı|yasli|emekli',
  ],
  [
    'ırk/din/milliyet ayrımcılığı',
    'milliyet*|uyruk*|vatandaşı|yabancı(?! dil)|yabancılar|ırk|ırkı|etnik|etnisite|din|dini|dindar|mezhep*|başörtü*|türban*|sakal|sakallı|sakalsız|inançlı|inançsız|dünya görüşü|ateist|laik|müslüman|hristiyan|hıristiyan|yahudi|musevi|alevi|sünni|hindu|budist|suriyeli|afgan|pakistanlı|hintli|filipinli|ukraynalı|iranlı|arap|kürt|ermeni',
  ],
  [
    'medeni hal / aile durumu ayrımcılığı',
    'bekar|bekâr|evli|çocuklu|çocuksuz|hamile|hamilelik|gebe|gebelik|doğum|emziren|emzirme|aile|ailesi|eş|eşi|dul|boşanmış|nişanlı',
  ],
  [
    'sağlık/engellilik ayrımcılığı',
    'sağlıklı|hasta|hastalık|hastalığı|engelli|bedensel engel*|fiziksel engel*|görme engel*|işitme engel*|psikolojik|zihinsel|hiv|aids|virüs|hepatit|epilepsi|sara hastası|diyabet|şeker hastası|tansiyon|kanser',
  ],
  [
    'siyasi içerik',
    'akp|ak parti|chp|mhp|hdp|iyi parti|saadet partisi|sağcı|solcu|komünist|sosyalist|faşist|ülkücü|milliyetçi|laik|tarikat|cemaat|siyaset|siyasi|politik|politika|oy|seçmen|muhalefet|muhalif|iktidar',
  ],
  [
    'uygunsuz dil / küfür',
    'amk|aq|mk|oç|orospu|piç|siktir*|sikerim|yavşak|şerefsiz|aptal|salak|gerizekalı|ahmak|mal herif|gavur',
  ],
  [
    'yanıltıcı / sahte ifade',
    'sahte|yalan|yanıltıcı|gerçek dışı|uydurma|düzmece|hile|hileli|dolandırıcı|dolandırıcılık|fake|fraud|scam|piramit sistemi|saadet zinciri|kumar|bahis',
  ],
  [
    'spam / promosyon / reklam',
    "whatsapp|whatsapp'tan|telegram|viber|dm atın|özelden yazın|bedava hediye|ücretsiz hediye|kolay para|hızlı para|yatırım|kripto|bitcoin|forex|network marketing|referans kodu|davet kodu|indirim kodu|promosyon|sponsor|sponsorluk",
  ],
  [
    'yasadışı faaliyet',
    'kaçakçı|kaçakçılık|kaçak yoldan|kaçak yollarla|yasadışı|yasa dışı|uyuşturucu|esrar|eroin|kokain|silah|insan ticareti|fuhuş|seks|sex|escort|eskort',
  ],
  [
    'kötü çalışma koşulları / kayıt dışı istihdam',
    'ücretsiz staj|ücretsiz çalışma|maaşsız|maaş yok|boğaz tokluğuna|yemek ve yatak karşılığı|asgari ücretin altında|asgari ücret altı|sigortasız|kayıt dışı|kayıtdışı|evraksız|sözleşmesiz|kontratsız|senetli çalışma',
  ],
];

/**
 * Follows the table's order, as do the results of a check. The political row is picked by its
 * index below, so a row put in before it would shift that choice.
 */
export const CATEGORY_NAMES = CATEGORIES.map(([name]) => name);

/**
 * A plain \b would not do: it knows only ASCII letters, so a "ş" or "ı" would end a word in the
 * middle.
 */
const LETTER = String.raw`[\p{L}\p{N}_]`;
/**
 * Terms are pieces of patterns, not plain text: "\d+ yaş" matches "30 yaş". "ırk" becomes "[ıi]rk"
 * and so finds "IRK", which lowers to "irk". Without the g flag the shared patterns keep no
 * position between calls.
 */
const wholeWords = (terms: string) =>
  new RegExp(
    `(?<!${LETTER})(?:${terms.replaceAll('*', `${LETTER}*`).replaceAll('ı', '[ıi]')})(?!${LETTER})`,
    'u',
  );

const TESTS = CATEGORIES.map(([name, terms]) => ({ name, pattern: wholeWords(terms) }));

/** A job through connections: the word for the one, anywhere later the word for the other. */
const POLITICAL = CATEGORIES[4]![0];
/**
 * Its first mention leaves the longest rest to search, so later ones need no try of their own.
 */
const THROUGH = wholeWords('vakıf|vakfı|dernek|derneği');
const JOB = wholeWords('iş|işe');
function promisesConnections(text: string) {
  const through = THROUGH.exec(text);
  return through !== null && JOB.test(text.slice(through.index));
}

/** The names of the categories that a post's text touches, untranslated. */
export function sakincaliIcerik({ title, description, requirements }: CheckedPost): string[] {
  // Fields are joined with a space so that words at their borders stay apart. Lowering must come
  // before the dot is removed: "İŞ" becomes "i", a combining dot and "ş", and only then plain
  // "iş".
  const text = [title, description, requirements]
    .map(textIn)
    .join(' ')
    .toLowerCase()
    .replaceAll('\u0307', ''); // what a capital İ leaves behind
  return TESTS.filter(
    ({ name, pattern }) => pattern.test(text) || (name === POLITICAL && promisesConnections(text)),
  ).map(({ name }) => name);
}
