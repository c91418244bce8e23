/*
 * Tests that deleting an account removes the traces of a person or a company from Firestore, the
 * Realtime Database, Storage and the sign-in accounts, and leaves the data of others usable. The
 * large tests plant records that mention the person, call deleteMyAccount as that person, and then
 * search everything that remains for the uid and the name. They share one backend and use up its
 * people one after another, so their order matters. The tables at the end call refusalOf directly
 * with a fixed time and need no backend data.
 */
import { ref, uploadBytes } from 'firebase/storage';
import { initializeApp } from 'firebase-admin/app';
import type { CollectionReference, DocumentReference } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { type LocalBackend, PASSWORD } from '../tests/support/localBackend';
import { addressOf, functionsAwake, startWithPeople } from '../tests/support/people';
import { CHESS_START_FEN } from '../utils/chess/chessConstants';
import { type RegistrationEnd, refusalOf } from './src/account/deletion/refusalOf';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
beforeAll(async () => {
  // The first app is the one whose files are listed below.
  initializeApp({ projectId: 'demo-keldo', storageBucket: 'demo-keldo.appspot.com' });
  backend = await startWithPeople();
  await functionsAwake(backend.admin);
});
afterAll(() => backend?.stop());

const ME = 'seafarer';
/**
 * The same card is copied into games, friends, standings and chats, so a deletion has to find each
 * copy and not just the profile.
 */
const card = (uid: string, name: string) => ({ uid, name, photoURL: `http://photo/${uid}`, rank: 'Aşçı' });
const me = card(ME, 'Deniz Akıntı');
const friend = card('colleague', 'Poyraz Kumsal');
/**
 * The leaving person plays white in a game still under way, which decides the result expected
 * later: black wins, 0-1.
 */
const game = {
  ...{ players: [ME, 'colleague'], white: me, black: friend, status: 'active', winnerUid: null },
  ...{ fen: CHESS_START_FEN, moves: [], moveCount: 0, turn: 'w', lastMoveSan: null },
};

