/*
 * Keeps one `AccountSession` for the tree below and hands its state out through three contexts:
 * the user, the account data and the actions. The cache is read on mount, and the session starts
 * on the first path that is not quiet. While the account is leaving, `Leaving` replaces the
 * children.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { usePathname, useRouter } from '@/router';
import { AccountSession, SESSION_BACKEND } from '@/services/account/AccountSession';
import { countRender } from '@/services/meters/perfMeter';
import { isQuietPath } from '@/utils/publicPagePaths';
import { isSessionLoading } from './sessionLoading';
import { takeUpAccount } from './takeUpAccount';
import { AuthActionsContext, AuthDataContext, AuthUserContext } from './useAuth';

export function AuthProvider({ children }: { children: ReactNode }) {
  countRender('AuthProvider');
  const router = useRouter();
  const pathname = usePathname();
  const [session] = useState(() => new AccountSession(SESSION_BACKEND, takeUpAccount));
  const state = useSyncExternalStore(session.subscribe, session.getState, session.getState);
  const { user, userData, isConfirmed, authError } = state;
  const loading = isSessionLoading(state, pathname);

  // Stands before the effect that starts the session: effects run in order, so the cache is read
  // first.
  useEffect(() => {
    session.readCache();
    return () => session.stop();
  }, [session]);
  // On a quiet path nothing starts; moving on to another path runs this again.
  useEffect(() => {
    if (!isQuietPath(pathname)) void session.start();
  }, [session, pathname]);

  // Undefined means not known yet, null means known to be nobody.
  const uid = state.isUserKnown ? (user?.uid ?? null) : undefined;
  const lastUid = useRef(uid);
  useEffect(() => {
    // From undefined to 'a' nothing is forgotten; from 'a' to null or 'b' the router forgets.
    const hasChanged = lastUid.current !== undefined && lastUid.current !== uid;
    lastUid.current = uid;
    if (hasChanged) router.forget();
  }, [router, uid]);

  const data = useMemo(
    () => ({ userData, isConfirmed, loading, authError }),
    [userData, isConfirmed, loading, authError],
  );
  const actions = useMemo(() => ({ signOut: session.signOut }), [session]);
  return (
    <AuthActionsContext value={actions}>
      <AuthUserContext value={user}>
        <AuthDataContext value={data}>{state.isLeaving ? <Leaving /> : children}</AuthDataContext>
      </AuthUserContext>
    </AuthActionsContext>
  );
}

/** In place of everything that the last account has left on the page. */
const Leaving = () => (
  <p role="status" className="grid h-full place-content-center justify-items-center gap-4 text-ink-sub">
    <Spinner className="size-8" />
    {tx('Çıkış yapılıyor...')}
  </p>
);
