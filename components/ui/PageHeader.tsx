import type { ReactNode } from 'react';
import { BackButton } from './BackButton';
import type { Icon } from './theme/tones';

export type PageHeaderProps = {
  title: string;
  /** Before the title. */
  icon?: Icon;
  subtitle?: ReactNode;
  /** Where "back" leads when nothing lies before this page. Shows the arrow. */
  back?: string;
  /** Right of the title: at most one filled button. */
  actions?: ReactNode;
  /** The page's `Tabs`: under the title on phones, beside it on desktops. */
  tabs?: ReactNode;
};

/** The head of every page; `Page` brings it along. */
export function PageHeader({ title, icon: Glyph, subtitle, back, actions, tabs }: PageHeaderProps) {
  return (
    <header className={tabs ? 'lg:flex lg:items-center lg:justify-between lg:gap-6' : ''}>
      {/* Buttons give way to a title whose word would break. */}
      <div className="flex min-w-0 flex-1 flex-wrap items-center gap-3">
        {back && <BackButton fallback={back} tone="plain" round />}
        <div className="min-w-min max-w-full flex-1">
          <h1 className="wrap-break-word font-extrabold text-h2 lg:text-h1">
            {Glyph && (
              <Glyph
                aria-hidden
                className="mr-2 inline size-[.85em] align-[-.08em] text-blue-600 cramped:hidden dark:text-blue-400"
              />
            )}
            {title}
          </h1>
          {/* Takes the room that the title leaves, and claims none: it may wrap. */}
          {subtitle && <p className="contain-inline-size mt-1 text-ink-sub text-sm">{subtitle}</p>}
        </div>
        {actions && <div className="flex shrink-0 items-center gap-2 lg:gap-3">{actions}</div>}
      </div>
      {/* Higher than a title, which stands where those of other pages do. */}
      {tabs && <div className="mt-3 min-w-0 lg:-my-1">{tabs}</div>}
    </header>
  );
}
