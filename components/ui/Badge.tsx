import type { ReactNode } from 'react';
import { type Icon, TINTS, type Tone } from './theme/tones';

type BadgeProps = {
  tone?: Tone;
  /** A state carries a dot, a label an icon or nothing. */
  dot?: boolean;
  icon?: Icon;
  /** Square corners: what someone or something is, not how it stands. */
  tag?: boolean;
  className?: string;
  children: ReactNode;
};

export function Badge({ tone = 'neutral', dot, icon: Glyph, tag, className = '', children }: BadgeProps) {
  return (
    <span
      className={`inline-flex min-h-6 min-w-0 max-w-full shrink-0 items-center gap-1.5 border font-semibold text-caption ${tag ? 'rounded-md px-2 py-0.5' : 'rounded-full px-2.5 py-0.5'} ${TINTS[tone]} ${className}`}
    >
      {dot && <span className="size-1.5 shrink-0 rounded-full bg-current" />}
      {Glyph && <Glyph aria-hidden className="size-3.5 shrink-0" />}
      <span className="truncate">{children}</span>
    </span>
  );
}
