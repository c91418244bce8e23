import { useDeferredValue, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { useAuthData } from '@/components/core/useAuth';
import { useSettled } from '@/components/ui/lists/useSettled';
import { subscribeConnection } from '@/services/backend/connection';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { filterFound } from '@/services/jobs/jobsFilter';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { type FeedSettings, FIRST_SETTINGS, rankOf, toQueryFilter } from './feedSettings';
import { suitsRank } from './suitsRank';
import { isOfVesselChip } from './vesselChips';

const SETTLING = 350;
const SHORTEST_SEARCH = 2;
const STEP = 15;
const NO_FILTER = {};

export const useFeedState = (feed: JobFeed) =>
  useSyncExternalStore(feed.subscribe, feed.getState, feed.getState);

function countText(count: number, isWaiting: boolean) {
  if (count >= STEP) return `En az ${STEP} ilan bulundu`;
  return isWaiting ? '' : `${count} ilan bulundu`;
}

/** Settings, loaded posts and what of them shows. */
export function useJobFeed(feed: JobFeed) {
  const { userData } = useAuthData();
  const { items: applications } = useApplications();
  const ownRank = rankOf(userData);

  const state = useFeedState(feed);
  const { jobs, loading, loadingMore, hasMore } = state;
  const failed = state.failed || state.moreFailed;

  const [settings, setSettings] = useState<FeedSettings>(FIRST_SETTINGS);
  const [typedText, setTypedText] = useState('');
  const settledText = useSettled(typedText.trim(), SETTLING);
  const search = settledText.length >= SHORTEST_SEARCH ? settledText : null;
  const isSettling = typedText.trim() !== settledText;
  const isSearching = search !== null;

  // Hiding posts is no matter for the backend, and a date counts from the moment at which something else changes.
  const { hideApplied, ...asked } = settings;
  const filterKey = JSON.stringify(asked);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the settings that count
  const filter = useMemo(
    () => toQueryFilter(settings, ownRank, isSearching),
    [filterKey, ownRank, isSearching],
  );
  // What a search finds is filtered here.
  const asksFor = isSearching ? NO_FILTER : filter;
  useEffect(() => {
    void feed.ask({ filter: asksFor, search });
    return () => feed.close();
  }, [feed, asksFor, search]);

  const fitting = useMemo(() => {
    const applied = new Set(hideApplied ? applications.filter(isTakenUp).map(({ jobId }) => jobId) : []);
    const suits = settings.suitsMe && ownRank && !isSearching ? suitsRank(ownRank) : () => true;
    const isOfChip = isOfVesselChip(settings.vesselType);
    const loaded = isSearching ? filterFound(jobs, filter) : jobs;
    return loaded.filter((job) => !applied.has(job.id) && suits(job) && isOfChip(job));
  }, [jobs, filter, applications, hideApplied, settings.suitsMe, settings.vesselType, ownRank, isSearching]);

  // The list follows when there is time for it; the letters never wait.
  const listText = useDeferredValue(typedText);
  // The backend has searched the whole posts, titles and descriptions too.
  const isAnswered = isSearching && !isSettling && state.answers === search;
  // As for its search, "kaptan pruva" may mean a rank and a company.
  const found = useMemo(
    () =>
      isAnswered
        ? fitting
        : fitting.filter(({ position, companyName, vesselName }) =>
            matchesSearch([position, companyName, vesselName], listText),
          ),
    [fitting, listText, isAnswered],
  );

  const [shown, setShown] = useState({ settings, listText, count: STEP });
  if (shown.settings !== settings || shown.listText !== listText)
    setShown({ settings, listText, count: STEP });
  const visible = useMemo(() => found.slice(0, shown.count), [found, shown.count]);

  // A single letter narrows what is loaded and no more: it would draw in the whole market, page after page.
  const isLetter = typedText.trim().length > 0 && typedText.trim().length < SHORTEST_SEARCH;
  // A page may hold nothing that fits while later ones do. A text that is still being typed asks for no more.
  const isShort =
    found.length < STEP && hasMore && !isLetter && !isSettling && !loading && !loadingMore && !failed;
  useEffect(() => {
    if (isShort) void feed.loadMore();
  }, [feed, isShort]);

  useEffect(() => subscribeConnection((isConnected) => isConnected && feed.reconnect()), [feed]);

  const showMore = () => {
    if (shown.count < found.length) setShown({ ...shown, count: shown.count + STEP });
    else if (!isLetter) void feed.loadMore();
  };

  // Where nothing shows, something may still come.
  const isWaiting = loading || isSettling || (hasMore && !isLetter && !failed);
  return {
    ...state,
    isWaiting,
    visible,
    /** For whoever hears the page. Stays the same while further posts come in. */
    countText: countText(found.length, isWaiting),
    settings,
    setSettings,
    typedText,
    setTypedText,
    /** The text that the backend was asked for; null while the ordinary list shows. */
    search,
    ownRank,
    showMore,
    refresh: feed.refresh,
    loadMore: feed.loadMore,
  };
}
export type JobFeedView = ReturnType<typeof useJobFeed>;
