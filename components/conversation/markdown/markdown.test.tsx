/*
 * Checks how a text becomes markup, with bare strings for answerHtml and splitStreamedMarkdown and
 * a rendered DOM for the components. The HTML that answerHtml must give is pinned in a table, and
 * the same function then serves as the measure for StreamingMarkdown, whose grown DOM has to end
 * up equal to it. drawMarkdown keeps other rules, such as lists within lists, and is tested on its
 * own with tags, entities and links from outside.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { answerHtml } from './answerHtml';
import { drawMarkdown } from './drawMarkdown';
import { FormattedText } from './FormattedText';
import { MarkdownView } from './MarkdownView';
import { StreamingMarkdown } from './StreamingMarkdown';
import { splitStreamedMarkdown } from './splitStreamedMarkdown';
import { TypewriterText } from './TypewriterText';
import { WebMarkdown } from './WebMarkdown';

// The blank line goes to the tail, so stable and tail joined give the text again. With an open
// fence the search ends before that fence: in the fourth case it starts at index 2, so the blank
// line at 1 is found and the one in the code is not. A fence at the very start leaves nothing to
// search, and all of the text is tail.
test.each([
  ['', '', ''],
  ['one line', '', 'one line'],
  ['a\n\nb', 'a', '\n\nb'],
  ['a\n\nb\n\nc', 'a\n\nb', '\n\nc'],
  ['a\n\n```js\nx\n\ny', 'a', '\n\n```js\nx\n\ny'], // never inside an open code block
  ['a\n\n```\nx\n\ny\n```', 'a\n\n```\nx', '\n\ny\n```'],
  ['a\n\n```\nx\n```\n\nb', 'a\n\n```\nx\n```', '\n\nb'],
  ['```\nx\n\ny', '', '```\nx\n\ny'],
  ['a\n\nb ``` c', 'a', '\n\nb ``` c'], // only the first column opens one
])('%j settles up to its last blank line', (text, stable, tail) => {
  expect(splitStreamedMarkdown(text)).toEqual({ stable, tail });
});

// Here a single line break already ends a paragraph, a heading needs its # in the first column,
// and entries of deeper lists join the outer one. Table rows keep the cells they were written
// with, be it one or three under two headings. A fence that is never closed still gives a code
// block. Quotes in an address come out escaped, so they cannot end the href attribute.
test.each([
  ['a\nb', '<p class="md-p">a</p><p class="md-p">b</p>'],
  ['# A\n## *B*\n### C', '<h1 class="md-h1">A</h1><h2 class="md-h2"><em>B</em></h2><h3 class="md-h3">C</h3>'],
  ['#### a\n  ## b', '<p class="md-p">#### a</p><p class="md-p">  ## b</p>'],
  [' --- \n***\n___\n--', '<hr class="md-hr"><hr class="md-hr"><hr class="md-hr"><p class="md-p">--</p>'],
  [
    '> a\n > **b**\nc',
    '<blockquote class="md-blockquote">a<br/><strong>b</strong></blockquote><p class="md-p">c</p>',
  ],
  ['- a\n  * b\n• c', '<ul class="md-ul"><li>a</li><li>b</li><li>c</li></ul>'],
  [
    '2. Kaptan: 7.000 $\n4. **b**\n\n2026. c',
    '<ol class="md-ol"><li value="2">Kaptan: 7.000 $</li><li value="4"><strong>b</strong></li></ol><ol class="md-ol" style="padding-left:5ch"><li value="2026">c</li></ol>',
  ],
  [
    '```js extra\na < *b*\n\n```\nc',
    '<pre class="md-pre"><code class="md-code-block" data-lang="js">a &lt; *b*\n</code></pre><p class="md-p">c</p>',
  ],
  ['```\na', '<pre class="md-pre"><code class="md-code-block" data-lang="">a</code></pre>'],
  [
    ' | a | b | \n|:-|-:|\n| `c` |\n| d | e | f |\n\ng',
    '<div class="md-table-wrap"><table><thead><tr><th>a</th><th>b</th></tr></thead><tbody><tr><td><code>c</code></td></tr><tr><td>d</td><td>e</td><td>f</td></tr></tbody></table></div><p class="md-p">g</p>',
  ],
  ['| a |\n| b |', '<p class="md-p">| a |</p><p class="md-p">| b |</p>'],
  [
    '***a*** `**b**` _c_',
    '<p class="md-p"><strong><em>a</em></strong> <code><strong>b</strong></code> _c_</p>',
  ],
  ['2 * 3 * 4', '<p class="md-p">2 <em> 3 </em> 4</p>'],
  ['<img src=x onerror=alert(1)> & co', '<p class="md-p">&lt;img src=x onerror=alert(1)&gt; &amp; co</p>'],
  [
    '[a](HTTPS://b.c/"onclick="d?e&f)',
    '<p class="md-p"><a href="HTTPS://b.c/&quot;onclick=&quot;d?e&amp;f" target="_blank" rel="noopener noreferrer">a</a></p>',
  ],
  ['[a](javascript:alert(1)) ![b](/c)', '<p class="md-p">[a](javascript:alert(1)) ![b](/c)</p>'],
])('the answer %j', (text, html) => {
  expect(answerHtml(text)).toBe(html);
});

/**
 * The numbered line has to stay last: the test below looks for it as the unfinished tail. The
 * blank line inside the code block makes the text pass through states where a blank line must not
 * settle anything.
 */
