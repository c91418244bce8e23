/*
 * Sets a heading, with an optional note beside it, above its children. A className replaces the
 * default wrapping row instead of adding to it, so the caller then brings the whole layout.
 */
import type { ReactNode } from 'react';

type SampleProps = { title: string; note?: string; children: ReactNode; className?: string };

/** One group of pieces on the kit page. */
export const Sample = ({
  title,
  note,
  children,
  className = 'flex flex-wrap items-center gap-3',
}: SampleProps) => (
  <section className="min-w-0">
    <h2 className="mb-3 text-ink-sub text-section">
      {title} {note && <span className="font-normal text-ink-sub">{note}</span>}
    </h2>
    <div className={className}>{children}</div>
  </section>
);
