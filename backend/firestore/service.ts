import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Http2Server } from 'node:http2';
import type { Db } from '../db.js';
import { json, LARGE_BODY, readBody } from '../http/respond.js';
import type { Caller, Guard } from './access.js';
import { CALLS } from './calls.js';
import { grpcServer } from './grpc.js';
import { Indexes } from './indexes.js';
import { ListenStream } from './listen.js';
import { readRequest } from './proto.js';
import { asRpcError, RpcError } from './rpcError.js';
import { DocStore } from './store.js';
import type { OpenStream, ReadMessage } from './stream.js';
import { Transactions } from './transactions.js';
import { WebChannels } from './webchannel.js';
import { WriteStream } from './writeStream.js';
import { commitWrites } from './writes.js';

const CALL_PATH = /^\/v1\/(projects\/[^/]+\/databases\/[^/]+\/documents(?:\/[^:]*)?):(\w+)$/;

/** Calls `end` when the token that a stream was opened with counts no more; the answer is for a stream that closes. */
type HoldLine = (authorization: string | undefined, end: () => void) => () => void;

/** The document database: browsers reach it by channels and plain calls, Node by gRPC. */
export class Firestore {
  readonly store: DocStore;
  readonly channels: WebChannels;
  readonly grpc: Http2Server;
  private readonly transactions: Transactions;
  private readonly database: string;

  constructor(
    db: Db,
    private readonly guard: Guard,
    private readonly caller: (authorization: string | undefined) => Caller,
    projectId: string,
    private readonly indexes = new Indexes(),
    private readonly holdLine: HoldLine = () => () => {},
  ) {
    this.database = `projects/${projectId}/databases/default`;
    this.store = new DocStore(db);
    this.transactions = new Transactions(this.store);
    this.channels = new WebChannels(this.openStream);
    this.grpc = grpcServer((method, authorization, read) => {
      const name = method.charAt(0).toLowerCase() + method.slice(1);
      const { response, answer } = this.call(GRPC_NAMES[name] ?? name, authorization, read);
      return { response, messages: Array.isArray(answer) ? answer : [answer] };
    }, this.openStream);
  }

  /** Plain calls over HTTP. */
  async rest(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const body = await readBody(req, url.pathname.endsWith(':commit') ? LARGE_BODY : undefined);
    try {
      const [, parent, method] = CALL_PATH.exec(decodeURIComponent(url.pathname)) ?? [];
      if (!method) throw new RpcError('UNIMPLEMENTED', `There is no call ${req.method} ${url.pathname}.`);
      const request = JSON.parse(body.toString('utf8') || '{}');
      const read: ReadMessage = (type) => readRequest(type, request);
      json(res, 200, this.call(method, req.headers.authorization, read, parent).answer);
    } catch (error) {
      const known = error instanceof SyntaxError || error instanceof URIError;
      const shown = known ? new RpcError('INVALID_ARGUMENT', error.message) : asRpcError(error);
      json(res, shown.http, shown.toRest());
    }
  }

  private call(method: string, authorization: string | undefined, read: ReadMessage, parent?: string) {
    const call = Object.hasOwn(CALLS, method) ? CALLS[method as keyof typeof CALLS] : undefined;
    if (!call) throw new RpcError('UNIMPLEMENTED', `There is no call ${method}.`);
    const caller = this.caller(authorization);
    const context = {
      store: this.store,
      transactions: this.transactions,
      indexes: this.indexes,
      database: this.database,
      parent: parent ?? `${this.database}/documents`,
      access: this.indexes.watching(this.guard(caller)),
      admin: caller.admin,
    };
    return { response: call.response, answer: call.handle(context, read(call.request) as never) };
  }

  private readonly openStream: OpenStream = (method, authorization, out) => {
    const stream = this.streamOf(method, authorization, out);
    const release = this.holdLine(authorization, () =>
      out.fail(new RpcError('UNAUTHENTICATED', 'The token is not valid any more.')),
    );
    return {
      receive: (read) => stream.receive(read),
      close() {
        release();
        stream.close();
      },
    };
  };

  private readonly streamOf: OpenStream = (method, authorization, out) => {
    const access = this.indexes.watching(this.guard(this.caller(authorization)));
    if (method === 'Listen') return new ListenStream(this.store, this.database, access, out);
    if (method !== 'Write') throw new RpcError('UNIMPLEMENTED', `There is no stream ${method}.`);
    return new WriteStream(out, (writes) => commitWrites(this.store, this.database, writes, access));
  };
}

/** The one call whose name differs between the two protocols. */
const GRPC_NAMES: Record<string, string> = { batchGetDocuments: 'batchGet' };
