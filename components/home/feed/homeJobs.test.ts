/*
 * Checks the pure functions behind the home feed against four posts, each made to meet certain
 * edge cases. Results are compared as ids joined by spaces, so a test fails on a wrong order as
 * well as on a wrong choice.
 */
import { expect, test } from 'vitest';
import type { JobPost } from '@/services/jobs/jobPost';
import {
  activeFilterCountOf,
  filterJobs,
  type HomeFilters,
  NO_FILTERS,
  splitByRank,
  vesselTypesOf,
} from './homeJobs';

/**
 * Handed to filterJobs in place of the clock, so the age filter gives the same result on any day.
 */
const NOW = Date.parse('2026-12-31T12:00:00Z');
/**
 * Three days are 72 hours: the post of 30 hours ago is within them, those of 80 and 200 are not.
 */
const hoursAgo = (hours: number) => ({ seconds: NOW / 1000 - hours * 3600, nanoseconds: 0 });
const CHIEF = '2. Kaptan (Chief Officer)';
/**
 * The last post has no createdAt: it sorts behind the dated ones, yet passes the age filter.
 */
const JOBS: JobPost[] = [
  {
    id: 'range',
    position: CHIEF,
    title: 'İzmir hattı',
    salary: '3.000 - 3.500',
    duration: '4-6 ay',
    createdAt: hoursAgo(30),
  },
  {
    id: 'rich',
    position: '2. kaptan ',
    company: 'Pruva',
    salary: '$5000',
    duration: '3',
    vesselType: 'Tanker',
    createdAt: hoursAgo(80),
  },
  { id: 'urgent', position: 'Aşçı (Cook)', salary: '1500', isEmergency: true, createdAt: hoursAgo(200) },
  { id: 'open', position: 'Gemici', vesselType: 'Ro-Ro', salary: '66.000', currency: 'TRY' },
];
const ids = (jobs: readonly JobPost[]) => jobs.map(({ id }) => id).join(' ');
const found = (search: string, filters: Partial<HomeFilters>) =>
  ids(filterJobs(JOBS, search, { ...NO_FILTERS, ...filters }, NOW));

// Each row holds the test's name, the search text, the filters that differ from the start, and the
// ids expected in order.
test.each<[string, string, Partial<HomeFilters>, string]>([
  ['newest first, emergencies before all', '', {}, 'urgent range rich open'],
  [
    'best paid first: a range counts with its lower end',
    '',
    { sortOption: 'salary_desc' },
    'urgent rich range open',
  ],
  ['at least so much pay', '', { minSalary: '3001' }, 'rich'],
  ['short contracts, and those without a length', '', { duration: 'short' }, 'urgent rich open'],
  ['long ones, by the lower end', '', { duration: 'long' }, 'range'],
  ['of the last three days, or of no known day', '', { datePosted: '3d' }, 'range open'],
  ['one ship type', '', { vesselType: 'Ro-Ro' }, 'open'],
  ['Turkish capitals', 'İZMİR', {}, 'range'],
  ['the company', 'pru', {}, 'rich'],
  ['spaces alone', '  ', {}, 'urgent range rich open'],
  ['a company and a ship type, as the card shows them', 'tanker pruva ', {}, 'rich'],
])('%s', (_case, search, filters, expected) => expect(found(search, filters)).toBe(expected));

// The cook is matched only as an emergency. Both parts keep the order of JOBS, since splitting
// does not sort.
test('the own rank and emergencies are recommended, to nobody without a rank', () => {
  const { matched, general } = splitByRank(JOBS, CHIEF);
  expect([ids(matched), ids(general)]).toEqual(['range rich urgent', 'open']);
  expect(splitByRank(JOBS, undefined).matched).toEqual([]);
});

// The doubled list shows that each ship type is offered once, in order of first appearance.
test('what differs from the start counts, also a salary of 0', () => {
  expect(activeFilterCountOf(NO_FILTERS)).toBe(0);
  expect(activeFilterCountOf({ ...NO_FILTERS, minSalary: '0', sortOption: 'salary_desc' })).toBe(2);
  expect(vesselTypesOf([...JOBS, ...JOBS])).toEqual(['Tümü', 'Tanker', 'Ro-Ro']);
});
