import type { FormEvent } from 'react';
import { TextField } from '@/components/ui/fields/TextField';
import { tx } from '@/i18n/tx';
import { groupPhoneDigits, phoneDigits } from '@/utils/text/phoneDigits';

type PhoneFieldProps = {
  /** As `phoneDigits` gives it. */
  value: string;
  onChange: (digits: string) => void;
  onBlur?: () => void;
  invalid?: boolean;
};

export function PhoneField({ value, onChange, ...field }: PhoneFieldProps) {
  const edit = ({ currentTarget: input }: FormEvent<HTMLInputElement>) => {
    const isAtEnd = input.selectionStart === input.value.length;
    const before = input.value.slice(0, input.selectionStart ?? 0).replace(/[^+\d]/g, '').length;
    const digits = phoneDigits(input.value);
    // Written here already: React then finds the text in place and leaves the caret where it is.
    input.value = groupPhoneDigits(digits);
    const caret = isAtEnd ? input.value.length : groupPhoneDigits(digits.slice(0, before)).length;
    input.setSelectionRange(caret, caret);
    onChange(digits);
  };
  return (
    <TextField
      type="tel"
      // A number of another country brings its own code.
      prefix={value.startsWith('+') ? undefined : '+90'}
      aria-label={tx('Telefon')}
      placeholder={tx('5XX XXX XX XX')}
      autoComplete="tel"
      name="phone"
      value={groupPhoneDigits(value)}
      onInput={edit}
      {...field}
    />
  );
}
