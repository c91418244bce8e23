import type { Access } from './access.js';
import { type Aggregation, aggregate } from './aggregate.js';
import { docJson } from './docJson.js';
import { checkDocumentName, checkParent } from './documentName.js';
import { fieldMask } from './fieldPath.js';
import type { Indexes } from './indexes.js';
import type { Requests, TransactionOptions } from './messages.js';
import { runPipeline } from './pipeline.js';
import { Query, type StructuredQuery } from './query.js';
import { asRpcError, RpcError } from './rpcError.js';
import type { DocStore } from './store.js';
import { toIso } from './time.js';
import type { Transactions } from './transactions.js';
import { commitWrites } from './writes.js';

export interface CallContext {
  store: DocStore;
  transactions: Transactions;
  indexes: Indexes;
  database: string;
  /** Where the call's address points to, unless the request itself names a parent. */
  parent: string;
  access: Access;
  admin: boolean;
}
type Handler<T extends keyof Requests> = (context: CallContext, request: Requests[T]) => unknown;

interface Call<T extends keyof Requests> {
  request: T;
  /** Null where the protocol answers with an empty message. */
  response: string | null;
  handle: Handler<T>;
}
const call = <T extends keyof Requests>(
  request: T,
  response: string | null,
  handle: Handler<T>,
): Call<T> => ({
  request,
  response,
  handle,
});

/** The calls outside the two streams, under their names in addresses. An answer that is a list is streamed. */
export const CALLS = {
  commit: call('CommitRequest', 'CommitResponse', ({ store, transactions, database, access }, request) => {
    if (request.transaction) transactions.finish(request.transaction);
    return commitWrites(store, database, request.writes ?? [], access);
  }),
  batchWrite: call(
    'BatchWriteRequest',
    'BatchWriteResponse',
    ({ store, database, access }, { writes = [] }) => {
      // Each write stands or falls alone.
      const outcomes = writes.map((write) => {
        try {
          return {
            result: commitWrites(store, database, [write], access).writeResults[0]!,
            status: { code: 0 },
          };
        } catch (error) {
          const { code, message } = asRpcError(error);
          return { result: {}, status: { code, message } };
        }
      });
      return { writeResults: outcomes.map((o) => o.result), status: outcomes.map((o) => o.status) };
    },
  ),
  batchGet: call('BatchGetDocumentsRequest', 'BatchGetDocumentsResponse', (context, request) => {
    const { store, database, access } = context;
    const mask = request.mask?.fieldPaths && fieldMask(request.mask.fieldPaths);
    return inTransaction(context, request, (transaction) =>
      [...new Set(request.documents)].map((name) => {
        checkDocumentName(name, database);
        access.get(name);
        if (transaction) context.transactions.sawDocument(transaction, name);
        const doc = store.get(name);
        const found = doc ? { found: docJson(doc, mask) } : { missing: name };
        return { ...found, readTime: toIso(store.version) };
      }),
    );
  }),
  runQuery: call('RunQueryRequest', 'RunQueryResponse', (context, request) =>
    inTransaction(context, request, (transaction) => {
      const query = openQuery(context, request.parent, request.structuredQuery, transaction);
      const docs = query.run(context.store);
      const readTime = toIso(context.store.version);
      const chosen = request.structuredQuery?.select?.fields;
      const mask = chosen && fieldMask(chosen.map((field) => field.fieldPath));
      return docs.length ? docs.map((doc) => ({ document: docJson(doc, mask), readTime })) : [{ readTime }];
    }),
  ),
  runAggregationQuery: call('RunAggregationQueryRequest', 'RunAggregationQueryResponse', (context, request) =>
    inTransaction(context, request, (transaction) => {
      const { structuredQuery, aggregations = [] as Aggregation[] } =
        request.structuredAggregationQuery ?? {};
      const query = openQuery(context, request.parent, structuredQuery, transaction);
      const docs = query.runUnordered(context.store);
      const aggregateFields = aggregate(docs, aggregations);
      return [{ result: { aggregateFields }, readTime: toIso(context.store.version) }];
    }),
  ),
  executePipeline: call('ExecutePipelineRequest', 'ExecutePipelineResponse', (context, request) => {
    const docs = runPipeline(context, request.structuredPipeline);
    return [{ results: docs.map((doc) => docJson(doc)), executionTime: toIso(context.store.version) }];
  }),
  beginTransaction: call('BeginTransactionRequest', 'BeginTransactionResponse', ({ transactions }) => ({
    transaction: transactions.begin(),
  })),
  rollback: call('RollbackRequest', null, ({ transactions }, { transaction = '' }) => {
    transactions.discard(transaction);
    return {};
  }),
  listCollectionIds: call('ListCollectionIdsRequest', 'ListCollectionIdsResponse', (context, request) => {
    requireAdmin(context);
    return { collectionIds: context.store.collectionIds(request.parent ?? context.parent) };
  }),
  listDocuments: call('ListDocumentsRequest', 'ListDocumentsResponse', (context, request) => {
    requireAdmin(context);
    const { collectionId = '' } = request;
    const docs = openQuery(context, request.parent, { from: [{ collectionId }] }).run(context.store);
    const mask = request.mask?.fieldPaths && fieldMask(request.mask.fieldPaths);
    return { documents: docs.map((doc) => docJson(doc, mask)) };
  }),
};

function openQuery(
  { transactions, database, parent, access }: CallContext,
  givenParent: string | undefined,
  source: StructuredQuery = {},
  transaction?: string,
): Query {
  const query = new Query(givenParent ?? parent, source);
  checkParent(query.parent, database);
  access.list(query);
  if (transaction) transactions.sawQuery(transaction, query);
  return query;
}

/** A read may open its transaction itself; its id is then the first part of the answer. */
function inTransaction(
  { transactions }: CallContext,
  request: { transaction?: string; newTransaction?: TransactionOptions },
  read: (transaction: string | undefined) => object[],
): object[] {
  if (!request.newTransaction) return read(request.transaction);
  const transaction = transactions.begin();
  return [{ transaction }, ...read(transaction)];
}

function requireAdmin({ admin }: CallContext): void {
  if (!admin) throw new RpcError('PERMISSION_DENIED', 'Only server code may list what exists.');
}
