/*
 * Asks a person who came through Google for the details still needed for an account. The fields
 * and consents write into the caller's `form` through `change`, while `newcomer` is only
 * displayed. The form's submission ends in `onComplete` and the button at the top in `onLeave`;
 * this component decides nothing about either outcome. It shares the card, the person fields and
 * the consents with the ordinary registration.
 */
import { ArrowLeft, ArrowRight, User } from 'lucide-react';
import type { FormEvent } from 'react';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { GoogleProfile } from '@/services/account/googleUser';
import { Entrance } from './Entrance';
import { KayitOnaylari } from './KayitOnaylari';
import { openLegalPage } from './openLegalPage';
import { PersonFields } from './PersonFields';
import { SignInCard } from './SignInCard';
import type { ChangeForm, SignInForm } from './signInForm';

type ProfileCompletionProps = {
  form: SignInForm;
  change: ChangeForm;
  /**
   * While this is true the way back is disabled, so that nobody leaves in the middle of a running
   * registration, and the submit button gives up its arrow.
   */
  busy: boolean;
  /**
   * Feeds only the identity box: editing the name in the fields below changes `form`, not what the
   * box shows.
   */
  newcomer: GoogleProfile;
  onComplete: () => void;
  onLeave: () => void;
};

/** What Google does not tell about a new seafarer. */
export function ProfileCompletion({
  form,
  change,
  busy,
  newcomer,
  onComplete,
  onLeave,
}: ProfileCompletionProps) {
  // Reached by the button and by Enter alike. The form has `noValidate`, so the browser holds
  // nothing back and `onComplete` runs with whatever `form` contains, even empty fields.
  const submit = (event: FormEvent) => {
    event.preventDefault();
    onComplete();
  };
  return (
    <Entrance as="completion" className="md:pt-10">
      <SignInCard>
        <Button tone="quiet" icon={ArrowLeft} disabled={busy} onClick={onLeave} className="-mt-2 -ml-4">
          {tx('Giriş ekranına dön')}
        </Button>
        <header>
          <h1 className="text-h3 font-extrabold">{tx('Profilini Tamamla ⚓️')}</h1>
          <p className="mt-1 text-sm text-ink-sub">
            {tx('Google ile kaydoluyorsunuz. Lütfen aşağıdaki bilgileri eksiksiz doldurun.')}
          </p>
        </header>
        <GoogleIdentity {...newcomer} />
        <form noValidate onSubmit={submit} className="space-y-5">
          <div className="space-y-4">
            <PersonFields form={form} change={change} />
          </div>
          <KayitOnaylari
            kompakt
            sartlarKabul={form.acceptsTerms}
            setSartlarKabul={(acceptsTerms) => change({ acceptsTerms })}
            analitikIzni={form.allowsAnalytics}
            setAnalitikIzni={(allowsAnalytics) => change({ allowsAnalytics })}
            metniAc={openLegalPage}
          />
          <Button
            type="submit"
            size="lg"
            tone="ocean"
            iconAfter={busy ? undefined : ArrowRight}
            busy={busy}
            className="w-full"
          >
            {tx('Kaydı Tamamla')}
          </Button>
        </form>
      </SignInCard>
    </Entrance>
  );
}

/**
 * Shows which Google account is being registered; the user icon is passed as the fallback for the
 * picture. `min-w-0` lets the text column shrink below its content's width, without which a long
 * name or address would not be cut off.
 */
const GoogleIdentity = ({ photoURL, firstName, lastName, email }: GoogleProfile) => (
  <div className="flex items-center gap-3 rounded-2xl bg-surface-hover p-3 dark:bg-white/8">
    <span className="grid size-10 shrink-0 place-items-center overflow-hidden rounded-full bg-white text-sky-700">
      <Picture src={photoURL} className="size-full object-cover" fallback={<User className="size-5" />} />
    </span>
    <span className="min-w-0">
      <b className="block truncate text-sm font-semibold">{`${firstName} ${lastName}`}</b>
      <span className="block truncate text-section font-normal text-ink-sub">{email}</span>
    </span>
  </div>
);
