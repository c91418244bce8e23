import type { ComponentType, ReactNode } from 'react';
import { accent } from './accent';

type SectionCardProps = {
  icon?: ComponentType<{ className?: string; 'aria-hidden'?: 'true' }>;
  color: string;
  heading: string;
  highlighted?: boolean;
  /** The heading stands above the card, not in it. */
  headingAbove?: boolean;
  children: ReactNode;
};

/** One section of a public page. Paragraphs and `<b>` inside need no classes of their own. */
export function SectionCard({
  icon: Mark,
  color,
  heading,
  highlighted,
  headingAbove,
  children,
}: SectionCardProps) {
  const title = (
    <h2 className="mb-3 flex gap-2.5 font-bold text-(--accent) text-[18px] leading-6">
      {Mark && <Mark className="mt-0.5 size-5 shrink-0" aria-hidden="true" />}
      {heading}
    </h2>
  );
  return (
    <section className="mb-6" style={accent(color)}>
      {headingAbove && title}
      <div className={`${CARD} ${highlighted ? 'border-(--accent)/15 bg-(--accent)/5' : PLAIN}`}>
        {!headingAbove && title}
        <div className="space-y-3 text-[15px] text-slate-300 leading-6 md:text-pretty [&_b]:text-white">
          {children}
        </div>
      </div>
    </section>
  );
}

const CARD = 'rounded-[20px] border p-5 md:p-6';
const PLAIN = 'border-white/10 bg-white/4';

/** The box of a section card for content that stands without a heading. */
export const CARD_BOX = `${CARD} ${PLAIN}`;
