import { get, ref, serverTimestamp as treeTime } from 'firebase/database';
import {
  addDoc,
  collection,
  deleteDoc,
  doc,
  getDocFromServer,
  serverTimestamp,
  setDoc,
  updateDoc,
} from 'firebase/firestore';
import { ref as fileRef, getMetadata, uploadBytes } from 'firebase/storage';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, startWithPeople } from '../tests/support/people';

const VISITORS = ['seafarer', 'colleague', 'company', 'staff', 'rival'] as const;
type Visitor = (typeof VISITORS)[number];

let backend: LocalBackend;
const clients = {} as Record<Visitor, Client>;
const post = { companyUid: 'rival', title: 'Aşçı', status: 'active' };

beforeAll(async () => {
  backend = await startWithPeople();
  await vi.waitFor(async () => {
    const { customClaims } = await backend.admin.auth.getUser('staff');
    expect(customClaims).toEqual({ companyUid: 'company' });
  }, inTime);
  for (const visitor of VISITORS) clients[visitor] = await backend.signIn(addressOf(visitor));
});
beforeEach(() => backend.admin.db.doc('jobs/cook').set(post));
afterAll(() => backend?.stop());

const outcome = (deed: Promise<unknown>) =>
  deed.then(
    () => 'allowed',
    () => 'refused',
  );
/** Triggers run behind the write; on a busy machine the first one waits for the functions to load. */
const inTime = { timeout: 25_000, interval: 100 };
const soon = (deed: () => Promise<unknown>, expected: 'allowed' | 'refused') =>
  vi.waitFor(async () => expect(await outcome(deed())).toBe(expected), inTime);

const document = (visitor: Visitor, path: string) => doc(clients[visitor].db, path);
const look = (visitor: Visitor, person: string) => () =>
  getDocFromServer(document(visitor, `users/${person}`));
const apply = (visitor: 'seafarer' | 'colleague') =>
  setDoc(document(visitor, `applications/cook-${visitor}`), {
    ...{ jobId: 'cook', companyUid: 'rival', candidateUid: visitor, status: 'pending' },
    appliedAt: serverTimestamp(),
  });
const enterCrew = (userUid: string) =>
  addDoc(collection(clients.rival.db, 'crew'), {
    ...{ name: 'Deniz Akıntı', companyUid: 'rival', userUid, createdAt: serverTimestamp() },
  });

it('a company reads the accounts of its applicants and its crew, as long as they are that', async () => {
  expect(await outcome(look('rival', 'seafarer')())).toBe('refused');
  expect(await outcome(enterCrew('seafarer'))).toBe('refused');

  await apply('seafarer');
  await soon(look('rival', 'seafarer'), 'allowed');
  expect(await outcome(look('rival', 'colleague')())).toBe('refused');

  const member = await enterCrew('seafarer');
  await deleteDoc(document('rival', 'applications/cook-seafarer'));
  await vi.waitFor(async () => {
    expect((await backend.admin.rtdb.ref('chatParties/cook-seafarer').get()).exists()).toBe(false);
  }, inTime);
  expect(await outcome(look('rival', 'seafarer')())).toBe('allowed');
  await deleteDoc(member);
  await soon(look('rival', 'seafarer'), 'refused');
});

it('an invitation opens the account once the seafarer accepts it', async () => {
  const invitation = 'applications/cook-colleague';
  await backend.admin.db.doc(invitation).set({
    ...{ jobId: 'cook', companyUid: 'rival', candidateUid: 'colleague' },
    ...{ status: 'interview_requested', source: 'pool_invite', contactUnlocked: false },
  });
  await vi.waitFor(async () => {
    expect((await backend.admin.rtdb.ref('chatParties/cook-colleague').get()).exists()).toBe(true);
  }, inTime);
  expect(await outcome(look('rival', 'colleague')())).toBe('refused');
  await updateDoc(document('colleague', invitation), {
    ...{ status: 'candidate_accepted', contactUnlocked: false, applicationLocked: true },
    ...{ acceptedAt: serverTimestamp(), updatedAt: serverTimestamp() },
  });
  await soon(look('rival', 'colleague'), 'allowed');

  await backend.admin.db.doc('users/colleague').delete();
  const known = backend.admin.db.collection('companyAccess').where('uid', '==', 'colleague');
  await vi.waitFor(async () => expect((await known.get()).size).toBe(0), inTime);
  await backend.admin.db.doc(invitation).delete(); // nor does a later event note the person again
  await vi.waitFor(async () => {
    expect((await backend.admin.rtdb.ref('chatParties/cook-colleague').get()).exists()).toBe(false);
  }, inTime);
  expect((await known.get()).size).toBe(0);
});

it('the chat of an application is open to its two sides and goes with it', async () => {
  const chat = 'chats/application/cook-seafarer/messages';
  const read = (visitor: Visitor) => () => get(ref(clients[visitor].rtdb, chat));
  await apply('seafarer');
  await soon(read('seafarer'), 'allowed');
  expect(await outcome(read('rival')())).toBe('allowed');
  for (const other of ['colleague', 'company', 'staff'] as const)
    expect(await outcome(read(other)()), other).toBe('refused');

  await backend.admin.rtdb.ref().update({
    [`${chat}/m1`]: { text: 'Merhaba', senderId: 'seafarer', createdAt: treeTime() },
    'typing/application_cook-seafarer/seafarer': { isTyping: true },
  });
  const photo = fileRef(clients.seafarer.storage, 'chat_uploads/cook-seafarer/seafarer/1_a.webp');
  const kept = fileRef(clients.seafarer.storage, 'chat_uploads/cook-seafarer2/seafarer/1_a.webp');
  for (const file of [photo, kept]) await uploadBytes(file, new Uint8Array(3), { contentType: 'image/webp' });

  await deleteDoc(document('rival', 'applications/cook-seafarer'));
  await soon(read('seafarer'), 'refused');
  for (const path of [chat, 'typing/application_cook-seafarer'])
    await vi.waitFor(
      async () => expect((await backend.admin.rtdb.ref(path).get()).exists(), path).toBe(false),
      inTime,
    );
  await soon(() => getMetadata(photo), 'refused');
  expect(await outcome(getMetadata(kept))).toBe('allowed');
});

it('application after application: what stands in the end decides, whatever order its events come in', async () => {
  const applications = ['one', 'two', 'three', 'four'].map((id) =>
    backend.admin.db.doc(`applications/${id}-veteran`),
  );
  const sent = { companyUid: 'rival', candidateUid: 'veteran', status: 'pending' };
  await Promise.all(
    applications.map(async (application, index) => {
      for (let turn = 0; turn < 3; turn++) {
        await application.set(sent);
        if (turn < 2 || index) await application.delete();
      }
    }),
  );
  await vi.waitFor(async () => {
    const parties = (await backend.admin.rtdb.ref('chatParties').get()).val() ?? {};
    expect(Object.keys(parties).filter((id) => id.endsWith('veteran'))).toEqual(['one-veteran']);
    expect((await backend.admin.db.doc('companyAccess/rival_veteran').get()).get('open')).toBe(true);
  }, inTime);
  await applications[0]!.delete();
  await soon(look('rival', 'veteran'), 'refused');
});
