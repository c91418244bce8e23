/*
 * Puts together the card's content from `mode` and `role`, which are part of the same `form` as
 * the typed values. Every control writes through `change`, and the two ways out are `onSubmit` and
 * `onGoogle`; only the reset dialog's visibility is kept here. Switching the mode sends just
 * `mode`, so this component itself clears nothing that was typed.
 */
import { ArrowRight, Building2, Mail, User } from 'lucide-react';
import { type FormEvent, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { FormProblem, type Told } from '@/components/ui/fields/FormProblem';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { TextField } from '@/components/ui/fields/TextField';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { EMAIL_INPUT } from './emailInput';
import { GoogleBlock } from './GoogleBlock';
import { KayitOnaylari } from './KayitOnaylari';
import { openLegalPage } from './openLegalPage';
import { PersonFields, SectionLabel } from './PersonFields';
import { RepresentativeDeclaration } from './RepresentativeDeclaration';
import type { ResetDialogProps } from './ResetDialog';
import type { ChangeForm, SignInForm } from './signInForm';
import { useMarks } from './useMarks';

/**
 * The dialog's code is requested by `import()` rather than with this module, since it is needed
 * only after a forgotten password.
 */
const ResetDialog = onDemand<ResetDialogProps>(() => import('./ResetDialog'));

export type SignInFieldsProps = {
  form: SignInForm;
  change: ChangeForm;
  /**
   * Kept apart from `busy` so that only Google's button shows the waiting; the submit button looks
   * at `busy` alone and stays usable.
   */
  busy: boolean;
  /** Google's window is open: nothing else waits for it. */
  isAskingGoogle: boolean;
  /**
   * Stands directly above the submit button; undefined shows nothing.
   */
  problem?: Told;
  /**
   * Gets no values: the caller already has them in the `form` it passed in.
   */
  onSubmit: () => void;
  onGoogle: () => void;
};

/** What stands on the card, for sign-in and for both kinds of registration. */
export function SignInFields({
  form,
  change,
  busy,
  isAskingGoogle,
  problem,
  onSubmit,
  onGoogle,
}: SignInFieldsProps) {
  const { mode, role } = form;
  const isRegistration = mode === 'register';
  const isCompany = role === 'company';
  // The dialog stays in the tree and is told by `open` whether to show. It receives the address
  // typed so far, so that it needn't be entered twice.
  const [isResetOpen, setResetOpen] = useState(false);
  usePreload(ResetDialog);
  // Called with a field's name, it gives the props that mark that field. They are spread last and
  // so win over props of the same name.
  const marks = useMarks(form);
  // Made once and placed at one of two spots below. The conditions there exclude each other
  // through `isRegistration`, so it never appears twice, and for a company it doesn't appear at
  // all.
  const google = <GoogleBlock mode={mode} busy={busy || isAskingGoogle} onPress={onGoogle} />;

  // Stops the browser from sending the form itself, which would reload the page.
  const submit = (event: FormEvent) => {
    event.preventDefault();
    onSubmit();
  };
  // For a company's registration this gives the role tiles, the company name, the account fields,
  // the consents and the representative's declaration, without Google. For a candidate the person
  // fields replace the company name, Google comes before the form, and the declaration is dropped.
  // Sign-in keeps only e-mail and password, adds the link for a forgotten password, and has Google
  // after the form. `autoComplete` follows the mode as well, so that a password manager offers a
  // new password when registering and the saved one when signing in.
  return (
    <>
      <ModeSwitch
        label={tx('Giriş Yap')}
        items={[
          { value: 'login', label: tx('Giriş Yap') },
          { value: 'register', label: tx('Kayıt Ol') },
        ]}
        value={mode}
        onChange={(next) => change({ mode: next })}
      />
      {isRegistration && (
        <RadioGroup
          aria-label={tx('Kayıt Ol')}
          layout="tiles"
          tone="ocean"
          options={[
            { value: 'candidate', label: tx('Personel‖giriş'), icon: User },
            { value: 'company', label: tx('Şirket'), icon: Building2 },
          ]}
          value={role}
          onChange={(next) => change({ role: next })}
        />
      )}
      {isRegistration && !isCompany && google}
      <form noValidate onSubmit={submit} className="space-y-4 md:space-y-5">
        <div className="space-y-4">
          {isRegistration && !isCompany && <PersonFields form={form} change={change} marks={marks} titled />}
          {isRegistration && isCompany && (
            <TextField
              label={tx('Şirket Adı')}
              autoComplete="organization"
              name="companyName"
              value={form.companyName}
              onChange={(companyName) => change({ companyName })}
            />
          )}
          {isRegistration && <SectionLabel>{tx('Hesap Bilgileri')}</SectionLabel>}
          <TextField
            label={tx('E-posta')}
            aria-label="login_email_input"
            aria-description={tx('E-posta')}
            icon={Mail}
            name="email"
            value={form.email}
            onChange={(email) => change({ email })}
            {...EMAIL_INPUT}
            {...marks('email')}
          />
          <PasswordField
            label={tx('Şifre')}
            aria-label="login_password_input"
            aria-description={tx('Şifre')}
            autoComplete={isRegistration ? 'new-password' : 'current-password'}
            enterKeyHint="done"
            name="password"
            value={form.password}
            onChange={(password) => change({ password })}
            {...marks('password')}
          />
          {!isRegistration && (
            <p className="text-right">
              <button type="button" onClick={() => setResetOpen(true)} className={TEXT_LINK}>
                {tx('Şifremi Unuttum?')}
              </button>
            </p>
          )}
        </div>
        {isRegistration && (
          <div className="space-y-3">
            <KayitOnaylari
              sartlarKabul={form.acceptsTerms}
              setSartlarKabul={(acceptsTerms) => change({ acceptsTerms })}
              analitikIzni={form.allowsAnalytics}
              setAnalitikIzni={(allowsAnalytics) => change({ allowsAnalytics })}
              metniAc={openLegalPage}
            />
            {isCompany && (
              <RepresentativeDeclaration
                checked={form.isRepresentative}
                onChange={(isRepresentative) => change({ isRepresentative })}
              />
            )}
          </div>
        )}
        {problem && <FormProblem told={problem} />}
        <Button
          type="submit"
          size="lg"
          tone="ocean"
          iconAfter={busy ? undefined : ArrowRight}
          busy={busy}
          className="w-full"
        >
          {tx(busy ? 'Giriş yapılıyor...' : isRegistration ? 'Kayıt Ol' : 'Giriş Yap')}
        </Button>
      </form>
      {!isRegistration && !isCompany && google}
      <ResetDialog open={isResetOpen} onClose={() => setResetOpen(false)} email={form.email} />
    </>
  );
}

/**
 * May stand below the component that uses it: the name is read only on rendering, when the whole
 * module has already run.
 */
const TEXT_LINK =
  'touch text-sm font-semibold text-sky-700 underline decoration-sky-700/30 underline-offset-2 dark:text-sky-400 dark:decoration-sky-400/40';
