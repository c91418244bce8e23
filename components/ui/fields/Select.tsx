/*
 * Puts the browser's native select into the common field frame. `Field` passes the `control` props
 * to its render function; they go onto the select ahead of the caller's remaining props, so the
 * latter win. The parent holds the value and receives the newly chosen one as a string. An engine
 * that does not know `appearance: base-select` ignores that part of `LIST` and opens its own list.
 */
import type { ComponentPropsWithRef } from 'react';
import { Field, type FieldProps } from './Field';
import { FIELD_CONTROL, FieldBox } from './FieldBox';
import type { Option } from './OptionList';

type SelectProps = FieldProps &
  Omit<ComponentPropsWithRef<'select'>, 'size' | 'value' | 'onChange'> & {
    /**
     * Each option's `value` is also its React key, so no two may be the same.
     */
    options: readonly Option[];
    /**
     * Should match one of `options`. For a value that matches none, React selects the first option
     * that is not disabled, without a call to `onChange`.
     */
    value: string;
    onChange: (value: string) => void;
  };

// Where the engine lets the list be styled (the desktop program does), it gets the look of our menus.
const LIST = [
  'pointer-fine:flex pointer-fine:items-center pointer-fine:[appearance:base-select] pointer-fine:[&::picker(select)]:[appearance:base-select]',
  '[&::picker(select)]:my-2 [&::picker(select)]:rounded-2xl [&::picker(select)]:border-0 [&::picker(select)]:bg-card [&::picker(select)]:p-1.5 [&::picker(select)]:shadow-panel',
  '[&::picker-icon]:hidden [&>option]:bg-card [&>option]:text-ink',
  'pointer-fine:[&>option]:min-h-11 pointer-fine:[&>option]:rounded-xl pointer-fine:[&>option]:px-3 pointer-fine:[&>option]:text-sm pointer-fine:[&>option:hover]:bg-surface-hover pointer-fine:[&>option:focus]:bg-surface-hover pointer-fine:[&>option:checked]:font-semibold',
].join(' ');

/** For up to some ten options: the device's own list. Longer ones take a `Picker`. */
export function Select({
  id,
  label,
  help,
  error,
  className,
  options,
  value,
  onChange,
  ...select
}: SelectProps) {
  // `disabled` is read from the remaining props for the frame and still reaches the select with
  // them, so both agree.
  return (
    <Field id={id} label={label} help={help} error={error} className={className}>
      {(control) => (
        <FieldBox opens invalid={Boolean(error)} disabled={select.disabled}>
          <select
            value={value}
            onChange={(event) => onChange(event.target.value)}
            className={`${FIELD_CONTROL} cursor-pointer appearance-none truncate pr-11 pl-4 ${LIST}`}
            {...control}
            {...select}
          >
            {options.map((option) => (
              <option key={option.value} value={option.value} disabled={option.disabled}>
                {option.label}
              </option>
            ))}
          </select>
        </FieldBox>
      )}
    </Field>
  );
}
