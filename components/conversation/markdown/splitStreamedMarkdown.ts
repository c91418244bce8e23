const FENCE = /(^|\n)```/g;

/**
 * Divides an answer that is still being written: `stable` ends at the last blank line outside of an open code block
 * and only grows, `tail` is the paragraph in the making.
 */
export function splitStreamedMarkdown(text: string): { stable: string; tail: string } {
  const isFenceOpen = (text.match(FENCE)?.length ?? 0) % 2 === 1;
  const end = isFenceOpen ? text.lastIndexOf('\n```') + 1 : text.length;
  const blank = end < 2 ? -1 : text.lastIndexOf('\n\n', end - 2);
  if (blank === -1) return { stable: '', tail: text };
  return { stable: text.slice(0, blank), tail: text.slice(blank) };
}
