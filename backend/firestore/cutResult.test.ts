import { expect, it } from 'vitest';
import { openDb } from '../db.js';
import { Chance } from '../testing/chance.js';
import { temporaryFolder } from '../testing/clients.js';
import { CutResult } from './cutResult.js';
import { Query } from './query.js';
import { DocStore } from './store.js';

const ROOT = 'projects/p/databases/d/documents';
const field = (fieldPath: string) => ({ field: { fieldPath } });

it('stays what a new run of the query gives, whatever changes', () => {
  const folder = temporaryFolder();
  const db = openDb(folder.path);
  const store = new DocStore(db);
  const seed = Date.now();
  const chance = new Chance(seed);
  /** Writes or deletes some of 300 posts at once; one in four is closed. */
  const commit = (writes: number, deletions: number) => {
    const version = store.nextVersion();
    const names = new Set(Array.from({ length: writes }, () => `${ROOT}/posts/p${chance.below(300)}`));
    const changes = [...names].map((name) => {
      const fields = {
        pay: { integerValue: String(chance.below(1000)) },
        isOpen: { booleanValue: chance.below(4) > 0 },
      };
      const after = { name, fields, created: version, updated: version };
      return { name, before: store.get(name), after: chance.below(100) < deletions ? null : after, version };
    });
    store.commit(changes, version);
    return changes;
  };
  commit(2000, 0);
  const query = new Query(ROOT, {
    from: [{ collectionId: 'posts' }],
    where: { fieldFilter: { ...field('isOpen'), op: 'EQUAL', value: { booleanValue: true } } },
    orderBy: [field('pay')],
    offset: 2,
    limit: 7,
  });
  const result = new CutResult(query, store);
  for (let round = 0; round < 2000; round++) {
    // Now the posts become few, now many again.
    const changes = commit(1 + chance.below(5), round % 400 < 200 ? 95 : 5);
    const before = result.docs;
    const isTouched = result.follow(changes);
    expect(result.docs, `seed ${seed}, round ${round}`).toEqual(query.run(store));
    if (!isTouched) expect(result.docs).toEqual(before);
  }
  db.close();
  folder.remove();
});
