import { type ReactNode, useId } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import type { Icon } from '@/components/ui/theme/tones';

type PanelProps = {
  icon?: Icon;
  title: string;
  /** At the right of the title: a figure, a small button. */
  end?: ReactNode;
  className?: string;
  children: ReactNode;
};

/** A section of a dashboard: its title, then rows or a chart. */
export function Panel({ icon, title, end, className = '', children }: PanelProps) {
  const titleId = useId();
  return (
    <section
      aria-labelledby={titleId}
      className={`min-w-0 rounded-2xl border border-line bg-card p-4 text-ink shadow-card [--ground:var(--card)] lg:p-5 ${className}`}
    >
      <header className="mb-3 flex items-center gap-3">
        {icon && <IconTile icon={icon} size="sm" />}
        <h2 id={titleId} className="wrap-break-word min-w-0 flex-1 font-bold text-panel">
          {title}
        </h2>
        {end}
      </header>
      {children}
    </section>
  );
}
