import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import type { Icon, Size } from '@/components/ui/theme/tones';
import { Field, type FieldProps } from './Field';
import { FIELD_CONTROL, FieldBox, fieldPadding } from './FieldBox';

export type TextFieldProps = FieldProps &
  Omit<ComponentPropsWithRef<'input'>, 'size' | 'prefix' | 'onChange'> & {
    icon?: Icon;
    /** Stands before the text and belongs to it: "+90". */
    prefix?: string;
    /** At the right end: a button, a unit. */
    trailing?: ReactNode;
    size?: Size;
    /** Marks it without a word; `error` also says what is wrong. */
    invalid?: boolean;
    onChange?: (value: string) => void;
  };

const NO_CORRECTION = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false } as const;
/** What a phone should offer for each type, beyond what the type alone brings. */
const KEYBOARDS: Record<string, ComponentPropsWithRef<'input'>> = {
  email: { inputMode: 'email', ...NO_CORRECTION },
  url: { inputMode: 'url', ...NO_CORRECTION },
  tel: { inputMode: 'tel' },
  password: NO_CORRECTION,
};

export function TextField({
  id,
  label,
  help,
  error,
  className,
  icon,
  prefix,
  trailing,
  size,
  invalid = Boolean(error),
  type = 'text',
  onChange,
  ...input
}: TextFieldProps) {
  const ownId = useId();
  return (
    <Field id={id ?? ownId} label={label} help={help} error={error} className={className}>
      {(control) => (
        <FieldBox icon={icon} size={size} invalid={invalid} disabled={input.disabled}>
          {prefix && (
            <b className={`border-r border-line pr-3 font-semibold text-ink-sub ${icon ? 'pl-12' : 'pl-4'}`}>
              {prefix}
            </b>
          )}
          <input
            type={type}
            className={`${FIELD_CONTROL} ${prefix ? 'px-3' : fieldPadding(icon)}`}
            onChange={(event) => onChange?.(event.target.value)}
            {...KEYBOARDS[type]}
            {...control}
            aria-invalid={invalid || undefined}
            {...input}
          />
          {trailing && <span className="flex shrink-0 items-center pr-1 text-ink-sub">{trailing}</span>}
        </FieldBox>
      )}
    </Field>
  );
}
