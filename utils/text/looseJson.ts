/** Reads until the record or list that a text begins with has ended, or as far as it has come. */
function scan(text: string) {
  const open: string[] = [];
  let isInString = false;
  for (let at = 0; at < text.length; at++) {
    const sign = text[at]!;
    if (sign === '\\') at++;
    else if (sign === '"') isInString = !isInString;
    else if (isInString) continue;
    else if (sign === '{') open.push('}');
    else if (sign === '[') open.push(']');
    else if (sign === open.at(-1) && open.pop() && open.length === 0)
      return { open, isInString, end: at + 1 };
  }
  return { open, isInString };
}

/** Where the record or list that a text begins with ends; undefined while its end is to come. */
export const endOfJson = (text: string): number | undefined => scan(text).end;

/** Closes JSON that was cut off: its last text, list and record. */
export function repairTruncatedJson(cut: string): string {
  let text = cut.trim();
  if (!/^[{[]/.test(text)) return text;
  const { open, isInString } = scan(text);
  if (isInString) text += '"';
  text = text.trim();
  if (/[,:]$/.test(text)) text = text.slice(0, -1).trim();
  return text + open.reverse().join('');
}

const FENCE = /^```(?:json)?\n?|\n?```$/g;
/** So much may be missing or wrong at the end; each character costs a look at the whole text. */
const MOST_DROPPED = 500;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** A record or list, also from a fenced block, and also when its end has not arrived yet. Null for anything else. */
export function parseLooseJson(given: string | null | undefined): unknown {
  const trimmed = given?.trim() ?? '';
  const text = trimmed.startsWith('```') ? trimmed.replace(FENCE, '').trim() : trimmed;
  if (!/^[{[]/.test(text)) return null;
  const whole = parse(text);
  if (whole !== undefined) return whole;
  for (let dropped = 1; dropped <= Math.min(text.length, MOST_DROPPED); dropped++) {
    const value = parse(repairTruncatedJson(text.slice(0, -dropped)));
    if (value !== undefined) return value;
  }
  return null;
}
