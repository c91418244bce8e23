/*
 * Renders a check box that looks like a switch and is announced as one, with optional text beside
 * it. The label encloses the input, so a press on the text toggles it too, without an `id` to tie
 * them. Nothing is stored here: the parent holds `checked` and gets the wanted state as a boolean.
 */
import type { ComponentPropsWithRef, ReactNode } from 'react';

type SwitchProps = Omit<ComponentPropsWithRef<'input'>, 'type' | 'onChange' | 'value'> & {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Stands at the left, the switch at the right end. Without it, give an `aria-label`. */
  children?: ReactNode;
  /**
   * A smaller second line, drawn only together with `children`.
   */
  detail?: ReactNode;
};

export function Switch({ checked, onChange, children, detail, className = '', ...input }: SwitchProps) {
  // The knob starts 4 px from the left and is 24 px wide; checked, it moves 20 px and ends at 48
  // of 52 px, again 4 px from the edge.
  return (
    <label
      className={`items-center gap-4 has-enabled:cursor-pointer ${children ? 'flex min-h-11' : 'inline-flex'} ${className}`}
    >
      {children && (
        <span className="min-w-0 flex-1">
          <span className="block text-[15px]/5 font-medium text-ink">{children}</span>
          {detail && <span className="mt-0.5 block text-section font-normal text-ink-sub">{detail}</span>}
        </span>
      )}
      <input
        type="checkbox"
        // biome-ignore lint/a11y/useAriaPropsForRole: a check box tells its state itself
        role="switch"
        checked={checked}
        onChange={(event) => onChange(event.target.checked)}
        className={`relative h-8 w-[52px] shrink-0 cursor-[inherit] appearance-none rounded-full bg-line-control transition-colors duration-200 before:absolute before:top-1 before:left-1 before:size-6 before:rounded-full before:bg-white before:shadow-sm before:transition-[translate,background-color] before:duration-200 before:ease-settle checked:bg-emerald-600 checked:before:translate-x-5 disabled:opacity-40`}
        {...input}
      />
    </label>
  );
}
