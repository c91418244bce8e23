/*
 * Draws a choice of one as a set of cards, each a label around a native radio input, so the
 * browser supplies arrow keys and a press anywhere on the card. The value is the caller's: a press
 * calls `onChange`, and the mark moves when the new `value` comes back. FieldGroup adds label,
 * help and error around the cards.
 */
import { type ReactNode, useId } from 'react';
import type { Icon } from '@/components/ui/theme/tones';
import type { FieldProps } from './Field';
import { FieldGroup } from './FieldGroup';

export type Choice<Value extends string> = {
  value: Value;
  label: ReactNode;
  detail?: ReactNode;
  icon?: Icon;
  disabled?: boolean;
};

type RadioGroupProps<Value extends string> = FieldProps & {
  options: readonly Choice<Value>[];
  /**
   * Null, or a value that no option has, leaves all of them unchecked.
   */
  value: Value | null;
  onChange: (value: Value) => void;
  /** "tiles" stand side by side, icon over label; "list" one below the other. */
  layout?: 'list' | 'tiles';
  /** "accent" on company desktops, "ocean" on the sign-in pages. */
  tone?: keyof typeof CHOSEN;
  'aria-label'?: string;
};

/**
 * The label reads the state of its own radio through `has-checked`, so no class is worked out per
 * option. Class names stay written out in full because Tailwind finds them by scanning the source
 * text.
 */
const CHOSEN = {
  blue: 'has-checked:border-blue-600 has-checked:bg-blue-50 has-checked:text-blue-800 has-checked:ring-blue-600 dark:has-checked:bg-blue-500/10 dark:has-checked:text-blue-200',
  accent:
    'has-checked:border-accent has-checked:bg-accent-soft has-checked:text-accent-ink has-checked:ring-accent',
  ocean:
    'has-checked:border-sky-600 has-checked:bg-sky-50 has-checked:text-sky-800 has-checked:ring-sky-600 dark:has-checked:bg-sky-500/15 dark:has-checked:text-sky-200',
};
const LAYOUTS = {
  list: { group: 'grid gap-2', option: 'min-h-[52px] items-center gap-3 px-4 py-3' },
  tiles: {
    group: 'grid auto-cols-fr grid-flow-col gap-3',
    option: 'min-h-[76px] flex-col items-center justify-center gap-1.5 px-2 py-3 text-center',
  },
};

export function RadioGroup<Value extends string>({
  options,
  value,
  onChange,
  layout = 'list',
  tone = 'blue',
  ...group
}: RadioGroupProps<Value>) {
  // Shared by the radios of this group and unique on the page; with a common name, two groups
  // would uncheck each other.
  const name = useId();
  // In a list the radio is drawn by its border: checked, 7px on each side of 22px leaves a dot of
  // 8px. In tiles it is stretched unseen over the card, where it still takes focus and presses.
  return (
    <FieldGroup role="radiogroup" {...group}>
      <div className={LAYOUTS[layout].group}>
        {options.map(({ icon: Glyph, ...option }) => (
          <label
            key={option.value}
            className={`relative flex rounded-2xl border border-line-strong bg-card text-sm font-semibold text-ink-sub transition-colors has-checked:ring-1 has-focus-visible:outline-2 has-focus-visible:outline-offset-2 has-focus-visible:outline-blue-500 has-enabled:cursor-pointer has-enabled:hover:text-ink has-disabled:opacity-50 ${LAYOUTS[layout].option} ${CHOSEN[tone]}`}
          >
            <input
              type="radio"
              name={name}
              value={option.value}
              checked={option.value === value}
              disabled={option.disabled}
              onChange={() => onChange(option.value)}
              className={
                layout === 'list'
                  ? 'size-[22px] shrink-0 appearance-none rounded-full border-2 border-line-control bg-card outline-none transition-[border] checked:border-[7px] checked:border-blue-600 dark:checked:border-blue-500'
                  : 'absolute inset-0 appearance-none rounded-[inherit] outline-none'
              }
            />
            {Glyph && <Glyph aria-hidden className="size-[22px] shrink-0" />}
            <span className="min-w-0">
              {option.label}
              {option.detail && (
                <span className="mt-0.5 block text-section font-normal text-ink-sub">{option.detail}</span>
              )}
            </span>
          </label>
        ))}
      </div>
    </FieldGroup>
  );
}
