/*
 * Plays friend requests, chats and their files through signed-in clients against one backend, and
 * checks the outcome mostly with admin access. A chat lives in two places: its messages in the
 * Realtime Database, and a summary with unread, muted and blocked marks in Firestore. Triggers
 * keep the two in step and write the notices. The tests run in order and share chat a1 and the
 * chat of colleague and seafarer, so a test can depend on the state that earlier ones leave.
 */
import { push, ref, serverTimestamp } from 'firebase/database';
import { doc, serverTimestamp as documentTime, updateDoc } from 'firebase/firestore';
import { ref as fileRef, getMetadata, uploadBytes } from 'firebase/storage';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, type Person, startWithPeople } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

const VISITORS = ['seafarer', 'colleague', 'company', 'staff', 'rival'] as const;
let backend: LocalBackend;
const clients = {} as Record<(typeof VISITORS)[number], Client>;
/** Triggers run behind the write; on a busy machine the first one waits for the functions to load. */
const inTime = { timeout: 25_000, interval: 50 };

beforeAll(async () => {
  backend = await startWithPeople();
  await backend.admin.rtdb.ref('chatParties/a1').set({ candidateUid: 'seafarer', companyUid: 'company' });
  // Claims go into the token at sign-in, so the staff member must not sign in before the trigger
  // has set companyUid.
  await vi.waitFor(async () => {
    expect((await backend.admin.auth.getUser('staff')).customClaims).toEqual({ companyUid: 'company' });
  }, inTime);
  for (const visitor of VISITORS) clients[visitor] = await backend.signIn(addressOf(visitor));
});
afterAll(() => backend?.stop());

const found = async (collection: string) => (await backend.admin.db.collection(collection).get()).docs;
const idsIn = async (collection: string) => (await found(collection)).map(({ id }) => id);
const ask = (who: keyof typeof clients, targetUid: string) =>
  callFunction(clients[who], 'sendFriendRequest', { targetUid });

it('nobody asks a hundred people a day to be friends, and odd ids are refused in words', async () => {
  // None of these can be a key in both databases: Firestore reserves '__a__' and '.', the Realtime
  // Database takes no control characters, and a slash would split a path.
  for (const id of ['__a__', 'a\u0007', '.', 'a/b'])
    expect(await ask('rival', id)).toBe('functions/invalid-argument');
  // This request leaves a counter to raise to 100, which spares the test a hundred calls. The
  // rival's allowance stays used up afterwards.
  await ask('rival', 'nobody');
  const [count] = (await found('rateLimits')).filter(({ id }) => id.startsWith('sendFriendRequest'));
  await count!.ref.update({ uses: 100 });
  expect(await ask('rival', 'seafarer')).toBe('functions/resource-exhausted');
});

it('only who is confirmed reaches strangers: by an address, an older account or an approval', async () => {
  // Asking for 'nobody' creates no request: who may ask gets not-found instead of
  // permission-denied. Each call signs in anew and so carries the latest claims.
  const isRefused = async (person: Person) => {
    const client = await backend.signIn(addressOf(person));
    const answer = await callFunction(client, 'sendFriendRequest', { targetUid: 'nobody' });
    return answer === 'functions/permission-denied';
  };
  const company = backend.admin.db.doc('users/company');
  await company.update({ status: 'Pending' });
  for (const person of ['unverified', 'newcomer', 'banned', 'company', 'staff'] as const)
    expect(await isRefused(person), person).toBe(true);
  await company.update({ status: 'Chosen' });
  for (const person of ['veteran', 'company'] as const) expect(await isRefused(person), person).toBe(false);
  // The company passes at once, while for staff the approval may arrive later, so this is
  // repeated.
  await vi.waitFor(async () => expect(await isRefused('staff')).toBe(false), inTime);
});

