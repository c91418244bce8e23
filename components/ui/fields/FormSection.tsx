import type { ReactNode } from 'react';

type FormSectionProps = {
  title?: ReactNode;
  detail?: ReactNode;
  /** Side by side where the form is wide enough; a field over the whole width takes "col-span-full". */
  columns?: keyof typeof COLUMNS;
  className?: string;
  children: ReactNode;
};

const COLUMNS = {
  1: '',
  2: '@min-[560px]:grid-cols-2 @min-[800px]:gap-x-6',
  3: '@min-[560px]:grid-cols-3',
};

/** Fields that belong together. A line parts it from the one before. */
export const FormSection = ({ title, detail, columns = 1, className = '', children }: FormSectionProps) => (
  <section className={`not-first:mt-6 not-first:border-line not-first:border-t not-first:pt-6 ${className}`}>
    {title && <h3 className="text-h4">{title}</h3>}
    {detail && <p className="mt-1 font-normal text-ink-sub text-row">{detail}</p>}
    <div
      className={`grid grid-cols-[minmax(0,1fr)] gap-x-4 gap-y-5 ${title || detail ? 'mt-4' : ''} ${COLUMNS[columns]}`}
    >
      {children}
    </div>
  </section>
);
