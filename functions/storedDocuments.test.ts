import { ref, uploadString } from 'firebase/storage';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, type Person, startWithPeople } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
const clients: { [person in Person]?: Client } = {};

beforeAll(async () => {
  backend = await startWithPeople();
  for (const person of ['seafarer', 'colleague', 'company', 'staff', 'rival'] as const)
    clients[person] = await backend.signIn(addressOf(person));
  const { storage } = clients.colleague!;
  for (const key of ['passport', 'cv', 'coc'])
    await uploadString(ref(storage, `documents/colleague/${key}`), `${key} of colleague`, 'raw', {
      customMetadata: { state: 'new' },
      contentType: 'application/pdf',
    });
  const documents = { passport: { hasFile: true }, cv: { hasFile: true }, coc: null, first_aid: {} };
  await backend.admin.db.doc('users/colleague').update({ documents });
});
afterAll(() => backend?.stop());

/** What the caller gets to read, or the code of the refusal. */
async function open(caller: Person, docId: string, more: object = {}): Promise<string> {
  const answer = await callFunction(clients[caller]!, 'getSecureDocumentUrl', {
    uid: 'colleague',
    docId,
    ...more,
  });
  if (typeof answer === 'string') return answer.replace('functions/', '');
  return answer.url ? (await fetch(answer.url)).text() : 'no file';
}

const DENIED = 'permission-denied';

it('the owner opens every stored paper; strangers, unknown keys and foreign paths get nothing', async () => {
  expect(await open('colleague', 'passport')).toBe('passport of colleague');
  expect(await open('colleague', 'first_aid')).toBe('no file');
  expect(await open('colleague', 'coc'), 'removed, though its file is still there').toBe('no file');
  expect(await open('seafarer', 'passport')).toBe(DENIED);
  expect(await open('rival', 'cv')).toBe(DENIED);
  for (const docId of ['../seafarer/passport', 'passport/..', 'documents', ''])
    expect(await open('colleague', docId), docId).toBe('invalid-argument');
  expect(await open('colleague', 'passport', { uid: 'seafarer/../colleague' })).toBe('invalid-argument');
  expect(await callFunction(backend.visit(), 'getSecureDocumentUrl')).toBe('functions/unauthenticated');
});

it.each([
  ['a new application', { status: 'pending' }, 'cv of colleague', DENIED],
  ['one that was turned down', { status: 'rejected' }, 'cv of colleague', DENIED],
  ['an agreed interview', { status: 'candidate_accepted' }, 'cv of colleague', 'passport of colleague'],
  ['an open invitation', { status: 'interview_requested', source: 'pool_invite' }, DENIED, DENIED],
  ['an application elsewhere', { status: 'joined', companyUid: 'rival' }, DENIED, DENIED],
])('by %s a company opens what it may', async (_, application, cv, passport) => {
  const sent = backend.admin.db.doc('applications/j1-colleague');
  await backend.admin.db.doc('applications/requested-colleague').delete();
  await sent.set({ companyUid: 'company', candidateUid: 'colleague', ...application });
  expect([await open('company', 'cv'), await open('company', 'passport')]).toEqual([cv, passport]);
  await sent.delete();
});

it('a crew list opens the accounts that the company has made, and nobody who was only typed into it', async () => {
  const { db } = backend.admin;
  const account = db.doc('users/colleague');
  const member = db.doc('crew/colleague');
  await member.set({ companyUid: 'company', userUid: 'colleague' });
  for (const docId of ['passport', 'cv']) expect(await open('company', docId)).toBe(DENIED);
  await account.update({ createdByCompany: 'rival' });
  for (const caller of ['company', 'rival'] as const) expect(await open(caller, 'passport')).toBe(DENIED);
  await account.update({ createdByCompany: 'company' });
  for (const caller of ['company', 'staff'] as const)
    expect(await open(caller, 'passport')).toBe('passport of colleague');
  await db.doc('users/staff').update({ 'permissions.crew': false });
  expect(await open('staff', 'passport')).toBe(DENIED);
  await member.delete();
  expect(await open('company', 'passport')).toBe(DENIED);
});

it('a paper sent in a chat opens to its members, and no other paper', async () => {
  const chat = 'chats/direct/colleague_company/messages';
  const message = (senderId: string, more = {}) => ({
    ...{ senderId, text: 'Pasaport', type: 'document' },
    documentData: { docOwnerUid: 'colleague', docId: 'passport' },
    ...more,
  });
  await backend.admin.rtdb.ref(chat).set({
    sent: message('colleague'),
    madeUp: message('company'),
    takenBack: message('colleague', { deletedForEveryone: true }),
  });
  const from = (messageId: string) => ({ chatType: 'direct', chatId: 'colleague_company', messageId });
  expect(await open('company', 'passport', from('sent'))).toBe('passport of colleague');
  expect(await open('staff', 'passport', from('sent'))).toBe('passport of colleague');
  expect(await open('company', 'cv', from('sent'))).toBe(DENIED);
  expect(await open('rival', 'passport', from('sent'))).toBe(DENIED);
  for (const id of ['madeUp', 'takenBack', 'missing'])
    expect(await open('company', 'passport', from(id)), id).toBe(DENIED);
  expect(await open('company', 'passport', { ...from('sent'), chatId: 'a/b' })).toBe('invalid-argument');
});

it('a file comes under a name and type that its sender did not choose', async () => {
  const { storage } = clients.colleague!;
  const disguised = { contentDisposition: 'attachment; filename="Pasaport.pdf.exe"' };
  const place = 'chat_uploads/colleague_company/colleague/1_Rapor.pdf.exe';
  await uploadString(ref(storage, 'documents/colleague/passport'), 'new', 'raw', {
    ...disguised,
    customMetadata: { state: 'new' },
    contentType: 'application/pdf',
  });
  await uploadString(ref(storage, place), 'MZ', 'raw', {
    ...disguised,
    contentType: 'application/octet-stream',
  });
  const { url } = await callFunction(clients.colleague!, 'getSecureDocumentUrl', {
    uid: 'colleague',
    docId: 'passport',
  });
  const { urls } = await callFunction(clients.company!, 'getChatFileUrls', {
    ...{ chatType: 'direct', chatId: 'colleague_company', paths: [place] },
  });
  const served = await Promise.all([url, urls[place]].map(async (link) => (await fetch(link)).headers));
  expect(served.map((headers) => [headers.get('content-type'), headers.get('content-disposition')])).toEqual([
    ['application/pdf', "inline; filename*=UTF-8''Pasaport.pdf"],
    ['application/octet-stream', "attachment; filename*=UTF-8''Rapor.pdf.exe.bin"],
  ]);
});
