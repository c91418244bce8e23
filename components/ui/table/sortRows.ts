/*
 * Sorts a fresh array and leaves the caller's rows untouched. `sortValue` runs once per row before
 * the sort, so the comparator works on values already at hand.
 */
import { yerelKod } from '@/i18n/yerelKod';

export type SortValue = string | number | null | undefined;

const isMissing = (value: SortValue) => value === undefined || value === null || value === '';

/** Text in the order of the page's language; what is missing stands last either way. */
export function sortRows<Row>(
  rows: readonly Row[],
  sortValue: (row: Row) => SortValue,
  descending = false,
): readonly Row[] {
  const { compare } = new Intl.Collator(yerelKod(), { numeric: true });
  const direction = descending ? -1 : 1;
  return rows
    .map((row) => ({ row, value: sortValue(row) }))
    .sort((a, b) => {
      // Settled before `direction` comes in, so gaps stay last when descending too: missing
      // against 5 gives 1 - 0 = 1, and two gaps give 0 and keep their order.
      if (isMissing(a.value) || isMissing(b.value))
        return Number(isMissing(a.value)) - Number(isMissing(b.value));
      if (typeof a.value === 'number' && typeof b.value === 'number') return direction * (a.value - b.value);
      // A number beside a text is compared as text; the collator's numeric option puts "9" before
      // "10".
      return direction * compare(String(a.value), String(b.value));
    })
    .map(({ row }) => row);
}
