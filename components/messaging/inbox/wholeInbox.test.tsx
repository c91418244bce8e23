/*
 * Runs the company inbox against a local backend that holds more chats than it loads at first. It
 * checks that old unread chats lead the list, that a chat stays live after being read, and that
 * loading further pages reaches the rest. The steps build on one another, because they change the
 * same chat0.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { useCompanyInbox } from './useCompanyInbox';

let backend: LocalBackend | undefined;
let page: Awaited<ReturnType<typeof openPage>>;
const CHATS = 210;

beforeAll(async () => {
  backend = await startWithPeople();
  const { db } = backend.admin;
  const batch = db.batch();
  for (let i = 0; i < CHATS; i++) {
    // One second apart, so number 0 is the oldest of its kind and, as the only unread one, would
    // be missed by a query for the newest alone.
    const time = Timestamp.fromMillis(1e12 + i * 1000);
    batch.set(db.doc(`applications/chat${i}`), {
      ...{ companyUid: 'company', candidateUid: `s${i}`, candidateName: `Denizci ${i}` },
      ...{ lastMessage: 'Merhaba', lastMessageTime: time, unreadCompany: i === 0 },
    });
    batch.set(db.doc(`directChats/company_d${i}`), {
      ...{ participants: ['company', `d${i}`], lastMessage: 'Selam', lastMessageTime: time, updatedAt: time },
      unread: { company: i === 0 },
    });
  }
  await batch.commit();
  page = await openPage(backend);
}, 30_000);
afterAll(() => backend?.stop());

test('all chats of a company can be reached, however many there are', async () => {
  await page.signIn('company');
  const { result } = renderHook(() => useCompanyInbox('company'), {
    wrapper: ({ children }) => page.wrap(children),
  });
  const soon = { timeout: 10_000 };
  await waitFor(() => expect(result.current.status).toBe('ready'), soon);
  const firstTwo = () => result.current.items.slice(0, 2).map(({ id }) => id);
  const unread = ['chat0', 'company_d0'];
  // Sorted because both carry the same time, which leaves their order between themselves open.
  expect(firstTwo().sort()).toEqual(unread); // however old they are
  // Of 420 chats fewer than 210 are there, so pages remain for the last step.
  expect(result.current.items.length).toBeLessThan(CHATS);
  // Read by now, it keeps its place among the others, and what becomes of it is seen.
  const { db } = backend!.admin;
  await db.doc('applications/chat0').update({ unreadCompany: false });
  const chat = () => result.current.items.find(({ id }) => id === 'chat0');
  await waitFor(() => expect(chat()?.unread).toBe(false), soon);
  await db.doc('applications/chat0').update({ archived: true });
  await waitFor(() => expect(chat()?.isArchived).toBe(true), soon);
  // Unread again, the archived chat must return to the top two.
  await db.doc('applications/chat0').update({ unreadCompany: true });
  await waitFor(() => expect(firstTwo().sort()).toEqual(unread), soon);
  // Each failed attempt is repeated, so this works as a loop: it asks for a page when the last one
  // is ready, and ends when `more` is gone.
  await waitFor(() => {
    const { more } = result.current;
    if (more?.status === 'ready') act(() => more.load());
    expect(more).toBeUndefined();
  }, soon);
  const names = result.current.items.map(({ id }) => id);
  // The set counts an id once, so doubles cannot make up for missing chats. Others besides the 2 ×
  // 210 may be there.
  expect(new Set(names).size).toBeGreaterThanOrEqual(2 * CHATS);
});