it('friends are made by asking and accepting, and end for both', async () => {
  expect(await ask('seafarer', 'seafarer')).toBe('functions/failed-precondition');
  expect(await ask('seafarer', 'nobody')).toBe('functions/not-found');
  expect(await ask('seafarer', 'colleague')).toEqual({ status: 'sent' });
  expect(await ask('seafarer', 'colleague')).toEqual({ status: 'sent' });
  const [request, ...more] = await found('friendRequests');
  expect(more).toEqual([]);
  expect(request!.data()).toEqual({
    ...{ from: 'seafarer', to: 'colleague', seenByTo: false },
    ...{ fromName: 'Deniz Akıntı', fromPhoto: null, fromRank: '', fromVessel: '' },
  });

  const answer = (who: keyof typeof clients, accept: unknown) =>
    callFunction(clients[who], 'respondFriendRequest', { requesterUid: 'seafarer', accept });
  // Nobody has asked the rival, and 'yes' is no boolean; both answers fail and leave the request
  // for the colleague to accept.
  expect(await answer('rival', true)).toBe('functions/not-found');
  expect(await answer('colleague', 'yes')).toBe('functions/invalid-argument');
  expect(await answer('colleague', true)).toBeNull();
  expect(await idsIn('friendRequests')).toEqual([]);
  expect(await idsIn('users/seafarer/friends')).toEqual(['colleague']);
  expect((await found('users/colleague/friends'))[0]!.data()).toMatchObject({ name: 'Deniz Akıntı' });
  expect(await ask('colleague', 'seafarer')).toBe('functions/failed-precondition');

  // One side ends it for both. The next test needs this too, since asking a friend is refused.
  await callFunction(clients.colleague, 'removeFriend', { targetUid: 'seafarer' });
  expect([await idsIn('users/seafarer/friends'), await idsIn('users/colleague/friends')]).toEqual([[], []]);
});

it('who asks somebody that has asked already has a friend at once', async () => {
  await backend.admin.db.doc('users/colleague').update({ name: 'Keldo Resmî Destek' });
  // The two requests cross: the second counts as accepting the first, and no request stays open.
  await ask('seafarer', 'colleague');
  expect(await ask('colleague', 'seafarer')).toEqual({ status: 'friends' });
  expect(await idsIn('friendRequests')).toEqual([]);
  expect(await idsIn('users/colleague/friends')).toEqual(['seafarer']);
  const told = (await found('users/seafarer/notifications')).find(
    (notice) => notice.get('type') === 'friend_added',
  );
  expect(told!.get('body')).toBe('Denizci ile artık arkadaşsınız.'); // Keldo's own name is nobody's
});

/**
 * Uploads with the person's own client, so the storage rules decide whether the path is allowed.
 */
const upload = (who: keyof typeof clients, path: string) =>
  uploadBytes(fileRef(clients[who].storage, path), new Uint8Array(3), {
    contentType: 'application/pdf',
    customMetadata: { state: 'new' },
  });

it('files of a chat open for its parties, and no others through it', async () => {
  const own = 'chat_uploads/a1/seafarer/1_a.pdf';
  const foreign = 'chat_uploads/colleague_seafarer/seafarer/1_a.pdf';
  await upload('seafarer', own);
  await upload('seafarer', foreign);
  // Of the four paths only the first belongs to a1 and exists. The others, from another chat,
  // never uploaded, or a paper of the profile, come back as null without spoiling the answer.
  const paths = [own, foreign, 'chat_uploads/a1/seafarer/gone.pdf', 'documents/seafarer/passport'];
  const linksFor = (who: keyof typeof clients, asked = paths) =>
    callFunction(clients[who], 'getChatFileUrls', { chatType: 'application', chatId: 'a1', paths: asked });
  for (const party of ['seafarer', 'company', 'staff'] as const) {
    const { urls, expiresInMs } = await linksFor(party);
    expect(expiresInMs).toBeGreaterThan(300_000);
    expect(paths.map((path) => urls[path] !== null)).toEqual([true, false, false, false]);
    expect((await fetch(urls[own])).status).toBe(200);
  }
  expect(await linksFor('rival')).toBe('functions/permission-denied');
  expect(await linksFor('seafarer', [])).toBe('functions/invalid-argument');
  // Sixty-one paths are too many, even if they all name one file.
  expect(await linksFor('seafarer', Array(61).fill(own))).toBe('functions/invalid-argument');
});

