/*
 * Holds the search text and passes on just the options that match it.
 */
import { useState } from 'react';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { SearchedList, type SearchedListProps } from './SearchedList';

type PickerListProps = Omit<SearchedListProps, 'query' | 'onQuery'>;

/** A list that is searched by typing. */
export function PickerList({ options, ...list }: PickerListProps) {
  const [query, setQuery] = useState('');
  // `code` is not searched: to be found by it, an option must repeat it in `words`.
  const found = options.filter(({ label, detail, words }) => matchesSearch([label, detail, words], query));
  return <SearchedList {...list} options={found} query={query} onQuery={setQuery} />;
}
