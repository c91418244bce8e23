/*
 * Draws a button that looks like a field and shows the labels of what is chosen; a press opens the
 * searched list in a Sheet or a Popover, depending on the window's width. The choice itself
 * belongs to the caller: `chosen` comes in, `onChoose` and `onClear` go out, and the only state
 * here is which overlay is open. A pick is reported and then closes the list.
 */
import { X } from 'lucide-react';
import { type ReactNode, useRef, useState } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { Popover } from '@/components/ui/overlays/Popover';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { Icon, Size } from '@/components/ui/theme/tones';
import { windowWidth } from '@/components/ui/windowWidth';
import { tx } from '@/i18n/tx';
import { Field, type FieldProps, labelText } from './Field';
import { FIELD_BUTTON, FieldBox } from './FieldBox';
import type { Option } from './OptionList';
import { PickerList } from './PickerList';

export type PickerFieldProps = FieldProps & {
  id?: string;
  options: readonly Option[];
  placeholder?: string;
  /** Marked in the list when nothing is chosen. */
  suggested?: string;
  /** Heads the list on phones; the label stands in for it. */
  title?: string;
  /** What the list says when there is nothing to choose from. */
  empty?: ReactNode;
  icon?: Icon;
  size?: Size;
  disabled?: boolean;
  /** Marks it without a word; `error` also says what is wrong. */
  invalid?: boolean;
  'aria-label'?: string;
};

type Props = PickerFieldProps & {
  chosen: readonly string[];
  onChoose: (value: string) => void;
  badge?: string;
  onClear?: () => void;
};

/**
 * In px. Below it the sheet opens; at exactly 768 it is already the popover.
 */
const WIDE = 768;
/** So few leave a sheet of the usual height empty. */
const FEW = 8;

/** A field that opens a searched list: a sheet on phones, beneath the field on wide screens. */
export function PickerField({
  id,
  label,
  help,
  error,
  className,
  options,
  chosen,
  onChoose,
  badge,
  onClear,
  placeholder = tx('Seçiniz'),
  suggested,
  title,
  empty,
  icon,
  size,
  disabled,
  invalid = Boolean(error),
  'aria-label': ariaLabel,
}: Props) {
  // The kind is settled at the press and kept while open, so resizing the window does not swap one
  // overlay for the other.
  const [open, setOpen] = useState<'sheet' | 'popover' | null>(null);
  const button = useRef<HTMLButtonElement>(null);
  // Follows the order of `options`, not of `chosen`. Values without an option drop out: a `chosen`
  // of [''] normally matches nothing, which leaves the text empty and shows the placeholder.
  const text = options
    .filter((option) => chosen.includes(option.value))
    .map((option) => option.label)
    .join(', ');
  // Names the list and both overlays. `??` passes over undefined and null but keeps an empty
  // string.
  const name = title ?? ariaLabel ?? labelText(label) ?? placeholder;
  // Tied to the shown text, so a chosen value that has no option offers no x.
  const canClear = onClear && text !== '' && !disabled;
  const close = () => setOpen(null);
  const choose = (value: string) => {
    onChoose(value);
    close();
  };
  // One element is handed to both overlays, of which at most one is open. Without `empty`, a field
  // with no options still gets the searched list.
  const list =
    options.length === 0 && empty ? (
      <div className="px-5 py-8 text-center text-ink-sub text-sm">{empty}</div>
    ) : (
      <PickerList
        label={name}
        options={options}
        chosen={chosen}
        suggested={suggested}
        onChoose={choose}
        badge={badge}
      />
    );

  // On the button `aria-invalid` comes after `{...control}`, so `invalid` has the last word over
  // whatever Field passes down.
  return (
    <Field id={id} label={label} help={help} error={error} className={className}>
      {(control) => (
        <>
          <FieldBox opens icon={icon} size={size} invalid={invalid} disabled={disabled}>
            <button
              ref={button}
              type="button"
              role="combobox"
              disabled={disabled}
              aria-label={ariaLabel}
              aria-haspopup="dialog"
              aria-expanded={open !== null}
              onClick={() => setOpen(windowWidth() < WIDE ? 'sheet' : 'popover')}
              className={`${FIELD_BUTTON} py-2 leading-6 ${canClear ? 'pr-20' : 'pr-11'} ${icon ? 'pl-12' : 'pl-4'} ${text && !disabled ? 'text-ink' : 'text-ink-hint'}`}
              {...control}
              aria-invalid={invalid || undefined}
            >
              {text || placeholder}
            </button>
            {canClear && (
              <IconButton
                icon={X}
                label={tx('Temizle')}
                size="sm"
                round
                className="absolute! right-10"
                onClick={() => {
                  onClear();
                  // The x disappears once the text is empty; without this the keyboard focus would
                  // be lost with it.
                  button.current?.focus();
                }}
              />
            )}
          </FieldBox>
          <Sheet
            open={open === 'sheet'}
            onClose={close}
            title={name}
            flush
            height={options.length <= FEW ? 'max-h-[88%]' : undefined}
          >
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
