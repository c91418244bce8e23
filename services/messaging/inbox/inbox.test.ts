import { expect, test } from 'vitest';
import type { Friend } from '@/services/friends/friend';
import { companyEntries } from './companyEntries';
import { countUnread, foldEntries, visibleEntries } from './inboxEntry';
import { type SeafarerInbox, seafarerEntries } from './seafarerEntries';

const at = (seconds: number) => ({ seconds, nanoseconds: 0 });
const friend = (uid: string, rank = '') => ({
  uid,
  name: uid,
  photoURL: null,
  rank,
  vessel: '',
  addedAt: null,
});
const from = (companyUid: string, id: string, time: number | null, more = {}) => ({
  ...{ id, companyUid, companyName: companyUid, jobTitle: `İlan ${id}`, lastMessage: 'Merhaba' },
  ...{ lastMessageTime: time === null ? null : at(time), ...more },
});
const direct = (other: string, time: number, more = {}) => ({
  ...{
    id: `me_${other}`,
    participants: ['me', other],
    participantInfo: { [other]: { uid: other, name: other } },
  },
  ...{ lastMessage: 'Görüşürüz', lastMessageTime: at(time), ...more },
});
const inbox = {
  applications: [from('pruva', 'a1', 10), from('pruva', 'a2', 30), from('pruva', 'a3', null)],
  supportChat: { lastMessage: 'Hoş geldin', lastMessageTime: at(20) },
  directChats: [direct('selin', 5, { unread: { me: true } })],
  friends: [friend('selin'), friend('kaan', 'Aşçı'), friend('murat')] as Friend[],
} as SeafarerInbox;
const entries = (more: Partial<SeafarerInbox> = {}) =>
  seafarerEntries('me', { ...inbox, ...more }, (uid) => `logo:${uid}`);

test('everything with one company or person lies in one folder, what is new on top', () => {
  const shown = foldEntries(entries()).map(({ title, threads }) => [title, ...threads.map(({ id }) => id)]);
  expect(shown).toEqual([
    ['selin', 'me_selin'],
    ['pruva', 'a2', 'a1'],
    ['Keldo Resmî Destek', 'support_me'],
    ['kaan', 'kaan_me'],
    ['murat', 'me_murat'],
  ]);
  const news = entries({
    applications: [from('pruva', 'a1', 10, { unreadCandidate: true }), from('pruva', 'a2', 30)],
  });
  expect(countUnread(news)).toBe(2);
  expect(foldEntries(news)[0]).toMatchObject({
    ...{ id: 'pruva', unread: true, unreadCount: 1, lastMessageTime: at(30), avatarPhotoURL: 'logo:pruva' },
    threads: [{ id: 'a1' }, { id: 'a2' }],
  });
});

test('a search looks at names, posts, ranks and the last words of friends', () => {
  const find = (search: string) => visibleEntries(entries(), 'active', search).map(({ id }) => id);
  expect(find('GÖRÜŞ')).toEqual(['me_selin']);
  expect(find('aşçı')).toEqual(['kaan_me']);
  expect(find('a2 pruva ')).toEqual(['a2']);
  expect(visibleEntries(entries(), 'archive', '')).toEqual([]);
});

test("a company finds an applicant's posts and direct chat in one folder", () => {
  const application = (id: string, more = {}) => ({ id, candidateUid: 'ada', jobTitle: id, ...more });
  const company = companyEntries(
    'me',
    {
      applications: [
        application('Kaptan', { lastMessageTime: at(3), archived: true }),
        application('Aşçı', { lastMessageTime: at(2), unreadCompany: true }),
        application('Yağcı'),
      ],
      supportChat: {},
      directChats: [direct('ada', 9, { mutedBy: { me: true } })],
    },
    () => ({ name: 'Ada Kıyı' }),
  );
  const [folder, ...others] = foldEntries(visibleEntries(company, 'active', ''));
  expect(others).toEqual([]);
  expect(folder).toMatchObject({
    ...{ id: 'ada', title: 'Ada Kıyı', unreadCount: 1 },
    threads: [{ title: 'Aşçı' }, { title: 'Direkt Mesaj', raw: { isMuted: true } }],
  });
});
