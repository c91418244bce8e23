/*
 * Shows a few options side by side as one radio group, where each label is a segment and its radio
 * lies unseen across it. The radios keep the native keyboard and form behaviour, while the label
 * takes its look from their checked, disabled and focus states through `has-` classes. The chosen
 * value lives with the caller: a press only reports it, and the segment changes once the new
 * `value` comes back.
 */
import { useId } from 'react';
import type { FieldProps } from './fields/Field';
import { FieldGroup } from './fields/FieldGroup';
import type { Choice } from './fields/RadioGroup';

type SegmentsProps<Value extends string> = FieldProps & {
  options: readonly Choice<Value>[];
  /**
   * When it equals no option's value, no segment is checked.
   */
  value: Value;
  onChange: (value: Value) => void;
  /** The colour of the chosen one. */
  tone?: keyof typeof TONES;
  'aria-label'?: string;
};

/**
 * Class names stand here whole, because Tailwind finds only names written out in the source.
 */
const TONES = {
  accent: 'has-checked:text-accent-ink',
  ok: 'has-checked:text-ok',
};

/** A short choice in a form, as high as the fields beside it. Views of a page take a `ModeSwitch`. */
export function Segments<Value extends string>({
  options,
  value,
  onChange,
  tone = 'accent',
  ...group
}: SegmentsProps<Value>) {
  // Radios exclude each other by a common name; one made per instance keeps two groups on a page
  // apart.
  const name = useId();
  return (
    <FieldGroup role="radiogroup" {...group}>
      <div className="grid min-h-[52px] auto-cols-fr grid-flow-col cramped:grid-flow-row rounded-xl bg-surface-hover p-1">
        {options.map(({ icon: Glyph, ...option }) => (
          <label
            key={option.value}
            className={`relative grid cursor-pointer content-center justify-items-center rounded-lg px-1 py-1 text-center text-ink-sub transition-colors hover:text-ink has-checked:bg-white has-checked:shadow-sm has-disabled:opacity-50 has-focus-visible:outline-2 has-focus-visible:outline-blue-500 dark:has-checked:bg-white/12 ${TONES[tone]}`}
          >
            <input
              type="radio"
              name={name}
              value={option.value}
              checked={option.value === value}
              disabled={option.disabled}
              onChange={() => onChange(option.value)}
              className="absolute inset-0 cursor-[inherit] appearance-none rounded-[inherit] outline-none"
            />
            <span
              className={`flex items-center gap-1.5 font-semibold ${option.detail ? 'text-section' : 'text-body'}`}
            >
              {Glyph && <Glyph aria-hidden className="size-3.5 shrink-0" />}
              {option.label}
            </span>
            {option.detail && (
              <span className="text-balance text-[11px]/3.5 text-ink-sub">{option.detail}</span>
            )}
          </label>
        ))}
      </div>
    </FieldGroup>
  );
}
