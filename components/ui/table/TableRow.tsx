/*
 * Draws one table row in two layers: `RowFrame` is the `tr` with its position, `TableRow` the
 * cells inside it. They are apart so that a virtualizer can supply the frame while the table
 * supplies the content. The row keeps no choice of its own: ticks and openings go up through
 * callbacks, and only whether its menu is open is held here.
 */
import { Ellipsis } from 'lucide-react';
import { type ComponentPropsWithRef, memo } from 'react';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { IconButton } from '@/components/ui/IconButton';
import { Menu } from '@/components/ui/overlays/Menu';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { useAnchor } from '@/components/ui/overlays/useAnchor';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { Column } from './columns';
import { BOX_PLACE, cellPlace, FIGURES, MENU_PLACE, ROW } from './rowLook';

/** The frame of a row; `TableRow` fills it. */
export const RowFrame = ({ index, ...row }: ComponentPropsWithRef<'tr'> & { index: number }) => (
  <tr data-row={index} aria-rowindex={index + 2} className={ROW} {...row} />
);

/**
 * `memo` compares these one by one by identity, so a new function or row object draws the row
 * again even if it does the same.
 */
type TableRowProps<Row> = {
  row: Row;
  columns: readonly Column<Row>[];
  name: string;
  href?: string;
  onOpen?: (row: Row) => void;
  chosen: boolean;
  /**
   * Its presence alone brings the box; likewise `actions` brings the menu cell, even if it returns
   * no items.
   */
  onTick?: (row: Row, isChosen: boolean) => void;
  actions?: (row: Row) => readonly MenuItem[];
  /** Only one row of a table stands in the Tab order. */
  tabIndex: 0 | -1;
};

/**
 * The press layer sits in the first cell but covers the whole row, because it is absolute and
 * `ROW` is the positioned ancestor. Box and menu cells have `z-1` to stay above it and take their
 * own presses.
 */
function Cells<Row>({
  row,
  columns,
  name,
  href,
  onOpen,
  chosen,
  onTick,
  actions,
  tabIndex,
}: TableRowProps<Row>) {
  // On a narrow table, the last of three cells stands in the card's head when this is false, and
  // on a labelled line of its own when true.
  const isCrowded = Boolean(onTick || actions);
  return (
    <>
      {onTick && (
        <td className={BOX_PLACE}>
          <CheckBox
            compact
            data-row-box
            aria-label={name}
            checked={chosen}
            onChange={(isChosen) => onTick(row, isChosen)}
            tabIndex={tabIndex}
          />
        </td>
      )}
      {columns.map(({ title, cell, figures }, index) => (
        <td
          key={title}
          data-title={title}
          className={`min-w-0 ${figures ? `tabular-nums ${FIGURES}` : index ? 'text-ink-sub @max-2xl:text-ink' : ''} ${cellPlace(index, columns.length, isCrowded)}`}
        >
          {index === 0 && (href || onOpen) && (
            <PressLayer
              className="-outline-offset-2 absolute inset-0"
              aria-label={name}
              href={href}
              onClick={onOpen && (() => onOpen(row))}
              tabIndex={tabIndex}
            />
          )}
          {cell(row)}
        </td>
      ))}
      {actions && (
        <td className={MENU_PLACE}>
          <RowMenu label={tx('{name}: işlemler', { name })} items={actions(row)} tabIndex={tabIndex} />
        </td>
      )}
    </>
  );
}

/** Not drawn anew while the reader scrolls. */
export const TableRow = memo(Cells) as typeof Cells;

type RowMenuProps = { label: string; items: readonly MenuItem[]; tabIndex: number };

/**
 * A component of its own, because the hook inside could not be called conditionally in `Cells`,
 * and so that opening a menu redraws just this part.
 */
function RowMenu({ label, items, tabIndex }: RowMenuProps) {
  const menu = useAnchor('menu');
  return (
    <>
      <IconButton icon={Ellipsis} size="sm" label={label} tabIndex={tabIndex} {...menu.trigger} />
      <Menu label={label} items={items} {...menu.panel} />
    </>
  );
}
