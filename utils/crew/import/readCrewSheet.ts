import { CREW_EXPIRY_FIELDS, type CrewFields, EMPTY_CREW } from '@/utils/crew/crewRecord';
import { formatDay, writtenDay } from '@/utils/dates/crewDates';
import { formatTurkishPhoneNumber } from '@/utils/text/formatTurkishPhoneNumber';
import { CREW_IMPORT_COLUMNS, type ImportedField } from './importColumns';

/** A line of a spreadsheet under its headers, which are foreign input: an object without a prototype. */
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
        const name = String(header ?? '');
        if (isFilled(line[column]) && !(name in row)) row[name] = line[column];
      }
      return row;
    });
}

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
  const text = String(cell);
  const isForeign = BARE_FOREIGN.test(text.replace(/[\s().-]/g, ''));
  return formatTurkishPhoneNumber(isForeign ? `+${text.trim()}` : text.replace(/^\s*00(?=[1-9])/, '+'));
}

function textOf(field: ImportedField, cell: unknown): string {
  if (DATE_FIELDS.has(field)) return dateText(cell);
  if (field === 'phone') return phoneText(cell);
  return cell instanceof Date ? dayOfCell(cell) : String(cell);
}

function readCrewRow(row: SheetRow): CrewFields {
  const crew: CrewFields = { ...EMPTY_CREW, phone: '' };
  for (const [field, headers] of Object.entries(CREW_IMPORT_COLUMNS) as [ImportedField, string[]][]) {
    const cell = headers.map((header) => row[header]).find(isFilled);
    if (isFilled(cell) && !(field === 'contractMonths' && cell === 0))
      crew[field] = textOf(field, cell).slice(0, LONGEST);
  }
  return crew;
}

/** The people of a spreadsheet, in its order. Nobody without a name and a rank. */
export const readCrewSheet = (rows: readonly SheetRow[]): CrewFields[] =>
  rows.map(readCrewRow).filter(({ name, rank }) => name && rank);
