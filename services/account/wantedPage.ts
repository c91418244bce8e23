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

const LEFT = 'keldo_left_page';

/** Who signs out finds the page loaded anew where they were: that is nobody's wish, as long as they stay there. */
export const leftPage = {
  remember() {
    try {
      sessionStorage.setItem(LEFT, location.pathname + location.search);
    } catch {
      // Then the next sign-in leads there.
    }
  },
  is(address: string): boolean {
    try {
      if (sessionStorage.getItem(LEFT) === address) return true;
      sessionStorage.removeItem(LEFT);
    } catch {
      // Nobody has left.
    }
    return false;
  },
};
