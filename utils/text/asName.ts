const LONGEST = 150;

/** Accents that stand apart from their letter, as macOS types them, and the signs that choose a letter's form. */
const MARKS = String.raw`[\x{300}-\x{36F}\x{FE00}-\x{FE0F}]*`;

// "Keldo" reads the same with accents, with look-alikes such as 1 for l, and in the drawn letters that people paste.
const [K, E, L, D, O] = [
  'KkĶķĸǨǩḰ-ḵKＫｋⓀⓚ𝐊𝐤𝐾𝑘𝑲𝒌𝒦𝓀𝓚𝓴𝔎𝔨𝕂𝕜𝕶𝖐𝖪𝗄𝗞𝗸𝘒𝘬𝙆𝙠𝙺𝚔ᴋ🄺🅚🅺Ꮶꓗ',
  'EeÈ-Ëè-ëĒ-ěȄ-ȇȨȩḔ-ḝẸ-ệＥｅⒺⓔ𝐄𝐞𝐸𝑒𝑬𝒆ℰℯ𝓔𝓮𝔈𝔢𝔼𝕖𝕰𝖊𝖤𝖾𝗘𝗲𝘌𝘦𝙀𝙚𝙴𝚎ᴇ🄴🅔🅴Ꭼꓰ',
  '1|LlĹ-łḶ-ḽＬｌⓁⓛ𝐋𝐥𝐿𝑙𝑳𝒍ℒ𝓁𝓛𝓵𝔏𝔩𝕃𝕝𝕷𝖑𝖫𝗅𝗟𝗹𝘓𝘭𝙇𝙡𝙻𝚕ʟ🄻🅛🅻Ꮮꓡ',
  'DdĎ-đḊ-ḓＤｄⒹⓓ𝐃𝐝𝐷𝑑𝑫𝒅𝒟𝒹𝓓𝓭𝔇𝔡𝔻𝕕𝕯𝖉𝖣𝖽𝗗𝗱𝘋𝘥𝘿𝙙𝙳𝚍ᴅ🄳🅓🅳Ꭰꓓ',
  '0OoÒ-ÖØò-öøŌ-őƠơǑǒǪ-ǭȌ-ȏȪ-ȱṌ-ṓỌ-ợＯｏⓄⓞ𝐎𝐨𝑂𝑜𝑶𝒐𝒪ℴ𝓞𝓸𝔒𝔬𝕆𝕠𝕺𝖔𝖮𝗈𝗢𝗼𝘖𝘰𝙊𝙤𝙾𝚘ᴏ🄾🅞🅾Ꮎꓳ',
].map((letters) => `[${letters}]${MARKS}`);

const LATIN = String.raw`[A-Za-z\x{C0}-\x{24F}\x{1E00}-\x{1EFF}]${MARKS}`;
/** Greek, Cyrillic, Armenian and Cherokee have letters that look like Latin ones. */
const LOOK_ALIKES = String.raw`[\x{370}-\x{58F}\x{13A0}-\x{13FF}\x{1F00}-\x{1FFF}]${MARKS}`;
/** They join emojis, and the letters of some scripts. In a Latin word nobody sees them. */
const JOINERS = String.raw`[\x{200C}\x{200D}\x{E0000}-\x{E007F}]`;

/**
 * What a text holds that is no name, in the syntax of the access rules (RE2), which ask the same: a change here is one
 * in `firestore.rules`.
 */
export const NO_NAME = {
  // An I passes for an l only after a small e: "KEIDO" is a name of its own.
  keldo: String.raw`(?:^|[^\p{L}\p{M}]|\x{FE0F})${K}(?:${E}${L}|e${MARKS}I)${D}${O}`,
  link: String.raw`://|[Ww][Ww][Ww]\.|\p{L}[\p{L}\p{N}-]*\.[A-Za-z]{2,}/[^ ]`,
  alphabets: `${LATIN}${LOOK_ALIKES}|${LOOK_ALIKES}${LATIN}`,
  signs: String.raw`[\x{0}-\x{8}\x{A}-\x{1F}\x{7F}-\x{9F}\x{AD}\x{61C}\x{115F}\x{1160}\x{180E}\x{200B}\x{200E}\x{200F}\x{2028}-\x{202E}\x{2060}-\x{206F}\x{2800}\x{3164}\x{FEFF}\x{FFA0}\x{1D173}-\x{1D17A}]|${LATIN}${JOINERS}`,
};

const toRegExp = (expression: string) =>
  new RegExp(expression.replaceAll(String.raw`\x{`, String.raw`\u{`), 'u');
const PATTERNS = Object.entries(NO_NAME).map(
  ([kind, expression]) => [kind as keyof typeof NO_NAME, toRegExp(expression)] as const,
);

/** Why a text is no name that Keldo would say. */
export const whyNoName = (text: string): keyof typeof NO_NAME | 'length' | undefined =>
  text.length > LONGEST ? 'length' : PATTERNS.find(([, pattern]) => pattern.test(text))?.[0];

/**
 * A name, title or the like that one account wrote and that another reads in Keldo's own sentences: as it stands, or
 * `''` where it could pass for Keldo's words. A sentence then says "Şirket", "Aday" or "İlan".
 */
export const asName = (text: unknown): string =>
  typeof text === 'string' && text.trim() && !whyNoName(text) ? text : '';
