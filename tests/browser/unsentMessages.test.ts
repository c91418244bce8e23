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

/** In the order in which they have arrived. */
async function textsIn(chatId: string) {
  const stored: string[] = [];
  (await admin().rtdb.ref(`chats/direct/${chatId}/messages`).orderByChild('createdAt').get()).forEach(
    (message) => {
      stored.push(message.val().text);
    },
  );
  return stored;
}

test('what an earlier visit could not send leaves once from whatever page is open, also from two', async () => {
  const { page, uid } = await openAs({ name: 'Deniz Roda' }, '/jobs');
  const chatId = [uid, 'zeynep'].sort().join('_');
  const queue = ['bir', 'iki', 'üç'].map((text) => unsent(uid, chatId, text));
  await page.evaluate((entries) => {
    localStorage.keldo_pending_chat_queue = JSON.stringify(entries);
  }, queue);
  const second = await page.context().newPage();
  await Promise.all([page.reload(), second.goto(page.url())]);

  const texts = () => textsIn(chatId);
  await expect.poll(texts, { timeout: 30_000 }).toHaveLength(3);
  await expect
    .poll(async () => (await admin().db.doc(`directChats/${chatId}`).get()).data())
    .toMatchObject({ lastMessage: 'üç', participants: chatId.split('_'), unread: { zeynep: true } });
  await expect.poll(() => page.evaluate(() => localStorage.keldo_pending_chat_queue)).toBe('[]');
  expect(await texts()).toEqual(['bir', 'iki', 'üç']);
});

test('what two tabs send on a slow line arrives in the order in which it was written', async () => {
  const { page, uid } = await openAs({ name: 'Deniz Roda' }, '/jobs');
  const chatId = [uid, 'zeynep'].sort().join('_');
  const participants = chatId.split('_');
  await admin().db.doc(`directChats/${chatId}`).set({ participants, participantInfo: {} });
  await page.context().routeWebSocket(/^ws:\/\/127\.0\.0\.1/, (socket) => {
    const backend = socket.connectToServer();
    socket.onMessage((message) => {
      if (message.includes('"bir"')) setTimeout(() => backend.send(message), 2000);
      else backend.send(message);
    });
  });
  const second = await page.context().newPage();
  for (const tab of [page, second]) await tab.goto(new URL(`/chat/${chatId}`, page.url()).href);
  const write = async (tab: typeof page, text: string) => {
    const field = tab.getByPlaceholder('Mesaj yazın...');
    await field.fill(text);
    await field.press('Enter');
  };
  await write(second, 'sıfır'); // from then on it no longer takes up what an earlier visit has left
  await expect.poll(() => textsIn(chatId)).toHaveLength(1);
  await write(page, 'bir');
  await write(second, 'iki');
  await expect.poll(() => textsIn(chatId)).toHaveLength(3);
  expect(await textsIn(chatId)).toEqual(['sıfır', 'bir', 'iki']);
});
