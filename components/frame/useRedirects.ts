import { useEffect, useRef } from 'react';
import { useAuth } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { preload, resolve, useMatch, usePathname, useRouter } from '@/router';
import { useLoginFlowInProgress } from '@/services/account/loginFlow';
import { leftPage, wantedPage } from '@/services/account/wantedPage';
import { isPublicPage } from '@/utils/publicPagePaths';
import { homeOf, isAuthPage, type RedirectInput, redirectFrom } from '@/utils/redirectRules';
import { useIsAccountOld } from './useIsAccountOld';

const AREAS = ['(app)', '(company)'];
const isHome = (segments: readonly string[]) => segments.length === 1 && AREAS.includes(segments[0]!);

/** The page that somebody wanted before signing in, unless it is not theirs to open. */
function wantedBy(uid: string, input: RedirectInput): string | null {
  const wanted = wantedPage.read(uid);
  if (!wanted || input.loading || input.isLoginFlowInProgress) return null;
  const { pathname, segments } = resolve(wanted);
  const isThere = segments[0] !== '+not-found';
  return isThere && !redirectFrom({ ...input, path: pathname, segments }) ? wanted : null;
}

function isWanted(uid: string, path: string): boolean {
  const wanted = wantedPage.read(uid);
  return wanted !== null && resolve(wanted).pathname === path;
}

/** Remembers what a guest leaves for the sign-in page. Who turns back from there wants to sign in no more. */
function useLeftPage(isGuest: boolean) {
  const router = useRouter();
  const path = usePathname();
  const last = useRef<{ address: string; index: number; isAuth: boolean }>(undefined);
  useEffect(() => {
    const { index, match } = router.current;
    const { address, search, segments } = match;
    const before = last.current;
    const isAuth = isAuthPage({ path, segments });
    last.current = { address: address + search, index, isAuth };
    if (!isGuest || !before || before.isAuth === isAuth) return;
    if (!isAuth) return wantedPage.forget();
    // Where somebody has lost the account, the page leads away by itself: the next person did not ask for theirs.
    const isLedAway = index === before.index && leftPage.by(before.address) !== null;
    const { pathname, segments: from } = resolve(before.address);
    if (!isLedAway && !isHome(from) && !isPublicPage(pathname))
      wantedPage.remember(before.address, before.index);
  }, [router, path, isGuest]);
}

/** Sends everybody to the area that is theirs; `askToSignIn` is told what a guest wanted. */
export function useRedirects(askToSignIn: (feature: string) => void) {
  const router = useRouter();
  const { pathname: path, segments, address, search } = useMatch();
  const { user, authError, loading } = useAuth();
  const isAccountOld = useIsAccountOld();
  const account = useOwnProfile();
  const isLoginFlowInProgress = useLoginFlowInProgress();
  const uid = user?.uid;
  const isSignedIn = uid !== undefined;
  useLeftPage(!isSignedIn && !loading && !isLoginFlowInProgress);
  const returning = useRef<string>(undefined);

  useEffect(() => {
    const left = leftPage.by(address + search);
    const input: RedirectInput = {
      isSignedIn,
      leftBy: left?.role,
      account,
      isAccountOld,
      authError,
      loading,
      isLoginFlowInProgress,
      path,
      segments,
      isPublic: isPublicPage(path) || (import.meta.env.DEV && path === '/kit'), // the kit page of developers
    };
    const move = redirectFrom(input);
    // New ones pass the activation first.
    const isComingHome = uid && account !== null && (move ? move.to === homeOf(account) : isHome(segments));
    const wanted = isComingHome ? wantedBy(uid, input) : null;
    const isSettled = account !== null && !loading && !isLoginFlowInProgress;
    // On arrival, or at home when it was not theirs to open: until then the page may load anew and begin again.
    if (uid && isSettled && (isComingHome ? !wanted : !move && isWanted(uid, path))) wantedPage.forget(uid);
    const to = wanted ?? move?.to;
    if (!to) return;
    // Who is let in again goes on where they were.
    const isShutOut = to === '/verification' && !isAuthPage(input) && !isHome(segments);
    if (isShutOut || (!isSignedIn && !left)) wantedPage.remember(address + search);
    let isCurrent = true;
    const lead = () => {
      if (!isCurrent) return;
      const { key, index } = router.current;
      // In the place of the sign-in page it would stand there twice, and closing it would show it again.
      if (wanted && wantedPage.isAt(index - 1)) {
        if (returning.current !== key) router.back(); // takes a moment, in which the account may change
        returning.current = key;
        return;
      }
      router.replace(to);
      if (move?.loginFeature) askToSignIn(move.loginFeature);
    };
    // The sign-in form shows that it goes on; without the area's code an empty page would take its place.
    if (isSignedIn && segments[0] === '(auth)') preload(to).then(lead, lead);
    else lead();
    return () => {
      isCurrent = false;
    };
  }, [
    router,
    path,
    segments,
    address,
    search,
    uid,
    isSignedIn,
    account,
    isAccountOld,
    authError,
    loading,
    isLoginFlowInProgress,
    askToSignIn,
  ]);
}
