// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import type { LoadStatus } from '@/utils/loading';
import { useKeptInbox } from './useKeptInbox';

/**
 * The tests store under this key directly, and the hook must read the same one.
 */
const KEY = '@keldo_cached_chats_ada';
const entry = (id: string): InboxEntry => ({
  ...{ id, kind: 'application', otherUid: 'pruva', name: 'Pruva', title: 'Kaptan', words: 'Kaptan' },
  ...{ lastMessageTime: { seconds: 5, nanoseconds: 0 }, unread: false, isArchived: false },
});
type Told = { known?: InboxEntry[]; statuses: LoadStatus[] };
const open = (told: Told) =>
  renderHook(
    ({ known = NOTHING, statuses }: Told) =>
      useKeptInbox(
        KEY,
        known,
        statuses.map((status) => ({ status })),
      ),
    { initialProps: told },
  );
/**
 * One shared array, so that `known` keeps its identity between renders. A new empty array as the
 * default would run the hook's memo and effect again on each render.
 */
const NOTHING: InboxEntry[] = [];
const WAITING: Told = { statuses: ['loading', 'loading'] };
const idsOf = ({ result }: ReturnType<typeof open>) => result.current.items.map(({ id }) => id);

beforeEach(() => localStorage.clear());

test('what was there last stays until all sources have answered, and when one fails', () => {
  expect(open(WAITING).result.current).toMatchObject({ items: [], status: 'loading' });
  // With both sources ready the effect stores a and b, which the next inbox then finds.
  open({ known: [entry('a'), entry('b')], statuses: ['ready', 'ready'] }).unmount();
  const inbox = open(WAITING);
  expect(idsOf(inbox)).toEqual(['a', 'b']);
  // One failure keeps the list from being whole, so a and b still stand behind the fresh c.
  inbox.rerender({ known: [entry('c')], statuses: ['ready', 'failed'] });
  expect(idsOf(inbox)).toEqual(['c', 'a', 'b']);
  expect(inbox.result.current.status).toBe('failed');
  // A partial list is not stored: c is missing here.
  expect(idsOf(open(WAITING))).toEqual(['a', 'b']);
  // Without `known` the list is empty, and now that both sources are ready this emptiness is the
  // truth and replaces what was stored.
  inbox.rerender({ statuses: ['ready', 'ready'] });
  expect(idsOf(inbox)).toEqual([]);
  expect(idsOf(open(WAITING))).toEqual([]);
});

// Broken JSON, an object in place of a list, and a list whose entry has other fields: each reads
// as nothing kept.
test.each(['{', '{"a":1}', '[{"id":"a","companyName":"Pruva"}]'])(
  '%s was not kept by this inbox',
  (stored) => {
    localStorage.setItem(KEY, stored);
    expect(idsOf(open(WAITING))).toEqual([]);
  },
);
