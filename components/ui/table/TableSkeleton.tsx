/*
 * Fills the table body with grey blocks while it loads. It shares `ROW` and `cellPlace` with the
 * real rows, so both follow the same grid and the same card layout.
 */
import type { Column } from './columns';
import { BOX_PLACE, cellPlace, ROW } from './rowLook';

/**
 * With `never` as the row type, columns of whatever row type fit, since nothing here calls `cell`
 * or `sortBy`. `hasMenus` draws no block; it only moves the last cell to where a crowded card has
 * it.
 */
type TableSkeletonProps = { columns: readonly Column<never>[]; hasBoxes: boolean; hasMenus: boolean };

/**
 * A fixed count, whatever number of rows arrives later.
 */
const ROWS = 6;

/** Rows on their way, with the measures of those that come. */
export const TableSkeleton = ({ columns, hasBoxes, hasMenus }: TableSkeletonProps) =>
  Array.from({ length: ROWS }, (_, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
    <tr key={row} className={`${ROW} pointer-events-none`}>
      {hasBoxes && (
        <td className={BOX_PLACE}>
          <div className="shimmer size-5" />
        </td>
      )}
      {columns.map(({ title, figures }, index) => (
        <td
          key={title}
          data-title={title}
          className={`min-w-0 ${cellPlace(index, columns.length, hasBoxes || hasMenus)}`}
        >
          {index === 0 ? (
            <div className="flex items-center gap-3">
              <div className="shimmer size-9 shrink-0 rounded-full!" />
              <div className="flex-1 space-y-2">
                <div className="shimmer h-3.5 w-3/5" />
                <div className="shimmer h-3 w-2/5" />
              </div>
            </div>
          ) : (
            <div className={`shimmer h-4 w-20 max-w-full ${figures ? 'ml-auto' : ''}`} />
          )}
        </td>
      ))}
    </tr>
  ));
