import { CREW_EXPIRY_FIELDS, type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { formatDay, writtenDay } from '@/utils/dates/crewDates';
import { knownRank } from '@/utils/ranks/knownRank';
import { formatTurkishPhoneNumber } from '@/utils/text/formatTurkishPhoneNumber';
import { COLUMN_KEYS, headerKey, type ImportedField, KNOWN_COLUMNS } from './importColumns';

/** A line of a spreadsheet by the keys of its headers, which are foreign input: an object without a prototype. */
export type SheetRow = Readonly<Record<string, unknown>>;

/** No field of a record is longer; a cell can hold 32,767 letters. */
const LONGEST = 200;
const DATE_FIELDS = new Set<string>(['joinDate', ...CREW_EXPIRY_FIELDS]);

const isFilled = (cell: unknown) => cell !== undefined && cell !== null && cell !== '';

/** The lines under the first one, by the texts of that one. Lines without any content are left out. */
export function rowsUnderHeaders([headers = [], ...lines]: readonly (readonly unknown[])[]): SheetRow[] {
  return lines
    .filter((line) => line.some(isFilled))
    .map((line) => {
      const row: Record<string, unknown> = Object.create(null);
      for (const [column, header] of headers.entries()) {
        const name = headerKey(header);
        if (isFilled(line[column]) && !(name in row)) row[name] = line[column];
      }
      return row;
    });
}

/** A note for the reader, no place for a whole sheet. */
const MOST_NOTED = 12;

/** The headers under which something stands that nobody reads. */
export const unreadHeaders = ([headers = [], ...lines]: readonly (readonly unknown[])[]): string[] =>
  headers
    .flatMap((header, column) => {
      const isRead = headerKey(header) === '' || KNOWN_COLUMNS.has(headerKey(header));
      return isRead || !lines.some((line) => isFilled(line[column]))
        ? []
        : String(header).trim().slice(0, 60);
    })
    .slice(0, MOST_NOTED);

/** Of a date cell, which the reader hands over as midnight in UTC. */
function dayOfCell(time: Date): string {
  return formatDay(new Date(time.getUTCFullYear(), time.getUTCMonth(), time.getUTCDate()));
}

/** Days of the spreadsheet's own calendar, in which a date without its format is a bare number: 1954 to 2119. */
const isBareDate = (cell: unknown): cell is number =>
  typeof cell === 'number' && cell >= 20_000 && cell < 80_500;
const FIRST_DAY = Date.UTC(1899, 11, 30);
const DAY = 86_400_000;

function dateText(cell: unknown): string {
  if (cell instanceof Date) return dayOfCell(cell);
  return isBareDate(cell)
    ? dayOfCell(new Date(FIRST_DAY + Math.floor(cell) * DAY))
    : writtenDay(String(cell));
}

/** With a country code and no sign before it; Turkish numbers have at most ten digits of their own, and none begins with 7. */
const BARE_FOREIGN = /^(?!90)(?:[1-9]\d{11,14}|7\d{10})$/;

/** Spreadsheets drop the "+" of a number, and many people write "00" for it. */
function phoneText(cell: unknown): string {
  const isForeign = BARE_FOREIGN.test(String(cell).replace(/[\s().-]/g, ''));
  const text = isForeign ? `+${String(cell).trim()}` : String(cell).replace(/^\s*00(?=[1-9])/, '+');
  const phone = formatTurkishPhoneNumber(text);
  // A digit too many, cut off, would make it somebody else's number.
  const isTooLong =
    phone.startsWith('+90') && /\d{11}$/.test(text.replace(/\D/g, '').replace(/^(0*90)?0*/, ''));
  return isTooLong ? '' : phone;
}

const MOST_MONTHS = 120;
const DAYS_PER_MONTH = 30;

/** Some offices count days, "180" or "90 gün"; no contract lasts as many months. What is no length at all says nothing. */
function monthsText(cell: unknown): string {
  const text = String(cell).trim();
  const count = Number.parseInt(/-?\d+/.exec(text)?.[0] ?? '', 10);
  if (count < 0) return '';
  const isDays = count > MOST_MONTHS || /\d\s*(gün|day|დღ)/i.test(text);
  if (!isDays) return count === 0 ? '' : text;
  const months = Math.round(count / DAYS_PER_MONTH);
  return months > 0 && count < 1000 ? String(months) : '';
}

function textOf(field: ImportedField, cell: unknown): string {
  if (DATE_FIELDS.has(field)) return dateText(cell);
  if (field === 'phone') return phoneText(cell);
  if (field === 'contractMonths') return monthsText(cell);
  if (field === 'rank') return knownRank(String(cell)) ?? String(cell);
  return cell instanceof Date ? dayOfCell(cell) : String(cell);
}

function readCrewRow(row: SheetRow): CrewFields {
  // An empty cell says nothing, of the contract's length neither.
  const crew: CrewFields = { ...EMPTY_CREW, phone: '', contractMonths: '' };
  for (const [field, keys] of COLUMN_KEYS) {
    const cell = keys.map((key) => row[key]).find(isFilled);
    if (isFilled(cell)) crew[field] = textOf(field, cell).slice(0, LONGEST);
  }
  return crew;
}

/** The people of a spreadsheet, in its order. What else they lack is told before anybody is stored. */
export const readCrewSheet = (rows: readonly SheetRow[]): CrewFields[] =>
  rows.map(readCrewRow).filter(({ name }) => name.trim());
