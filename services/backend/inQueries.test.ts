import { beforeEach, expect, test, vi } from 'vitest';
import { chunkArray } from '@/utils/chunkArray';
import { fetchDocsOrNull, groupDocsByFieldIn, queryDocsByFieldIn } from './inQueries';

type Fields = Record<string, unknown>;
const store = vi.hoisted(() => ({
  docs: {} as Record<string, Fields>,
  asked: [] as string[][],
  isOffline: false,
}));
vi.mock('./db', () => ({ db: {} }));
vi.mock('firebase/firestore', () => ({
  collection: () => ({}),
  documentId: () => 'id',
  where: (field: string, _in: string, values: string[]) => ({ field, values }),
  query: (_collection: object, filter: object) => filter,
  getDocs: async ({ field, values }: { field: string; values: string[] }) => {
    store.asked.push(values);
    if (values.includes('broken')) throw new Error('unavailable');
    const found = Object.entries(store.docs).filter(([id, fields]) =>
      values.includes(field === 'id' ? id : (fields[field] as string)),
    );
    const docs = found.map(([id, fields]) => ({ id, data: () => fields, get: (f: string) => fields[f] }));
    return { docs, metadata: { fromCache: store.isOffline } };
  },
}));
beforeEach(() => {
  store.asked = [];
  store.isOffline = false;
  store.docs = { a: { of: 'ada', n: 1 }, b: { of: 'can', n: 2 }, c: { of: 'ada', n: 3 } };
});

test('slices of 30, never of none', () => {
  expect(chunkArray(Array.from({ length: 61 })).map((slice) => slice.length)).toEqual([30, 30, 1]);
  expect(() => chunkArray([1], 0)).toThrow('chunkArray: size >= 1 olmalı');
});

test('asks once for each id that is one, and not at all for none', async () => {
  expect(await fetchDocsOrNull('x', ['a', 'gone', 'a', '', 7])).toEqual(
    new Map([
      ['a', store.docs.a],
      ['gone', null],
    ]),
  );
  expect(await fetchDocsOrNull('x', ['', null])).toEqual(new Map());
  expect(store.asked).toEqual([['a', 'gone']]);
  store.isOffline = true;
  expect(await fetchDocsOrNull('x', ['a', 'gone'])).toEqual(new Map([['a', store.docs.a]]));
});

test('a failed slice only lacks its own documents', async () => {
  const others = Array.from({ length: 30 }, (_, n) => `nobody${n}`);
  const found = await queryDocsByFieldIn('x', 'of', ['broken', ...others, 'can']);
  expect(found.map((doc) => doc.id)).toEqual(['b']);
});

test('groups by the value of the field', async () => {
  const groups = await groupDocsByFieldIn('x', 'of', ['can', 'ada']);
  expect(groups.get('ada')).toEqual([store.docs.a, store.docs.c]);
  expect(groups.get('can')).toEqual([store.docs.b]);
});
