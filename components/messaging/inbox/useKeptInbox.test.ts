import { renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { useKeptInbox } from './useKeptInbox';

const line = vi.hoisted(() => ({ isThere: true }));
vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => line.isThere }));

const KEY = '@keldo_cached_chats_ada';
const entry = (id: string): InboxEntry => ({
  ...{ id, kind: 'application', otherUid: 'pruva', name: 'Pruva', title: 'Kaptan', words: 'Kaptan' },
  ...{ lastMessageTime: { seconds: 5, nanoseconds: 0 }, unread: false, isArchived: false },
});
const open = (merged?: InboxEntry[]) =>
  renderHook(({ merged }) => useKeptInbox(KEY, merged), { initialProps: { merged } });

beforeEach(() => {
  line.isThere = true;
  localStorage.clear();
});

test('the last visit shows at once, until the sources have answered', () => {
  expect(open().result.current).toEqual({ entries: [], isLoading: true });
  open([entry('a')]);
  const { result, rerender } = open();
  expect(result.current).toEqual({ entries: [entry('a')], isLoading: false });
  rerender({ merged: [entry('b')] });
  expect(result.current.entries).toEqual([entry('b')]);
});

test('an empty answer counts only with a connection', async () => {
  open([entry('a')]);
  line.isThere = false;
  const { result, rerender } = open([]);
  await new Promise((done) => setTimeout(done, 20));
  expect(result.current.entries).toEqual([entry('a')]);
  line.isThere = true;
  rerender({ merged: [] });
  await waitFor(() => expect(result.current.entries).toEqual([]));
  expect(localStorage.getItem(KEY)).toBe('[]');
});

test.each(['{', '{"a":1}', '[{"id":"a","companyName":"Pruva"}]'])(
  '%s was not kept by this inbox',
  (stored) => {
    localStorage.setItem(KEY, stored);
    expect(open().result.current).toEqual({ entries: [], isLoading: true });
  },
);
