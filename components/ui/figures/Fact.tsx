/*
 * Draws a small rounded label that keeps its text on one line and cuts it where room is short; the
 * icon is hidden from screen readers, so the text must suffice alone.
 */
import type { ReactNode } from 'react';
import type { Icon } from '@/components/ui/theme/tones';

type FactProps = { icon?: Icon; children: ReactNode; className?: string };

/** One short property of a job, a ship, a person. */
export function Fact({ icon: Glyph, children, className = '' }: FactProps) {
  return (
    <span
      className={`inline-flex min-h-[30px] min-w-0 items-center gap-1.5 rounded-lg bg-surface-hover px-2.5 py-1 text-caption text-ink-sub ${className}`}
    >
      {Glyph && <Glyph aria-hidden className="size-3.5 shrink-0 opacity-70" />}
      <span className="truncate">{children}</span>
    </span>
  );
}
