import type { DocumentData } from 'firebase/firestore';
import { DATABASE_ID, firebaseConfig, localBackend } from '@/services/settings';
import { checkConnection } from './connection';

/**
 * Documents by one plain request each. The document client is 165 KiB and opens a channel first: nobody shall wait for
 * that to read a post. All that is live or remembered stays the client's. A sign-in token also opens what its owner may
 * see: long lists of people come this way, since the client needs a hundred times as long to note each of them.
 */
const HOST = localBackend?.url ?? 'https://firestore.googleapis.com';
const DOCUMENTS = `projects/${firebaseConfig.projectId}/databases/${DATABASE_ID}/documents`;
const PATIENCE = 10_000;
const REFUSED = 403;

type Comparable = string | number | boolean | Date | readonly string[];
export type Condition = readonly [field: string, operator: keyof typeof OPERATORS, value: Comparable];
type PlainQuery = {
  collection: string;
  conditions: readonly Condition[];
  /** Descending; without it by id. */
  orderBy?: string;
  limit?: number;
};

const OPERATORS = {
  '==': 'EQUAL',
  in: 'IN',
  '<': 'LESS_THAN',
  '>=': 'GREATER_THAN_OR_EQUAL',
} as const;

/** A value as the protocol writes it, under the name of its kind. */
type Wrapped = { [kind: string]: unknown };
type Found = { name: string; fields?: Record<string, Wrapped> };

function wrap(value: Comparable): Wrapped {
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'number') return { doubleValue: value };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  return { arrayValue: { values: value.map(wrap) } };
}

/** To the nanosecond, as the client's own timestamps: a later page begins exactly there. */
function readTimestamp(text: string) {
  const [, second = '', fraction = ''] = /^([^.Z]+)(?:\.(\d+))?Z$/.exec(text) ?? [];
  return { seconds: Date.parse(`${second}Z`) / 1000, nanoseconds: Number(fraction.padEnd(9, '0')) };
}

function unwrap(value: Wrapped): unknown {
  const [[kind, held] = ['nullValue']] = Object.entries(value);
  if (kind === 'nullValue') return null;
  if (kind === 'integerValue' || kind === 'doubleValue') return Number(held);
  if (kind === 'timestampValue') return readTimestamp(held as string);
  if (kind === 'arrayValue') return ((held as { values?: Wrapped[] }).values ?? []).map(unwrap);
  if (kind === 'mapValue') return unwrapFields((held as Found).fields);
  return held;
}
const unwrapFields = (fields: Found['fields'] = {}) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, unwrap(value)]));

export type PlainDocument = DocumentData & { id: string };
const documentOf = ({ name, fields }: Found): PlainDocument => ({
  ...unwrapFields(fields),
  id: name.slice(name.lastIndexOf('/') + 1),
});

/** Its codes are those of the document client. */
class PlainRequestError extends Error {
  constructor(readonly code: 'permission-denied' | 'unavailable') {
    super(code);
  }
}

async function ask<Answer>(call: string, request: object, token?: string): Promise<Answer[]> {
  try {
    // As plain text, or the browser would first ask whether it may ask.
    const response = await fetch(`${HOST}/v1/${DOCUMENTS}:${call}?key=${firebaseConfig.apiKey}`, {
      method: 'POST',
      headers: { 'content-type': 'text/plain', ...(token && { authorization: `Bearer ${token}` }) },
      body: JSON.stringify(request),
      signal: AbortSignal.timeout(PATIENCE),
    });
    if (response.ok) return await response.json();
    if (response.status === REFUSED) throw new PlainRequestError('permission-denied');
  } catch (error) {
    if (error instanceof PlainRequestError) throw error;
    void checkConnection();
  }
  throw new PlainRequestError('unavailable');
}

function documentsOf({ collection, conditions, orderBy }: Omit<PlainQuery, 'limit'>) {
  const filters = conditions.map(([fieldPath, operator, value]) => ({
    fieldFilter: { field: { fieldPath }, op: OPERATORS[operator], value: wrap(value) },
  }));
  const where = filters.length > 0 ? { compositeFilter: { op: 'AND', filters } } : undefined;
  return {
    from: [{ collectionId: collection }],
    where,
    orderBy: orderBy ? [{ field: { fieldPath: orderBy }, direction: 'DESCENDING' }] : undefined,
  };
}

export async function queryPlainly({ limit, ...documents }: PlainQuery, token?: string) {
  const structuredQuery = { ...documentsOf(documents), limit };
  const rows = await ask<{ document?: Found }>('runQuery', { structuredQuery }, token);
  return rows.flatMap(({ document }) => (document ? [documentOf(document)] : []));
}

/** In the order of a list over the same fields, whose index then serves both. */
export async function countPlainly(documents: Omit<PlainQuery, 'limit'>) {
  const structuredAggregationQuery = {
    structuredQuery: documentsOf(documents),
    aggregations: [{ alias: 'count', count: {} }],
  };
  type Count = { result: { aggregateFields: { count: Wrapped } } };
  const [row] = await ask<Count>('runAggregationQuery', { structuredAggregationQuery });
  return unwrap(row!.result.aggregateFields.count) as number;
}

/** Those that exist, in no useful order. One that is closed refuses them all. */
export async function readSeveralPlainly(paths: readonly string[], token?: string) {
  const documents = paths.map((path) => `${DOCUMENTS}/${path}`);
  const rows = await ask<{ found?: Found }>('batchGet', { documents }, token);
  return rows.flatMap(({ found }) => (found ? [documentOf(found)] : []));
}

/** Null when there is no such document. */
export const readPlainly = async (path: string): Promise<PlainDocument | null> =>
  (await readSeveralPlainly([path]))[0] ?? null;
