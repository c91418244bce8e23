import { Ellipsis } from 'lucide-react';
import type { ComponentPropsWithRef } from 'react';
import { CheckBox } from '@/components/ui/CheckBox';
import { IconButton } from '@/components/ui/IconButton';
import { Menu } from '@/components/ui/overlays/Menu';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { useAnchor } from '@/components/ui/overlays/useAnchor';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { Column } from './columns';
import { BOX_PLACE, cellPlace, MENU_PLACE, ROW } from './rowLook';

/** The frame of a row; `TableRow` fills it. */
export const RowFrame = ({ index, ...row }: ComponentPropsWithRef<'tr'> & { index: number }) => (
  <tr data-row={index} aria-rowindex={index + 2} className={ROW} {...row} />
);

type TableRowProps<Row> = {
  row: Row;
  columns: readonly Column<Row>[];
  name: string;
  href?: string;
  onOpen?: () => void;
  chosen: boolean;
  onChoose?: (chosen: boolean) => void;
  actions?: readonly MenuItem[];
  /** Only one row of a table stands in the Tab order. */
  tabIndex: 0 | -1;
};

export function TableRow<Row>({
  row,
  columns,
  name,
  href,
  onOpen,
  chosen,
  onChoose,
  actions,
  tabIndex,
}: TableRowProps<Row>) {
  const isCrowded = Boolean(onChoose || actions);
  return (
    <>
      {onChoose && (
        <td className={BOX_PLACE}>
          <CheckBox
            compact
            data-row-box
            aria-label={name}
            checked={chosen}
            onChange={onChoose}
            tabIndex={tabIndex}
          />
        </td>
      )}
      {columns.map(({ title, cell, figures }, index) => (
        <td
          key={title}
          data-title={title}
          className={`min-w-0 ${figures ? 'text-right tabular-nums' : index ? 'text-ink-sub @max-2xl:text-ink' : ''} ${cellPlace(index, columns.length, isCrowded)}`}
        >
          {index === 0 && (href || onOpen) && (
            <PressLayer
              className="-outline-offset-2 absolute inset-0"
              aria-label={name}
              href={href}
              onClick={onOpen}
              tabIndex={tabIndex}
            />
          )}
          {cell(row)}
        </td>
      ))}
      {actions && (
        <td className={MENU_PLACE}>
          <RowMenu label={tx('{name}: işlemler', { name })} items={actions} tabIndex={tabIndex} />
        </td>
      )}
    </>
  );
}

type RowMenuProps = { label: string; items: readonly MenuItem[]; tabIndex: number };

function RowMenu({ label, items, tabIndex }: RowMenuProps) {
  const menu = useAnchor('menu');
  return (
    <>
      <IconButton icon={Ellipsis} size="sm" label={label} tabIndex={tabIndex} {...menu.trigger} />
      <Menu label={label} items={items} {...menu.panel} />
    </>
  );
}
