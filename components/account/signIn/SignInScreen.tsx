import { useEffect, useState } from 'react';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import { useParams } from '@/router';
import { deletionNote } from '@/services/account/deletionNote';
import { quietly } from '@/utils/quietly';
import { ProfileCompletion } from './ProfileCompletion';
import { SeaChart } from './SeaChart';
import { SignInView } from './SignInView';
import { type ChangeForm, openForm } from './signInForm';
import { loadSignInServices } from './signInServices';
import { useEmailSignIn } from './useEmailSignIn';
import { useFailure } from './useFailure';
import { useGoogleSignIn } from './useGoogleSignIn';
import { useKeptForm } from './useKeptForm';

/** Where guests sign in and register. Who is signed in already is led on by the redirect rules. */
export function SignInScreen() {
  const address = useParams<{ mode: string; role: string }>();
  const [form, setForm] = useState(() => openForm(address));
  const change: ChangeForm = (fields) => setForm((now) => ({ ...now, ...fields }));
  useKeptForm(form, change);
  const { busy, run } = useBusy();
  const { problem, forget, tellFailure } = useFailure();
  const submit = useEmailSignIn(form, change, run, tellFailure);
  const google = useGoogleSignIn(form, change, run, tellFailure);
  const isSignedIn = useAuthUser() !== null;
  const { authError } = useAuthData();
  // Until the area opens: an idle form would look as if the sign-in had failed.
  const isLedOn = isSignedIn && !authError;
  const unfinished = useUnfinished();

  useEffect(() => {
    if (deletionNote.take()) showNotice(tx('Hesabınız ve verileriniz silindi.'));
    loadSignInServices()
      .then(({ popupResolver }) => popupResolver())
      .catch(quietly); // a press tries again, and tells
  }, []);

  const view = { form, change };
  return (
    // The buttons at the foot can be scrolled out from under the cookie question.
    <main className="relative isolate min-h-full px-4 pt-4 pb-[calc(40px+var(--foot-taken))] low:pb-[calc(28px+var(--foot-taken))] md:px-8 md:pt-6">
      <SeaChart />
      {google.newcomer ? (
        <ProfileCompletion
          {...view}
          busy={busy}
          newcomer={google.newcomer}
          onComplete={google.complete}
          onLeave={google.leave}
        />
      ) : (
        <SignInView
          {...view}
          busy={busy || isLedOn}
          isAskingGoogle={google.isAsking}
          problem={problem}
          onSubmit={() => {
            forget();
            void submit();
          }}
          onGoogle={() => {
            forget();
            void google.signIn();
          }}
          unfinished={unfinished}
        />
      )}
    </main>
  );
}

/** By what somebody has begun a registration who has left it, or lost the line, in the middle. */
function useUnfinished(): 'google' | 'password' | undefined {
  const user = useAuthUser();
  const { authError } = useAuthData();
  if (authError !== 'missing_profile' || !user) return undefined;
  const providers = 'providerData' in user ? user.providerData : [];
  return providers.some(({ providerId }) => providerId === 'google.com') ? 'google' : 'password';
}
