/*
 * Plays one conversation in the small window against a local backend: an empty chat, a sent text,
 * received messages, and a send that fails. Messages live in the Realtime Database and the chat's
 * summary in Firestore, so the test looks at both. The order matters, since the backend is stopped
 * before the last step.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { MiniChatWindow } from './MiniChatWindow';

const CHAT = 'colleague_seafarer';
const me = { uid: 'seafarer', name: 'Deniz Akıntı' };
const other = { uid: 'colleague', name: 'Poyraz Kumsal' };

let backend: LocalBackend | undefined;
let page: Awaited<ReturnType<typeof openPage>>;
beforeAll(async () => {
  backend = await startWithPeople();
  // The window must begin with a chat that does not exist yet, or the invitation to start one
  // would not show.
  await backend.admin.db.doc(`directChats/${CHAT}`).delete();
  page = await openPage(backend);
  await page.signIn('seafarer');
}, 30_000);
afterAll(() => backend?.stop());

test('text goes both ways, what is new counts as read, and what cannot be sent comes back', async () => {
  const { db, rtdb } = backend!.admin;
  // Writes as the other person; fields given in `message` come last and can replace the defaults.
  const say = (message: object) =>
    rtdb
      .ref(`chats/direct/${CHAT}/messages`)
      .push({ senderId: other.uid, createdAt: Date.now(), ...message });
  const summary = async () => (await db.doc(`directChats/${CHAT}`).get()).data();
  const onClose = vi.fn();
  render(page.wrap(<MiniChatWindow me={me} other={other} senderType="candidate" onClose={onClose} />));
  await screen.findByText('Sohbeti başlat 👋', {}, { timeout: 10_000 });
  const field = screen.getByPlaceholderText('Mesaj yaz…');

  // The spaces around the text must be gone from the summary, and Enter must submit the form.
  await userEvent.type(field, '  Selam! {Enter}');
  await waitFor(async () => expect(await summary()).toMatchObject({ lastMessage: 'Selam!' }), {
    timeout: 8000,
  });
  expect(await summary()).toMatchObject({ unread: { colleague: true, seafarer: false } });
  expect(screen.getByText('Selam!')).toBeTruthy();
  expect(field).toHaveProperty('value', '');

  // Set by hand, so that the false expected below can only come from the open window.
  await db.doc(`directChats/${CHAT}`).update({ 'unread.seafarer': true });
  await say({ text: 'gizli', deletedForEveryone: true });
  // The file name is in `text`, yet the bubble must show the label for its kind.
  await say({ text: 'IMG_1.jpg', type: 'image' });
  await screen.findByText('📷 Fotoğraf');
  expect(screen.queryByText('gizli')).toBeNull();
  await waitFor(async () => expect(await summary()).toMatchObject({ unread: { seafarer: false } }));

  await backend!.stop();
  // Keeps `afterAll` from stopping the backend a second time.
  backend = undefined;
  await userEvent.type(field, 'Orada mısın?{Enter}');
  await waitFor(() => expect(field).toHaveProperty('value', 'Orada mısın?'), { timeout: 15_000 });
}, 40_000);
