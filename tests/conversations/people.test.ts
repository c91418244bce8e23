import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { removeFriend, respondFriendRequest, sendFriendRequest } from '@/services/friends/friendCalls';
import { markRequestsSeen } from '@/services/friends/friendRequests';
import { watchAskedPeople, watchFriendRequests, watchFriends } from '@/services/friends/watchFriends';
import { ensureDirectChat, watchDirectChats } from '@/services/messaging/directChats';
import { actAs } from '../support/actor';
import type { Client, LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

vi.mock('@/services/backend/db', () => import('../support/actor'));
vi.mock('@/services/backend/functions', () => import('../support/actor'));

let backend: LocalBackend;
const people = {} as Record<'seafarer' | 'colleague', Client>;
beforeAll(async () => {
  backend = await startWithPeople();
  for (const person of ['seafarer', 'colleague'] as const)
    people[person] = await backend.signIn(addressOf(person));
});
afterAll(() => backend?.stop());

const soon = { timeout: 10_000, interval: 20 };
/** What a listener of this person has told last. */
function follow<Item>(who: keyof typeof people, watch: Watch<LiveItems<Item>>, uid: string = who) {
  actAs(people[who]);
  const told: { items?: readonly Item[]; isRefused?: true } = {};
  watch(
    uid,
    ({ items }) => {
      told.items = items;
    },
    () => {
      told.isRefused = true;
    },
  );
  return told;
}

test('both sides see a request, its mark and the friendship', async () => {
  const asked = follow('seafarer', watchAskedPeople);
  const friends = follow('seafarer', watchFriends);
  const foreign = follow('colleague', watchFriends, 'seafarer');
  const requests = follow('colleague', watchFriendRequests);
  actAs(people.seafarer);
  expect(await sendFriendRequest('colleague')).toBe('sent');
  await expect(sendFriendRequest('seafarer')).rejects.toThrow('Kendinize arkadaşlık isteği gönderemezsiniz.');
  await vi.waitFor(() => {
    expect(asked.items).toEqual(['colleague']);
    expect(requests.items).toMatchObject([{ from: 'seafarer', seenByTo: false }]);
  }, soon);

  actAs(people.colleague);
  await markRequestsSeen(['', requests.items![0]!.id]);
  await vi.waitFor(() => expect(requests.items).toMatchObject([{ seenByTo: true }]), soon);
  await respondFriendRequest('seafarer', true);
  await vi.waitFor(() => {
    expect(friends.items).toMatchObject([{ uid: 'colleague', name: 'Poyraz Kumsal' }]);
    expect([asked.items, requests.items, foreign.isRefused]).toEqual([[], [], true]);
  }, soon);
  await removeFriend('seafarer');
  await vi.waitFor(() => expect(friends.items).toEqual([]), soon);
});

test('a chat is opened once, and stands in both lists', async () => {
  const chats = follow('seafarer', watchDirectChats);
  const me = { uid: 'seafarer', name: 'Deniz Akıntı' };
  const other = { uid: 'colleague', name: 'Poyraz' };
  actAs(people.seafarer);
  const id = await ensureDirectChat(me, other);
  expect(id).toBe('colleague_seafarer');
  const chat = backend.admin.db.doc(`directChats/${id}`);
  const written = { lastMessage: 'Merhaba', lastMessageTime: new Date(), lastSenderId: 'colleague' };
  await chat.update({ ...written, 'unread.seafarer': true });
  actAs(people.colleague);
  await ensureDirectChat({ ...other, name: 'Poyraz Kumsal' }, me);
  await vi.waitFor(() => {
    expect(chats.items).toMatchObject([{ id, lastMessage: 'Merhaba', unread: { seafarer: true } }]);
    expect(chats.items![0]!.participantInfo!.colleague!.name).toBe('Poyraz');
  }, soon);
});