const ANSWER = [
  'Önce *belgelerin*:',
  '- Pasaport\n- Sağlık raporu',
  '- Bir liste daha',
  '```\nkod\n\ndevamı\n```',
  '| a | b |\n|---|---|\n| 1 | 2 |',
  '1. Son',
].join('\n\n');

test('an answer that grows is drawn as if it had come at once, and what stands is left alone', () => {
  const { container, rerender } = render(<StreamingMarkdown text="Ö" isStreaming />);
  for (let end = 2; end <= ANSWER.length; end++) {
    rerender(<StreamingMarkdown text={ANSWER.slice(0, end)} isStreaming />);
  }
  // Fetched while the answer still streams, to be compared with the node that stands there after
  // the last draw.
  const firstParagraph = container.querySelector('.md-p');
  // No blank line follows this paragraph yet, so it is shown as written, with its number as part
  // of the text and without an md- class.
  expect(screen.getByText('1. Son').className).not.toContain('md-');
  rerender(<StreamingMarkdown text={ANSWER} />);
  expect(container.querySelector('.md-root')!.innerHTML).toBe(answerHtml(ANSWER));
  // This compares the node itself; equal HTML alone would also pass if the paragraph had been
  // built anew.
  expect(container.querySelector('.md-p')).toBe(firstParagraph);
});

test('a long answer grows in parts that hold all of its blocks, in order', () => {
  const paragraphs = Array.from({ length: 200 }, (_, index) => `${index}. **liman** için evrak ve süre notu`);
  const { container, rerender } = render(<StreamingMarkdown text="" isStreaming />);
  for (let end = 1; end <= paragraphs.length; end++) {
    rerender(<StreamingMarkdown text={paragraphs.slice(0, end).join('\n\n')} isStreaming />);
  }
  const text = paragraphs.join('\n\n');
  rerender(<StreamingMarkdown text={text} />);
  const parts = container.querySelectorAll('.md-part');
  // With a single part the comparison below would say nothing about blocks lost or swapped between
  // parts.
  expect(parts.length).toBeGreaterThan(1);
  // Puts the blocks in the place of their wrapper, since answerHtml knows no parts. The list from
  // querySelectorAll is static, so the loop may change the DOM.
  for (const part of parts) part.replaceWith(...part.childNodes);
  expect(container.querySelector('.md-root')!.innerHTML).toBe(answerHtml(text));
});

