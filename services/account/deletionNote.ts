const KEY = 'keldo_account_deleted';

/** The page loads anew after an account has gone: what the sign-in page is to say outlives that. */
export const deletionNote = {
  leave() {
    try {
      sessionStorage.setItem(KEY, '1');
    } catch {
      // It is gone all the same.
    }
  },
  take(): boolean {
    try {
      const isThere = sessionStorage.getItem(KEY) !== null;
      sessionStorage.removeItem(KEY);
      return isThere;
    } catch {
      return false;
    }
  },
};
