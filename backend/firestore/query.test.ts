import {
  addDoc,
  and,
  average,
  Bytes,
  collection,
  collectionGroup,
  count,
  doc,
  documentId,
  endBefore,
  type Firestore,
  GeoPoint,
  getAggregateFromServer,
  getCountFromServer,
  getDocs,
  getDocsFromCache,
  getDocsFromServer,
  limit,
  limitToLast,
  or,
  orderBy,
  type Query,
  type QueryConstraint,
  type QuerySnapshot,
  query,
  setDoc,
  startAfter,
  startAt,
  sum,
  Timestamp,
  vector,
  where,
} from 'firebase/firestore';
import { beforeAll, describe, expect, it } from 'vitest';
import { connectClient } from '../testing/clients.js';
import { serverOfFile } from '../testing/serverOfFile.js';

const server = await serverOfFile();
/** Holds all data: its own evaluation of a query is the judge. */
let db: Firestore;
/** Holds nothing, so that it shows what the server sends and nothing else. */
let stranger: Firestore;

/** One value of every type, and those that sort in surprising ways. */
const VALUES = [
  null,
  false,
  true,
  Number.NaN,
  Number.NEGATIVE_INFINITY,
  -1.5,
  0,
  1,
  2,
  9_007_199_254_740_991,
  Timestamp.fromMillis(0),
  new Timestamp(1_700_000_000, 120_000_000),
  new Timestamp(1_700_000_000, 5_000_000),
  '',
  'a',
  'B',
  'ı',
  '\uffee',
  '😀',
  Bytes.fromUint8Array(new Uint8Array([1, 2])),
  new GeoPoint(1, 2),
  [],
  [1, 'a'],
  [2],
  vector([1, 2]),
  {},
  { a: 1 },
  { a: 1, b: null },
  { b: 1 },
];

beforeAll(async () => {
  db = connectClient(server.port);
  stranger = connectClient(server.port, { forgetful: true });
  const ports = VALUES.map((v, i) =>
    setDoc(doc(db, `ports/p${i}`), {
      v,
      n: i % 5,
      tags: [i % 3, i % 7],
      place: { sea: i % 2 ? 'Ege' : 'Marmara' },
    }),
  );
  const ships = Array.from({ length: 12 }, (_, i) =>
    addDoc(collection(db, `fleets/f${i % 2}/ships`), { tons: i * 100, flag: i % 3 ? 'TR' : 'MT' }),
  );
  await Promise.all([...ports, setDoc(doc(db, 'ports/without'), { n: 2 }), ...ships]);
  // The client's cache has to know everything before it can judge.
  await getDocs(collection(db, 'ports'));
  await getDocs(collectionGroup(db, 'ships'));
});

type Build = (db: Firestore) => Query;
const ports =
  (...constraints: QueryConstraint[]): Build =>
  (db) =>
    query(collection(db, 'ports'), ...constraints);
const ships =
  (...constraints: QueryConstraint[]): Build =>
  (db) =>
    query(collectionGroup(db, 'ships'), ...constraints);

describe('finds what the client finds in its own copy of the data', () => {
  const queries: [string, Build][] = [
    ['everything', ports()],
    ['all types in order', ports(orderBy('v'))],
    ['all types backwards', ports(orderBy('v', 'desc'), orderBy('n'))],
    ...VALUES.filter((value) => value !== null && !Number.isNaN(value)).flatMap((value, i) =>
      (['==', '!=', '<', '<=', '>', '>='] as const).map((operator): [string, Build] => [
        `v ${operator} value ${i}`,
        ports(where('v', operator, value)),
      ]),
    ),
    ['null', ports(where('v', '==', null))],
    ['not null', ports(where('v', '!=', null))],
    ['NaN', ports(where('v', '==', Number.NaN))],
    ['not NaN', ports(where('v', '!=', Number.NaN))],
    ['in', ports(where('v', 'in', [1, 'a', true]))],
    ['not in', ports(where('v', 'not-in', [1, 'a']))],
    ['in lists', ports(where('v', 'in', [[2], [1, 'a']]))],
    ['a member of a list', ports(where('tags', 'array-contains', 2), orderBy('n'))],
    ['one of several members', ports(where('tags', 'array-contains-any', [2, 6]))],
    [
      'or',
      (db) =>
        query(collection(db, 'ports'), or(where('n', '==', 1), and(where('v', '>', 0), where('n', '>', 3)))),
    ],
    ['a field of a map', ports(where('place.sea', '==', 'Ege'), where('n', '>=', 2))],
    ['two ranges', ports(where('n', '>', 1), where('v', '>=', 0), orderBy('n', 'desc'))],
    ['a range on another field than the order', ports(where('v', '>=', 0), orderBy('n', 'desc'), limit(3))],
    ['ids', ports(where(documentId(), 'in', ['p3', 'p1', 'nowhere']))],
    ['ids in a range', ports(where(documentId(), '>=', 'p2'), where(documentId(), '<', 'p3'))],
    ['the first', ports(orderBy('n'), limit(4))],
    ['the last', ports(orderBy('n'), limitToLast(4))],
    ['from a value on', ports(orderBy('n', 'desc'), startAt(3), endBefore(1))],
    ['a group of collections', ships(where('flag', '==', 'TR'), orderBy('tons', 'desc'))],
  ];
  it.each(queries)('%s', async (_, build) => {
    const expected = paths(await getDocsFromCache(build(db)));
    expect(paths(await getDocsFromServer(build(stranger)))).toEqual(expected);
    // The client hides what does not belong in a result, but not from the count.
    expect((await getCountFromServer(build(stranger))).data().count).toBe(expected.length);
  });
});

const paths = (result: QuerySnapshot) => result.docs.map((found) => found.ref.path);

it('goes through a collection page by page', async () => {
  const seen: string[] = [];
  const page = (...from: QueryConstraint[]) =>
    getDocsFromServer(ports(orderBy('n'), ...from, limit(7))(stranger));
  for (let found = await page(); found.size; found = await page(startAfter(found.docs.at(-1))))
    seen.push(...paths(found));
  expect(seen).toEqual(paths(await getDocsFromCache(ports(orderBy('n'))(db))));
});

it('counts, adds up and averages', async () => {
  const wanted = { ships: count(), tons: sum('tons'), mean: average('tons'), nothing: average('flag') };
  const found = await getAggregateFromServer(ships(where('tons', '>=', 900))(stranger), wanted);
  expect(found.data()).toEqual({ ships: 3, tons: 3000, mean: 1000, nothing: null });
});
