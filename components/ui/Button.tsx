import { Pressable, type PressableProps } from './Pressable';
import { Spinner } from './Spinner';
import type { Icon, Size } from './theme/tones';

export type ButtonProps = PressableProps & {
  /**
   * "primary" once per view; "accent" takes its place on company desktops, "ocean" at the sign-in. "orange"
   * only for a new job post.
   */
  tone?: keyof typeof TONES;
  /** 56, 44 or 36 px high. */
  size?: Size;
  icon?: Icon;
  /** Behind the text, for an arrow that tells where the press leads. */
  iconAfter?: Icon;
};

const TONES = {
  primary: 'bg-blue-600 text-white hover:bg-blue-700',
  soft: 'bg-blue-50 text-blue-700 hover:bg-blue-100 dark:bg-blue-500/15 dark:text-blue-300 dark:hover:bg-blue-500/25',
  plain: 'border border-line bg-card text-ink hover:bg-surface-hover',
  quiet: 'text-ink-sub hover:bg-surface-hover hover:text-ink',
  danger: 'border border-danger-line bg-danger-soft text-danger hover:border-danger',
  accent: 'bg-accent text-white hover:bg-accent-hover dark:text-neutral-950',
  ocean: 'bg-sky-700 text-white hover:bg-sky-800',
  orange: 'bg-orange-500 text-orange-950 hover:bg-orange-400',
  done: 'bg-emerald-700 text-white',
};
const SIZES = {
  lg: 'min-h-14 rounded-2xl py-2 text-body',
  md: 'min-h-11 rounded-xl py-1.5 text-sm',
  sm: 'min-h-9 rounded-xl py-1 text-section',
};
const SPACES = { lg: 'gap-2.5 px-6', md: 'gap-2 px-4.5', sm: 'gap-1.5 px-3.5' };
/** Without an icon to replace, the spinner takes its room from the padding: the button keeps its width. */
const SPINNER_SPACES = { lg: 'gap-2 px-3', md: 'gap-1.5 px-2', sm: 'gap-1 px-1.5' };
const SPINNER_SIZES = { lg: 'size-4', md: 'size-3.5', sm: 'size-3' };
const ICON_SIZES = { lg: 'size-5', md: 'size-4', sm: 'size-4' };

export function Button({
  tone = 'primary',
  size = 'md',
  icon: Before,
  iconAfter: After,
  busy,
  className = '',
  children,
  ...rest
}: ButtonProps) {
  const squeezed = busy && !Before;
  const lifted = tone === 'primary' && size === 'lg' && !busy && !rest.disabled;
  const look = rest.disabled ? 'bg-surface-hover text-ink-muted' : TONES[tone];
  return (
    <Pressable
      busy={busy}
      className={`touch press inline-flex max-w-full shrink-0 items-center justify-center whitespace-nowrap text-center font-semibold ${SIZES[size]} ${squeezed ? SPINNER_SPACES[size] : SPACES[size]} ${look} ${busy ? 'cursor-progress opacity-70' : ''} ${lifted ? 'shadow-blue' : ''} ${className}`}
      {...rest}
    >
      {busy && <Spinner className={squeezed ? SPINNER_SIZES[size] : ICON_SIZES[size]} />}
      {Before && !busy && <Before aria-hidden className={`shrink-0 ${ICON_SIZES[size]}`} />}
      {children}
      {After && <After aria-hidden className={`shrink-0 ${ICON_SIZES[size]}`} />}
    </Pressable>
  );
}
