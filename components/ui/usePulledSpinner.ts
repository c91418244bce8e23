import { useRef, useState } from 'react';

/** For a `PullToRefresh` whose content is live: pulling it down answers the finger for `time` ms and loads nothing. */
export function usePulledSpinner(time: number) {
  const scroller = useRef<HTMLDivElement>(null);
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    setTimeout(setRefreshing, time, false);
  };
  return { scroller, refreshing, onRefresh };
}
