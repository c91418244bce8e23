import { type ComponentPropsWithRef, type CSSProperties, type ReactNode, useMemo, useState } from 'react';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { LongList } from '@/components/ui/lists/LongList';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import { type Column, gridOf, type Sorting } from './columns';
import { sortRows } from './sortRows';
import { TableBar, TableHead } from './TableHead';
import { RowFrame, TableRow } from './TableRow';
import { TableSkeleton } from './TableSkeleton';
import { useRowKeys } from './useRowKeys';

export type TableProps<Row> = {
  /** Names the table for screen readers. */
  label: string;
  /** The person or thing first, its state last: on narrow screens these two make the head of a card. */
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  rowKey: (row: Row) => string;
  /** Tells screen readers whose row it is. */
  rowName: (row: Row) => string;
  /** Either one makes rows pressable. */
  href?: (row: Row) => string;
  onOpen?: (row: Row) => void;
  /** Keys of the ticked rows. With `onChoose` every row has a box, and the head one for all. */
  chosen?: ReadonlySet<string>;
  onChoose?: (chosen: ReadonlySet<string>) => void;
  /** The menu at the end of a row. */
  actions?: (row: Row) => readonly MenuItem[];
  /** The order at first; without one the rows stand as given. */
  sortedBy?: Sorting;
  loading?: boolean;
  /** In the place of rows, when there are none. */
  empty?: ReactNode;
};

/** From here on only the rows near the view are drawn. */
const LONG = 100;
const ROW_HEIGHT = 56;
const NONE: ReadonlySet<string> = new Set();

const Rows = (body: ComponentPropsWithRef<'tbody'>) => <tbody className="block" {...body} />;

export function Table<Row>({
  label,
  columns,
  rows,
  rowKey,
  rowName,
  href,
  onOpen,
  chosen = NONE,
  onChoose,
  actions,
  sortedBy,
  loading,
  empty,
}: TableProps<Row>) {
  const [sorting, setSorting] = useState(sortedBy);
  const sortBy = columns.find(({ title }) => title === sorting?.title)?.sortBy;
  const sorted = useMemo(
    () => (sortBy ? sortRows(rows, sortBy, sorting?.descending) : rows),
    [rows, sortBy, sorting?.descending],
  );
  const sort = (title: string) =>
    setSorting({ title, descending: sorting?.title === title && !sorting.descending });

  const { current, keys } = useRowKeys(sorted.length);
  const tick = (row: Row, isChosen: boolean) => onChoose?.(withKeys(chosen, [rowKey(row)], isChosen));
  const draw = (row: Row, index: number) => (
    <TableRow
      key={rowKey(row)}
      row={row}
      columns={columns}
      name={rowName(row)}
      href={href?.(row)}
      onOpen={onOpen}
      chosen={chosen.has(rowKey(row))}
      onTick={onChoose && tick}
      actions={actions}
      tabIndex={index === current ? 0 : -1}
    />
  );

  const chosenHere = rows.filter((row) => chosen.has(rowKey(row))).length;
  const box = onChoose && (
    <CheckBox
      compact
      aria-label={tx('Tümünü seç')}
      checked={rows.length > 0 && chosenHere === rows.length}
      mixed={chosenHere > 0 && chosenHere < rows.length}
      disabled={!rows.length}
      onChange={(all) => onChoose(withKeys(chosen, rows.map(rowKey), all))}
    />
  );
  const hasBoxes = Boolean(onChoose);
  const hasMenus = Boolean(actions);
  const head = { columns, box, sorting, onSort: sort };
  const grid = { '--columns': gridOf(columns, hasBoxes, hasMenus) } as CSSProperties;
  const isEmpty = !loading && !rows.length;
  return (
    <div className="@container overflow-clip rounded-2xl border border-line bg-card text-ink shadow-card [--ground:var(--card)]">
      <TableBar {...head} />
      <table
        aria-label={label}
        aria-busy={loading}
        aria-rowcount={sorted.length + 1}
        className="block text-left text-row"
        style={grid}
        {...keys}
      >
        <TableHead {...head} hasMenus={hasMenus} />
        {loading ? (
          <Rows>
            <TableSkeleton columns={columns} hasBoxes={hasBoxes} hasMenus={hasMenus} />
          </Rows>
        ) : sorted.length > LONG ? (
          <LongList items={sorted} height={ROW_HEIGHT} kept={current} as={Rows} item={RowFrame}>
            {draw}
          </LongList>
        ) : (
          <Rows>
            {sorted.map((row, index) => (
              <RowFrame key={rowKey(row)} index={index}>
                {draw(row, index)}
              </RowFrame>
            ))}
          </Rows>
        )}
      </table>
      {isEmpty && empty && <div className="border-line border-t">{empty}</div>}
    </div>
  );
}

/** Leaves alone what is chosen elsewhere, in rows that a filter hides. */
function withKeys(chosen: ReadonlySet<string>, keys: readonly string[], isChosen: boolean) {
  const next = new Set(chosen);
  for (const key of keys) isChosen ? next.add(key) : next.delete(key);
  return next;
}
