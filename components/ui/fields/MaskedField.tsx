import type { ClipboardEvent, FormEvent } from 'react';
import { editMasked, type Mask, readPasted } from '@/utils/dates/dateMask';
import { TextField, type TextFieldProps } from './TextField';

export type MaskedFieldProps = Omit<TextFieldProps, 'type' | 'value' | 'onChange'> & {
  /** The whole text, or as much of it as has been typed. */
  value: string;
  onChange: (value: string) => void;
};

/** Digits fall into their places while they are typed, and stay correctable in the middle. */
export function MaskedField({ mask, value, onChange, ...field }: MaskedFieldProps & { mask: Mask }) {
  const edit = ({ currentTarget: input, nativeEvent }: FormEvent<HTMLInputElement>) => {
    const next = editMasked(
      {
        before: value,
        text: input.value,
        caret: input.selectionStart ?? input.value.length,
        inputType: (nativeEvent as InputEvent).inputType,
      },
      mask,
    );
    // Written here already: React then finds the text in place and leaves the caret where it is.
    input.value = next.text;
    input.setSelectionRange(next.caret, next.caret);
    if (next.text !== value) onChange(next.text);
  };
  const paste = (event: ClipboardEvent<HTMLInputElement>) => {
    const whole = readPasted(event.clipboardData.getData('text'), mask);
    if (!whole) return;
    event.preventDefault();
    onChange(whole);
  };
  return (
    <TextField
      inputMode="numeric"
      autoComplete="off"
      {...field}
      value={value}
      onInput={edit}
      onPaste={paste}
    />
  );
}
