import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const unsent = (uid: string, chatId: string, text: string) => ({
  ...{
    localId: `local_1_${text}`,
    chatType: 'direct',
    chatId,
    isSupport: false,
    docId: chatId,
    createdAt: 1,
  },
  message: { text, senderId: uid, senderType: 'candidate', type: 'text' },
  firestoreCollection: 'directChats',
  firestoreUpdate: { lastMessage: text, lastSenderId: uid, 'unread.zeynep': true, [`unread.${uid}`]: false },
});

test('what an earlier visit could not send leaves once from whatever page is open, also from two', async () => {
  const { page, uid } = await openAs({ name: 'Deniz Roda' }, '/jobs');
  const chatId = [uid, 'zeynep'].sort().join('_');
  const queue = ['bir', 'iki', 'üç'].map((text) => unsent(uid, chatId, text));
  await page.evaluate((entries) => {
    localStorage.keldo_pending_chat_queue = JSON.stringify(entries);
  }, queue);
  // On a slow line the second page could overtake the first.
  await page.routeWebSocket(/^ws:\/\/127\.0\.0\.1/, (socket) => {
    const backend = socket.connectToServer();
    socket.onMessage((message) => setTimeout(() => backend.send(message), 500));
  });
  const second = await page.context().newPage();
  await Promise.all([page.reload(), second.goto(page.url())]);

  const texts = async () => {
    const stored: string[] = [];
    (await admin().rtdb.ref(`chats/direct/${chatId}/messages`).orderByChild('createdAt').get()).forEach(
      (message) => {
        stored.push(message.val().text);
      },
    );
    return stored;
  };
  await expect.poll(texts, { timeout: 30_000 }).toHaveLength(3);
  await expect
    .poll(async () => (await admin().db.doc(`directChats/${chatId}`).get()).data())
    .toMatchObject({ lastMessage: 'üç', participants: chatId.split('_'), unread: { zeynep: true } });
  await expect.poll(() => page.evaluate(() => localStorage.keldo_pending_chat_queue)).toBe('[]');
  expect(await texts()).toEqual(['bir', 'iki', 'üç']);
});
