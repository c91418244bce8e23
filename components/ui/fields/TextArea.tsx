/*
 * Draws a labelled text area and reports its text as a plain string. A caller's own `onPaste`
 * replaces the notice about cut text, because the remaining props are spread last.
 */
import { type ComponentPropsWithRef, useId } from 'react';
import { Field, type FieldProps } from './Field';
import { FIELD_CONTROL, FieldBox } from './FieldBox';
import { tellOfCutPaste } from './tellOfCutPaste';

export type TextAreaProps = FieldProps &
  Omit<ComponentPropsWithRef<'textarea'>, 'onChange'> & { onChange?: (value: string) => void };

/** Starts with `rows` lines, grows with its text and scrolls from 320 px on. */
export function TextArea({ id, label, help, error, className, rows = 3, onChange, ...area }: TextAreaProps) {
  // Made even when an `id` is given, since a hook must not be called conditionally.
  const ownId = useId();
  // The least height adds the padding of 13 px above and below: 3 rows give 3 * 24 + 26 = 98 px.
  return (
    <Field id={id ?? ownId} label={label} help={help} error={error} className={className}>
      {(control) => (
        <FieldBox tall invalid={Boolean(error)} disabled={area.disabled}>
          <textarea
            rows={rows}
            style={{ minHeight: rows * 24 + 26 }}
            className={`${FIELD_CONTROL} field-sizing-content max-h-80 resize-none px-4 py-[13px]`}
            onChange={(event) => onChange?.(event.target.value)}
            onPaste={tellOfCutPaste}
            {...control}
            {...area}
          />
        </FieldBox>
      )}
    </Field>
  );
}
