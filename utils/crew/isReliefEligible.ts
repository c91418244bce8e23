import { daysBetween, localDay } from '@/utils/dates/calendarDays';
import { getDaysLeft, parseFlexibleDate } from '@/utils/dates/crewDates';
import { CREW_DOC_ROWS } from './crewDocuments';
import type { CrewExpiryDates } from './crewRecord';

type Duty = CrewExpiryDates & { vessel?: string; joinDate?: string; contractMonths?: string | number };

const NOTICE_DAYS = 30;
const DEFAULT_MONTHS = 6;

/** A day that the month lacks runs over into the next one. */
function daysToContractEnd({ joinDate, contractMonths }: Duty): number {
  const start = parseFlexibleDate(joinDate);
  if (!start) return Number.POSITIVE_INFINITY;
  const months = Number.parseInt(String(contractMonths ?? ''), 10) || DEFAULT_MONTHS;
  return daysBetween(
    new Date(),
    localDay(start.getFullYear(), start.getMonth() + 1 + months, start.getDate()),
  );
}

/** Whether somebody else has to be found in time: a paper or the contract of a member on board is running out. */
export function isReliefEligible(member: Duty | null | undefined): boolean {
  if (!member?.vessel) return false;
  const papers = CREW_DOC_ROWS.map(([, field]) => getDaysLeft(member[field]));
  return Math.min(...papers, daysToContractEnd(member)) <= NOTICE_DAYS;
}
