import { type ReactElement, useEffect, useRef } from 'react';
import { Virtualizer, type VirtualizerHandle, type VirtualizerProps } from 'virtua';
import { useScrollPlace } from './useScrollPlace';

type LongListProps<Item> = Pick<VirtualizerProps, 'as' | 'item'> & {
  items: readonly Item[];
  /** Expected height of a row, in pixels: keeps the list's room until the first ones are measured. */
  height: number;
  /** Stays drawn wherever the reader scrolls, because the Tab key leads there or because it is open. */
  kept?: number;
  /** Brings the kept row into sight whenever it is another one. */
  follow?: boolean;
  children: (item: Item, index: number) => ReactElement;
};

/**
 * Draws only the rows near the view, in whatever scrolls around it. A row's own padding and border do not count for
 * its height: put them inside.
 */
export function LongList<Item>({
  items,
  height,
  kept = -1,
  follow,
  as: List = 'div',
  item,
  children,
}: LongListProps<Item>) {
  const start = useRef<HTMLDivElement>(null);
  const rows = useRef<VirtualizerHandle>(null);
  const { scroller, top } = useScrollPlace(start);
  const isPlaced = top !== undefined;

  useEffect(() => {
    if (follow && isPlaced && kept >= 0) rows.current!.scrollToIndex(kept, { align: 'nearest' });
  }, [follow, isPlaced, kept]);

  const Start = List as 'div';
  return (
    <>
      <Start ref={start} style={isPlaced ? undefined : { height: items.length * height }} />
      {isPlaced && (
        <Virtualizer
          ref={rows}
          as={List}
          item={item}
          data={items}
          keepMounted={kept >= 0 ? [kept] : undefined}
          scrollRef={scroller}
          startMargin={top}
        >
          {children}
        </Virtualizer>
      )}
    </>
  );
}