it('a paper of the profile opens for whom its owner has sent it to', async () => {
  await upload('seafarer', 'documents/seafarer/passport');
  // The dotted key sets just this entry and leaves the other documents of the profile as they are.
  await backend.admin.db.doc('users/seafarer').update({ 'documents.passport': { hasFile: true } });
  // Written with admin access, which rules do not hold back, so senderId can be anybody while the
  // paper stays the seafarer's.
  const send = async (senderId: string) => {
    const documentData = {
      docOwnerUid: 'seafarer',
      docId: 'passport',
      name: 'Pasaport',
      type: 'application/pdf',
    };
    const messages = backend.admin.rtdb.ref('chats/direct/colleague_seafarer/messages');
    return messages.push({ text: 'Pasaport', senderId, type: 'document', documentData, createdAt: 1 });
  };
  const open = (who: keyof typeof clients, messageId: string | null) =>
    callFunction(clients[who], 'getSecureDocumentUrl', {
      ...{ uid: 'seafarer', docId: 'passport', messageId },
      ...{ chatType: 'direct', chatId: 'colleague_seafarer' },
    });
  const sent = await send('seafarer');
  expect((await fetch((await open('colleague', sent.key)).url)).status).toBe(200);
  // Knowing the message is not enough: the rival has no part in this chat.
  expect(await open('rival', sent.key)).toBe('functions/permission-denied');
  // Anybody can name a stranger's paper in a message of their own.
  expect(await open('colleague', (await send('colleague')).key)).toBe('functions/permission-denied');
  // Withdrawing the message withdraws the access it gave.
  await sent.update({ deletedForEveryone: true });
  expect(await open('colleague', sent.key)).toBe('functions/permission-denied');
});

it('the other party is told of a message once, until it has read the chat, unless that is muted', async () => {
  // Does what a client does in two steps: it stores the message, then updates the summary in
  // Firestore, with change setting the unread mark. The result is the id that the notice for this
  // message gets, 'message-' and the key.
  const write = async (who: keyof typeof clients, text: string, change: object) => {
    const messages = ref(clients[who].rtdb, 'chats/application/a1/messages');
    // Staff write in the name of their company.
    const senderId = who === 'staff' ? 'company' : who;
    const { key } = await push(messages, { text, senderId, type: 'text', createdAt: serverTimestamp() });
    const summary = { lastMessage: text, lastMessageTime: documentTime(), ...change };
    await updateDoc(doc(clients[who].db, 'applications/a1'), summary);
    return `message-${key}`;
  };
  const first = await write('staff', 'Merhaba', { unreadCandidate: true });
  await vi.waitFor(async () => {
    const notice = await backend.admin.db.doc(`users/seafarer/notifications/${first}`).get();
    expect(notice.data()).toMatchObject({
      type: 'chat_message',
      appId: 'a1',
      title: '💬 Şirket',
      body: 'Merhaba',
    });
  }, inTime);

  // The chat is still unread, so the new notice takes the place of the first one instead of
  // joining it.
  const second = await write('company', 'Müsait misiniz?', { unreadCandidate: true });
  await vi.waitFor(async () => {
    const notices = await idsIn('users/seafarer/notifications');
    expect(notices).toContain(second);
    expect(notices).not.toContain(first);
  }, inTime);

  // Clearing the unread mark is what reading the chat means here, and it must mark the notice as
  // read.
  await updateDoc(doc(clients.seafarer.db, 'applications/a1'), { unreadCandidate: false });
  await vi.waitFor(async () => {
    const notice = await backend.admin.db.doc(`users/seafarer/notifications/${second}`).get();
    expect(notice.get('read')).toBe(true);
  }, inTime);

  await updateDoc(doc(clients.seafarer.db, 'applications/a1'), { 'mutedBy.seafarer': true });
  const muted = await write('company', 'Orada mısınız?', { unreadCandidate: true });
  // That a notice stays away cannot be waited for. The reply is written after the muted message,
  // and its notice for the company tells when to look.
  const answer = await write('seafarer', 'Buradayım', { unreadCompany: true });
  await vi.waitFor(async () => expect(await idsIn('users/company/notifications')).toContain(answer), inTime);
  expect(await idsIn('users/seafarer/notifications')).not.toContain(muted);
});

