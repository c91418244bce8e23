import { auth } from '@/services/backend/auth';
import { pause } from '@/utils/pause';
import { quietly } from '@/utils/quietly';
import { type SignInClaims, signInClaimsOf } from '@/utils/signInClaims';
import type { Profile } from './accountDocument';

/** The backend may need a moment to carry a change of the account to the sign-in. */
const PAUSES = [0, 500, 2_000, 5_000, 15_000];
const PAUSE_WITHOUT_LINE = 5_000;

let latest: Profile;
let isRunning = false;

const says = (claims: Record<string, unknown>, { companyUid, banned }: SignInClaims) =>
  claims.companyUid === companyUid && claims.banned === banned;

/** Whether nothing is left to do: it says all by now, or its owner has gone. */
async function renewOnce(): Promise<boolean> {
  const user = auth.currentUser;
  if (user?.uid !== latest.uid) return true;
  const known = await user.getIdTokenResult();
  if (says(known.claims, signInClaimsOf(latest.uid, latest))) return true;
  await user.getIdToken(true);
  return false;
}

/** A line that fails just then counts as no attempt: nobody would ask again before the sign-in runs out. */
async function renewWithLine(): Promise<boolean> {
  for (;;) {
    try {
      return await renewOnce();
    } catch (error) {
      quietly(error);
      await pause(PAUSE_WITHOUT_LINE);
    }
  }
}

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
      if (await renewWithLine()) return;
    }
  } finally {
    isRunning = false;
  }
}
