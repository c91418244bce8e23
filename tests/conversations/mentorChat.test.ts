import { goOffline, goOnline } from 'firebase/database';
import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { MentorChat } from '@/services/career/MentorChat';
import { type MentorFeed, mentorSource } from '@/services/career/mentorFeed';
import type { FakeModel } from '../../functions/testing/FakeModel';
import { startWithModel } from '../../functions/testing/startWithModel';
import { actAs, client } from '../support/actor';
import type { LocalBackend } from '../support/localBackend';
import { addressOf } from '../support/people';

vi.mock('@/services/backend/db', () => import('../support/actor'));
vi.mock('@/services/backend/rtdb', () => import('../support/actor'));
vi.mock('@/services/backend/functions', () => import('../support/actor'));

// It would look for the usual port.
vi.mock('@/services/backend/connection', () => ({
  isConnected: () => true,
  checkConnection: async () => true,
}));

let model: FakeModel;
let backend: LocalBackend;
const open: MentorChat[] = [];

beforeAll(async () => {
  ({ model, backend } = await startWithModel());
  actAs(await backend.signIn(addressOf('seafarer')));
});
beforeEach(() => {
  model.pauseMs = 0;
});
afterEach(() => {
  for (const chat of open.splice(0)) chat.close();
});
afterAll(async () => {
  await backend?.stop();
  model?.stop();
});

/** The screen of one visit. */
async function visit() {
  const screen: MentorFeed = mentorSource.start(null);
  const chat = new MentorChat('seafarer', (change) => Object.assign(screen, change));
  open.push(chat);
  await vi.waitFor(() => expect(screen.sessionId).toBe('new'), 15_000);
  const texts = () => chat.getMessages().map(({ text }) => text);
  const settled = () => vi.waitFor(() => expect(screen.isGenerating).toBe(false), 15_000);
  return { chat, screen, texts, settled };
}
const sessions = async () =>
  (await backend.admin.db.collection('users/seafarer/chat_sessions').orderBy('lastUpdatedAt', 'desc').get())
    .docs;
const words = (name: string, count: number) =>
  Array.from({ length: count }, (_, at) => `${name}${at}`).join(' ');
const shows = (texts: () => string[], part: string) =>
  vi.waitFor(() => expect(texts().join('\n')).toContain(part), 15_000);

test('a first question makes a conversation, and its answer grows in sight', async () => {
  const { chat, screen, texts, settled } = await visit();
  model.pauseMs = 40;
  model.play([{ say: words('a', 20) }]);
  const question = 'Uluslararası sefer prosedürleri nelerdir?';
  await Promise.all([chat.ask(question, {}), chat.ask(` ${question} `, {})]); // a double press
  expect((await sessions())[0]!.get('title')).toBe('Uluslararası sefer prosedürleri nel...');
  await shows(texts, 'a3');
  expect(texts()[1]).not.toContain('a19');
  expect(screen.isGenerating).toBe(true);
  await settled();
  expect(texts()).toEqual([question, words('a', 20)]);
  await expect.poll(() => chat.getMessages()[1]?.durationSec).toMatch(/^\d+\.\d$/);
  expect(model.requests).toHaveLength(1);

  const stream = backend.admin.rtdb.ref('chat_streams/seafarer');
  await vi.waitFor(async () => expect((await stream.get()).exists()).toBe(false), 5_000);
});

test('of two answers at once each comes into its own message', async () => {
  const { chat, screen, texts, settled } = await visit();
  model.pauseMs = 50;
  model.play([{ say: words('a', 40) }], [{ say: words('b', 5) }]);
  await chat.ask('Bir', {});
  await shows(texts, 'a3');
  await chat.ask('İki', {});
  await shows(texts, 'b4');
  await settled();
  expect(texts()[1]).not.toContain('a39');
  await shows(texts, 'a39');
  expect(texts()).toEqual(['Bir', words('a', 40), 'İki', words('b', 5)]);
  expect(screen.isGenerating).toBe(false);
});

