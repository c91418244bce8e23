/*
 * Joins a search box to a list of options, so that the keyboard works both while the focus stays
 * in the input. The parent owns the query and hands in the options found for it; nothing is
 * filtered here. Both halves share the marked option: keys in the box can move it,
 * `aria-activedescendant` names it, and Enter passes its value to `onChoose`.
 */
import { type KeyboardEvent, useId } from 'react';
import { tx } from '@/i18n/tx';
import { type Option, OptionList, optionId, useMarkedOption } from './OptionList';
import { SearchField } from './SearchField';

export type SearchedListProps = {
  label: string;
  query: string;
  onQuery: (query: string) => void;
  /** What the query finds. */
  options: readonly Option[];
  chosen: readonly string[];
  /** Marked at first when nothing is chosen. */
  suggested?: string;
  badge?: string;
  placeholder?: string;
  /** In place of the options when the query finds none. */
  empty?: string;
  onChoose: (value: string) => void;
};

/** A search field that works the list beneath it. */
export function SearchedList({
  query,
  onQuery,
  options,
  chosen,
  suggested = '',
  placeholder,
  empty = tx('Sonuç bulunamadı'),
  onChoose,
  ...list
}: SearchedListProps) {
  const id = useId();
  // With `||` an empty string as first choice also falls back to `suggested`.
  const start = chosen[0] || suggested;
  const { marked, mark, moveMark } = useMarkedOption(options, { start, always: true });

  const onKeyDown = (event: KeyboardEvent) => {
    // Enter during composition belongs to the input method, which uses it to accept its text, so
    // it must not choose an option.
    if (moveMark(event) || event.key !== 'Enter' || event.nativeEvent.isComposing) return;
    // Keeps Enter from submitting a surrounding form, even when no option is marked.
    event.preventDefault();
    if (marked) onChoose(marked.value);
  };

  return (
    <div className="flex min-h-0 flex-1 flex-col">
      <SearchField
        size="sm"
        className="mx-(--inset,12px) mt-3 mb-2 shrink-0"
        placeholder={placeholder}
        value={query}
        onChange={(next) => {
          onQuery(next);
          mark(next ? '' : start);
        }}
        onKeyDown={onKeyDown}
        role="combobox"
        aria-expanded
        aria-controls={id}
        aria-activedescendant={optionId(id, marked)}
      />
      <OptionList id={id} options={options} marked={marked} chosen={chosen} onChoose={onChoose} {...list} />
      {options.length === 0 && (
        <p role="status" className="px-5 pt-2 pb-8 text-center text-sm text-ink-sub">
          {empty}
        </p>
      )}
    </div>
  );
}
