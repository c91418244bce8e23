import type { ReactNode } from 'react';

type SectionProps = { id?: string; className?: string; children: ReactNode };

/** One stretch of the page below the hero, as wide as all others. */
export const Section = ({ id, className = '', children }: SectionProps) => (
  <section
    id={id}
    className={`relative isolate mx-auto max-w-328 mt-18 px-5 pt-10 md:mt-28 md:px-8 md:pt-12 ${className}`}
  >
    {children}
  </section>
);

type HeadingProps = { title: string; children?: ReactNode; above?: ReactNode };

/** Title and lead, side by side where there is room. */
export const Heading = ({ title, children, above }: HeadingProps) => (
  <div className="mb-10 md:mb-14">
    {above}
    <div className="items-end justify-between gap-8 lg:flex">
      <h2 className="landing-heading text-balance">{title}</h2>
      {children && (
        <p className="mt-4 max-w-110 text-pretty text-slate-400 text-[17px]/7 lg:mt-0 lg:w-110 lg:shrink-0">
          {children}
        </p>
      )}
    </div>
  </div>
);
