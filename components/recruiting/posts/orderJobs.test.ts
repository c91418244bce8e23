/*
 * Runs `orderJobs` over four fixed posts and compares the resulting ids as one string, so that
 * each row checks selection and order together.
 */
import { expect, test } from 'vitest';
import type { JobPost } from '@/services/jobs/jobPost';
import { orderJobs } from './orderJobs';
import { NO_FILTERS, type PostFilters, type PostSort } from './postFilters';

const at = (seconds: number) => ({ seconds, nanoseconds: 0 });

/**
 * With nothing viewed, 'urgent' leads although it is closed and the oldest. Then come 'busy' (45)
 * and 'old' (20) with new applications, and 'fresh' is last despite its 50, as it has none.
 */
const POSTS: JobPost[] = [
  { id: 'fresh', title: 'Aşçı', status: 'active', salary: '900', createdAt: at(50), vesselName: 'ADA' },
  {
    ...{ id: 'busy', status: 'active', salary: '5.800', createdAt: at(40), vesselType: 'bulk carrier' },
    ...{ applicationCount: 9, lastApplicationAt: at(45), position: 'Başmakinist (Chief Engineer)' },
  },
  {
    id: 'old',
    createdAt: at(10),
    applicationCount: 12,
    lastApplicationAt: at(20),
    location: 'Rize Limanı',
    salary: '109.000',
    currency: 'TRY',
  },
  { id: 'urgent', status: 'closed', isEmergency: true, createdAt: at(5) },
];

/**
 * Filters stand beside the other settings, so a row names only what differs from the defaults.
 */
type Setting = { search?: string; sort?: PostSort; viewed?: Record<string, number> } & Partial<PostFilters>;
const listed = ({ search = '', sort = 'newest', viewed = {}, ...filters }: Setting) =>
  orderJobs(POSTS, { search, sort, viewed, filters: { ...NO_FILTERS, ...filters } })
    .map(({ id }) => id)
    .join(' ');
/**
 * Exactly the times of the last applications, so nothing counts as new. With 44 instead of 45,
 * 'busy' is new again.
 */
const seen = { busy: 45, old: 20 };

// In the salary row '109.000' in TRY falls between '5.800' and '900', because pay is compared in
// dollars. 'old' has no status and is listed as closed.
test.each<[Setting, string]>([
  [{}, 'urgent busy old fresh'],
  [{ viewed: seen }, 'urgent fresh busy old'],
  [{ viewed: seen, sort: 'applications' }, 'urgent old busy fresh'],
  [{ viewed: seen, sort: 'salary' }, 'urgent busy old fresh'],
  [{ status: 'closed' }, 'urgent old'],
  [{ status: 'new_applications' }, 'busy old'],
  [{ status: 'new_applications', viewed: { busy: 44, old: 21 } }, 'busy'],
  [{ position: 'Başmakinist (Chief Engineer)' }, 'busy'],
  [{ shipType: 'Bulk Carrier' }, 'busy'],
  [{ vesselName: 'ADA', status: 'active' }, 'fresh'],
  [{ search: '  ' }, 'urgent busy old fresh'],
  [{ search: 'rize ' }, 'old'],
  [{ search: 'chief basmakinist ' }, 'busy'],
])('%j lists %s', (setting, ids) => {
  expect(listed(setting)).toBe(ids);
});