test('an answer follows the colour scheme', () => {
  const { container } = render(<WebMarkdown text="a" />);
  expect(container.innerHTML).toContain('#171717');
  act(() => {
    // The class is set before the event, so that whoever reads it on the event finds the new
    // scheme. The colour looked for is the text colour of the light palette, which the dark one
    // lacks.
    document.documentElement.classList.add('dark');
    dispatchEvent(new Event('keldo-colorscheme-change'));
  });
  expect(container.innerHTML).not.toContain('#171717');
  // The root element outlives the test, and the tests after it would start in the dark scheme.
  document.documentElement.classList.remove('dark');
});

// Bold ends with its line, and a lone marker stays as text. The brand is found within a longer
// word, in small letters and inside a run that is bold already.
test.each([
  ['a **b** c', 'a <b>b</b> c'],
  ['**a\nb**', '**a\nb**'],
  ['a ** b', 'a ** b'],
  ['a****b', 'a<b></b>b'],
  ['keldocular **Keldo AI**', '<b>keldo</b>cular <b><b>Keldo</b> AI</b>'],
])('plain text %j with bold runs and the brand', (text, html) => {
  const { container } = render(<FormattedText text={text} />);
  // Classes are stripped, so that a change of styling does not fail a test of structure.
  expect(container.firstElementChild!.innerHTML.replace(/ class="[^"]*"/g, '')).toBe(html);
});

test('texts from outside: tags are text, only web pages are links, pictures stay away', () => {
  // Replaced so that the click below opens no window and its arguments can be read.
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  const text = [
    '## Ba&#351;l&#x131;k &amp;lt;b&gt;',
    '<img src=x onerror=alert(1)> **kal&#305;n** [site](https://a.example) [kod](javascript:alert(1)) ![resim](https://b.example/c.png)',
    '3. üç\n   - iç\n7. yedi',
    '| a | b |\n|---|---|\n| 1 | 2 |',
  ].join('\n\n');
  const { container } = render(drawMarkdown(text));
  // The first bracket was escaped twice, so decoding has to go through both levels, and the tag
  // that results still counts as text.
  screen.getByRole('heading', { name: 'Başlık <b>', level: 2 });
  expect(container.querySelector('img, script')).toBeNull();
  expect(screen.getAllByRole('link')).toHaveLength(1);
  screen.getByRole('link', { name: 'site' }).click();
  expect(opened).toHaveBeenCalledWith('https://a.example', '_blank', 'noopener,noreferrer');
  // The child selector leaves out the entry of the inner list, which is unordered and has no
  // number of its own.
  expect([...container.querySelectorAll('ol > li')].map((entry) => (entry as HTMLLIElement).value)).toEqual([
    3, 7,
  ]);
  expect(container.querySelector('li li')!.textContent).toBe('iç');
  screen.getByRole('cell', { name: '2' });
});

test('a text that the parser gives up on is shown plain', async () => {
  // Below the limit of 100,000 characters, so the text reaches the parser uncut and fails there by
  // its depth of nesting.
  const text = `${'>'.repeat(50_000)} a`;
  render(<MarkdownView text={text} />);
  await waitFor(() => screen.getByText(/^>+ a$/));
});

test('a text is typed letter by letter, and a new one from its start', () => {
  vi.useFakeTimers();
  const onComplete = vi.fn();
  const type = (text: string) => <TypewriterText text={text} onComplete={onComplete} />;
  const { container, rerender } = render(type('Rota'));
  // One letter takes 32 ms, so three steps show three of the four letters.
  act(() => void vi.advanceTimersByTime(3 * 32));
  expect(container.textContent).toBe('Rot');
  rerender(type('Yol'));
  expect(container.textContent).toBe('');
  act(() => void vi.advanceTimersByTime(10 * 32));
  expect(container.textContent).toBe('Yol');
  rerender(type(''));
  act(() => void vi.advanceTimersByTime(10 * 32));
  // The first text was replaced before its last letter, so the two calls are left to the second
  // text and the empty one.
  expect(onComplete).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
