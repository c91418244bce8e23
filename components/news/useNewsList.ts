import { useEffect, useState, useSyncExternalStore } from 'react';
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { useFocusEffect } from '@/router';
import { subscribeConnection } from '@/services/backend/connection';
import { LOOK_PAUSE, NewsList } from '@/services/news/NewsList';

/**
 * The loaded news. `cacheOnly` is for a screen that only looks an item up: it is content with the list that the device
 * holds.
 */
export function useNewsList({ cacheOnly = false } = {}) {
  const [list] = useState(() => new NewsList(cacheOnly));
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  useLookForNew(list); // before the list opens: its first page itself brings what is new
  useEffect(() => {
    void list.open();
    return () => list.close();
  }, [list]);
  useEffect(() => subscribeConnection((isConnected) => isConnected && list.reconnect()), [list]);
  useNewsBadge(list);

  const { refresh, loadMore, clearNewCount } = list;
  return { ...state, refresh, loadMore, clearNewCount };
}

/** Looks for newer items while the reader is here. */
function useLookForNew(list: NewsList) {
  useFocusEffect(() => {
    const look = () => void list.checkForNew();
    const lookWhenVisible = () => document.visibilityState === 'visible' && look();
    if (list.isLookDue()) look();
    const timer = setInterval(lookWhenVisible, LOOK_PAUSE);
    document.addEventListener('visibilitychange', lookWhenVisible);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', lookWhenVisible);
    };
  }, [list]);
}

/** Straight from the list: a screen behind another tab is not drawn anew, but its count may still change. */
function useNewsBadge(list: NewsList) {
  const { setNewsBadge } = useTabBadges();
  useEffect(() => {
    const tell = () => setNewsBadge(list.getState().newCount);
    tell();
    return list.subscribe(tell);
  }, [list, setNewsBadge]);
}
