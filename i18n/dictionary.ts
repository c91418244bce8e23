/// <reference path="./dictionaryFiles.d.ts" />
import { aktifDil, settleLanguage } from './aktifDil';

export type PluralText = { one: string; other: string };
/** Turkish key, English, Georgian. */
export type DictionaryRow = readonly [tr: string, en: string | PluralText, ka: string];

const texts = new Map<string, string | PluralText>();

const FILES = {
  en: () => import('virtual:dictionary/en'),
  ka: () => import('virtual:dictionary/ka'),
};

/** Await this before the first render. In Turkish it loads nothing. */
export async function loadDictionary(): Promise<void> {
  await settleLanguage();
  const language = aktifDil();
  if (language === 'tr' || texts.size > 0) return;
  for (const [key, text] of (await FILES[language]()).default) if (text) texts.set(key, text);
}

export const translationOf = (key: string) => texts.get(key);