/** What the person leaves besides the world of the access rules, where applications, crew and inboxes stand already. */
const LEFT_BEHIND: Record<string, object> = {
  [`users/${ME}/xp/main`]: { totalXP: 100 },
  [`users/${ME}/chat_sessions/s1/messages/m1`]: { text: 'Merhaba' },
  [`users/${ME}/friends/colleague`]: friend,
  [`users/colleague/friends/${ME}`]: me,
  'users/company/notifications/told': { applicationId: 'requested', body: 'Deniz Akıntı kabul etti' },
  'users/colleague/notifications/message-m1': { senderUid: ME, title: 'Deniz Akıntı', body: 'Selam' },
  'users/colleague/notifications/chess_challenge-g1': { gameId: 'g1', body: 'Deniz Akıntı seni davet etti' },
  [`users/colleague/notifications/news_reply-reply-${ME}`]: { body: 'Deniz Akıntı yanıt verdi' },
  [`users/colleague/notifications/news_comment_like-first-${ME}`]: { body: 'Deniz Akıntı beğendi' },
  [`seafarerNotes/${ME}_company`]: { seafarerUid: ME, companyUid: 'company', note: 'Deniz Akıntı iyi' },
  [`passportReadings/${ME}`]: { found: { fullName: 'Deniz Akıntı' } },
  'user_documents/d1': { userId: ME, userName: 'Deniz Akıntı' },
  [`friendRequests/${ME}_veteran`]: { from: ME, to: 'veteran', fromName: 'Deniz Akıntı' },
  [`directChats/colleague_${ME}`]: { participants: ['colleague', ME], participantInfo: { [ME]: me } },
  'storageCleanup/c1': { uploadedBy: ME, roomId: `colleague_${ME}` },
  'news/n1/comments/first': { userId: 'colleague', text: 'Güzel', likes: ['veteran', ME], likeCount: 2 },
  'news/n1/comments/reply': {
    ...{ userId: ME, userDisplayName: 'Deniz Akıntı', text: 'Evet' },
    ...{ replyToCommentId: 'first', replyToUserDisplayName: 'Poyraz Kumsal' },
  },
  'news/n1/comments/answer': {
    ...{ userId: 'colleague', userDisplayName: 'Poyraz Kumsal', text: 'Değil mi' },
    ...{ replyToCommentId: 'first', replyToUserDisplayName: 'Deniz Akıntı' },
  },
  [`chessProfiles/${ME}`]: me,
  'games/g1': game,
  'games/g2': { ...game, status: 'pending' },
  'challenges/colleague_seafarer': { players: ['colleague', ME], gameId: 'g2' },
  'tournaments/open': {
    companyUid: 'company',
    status: 'registration',
    participantCount: 2,
    standings: [],
    winner: null,
  },
  [`tournaments/open/participants/${ME}`]: me,
  'tournaments/running': { companyUid: 'company', status: 'running', participantCount: 5, standings: [me] },
  [`tournaments/running/participants/${ME}`]: me,
  'tournaments/over': {
    ...{
      companyUid: 'company',
      status: 'finished',
      participantCount: 2,
      standings: [me, friend],
      winner: me,
    },
  },
  [`tournaments/over/participants/${ME}`]: me,
  'tournaments/over/rounds/1': {
    pairings: [{ whiteUid: 'colleague', whiteName: friend.name, blackUid: ME, blackName: me.name }],
  },
  'companies/company': { favoriteCandidates: ['veteran', ME] },
  'surveys/voted': { voters: ['veteran', ME] },
  [`feedback/${ME}/notes/f1`]: { text: 'Öneri', authorName: 'Deniz Akıntı' },
  'activity_logs/a1': { userId: ME },
  'error_logs/e1': { userId: 'guest', extraData: { email: addressOf(ME) } },
  'contact_messages/m2': {
    ...{ name: 'Deniz Akıntı', email: addressOf(ME) },
    imageUrl: 'http://127.0.0.1:1/v0/b/demo-keldo.appspot.com/o/contact_images%2F1_seafarer.png?alt=media',
  },
  'runningAnswers/r1': { stream: `chat_streams/${ME}/s1/m1` },
  'outbox/l2': { to: addressOf(ME), text: 'Merhaba Deniz Akıntı' },
};
/**
 * Files lie under several folders, with the uid as a folder, as part of a chat's name or inside
 * the file name. The deletion has no folder of the person's own to go by for the contact image,
 * which the message m2 above links to, with its slash written as %2F.
 */
const FILES = [
  `documents/${ME}/passport`,
  `profile_photos/${ME}_1.webp`,
  `users/${ME}/certificate/1_a.pdf`,
  `chat_uploads/colleague_${ME}/${ME}/1_a.pdf`,
  `chat_uploads/${ME}/${ME}/1_a.pdf`,
  'contact_images/1_seafarer.png',
];

/**
 * Walks the database from any place that can list collections, which is the database itself or a
 * single document, and gives one line of path and content for each document. The path is included
 * because many traces are uids in document names.
 */
async function everyDocument(place: {
  listCollections(): Promise<CollectionReference[]>;
}): Promise<string[]> {
  const documents: DocumentReference[] = [];
  // listDocuments also returns documents that do not exist but still have collections below them.
  // A plain query would skip these, and messages left under a deleted chat would go unnoticed.
  for (const collection of await place.listCollections())
    documents.push(...(await collection.listDocuments()));
  const texts = documents.map(async (document) => [
    `${document.path}: ${JSON.stringify((await document.get()).data())}`,
    ...(await everyDocument(document)),
  ]);
  // One level of flattening is enough, since each inner call has already flattened its own part.
  return (await Promise.all(texts)).flat();
}

