/*
 * A field that looks like an input but is a button, opening a searchable list of options. The
 * window's width at the press decides between `Sheet` and `Popover`. Choosing in the list runs
 * `choose`, which reports the value and closes; the text on the button then follows from the
 * `value` that the caller passes back. `Field` supplies label, help and error around it.
 */
import { useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { Field, type FieldProps } from './Field';
import { FieldBox } from './FieldBox';
import { Popover } from './overlays/Popover';
import { Sheet } from './overlays/Sheet';
import { PickerList } from './PickerList';
import type { Icon, Size } from './theme/tones';

export type Option = {
  /**
   * Identifies the option, so it must be unique: the button shows the label of the first match.
   */
  value: string;
  label: string;
  /** Second line, found by the search too. */
  detail?: string;
  disabled?: boolean;
};

type PickerProps = FieldProps & {
  id?: string;
  options: readonly Option[];
  value: string;
  onChange: (value: string) => void;
  placeholder?: string;
  /** Heads the list on phones; the label stands in for it. */
  title?: string;
  icon?: Icon;
  size?: Size;
  disabled?: boolean;
  'aria-label'?: string;
};

/**
 * Window width in CSS pixels from which the popover is used: 767 opens the sheet, 768 the popover.
 */
const WIDE = 768;

/** One of many, found by typing: a sheet on phones, a list beneath the field on wide screens. */
export function Picker({
  id,
  label,
  help,
  error,
  className,
  options,
  value,
  onChange,
  placeholder = tx('Seçiniz'),
  title,
  icon,
  size,
  disabled,
  'aria-label': ariaLabel,
}: PickerProps) {
  // One state for both containers, so they are never open together. It is set at the press and not
  // revised: a window resized meanwhile keeps the container it opened with.
  const [open, setOpen] = useState<'sheet' | 'popover' | null>(null);
  const button = useRef<HTMLButtonElement>(null);
  // A value without an option leaves this undefined, and the button shows the placeholder in muted
  // ink.
  const chosen = options.find((option) => option.value === value);
  // Names the sheet, the popover and the list, which need plain text. A label made of elements is
  // therefore passed over: without `title` and `aria-label` the name is then the placeholder,
  // "Seçiniz" by default.
  const name = title ?? ariaLabel ?? (typeof label === 'string' ? label : placeholder);
  const close = () => setOpen(null);
  const choose = (next: string) => {
    onChange(next);
    close();
  };
  const list = <PickerList options={options} value={value} onChoose={choose} label={name} />;

  // `control` from `Field` is spread last on the button, so its props win over those of the same
  // name written there.
  return (
    <Field id={id} label={label} help={help} error={error} className={className}>
      {(control) => (
        <>
          <FieldBox opens icon={icon} size={size} invalid={Boolean(error)} disabled={disabled}>
            <button
              ref={button}
              type="button"
              role="combobox"
              disabled={disabled}
              aria-label={ariaLabel}
              aria-haspopup="dialog"
              aria-expanded={open !== null}
              onClick={() => setOpen(window.innerWidth < WIDE ? 'sheet' : 'popover')}
              className={`h-full min-w-0 flex-1 truncate rounded-[inherit] pr-11 text-left outline-none ${icon ? 'pl-12' : 'pl-4'} ${chosen && !disabled ? 'text-ink' : 'text-ink-muted'}`}
              {...control}
            >
              {chosen?.label ?? placeholder}
            </button>
          </FieldBox>
          <Sheet open={open === 'sheet'} onClose={close} title={name} flush>
            {list}
          </Sheet>
          <Popover open={open === 'popover'} onClose={close} anchor={button} label={name} fitAnchor>
            {list}
          </Popover>
        </>
      )}
    </Field>
  );
}
