/*
 * Gives the reader the same controls in two shapes, and the width of the surrounding container
 * decides by CSS which one shows: a row of column heads, or a bar with a sort menu. Neither keeps
 * the order itself. A press hands a column's title to `onSort`, and the new `sorting` comes back
 * through the props to set arrows, `aria-sort` and the menu's tick. Titles therefore have to be
 * unique within a table.
 */
import { ArrowDown, ArrowUp, ArrowUpDown } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { Menu } from '@/components/ui/overlays/Menu';
import { useAnchor } from '@/components/ui/overlays/useAnchor';
import { tx } from '@/i18n/tx';
import type { Column, Sorting } from './columns';
import { FIGURES } from './rowLook';

type HeadProps<Row> = {
  columns: readonly Column<Row>[];
  /** Ticks all rows. */
  box?: ReactNode;
  /**
   * Adds a last head cell to match the track that `gridOf` appends for menus; its words are for
   * screen readers only.
   */
  hasMenus: boolean;
  /**
   * Undefined while the rows stand as given; a missing `descending` counts as ascending.
   */
  sorting?: Sorting;
  /** Pressed once more, a column turns round. */
  onSort: (title: string) => void;
};

/** Stays in sight while the rows scroll. */
export const TableHead = <Row,>({ columns, box, hasMenus, sorting, onSort }: HeadProps<Row>) => (
  <thead className="sticky top-0 z-2 block bg-surface-alt dark:bg-surface-hover text-caption text-ink-sub @max-2xl:hidden">
    <tr className="grid min-h-10 grid-cols-(--columns) items-center gap-x-5 px-5">
      {box && <th className="grid place-items-center">{box}</th>}
      {columns.map(({ title, figures, sortBy }) => {
        const isSorted = sorting?.title === title;
        // Worked out for each column but used only by the sorted one; the others pass undefined
        // and so carry no `aria-sort`.
        const order = sorting?.descending ? 'descending' : 'ascending';
        return (
          <th
            key={title}
            scope="col"
            aria-sort={isSorted ? order : undefined}
            className={`min-w-0 font-semibold ${figures ? FIGURES : ''}`}
          >
            {sortBy ? (
              <SortButton
                title={title}
                reverse={figures}
                order={isSorted ? order : undefined}
                onClick={() => onSort(title)}
              />
            ) : (
              title
            )}
          </th>
        );
      })}
      {hasMenus && (
        <th>
          <span className="sr-only">{tx('İşlemler')}</span>
        </th>
      )}
    </tr>
  </thead>
);

/**
 * The keys are the values of `aria-sort`, so one `order` serves both the attribute and the arrow.
 */
const ARROWS = { ascending: ArrowUp, descending: ArrowDown };

type SortButtonProps = {
  title: string;
  reverse?: boolean;
  /**
   * Undefined for a column that is not the sorted one.
   */
  order?: keyof typeof ARROWS;
  onClick: () => void;
};

/**
 * An unsorted column's arrow is transparent until hover or keyboard focus but keeps its room, so
 * the title does not shift. With `reverse` the arrow goes before the title, which leaves the title
 * of a figures column at the right edge above its digits.
 */
function SortButton({ title, reverse, order, onClick }: SortButtonProps) {
  const Arrow = order ? ARROWS[order] : ArrowUpDown;
  return (
    <button
      type="button"
      onClick={onClick}
      className={`group -mx-2 inline-flex min-h-8 max-w-full items-center gap-1 rounded-lg px-2 transition-colors duration-150 hover:bg-surface-selected hover:text-ink ${order ? 'text-ink' : ''} ${reverse ? 'flex-row-reverse text-right' : 'text-left'}`}
    >
      {title}
      <Arrow
        aria-hidden
        className={`size-3.5 shrink-0 ${order ? '' : 'opacity-0 transition-opacity group-hover:opacity-70 group-focus-visible:opacity-70'}`}
      />
    </button>
  );
}

/** What the head can do, above the cards of a narrow table. */
export function TableBar<Row>({ columns, box, sorting, onSort }: Omit<HeadProps<Row>, 'hasMenus'>) {
  // Has to stay above the early return, since React needs the same hooks in the same order at each
  // render.
  const menu = useAnchor('menu');
  const sortable = columns.filter(({ sortBy }) => sortBy);
  // With no box and nothing to sort by, the bar would be an empty strip.
  if (!box && !sortable.length) return null;
  const Arrow = sorting ? ARROWS[sorting.descending ? 'descending' : 'ascending'] : ArrowUpDown;
  return (
    <div className="flex min-h-12 items-center gap-3 bg-surface-alt dark:bg-surface-hover px-4 @2xl:hidden">
      {box}
      {sortable.length > 0 && (
        <>
          <Button
            size="sm"
            tone="quiet"
            icon={Arrow}
            className="-mr-2 ml-auto"
            aria-label={sorting && `${tx('Sırala')}: ${sorting.title}`}
            {...menu.trigger}
          >
            {sorting?.title ?? tx('Sırala')}
          </Button>
          <Menu
            label={tx('Sırala')}
            items={sortable.map(({ title }) => ({
              label: title,
              checked: title === sorting?.title,
              // Picking the ticked title again is a second press: `Table` then turns ascending
              // into descending, and back with the next.
              onSelect: () => onSort(title),
            }))}
            {...menu.panel}
          />
        </>
      )}
    </div>
  );
}
