import { useEffect, useMemo } from 'react';
import { type InboxEntry, newestFirst } from '@/services/messaging/inbox/inboxEntry';
import { keepInbox, readKeptInbox } from '@/services/messaging/inbox/keptInbox';
import { joinLists, type LoadedList } from '@/utils/loading';

export type Inbox = LoadedList<InboxEntry> & {
  /** Somebody's row has come into view: only then their picture is asked for. */
  meet: (uid: string) => void;
};

/**
 * An inbox's conversations; `known` is what its sources have told. Until the backend has answered for all of them, and
 * after a failure, what this device showed last stands in for the rest.
 */
export function useKeptInbox(
  key: string,
  known: readonly InboxEntry[],
  sources: readonly Omit<LoadedList<unknown>, 'items'>[],
): LoadedList<InboxEntry> {
  const state = joinLists(sources);
  const isWhole = state.status === 'ready';
  useEffect(() => {
    if (isWhole) keepInbox(key, known);
  }, [key, known, isWhole]);
  const kept = useMemo(() => (isWhole ? [] : readKeptInbox(key)), [key, isWhole]);
  // On a device that has shown none yet, the first source to answer would pass for the whole inbox, and then grow.
  const isPart = state.status === 'loading' && kept.length === 0;
  const items = useMemo(() => {
    if (isPart) return [];
    const ids = new Set(known.map(({ id }) => id));
    const others = kept.filter(({ id }) => !ids.has(id));
    return others.length ? newestFirst([...known, ...others]) : known;
  }, [known, kept, isPart]);
  return { ...state, items };
}
