import { type ReactElement, type RefObject, useEffect, useRef, useState } from 'react';
import { Virtualizer, type VirtualizerHandle, type VirtualizerProps } from 'virtua';
import { useScrollPlace } from './useScrollPlace';

export type LongListHandle = VirtualizerHandle;

type LongListProps<Item> = Pick<VirtualizerProps, 'as' | 'item'> & {
  ref?: RefObject<LongListHandle | null>;
  items: readonly Item[];
  /** Expected height of a row, in pixels. Without it the first rows tell; costly ones should not be drawn in vain. */
  height?: number;
  /**
   * For rows with pictures: at first only what fills the window, once the reader scrolls a window more on either side,
   * so that they are there in time.
   */
  ahead?: boolean;
  /** Stays drawn wherever the reader scrolls, because the Tab key leads there or because it is open. */
  kept?: number;
  /** Brings the kept row into sight whenever it is another one. */
  follow?: boolean;
  children: (item: Item, index: number) => ReactElement;
};

const USUAL_HEIGHT = 56;

/**
 * Draws only the rows near the view, in whatever scrolls around it. A row's own padding and border do not count for
 * its height: put them inside.
 */
export function LongList<Item>({
  ref,
  items,
  height,
  ahead,
  kept = -1,
  follow,
  as: List = 'div',
  item,
  children,
}: LongListProps<Item>) {
  const start = useRef<HTMLDivElement>(null);
  const ownRows = useRef<LongListHandle>(null);
  const rows = ref ?? ownRows;
  const { scroller, top } = useScrollPlace(start);
  const isPlaced = top !== undefined;
  // In a window lower than a row the next Tab would find none.
  const view = isPlaced && ahead ? Math.max(scroller.current!.clientHeight, height ?? 0) : undefined;

  useEffect(() => {
    if (follow && isPlaced && kept >= 0) rows.current!.scrollToIndex(kept, { align: 'nearest' });
  }, [rows, follow, isPlaced, kept]);

  // Until something scrolls the first rows stay the only ones: for a window that has grown they are made anew.
  const [filled, setFilled] = useState<number>();
  useEffect(() => {
    if (!ahead || !isPlaced) return;
    let height = scroller.current!.clientHeight;
    const fill = () => {
      const { scrollTop, clientHeight } = scroller.current!;
      if (scrollTop > 0 || clientHeight <= height) return;
      height = clientHeight;
      setFilled(height);
    };
    addEventListener('resize', fill);
    return () => removeEventListener('resize', fill);
  }, [ahead, isPlaced, scroller]);

  const Start = List as 'div';
  return (
    <>
      {/* Keeps the list's room until its rows are drawn, or its end would seem near. The rows behind it take no press while
          they scroll and shortly afterwards, unless told otherwise: a quick one would be lost. */}
      <Start
        ref={start}
        className={isPlaced ? '[&+*]:pointer-events-auto!' : undefined}
        style={isPlaced ? undefined : { height: items.length * (height ?? USUAL_HEIGHT) }}
      />
      {isPlaced && (
        <Virtualizer
          key={filled}
          ref={rows}
          as={List}
          item={item}
          data={items}
          itemSize={height}
          bufferSize={view}
          ssrCount={view && Math.ceil(view / (height ?? USUAL_HEIGHT))}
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