it('nothing is left of a person, and others keep what is theirs', async () => {
  const { db, rtdb, auth } = backend.admin;
  await db.doc('users/company').update({ favoriteCandidates: ['veteran', ME] }); // as older companies have it
  await Promise.all(Object.entries(LEFT_BEHIND).map(([path, data]) => db.doc(path).set(data)));
  // The keys are paths, so this writes four separate places at once and leaves their neighbours
  // alone.
  await rtdb.ref().update({
    [`presence/${ME}`]: { online: true, lastSeen: 1 },
    [`spectators/g9/${ME}`]: { uid: ME, name: me.name },
    [`chats/direct/colleague_${ME}/messages/m1`]: { text: 'Selam', senderId: ME },
    [`chats/support/${ME}/messages/m1`]: { text: 'Yardım', senderId: ME },
  });
  // Signing in just before the call matters, as an older sign-in is refused; see the table of
  // minutes near the end.
  const client = await backend.signIn(addressOf(ME));
  for (const path of FILES)
    await uploadBytes(ref(client.storage, path), new Uint8Array(3), {
      contentType: /webp|png/.test(path) ? 'image/webp' : 'application/pdf',
      customMetadata: { state: 'new' },
    });

  // null stands for success here. A refusal would arrive as a string with its code.
  expect(await callFunction(client, 'deleteMyAccount')).toBeNull();

  // Looks for the uid as well as the display name, because copies in notifications and comments
  // may hold only the name.
  const isMine = (text: string) => /seafarer|Deniz Akıntı/.test(text);
  await expect(auth.getUser(ME)).rejects.toMatchObject({ code: 'auth/user-not-found' });
  // The chats of applications follow by a trigger.
  await vi.waitFor(
    async () => {
      // Comparing the filtered list with an empty one makes a failure print the very documents
      // that were left.
      expect((await everyDocument(db)).filter(isMine)).toEqual([]);
      expect(JSON.stringify((await rtdb.ref().get()).val() ?? {})).not.toMatch(/seafarer|Deniz Akıntı/);
    },
    { timeout: 25_000, interval: 200 },
  );
  // The admin storage library reads this variable when its client is first made, so it has to be
  // set before getStorage runs.
  vi.stubEnv('FIREBASE_STORAGE_EMULATOR_HOST', `127.0.0.1:${backend.port}`);
  const { getStorage } = await import('firebase-admin/storage');
  const [files] = await getStorage().bucket().getFiles();
  expect(files.map(({ name }) => name).filter(isMine)).toEqual([]);

  const fieldsOf = async (path: string) => (await db.doc(path).get()).data();
  // The crew record belongs to the company and stays; only its link to the account is cut.
  expect(await fieldsOf('crew/c1')).toMatchObject({ companyUid: 'company', userUid: null });
  // The running game is kept for the opponent, who wins it, and the leaver's place is taken by a
  // nameless card. The pending game g2 has nothing worth keeping and goes altogether.
  expect(await fieldsOf('games/g1')).toMatchObject({
    ...{
      players: ['deleted', 'colleague'],
      black: friend,
      white: { name: 'Silinmiş hesap', photoURL: null },
    },
    ...{ status: 'finished', result: '0-1', winnerUid: 'colleague' },
  });
  expect(await fieldsOf('games/g2')).toBeUndefined();
  // Where a tournament is open or running the count drops by one, from 2 to 1 and from 5 to 4. The
  // finished one keeps its count of 2 and its standings, with the name blanked out.
  expect(await fieldsOf('tournaments/open')).toMatchObject({ participantCount: 1 });
  expect(await fieldsOf('tournaments/running')).toMatchObject({ participantCount: 4 });
  expect(await fieldsOf('tournaments/over')).toMatchObject({
    standings: [{ name: 'Silinmiş hesap' }, friend],
    participantCount: 2,
  });
  // The like is taken back and the number follows it, from 2 to 1, so that list and count still
  // agree.
  expect(await fieldsOf('news/n1/comments/first')).toMatchObject({ likes: ['veteran'], likeCount: 1 });
  // This comment is the colleague's own and stays. Only the name it quotes is replaced.
  expect(await fieldsOf('news/n1/comments/answer')).toMatchObject({
    replyToUserDisplayName: 'Silinmiş hesap',
  });
  expect(await fieldsOf('surveys/voted')).toEqual({ voters: ['veteran'] });
});