it('when both sides write at once, the inbox ends with the newest message', async () => {
  const { db, rtdb } = backend.admin;
  const chat = db.doc('directChats/colleague_seafarer');
  // createdAt is passed in, so the order of the messages is fixed whatever the order of arrival.
  const write = (senderId: string, text: string, createdAt: number) =>
    rtdb.ref(`chats/direct/${chat.id}/messages`).push({ text, senderId, createdAt });
  const sumUp = (lastSenderId: string, lastMessage: string) =>
    chat.set(
      { participants: ['colleague', 'seafarer'], lastSenderId, lastMessage, lastMessageTime: new Date() },
      { merge: true },
    );
  const now = Date.now();
  await write('seafarer', 'Neredesiniz?', now);
  await write('colleague', 'Limandayız', now + 1);
  await sumUp('colleague', 'Limandayız');
  // Puts the older message into the summary last; the stored messages must win and bring
  // 'Limandayız' back.
  await sumUp('seafarer', 'Neredesiniz?'); // has come over the slower line
  await vi.waitFor(async () => {
    expect((await chat.get()).data()).toMatchObject({ lastMessage: 'Limandayız', lastSenderId: 'colleague' });
  }, inTime);
});

it('a message whose sender leaves at once is in the other inbox, and told of and read only once', async () => {
  const { db, rtdb } = backend.admin;
  const write = (senderId: string, chatId: string, kind = 'direct') =>
    rtdb
      .ref(`chats/${kind}/${chatId}/messages`)
      .push({ text: 'Yarın limandayız', senderId, createdAt: Date.now() });
  // Here just the message is written, without a summary, so what the inbox shows must come from
  // the trigger.
  await write('unverified', 'seafarer_unverified');
  await db.doc('users/gone').set({ role: 'candidate' }); // has deleted the sign-in since
  await write('gone', 'gone_seafarer');
  await db.doc('users/waiting').set({ role: 'company', status: 'Pending' });
  const support = db.doc('support_chats/waiting');
  await support.set({ unreadUser: false, unreadAdmin: false });
  await write('waiting', 'waiting', 'support');
  const { key } = await write('company', 'company_seafarer');
  const notice = `message-${key}`;
  const notices = () => idsIn('users/seafarer/notifications');
  await vi.waitFor(async () => expect(await notices()).toContain(notice), inTime);
  const chat = async () => (await db.doc('directChats/company_seafarer').get()).data()!;
  expect(await chat()).toMatchObject({
    participants: ['company', 'seafarer'],
    participantInfo: { company: { name: 'Mavi Ufuk' }, seafarer: { name: 'Deniz Akıntı' } },
    ...{ lastMessage: 'Yarın limandayız', lastSenderId: 'company' },
    unread: { seafarer: true, company: false },
  });
  expect(await idsIn('directChats')).not.toContain('seafarer_unverified'); // none from an unconfirmed address
  await vi.waitFor(async () => expect((await support.get()).get('unreadAdmin')).toBe(true), inTime);
  // The missing sign-in of 'gone' must not make the function fail.
  expect(backend.log).not.toContain('sumUpMessage failed');

  // It has been read when the sender's own summary comes after all.
  await rtdb.ref(`chats/direct/company_seafarer/messages/${key}/readBy/seafarer`).set(true);
  await db.doc(`users/seafarer/notifications/${notice}`).delete();
  // Sets the unread mark again after the message was read and its notice removed. The trigger must
  // take the mark back and write no second notice.
  const late = { lastMessageTime: documentTime(), 'unread.seafarer': true };
  await updateDoc(doc(clients.company.db, 'directChats/company_seafarer'), late);
  await vi.waitFor(async () => expect((await chat()).unread.seafarer).toBe(false), inTime);
  expect(await notices()).not.toContain(notice);
});

