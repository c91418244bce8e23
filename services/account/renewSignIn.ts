import { auth } from '@/services/backend/auth';
import { pause } from '@/utils/pause';
import { type SignInClaims, signInClaimsOf } from '@/utils/signInClaims';
import type { Profile } from './accountDocument';

/** The backend may need a moment to carry a change of the account to the sign-in. */
const PAUSES = [0, 500, 2_000, 5_000, 15_000];

let latest: Profile;
let isRunning = false;

const says = (claims: Record<string, unknown>, { companyUid, banned }: SignInClaims) =>
  claims.companyUid === companyUid && claims.banned === banned;

/**
 * The rules for files and the realtime tree go by what the sign-in said when it was last renewed. Whoever is let in, or
 * may do more from now on, shall not wait for an hour.
 */
export async function renewSignIn(account: Profile): Promise<void> {
  latest = account;
  if (isRunning) return;
  isRunning = true;
  try {
    for (const wait of PAUSES) {
      await pause(wait);
      const user = auth.currentUser;
      if (user?.uid !== latest.uid) return;
      const known = await user.getIdTokenResult();
      if (says(known.claims, signInClaimsOf(latest.uid, latest))) return;
      await user.getIdToken(true);
    }
  } finally {
    isRunning = false;
  }
}
