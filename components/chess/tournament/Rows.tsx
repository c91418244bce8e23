import type { Key, ReactElement } from 'react';
import { LongList } from '@/components/ui/lists/LongList';

type RowsProps<Item> = {
  items: readonly Item[];
  /** Expected height of a row, in pixels. */
  height: number;
  /** A row, with its key. */
  children: (item: Item, place: number) => ReactElement;
};

/** A tournament may have 512 players: of so many only those near the view are drawn. */
const LONG = 40;

export function Rows<Item>({ items, height, children }: RowsProps<Item>) {
  if (items.length > LONG)
    return (
      <LongList items={items} height={height} as="ul" item="li">
        {children}
      </LongList>
    );
  return (
    <ul>
      {items.map((item, place) => {
        const row = children(item, place);
        return <li key={row.key as Key}>{row}</li>;
      })}
    </ul>
  );
}
