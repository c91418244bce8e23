/*
 * Draws a square or round button that shows only an icon, on top of Pressable. As the icon is
 * hidden from screen readers, `label` is required and serves as both name and tooltip. While busy
 * a spinner of the same size takes the icon's place, so nothing shifts.
 */
import { Pressable, type PressableProps } from './Pressable';
import { Spinner } from './Spinner';
import type { Icon, Size } from './theme/tones';

export type IconButtonProps = PressableProps & {
  icon: Icon;
  /** Its name for screen readers and on hover. */
  label: string;
  tone?: keyof typeof TONES;
  /** 48, 44 or 36 px. */
  size?: Size;
  round?: boolean;
};

const TONES = {
  plain: 'border border-line bg-card text-ink-sub hover:bg-surface-hover hover:text-ink',
  quiet: 'text-ink-sub hover:bg-surface-hover hover:text-ink',
  soft: 'bg-surface-hover text-ink-sub hover:bg-surface-selected hover:text-ink',
  danger: 'text-danger hover:bg-danger-soft',
};
const SIZES = { lg: 'size-12', md: 'size-11', sm: 'size-9' };
const ICON_SIZES = { lg: 'size-5', md: 'size-5', sm: 'size-4' };

/** `children` lie over its corner: a `Count`, for example. */
export function IconButton({
  icon: Glyph,
  label,
  tone = 'quiet',
  size = 'md',
  round,
  busy,
  className = '',
  children,
  ...rest
}: IconButtonProps) {
  // `aria-label` replaces the text inside as the button's name, so a number in `children` goes
  // unread unless `label` tells it. `rest` is spread last and can override the attributes above
  // it; `busy` and `className` are taken out beforehand and merged instead.
  return (
    <Pressable
      aria-label={label}
      title={label}
      busy={busy}
      className={`touch press grid shrink-0 place-items-center disabled:text-ink-muted ${SIZES[size]} ${round ? 'rounded-full' : 'rounded-xl'} ${TONES[tone]} ${className}`}
      {...rest}
    >
      {busy ? <Spinner className={ICON_SIZES[size]} /> : <Glyph aria-hidden className={ICON_SIZES[size]} />}
      {children}
    </Pressable>
  );
}