it('a photo and a message that may be somebody else’s stay', async () => {
  const { db, auth } = backend.admin;
  await auth.createUser({
    uid: 'leaver',
    email: addressOf('leaver'),
    password: PASSWORD,
    emailVerified: true,
  });
  await db.doc('users/leaver').set({ uid: 'leaver', role: 'candidate' });
  // Builds a download link in the form Storage gives, where the path is one encoded part. The
  // argument is put in as it is, which lets the messages below pass odd encodings.
  const photo = (name: string) => `http://127.0.0.1:1/v0/b/demo-keldo.appspot.com/o/contact_images%2F${name}`;
  // The leaver's links each try a different way to hit a wrong file. '1' is merely the beginning
  // of both file names, '%31_a.png' decodes to the stranger's 1_a.png, and a lone '%' cannot be
  // decoded at all and must not stop the deletion. Only 1_b.png is the leaver's own.
  const messages = {
    ofStranger: { email: addressOf('unverified'), imageUrl: photo('1_a.png?alt=media&token=1') },
    beginning: { email: addressOf('leaver'), imageUrl: photo('1') },
    foreign: { email: addressOf('leaver'), imageUrl: photo('%31_a.png') },
    broken: { email: addressOf('leaver'), imageUrl: photo('%') },
    own: { email: addressOf('leaver'), imageUrl: photo('1_b.png?alt=media') },
  };
  for (const [id, message] of Object.entries(messages)) await db.doc(`contact_messages/${id}`).set(message);
  await db.doc('outbox/ofStranger').set({ to: addressOf('unverified') });
  const { storage } = backend.visit();
  for (const name of ['1_a.png', '1_b.png'])
    await uploadBytes(ref(storage, `contact_images/${name}`), new Uint8Array(3), {
      contentType: 'image/png',
    });

  // The second person never confirmed the address, so a message or letter that carries it may
  // belong to somebody else. Deleting that account therefore leaves both in place.
  for (const person of ['leaver', 'unverified'])
    expect(await callFunction(await backend.signIn(addressOf(person)), 'deleteMyAccount')).toBeNull();

  const left = await db.collection('contact_messages').get();
  expect(left.docs.map(({ id }) => id)).toEqual(expect.arrayContaining(['ofStranger']));
  // All four messages of the leaver go, including the ones whose links lead to no photo of their
  // own.
  expect(left.docs.some((message) => message.get('email') === addressOf('leaver'))).toBe(false);
  expect((await db.doc('outbox/ofStranger').get()).exists).toBe(true);
  const { getStorage } = await import('firebase-admin/storage');
  const [photos] = await getStorage().bucket().getFiles({ prefix: 'contact_images/' });
  // The exact list proves both sides: 1_b.png is gone, and 1_a.png has survived the odd links and
  // the deletion of the unverified account.
  expect(photos.map(({ name }) => name)).toEqual(['contact_images/1_a.png']);
});

/** What an approved company and its staff leave, besides the world of the access rules. */
const LEFT_BY_COMPANY: Record<string, object> = {
  'users/company/subUsers/staff': { uid: 'staff', companyUid: 'company' },
  'users/company/chat_sessions/s1/messages/m1': { text: 'Filonun durumu nasıl?' },
  'users/staff/chat_sessions/s1/messages/m1': { text: 'Kim izinde?' },
  'users/colleague/notifications/told': {
    applicationId: 'requested-colleague',
    body: 'Mavi Ufuk sizi bekliyor',
  },
  'companies/company/interviewTemplates/t1': { name: 'Kaptan' },
  'seafarerNotes/colleague_company': { seafarerUid: 'colleague', companyUid: 'company' },
  'hrReports/company': { text: 'Rapor' },
  'tournaments/company-t1': { companyUid: 'company', status: 'registration' },
  'tournaments/company-t1/participants/colleague': { uid: 'colleague' },
  'whatsAppLinks/905000000034': { companyUid: 'company', phone: '+905000000034' },
  'whatsAppCodes/123456': { companyUid: 'company' },
  'jobs/foreign': { companyUid: 'rival' },
  'crew/foreign': { companyUid: 'rival', name: 'Deniz' },
};

