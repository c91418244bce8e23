import { Check } from 'lucide-react';
import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import { FieldNote } from './Field';

export type CheckBoxProps = Omit<ComponentPropsWithRef<'input'>, 'type' | 'onChange' | 'value'> & {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** The text beside it; links in it work. Without one, give an `aria-label`. */
  children?: ReactNode;
  /** Second line. */
  detail?: ReactNode;
  error?: ReactNode;
  /** Marks it without a word; `error` also says what is wrong. */
  invalid?: boolean;
  /** A frame that fills up when chosen, for the one choice that changes a whole view. */
  boxed?: boolean;
  /** A smaller box with a thinner border. */
  compact?: boolean;
  /** "ocean" at the sign-in, as the buttons there. */
  tone?: keyof typeof TONES;
};

const TONES = {
  blue: 'checked:before:border-blue-600 checked:before:bg-blue-600',
  ocean: 'checked:before:border-sky-700 checked:before:bg-sky-700',
};
const BOX =
  'rounded-2xl p-4 transition-colors has-checked:bg-blue-50 has-checked:shadow-[inset_0_0_0_2px_var(--color-blue-600)] dark:has-checked:bg-blue-500/10 shadow-[inset_0_0_0_1px_var(--line-strong)]';

export function CheckBox({
  checked,
  onChange,
  children,
  detail,
  error,
  invalid = Boolean(error),
  boxed,
  compact,
  tone = 'blue',
  className = '',
  ...input
}: CheckBoxProps) {
  const noteId = useId();
  return (
    <div className={className}>
      <label
        className={`flex items-start gap-3 text-sm text-ink-sub has-enabled:cursor-pointer ${boxed ? BOX : ''}`}
      >
        <span
          className={`relative mt-[calc(1lh/2-9px)] grid shrink-0 place-items-center text-white ${compact ? 'size-5' : 'size-[22px]'}`}
        >
          <input
            type="checkbox"
            checked={checked}
            onChange={(event) => onChange(event.target.checked)}
            aria-invalid={invalid || undefined}
            aria-describedby={error ? noteId : undefined}
            className={`peer -outline-offset-10 absolute -inset-3 cursor-[inherit] appearance-none rounded-2xl before:absolute before:inset-3 before:rounded-md before:transition-colors disabled:opacity-40 ${compact ? 'before:border' : 'before:border-2'} ${invalid ? 'before:border-rose-500' : 'before:border-line-control'} ${TONES[tone]}`}
            {...input}
          />
          <Check
            aria-hidden
            strokeWidth={3}
            className="pointer-events-none relative size-4 scale-50 opacity-0 transition duration-150 ease-settle peer-checked:scale-100 peer-checked:opacity-100"
          />
        </span>
        {children && (
          <span className="min-w-0 pt-0.5">
            <span className={boxed || detail ? 'block text-[15px]/5 font-semibold text-ink' : ''}>
              {children}
            </span>
            {detail && (
              <span className="mt-1 block text-pretty text-section font-normal text-ink-sub">{detail}</span>
            )}
          </span>
        )}
      </label>
      <FieldNote id={noteId} error={error} />
    </div>
  );
}