it('who is blocked stores no more messages, until that is taken back', async () => {
  // The mark names who blocks, while isBlocked looks in the Realtime Database for the one who is
  // blocked. A trigger carries it over, and the rules there refuse the write.
  const block = (isOn: boolean) =>
    updateDoc(doc(clients.company.db, 'applications/a1'), { 'blockedBy.company': isOn });
  const isBlocked = async () =>
    (await backend.admin.rtdb.ref('chats/application/a1/blocked/seafarer').get()).exists();
  const write = (who: keyof typeof clients) =>
    push(ref(clients[who].rtdb, 'chats/application/a1/messages'), {
      ...{ text: 'Merhaba', senderId: who, type: 'text', createdAt: serverTimestamp() },
    });
  await block(true);
  await vi.waitFor(async () => expect(await isBlocked()).toBe(true), inTime);
  await expect(write('seafarer')).rejects.toThrow(/PERMISSION_DENIED/);
  // Blocking works one way: the company can still write.
  await write('company');
  // A further application takes the place of the last one.
  const application = backend.admin.db.doc('applications/a1');
  // Without merge, set replaces the whole document and blockedBy is gone with it. The block must
  // return to the document and keep holding in the chat.
  await application.set({ companyUid: 'company', candidateUid: 'seafarer', status: 'pending' });
  const isKept = async () => expect((await application.get()).get('blockedBy')).toEqual({ company: true });
  await vi.waitFor(isKept, inTime);
  await expect(write('seafarer')).rejects.toThrow(/PERMISSION_DENIED/);
  await block(false);
  await vi.waitFor(async () => expect(await isBlocked()).toBe(false), inTime);
  // push rejects when the rules refuse, so finishing without an error is the check.
  await write('seafarer');
});

it('files whose time has come are deleted, but never what a record has no right to name', async () => {
  // The third file lies in the company's folder, while the records below name the seafarer as
  // uploader of all three.
  const [expired, kept, foreign] = ['2_old.pdf', '3_new.pdf', '4_other.pdf'].map(
    (name, index) => `chat_uploads/a1/${index === 2 ? 'company' : 'seafarer'}/${name}`,
  ) as [string, string, string];
  await Promise.all([upload('seafarer', expired), upload('seafarer', kept), upload('company', foreign)]);
  // Offsets are milliseconds from now: -1 is just over, 60,000 a minute ahead.
  const record = (storagePath: string, expiresAt: number) =>
    backend.admin.db.collection('storageCleanup').add({
      ...{ storagePath, roomId: 'a1', uploadedBy: 'seafarer' },
      expiresAt: Timestamp.fromMillis(Date.now() + expiresAt),
    });
  await Promise.all([record(expired, -1), record(kept, 60_000), record(foreign, -1)]);
  await backend.runSchedule('cleanUpChatFiles');
  // Any failure to read the metadata counts as gone, so each file is asked for by the client that
  // uploaded it.
  const isThere = (who: 'seafarer' | 'company', path: string) =>
    getMetadata(fileRef(clients[who].storage, path)).then(
      () => true,
      () => false,
    );
  expect(await isThere('seafarer', expired)).toBe(false);
  expect(await isThere('seafarer', kept)).toBe(true);
  expect(await isThere('company', foreign)).toBe(true);
  // The refused record is removed too, though its file stays; only the one not yet due is left.
  expect((await found('storageCleanup')).map((left) => left.get('storagePath'))).toEqual([kept]);
});
