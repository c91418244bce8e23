import { useEffect, useEffectEvent } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { useRouter } from '@/router';
import type { ChangeForm, SignInForm } from './signInForm';

const KEY = 'keldo_sign_in_form';

function take(visit: string): Partial<SignInForm> {
  try {
    const kept = JSON.parse(sessionStorage.getItem(KEY) ?? '{}');
    sessionStorage.removeItem(KEY);
    return kept.visit === visit ? kept.typed : {};
  } catch {
    return {};
  }
}

/**
 * What was typed comes back, except the password, when the page is loaded again, as for another language, and for who
 * returns to the visit: by "back" and "forward". A new visit, which may be somebody else's, begins empty.
 */
export function useKeptForm(form: SignInForm, change: ChangeForm) {
  const router = useRouter();
  const isSignedIn = useAuthUser() !== null;
  const keep = useEffectEvent((visit: string) => {
    const { password, ...typed } = form;
    try {
      if (isSignedIn) sessionStorage.removeItem(KEY);
      else sessionStorage.setItem(KEY, JSON.stringify({ visit, typed }));
    } catch {
      // Where nothing can be kept, it has to be typed again.
    }
  });
  const enter = useEffectEvent((visit: string) => change(take(visit)));
  useEffect(() => {
    const { key } = router.current;
    const leave = () => keep(key);
    enter(key);
    addEventListener('pagehide', leave);
    return () => {
      removeEventListener('pagehide', leave);
      leave();
    };
  }, [router]);
}
