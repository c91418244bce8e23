import type { ReactNode } from 'react';
import { IconTile } from './IconTile';
import type { Icon } from './tones';

type EmptyStateProps = {
  /** What is missing. */
  title: string;
  /** Why it helps, or what to do. */
  text?: ReactNode;
  /** One button. */
  action?: ReactNode;
  /** Floats above the title of a small list; a whole page takes a `drawing` in its place. */
  icon?: Icon;
  drawing?: ReactNode;
};

export function EmptyState({ title, text, action, icon, drawing }: EmptyStateProps) {
  return (
    <section
      className={`flex flex-col items-center px-4 text-center text-ink ${drawing ? 'py-12 lg:py-16' : 'py-8'}`}
    >
      {drawing}
      {icon && !drawing && <IconTile icon={icon} size="lg" round className="bob" />}
      <h2 className={drawing ? 'mt-6 text-h3' : 'mt-4 text-h4'}>{title}</h2>
      {text && <p className="mt-2 max-w-70 text-balance text-body text-ink-sub">{text}</p>}
      {action && <div className="mt-6">{action}</div>}
    </section>
  );
}
