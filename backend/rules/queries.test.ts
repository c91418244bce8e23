import {
  and,
  collection,
  collectionGroup,
  documentId,
  getCountFromServer,
  getDocsFromServer,
  limit,
  or,
  orderBy,
  type QueryConstraint,
  type QueryFilterConstraint,
  query,
  where,
} from 'firebase/firestore';
import { expect, it } from 'vitest';
import { connectClient } from '../testing/clients.js';
import { serverOfFile } from '../testing/serverOfFile.js';

const RULES = `service cloud.firestore {
  match /databases/{database}/documents {
    match /owned/{id} { allow list: if resource.data.owner == request.auth.uid; }
    match /posts/{id} { allow list: if resource.data.status in ['active', 'closed']; }
    match /games/{id} { allow list: if request.auth.uid in resource.data.players; }
    match /dated/{id} { allow list: if resource.data.year >= 2020 && resource.data.year != null; }
    match /chats/{id} { allow list: if resource.data.from == request.auth.uid || resource.data.to == request.auth.uid; }
    match /nested/{id} { allow list: if resource.data.get('place', {}).get('port', '') == 'İzmir'; }
    match /people/{uid} { allow list: if uid == request.auth.uid; }
    match /few/{id} { allow list: if request.query.limit <= 10; }
    match /hidden/{id} { allow get; }
    match /fleets/{id}/ships/{ship} { allow list: if true; }
    match /{path=**}/logs/{id} { allow list: if resource.data.public == true; }
  }
}`;

const server = await serverOfFile(RULES);
const ada = connectClient(server.port, { uid: 'ada' });

const mine = where('owner', '==', 'ada');
const from = where('from', '==', 'ada');
const to = where('to', '==', 'ada');

it.each<[allowed: boolean, name: string, where: string, ...QueryConstraint[]]>([
  [true, 'the own ones', 'owned', mine],
  [true, 'the own ones, narrowed', 'owned', mine, where('year', '>', 2000), orderBy('year'), limit(5)],
  [false, 'all', 'owned'],
  [false, 'those of somebody else', 'owned', where('owner', '==', 'can')],
  [false, 'the own ones and others', 'owned', where('owner', 'in', ['ada', 'can'])],
  [false, 'all but one', 'owned', where('owner', '!=', 'can')],
  [true, 'some of the open values', 'posts', where('status', 'in', ['closed', 'active'])],
  [false, 'an open and a hidden value', 'posts', where('status', 'in', ['closed', 'draft'])],
  [true, 'lists that hold the caller', 'games', where('players', 'array-contains', 'ada')],
  [false, 'lists that hold one of two', 'games', where('players', 'array-contains-any', ['ada', 'can'])],
  [true, 'a narrower range', 'dated', where('year', '>', 2021)],
  [true, 'the same range', 'dated', where('year', '>=', 2020)],
  [false, 'a wider range', 'dated', where('year', '>=', 2019)],
  [false, 'a range to the other side', 'dated', where('year', '<', 2030)],
  [true, 'a field of a map', 'nested', where('place.port', '==', 'İzmir')],
  [true, 'the own document by its id', 'people', where(documentId(), '==', 'ada')],
  [false, 'more documents by id', 'people', where(documentId(), 'in', ['ada', 'can'])],
  [true, 'few at a time', 'few', limit(10)],
  [false, 'many at a time', 'few', limit(11)],
  [false, 'no limit at all', 'few'],
  [false, 'what may only be read one by one', 'hidden'],
  [true, 'a collection of one document', 'fleets/f1/ships'],
  [true, 'part of a deep collection', 'fleets/f1/logs', where('public', '==', true)],
])('%s: %s in %s', async (allowed, _, path, ...constraints) => {
  expect(await outcome(query(collection(ada, path), ...constraints))).toBe(allowed);
});

it.each<[boolean, string, QueryFilterConstraint]>([
  [true, 'both sides allowed', or(from, to)],
  [true, 'more conditions beside it', and(or(from, to), where('year', '==', 2026))],
  [false, 'one side open', or(from, where('year', '==', 2026))],
])('%s: or with %s', async (allowed, _, filter) => {
  expect(await outcome(query(collection(ada, 'chats'), filter as ReturnType<typeof or>))).toBe(allowed);
});

it('opens a group of collections only where the rule holds at every depth', async () => {
  expect(await outcome(query(collectionGroup(ada, 'ships')))).toBe(false);
  expect(await outcome(query(collectionGroup(ada, 'logs'), where('public', '==', true)))).toBe(true);
  expect(await outcome(query(collectionGroup(ada, 'logs')))).toBe(false);
});

/** Listeners, plain reads and counts all have to give the same answer. */
async function outcome(asked: Parameters<typeof getDocsFromServer>[0]): Promise<boolean> {
  const answers = await Promise.allSettled([getDocsFromServer(asked), getCountFromServer(asked)]);
  expect(new Set(answers.map((answer) => answer.status)).size).toBe(1);
  for (const answer of answers)
    if (answer.status === 'rejected') expect(answer.reason.code).toBe('permission-denied');
  return answers[0].status === 'fulfilled';
}
