import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * The tone names are read from the keys of TONES, so a new tone needs only an entry there.
 */
type CardActionProps = PressableProps & { icon: Icon; tone?: keyof typeof TONES };

const TONES = {
  plain: 'border border-line bg-card text-ink-sub hover:text-ink',
  main: 'bg-accent text-white hover:bg-accent-hover dark:text-neutral-950',
  danger: 'border border-danger-line bg-danger-soft text-danger',
  ok: 'border border-ok-line bg-ok-soft text-ok',
};

/** One of several equal buttons at the foot of a card. */
export const CardAction = ({
  icon: Glyph,
  tone = 'plain',
  className = '',
  children,
  ...press
}: CardActionProps) => (
  <Pressable
    className={`touch press relative flex min-h-9 min-w-0 flex-auto cramped:flex-wrap items-center justify-center gap-1.5 rounded-lg px-1.5 font-semibold text-section lg:@max-[400px]:gap-1 lg:@max-[400px]:text-caption ${TONES[tone]} ${className}`}
    {...press}
  >
    <Glyph
      aria-hidden
      className={`size-4 shrink-0 lg:@max-[400px]:size-3.5 ${children && tone !== 'main' ? 'lg:@max-[250px]:hidden' : ''}`}
    />
    {children}
  </Pressable>
);
