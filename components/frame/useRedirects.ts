import { useEffect } from 'react';
import { useAuth } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { preload, usePathname, useRouter, useSegments } from '@/router';
import { useLoginFlowInProgress } from '@/services/account/loginFlow';
import { useConnected } from '@/services/backend/connection';
import { isPublicPage } from '@/utils/publicPagePaths';
import { redirectFrom } from '@/utils/redirectRules';

/** Sends everybody to the area that is theirs; `askToSignIn` is told what a guest wanted. */
export function useRedirects(askToSignIn: (feature: string) => void) {
  const router = useRouter();
  const path = usePathname();
  const segments = useSegments();
  const { user, isConfirmed, authError, loading } = useAuth();
  const isConnected = useConnected();
  const isAccountOld = !isConfirmed && isConnected && !authError;
  const account = useOwnProfile();
  const isLoginFlowInProgress = useLoginFlowInProgress();
  const isSignedIn = user !== null;

  useEffect(() => {
    const move = redirectFrom({
      isSignedIn,
      account,
      isAccountOld,
      authError,
      loading,
      isLoginFlowInProgress,
      path,
      segments,
      isPublic: isPublicPage(path) || (import.meta.env.DEV && path === '/kit'), // the kit page of developers
    });
    if (!move) return;
    let isCurrent = true;
    const lead = () => {
      if (!isCurrent) return;
      router.replace(move.to);
      if (move.loginFeature) askToSignIn(move.loginFeature);
    };
    // The sign-in form shows that it goes on; without the area's code an empty page would take its place.
    if (isSignedIn && segments[0] === '(auth)') preload(move.to).then(lead, lead);
    else lead();
    return () => {
      isCurrent = false;
    };
  }, [
    router,
    path,
    segments,
    isSignedIn,
    account,
    isAccountOld,
    authError,
    loading,
    isLoginFlowInProgress,
    askToSignIn,
  ]);
}
