import { type ReactNode, useId } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import type { Tone } from '@/components/ui/theme/tones';

type DetailCardProps = {
  title: string;
  /** At the right of the title: how many, or how it stands. */
  badge?: string;
  tone?: Tone;
  children: ReactNode;
};

/** One subject of the details. There are many of them, so their titles stay quiet. */
export function DetailCard({ title, badge, tone, children }: DetailCardProps) {
  const titleId = useId();
  return (
    <Card size="sm" padding="none" className="p-4 lg:p-5">
      <section aria-labelledby={titleId}>
        <header className="mb-3 flex min-h-6 cramped:flex-wrap items-center justify-between gap-x-3 gap-y-1">
          <h3 id={titleId} className="min-w-0 font-bold text-[15px]/5">
            {title}
          </h3>
          {badge && (
            <Badge tag tone={tone}>
              {badge}
            </Badge>
          )}
        </header>
        {children}
      </section>
    </Card>
  );
}
