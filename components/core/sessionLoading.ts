/*
 * Tells whether a page must still wait for the session: quiet paths never do, a signed-in user
 * needs data or an error.
 */
import type { SessionState } from '@/services/account/AccountSession';
import { isQuietPath } from '@/utils/publicPagePaths';

export function isSessionLoading(state: SessionState, path: string) {
  const { user, userData, authError, isCacheRead, isUserKnown } = state;
  if (isQuietPath(path)) return false;
  return !(isCacheRead && isUserKnown && (!user || userData || authError));
}
