import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Icon, Size } from '@/components/ui/theme/tones';

type FieldBoxProps = {
  icon?: Icon;
  /** 56 for search, 52 for forms, 44 px for panels. */
  size?: Size;
  invalid?: boolean;
  disabled?: boolean;
  /** A lighter line, for search above a list. */
  soft?: boolean;
  /** Grows with its content, as a text area does. */
  tall?: boolean;
  /** Its control opens a list: an arrow at the right end says so. */
  opens?: boolean;
  className?: string;
  children: ReactNode;
};

const HEIGHTS = { lg: 'min-h-14', md: 'min-h-[52px]', sm: 'min-h-11' };
// Phones zoom into fields whose text is smaller than 16 px.
const SHAPES = {
  lg: 'rounded-2xl text-body',
  md: 'rounded-xl text-body',
  sm: 'rounded-xl text-body md:text-sm',
};
const FOCUS =
  'bg-card focus-within:border-blue-600 focus-within:ring-4 focus-within:ring-blue-600/15 dark:focus-within:border-blue-500 dark:focus-within:ring-blue-500/20';
const GROUNDS = {
  idle: `border-line-strong ${FOCUS}`,
  soft: `border-line ${FOCUS}`,
  invalid: 'border-rose-500 bg-card ring-4 ring-rose-500/10 focus-within:ring-rose-500/20',
  disabled: 'border-line bg-surface-hover',
};

/** The frame of every control that is written in. The control fills it, so that a press anywhere reaches it. */
export function FieldBox({
  icon: Glyph,
  size = 'md',
  invalid,
  disabled,
  soft,
  tall,
  opens,
  className = '',
  children,
}: FieldBoxProps) {
  const ground = disabled ? 'disabled' : invalid ? 'invalid' : soft ? 'soft' : 'idle';
  return (
    <span
      className={`relative flex items-center border transition-[border-color,box-shadow] duration-150 ${tall ? '' : HEIGHTS[size]} ${SHAPES[size]} ${GROUNDS[ground]} ${className}`}
    >
      {Glyph && <Glyph aria-hidden className="pointer-events-none absolute left-4 size-5 text-ink-muted" />}
      {children}
      {opens && (
        <ChevronDown aria-hidden className="pointer-events-none absolute right-4 size-5 text-ink-muted" />
      )}
    </span>
  );
}

/**
 * A control that opens a list or a calendar; its label and its error come into view with it. Without "stretch" only the
 * words themselves would answer a press.
 */
export const FIELD_BUTTON =
  'min-w-0 flex-1 scroll-mt-10 scroll-mb-16 self-stretch rounded-[inherit] text-left outline-none';
/** The control inside: no frame of its own, and the browser's colour for remembered entries painted over. */
export const FIELD_CONTROL =
  'min-w-0 flex-1 scroll-mt-10 scroll-mb-16 self-stretch rounded-[inherit] bg-transparent text-ink outline-none placeholder-shown:text-ellipsis placeholder:text-ink-hint disabled:text-ink-muted autofill:shadow-[inset_0_0_0_99px_var(--card)] autofill:[-webkit-text-fill-color:var(--ink)]';
/** Its distance to the frame, with and without an icon. */
export const fieldPadding = (icon: unknown) => (icon ? 'pr-4 pl-12' : 'px-4');
