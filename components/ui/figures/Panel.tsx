import { type ReactNode, useId } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import type { Icon } from '@/components/ui/theme/tones';

type PanelProps = {
  icon?: Icon;
  title: string;
  /** At the right of the title, or under it where the longest word leaves no room: a figure, a small button. */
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
      <header className="mb-3 flex flex-wrap items-center justify-end gap-3">
        <div className="flex min-w-0 flex-[1_1_min-content] items-center gap-3">
          {icon && <IconTile icon={icon} size="sm" />}
          <h2 id={titleId} className="wrap-break-word min-w-0 font-bold text-panel">
            {title}
          </h2>
        </div>
        {end}
      </header>
      {children}
    </section>
  );
}
