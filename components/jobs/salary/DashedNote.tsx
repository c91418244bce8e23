/*
 * Draws a dashed box with a large decorative icon above a short centred text; the icon is hidden
 * from screen readers, so the text carries the meaning.
 */
import type { Icon } from '@/components/ui/theme/tones';

type DashedNoteProps = { icon: Icon; text: string };

/** Stands in a card where rows would be. */
export const DashedNote = ({ icon: Glyph, text }: DashedNoteProps) => (
  <div className="grid justify-items-center gap-3 rounded-2xl border border-line-strong border-dashed px-5 py-8 text-center">
    <Glyph aria-hidden strokeWidth={1.5} className="size-8 text-ink-muted" />
    <p className="max-w-80 text-balance text-ink-sub text-sm">{text}</p>
  </div>
);
