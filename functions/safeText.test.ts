import { expect, it } from 'vitest';
import { withoutAddresses, withoutForeignLinks } from './src/assistants/conversation/safeText';

const source = { url: 'https://liman.example/1', title: 'Liman' };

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
])('an answer keeps no foreign address: %s', (text, kept) => {
  expect(withoutForeignLinks(text, [source])).toBe(kept);
});

it('addresses of attachments stay here, also when a question was cut within one', () => {
  const question = '📎 [Belge](https://files.example/a?token=1) ve [CV](https://files.example/b?tok...';
  expect(withoutAddresses(question)).toBe('📎 [Belge] ve [CV]');
});
