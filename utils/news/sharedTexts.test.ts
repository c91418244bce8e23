/*
 * Checks how markdown is reduced to its plain words, and how the beginning of an article is taken
 * from its summary or, without one, from its body.
 */
import { expect, it } from 'vitest';
import { stripMarkdown } from '@/utils/text/stripMarkdown';
import { excerptOf } from './sharedTexts';

it.each([
  ['## Başlık\n\n\n\n> ### Alıntı\n> devam', 'Başlık\n\nAlıntı\ndevam'],
  ['Önce\n| a | b |  \n|---|---|\n---\nSonra', 'Önce\n\nSonra'],
  ['- **kalın** ve *eğik*\n  2. `kod`\t [bağ](https://a.example)', 'kalın ve eğik\nkod bağ'],
  ['2 * 3\n4 * 5', '2 * 3\n4 * 5'],
  [undefined, ''],
])('the words of %j', (text, words) => {
  expect(stripMarkdown(text)).toBe(words);
});

/**
 * With 61 characters it is just over the 60 that a paragraph must exceed, so excerptOf passes over
 * "Kısa." and begins here.
 */
const LONG = 'Gemi limana yaklaştı ve kılavuz kaptanı bekledi, hava açıktı.';
it.each([
  ['Bir. İki! Üç?', '', 'Bir. İki!'],
  ['', `Kısa.\n\n${LONG} Sonra girdi. Bitti.`, `${LONG} Sonra girdi.`],
  ['', 'Kısa.', ''],
  ['x'.repeat(300), '', 'x'.repeat(200)],
])('of the summary %j and the text %j is told: %j', (summary, text, excerpt) => {
  expect(excerptOf(summary, text)).toBe(excerpt);
});
