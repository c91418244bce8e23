import { expect, it } from 'vitest';
import { PROJECT } from '../testing/project.js';
import { serverOfFile } from '../testing/serverOfFile.js';

const server = await serverOfFile();

const ROOT = `projects/${PROJECT}/databases/default/documents`;
const NAME = `${ROOT}/a/large`;
const MANY = 50_000;

const many = <T>(length: number, item: (i: number) => T) => Array.from({ length }, (_, i) => item(i));
const integer = (i: number) => ({ integerValue: String(i) });
const fieldName = (i: number) => `f${i.toString(36)}`;
const NOTHINGS = Object.fromEntries(many(MANY, (i) => [fieldName(i), { nullValue: null }]));
const NUMBERS = many(MANY, integer);

const post = (method: string, request: object) =>
  fetch(`http://127.0.0.1:${server.port}/v1/${ROOT}:${method}`, {
    method: 'POST',
    headers: { authorization: 'Bearer owner' }, // clients store no document of this size
    body: JSON.stringify(request),
  });
const write = (fields: object, more: object = {}) => ({ update: { name: NAME, fields }, ...more });
const commit = (...writes: object[]) => post('commit', { writes });
const change = (transform: (i: number) => object) =>
  write({}, { updateMask: {}, updateTransforms: many(500, transform) });

/** Whatever looks at every field again for each of them takes minutes here, and everybody else waits. */
it.each<[string, object, () => Promise<Response>]>([
  [
    'a mask of all fields',
    {},
    () => commit(write(NOTHINGS, { updateMask: { fieldPaths: many(MANY, fieldName) } })),
  ],
  [
    'a mask of all fields of one map',
    {},
    () => {
      const fieldPaths = many(MANY, (i) => `map.${fieldName(i)}`);
      return commit(write({ map: { mapValue: { fields: NOTHINGS } } }, { updateMask: { fieldPaths } }));
    },
  ],
  [
    'hundreds of transforms',
    NOTHINGS,
    () => commit(change((i) => ({ fieldPath: fieldName(i), increment: integer(1) }))),
  ],
  [
    'hundreds of removals from a long list',
    { list: { arrayValue: { values: NUMBERS } } },
    () => commit(change((i) => ({ fieldPath: 'list', removeAllFromArray: { values: [integer(i)] } }))),
  ],
  [
    'thousands of writes',
    NOTHINGS,
    () => commit(...many(5000, (i) => write({ x: integer(i) }, { updateMask: { fieldPaths: ['x'] } }))),
  ],
  [
    'a question for thousands of fields, thousands of times',
    NOTHINGS,
    () =>
      post('batchGet', { documents: many(5000, () => NAME), mask: { fieldPaths: many(MANY, fieldName) } }),
  ],
])(
  'gets through a large document with %s in seconds',
  async (_, before, send) => {
    await commit(write(before));
    expect((await send()).status).toBe(200);
  },
  10_000,
);
