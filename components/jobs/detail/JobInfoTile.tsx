/*
 * Shows one labelled fact with its icon. At 45% minimum width a third tile wraps, and a lone last
 * one grows across its row.
 */
import type { Icon } from '@/components/ui/theme/tones';

/**
 * A missing `value` becomes a dash, and so do `0` and an empty text.
 */
type JobInfoTileProps = { icon: Icon; label: string; value?: string | number };

/** Two of them fill a row. */
export const JobInfoTile = ({ icon: Glyph, label, value }: JobInfoTileProps) => (
  <div className="min-w-[45%] flex-1 rounded-xl border border-line bg-surface-hover p-3">
    <span className="flex items-center gap-1.5 font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">
      <Glyph aria-hidden className="size-3.5 shrink-0 opacity-70" />
      {label}
    </span>
    <span className="mt-1 block truncate font-bold text-ink text-sm">{value || '-'}</span>
  </div>
);
