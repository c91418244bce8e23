import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { accent } from './accent';

type SectionCardProps = {
  icon?: LucideIcon;
  color: string;
  heading: string;
  highlighted?: boolean;
  children: ReactNode;
};

/** One section of a public page. Paragraphs inside need no classes of their own. */
export function SectionCard({ icon: Icon, color, heading, highlighted, children }: SectionCardProps) {
  const box = highlighted ? 'border-(--accent)/15 bg-(--accent)/5' : 'border-white/8 bg-white/3';
  return (
    <section className={`mb-6 rounded-[20px] border p-5 md:p-6 ${box}`} style={accent(color)}>
      <h2 className="mb-3 flex items-center gap-2.5 font-bold text-(--accent) text-[18px] leading-6">
        {Icon && <Icon size={20} className="shrink-0" aria-hidden />}
        {heading}
      </h2>
      <div className="space-y-3 text-pretty text-[15px] text-slate-300 leading-6">{children}</div>
    </section>
  );
}
