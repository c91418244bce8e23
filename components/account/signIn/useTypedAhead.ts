import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ChangeForm } from './signInForm';

/** Takes over what a person or a password manager wrote into the page before its script had arrived. */
export function useTypedAhead(form: RefObject<HTMLFormElement | null>, change: ChangeForm) {
  const takeOver = useEffectEvent(() => {
    const typed = form.current && new FormData(form.current);
    if (typed) change({ email: String(typed.get('email')), password: String(typed.get('password')) });
  });
  useEffect(() => takeOver(), []);
}
