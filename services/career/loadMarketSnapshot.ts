import { countPlainly, queryPlainly } from '@/services/backend/plainRequests';
import { getCachedOrFetch, peekCached } from '@/services/caches/timedCache';
import { fetchActiveCompanies } from '@/services/jobs/fetchActiveCompanies';
import { conditionsOf, type JobsQueryFilter, orderOf } from '@/services/jobs/jobsFilter';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { type MarketSnapshot, snapshotOf } from './marketSnapshot';

const FRESH = 3_600_000;
const DAY = 86_400_000;

const published = (filter: JobsQueryFilter) => ({
  collection: 'jobs',
  conditions: conditionsOf(filter),
  orderBy: orderOf({}),
});

async function fetchSnapshot(rank: string | undefined): Promise<MarketSnapshot> {
  const compatiblePositions = uyumluPozisyonlar(rank);
  const [totalJobs, freshJobs, companies, jobs] = await Promise.all([
    countPlainly(published({})),
    countPlainly(published({ dateThreshold: new Date(Date.now() - DAY) })),
    fetchActiveCompanies(),
    queryPlainly({ ...published({ compatiblePositions }), limit: compatiblePositions.length > 0 ? 100 : 50 }),
  ]);
  return snapshotOf({ totalJobs, freshJobs, totalCompanies: companies.length }, jobs);
}

/** Shows the last known picture of the market at once, then one of this hour. Rejects when there is none at all. */
export async function loadMarketSnapshot(
  rank: string | undefined,
  show: (snapshot: MarketSnapshot) => void,
): Promise<void> {
  const key = `@keldo_market_snapshot_${rank || 'genel'}`;
  const known = await peekCached<MarketSnapshot>(key);
  if (known) show(known);
  const current = await getCachedOrFetch(key, FRESH, () => fetchSnapshot(rank));
  if (!current) throw new Error('network unavailable');
  show(current);
}
