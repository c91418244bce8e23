import { Calendar } from 'lucide-react';
import type { ClipboardEvent, FormEvent } from 'react';
import { tx } from '@/i18n/tx';
import { editDate, readPastedDate } from '@/utils/dates/dateMask';
import { TextField, type TextFieldProps } from './TextField';

type DateFieldProps = Omit<TextFieldProps, 'type' | 'value' | 'onChange'> & {
  /** "DD.MM.YYYY", or as much of it as has been typed. */
  value: string;
  onChange: (value: string) => void;
};

export function DateField({ value, onChange, ...field }: DateFieldProps) {
  const edit = ({ currentTarget: input, nativeEvent }: FormEvent<HTMLInputElement>) => {
    const next = editDate({
      before: value,
      text: input.value,
      caret: input.selectionStart ?? input.value.length,
      inputType: (nativeEvent as InputEvent).inputType,
    });
    // Written here already: React then finds the text in place and leaves the caret where it is.
    input.value = next.text;
    input.setSelectionRange(next.caret, next.caret);
    if (next.text !== value) onChange(next.text);
  };
  const paste = (event: ClipboardEvent<HTMLInputElement>) => {
    const date = readPastedDate(event.clipboardData.getData('text'));
    if (!date) return;
    event.preventDefault();
    onChange(date);
  };
  return (
    <TextField
      icon={Calendar}
      inputMode="numeric"
      autoComplete="off"
      placeholder={tx('GG.AA.YYYY')}
      {...field}
      value={value}
      onInput={edit}
      onPaste={paste}
    />
  );
}
