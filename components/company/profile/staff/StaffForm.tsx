/*
 * Collects name, e-mail, password and permissions for a colleague and creates the account under
 * the company's uid. One `member` state holds them all and is changed in parts through `change`,
 * which `useForm` receives as well. `createStaffAccount` checks the entries first and refuses with
 * an alert and the fields concerned; only then does it call the store. Success closes the sheet,
 * while a failure leaves it open with what was typed.
 */
import { UserPlus } from 'lucide-react';
import { useState } from 'react';
import { type AlertOptions, useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useForm } from '@/components/core/useForm';
import { Caption } from '@/components/ui/Caption';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';
import { tx, txk } from '@/i18n/tx';
import type { CompanyModule } from '@/services/company/accountFields';
import { COMPANY_MODULES } from '@/services/company/companyAccess';
import type { NewStaff } from '@/services/company/staff/staffMember';
import { failureText } from '@/services/logging/failureText';
import { codeOf } from '@/utils/errorFields';
import { ProfileField } from '../ProfileField';

export type StaffFormProps = OverlayProps;

/**
 * The starting value of every new form. It is shared, so it must not be changed in place; `change`
 * and `flip` build new objects instead. A colleague starts with fleet, crew and jobs, while ai and
 * profile have to be ticked by hand.
 */
const NOBODY: NewStaff = {
  name: '',
  email: '',
  password: '',
  permissions: { fleet: true, crew: true, jobs: true, ai: false, profile: false },
};
/**
 * All three must hold. `Gemici24` passes with exactly 8 characters, a capital and a digit;
 * `gemici24` fails for want of a capital, and `Gemici2` is one character short.
 */
const isStrong = (password: string) =>
  password.length >= 8 && /[A-Z]/.test(password) && /[0-9]/.test(password);

/**
 * Firebase Auth error codes that get a wording of their own. The texts are only marked here and go
 * through `tx` when shown.
 */
const FAILURES: Readonly<Record<string, string>> = {
  'auth/email-already-in-use': txk('Bu e-posta adresi zaten kullanımda.'),
  'auth/invalid-email': txk('Geçersiz e-posta adresi.'),
};

/** Opens a sign-in for a colleague. */
export default eachOpening(StaffForm);

function StaffForm({ open, onClose }: StaffFormProps) {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const [member, setMember] = useState(NOBODY);
  // Builds on the latest state, so two parts sent one after the other do not undo each other.
  const change = (part: Partial<NewStaff>) => setMember((last) => ({ ...last, ...part }));
  const { busy, run, errorOf, refuse, submit } = useForm(member, change);

  const field = (name: 'name' | 'email' | 'password') => ({
    value: member[name],
    onChangeText: (text: string) => change({ [name]: text }),
    error: errorOf(name),
  });
  // Given a module, returns the handler for its check box. The permissions are spread again
  // because `change` merges only the top level: sending `{ permissions: { ai: true } }` alone
  // would lose the other four.
  const flip = (module: CompanyModule) => (isPermitted: boolean) =>
    change({ permissions: { ...member.permissions, [module]: isPermitted } });

  const createStaffAccount = async () => {
    const { name, email, password } = member;
    const warn = (title: string, message: string): AlertOptions => ({
      type: 'warning',
      cancelText: null,
      title,
      message,
    });
    // Comes before the password check, so missing fields are reported first. An e-mail of nothing
    // but spaces counts as missing. `fields` lists just what is lacking: with a name but no e-mail
    // it is ['email'], with neither it is ['name', 'email'].
    if (!email.trim() || !name)
      return refuse({
        box: warn(tx('Eksik Bilgi'), tx('Ad ve e-posta zorunludur.')),
        fields: [...(name ? [] : (['name'] as const)), ...(email.trim() ? [] : (['email'] as const))],
      });
    // An empty password is caught here too, its length 0 being below 8, which is why the check
    // above leaves it out.
    if (!isStrong(password))
      return refuse({
        box: warn(
          tx('Zayıf Şifre'),
          tx('Şifre en az 8 karakter olmalı, en az 1 büyük harf ve 1 rakam içermelidir.'),
        ),
        fields: ['password'],
      });
    await run(async () => {
      try {
        // Loaded only once the entries have passed both checks. The import stands inside the
        // `try`, so a failed load is reported in the same way as a refused account.
        const { createStaff } = await import('@/services/company/staff/staffStore');
        await createStaff(companyUid, member);
        const message = tx('{name} alt kullanıcı olarak eklendi.', { name });
        void showAlert({ type: 'success', title: tx('Başarılı'), message });
        // Reached only when `createStaff` has gone through. After an error the sheet is left open,
        // so the entries can be corrected and sent again.
        onClose();
      } catch (error) {
        // An error without a code looks up the empty string, which has no entry, and so gets its
        // words from `failureText`, as does a code not listed above.
        const known = FAILURES[codeOf(error) ?? ''];
        void showAlert({ type: 'error', title: tx('Hata'), message: known ? tx(known) : failureText(error) });
      }
    });
  };

  // The check boxes follow the keys and names of `COMPANY_MODULES`, not those of `NOBODY`, so a
  // module added there also needs a starting value here. `secureTextEntry` leads `ProfileField` to
  // a `new-password` input, which tells the browser not to fill in the saved password of whoever
  // is signed in.
  return (
    <FormSheet
      open={open}
      onClose={onClose}
      width={512}
      title={tx('Alt Kullanıcı Ekle')}
      onSubmit={submit(createStaffAccount)}
      submitText={tx('Ekle')}
      submitIcon={UserPlus}
      busy={busy}
    >
      <div className="space-y-4">
        <ProfileField label={tx('Ad Soyad *')} placeholder={tx(SAMPLE_TEXTS.staffName)} {...field('name')} />
        <ProfileField
          label={tx('E-posta *')}
          placeholder={tx(SAMPLE_TEXTS.staffEmail)}
          keyboardType="email"
          {...field('email')}
        />
        <ProfileField
          label={tx('Şifre *')}
          help={tx('En az 8 karakter, 1 büyük harf, 1 rakam')}
          secureTextEntry
          {...field('password')}
        />
      </div>
      <FieldGroup className="mt-6" label={<Caption>{tx('Yetkiler')}</Caption>}>
        <div className="divide-y divide-line">
          {(Object.keys(COMPANY_MODULES) as CompanyModule[]).map((module) => (
            <CheckBox
              key={module}
              checked={member.permissions[module]}
              onChange={flip(module)}
              className="py-3"
            >
              <span className="font-medium text-[15px]/5 text-ink">{tx(COMPANY_MODULES[module])}</span>
            </CheckBox>
          ))}
        </div>
      </FieldGroup>
    </FormSheet>
  );
}