test('a stopped answer keeps its words, and the next question is heard', async () => {
  const { chat, screen, texts } = await visit();
  model.pauseMs = 50;
  model.play([{ say: words('a', 60) }], [{ say: 'Tamam.' }]);
  await chat.ask('Say', {});
  await shows(texts, 'a3');
  chat.stop();
  expect(screen.isGenerating).toBe(false);
  const said = texts()[1]!;
  const message = `users/seafarer/chat_sessions/${screen.sessionId}/messages/${chat.getMessages()[1]!.id}`;
  const stored = backend.admin.db.doc(message);
  await chat.ask('Yeter mi?', {}); // before those words are stored
  await shows(texts, 'Tamam.');
  expect(texts()).toEqual(['Say', said, 'Yeter mi?', 'Tamam.']);
  const history = JSON.stringify(model.requests.at(-1)?.messages);
  expect(history).toContain(said);
  await expect.poll(async () => (await stored.get()).get('text').trim()).toBe(said);
});

test('an answer is stopped even before it is on its way', async () => {
  const { chat, screen, texts } = await visit();
  model.play([{ say: 'Tamam.' }]);
  const asked = chat.ask('Say', {});
  chat.stop();
  await asked;
  expect(screen.isGenerating).toBe(false);
  await shows(texts, 'Yanıt durduruldu.');
  await chat.ask('Yine de say', {});
  await shows(texts, 'Tamam.');
  expect(texts()).toEqual(['Say', 'Yanıt durduruldu.', 'Yine de say', 'Tamam.']);
});

test('who comes back in the middle of an answer finds it growing', async () => {
  const first = await visit();
  model.pauseMs = 60;
  model.play([{ say: words('a', 40) }]);
  await first.chat.ask('Say', {});
  await shows(first.texts, 'a2');
  const session = first.screen.sessionId!;
  first.chat.close();

  const { chat, screen, texts, settled } = await visit();
  expect(texts()).toEqual([]);
  chat.openSession(session);
  expect([screen.isEmpty, texts()]).toEqual([false, []]); // not known yet: no start page in between
  await shows(texts, 'a6');
  expect(screen.isGenerating).toBe(true);
  chat.openNew();
  expect([screen.isGenerating, texts()]).toEqual([false, []]);
  chat.openSession(session);
  await shows(texts, 'a39');
  await settled();
  expect(texts()).toEqual(['Say', words('a', 40)]);
});

test('an answer that broke off says so, once', async () => {
  const { chat, texts, settled } = await visit();
  model.play([{ say: 'Yarım ' }, 'break'], [{ say: 'Bütün.' }]);
  await chat.ask('Anlat', {});
  await vi.waitFor(() => expect(chat.getMessages()[1]?.isError).toBe(true), 10_000);
  await settled();
  await chat.ask('Anlat', {});
  await shows(texts, 'Bütün.');
  expect(chat.getMessages().map(({ isError }) => isError)).toEqual([undefined, true, undefined, undefined]);
});

test('without a connection an answer waits, and comes whole with it', async () => {
  const { chat, texts, settled, screen } = await visit();
  const { db, rtdb } = client;
  model.pauseMs = 40;
  model.play([{ say: words('a', 40) }]);
  await chat.ask('Say', {});
  await shows(texts, 'a3');
  goOffline(rtdb);
  await disableNetwork(db);
  await new Promise((resolve) => setTimeout(resolve, 2_500));
  expect(screen.isGenerating).toBe(true);
  goOnline(rtdb);
  await enableNetwork(db);
  await shows(texts, 'a39');
  await settled();
  expect(texts()).toEqual(['Say', words('a', 40)]);
});

test('a deleted conversation leaves nothing behind', async () => {
  const { chat, screen, texts, settled } = await visit();
  model.play([{ say: 'Bir.' }]);
  await chat.ask('Silinecek', {});
  await shows(texts, 'Bir.');
  await settled();
  const deleted = screen.sessionId!;
  const next = (await sessions())[1]!.id;
  await chat.deleteSession(deleted);
  expect(screen.sessionId).toBe(next);
  const stored = backend.admin.db.doc(`users/seafarer/chat_sessions/${deleted}`);
  expect((await stored.collection('messages').get()).size).toBe(0);
  expect((await stored.get()).exists).toBe(false);
});
