/*
 * Checks the rows of the dictionary as data, without rendering anything. Each table, and
 * `FURTHER_TEXTS` beside them, goes through `RULES` for its translations and through checks of its
 * keys and letters. Broken rows are collected and compared with an empty list, so one failure
 * shows all of them.
 */
import { describe, expect, test } from 'vitest';
import type { PluralText } from './dictionary';
import { FURTHER_TEXTS, SOZLUK, TABLES } from './sozluk';
import { BAGLAM } from './tx';

/**
 * Global, so that `match` finds every slot. Calling `test` on it would carry its position over
 * from one text to the next.
 */
const SLOT = /\{[A-Za-z0-9_]+\}/g;
/** Emoji and marks, each with its variation selector, but no letters, digits or punctuation. */
const SYMBOL = /[\p{Extended_Pictographic}•·✓✕✗↩]\uFE0F?/gu;
/** Of a text that stands by its number, which it does not hold. */
const COUNTED = 'sayı';
const CONTEXTS = ['kategori', 'giriş', 'rozet', 'aşama', 'kişi', 'okul', 'tarih', COUNTED];
/** Its translations are followed by nothing, the Turkish text by a number. */
const LOSES_ITS_BLANK = 'Eğitim {v1} ';

/**
 * Drops the context, which readers never see: `Değiştir‖tarih` is compared as `Değiştir`.
 */
const shown = (key: string) => key.split(BAGLAM, 1)[0]!;
const found = (text: string, pattern: RegExp) => text.match(pattern) ?? [];
const formsOf = (text: string | PluralText) => (typeof text === 'string' ? [text] : [text.one, text.other]);
const blanks = (text: string) => [text.startsWith(' '), text.endsWith(' '), text.includes('  ')];
const edgeSymbols = (text: string) => [
  text.search(SYMBOL) === 0,
  found(text, SYMBOL).some((symbol) => text.endsWith(symbol)),
];
/**
 * Asks for two letters, so that a lone initial or a number is no capitals text. The Turkish rules
 * make `İ` the capital of `i`.
 */
const isCapitals = (text: string) => /\p{L}.*\p{L}/u.test(text) && text === text.toLocaleUpperCase('tr');

type Rule = (key: string, text: string) => boolean;
/**
 * Rules get the key without its context. Placeholders are sorted first because a translation may
 * reorder them; symbols must keep their order.
 */
const RULES: Record<string, Rule> = {
  'is not empty': (_, text) => text.trim() !== '',
  'holds the placeholders of its key': (key, text) =>
    String(found(text, SLOT).sort()) === String(found(key, SLOT).sort()) &&
    !/[{}]/.test(text.replace(SLOT, '')),
  'holds the symbols of its key, at the same ends': (key, text) =>
    String(found(text, SYMBOL)) === String(found(key, SYMBOL)) &&
    String(edgeSymbols(text)) === String(edgeSymbols(key)),
  'breaks lines where its key does': (key, text) =>
    text.includes('\n') === key.includes('\n') && text.endsWith('\n') === key.endsWith('\n'),
  'keeps the blanks of its key': (key, text) =>
    key === LOSES_ITS_BLANK || String(blanks(text)) === String(blanks(key)),
  'ends as its key does': (key, text) =>
    [':', '...', '…'].every((mark) => !key.endsWith(mark) || text.endsWith(mark)),
  'holds no context mark': (_, text) => !text.includes(BAGLAM),
};

test('no key stands twice', () => {
  const keys = [...SOZLUK, ...FURTHER_TEXTS].map(([key]) => key);
  expect(keys.filter((key, at) => keys.indexOf(key) !== at)).toEqual([]);
});

describe.each(Object.entries({ ...TABLES, FURTHER_TEXTS }))('%s', (_, rows) => {
  test.each(Object.entries(RULES))('every text %s', (_, keeps) => {
    // Both plural forms have to pass, not just one.
    const broken = rows.flatMap(([key, en, ka]) =>
      [...formsOf(en), ka].filter((text) => !keeps(shown(key), text)).map((text) => ({ key, text })),
    );
    expect(broken).toEqual([]);
  });

  test('keys are sound', () => {
    // Plural forms need a number to choose by: a placeholder in the key or the context `COUNTED`.
    const broken = rows.filter(([key, en]) => {
      const [text, context, ...more] = key.split(BAGLAM);
      const slots = found(key, SLOT);
      return (
        !text ||
        more.length > 0 ||
        (context !== undefined && !CONTEXTS.includes(context)) ||
        new Set(slots).size < slots.length ||
        (typeof en !== 'string' && slots.length === 0 && context !== COUNTED)
      );
    });
    expect(broken).toEqual([]);
  });

  test('capitals stay capitals in English, Georgian is Georgian', () => {
    // Works one way only: English may be in capitals where the key is not. Placeholders are
    // removed first, since their lower-case names would spoil the comparison.
    const broken = rows.filter(([key, en, ka]) => {
      const capitals = isCapitals(shown(key).replace(SLOT, ''));
      const loud = formsOf(en).every((text) => {
        const letters = text.replace(SLOT, '');
        return letters === letters.toUpperCase();
      });
      return (capitals && !loud) || /[çğışöüÇĞİŞÖÜ]/.test(ka.replace('İŞKUR', ''));
    });
    expect(broken).toEqual([]);
  });
});
