import { type ReactElement, useMemo } from 'react';
import { LongList } from './LongList';

type CardGridProps<Item> = {
  items: readonly Item[];
  columns?: number;
  /** Expected height of a card, in pixels. */
  cardHeight: number;
  children: (item: Item) => ReactElement;
};

const GAP = 'gap-4 pb-4 lg:gap-5 lg:pb-5';

/** Cards side by side, of which only those near the view are drawn. */
export function CardGrid<Item extends { id: string }>({
  items,
  columns = 1,
  cardHeight,
  children,
}: CardGridProps<Item>) {
  const rows = useMemo(
    () =>
      Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
        items.slice(row * columns, (row + 1) * columns),
      ),
    [items, columns],
  );
  return (
    <LongList key={columns} items={rows} height={cardHeight} ahead>
      {(row) => (
        <div
          key={row[0]!.id}
          className={`grid ${GAP}`}
          style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}
        >
          {row.map(children)}
        </div>
      )}
    </LongList>
  );
}
