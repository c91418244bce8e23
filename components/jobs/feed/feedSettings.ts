import { getDateThreshold } from '@/services/jobs/getDateThreshold';
import type { VoyageRegion } from '@/services/jobs/jobPost';
import type { JobsQueryFilter } from '@/services/jobs/jobsFilter';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import type { Rank } from '@/utils/ranks/ranks';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { filterChipToCategory } from '@/utils/ships/vesselTypes';

export const ALL_VESSELS = 'Tümü';
export const MOST_RANKS = 10;

export type FeedSettings = {
  /** Only posts that the seafarer's own rank may apply for. */
  suitsMe: boolean;
  ranks: readonly Rank[];
  /** A chip's label. */
  vesselType: string;
  region: 'all' | VoyageRegion;
  emergencyOnly: boolean;
  companyUid: string;
  minSalary: '' | '2000' | '4000' | '6000' | '8000';
  date: 'all' | '24h' | '7d' | '30d';
  duration: 'all' | 'short' | 'long';
  sort: 'relevance' | 'salary_desc';
  hideApplied: boolean;
};

/** As "clear all" leaves them. */
export const NO_FILTERS: FeedSettings = {
  suitsMe: false,
  ranks: [],
  vesselType: ALL_VESSELS,
  region: 'all',
  emergencyOnly: false,
  companyUid: '',
  minSalary: '',
  date: 'all',
  duration: 'all',
  sort: 'relevance',
  hideApplied: false,
};
export const FIRST_SETTINGS: FeedSettings = { ...NO_FILTERS, suitsMe: true };

const SETTINGS = Object.keys(NO_FILTERS) as (keyof FeedSettings)[];

export const filterCountOf = (settings: FeedSettings) =>
  SETTINGS.filter((name) => String(settings[name]) !== String(NO_FILTERS[name])).length;

/** A second press on the chosen value takes the choice back. */
export const pressed = <Name extends keyof FeedSettings>(
  settings: FeedSettings,
  name: Name,
  value: FeedSettings[Name],
): FeedSettings => ({ ...settings, [name]: settings[name] === value ? NO_FILTERS[name] : value });

export const withSuitsMe = (settings: FeedSettings, suitsMe: boolean): FeedSettings => ({
  ...settings,
  suitsMe,
  ranks: suitsMe ? [] : settings.ranks,
});

/** Null when there are as many ranks as there may be. */
export function withRankPressed(settings: FeedSettings, rank: Rank): FeedSettings | null {
  const { ranks } = settings;
  const others = ranks.filter((chosen) => chosen !== rank);
  if (others.length === MOST_RANKS) return null;
  return { ...settings, suitsMe: false, ranks: others.length < ranks.length ? others : [...ranks, rank] };
}

/** Rank of a seafarer whose posts can be picked out; company accounts see all. */
export const rankOf = (account: { role?: string; position?: string } | null) =>
  account?.role === 'candidate' ? account.position || undefined : undefined;

function ranksToAskFor({ suitsMe, ranks }: FeedSettings, ownRank: string | undefined, isSearching: boolean) {
  const keys =
    suitsMe && ownRank && !isSearching
      ? uyumluPozisyonlar(ownRank)
      : ranks.map((rank) => toPositionQueryKey(rank));
  return keys.length > 0 ? keys : undefined;
}

/** What the backend is asked for. A date counts from the moment of this call. */
export function toQueryFilter(
  settings: FeedSettings,
  ownRank: string | undefined,
  isSearching: boolean,
): JobsQueryFilter {
  const { region, duration, minSalary, sort } = settings;
  return {
    compatiblePositions: ranksToAskFor(settings, ownRank, isSearching),
    vesselType: filterChipToCategory(settings.vesselType) || undefined,
    voyageRegion: region === 'all' ? undefined : region,
    isEmergency: settings.emergencyOnly || undefined,
    companyUid: settings.companyUid || undefined,
    minSalary: minSalary ? Number(minSalary) : undefined,
    dateThreshold: getDateThreshold(settings.date),
    durationFilter: duration === 'all' ? undefined : duration,
    sortBy: sort === 'salary_desc' ? 'salary' : 'date',
  };
}
