import { collection, collectionGroup, getDocs, limitToLast, orderBy, query, where } from 'firebase/firestore';
import { beforeEach, expect, it, vi } from 'vitest';
import { connectClient } from '../testing/clients.js';
import { serverOfFile } from '../testing/serverOfFile.js';
import { Indexes } from './indexes.js';

const up = (fieldPath: string) => ({ fieldPath, order: 'ASCENDING' });
const down = (fieldPath: string) => ({ fieldPath, order: 'DESCENDING' });
const of = (collectionGroup: string, ...fields: object[]) =>
  ({ collectionGroup, queryScope: 'COLLECTION', fields }) as never;

const known = [
  of('posts', up('company'), down('time')),
  of('posts', up('rank'), down('time')),
  of('posts', up('status'), up('until')),
  of('chats', { fieldPath: 'people', arrayConfig: 'CONTAINS' }),
];
const server = await serverOfFile(undefined, new Indexes(known));
const db = connectClient(server.port);
const posts = collection(db, 'posts');
const chats = collection(db, 'chats');

const log = vi.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => log.mockClear());

it.each([
  ['a whole collection', query(posts)],
  ['one value', query(posts, where('company', '==', 'a'))],
  [
    'two values with an index each, in order',
    query(posts, where('company', '==', 'a'), where('rank', 'in', ['b']), orderBy('time', 'desc')),
  ],
  ['a value and a span', query(posts, where('status', '==', 'open'), where('until', '<', 5))],
  [
    'a yes or no beside another value',
    query(posts, where('company', '==', 'a'), where('urgent', '==', true)),
  ],
  ['the end of a list', query(posts, where('company', '==', 'a'), orderBy('time'), limitToLast(5))],
  [
    'a field named by an id',
    query(chats, where('people', 'array-contains', 'a'), where('unread.a', '==', true)),
  ],
])('has nothing to tell of %s', async (_, asked) => {
  await getDocs(asked);
  expect(log).not.toHaveBeenCalled();
});

it.each([
  ['no index on the value', query(posts, where('ship', '==', 'a')), of('posts', up('ship'))],
  [
    'none on the second value',
    query(posts, where('company', '==', 'a'), where('port', '==', 'b')),
    of('posts', up('port')),
  ],
  [
    'the order is another',
    query(posts, where('company', '==', 'a'), orderBy('time')),
    of('posts', up('company'), up('time')),
  ],
  ['there is an order only', query(posts, orderBy('time', 'desc')), of('posts', down('time'))],
  [
    'a list is asked for a value of its own',
    query(chats, where('people', '==', ['a'])),
    of('chats', up('people')),
  ],
  [
    'collections of all places are searched',
    query(collectionGroup(db, 'posts'), where('company', '==', 'a')),
    { ...(of('posts', up('company')) as object), queryScope: 'COLLECTION_GROUP' },
  ],
])('names the index when %s', async (_, asked, index) => {
  await getDocs(asked);
  await getDocs(asked);
  expect(log.mock.calls).toEqual([[expect.stringContaining(JSON.stringify(index))]]);
});
