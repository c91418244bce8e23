/*
 * Lays out one row of a list: picture, text block, then whatever stands at the end. An `href` or
 * `onClick` makes the whole row pressable through a `PressLayer`, which is drawn only then and
 * takes its spoken name from the title by id. Selection changes the look and, on a pressable row,
 * is announced as well.
 */
import { type ReactNode, useId } from 'react';
import { PressLayer } from './PressLayer';

type ListRowProps = {
  /** An `Avatar`, a `Logo` or an `IconTile`. */
  picture?: ReactNode;
  title: ReactNode;
  subtitle?: ReactNode;
  /** At the right: a figure, a state, a small button. */
  end?: ReactNode;
  href?: string;
  onClick?: () => void;
  selected?: boolean;
  /** Under the second line: facts, badges. */
  children?: ReactNode;
};

/** Rows stand 4 px apart, without lines between them. */
export function ListRow({ picture, title, subtitle, end, href, onClick, selected, children }: ListRowProps) {
  const titleId = useId();
  // An empty `href` without `onClick` counts as not pressable, so such a row gets neither layer
  // nor hover tint.
  const pressable = Boolean(href || onClick);
  // The border is there in both looks, only transparent when unselected, so selecting a row does
  // not shift its content by a pixel.
  const look = selected
    ? 'border-accent-line bg-accent-soft'
    : `border-transparent ${pressable ? 'hover:bg-surface-hover' : ''}`;
  return (
    <div
      className={`relative flex min-h-14 items-start gap-3 cramped:flex-wrap rounded-xl border p-3 text-ink transition-colors duration-150 ${look}`}
    >
      {pressable && (
        <PressLayer
          href={href}
          onClick={onClick}
          aria-labelledby={titleId}
          aria-current={selected || undefined}
        />
      )}
      {picture}
      <div className="min-w-0 flex-1 self-center cramped:basis-[7rem]">
        <div id={titleId} className="wrap-break-word line-clamp-2 font-semibold text-body lg:text-sm">
          {title}
        </div>
        {subtitle && (
          <div className="line-clamp-2 text-ink-sub text-sm lg:text-[12.5px]/[18px]">{subtitle}</div>
        )}
        {children && <div className="mt-2 flex flex-wrap items-center gap-1.5">{children}</div>}
      </div>
      {end && <div className="flex shrink-0 items-center gap-2 self-center">{end}</div>}
    </div>
  );
}
