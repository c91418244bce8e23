import { describe, expect, it } from 'vitest';
import { PROJECT } from '../testing/project.js';
import { serverOfFile } from '../testing/serverOfFile.js';

const server = await serverOfFile();

const DOCUMENTS = `projects/${PROJECT}/databases/default/documents`;
const post = (path: string, body: string) =>
  fetch(`http://127.0.0.1:${server.port}${path}`, { method: 'POST', body });
const call = (method: string, request: unknown) =>
  post(`/v1/${DOCUMENTS}:${method}`, JSON.stringify(request));
const write = (name: string, fields: object) => ({
  writes: [{ update: { name: `${DOCUMENTS}/${name}`, fields } }],
});
const many = <T>(length: number, item: (i: number) => T) => Array.from({ length }, (_, i) => item(i));
const number = (i: number) => ({ integerValue: String(i) });
const filter = (op: string, value: object) => ({ fieldFilter: { field: { fieldPath: 'n' }, op, value } });
const isOne = () => filter('EQUAL', number(1));
const isNoneOf = (values: object[]) => filter('NOT_IN', { arrayValue: { values } });
const find = (filters: object[]) => ({
  structuredQuery: {
    from: [{ collectionId: 'a' }],
    ...(filters.length && { where: { compositeFilter: { op: 'AND', filters } } }),
  },
});
const nested = (depth: number): object =>
  depth ? { mapValue: { fields: { deeper: nested(depth - 1) } } } : { nullValue: null };

describe('refuses what it cannot read or store', () => {
  const cases: [string, number, () => Promise<Response>][] = [
    ['no JSON', 400, () => post(`/v1/${DOCUMENTS}:commit`, '{"writes":')],
    ['JSON that is no object', 400, () => call('commit', 'writes')],
    ['an unknown call', 501, () => call('dropEverything', {})],
    ['a call named like a property of every object', 501, () => call('constructor', {})],
    ['a broken address', 400, () => post(`/v1/${DOCUMENTS}/%E0%A4:runQuery`, '{}')],
    ['a list of the wrong type', 400, () => call('commit', { writes: 'all' })],
    ['a value without a type', 400, () => call('commit', write('a/b', { n: {} }))],
    [
      'a value of two types',
      400,
      () => call('commit', write('a/b', { n: { stringValue: '', integerValue: '1' } })),
    ],
    [
      'a list in a list',
      400,
      () => call('commit', write('a/b', { n: { arrayValue: { values: [{ arrayValue: {} }] } } })),
    ],
    ['endless maps', 400, () => call('commit', write('a/b', { n: nested(500) }))],
    ['a reserved field', 400, () => call('commit', write('a/b', { __name__: { stringValue: '' } }))],
    ['a zero in a name', 400, () => call('commit', write('a/b\0c', {}))],
    ['half a character in a name', 400, () => call('commit', write('a/\ud83d', {}))],
    ['a path that climbs', 400, () => call('commit', write('a/..', {}))],
    ['a collection in place of a document', 400, () => call('commit', write('a/b/c', {}))],
    [
      'another project',
      400,
      () => call('batchGet', { documents: ['projects/other/databases/default/documents/a/b'] }),
    ],
    [
      'an unknown operator',
      400,
      () =>
        call('runQuery', {
          structuredQuery: {
            from: [{ collectionId: 'a' }],
            where: { fieldFilter: { field: { fieldPath: 'n' }, op: 'LIKE', value: { nullValue: null } } },
          },
        }),
    ],
    [
      'an order by nothing',
      400,
      () => call('runQuery', { structuredQuery: { from: [{ collectionId: 'a' }], orderBy: [{}] } }),
    ],
    [
      'a sum of nothing',
      400,
      () =>
        call('runAggregationQuery', {
          structuredAggregationQuery: {
            structuredQuery: { from: [{ collectionId: 'a' }] },
            aggregations: [{ sum: {} }],
          },
        }),
    ],
    ['an expired transaction', 400, () => call('commit', { transaction: 'AAAA' })],
    ['more filters than the hosted backend', 400, () => call('runQuery', find(many(101, isOne)))],
    ['a long list of what not to find', 400, () => call('runQuery', find([isNoneOf(many(11, number))]))],
    [
      'more sums than the hosted backend',
      400,
      () => {
        const aggregations = many(6, () => ({ sum: { field: { fieldPath: 'n' } } }));
        return call('runAggregationQuery', { structuredAggregationQuery: { ...find([]), aggregations } });
      },
    ],
    [
      'more transforms of a document than the hosted backend',
      400,
      () => {
        const updateTransforms = many(501, (i) => ({ fieldPath: `f${i}`, increment: number(1) }));
        return call('commit', { writes: [{ update: { name: `${DOCUMENTS}/a/b` }, updateTransforms }] });
      },
    ],
  ];
  it.each(cases)('%s', async (_, status, send) => {
    const response = await send();
    expect(await response.json()).toMatchObject({ error: { code: status } });
    expect(response.status).toBe(status);
  });
});

it('ends only the stream on which nonsense arrives', async () => {
  const open = (body: string) => post(`/google.firestore.v1.Firestore/Write/channel?VER=8&RID=1`, body);
  const id = /"c","([^"]+)"/.exec(await (await open('count=1&ofs=0&req0___data__=%7Bnonsense')).text())![1];
  const back = await fetch(
    `http://127.0.0.1:${server.port}/google.firestore.v1.Firestore/Write/channel?SID=${id}&RID=rpc&AID=0&CI=1`,
  );
  expect(await back.text()).toMatch(/INVALID_ARGUMENT.*"close"/s);
  expect((await call('commit', write('a/b', {}))).status).toBe(200);
});

describe('a document may have 1 MiB, counted as the hosted backend does', () => {
  const MOST = 1_048_576;
  /** The name takes 20 bytes, the document itself 32, each text its name, its length and 2 more. */
  const texts = (bytes: number) => {
    const rest = bytes - 20 - 32 - 2 * 3;
    return { x: { stringValue: 'ş'.repeat(250_000) }, y: { stringValue: 'y'.repeat(rest - 500_000) } };
  };
  it('and not a byte more', async () => {
    expect((await call('commit', write('a/b', texts(MOST)))).status).toBe(200);
    const refusal = await call('commit', write('a/b', texts(MOST + 1)));
    expect(await refusal.json()).toEqual({
      error: {
        code: 400,
        status: 'INVALID_ARGUMENT',
        message:
          `Document '${DOCUMENTS}/a/b' cannot be written because its size (1,048,577 bytes) exceeds the ` +
          'maximum allowed size of 1,048,576 bytes.',
      },
    });
  });
  it('and one text a little less', async () => {
    const photo = { stringValue: 'x'.repeat(1_048_488) };
    const refusal = await call('commit', write('a/b', { photo }));
    expect(await refusal.text()).toContain('The value of property \\"photo\\" is longer than 1048487 bytes.');
  });
});
