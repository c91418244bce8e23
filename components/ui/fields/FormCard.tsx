import type { ReactNode } from 'react';
import { Card } from '@/components/ui/Card';
import type { Icon } from '@/components/ui/theme/tones';

type FormCardProps = {
  icon: Icon;
  title: string;
  subtitle?: string;
  /** At the right of the head: a state, a count. */
  end?: ReactNode;
  children: ReactNode;
};

/** One subject of a profile: its head, what is stored (`StoredRow`), then what can be added. */
export const FormCard = ({ icon: Glyph, title, subtitle, end, children }: FormCardProps) => (
  <Card as="section" padding="tight">
    <header className="mb-3.5 flex flex-wrap items-center gap-2">
      <Glyph aria-hidden className="size-5 shrink-0 text-blue-600 dark:text-blue-400" />
      <div className="min-w-min flex-1">
        <h3 className="font-bold text-body/5.5">{title}</h3>
        {subtitle && <p className="text-[12.5px]/4.5 text-ink-sub">{subtitle}</p>}
      </div>
      {end}
    </header>
    {children}
  </Card>
);
