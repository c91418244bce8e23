/** One block of an answer and the line after it; null where the block does not begin. */
type Block = (lines: readonly string[], at: number) => { html: string; next: number } | null;

const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

const WEB_LINK = /\[([^\]]+)\]\((https?:\/\/[^)]+)\)/gi;
const asLink = (_: string, label: string, target: string) =>
  `<a href="${target.replaceAll('"', '&quot;')}" target="_blank" rel="noopener noreferrer">${label}</a>`;

/** Each step works on what the one before has written. */
const inline = (line: string) =>
  escapeHtml(line)
    .replace(/\*\*\*(.+?)\*\*\*/gs, '<strong><em>$1</em></strong>')
    .replace(/\*\*(.+?)\*\*/gs, '<strong>$1</strong>')
    .replace(/\*(.+?)\*/gs, '<em>$1</em>')
    .replace(/`([^`]+)`/g, '<code>$1</code>')
    .replace(WEB_LINK, asLink);

function endOfRun(lines: readonly string[], from: number, belongs: (line: string) => boolean) {
  let end = from;
  while (end < lines.length && belongs(lines[end]!.trim())) end++;
  return end;
}

const isFence = (trimmed: string) => trimmed.startsWith('```');

const codeBlock: Block = (lines, at) => {
  const opening = lines[at]!.trim();
  if (!isFence(opening)) return null;
  const end = endOfRun(lines, at + 1, (line) => !isFence(line));
  const language = /^```(\w*)/.exec(opening)![1];
  const code = escapeHtml(lines.slice(at + 1, end).join('\n'));
  const html = `<pre class="md-pre"><code class="md-code-block" data-lang="${language}">${code}</code></pre>`;
  return { html, next: end + 1 };
};

const isRow = (trimmed: string) => trimmed.startsWith('|');
const SEPARATOR_ROW = /^\|[\s:|-]+\|/;

const cellsOf = (line: string) =>
  line
    .trim()
    .replace(/^\||\|$/g, '')
    .split('|')
    .map((cell) => inline(cell.trim()));
const rowOf = (tag: 'th' | 'td') => (line: string) =>
  `<tr>${cellsOf(line)
    .map((cell) => `<${tag}>${cell}</${tag}>`)
    .join('')}</tr>`;

const table: Block = (lines, at) => {
  if (!isRow(lines[at]!.trim()) || !SEPARATOR_ROW.test(lines[at + 1]?.trim() ?? '')) return null;
  const next = endOfRun(lines, at + 2, isRow);
  const body = lines
    .slice(at + 2, next)
    .map(rowOf('td'))
    .join('');
  const head = rowOf('th')(lines[at]!);
  const html = `<div class="md-table-wrap"><table><thead>${head}</thead><tbody>${body}</tbody></table></div>`;
  return { html, next };
};

const heading: Block = (lines, at) => {
  const [, marks, text] = /^(#{1,3}) (.+)$/s.exec(lines[at]!) ?? [];
  if (!marks || !text) return null;
  const tag = `h${marks.length}`;
  return { html: `<${tag} class="md-${tag}">${inline(text)}</${tag}>`, next: at + 1 };
};

const rule: Block = (lines, at) =>
  /^(-{3,}|\*{3,}|_{3,})$/.test(lines[at]!.trim()) ? { html: '<hr class="md-hr">', next: at + 1 } : null;

/** Lines with the same mark in front, which is not shown. */
const marked =
  (mark: RegExp, wrap: (items: string[], marks: string[]) => string): Block =>
  (lines, at) => {
    const next = endOfRun(lines, at, (line) => mark.test(line));
    if (next === at) return null;
    const run = lines.slice(at, next).map((line) => line.trim());
    const items = run.map((line) => inline(line.replace(mark, '')));
    return {
      html: wrap(
        items,
        run.map((line) => mark.exec(line)![0]),
      ),
      next,
    };
  };
const plainList = (items: string[]) =>
  `<ul class="md-ul">${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

const USUAL_DIGITS = 2;
/** Each keeps its own number: "2. Kaptan" is a rank. */
function numberedList(items: string[], marks: string[]): string {
  const numbers = marks.map((mark) => mark.slice(0, -2));
  const digits = Math.max(...numbers.map(({ length }) => length));
  const room = digits > USUAL_DIGITS ? ` style="padding-left:${digits + 1}ch"` : '';
  const entries = items.map((item, place) => `<li value="${numbers[place]}">${item}</li>`);
  return `<ol class="md-ol"${room}>${entries.join('')}</ol>`;
}

const paragraph: Block = (lines, at) => ({
  html: lines[at]!.trim() && `<p class="md-p">${inline(lines[at]!)}</p>`,
  next: at + 1,
});

/** In order of precedence: the first that fits takes its lines. */
const BLOCKS: readonly Block[] = [
  codeBlock,
  table,
  heading,
  rule,
  marked(/^> /, (lines) => `<blockquote class="md-blockquote">${lines.join('<br/>')}</blockquote>`),
  marked(/^[-*+•]\s/, plainList),
  marked(/^\d{1,9}\.\s/, numberedList),
  paragraph,
];

/** The markdown that the assistants write, as HTML. All of its own text is escaped. */
export function answerHtml(text: string): string {
  const lines = text.split('\n');
  let html = '';
  for (let at = 0; at < lines.length; ) {
    for (const block of BLOCKS) {
      const found = block(lines, at);
      if (!found) continue;
      html += found.html;
      at = found.next;
      break;
    }
  }
  return html;
}

/**
 * What a text that has grown adds to the blocks that are drawn already; null when they have to be drawn anew, because
 * the new lines may belong to the last of them.
 */
export function addedTo(drawn: string, text: string): string | null {
  if (!text.startsWith(`${drawn}\n\n`)) return null;
  const isCodeOpen = drawn.split('\n').filter((line) => isFence(line.trim())).length % 2 === 1;
  return isCodeOpen ? null : text.slice(drawn.length);
}
