/*
 * Narrows and orders the crew entries by one filter object. Lookup tables, keyed by the filter's
 * own values, hold one test or comparison per choice, so a new choice in the type also needs its
 * entry in the matching table. An entry must pass every condition, and an empty choice lets it
 * through.
 */
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { storedAndShown } from '@/utils/text/storedAndShown';
import type { CrewEntry } from './crewEntry';

export type CrewFilter = {
  text: string;
  status: 'all' | 'onboard' | 'onleave' | 'critical';
  /** These three are empty while nothing is chosen. */
  rank: string;
  ship: string;
  papers: '' | 'expired' | 'expiring' | 'ok';
  order: 'name' | 'rank' | 'contract';
};

export const NO_FILTER: CrewFilter = {
  text: '',
  status: 'all',
  rank: '',
  ship: '',
  papers: '',
  order: 'name',
};

/**
 * The three tests besides all overlap: somebody on board can be critical too, so their counts need
 * not add up to the crew's size.
 */
export const STATUS_TESTS: Record<CrewFilter['status'], (entry: CrewEntry) => boolean> = {
  all: () => true,
  onboard: ({ isOnBoard }) => isOnBoard,
  onleave: ({ isOnBoard }) => !isOnBoard,
  critical: ({ progress }) => progress.isCritical,
};

const PAPER_TESTS: Record<CrewFilter['papers'], (entry: CrewEntry) => boolean> = {
  '': () => true,
  expired: ({ expiredDocs }) => expiredDocs.length > 0,
  expiring: ({ expiringDocs }) => expiringDocs.length > 0,
  // Both lists must be empty: no expired and one expiring paper add up to 1, which fails.
  ok: ({ expiredDocs, expiringDocs }) => expiredDocs.length + expiringDocs.length === 0,
};

/**
 * Turkish rules put ç after c and ı before i; comparing plain character codes would not.
 */
const { compare } = new Intl.Collator('tr');
const ORDERS: Record<CrewFilter['order'], (one: CrewEntry, other: CrewEntry) => number> = {
  name: (one, other) => compare(one.member.name ?? '', other.member.name ?? ''),
  rank: (one, other) => compare(one.member.rank ?? '', other.member.rank ?? ''),
  contract: (one, other) => other.progress.percent - one.progress.percent,
};

const isNamed = ({ member: { name, rank, vessel } }: CrewEntry, text: string) =>
  matchesSearch([name, storedAndShown(rank), vessel], text);

export function filterCrew(entries: readonly CrewEntry[], filter: CrewFilter): CrewEntry[] {
  // filter makes a new array, so the sort leaves the caller's entries in their order.
  return entries
    .filter(
      (entry) =>
        STATUS_TESTS[filter.status](entry) &&
        (!filter.rank || entry.member.rank === filter.rank) &&
        (!filter.ship || entry.member.vessel === filter.ship) &&
        PAPER_TESTS[filter.papers](entry) &&
        (!filter.text || isNamed(entry, filter.text)),
    )
    .sort(ORDERS[filter.order]);
}

/** How many of the panel's three filters are set. */
export const countFilters = ({ rank, ship, papers }: CrewFilter) =>
  [rank, ship, papers].filter(Boolean).length;
