import { goOffline, goOnline } from 'firebase/database';
import { getMetadata, ref } from 'firebase/storage';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { ChatRoom, ChatRoomOptions } from '@/services/messaging/ChatRoom';
import type { ReceivedMessage } from '@/services/messaging/chatMessage';
import type { Client, LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

const here = vi.hoisted(() => ({ isConnected: true }) as { client: Client; isConnected: boolean });
for (const product of ['auth', 'db', 'rtdb', 'storage'] as const)
  vi.doMock(`@/services/backend/${product}`, () => ({
    get [product]() {
      return here.client[product];
    },
  }));
vi.doMock('@/services/backend/connection', () => ({
  isConnected: () => here.isConnected,
  checkConnection: async () => here.isConnected,
  subscribeConnection: () => () => {},
}));

/** What the device keeps when a page is closed. */
const device = new Map<string, string>();
let room = Number.POSITIVE_INFINITY;
const localStorage = new Proxy(
  {
    getItem: (key: string) => device.get(key) ?? null,
    removeItem: (key: string) => device.delete(key),
    setItem(key: string, text: string) {
      const others = [...device].filter(([other]) => other !== key);
      if (others.reduce((sum, [, { length }]) => sum + length, text.length) > room) throw new Error('full');
      device.set(key, text);
    },
  },
  {
    ownKeys: () => [...device.keys()],
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  },
);
vi.stubGlobal('localStorage', localStorage);
vi.stubGlobal('navigator', {}); // one process plays several pages: what a closed one had locked would stay so

let backend: LocalBackend;
const open: ChatRoom[] = [];
const CHAT = 'colleague_seafarer';

beforeAll(async () => {
  backend = await startWithPeople();
  await backend.admin.rtdb.ref('chatParties/a1').set({ candidateUid: 'seafarer', companyUid: 'company' });
});
beforeEach(async () => {
  device.clear();
  room = Number.POSITIVE_INFINITY;
  here.isConnected = true;
  await backend.admin.rtdb.ref('chats').remove();
  await backend.admin.db.doc(`directChats/${CHAT}`).delete();
});
afterEach(() => {
  for (const chat of open.splice(0)) chat.close();
});
afterAll(() => backend?.stop());

/** A new page of the same device. */
async function visit(who: 'seafarer' | 'colleague' = 'seafarer') {
  vi.resetModules();
  here.client = await backend.signIn(addressOf(who));
  const { ChatRoom } = await import('@/services/messaging/ChatRoom');
  const { MESSAGE_PREVIEWS } = await import('@/utils/messaging/messagePreview');
  const { threadOf } = await import('@/services/messaging/chatThread');
  const { flushPendingMessages } = await import('@/services/messaging/flushPendingMessages');
  const me = { uid: who, name: 'Deniz Akıntı', side: 'candidate', uploaderUid: who } as const;
  const enter = (id: string, options?: Partial<ChatRoomOptions>) => {
    const chat = new ChatRoom(threadOf(id), me, { preview: MESSAGE_PREVIEWS.full, ...options });
    open.push(chat);
    return chat;
  };
  return { enter, flush: flushPendingMessages };
}
const textsOf = (chat: ChatRoom) => chat.getState().messages.map(({ text }) => text);
const stored = async (path: string) => {
  const messages: ReceivedMessage[] = [];
  (await backend.admin.rtdb.ref(`chats/${path}/messages`).orderByChild('createdAt').get()).forEach(
    (child) => {
      messages.push({ ...child.val(), id: child.key });
    },
  );
  return messages;
};
const summary = async () => (await backend.admin.db.doc(`directChats/${CHAT}`).get()).data();
const soon = { timeout: 10_000, interval: 20 };

test('what is written without a connection arrives once and in order, also from the next page', async () => {
  here.isConnected = false;
  const first = await visit();
  const chat = first.enter(CHAT);
  const texts = ['Merhaba', 'Orada mısın?', 'Merhaba'];
  for (const text of texts) chat.send({ text }, undefined, { uid: 'colleague', name: 'Poyraz Kumsal' });
  expect(textsOf(chat)).toEqual(texts);
  expect(chat.getState().messages.every(({ pending }) => pending)).toBe(true);
  goOffline(here.client.rtdb);
  chat.close();

  const stranger = await visit('colleague');
  here.isConnected = true;
  await stranger.flush();
  expect(await stored(`direct/${CHAT}`)).toEqual([]);

  const next = await visit();
  await Promise.all([next.flush(), next.flush()]);
  await next.flush();
  expect((await stored(`direct/${CHAT}`)).map(({ text }) => text)).toEqual(texts);
  await vi.waitFor(async () => {
    expect(await summary()).toMatchObject({
      ...{ participants: ['colleague', 'seafarer'], lastMessage: 'Merhaba', lastSenderId: 'seafarer' },
      ...{
        unread: { colleague: true, seafarer: false },
        participantInfo: { colleague: { name: 'Poyraz Kumsal' } },
      },
    });
  }, soon);
  await vi.waitFor(() => expect(textsOf(next.enter(CHAT))).toEqual([]), soon);
});

test('who answers before the other one is known leaves name and photo as they stand', async () => {
  const { enter } = await visit();
  const card = { uid: 'colleague', name: 'Poyraz Kumsal', photoURL: 'https://keldo.example/poyraz.jpg' };
  const chat = { participants: CHAT.split('_'), participantInfo: { colleague: card } };
  await backend.admin.db.doc(`directChats/${CHAT}`).set(chat);
  for (const name of ['', 'Poyraz', 'Arkadaş'])
    enter(CHAT).send({ text: name }, undefined, { uid: 'colleague', name });
  await vi.waitFor(async () => expect(await summary()).toMatchObject({ lastMessage: 'Arkadaş' }), soon);
  expect((await summary())!.participantInfo.colleague).toEqual(card);
});

test('a message leaves by itself when the sign-in could not be renewed at first', async () => {
  const { enter } = await visit();
  const chat = enter(CHAT);
  await vi.waitFor(() => expect(chat.getState().isLoading).toBe(false), soon);
  const renewal = vi.spyOn(here.client.auth.currentUser!, 'getIdTokenResult');
  renewal.mockRejectedValueOnce(new Error('network'));
  chat.send({ text: 'Uyandım' });
  await vi.waitFor(async () => expect(await stored(`direct/${CHAT}`)).toHaveLength(1), soon);
});

test('a page that closes between a message and its answer does not send it twice', async () => {
  const first = await visit();
  const chat = first.enter(CHAT);
  chat.send({ text: 'Bir kez' });
  const kept = [...device]; // as it stands while the message is on its way
  await vi.waitFor(async () => expect(await stored(`direct/${CHAT}`)).toHaveLength(1), soon);
  chat.close();
  device.clear();
  for (const [key, text] of kept) device.set(key, text);

  const next = await visit();
  await next.flush();
  expect(await stored(`direct/${CHAT}`)).toHaveLength(1);
  expect(device.get('keldo_pending_chat_queue')).toBe('[]');
});

test('what a dead line has caught leaves with the next page, and does not come again when the line revives', async () => {
  const chat = (await visit()).enter(CHAT);
  const caught = here.client.rtdb;
  goOffline(caught); // which the page has not noticed yet
  chat.send({ text: 'Bir' });
  chat.send({ text: 'İki' });
  await vi.waitFor(() => expect(device.get('keldo_sent_chat_queue')).toContain('Bir'), soon);
  expect(chat.getState().messages).toMatchObject([
    { text: 'Bir', pending: true },
    { text: 'İki', pending: true },
  ]);
  chat.close();

  await (await visit()).flush();
  const texts = async () => (await stored(`direct/${CHAT}`)).map(({ text }) => text);
  expect(await texts()).toEqual(['Bir', 'İki']);
  goOnline(caught);
  await vi.waitFor(() => expect(device.get('keldo_sent_chat_queue')).toBe('[]'), soon);
  await new Promise((passed) => setTimeout(passed, 500));
  expect(await texts()).toEqual(['Bir', 'İki']);
});

test('a message that still waits is taken back before anybody gets it', async () => {
  here.isConnected = false;
  const { enter, flush } = await visit();
  const chat = enter(CHAT);
  for (const text of ['Bir', 'İki', 'Üç']) chat.send({ text });
  const [one, two] = chat.getState().messages;
  await chat.hide(one!.id);
  await chat.deleteForEveryone(two!.id);
  expect(textsOf(chat)).toEqual(['Üç']);
  here.isConnected = true;
  await flush();
  expect((await stored(`direct/${CHAT}`)).map(({ text }) => text)).toEqual(['Üç']);
});

test('an unsent message drives old chats from a full device', async () => {
  const { enter } = await visit();
  const old = (createdAt: number) => JSON.stringify([{ id: 'm', text: 'x'.repeat(400), createdAt }]);
  device.set('@keldo_chat_cache_v1_old', old(1));
  device.set('@keldo_chat_cache_v1_new', old(2));
  room = 1200;
  here.isConnected = false;
  enter(CHAT).send({ text: 'Önemli' });
  expect(device.get('keldo_pending_chat_queue')).toContain('Önemli');
  expect(device.has('@keldo_chat_cache_v1_old')).toBe(false);
});

test('a room reads, marks and goes back without a gap, while new messages come', async () => {
  const { enter } = await visit();
  const { rtdb, db } = backend.admin;
  const path = 'chats/application/a1/messages';
  const write = (index: number) => ({
    text: String(index),
    senderId: 'company',
    // Two share each moment.
    createdAt: 1_000 + Math.floor(index / 2),
  });
  const id = (index: number) => `m${String(index).padStart(4, '0')}`;
  await rtdb.ref(path).set(Object.fromEntries(Array.from({ length: 230 }, (_, at) => [id(at), write(at)])));
  await db.doc('applications/a1').update({ unreadCandidate: true });

  const chat = enter('a1');
  await vi.waitFor(() => expect(chat.getState().messages).toHaveLength(100), soon);
  expect(chat.getState().firstUnread).toEqual({ id: id(130), count: 100 });
  const isRead = async () => (await rtdb.ref(`${path}/${id(229)}/readBy/seafarer`).get()).val();
  expect(await isRead()).toBeNull();
  chat.setFocused(true);
  await vi.waitFor(async () => {
    expect(await isRead()).toBe(true);
    expect((await db.doc('applications/a1').get()).get('unreadCandidate')).toBe(false);
  }, soon);

  await chat.loadOlder();
  await rtdb.ref(`${path}/${id(230)}`).set(write(230));
  await vi.waitFor(() => expect(textsOf(chat).at(-1)).toBe('230'), soon);
  while (chat.getState().hasOlder) await chat.loadOlder();
  expect(textsOf(chat)).toEqual(Array.from({ length: 231 }, (_, at) => String(at)));

  await chat.react(id(3), '👍');
  expect(chat.getState().messages[3]!.reactions).toEqual({ '👍': { seafarer: true } });
  await chat.hide(id(3));
  expect(textsOf(chat)[3]).toBe('4');
  await chat.deleteForEveryone(id(5));
  expect((await stored('application/a1'))[5]!.deletedForEveryone).toBeUndefined();
});

test("a new application's chat opens a moment after it; one of strangers, or of nobody, is missing", async () => {
  const { enter } = await visit();
  const { rtdb, db } = backend.admin;
  const application = { candidateUid: 'seafarer', companyUid: 'company' };
  await db.doc('applications/new').set(application);
  const parties = rtdb.ref('chatParties/new');
  await vi.waitFor(async () => expect((await parties.get()).exists()).toBe(true), soon);
  await parties.remove(); // as if the backend had not got there yet
  const chat = enter('new');
  await vi.waitFor(() => expect(chat.getState().summary).toMatchObject(application), soon);
  expect(chat.getState()).toMatchObject({ isLoading: true, isMissing: false });
  await parties.set(application);
  await vi.waitFor(() => expect(chat.getState().isLoading).toBe(false), soon);

  await db.doc('applications/foreign').set({ candidateUid: 'colleague', companyUid: 'company' });
  for (const id of ['foreign', 'nobody', 'colleague_company', 'support_colleague']) {
    const closed = enter(id);
    await vi.waitFor(() => expect(closed.getState().isMissing, id).toBe(true), soon);
  }
});

test('who writes is seen for a while, and muting is taken back', async () => {
  const { enter } = await visit();
  const chat = enter('a1');
  const typing = backend.admin.rtdb.ref('typing/application_a1');
  await typing.child('company').set({ isTyping: true, updatedAt: Date.now() });
  await vi.waitFor(() => expect(chat.getState().isOtherTyping).toBe(true), soon);
  await typing.child('company').remove();
  await vi.waitFor(() => expect(chat.getState().isOtherTyping).toBe(false), soon);
  chat.type('M');
  await vi.waitFor(async () => expect((await typing.child('seafarer').get()).exists()).toBe(true), soon);
  expect(chat.getState().isOtherTyping).toBe(false);
  chat.send({ text: 'Merhaba' });
  await vi.waitFor(async () => expect((await typing.get()).exists()).toBe(false), soon);

  const isMuted = () => chat.getState().summary?.mutedBy?.seafarer;
  await chat.flip('mutedBy');
  await vi.waitFor(() => expect(isMuted()).toBe(true), soon);
  await chat.flip('mutedBy');
  await vi.waitFor(() => expect(isMuted()).toBe(false), soon);
});

test('a file of a chat is stored for 90 days under a safe name', async () => {
  await visit();
  const { ekYukle } = await import('@/services/messaging/ekYukle');
  const progress: number[] = [];
  const report = (percent: number) => void progress.push(percent);
  const name = `${'x'.repeat(100)} Gemi adamı  cüzdanı.pdf`;
  const upload = () =>
    ekYukle({ chatId: 'a1' }, 'seafarer', new Uint8Array(2000), name, 'application/pdf', report);
  const [file, again] = await Promise.all([upload(), upload()]);
  expect(file).toMatchObject({ name, type: 'application/pdf' });
  expect(file.path).toMatch(/^chat_uploads\/a1\/seafarer\/\d+_x+_Gemi_adam_c_zdan_\.pdf$/);
  expect(file.path.replace(/.*?\d+_/, '')).toHaveLength(100);
  expect(again.path).not.toBe(file.path);
  expect(progress.at(-1)).toBe(100);
  const { customMetadata } = await getMetadata(ref(here.client.storage, file.path));
  const days = (Date.parse(customMetadata!.expiresAt!) - Date.now()) / 86_400_000;
  expect(Math.round(days)).toBe(90);
  await vi.waitFor(async () => {
    const { docs } = await backend.admin.db.collection('storageCleanup').get();
    expect(docs.filter((record) => record.get('storagePath') === file.path)).toHaveLength(1);
  }, soon);
});
