/*
 * Stacks form fields in one column under an optional heading and detail line. The parting line
 * shows unless the section is its parent's first child, and the fields keep a gap above only below
 * a heading or detail.
 */
import type { ReactNode } from 'react';

type FormSectionProps = {
  title?: ReactNode;
  detail?: ReactNode;
  className?: string;
  children: ReactNode;
};

/** Fields that belong together. A line parts it from the one before. */
export const FormSection = ({ title, detail, className = '', children }: FormSectionProps) => (
  <section className={`not-first:mt-6 not-first:border-line not-first:border-t not-first:pt-6 ${className}`}>
    {title && <h3 className="text-h4">{title}</h3>}
    {detail && <p className="mt-1 font-normal text-ink-sub text-row">{detail}</p>}
    <div className={`grid grid-cols-[minmax(0,1fr)] gap-y-5 ${title || detail ? 'mt-4' : ''}`}>
      {children}
    </div>
  </section>
);
