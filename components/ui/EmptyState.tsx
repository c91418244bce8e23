import type { ReactNode } from 'react';
import type { Icon } from './theme/tones';

type EmptyStateProps = {
  /** What is missing. */
  title: string;
  /** Why it helps, or what to do. */
  description?: ReactNode;
  /** One button. */
  action?: ReactNode;
  /** Floats above the title of a list. */
  icon?: Icon;
  iconColor?: string;
  /** For a whole page, in place of the icon: one of `drawings/`, or an `IconTile`. */
  drawing?: ReactNode;
  /** It is the whole page: its title is the page's own. */
  isPage?: boolean;
};

const LOOKS = {
  drawing: {
    block: 'px-4 py-12 lg:py-16',
    title: 'text-h3',
    description: 'max-w-70 text-balance text-body',
  },
  icon: {
    block: 'px-4 py-15',
    title: 'font-extrabold text-body',
    description: 'max-w-75 text-balance font-normal text-section',
  },
};

export function EmptyState({
  title,
  description,
  action,
  icon: Glyph,
  iconColor,
  drawing,
  isPage,
}: EmptyStateProps) {
  const look = drawing ? LOOKS.drawing : LOOKS.icon;
  const Title = isPage ? 'h1' : 'h2';
  return (
    <section
      className={`flex flex-1 flex-col items-center justify-center text-center text-ink ${look.block}`}
    >
      {drawing}
      {Glyph && !drawing && (
        <Glyph
          aria-hidden
          size={64}
          strokeWidth={1.5}
          color={iconColor}
          className="bob text-slate-500 dark:text-slate-400"
        />
      )}
      <Title className={`mt-6 ${look.title}`}>{title}</Title>
      {description && <p className={`mt-2 text-ink-sub ${look.description}`}>{description}</p>}
      {action && <div className="mt-6">{action}</div>}
    </section>
  );
}
