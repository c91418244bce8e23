import { useEffect, useState } from 'react';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { useParams } from '@/router';
import { ProfileCompletion } from './ProfileCompletion';
import { SeaChart } from './SeaChart';
import { SignInView } from './SignInView';
import { type ChangeForm, openForm } from './signInForm';
import { loadSignInServices } from './signInServices';
import { useEmailSignIn } from './useEmailSignIn';
import { useGoogleSignIn } from './useGoogleSignIn';
import { useKeptForm } from './useKeptForm';

/** Where guests sign in and register. Who is signed in already is led on by the redirect rules. */
export function SignInScreen() {
  const address = useParams<{ mode: string; role: string }>();
  const [form, setForm] = useState(() => openForm(address));
  const change: ChangeForm = (fields) => setForm((now) => ({ ...now, ...fields }));
  useKeptForm(form, change);
  const { busy, run } = useBusy();
  const submit = useEmailSignIn(form, change, run);
  const google = useGoogleSignIn(form, change, run);
  const isUnfinished = useIsUnfinished();

  useEffect(() => {
    loadSignInServices()
      .then(({ popupResolver }) => popupResolver())
      .catch(() => {}); // a press tries again, and tells
  }, []);

  const view = { form, change, busy };
  return (
    // The buttons at the foot can be scrolled out from under the cookie question.
    <main className="relative isolate min-h-full px-4 pt-4 pb-[calc(40px+var(--foot-taken))] md:px-8 md:pt-6">
      <SeaChart />
      {google.newcomer ? (
        <ProfileCompletion
          {...view}
          newcomer={google.newcomer}
          onComplete={google.complete}
          onLeave={google.leave}
        />
      ) : (
        <SignInView {...view} onSubmit={submit} onGoogle={google.signIn} isUnfinished={isUnfinished} />
      )}
    </main>
  );
}

/** Somebody came through Google, left in the middle of the registration and is led back here. */
function useIsUnfinished() {
  const user = useAuthUser();
  const { authError } = useAuthData();
  const providers = user && 'providerData' in user ? user.providerData : [];
  return authError === 'missing_profile' && providers.some(({ providerId }) => providerId === 'google.com');
}
