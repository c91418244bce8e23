import { type ReactElement, type RefObject, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Virtualizer } from 'virtua';

type CardGridProps<Item> = {
  /** The element that scrolls; the list need not begin at its top. */
  scroller: RefObject<HTMLDivElement | null>;
  items: readonly Item[];
  columns?: number;
  /** Expected height of a card, in pixels. */
  cardHeight: number;
  children: (item: Item) => ReactElement;
};

const GAP = 'gap-4 pb-4 lg:gap-5 lg:pb-5';

/** Cards side by side, of which only those near the view are drawn. */
export function CardGrid<Item extends { id: string }>({
  scroller,
  items,
  columns = 1,
  cardHeight,
  children,
}: CardGridProps<Item>) {
  const list = useRef<HTMLDivElement>(null);
  const top = useTopInScroller(list);
  const rows = useMemo(
    () =>
      Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
        items.slice(row * columns, (row + 1) * columns),
      ),
    [items, columns],
  );
  return (
    // Until the cards are drawn their room is kept, or the end of the list would seem near.
    <div ref={list} style={top === undefined ? { height: rows.length * cardHeight } : undefined}>
      {top !== undefined && (
        <Virtualizer
          key={columns}
          data={rows}
          itemSize={cardHeight}
          scrollRef={scroller}
          startMargin={top}
          ssrCount={3}
          bufferSize={scroller.current?.clientHeight}
        >
          {(row) => (
            <div
              key={row[0]!.id}
              className={`grid ${GAP}`}
              style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}
            >
              {row.map(children)}
            </div>
          )}
        </Virtualizer>
      )}
    </div>
  );
}

/** How far below the top of what scrolls an element begins. What lies above it may grow at any time. */
function useTopInScroller(element: RefObject<HTMLElement | null>) {
  const [top, setTop] = useState<number>();
  useLayoutEffect(() => {
    const area = element.current!.closest('[data-list]')!; // references to outer elements are not set yet
    const measure = () => {
      if (!element.current || !area.clientHeight) return; // its tab is hidden
      const distance = element.current.getBoundingClientRect().top - area.getBoundingClientRect().top;
      setTop(Math.round(distance + area.scrollTop));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(area.firstElementChild!);
    return () => observer.disconnect();
  }, [element]);
  return top;
}
