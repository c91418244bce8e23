/*
 * Shares the counts for two tabs through a context, so that screens can set what the tab bar
 * shows. Counts live in the provider's state and start at zero.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

type TabBadges = {
  newsBadge: number;
  jobsBadge: number;
  setNewsBadge: (count: number) => void;
  setJobsBadge: (count: number) => void;
  clearNewsBadge: () => void;
  clearJobsBadge: () => void;
};

/**
 * Outside a provider the setters do nothing and both counts read zero.
 */
const nothing = () => {};
const TabBadgeContext = createContext<TabBadges>({
  newsBadge: 0,
  jobsBadge: 0,
  setNewsBadge: nothing,
  setJobsBadge: nothing,
  clearNewsBadge: nothing,
  clearJobsBadge: nothing,
});

/** The counts on the tabs of jobs and news, fed by the screens that know them. */
export const useTabBadges = () => useContext(TabBadgeContext);

export function TabBadgeProvider({ children }: { children: ReactNode }) {
  const [newsBadge, setNews] = useState(0);
  const [jobsBadge, setJobs] = useState(0);
  // Made once, so the setters keep their identity while the counts change and an effect that
  // depends on one does not run again.
  const setters = useMemo(
    () => ({
      // A negative count becomes 0: -1 is stored as 0, 3 as 3.
      setNewsBadge: (count: number) => setNews(Math.max(0, count)),
      setJobsBadge: (count: number) => setJobs(Math.max(0, count)),
      clearNewsBadge: () => setNews(0),
      clearJobsBadge: () => setJobs(0),
    }),
    [],
  );
  const value = useMemo(() => ({ newsBadge, jobsBadge, ...setters }), [newsBadge, jobsBadge, setters]);
  return <TabBadgeContext value={value}>{children}</TabBadgeContext>;
}