it('nothing is left of an approved company and its staff, and others keep what is theirs', async () => {
  const { db, rtdb, auth } = backend.admin;
  await Promise.all(Object.entries(LEFT_BY_COMPANY).map(([path, data]) => db.doc(path).set(data)));
  const client = await backend.signIn(addressOf('company'));
  const prize = ref(client.storage, 'tournaments/company-t1/prize.jpg');
  await uploadBytes(prize, new Uint8Array(3), { contentType: 'image/webp' });
  // The picture is just the start of a WebP file: RIFF, four bytes for the length, then WEBP. It
  // gives the company a stored logo, which has to disappear with the rest.
  expect(await callFunction(client, 'storeCompanyLogo', { picture: btoa('RIFF1234WEBP') })).toHaveProperty(
    'photoURL',
  );
  const staff = await backend.signIn(addressOf('staff'));
  // Staff cannot delete themselves; their accounts go when the company's does.
  expect(await callFunction(staff, 'deleteMyAccount')).toBe('functions/permission-denied');

  // Not awaited yet, so that the presence entry below can be written while the deletion is under
  // way. The staff account disappearing is the sign that it has got that far.
  const deletion = callFunction(client, 'deleteMyAccount');
  await vi.waitFor(() => expect(auth.getUser('staff')).rejects.toThrow(), { timeout: 20_000 });
  await rtdb.ref('presence/staff').set({ online: false, lastSeen: 1 }); // their open page signs off
  expect(await deletion).toBeNull();

  // getUsers leaves out uids it cannot find instead of failing, so an empty list means both
  // accounts are gone.
  const { users } = await auth.getUsers([{ uid: 'company' }, { uid: 'staff' }]);
  expect(users).toEqual([]);
  // Whole words only, so field names such as companyUid do not count while the value "company"
  // does. The role is taken out first because other companies' accounts carry the same word there.
  const isTheirs = (text: string) =>
    /\b(company|staff)\b|Mavi Ufuk/.test(text.replace('"role":"company"', ''));
  await vi.waitFor(
    async () => {
      expect((await everyDocument(db)).filter(isTheirs)).toEqual([]);
      const { shutOut: _, ...tree } = (await rtdb.ref().get()).val() ?? {}; // for as long as an old sign-in lasts
      expect(JSON.stringify(tree)).not.toMatch(/"company"|"staff"/);
    },
    { timeout: 25_000, interval: 200 },
  );
  const { getStorage } = await import('firebase-admin/storage');
  const [files] = await getStorage().bucket().getFiles();
  // A folder named company-photos is no trace of this company, so the pattern passes over it.
  expect(files.map(({ name }) => name).filter((name) => /\bcompany\b(?!-photos)/.test(name))).toEqual([]);
  const others = await db.getAll(
    ...['jobs/foreign', 'crew/foreign', 'users/colleague'].map((path) => db.doc(path)),
  );
  expect(others.map(({ exists }) => exists)).toEqual([true, true, true]);
  // The colleague had applied to the company that is now gone. A lock left behind would keep them
  // from applying anywhere else.
  expect(others[2]!.get('activeApplicationLock')).toBeUndefined(); // free to apply elsewhere
});

