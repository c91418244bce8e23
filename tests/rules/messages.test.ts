import {
  get,
  limitToLast,
  orderByChild,
  push,
  query,
  ref,
  serverTimestamp,
  set,
  update,
} from 'firebase/database';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import type { Client, LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

const PEOPLE = ['seafarer', 'colleague', 'company', 'staff', 'rival', 'banned'] as const;
let backend: LocalBackend;
const clients = {} as Record<(typeof PEOPLE)[number], Client>;

beforeAll(async () => {
  backend = await startWithPeople();
  await backend.admin.auth.setCustomUserClaims('staff', { companyUid: 'company' });
  for (const person of PEOPLE) clients[person] = await backend.signIn(addressOf(person));
  await backend.admin.auth.setCustomUserClaims('banned', { banned: true });
});
const old = { text: 'Merhaba', senderId: 'seafarer', createdAt: 1, reactions: { '👍': { seafarer: true } } };
const foreign = { text: 'Selam', senderId: 'company', createdAt: 2 };
/** An answer of the company; who is quoted stands in the quoted message itself. */
const quoting = (messageId: string) => ({
  ...{ ...foreign, createdAt: 3 },
  replyTo: { messageId, text: 'Merhaba', type: 'text', senderType: 'candidate', senderId: 'seafarer' },
});
beforeEach(() =>
  backend.admin.rtdb.ref().update({
    'chatParties/a1': { candidateUid: 'seafarer', companyUid: 'company' },
    'chats/application/a1/messages': { m1: old, q1: quoting('m1'), q2: quoting('m0'), m0: foreign },
    'chats/direct/colleague_seafarer/messages': { m1: old },
    'chats/support/seafarer/messages': { m1: old },
  }),
);
afterAll(() => backend?.stop());

const outcome = (deed: Promise<unknown>) =>
  deed.then(
    () => 'allowed',
    () => 'refused',
  );
const node = (who: keyof typeof clients, path: string) => ref(clients[who].rtdb, path);

describe.each([
  ['application/a1', ['seafarer', 'company', 'staff']],
  ['application/unknown', []],
  ['direct/colleague_seafarer', ['seafarer', 'colleague']],
  ['support/seafarer', ['seafarer']],
  ['support/company', ['company', 'staff']],
  ['elsewhere/seafarer', []],
])('%s', (chat, parties) => {
  it.each(PEOPLE)('is open to its parties only: %s', async (who) => {
    const messages = node(who, `chats/${chat}/messages`);
    const senderId = who === 'staff' ? 'company' : who;
    const expected = (parties as string[]).includes(who) ? 'allowed' : 'refused';
    const newest = query(messages, orderByChild('createdAt'), limitToLast(100));
    expect(await outcome(get(newest))).toBe(expected);
    const senderType = senderId === 'company' ? 'company' : 'candidate';
    const message = { text: 'Selam', senderId, senderType, createdAt: serverTimestamp() };
    expect(await outcome(Promise.resolve(push(messages, message)))).toBe(expected);
    const typing = node(who, `typing/${chat.replace('/', '_')}/${senderId}`);
    expect(await outcome(set(typing, { isTyping: true, updatedAt: serverTimestamp() }))).toBe(expected);
  });
});

it('takes a message to the support under the name of the chat only: another sender looks like Keldo', async () => {
  const send = (senderId: string) => {
    const message = { text: 'Selam', senderId, createdAt: serverTimestamp() };
    return outcome(Promise.resolve(push(node('staff', 'chats/support/company/messages'), message)));
  };
  expect([await send('staff'), await send('company')]).toEqual(['refused', 'allowed']);
});

it('takes nothing from whom the other side has blocked', async () => {
  await backend.admin.rtdb.ref('chats/direct/colleague_seafarer/blocked').set({ colleague: true });
  const send = (senderId: 'colleague' | 'seafarer') =>
    outcome(
      Promise.resolve(
        push(node(senderId, 'chats/direct/colleague_seafarer/messages'), {
          ...{ text: 'Selam', senderId, createdAt: serverTimestamp() },
        }),
      ),
    );
  expect([await send('colleague'), await send('seafarer')]).toEqual(['refused', 'allowed']);
});

it('is closed at once to who has left the staff, though the sign-in still names the company', async () => {
  const read = () => outcome(get(node('staff', 'chats/application/a1/messages')));
  expect(await read()).toBe('allowed');
  await backend.admin.rtdb.ref('shutOut/staff').set(Date.now());
  expect(await read()).toBe('refused');
  await backend.admin.rtdb.ref('shutOut').remove();
});

const messages = 'chats/application/a1/messages';
const message = { text: 'Selam', senderId: 'company', type: 'text', createdAt: serverTimestamp() };
const file = (path: string) => ({
  ...message,
  type: 'image',
  documentData: { path, name: 'a.jpg', type: 'image/jpeg' },
});
const passport = (docOwnerUid: string) => ({
  ...{ ...message, type: 'document' },
  documentData: { docOwnerUid, docId: 'passport', name: 'Pasaport', type: 'application/pdf' },
});
it.each([
  [
    'company',
    'reads and likes it',
    { 'm1/readBy/company': true, 'm1/reactions/👍/company': true },
    'allowed',
  ],
  [
    'company',
    'gives every sign that the menu has',
    Object.fromEntries(
      ['❤️', '👍', '😂', '😮', '😢', '🔥'].map((sign) => [`m1/reactions/${sign}/company`, true]),
    ),
    'allowed',
  ],
  ['company', 'hides it for itself', { 'm1/deletedFor/company': true }, 'allowed'],
  ['company', 'has read what it sends', { m2: { ...message, readBy: { company: true } } }, 'allowed'],
  ...(['readBy', 'deletedFor'] as const).map(
    (mark) =>
      [
        'company',
        `sends the other's ${mark} along`,
        { m2: { ...message, [mark]: { seafarer: true } } },
        'refused',
      ] as const,
  ),
  [
    'company',
    "sends the other's consent along",
    { m2: { ...message, reactions: { '👍': { seafarer: true } } } },
    'refused',
  ],
  ['company', 'sends a file', { m2: file('chat_uploads/a1/company/1_a.jpg') }, 'allowed'],
  ['staff', 'reads it for the company', { 'm1/readBy/company': true }, 'allowed'],
  ['seafarer', 'deletes it for everybody', { 'm1/deletedForEveryone': true, 'm1/text': '' }, 'allowed'],
  [
    'seafarer',
    'deletes it where it is quoted too',
    { 'm1/deletedForEveryone': true, 'm1/text': '', 'q1/replyTo/text': '' },
    'allowed',
  ],
  ['seafarer', 'empties its quote and leaves it', { 'q1/replyTo/text': '' }, 'refused'],
  [
    'seafarer',
    "empties another's quote",
    { 'm1/deletedForEveryone': true, 'm1/text': '', 'q2/replyTo/text': '' },
    'refused',
  ],
  [
    'company',
    'shows a place',
    { m3: { ...message, type: 'location', coords: { lat: 41, lng: 29 } } },
    'allowed',
  ],
  ['company', 'shows half a place', { m3: { ...message, type: 'location', coords: { lat: 41 } } }, 'refused'],
  ['company', 'answers it', { m3: { ...message, replyTo: quoting('m1').replyTo } }, 'allowed'],
  [
    'company',
    'quotes what nobody said',
    { m3: { ...message, replyTo: { ...quoting('m1').replyTo, text: 'Kabul ediyorum' } } },
    'refused',
  ],
  ['seafarer', 'takes a reaction back', { 'm1/reactions/👍/seafarer': null }, 'allowed'],
  ['seafarer', 'rewrites it', { 'm1/text': 'Hayır' }, 'refused'],
  ['company', "deletes another's for everybody", { 'm1/deletedForEveryone': true, 'm1/text': '' }, 'refused'],
  ['company', 'takes it away', { m1: null }, 'refused'],
  ['company', 'writes in place of a reaction', { 'm1/reactions/Hayır/company': true }, 'refused'],
  ['company', "takes another's reaction back", { 'm1/reactions/👍/seafarer': null }, 'refused'],
  [
    'seafarer',
    'writes as if on the side of the company',
    { m2: { ...message, senderId: 'seafarer', senderType: 'company' } },
    'refused',
  ],
  [
    'staff',
    'writes beside the company, which reads it as the seafarer',
    { m2: { ...message, senderId: 'staff' } },
    'refused',
  ],
  ['company', 'speaks for the seafarer', { m2: { ...message, senderId: 'seafarer' } }, 'refused'],
  ['company', 'dates a message', { m2: { ...message, createdAt: 9e12 } }, 'refused'],
  ['company', 'shows a file of another chat', { m2: file('chat_uploads/a2/company/1_a.jpg') }, 'refused'],
  ['company', "shares another's passport", { m2: passport('seafarer') }, 'refused'],
  ['company', 'sends what no room can show', { m2: { ...message, text: { a: 1 } } }, 'refused'],
  ['colleague', 'marks what others read', { 'm1/readBy/colleague': true }, 'refused'],
] as const)('a message of the seafarer: %s %s', async (who, _, changes, result) => {
  expect(await outcome(update(node(who, messages), changes))).toBe(result);
});
