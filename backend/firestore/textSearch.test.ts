import { doc, setDoc } from 'firebase/firestore';
import { execute, score } from 'firebase/firestore/pipelines';
import { beforeAll, describe, expect, it } from 'vitest';
import { connectClient } from '../testing/clients.js';
import { serverOfFile } from '../testing/serverOfFile.js';
import { Indexes } from './indexes.js';

const searched = ['name', 'owner'].map((fieldPath) => ({ fieldPath, searchConfig: {} }));
const ofShips = { collectionGroup: 'ships', queryScope: 'COLLECTION', fields: searched };
const server = await serverOfFile(undefined, new Indexes([ofShips]));
const db = connectClient(server.port);

const POSTS = {
  master: { title: 'Uzakyol Kaptanı', ship: 'M/T İskenderun Yıldızı', text: 'Kimyasal tanker, altı ay' },
  fitter: {
    title: 'Fitter',
    ship: 'Çanakkale',
    text: 'Kaptan ve başmühendis ile çalışacak, kaynak bilen kişi',
  },
  cook: { title: 'Aşçı', ship: 'Ege', logo: 'https://example.com/kaptan.png', owner: 'kaptan7XkQ29fLmZpTr0' },
};

beforeAll(async () => {
  await Promise.all(Object.entries(POSTS).map(([id, post]) => setDoc(doc(db, 'posts', id), post)));
});

async function search(query: string, limit = 60, collection = 'posts'): Promise<string[]> {
  const found = db
    .pipeline()
    .collection(collection)
    .search({ query, languageCode: 'tr', sort: score().descending(), limit });
  return (await execute(found)).results.map((result) => result.id!);
}

describe('finds posts as people type', () => {
  it.each([
    ['kaptan', ['master', 'fitter'], 'the title before the description, no addresses and no ids'],
    ['KAPTANI', ['master'], 'capitals'],
    ['iskenderun yildizi', ['master'], 'a Turkish name from a foreign keyboard'],
    ['ISKENDERUN', ['master'], 'the capital of the other i'],
    ['çanak', ['fitter'], 'the beginning of a word'],
    ['as', ['cook'], 'two letters'],
    ['tanker kaynak', [], 'every word must be there'],
    ['ay, altı!', ['master'], 'signs between the words'],
    ['- / -', [], 'only signs'],
  ])('"%s" gives %j: %s', async (text, expected) => {
    expect(await search(text)).toEqual(expected);
  });
});

it('gives the best ones when there is a limit', async () => {
  expect(await search('kaptan', 1)).toEqual(['master']);
});

it('looks only at the fields that were named for a collection', async () => {
  await setDoc(doc(db, 'ships', 'ege'), { name: 'Ege', flag: 'Türkiye' });
  await setDoc(doc(db, 'ships', 'ufuk'), { name: 'Ufuk', owner: 'Turkuaz Pusula Denizcilik' });
  expect(await search('tur', 60, 'ships')).toEqual(['ufuk']);
});

it('says what it does not support instead of giving a wrong answer', async () => {
  await expect(execute(db.pipeline().collection('posts').limit(1))).rejects.toThrow('does not support');
});
