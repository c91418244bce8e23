import { useEffect, useEffectEvent } from 'react';
import { onReload } from '@/services/reloadPage';
import type { ChangeForm, SignInForm } from './signInForm';

const KEY = 'keldo_sign_in_form';

function take(): Partial<SignInForm> {
  try {
    const typed = JSON.parse(sessionStorage.getItem(KEY) ?? '{}');
    sessionStorage.removeItem(KEY);
    return typed;
  } catch {
    return {};
  }
}

/** Another language loads the page again. What was typed comes back then, except the password. */
export function useKeptForm(form: SignInForm, change: ChangeForm) {
  const keep = useEffectEvent(() => {
    const { password, ...typed } = form;
    try {
      sessionStorage.setItem(KEY, JSON.stringify(typed));
    } catch {
      // Where nothing can be kept, it has to be typed again.
    }
  });
  const enter = useEffectEvent(() => change(take()));
  useEffect(() => {
    enter();
    return onReload(() => keep());
  }, []);
}
