import type { ReactNode } from 'react';

type SectionHeaderProps = {
  title: string;
  /** Beside the title: a `Badge` with a number. */
  mark?: ReactNode;
  /** At the right: a small button. */
  action?: ReactNode;
  /** "sm" is a label in small capitals over a group of controls or cards. */
  size?: keyof typeof SIZES;
  className?: string;
};

const SIZES = {
  lg: 'text-h3 lg:text-h2',
  md: 'text-h4',
  sm: 'font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]',
};

export function SectionHeader({ title, mark, action, size = 'lg', className = '' }: SectionHeaderProps) {
  return (
    <div
      className={`flex items-center gap-2.5 cramped:flex-wrap ${size === 'lg' ? 'mb-4' : 'mb-3'} ${className}`}
    >
      <h2 className={`min-w-0 ${SIZES[size]}`}>{title}</h2>
      {mark}
      {action && <div className="ml-auto shrink-0">{action}</div>}
    </div>
  );
}
