/*
 * Draws a dashed box with centred text and, if given, an icon and a title above it. With an
 * address the same content becomes a pressable link, without one it stays a plain block.
 */
import type { ReactNode } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

type DashedCardProps = { icon?: Icon; title?: string; href?: string; children: ReactNode };

const LOOK =
  'block w-full rounded-card border border-line-strong border-dashed px-6 py-7 text-center text-ink-sub text-sm/5.5';

/** In the place of a section's rows. */
export function DashedCard({ icon: Glyph, title, href, children }: DashedCardProps) {
  const content = (
    <>
      {Glyph && <Glyph aria-hidden className="mx-auto mb-3 size-8" strokeWidth={1.5} />}
      {title && <b className="block text-ink">{title}</b>}
      <span className="block text-balance">{children}</span>
    </>
  );
  // An empty string counts as no address too.
  if (!href) return <div className={LOOK}>{content}</div>;
  return (
    <Pressable href={href} className={`press hover:bg-surface-hover ${LOOK}`}>
      {content}
    </Pressable>
  );
}
