import type { ReactNode } from 'react';
import type { SortValue } from './sortRows';

export type Column<Row> = {
  title: string;
  cell: (row: Row) => ReactNode;
  /** Figures and dates stand at the right, digit under digit. */
  figures?: boolean;
  /** Lets the reader sort by this column. */
  sortBy?: (row: Row) => SortValue;
  /** Its width on wide screens: "120px", or its share of the room, "2fr". */
  width?: `${number}px` | `${number}fr`;
};

export type Sorting = { title: string; descending?: boolean };

/** At the ends, for the box to tick and for the menu. */
const BOX = '36px';
const MENU = '44px';

/** A width in pixels grows with the text that it was measured for. */
const shareOf = (width: string) =>
  width.endsWith('fr') ? `minmax(0, ${width})` : `${Number.parseFloat(width) / 16}rem`;

/** The columns as a grid: they keep their place while rows come and go. */
export const gridOf = <Row>(columns: readonly Column<Row>[], hasBoxes: boolean, hasMenus: boolean) =>
  [
    hasBoxes && BOX,
    ...columns.map(({ width }, index) => shareOf(width ?? (index === 0 ? '2fr' : '1fr'))),
    hasMenus && MENU,
  ]
    .filter(Boolean)
    .join(' ');
