import { daysBetween, localDay } from '@/utils/dates/calendarDays';
import { getDaysLeft, parseExpiry } from '@/utils/dates/crewDates';
import { calculateProgress } from './calculateProgress';
import { CREW_DOC_ROWS } from './crewDocuments';
import type { CrewExpiryDates } from './crewRecord';
import { type RankCategory, rankCategory } from './rankCategory';

/** What the analytics read of a crew record. */
export type Hand = CrewExpiryDates & {
  name?: string;
  rank?: string;
  vessel?: string;
  joinDate?: string;
  contractMonths?: string | number;
};

const DEFAULT_MONTHS = 6;
/** Of contracts and papers that end soon, in days. */
const SOON = 90;
const VERY_SOON = 30;
const HEALTH_OF_ONE = 10;

/** Null for a text that begins with no number. */
function contractLength({ contractMonths }: Hand): number | null {
  if (typeof contractMonths !== 'string') return contractMonths || DEFAULT_MONTHS;
  const months = Number.parseInt(contractMonths, 10);
  return Number.isNaN(months) ? null : months;
}

export const progressOf = (hand: Hand) =>
  calculateProgress(hand.joinDate, hand.contractMonths || DEFAULT_MONTHS, hand);

/** Who needs a hand, the most urgent first. */
export const criticalCrew = <Member extends Hand>(crew: readonly Member[]) =>
  crew
    .map((hand) => ({ ...hand, prog: progressOf(hand) }))
    .filter(({ prog }) => prog.isCritical)
    .sort((one, other) => (one.prog.daysLeft ?? 0) - (other.prog.daysLeft ?? 0));

function average(numbers: readonly number[]) {
  return numbers.length ? Math.round(numbers.reduce((sum, number) => sum + number, 0) / numbers.length) : 0;
}

export function crewFigures(crew: readonly Hand[], criticalCount: number) {
  const activeCrew = crew.filter(({ vessel }) => vessel).length;
  return {
    totalCrew: crew.length,
    activeCrew,
    onLeaveCrew: crew.length - activeCrew,
    avgContractMonths: average(
      crew.flatMap((hand) => contractLength(hand) || []).filter((months) => months > 0),
    ),
    /** 0 to 100. */
    systemHealth: Math.max(0, 100 - HEALTH_OF_ONE * criticalCount),
  };
}

/** The most frequent first, others as they come. */
function countBy<Member, Key>(crew: readonly Member[], keyOf: (member: Member) => Key): [Key, number][] {
  const counts = new Map<Key, number>();
  for (const member of crew) counts.set(keyOf(member), (counts.get(keyOf(member)) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one);
}

export const countRanks = (crew: readonly Hand[]): [RankCategory, number][] =>
  countBy(crew, ({ rank }) => rankCategory(rank));

export const countAboard = (crew: readonly Hand[]): [ship: string, count: number][] =>
  countBy(
    crew.filter(({ vessel }) => vessel),
    ({ vessel }) => vessel!,
  );

/** Contracts that end within 90 days or have ended, the earliest first. A day that a month lacks runs over into the next. */
export const contractEnds = <Member extends Hand>(crew: readonly Member[]) =>
  crew
    .flatMap((hand) => {
      const months = contractLength(hand);
      const start = parseExpiry(hand.joinDate);
      if (months === null || !start) return [];
      const endDate = localDay(start.getFullYear(), start.getMonth() + 1 + months, start.getDate());
      return { ...hand, endDate, daysLeft: daysBetween(new Date(), endDate) };
    })
    .filter(({ daysLeft }) => daysLeft <= SOON)
    .sort((one, other) => one.daysLeft - other.daysLeft);

/** Each person stands in one list, by the worst paper; the two counts are of papers. */
export function paperFigures<Member extends Hand>(crew: readonly Member[]) {
  const lists = { ok: [] as Member[], warning: [] as Member[], expired: [] as Member[] };
  let expiring30 = 0;
  let expiring90 = 0;
  for (const hand of crew) {
    const days = CREW_DOC_ROWS.map(([, field]) => getDaysLeft(hand[field]));
    const ending = days.filter((left) => left >= 0 && left <= SOON);
    const endingFirst = ending.filter((left) => left <= VERY_SOON).length;
    expiring30 += endingFirst;
    expiring90 += ending.length - endingFirst;
    const state = days.some((left) => left < 0) ? 'expired' : ending.length ? 'warning' : 'ok';
    lists[state].push(hand);
  }
  return { ...lists, expiring30, expiring90 };
}

/** The longest contract first, by the value as a plain number. */
export function byContractLength<Member extends Hand>(crew: readonly Member[]): Member[] {
  const length = ({ contractMonths }: Hand) => Number(contractMonths) || DEFAULT_MONTHS;
  return [...crew].sort((one, other) => length(other) - length(one));
}
