import type { FormEvent } from 'react';
import { tx } from '@/i18n/tx';
import { formatTurkishPhoneNumber } from '@/utils/text/formatTurkishPhoneNumber';
import { CrewFormField, type CrewFormFieldProps } from './CrewFormField';

type CrewPhoneFieldProps = Omit<CrewFormFieldProps, 'onChange' | 'value'> & {
  value: string;
  onChange: (phone: string) => void;
};

/**
 * A "+" begins the number anew: whoever types or pastes one behind "+90" means all of it. Digits before the "+90" belong
 * behind it: a press on the label puts the caret there.
 */
function shownPhone(text: string) {
  const whole = text.replace(/^(\d+)\+90/, '+90$1');
  return formatTurkishPhoneNumber(whole.slice(Math.max(0, whole.lastIndexOf('+'))));
}

/** "+90 532 111 22 33" while it is typed; a number of another country stays as it is. */
export function CrewPhoneField({ value, onChange, ...field }: CrewPhoneFieldProps) {
  const edit = ({ currentTarget: input }: FormEvent<HTMLInputElement>) => {
    const next = shownPhone(input.value);
    const caret = shownPhone(input.value.slice(0, input.selectionStart ?? undefined)).length;
    // Written here already: React then finds the text in place and leaves the caret where it is.
    input.value = next;
    input.setSelectionRange(caret, caret);
    if (next !== value) onChange(next);
  };
  return (
    <CrewFormField type="tel" placeholder={tx('+90 5xx xxx xx xx')} {...field} value={value} onInput={edit} />
  );
}
