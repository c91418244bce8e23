/*
 * Renders rows of any type as a table that turns into a stack of small cards when its container is
 * narrow. The caller's columns supply both headings and cells, and the same cells are rearranged
 * by container-query classes, so nothing is rendered twice. When rows can be opened, the first
 * cell also holds a press layer that stretches over the whole row.
 */
import type { ReactNode } from 'react';
import { PressLayer } from './PressLayer';

export type Column<Row> = {
  /**
   * Also the React key of the column and the caption beside the value in the narrow layout, so it
   * must be unique within a table.
   */
  title: string;
  cell: (row: Row) => ReactNode;
  /** Figures and dates stand at the right, digit under digit. */
  figures?: boolean;
};

type TableProps<Row> = {
  /** Names the table for screen readers. */
  label: string;
  /** The person or thing first, its state last: on narrow screens these two make the head of a row. */
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  /**
   * Must be unique and stay with its row, since React matches rows by it when they are reordered.
   */
  rowKey: (row: Row) => string;
  /** Makes rows pressable; `name` tells screen readers what opens. */
  open?: { name: (row: Row) => string; href?: (row: Row) => string; onClick?: (row: Row) => void };
};

/**
 * Places a cell in the narrow two-column grid. With four columns `last` is 3: cell 0 stays top
 * left, cell 3 moves up to the top right, and cells 1 and 2 each fill a line below, captioned from
 * `data-title`. The first test comes first so that a lone column, where 0 is also the last index,
 * keeps its plain place.
 */
const cellPlace = (index: number, last: number) => {
  if (index === 0) return '';
  if (index === last) return '@max-2xl:col-start-2 @max-2xl:row-start-1 @max-2xl:justify-self-end';
  return '@max-2xl:col-span-2 @max-2xl:flex @max-2xl:items-baseline @max-2xl:justify-between @max-2xl:gap-4 @max-2xl:before:text-ink-sub @max-2xl:before:text-caption @max-2xl:before:content-[attr(data-title)]';
};

/**
 * The press layer spans the row because the `tr` is `relative` and the first `td` is not; making
 * that cell `relative` would shrink the layer to it. The class list passed to the layer replaces
 * the layer's own, so it has to repeat `absolute inset-0`.
 */
export function Table<Row>({ label, columns, rows, rowKey, open }: TableProps<Row>) {
  const last = columns.length - 1;
  return (
    <div className="@container overflow-hidden rounded-2xl border border-line bg-card text-ink shadow-card [--ground:var(--card)]">
      <table aria-label={label} className="w-full text-left text-row @max-2xl:block">
        <thead className="bg-surface-alt text-caption text-ink-sub @max-2xl:sr-only">
          <tr>
            {columns.map(({ title, figures }) => (
              <th
                key={title}
                scope="col"
                className={`h-10 px-5 font-semibold ${figures ? 'text-right' : ''}`}
              >
                {title}
              </th>
            ))}
          </tr>
        </thead>
        <tbody className="divide-y divide-line @max-2xl:block">
          {rows.map((row) => (
            <tr
              key={rowKey(row)}
              className="relative h-14 transition-colors duration-150 hover:bg-surface-hover @max-2xl:grid @max-2xl:h-auto @max-2xl:grid-cols-[minmax(0,1fr)_auto] @max-2xl:items-center @max-2xl:gap-x-3 @max-2xl:gap-y-1.5 @max-2xl:p-4"
            >
              {columns.map(({ title, cell, figures }, index) => (
                <td
                  key={title}
                  data-title={title}
                  className={`px-5 @max-2xl:min-w-0 @max-2xl:px-0 ${figures ? 'text-right tabular-nums' : index ? 'text-ink-sub @max-2xl:text-ink' : ''} ${cellPlace(index, last)}`}
                >
                  {index === 0 && open && (
                    <PressLayer
                      className="-outline-offset-2 absolute inset-0"
                      aria-label={open.name(row)}
                      href={open.href?.(row)}
                      onClick={open.onClick && (() => open.onClick?.(row))}
                    />
                  )}
                  {cell(row)}
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
