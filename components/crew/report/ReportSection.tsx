/*
 * Frames one titled part of a report; a generated id names the section by its heading, also with
 * several on a page.
 */
import { type ReactNode, useId } from 'react';

type ReportSectionProps = { title: ReactNode; children: ReactNode };

export function ReportSection({ title, children }: ReportSectionProps) {
  const titleId = useId();
  return (
    <section aria-labelledby={titleId}>
      <h3 id={titleId} className="mb-2 font-bold text-section text-ink-sub">
        {title}
      </h3>
      {children}
    </section>
  );
}
