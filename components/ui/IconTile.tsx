import type { Icon, Tone } from './theme/tones';

type IconTileProps = {
  icon: Icon;
  tone?: Tone;
  size?: keyof typeof SIZES;
  round?: boolean;
  className?: string;
};

const SIZES = { sm: 'size-9 [&>svg]:size-4.5', md: 'size-11 [&>svg]:size-5.5', lg: 'size-16 [&>svg]:size-7' };

/** A step stronger than the tints of badges: the tile stands for a picture. */
const TONES: Record<Tone, string> = {
  neutral: 'bg-surface-hover text-ink-sub',
  blue: 'bg-blue-100/80 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300',
  accent: 'bg-accent-soft text-accent-ink',
  ok: 'bg-emerald-100 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300',
  warn: 'bg-amber-100 text-amber-800 dark:bg-amber-500/15 dark:text-amber-300',
  danger: 'bg-red-100/80 text-red-700 dark:bg-red-500/15 dark:text-red-400',
  violet: 'bg-violet-100 text-violet-700 dark:bg-violet-500/15 dark:text-violet-300',
  orange: 'bg-orange-100 text-orange-800 dark:bg-orange-500/15 dark:text-orange-300',
  gold: 'bg-gold-soft text-gold',
};

/** An icon on the tint of its role, in the place of a picture. */
export function IconTile({ icon: Glyph, tone = 'blue', size = 'md', round, className = '' }: IconTileProps) {
  return (
    <span
      className={`grid shrink-0 place-items-center ${round ? 'rounded-full' : 'rounded-xl'} ${SIZES[size]} ${TONES[tone]} ${className}`}
    >
      <Glyph aria-hidden strokeWidth={size === 'lg' ? 1.5 : 2} />
    </span>
  );
}