it('a deletion that is cut off goes on until nobody has a notice of it', async () => {
  const { db } = backend.admin;
  const notices = db.collectionGroup('notifications').where('senderUid', '==', 'rival');
  const left = async () => (await notices.count().get()).data().count;
  const writer = db.bulkWriter({ throttling: false });
  // A thousand notices make the clean-up long enough to be interrupted halfway. The single
  // promises can be ignored because close waits until all writes are done.
  for (let reader = 0; reader < 1000; reader++)
    void writer.set(db.doc(`users/reader${reader}/notifications/urgent-1`), { senderUid: 'rival' });
  await writer.close();
  // Removing the record directly, without calling deleteMyAccount, is enough to start the clean-up
  // of the notices.
  await db.doc('users/rival').delete();
  // Checks every 20 ms, to cut in soon after the first notices go and before the last ones do.
  await vi.waitFor(async () => expect(await left()).toBeLessThan(1000), { timeout: 40_000, interval: 20 });
  await backend.cutOff();
  // Without something left at this point, the wait below would prove nothing about going on after
  // the cut.
  expect(await left()).toBeGreaterThan(0);
  await vi.waitFor(async () => expect(await left()).toBe(0), { timeout: 40_000, interval: 200 });
});

it('whom an old sign-in kept out is forgotten once no such sign-in is left', async () => {
  const shutOut = backend.admin.rtdb.ref('shutOut');
  // One entry is three hours old and the other half an hour. Only the younger may stay, since a
  // sign-in from before it could still be in use.
  await shutOut.set({ gone: Date.now() - 3 * 3_600_000, going: Date.now() - 1_800_000 });
  await backend.runSchedule('forgetShutOut');
  expect(Object.keys((await shutOut.get()).val())).toEqual(['going']);
});

/**
 * The time is passed in, so the minutes in the table do not depend on the clock of the machine.
 */
const NOW = Date.parse('2026-12-31T12:00:00Z');
const minutesAgo = (minutes: number) => NOW - minutes * 60_000;
// The last column is the refusal, or undefined where the deletion may go ahead. Four minutes after
// signing in is recent enough and six is not. A company that has sent no papers may delete even
// after an hour, but one with a document waiting is held to the recent sign-in. Staff are refused
// even at zero minutes.
it.each([
  ['a seafarer who has just signed in', 'candidate', {}, 4, undefined],
  ['one who came earlier', 'candidate', {}, 6, 'failed-precondition'],
  ['an approved company', 'company', { status: 'Chosen' }, 4, undefined],
  ['an approved company that came earlier', 'company', { status: 'Chosen' }, 6, 'failed-precondition'],
  ['one that waits', 'company', { status: 'Pending', documentPath: 'a' }, 6, 'failed-precondition'],
  ['one that has sent no papers', 'company', { status: 'Pending' }, 60, undefined],
  ['staff', 'sub-user', {}, 0, 'permission-denied'],
] as const)('%s', (_, role, account, minutes, code) => {
  expect(refusalOf({ role, account, signedInAt: minutesAgo(minutes) }, undefined, NOW)?.code).toBe(code);
});

// Each has just signed in.
it.each([
  ['a seafarer', 'candidate', {}, 'permission-denied', 'permission-denied'],
  ['an approved company', 'company', { status: 'Chosen' }, 'permission-denied', 'permission-denied'],
  ['a company without papers', 'company', {}, undefined, undefined],
  [
    'one whose papers came back',
    'company',
    { status: 'Revision', documentPath: 'a' },
    undefined,
    'permission-denied',
  ],
  [
    'one that asked to try Keldo',
    'company',
    { status: 'Pending', testRequest: true },
    undefined,
    'permission-denied',
  ],
] as const)('the end of a registration: %s', (_, role, account, cancelled, left) => {
  // The two codes are for the same account ended in two ways, 'cancelled' and 'left'. A company
  // without papers may be deleted either way. Once it has sent papers or asked for a trial, only
  // cancelling deletes it, and merely leaving is refused. Seafarers and approved companies are
  // refused both ways, even though they have just signed in.
  const codeOf = (end: RegistrationEnd) => refusalOf({ role, account, signedInAt: NOW }, end, NOW)?.code;
  expect([codeOf('cancelled'), codeOf('left')]).toEqual([cancelled, left]);
});
