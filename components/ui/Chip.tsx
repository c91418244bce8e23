/*
 * Draws a rounded choice whose colours tell whether it is selected, as a button or, with `href`,
 * as a link. It keeps no state: the caller passes `selected`, and the press handler travels
 * through `rest` to Pressable.
 */
import { Pressable, type PressableProps } from './Pressable';
import type { Icon } from './theme/tones';

type ChipProps = PressableProps & {
  selected?: boolean;
  /** The colour of the chosen one. */
  tone?: keyof typeof TONES;
  size?: 'sm' | 'md';
  icon?: Icon;
};

const TONES = {
  blue: 'border-blue-600 bg-blue-600 text-white',
  accent: 'border-accent bg-accent text-white dark:text-neutral-950',
  red: 'border-red-700 bg-red-700 text-white',
};
const SIZES = { sm: 'min-h-9 px-3.5 py-1 text-section', md: 'min-h-10 px-4 py-1.5 text-sm' };
const OPEN = 'border-line-strong bg-card text-ink-sub hover:border-ink-muted hover:text-ink';

export function Chip({
  selected = false,
  tone = 'blue',
  size = 'md',
  icon: Glyph,
  className = '',
  children,
  ...rest
}: ChipProps) {
  // `aria-pressed` is for toggle buttons, so a link gets `aria-current` instead, and only while
  // selected. `rest` is spread last, so a caller's own aria attributes win.
  return (
    <Pressable
      aria-pressed={rest.href ? undefined : selected}
      aria-current={rest.href && selected ? 'true' : undefined}
      className={`touch press inline-flex max-w-full shrink-0 items-center gap-1.5 rounded-full border text-left font-medium disabled:opacity-50 ${SIZES[size]} ${selected ? TONES[tone] : OPEN} ${className}`}
      {...rest}
    >
      {Glyph && <Glyph aria-hidden className="size-4 shrink-0" />}
      {children}
    </Pressable>
  );
}
