import { daysBetween } from '@/utils/dates/calendarDays';
import { getDaysLeft, isDateExpired, parseFlexibleDate } from '@/utils/dates/crewDates';
import { CREW_EXPIRY_FIELDS, type CrewExpiryDates } from './crewRecord';

export type Contract = { start: Date; end: Date; daysLeft: number };

export type CrewCondition = {
  /** What decides: the papers before the contract. */
  reason:
    | 'docs'
    | 'docs_warning_60'
    | 'docs_warning_90'
    | 'leave'
    | 'undated'
    | 'misdated'
    | 'future'
    | 'contract';
  isCritical: boolean;
  /** Of those on board whose joining date can be read. */
  contract: Contract | null;
};

const DEFAULT_MONTHS = 6;
function monthCount(contractMonths: string | number | undefined): number {
  if (typeof contractMonths === 'number') return contractMonths || DEFAULT_MONTHS;
  const months = Number.parseInt(contractMonths ?? '', 10);
  return Number.isNaN(months) ? DEFAULT_MONTHS : months;
}

/** The same day so many months later, or the last day of a shorter month. */
function addMonths(date: Date, months: number): Date {
  const end = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  end.setMonth(end.getMonth() + months);
  if (end.getDate() !== date.getDate()) end.setDate(0);
  return end;
}

function contractOf(start: Date, months: number): Contract {
  const end = addMonths(start, months);
  return { start, end, daysLeft: daysBetween(new Date(), end) };
}

/** Whether a duty with these dates is over, on whatever ship. */
export function isContractOver(joinDate: string | undefined, contractMonths: string | number | undefined) {
  const start = parseFlexibleDate(joinDate);
  return start !== null && contractOf(start, monthCount(contractMonths)).daysLeft <= 0;
}

function reasonInPapers(crew: CrewExpiryDates): CrewCondition['reason'] | undefined {
  const dates = CREW_EXPIRY_FIELDS.map((field) => crew[field]);
  const endsWithin = (days: number) =>
    dates.some((date) => getDaysLeft(date) >= 0 && getDaysLeft(date) <= days);
  if (dates.some(isDateExpired)) return 'docs';
  if (endsWithin(60)) return 'docs_warning_60';
  return endsWithin(90) ? 'docs_warning_90' : undefined;
}

function reasonInContract(vessel: unknown, joinDate: unknown, contract: Contract | null) {
  if (!vessel) return 'leave';
  if (!joinDate) return 'undated';
  if (!contract) return 'misdated';
  return daysBetween(contract.start, new Date()) < 0 ? 'future' : 'contract';
}

/** The one rule by which screens, reports and assistants judge a crew member's papers and contract. */
export function crewCondition(
  joinDate: string | undefined,
  contractMonths: string | number | undefined,
  crew: CrewExpiryDates & { vessel?: string },
): CrewCondition {
  const start = parseFlexibleDate(joinDate);
  const contract = start && crew.vessel ? contractOf(start, monthCount(contractMonths)) : null;
  const reason = reasonInPapers(crew) ?? reasonInContract(crew.vessel, joinDate, contract);
  const endsSoon = reason === 'contract' && contract!.daysLeft <= 30;
  return { reason, contract, isCritical: reason === 'docs' || reason === 'docs_warning_60' || endsSoon };
}
