import { aktifDil } from './aktifDil';
import { type PluralText, translationOf } from './dictionary';

/** Ends a key that gives one Turkish word a second translation: "Kaptan‖kategori". */
export const BAGLAM = '‖';

type Value = string | number | boolean | null | undefined;
export type TxParams = Readonly<Record<string, Value>>;

const TURKISH_LETTER = /[çğıöşüÇĞİÖŞÜ]/;

declare global {
  /** Development only: texts that were shown in Turkish for want of a translation. */
  var __keldoEksikCeviriler: Set<string> | undefined;
}

function reportMissing(key: string) {
  if (!import.meta.env?.DEV || !TURKISH_LETTER.test(key)) return;
  globalThis.__keldoEksikCeviriler ??= new Set();
  globalThis.__keldoEksikCeviriler.add(key);
}

function pluralForm(pair: PluralText, params: TxParams = {}) {
  const count = Object.values(params).find(
    (value) => typeof value === 'number' || (typeof value === 'string' && /^[0-9]+$/.test(value)),
  );
  return count !== undefined && Number(count) === 1 ? pair.one : pair.other;
}

function translate(key: string, params?: TxParams): string {
  const turkish = key.split(BAGLAM, 1)[0] ?? '';
  if (aktifDil() === 'tr') return turkish;
  const found = translationOf(key);
  if (found === undefined) {
    reportMissing(key);
    return turkish;
  }
  return typeof found === 'string' ? found : pluralForm(found, params);
}

const asText = (value: Value) => (value == null || typeof value === 'boolean' ? '' : String(value));

/** The Turkish text in the language of the page, its `{name}` placeholders filled. */
export function tx(text: Value | readonly Value[], params?: TxParams): string {
  if (text == null || text === '') return '';
  if (typeof text === 'object') return text.map((part) => tx(part)).join(', ');
  if (typeof text !== 'string') return String(text);
  const result = translate(text, params);
  if (!params) return result;
  return result.replace(/\{([A-Za-z0-9_]+)\}/g, (slot, name: string) =>
    Object.hasOwn(params, name) ? asText(params[name]) : slot,
  );
}

/** Marks a text of a constant table as a translation key; the screen passes it through `tx`. */
export const txk = <Text extends string>(text: Text): Text => text;
