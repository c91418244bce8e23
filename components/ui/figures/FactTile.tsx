import type { ReactNode } from 'react';
import type { Icon } from '@/components/ui/theme/tones';

type FactTileProps = { icon?: Icon; label: string; children: ReactNode };

/** A fact with its name above it, for the head of a detail page. */
export function FactTile({ icon: Glyph, label, children }: FactTileProps) {
  return (
    <div className="min-w-0 rounded-2xl bg-surface-hover p-3 sm:p-3.5">
      <span className="flex items-center gap-1 text-caption sm:gap-1.5 text-ink-sub">
        {Glyph && <Glyph aria-hidden className="size-3.5 shrink-0" />}
        {label}
      </span>
      <span className="wrap-break-word mt-1 block font-bold text-ink text-sm">{children}</span>
    </div>
  );
}
