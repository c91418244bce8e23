const KEY = 'keldo_wanted_page';

/** Where a guest was, or wanted to go, when asked to sign in. For this tab, and led to once. */
export const wantedPage = {
  remember(address: string) {
    try {
      sessionStorage.setItem(KEY, address);
    } catch {
      // The home it is, then.
    }
  },
  read(): string | null {
    try {
      return sessionStorage.getItem(KEY);
    } catch {
      return null;
    }
  },
  forget() {
    try {
      sessionStorage.removeItem(KEY);
    } catch {
      // There was none.
    }
  },
};

/** Who signs out finds the page loaded anew where they were: that is nobody's wish. */
export const isLoadedAnew = () =>
  (performance.getEntriesByType?.('navigation')[0] as PerformanceNavigationTiming | undefined)?.type ===
  'reload';
