/**
 * A row of cells, which becomes a card where the table is narrow: the first cell and the last make its head. Without
 * padding or border above and below: long tables add up what is inside. Cells bring theirs, cards an empty line.
 */
export const ROW =
  'relative grid min-h-14 grid-cols-(--columns) items-center gap-x-5 px-5 shadow-[inset_0_1px_var(--line)] transition-colors duration-150 *:py-2 hover:bg-surface-hover has-[[data-row-box]:checked]:bg-accent-soft @max-2xl:grid-cols-[auto_minmax(0,1fr)_auto_auto] @max-2xl:gap-x-0 @max-2xl:gap-y-1.5 @max-2xl:px-4 @max-2xl:*:py-0 @max-2xl:before:col-span-full @max-2xl:before:row-start-1 @max-2xl:before:h-2.5 @max-2xl:after:col-span-full @max-2xl:after:h-2.5';

const CARD_LINE =
  '@max-2xl:col-start-2 @max-2xl:-col-end-1 @max-2xl:flex @max-2xl:items-baseline @max-2xl:justify-between @max-2xl:gap-4 @max-2xl:before:shrink-0 @max-2xl:before:text-ink-sub @max-2xl:before:text-caption @max-2xl:before:content-[attr(data-title)]';

/** With a box or a menu in the card's head, the state needs a line of its own. */
export function cellPlace(index: number, count: number, isCrowded: boolean) {
  if (index === 0) return '@max-2xl:col-start-2 @max-2xl:row-start-2';
  if (index < count - 1 || isCrowded) return CARD_LINE;
  return '@max-2xl:col-start-3 @max-2xl:row-start-2 @max-2xl:ml-3 cramped:col-start-2 cramped:row-start-3 cramped:ml-0 cramped:justify-self-start';
}

/** Keeps figures apart from the words of the next column. */
export const FIGURES = 'text-right @2xl:not-last:pr-3';

export const BOX_PLACE = 'relative z-1 grid place-items-center @max-2xl:mr-3 @max-2xl:row-start-2';
export const MENU_PLACE =
  'relative z-1 -mr-2 justify-self-end @max-2xl:col-start-4 @max-2xl:row-start-2 @max-2xl:ml-1';
