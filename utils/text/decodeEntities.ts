/** In this order, so that an encoded "&amp;lt;" ends as "<". */
const NAMED: readonly (readonly [string, string])[] = [
  ['&amp;', '&'],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&quot;', '"'],
  ['&#39;', "'"],
  ['&apos;', "'"],
  ['&#160;', ' '],
  ['&nbsp;', ' '],
];

const character = (reference: string, code: number) =>
  code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : reference;

/** Character entities as the characters they stand for, as texts from outside carry them. */
export const decodeEntities = (text: string) =>
  NAMED.reduce((decoded, [entity, sign]) => decoded.replaceAll(entity, sign), text)
    .replace(/&#(\d+);/g, (found, code) => character(found, Number(code)))
    .replace(/&#x([\da-f]+);/gi, (found, code) => character(found, Number.parseInt(code, 16)));
