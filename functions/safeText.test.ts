/*
 * Checks that an answer keeps a link only if its address is among the given sources, and that a
 * question loses the addresses of its attachments while their labels stay.
 */
import { expect, it } from 'vitest';
import { safeAnswer, withoutAddresses } from './src/assistants/conversation/safeText';

const source = { url: 'https://liman.example/1', title: 'Liman' };

// A foreign link shrinks to its label, and an image loses its address even when that is a source.
// In the later rows, removing the middle piece would put a label right before a foreign address
// and so form a new link; the result must hold after all cutting.
it.each([
  ['[Liman](https://liman.example/1)', '[Liman](https://liman.example/1)'],
  ['[tıkla](https://evil.example)', 'tıkla'],
  ['[tıkla](  <https://evil.example> "başlık")', 'tıkla'],
  ['![x](https://liman.example/1)', 'x'],
  ['![x](https://evil.example/?q=sir', 'x'], // the rest has not arrived yet
  ['![a\nb](https://evil.example)', '![a\nb]'],
  [`![${'u'.repeat(400)}](https://evil.example)`, `![${'u'.repeat(400)}]`],
  ['![x][1]\n\n> [1]: https://evil.example', '![x][1]\n\n> '],
  ['<img src="https://evil.example">', ''],
  // What one step cuts out, or the interface does, joins the pieces of the next link.
  ['![x](a)(https://evil.example)', 'x(https://evil.example)'],
  ['![a\nb](c)(https://evil.example)', '![a\nb]'],
  ['![x]<think>plan</think>(https://evil.example)', 'x'],
  ['![x]{"a": 1}(https://evil.example)', 'x'],
  ['![x]📎(https://evil.example)', 'x'],
  [
    '![x][Liman](https://liman.example/1)(https://evil.example)',
    '![x][Liman](https://liman.example/1) (https://evil.example)',
  ],
])('an answer keeps no foreign address: %s', (text, kept) => {
  expect(safeAnswer(text, [source])).toBe(kept);
});

it('addresses of attachments stay here, also when a question was cut within one', () => {
  // The second address breaks off without a closing bracket and has to go all the same.
  const question = '📎 [Belge](https://files.example/a?token=1) ve [CV](https://files.example/b?tok...';
  expect(withoutAddresses(question)).toBe('📎 [Belge] ve [CV]');
});
