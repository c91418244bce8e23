/*
 * Narrows a list of options while one types. Focus stays in the search field: arrow keys move a
 * mark through the found options, `aria-activedescendant` tells screen readers where it is, and
 * Enter chooses it. The query lives here, the choice with the caller.
 */
import { type KeyboardEvent, useId, useState } from 'react';
import { tx } from '@/i18n/tx';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { type Option, OptionList, optionId, useMarkedOption } from './OptionList';
import { SearchField } from './SearchField';

type PickerListProps = {
  label: string;
  options: readonly Option[];
  chosen: readonly string[];
  several?: boolean;
  badge?: string;
  onChoose: (value: string) => void;
};

/** A list that is searched by typing. */
export function PickerList({ options, chosen, onChoose, ...list }: PickerListProps) {
  const id = useId();
  const [query, setQuery] = useState('');
  // `detail` has a default because a missing one would enter the text as the word "undefined" and
  // be found by it.
  const found = options.filter(({ label, detail = '' }) => matchesSearch(`${label} ${detail}`, query));
  // The mark starts at the first chosen value and returns there when the query is emptied.
  const start = chosen[0] ?? '';
  const { marked, mark, moveMark } = useMarkedOption(found, { start, always: true });

  const onKeyDown = (event: KeyboardEvent) => {
    // `moveMark` goes first and reports whether it used the key. During composition, as in
    // Japanese input, Enter only confirms the word and must not choose.
    if (moveMark(event) || event.key !== 'Enter' || event.nativeEvent.isComposing) return;
    // Keeps Enter from submitting a form around the field, even when nothing is marked.
    event.preventDefault();
    if (marked) onChoose(marked.value);
  };

  return (
    <div className="flex min-h-0 flex-1 flex-col">
      <SearchField
        size="sm"
        className="mx-3 mt-3 mb-2 shrink-0"
        value={query}
        onChange={(next) => {
          setQuery(next);
          mark(next ? '' : start);
        }}
        onKeyDown={onKeyDown}
        role="combobox"
        aria-expanded
        aria-controls={id}
        aria-activedescendant={optionId(id, marked)}
      />
      <OptionList id={id} options={found} marked={marked} chosen={chosen} onChoose={onChoose} {...list} />
      {found.length === 0 && (
        <p role="status" className="px-5 pt-2 pb-8 text-center text-sm text-ink-sub">
          {tx('Sonuç bulunamadı')}
        </p>
      )}
    </div>
  );
}
