/*
 * Lays out the name, phone and position fields of a form that the caller owns. Every edit calls
 * `change` with an object that has just the edited key, such as `{ phone }`, so the other fields
 * must be kept by the caller. `marks`, if given, is asked by field name, and its answer is spread
 * last, over the field's own props; the position is not asked about.
 */
import type { ReactNode } from 'react';
import { TextField } from '@/components/ui/fields/TextField';
import { tx } from '@/i18n/tx';
import { PhoneField } from './PhoneField';
import { PositionField } from './PositionField';
import type { ChangeForm, SignInForm } from './signInForm';
import type { Marks } from './useMarks';

type PersonFieldsProps = {
  form: SignInForm;
  change: ChangeForm;
  /** Without them no field is marked as wrong. */
  marks?: Marks;
  /**
   * Puts headings above the name and the phone; `ProfileCompletion` does without them.
   */
  titled?: boolean;
};

/** Who a seafarer is and what they look for. */
export const PersonFields = ({ form, change, marks, titled }: PersonFieldsProps) => (
  <>
    {titled && <SectionLabel>{tx('Kişisel Bilgiler')}</SectionLabel>}
    <div className="grid grid-cols-2 gap-3">
      <TextField
        label={tx('Ad')}
        autoComplete="given-name"
        name="firstName"
        value={form.firstName}
        onChange={(firstName) => change({ firstName })}
        {...marks?.('firstName')}
      />
      <TextField
        label={tx('Soyad')}
        autoComplete="family-name"
        value={form.lastName}
        onChange={(lastName) => change({ lastName })}
        {...marks?.('lastName')}
      />
    </div>
    {titled && <SectionLabel>{tx('İletişim')}</SectionLabel>}
    <PhoneField value={form.phone} onChange={(phone) => change({ phone })} {...marks?.('phone')} />
    <PositionField value={form.position} onChange={(position) => change({ position })} />
  </>
);

/**
 * Exported because `SignInFields` sets the same heading above the account fields.
 */
export const SectionLabel = ({ children }: { children: ReactNode }) => (
  <h2 className="pt-2 text-h4 font-bold">{children}</h2>
);
