import { aktifDil, settleLanguage } from './aktifDil';

export type PluralText = { one: string; other: string };
/** Turkish key, English, Georgian. */
export type DictionaryRow = readonly [tr: string, en: string | PluralText, ka: string];

const texts = new Map<string, string | PluralText>();

/** Await this before the first render. In Turkish it loads nothing. */
export async function loadDictionary(): Promise<void> {
  await settleLanguage();
  const language = aktifDil();
  if (language === 'tr' || texts.size > 0) return;
  const { SOZLUK, FURTHER_TEXTS } = await import('./sozluk');
  for (const [key, en, ka] of [...SOZLUK, ...FURTHER_TEXTS]) {
    const text = language === 'en' ? en : ka;
    if (text) texts.set(key, text);
  }
}

export const translationOf = (key: string) => texts.get(key);
