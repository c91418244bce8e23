import { type ReactElement, type RefObject, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { LongList } from './LongList';

type CardGridProps<Item> = {
  items: readonly Item[];
  /** Left out, as many as find room. */
  columns?: number;
  /** Expected height of a card, in pixels. */
  cardHeight: number;
  children: (item: Item) => ReactElement;
};

/** How many stand side by side in a `card-grid`; undefined until it is drawn. */
function useColumns(ruler: RefObject<HTMLElement | null>) {
  const [columns, setColumns] = useState<number>();
  useLayoutEffect(() => {
    const measure = () => {
      if (!ruler.current?.clientWidth) return; // its screen is hidden
      setColumns(getComputedStyle(ruler.current).gridTemplateColumns.split(' ').length);
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(ruler.current!);
    return () => observer.disconnect();
  }, [ruler]);
  return columns;
}

/** Cards side by side, of which only those near the view are drawn. Short lists need no more than the class `card-grid`. */
export function CardGrid<Item extends { id: string }>({
  items,
  columns: wanted,
  cardHeight,
  children,
}: CardGridProps<Item>) {
  const ruler = useRef<HTMLDivElement>(null);
  const fitting = useColumns(ruler);
  const columns = wanted ?? fitting;
  const rows = useMemo(
    () =>
      columns
        ? Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
            items.slice(row * columns, (row + 1) * columns),
          )
        : [],
    [items, columns],
  );
  return (
    <>
      <div ref={ruler} className="card-grid" />
      {columns && (
        <LongList key={columns} items={rows} height={cardHeight} ahead>
          {(row) => (
            <div
              key={row[0]!.id}
              className="card-grid pb-4 lg:pb-5"
              style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}
            >
              {row.map(children)}
            </div>
          )}
        </LongList>
      )}
    </>
  );
}
