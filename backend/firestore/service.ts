import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Db } from '../db.js';
import { json, readBody } from '../http/respond.js';
import { wire } from '../http/wire.js';
import { grpcServer } from './grpc.js';
import { type CanRead, docJson, ListenStream } from './listen.js';
import { named } from './proto.js';
import { type Aggregation, aggregate, Query } from './query.js';
import { DocStore } from './store.js';
import { toIso } from './time.js';
import { type Doc, RpcError } from './types.js';
import { type OpenStream, WebChannels } from './webchannel.js';
import { WriteStream } from './writeStream.js';
import { type Allow, commitWrites, type Write } from './writes.js';

const REQUEST: Record<string, string> = {
  commit: 'CommitRequest',
  batchWrite: 'BatchWriteRequest',
  batchGet: 'BatchGetDocumentsRequest',
  runQuery: 'RunQueryRequest',
  runAggregationQuery: 'RunAggregationQueryRequest',
};

export interface Guard {
  read(auth: Caller): CanRead;
  write(auth: Caller): Allow;
}
export type Caller = { admin: boolean; uid: string | null; token: Record<string, unknown> };

export class Firestore {
  readonly store: DocStore;
  readonly channels: WebChannels;
  readonly grpc;
  constructor(
    db: Db,
    private guard: Guard,
    private caller: (authorization: string | undefined) => Caller,
  ) {
    this.store = new DocStore(db);
    const open: OpenStream = (rpc, headers, out) => {
      const who = caller(headers.authorization);
      return rpc === 'Listen'
        ? new ListenStream(this.store, out, guard.read(who))
        : new WriteStream(out, (writes) => commitWrites(this.store, writes, guard.write(who)));
    };
    this.channels = new WebChannels(open);
    this.grpc = grpcServer((m, p, b, who) => this.call(m, p, b, who), open, caller);
  }

  async rest(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const m = /^\/v1\/(projects\/[^/]+\/databases\/[^/]+\/documents[^:]*):(\w+)$/.exec(
      decodeURIComponent(url.pathname),
    );
    const body = JSON.parse((await readBody(req)).toString('utf8') || '{}');
    try {
      if (!m) throw new RpcError('UNIMPLEMENTED', `no handler for ${req.method} ${url.pathname}`);
      const type = url.search.includes('enum-encoding') ? REQUEST[m[2]] : undefined;
      const answer = this.call(
        m[2],
        m[1],
        type ? named(type, body) : body,
        this.caller(req.headers.authorization),
      );
      wire('rest', { url: req.url, body, answer });
      json(res, 200, answer);
    } catch (e) {
      const err = e instanceof RpcError ? e : new RpcError('INTERNAL', String((e as Error).stack));
      wire('rest-error', { url: req.url, body, answer: err.toRest() });
      json(res, err.http, err.toRest());
    }
  }

  call(method: string, parent: string, body: any, who: Caller): unknown {
    const canRead = this.guard.read(who);
    const readTime = () => toIso(this.store.version);
    switch (method) {
      case 'commit':
        if (body.transaction) this.checkReads(body.transaction);
        return commitWrites(this.store, (body.writes ?? []) as Write[], this.guard.write(who));
      case 'batchWrite': {
        // each write stands alone
        const results = (body.writes as Write[]).map((w) => {
          try {
            return {
              result: commitWrites(this.store, [w], this.guard.write(who)).writeResults[0],
              status: { code: 0 },
            };
          } catch (e) {
            return {
              result: {},
              status: { code: e instanceof RpcError ? e.code : 13, message: (e as Error).message },
            };
          }
        });
        return { writeResults: results.map((r) => r.result), status: results.map((r) => r.status) };
      }
      case 'beginTransaction':
        return { transaction: this.transaction() };
      case 'rollback':
        this.reads.delete(body.transaction);
        return {};
      case 'batchGet': {
        const id = body.newTransaction ? this.transaction() : body.transaction;
        const out: unknown[] = (body.documents as string[]).map((name) => {
          const doc = this.store.get(name);
          canRead('get', doc ? [doc] : [], { name });
          this.note(id, name);
          return doc
            ? { found: docJson(doc), readTime: readTime() }
            : { missing: name, readTime: readTime() };
        });
        return body.newTransaction ? [{ transaction: id }, ...out] : out;
      }
      case 'runQuery': {
        const docs = this.list(parent, body.structuredQuery, canRead);
        const id = body.newTransaction ? this.transaction() : body.transaction;
        for (const d of docs) this.note(id, d.name);
        const out: unknown[] = docs.length
          ? docs.map((d) => ({ document: docJson(d), readTime: readTime() }))
          : [{ readTime: readTime() }];
        return body.newTransaction ? [{ transaction: id }, ...out] : out;
      }
      case 'runAggregationQuery': {
        const a = body.structuredAggregationQuery;
        const docs = this.list(parent, a.structuredQuery, canRead);
        return [
          {
            result: { aggregateFields: aggregate(docs, a.aggregations as Aggregation[]) },
            readTime: readTime(),
          },
        ];
      }
      case 'listCollectionIds':
        return { collectionIds: this.store.collectionIds(parent) };
      default:
        throw new RpcError('UNIMPLEMENTED', method);
    }
  }
  /** Only the server library opens transactions; the browser SDK sends preconditions instead. */
  private reads = new Map<string, Map<string, number>>();
  private transaction() {
    const id = randomBytes(12).toString('base64');
    this.reads.set(id, new Map());
    setTimeout(() => this.reads.delete(id), 270_000).unref();
    return id;
  }
  private version(name: string) {
    return this.store.get(name)?.updated ?? 0;
  }
  private note(id: string | undefined, name: string) {
    if (id) this.reads.get(id)?.set(name, this.version(name));
  }
  private checkReads(id: string) {
    const reads = this.reads.get(id);
    if (!reads)
      throw new RpcError('INVALID_ARGUMENT', 'The referenced transaction has expired or is no longer valid.');
    this.reads.delete(id);
    for (const [name, v] of reads)
      if (this.version(name) !== v) throw new RpcError('ABORTED', 'Transaction lock timeout.');
  }
  private list(parent: string, q: any, canRead: CanRead): Doc[] {
    const query = new Query(parent, q);
    const docs = query.run(this.store);
    canRead('list', docs, { query });
    return docs;
  }
}
