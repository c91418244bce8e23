const KEY = 'keldo_wanted_page';
const PLACE_KEY = 'keldo_wanted_page_place';
/** The letter that confirms a new account's address opens a tab of its own: `{uid, address}`. */
const NEW_ACCOUNT_KEY = 'keldo_wanted_page_of_new_account';

function readForNewAccount(uid: string): string | null {
  const kept = JSON.parse(localStorage.getItem(NEW_ACCOUNT_KEY) ?? 'null');
  return kept?.uid === uid && typeof kept.address === 'string' ? kept.address : null;
}

/** Where a guest was, or wanted to go, when asked to sign in. For this tab, and led to once. */
export const wantedPage = {
  /** `place` in the history, when it stays there while its reader signs in. */
  remember(address: string, place?: number) {
    try {
      sessionStorage.setItem(KEY, address);
      sessionStorage.setItem(PLACE_KEY, String(place));
    } catch {
      // The home it is, then.
    }
  },
  isAt(place: number): boolean {
    try {
      return sessionStorage.getItem(PLACE_KEY) === String(place);
    } catch {
      return false;
    }
  },
  /** Whoever has registered may sign in for the first time in another tab. */
  keepForNewAccount(uid: string) {
    try {
      const address = sessionStorage.getItem(KEY);
      if (address) localStorage.setItem(NEW_ACCOUNT_KEY, JSON.stringify({ uid, address }));
    } catch {
      // This tab knows it.
    }
  },
  read(uid: string): string | null {
    try {
      return sessionStorage.getItem(KEY) ?? readForNewAccount(uid);
    } catch {
      return null;
    }
  },
  /** With an account's id also what was kept for its first sign-in. */
  forget(uid?: string) {
    try {
      sessionStorage.removeItem(KEY);
      sessionStorage.removeItem(PLACE_KEY);
      if (uid && readForNewAccount(uid)) localStorage.removeItem(NEW_ACCOUNT_KEY);
    } catch {
      // There was none.
    }
  },
};

const LEFT = 'keldo_left_page';

/** Who signs out finds the page loaded anew where they were: that is nobody's wish, as long as they stay there. */
export const leftPage = {
  remember(role?: string) {
    try {
      sessionStorage.setItem(LEFT, JSON.stringify({ address: location.pathname + location.search, role }));
    } catch {
      // Then the next sign-in leads there.
    }
  },
  /** Who has left there. */
  by(address: string): { role?: string } | null {
    try {
      const left = JSON.parse(sessionStorage.getItem(LEFT) ?? 'null');
      if (left?.address === address) return left;
      sessionStorage.removeItem(LEFT);
    } catch {
      // Nobody has left.
    }
    return null;
  },
};
