import { endOfJson, parseLooseJson } from './looseJson';

const BLOCK = /(```[\s\S]*?(?:```|$))/;
const FENCES = /^```(?:json)?|```$/gi;
const RECORD = /\{\s*"|\[\s*\{/;
/** Also while its first words are still to come. */
const BEGINS_LIKE_RECORD = /^\s*(?:\{\s*(?:"|$)|\[\s*(?:\{|$)|$)/;

/** Only a list that is complete counts: a letter may begin with "[1]". */
function readRecord(content: string): unknown {
  if (!content.startsWith('[')) return parseLooseJson(content);
  try {
    return JSON.parse(content);
  } catch {
    return null;
  }
}

function isRecord(block: string): boolean {
  const content = block.replace(FENCES, '');
  if (block.length < 6 || !block.endsWith('```')) return BEGINS_LIKE_RECORD.test(content);
  return Object.keys(readRecord(content.trim()) ?? {}).length > 0;
}

function wordsOf(text: string): string {
  const start = text.search(RECORD);
  if (start < 0) return text;
  const end = endOfJson(text.slice(start));
  return text.slice(0, start) + (end ? wordsOf(text.slice(start + end).trimStart()) : '');
}

/**
 * Of a model's answer what is for its reader. Records are for the interface, also those that are still being written;
 * whatever else stands in a block was asked for, be it a letter.
 */
export const withoutRecords = (text: string): string =>
  text
    .split(BLOCK)
    .map((part, index) => (index % 2 === 0 ? wordsOf(part) : isRecord(part) ? '' : part))
    .join('');
