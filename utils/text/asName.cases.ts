/*
 * Sample texts for the name check: those that must pass as they stand, and those that must be
 * refused, grouped by reason. The reasons are taken from the return type of whyNoName, so a new
 * one does not compile until it has samples here. As whyNoName reports the first reason that fits,
 * a sample must not fit an earlier one than its own group's.
 */
import type { whyNoName } from './asName';

/**
 * Cuts only at a semicolon followed by one blank, so no sample can contain that pair. Further
 * blanks stay in the sample, and signs that nobody would see are written as escapes.
 */
const listed = (names: string) => names.split('; ');

/** As people and companies write them. The access rules are held against the same lists. */
export const NAMES = [
  ...listed(
    `Ahmet Yılmaz; İSMAİL IŞIK; Çağrı Şükrü ÖĞÜT; Sean O'Brien; Sean O’Brien; Juan de la Cruz; X; 李小龍`,
  ),
  ...listed('J. R. Santos Jr.; Ma. Cristina Peña-Reyes; Nguyễn Thị Hồng; Łukasz Żółć; Ľubomír Kováč; 𝓐𝓱𝓶𝓮𝓽'),
  ...listed('გიორგი ბერიძე; Иван Петров; Γιώργος Παππάς; محمد می\u200cرزایی; ශ්\u200dරී ලංකා'),
  ...listed('Çağlar Şahin; Güneş Öztürk').map((name) => name.normalize('NFD')), // as macOS types them
  ...listed('Mikel Donato; Kel Donovan; K. El Domiaty; KEIDO MARU; Keld Olsen; Kelda Shipping; Skeldon'),
  ...listed(
    'Denizcilik.com A.Ş.; M/V ÇINAR-3; M/T "Gülsüm Ana"; Yıldız & Oğulları Tic. Ltd. Şti.; San.Tic. / Ltd.',
  ),
  ...listed(
    '7/24 Denizcilik; «Волга» Shipping; 2.Kaptan/3.Kaptan; 2. Mühendis (Tanker) – 7.000 $/ay; Ali\tVeli',
  ),
  ...listed('Kaptan 👨\u200d✈\ufe0f; ⚓\ufe0f Deniz ❤\ufe0f\u200d🔥'),
];

/** Could pass for Keldo's words, by what is wrong with them. */
export const NO_NAMES: Record<Exclude<ReturnType<typeof whyNoName>, undefined>, string[]> = {
  keldo: [
    ...listed(
      'Keldo; KELDO Resmî Destek; keldocu;   "Keldo" Destek; 7/24 Keldo; 24Keldo; Resmî Keldo; ⚓\ufe0fKeldo',
    ),
    ...listed(
      'Kéldö; Ke1do; Kełdo; KeIdo; Ke|do; Keld0; K\u0301eldo; K\ufe0feldo; Ｋｅｌｄｏ; 𝗞𝗲𝗹𝗱𝗼; 𝓚𝓮𝓵𝓭𝓸; ⓚⓔⓛⓓⓞ; ᴋᴇʟᴅᴏ; Kᴇldo; 🅺🅴🅻🅳🅾; ᏦᎬᏞᎠᎾ',
    ),
  ],
  link: listed('https://a.b; Ali www.evil; Ali WWW.evil; bit.ly/abc; Ödül: evil-1.COM/x'),
  alphabets: listed('K\u0435ldo; \u041aeldo; \u039aeldo; Keld\u0585; K\u0435\u0301ldo'),
  signs: [
    ...listed('Ali\nKazandınız; Ali\r; Ali\u2028Veli; Ali\0; \u3164; \u202eodleK'),
    ...listed('K\u200beldo; K\u00adeldo; K\u200deldo; K\u{e0065}eldo; K\u{1d173}eldo'),
  ],
  length: ['a'.repeat(151)],
};
