import type { ReactNode } from 'react';
import type { Icon } from './theme/tones';

type EmptyStateProps = {
  /** What is missing. */
  title: string;
  /** Why it helps, or what to do. */
  description?: ReactNode;
  /** One button. */
  action?: ReactNode;
  /** Floats above the title of a list; a whole page takes a `drawing` in its place. */
  icon?: Icon;
  iconColor?: string;
  drawing?: ReactNode;
};

const LOOKS = {
  drawing: {
    block: 'px-4 py-12 text-ink lg:py-16',
    title: 'text-h3',
    description: 'max-w-70 text-balance text-body text-ink-sub',
  },
  icon: {
    block: 'py-15 opacity-80',
    title: 'font-extrabold text-body text-slate-500 dark:text-slate-400',
    description: 'mx-10 max-w-75 text-[13px]/5 text-slate-400 dark:text-slate-500',
  },
};

export function EmptyState({ title, description, action, icon: Glyph, iconColor, drawing }: EmptyStateProps) {
  const look = drawing ? LOOKS.drawing : LOOKS.icon;
  return (
    <section className={`flex flex-1 flex-col items-center justify-center text-center ${look.block}`}>
      {drawing}
      {Glyph && !drawing && (
        <Glyph
          aria-hidden
          size={64}
          strokeWidth={1.5}
          color={iconColor}
          className="bob text-slate-300 dark:text-slate-600"
        />
      )}
      <h2 className={`mt-6 ${look.title}`}>{title}</h2>
      {description && <p className={`mt-2 ${look.description}`}>{description}</p>}
      {action && <div className="mt-6">{action}</div>}
    </section>
  );
}
