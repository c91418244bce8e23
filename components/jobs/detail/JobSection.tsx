/*
 * Frames a chapter of a post with a line above, a heading and its content.
 */
import type { ReactNode } from 'react';

/**
 * `aside` sits at the far end of the heading's row and wraps below it in cramped windows.
 */
type JobSectionProps = { title: string; subtitle?: string; aside?: ReactNode; children: ReactNode };

/** One chapter of a post. */
export const JobSection = ({ title, subtitle, aside, children }: JobSectionProps) => (
  <section className="border-line border-t pt-6">
    <header className="mb-3 flex items-center justify-between gap-3 cramped:flex-wrap">
      <div>
        <h2 className="font-bold text-h4">{title}</h2>
        {subtitle && <p className="text-ink-sub text-sm">{subtitle}</p>}
      </div>
      {aside}
    </header>
    {children}
  </section>
);
