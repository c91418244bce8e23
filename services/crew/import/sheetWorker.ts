import { read, utils } from '@e965/xlsx';
import { readCrewSheet, rowsUnderHeaders, unreadHeaders } from '@/utils/crew/import/readCrewSheet';
import { MOST_PEOPLE, type SheetAnswer } from './sheetAnswer';
import { unpackedSize } from './unpackedSize';

/** A small file can unpack to gigabytes, for which the page has no room. */
const MOST_UNPACKED = 100_000_000;

const SIGNATURES = [
  [0x50, 0x4b, 0x03, 0x04], // .xlsx
  [0xd0, 0xcf, 0x11, 0xe0], // .xls
  [0x3c], // a table written as a page or XML, which many programs save as .xls
];

/** Any other file would be taken for text, and its lines for rows. */
const isWorkbook = (bytes: Uint8Array) =>
  SIGNATURES.some((signature) => signature.every((byte, at) => bytes[at] === byte));

/** The first sheet alone, as values. One line more than may be, to notice when there are too many. */
function linesOf(bytes: Uint8Array): unknown[][] {
  const book = read(bytes, {
    ...{ type: 'array', sheets: 0, sheetRows: MOST_PEOPLE + 2, dense: true, nodim: true, cellDates: true },
    ...{ cellFormula: false, cellHTML: false, cellText: false },
  });
  const sheet = book.Sheets[book.SheetNames[0] ?? ''];
  return sheet ? utils.sheet_to_json(sheet, { header: 1, raw: true, UTC: true, blankrows: false }) : [];
}

function answerTo(bytes: Uint8Array): SheetAnswer {
  if (!isWorkbook(bytes)) return { fault: 'unreadable' };
  if (unpackedSize(bytes) > MOST_UNPACKED) return { fault: 'tooLarge' };
  try {
    const lines = linesOf(bytes);
    const rows = rowsUnderHeaders(lines);
    if (rows.length > MOST_PEOPLE) return { fault: 'tooLarge' };
    return rows.length ? { people: readCrewSheet(rows), unread: unreadHeaders(lines) } : { fault: 'empty' };
  } catch (error) {
    return { fault: /password/i.test(String(error)) ? 'locked' : 'unreadable' };
  }
}

self.addEventListener('message', ({ data }: MessageEvent<Uint8Array>) => self.postMessage(answerTo(data)));
