import http2 from 'node:http2';
import { wire } from '../http/wire.js';
import { decode, encode } from './proto.js';
import type { Caller } from './service.js';
import { RpcError } from './types.js';
import type { OpenStream, Stream } from './webchannel.js';

const UNARY: Record<string, [rest: string, request: string, response: string]> = {
  Commit: ['commit', 'CommitRequest', 'CommitResponse'],
  BatchWrite: ['batchWrite', 'BatchWriteRequest', 'BatchWriteResponse'],
  BatchGetDocuments: ['batchGet', 'BatchGetDocumentsRequest', 'BatchGetDocumentsResponse'],
  RunQuery: ['runQuery', 'RunQueryRequest', 'RunQueryResponse'],
  RunAggregationQuery: ['runAggregationQuery', 'RunAggregationQueryRequest', 'RunAggregationQueryResponse'],
  BeginTransaction: ['beginTransaction', 'BeginTransactionRequest', 'BeginTransactionResponse'],
  Rollback: ['rollback', 'RollbackRequest', ''],
  ListCollectionIds: ['listCollectionIds', 'ListCollectionIdsRequest', 'ListCollectionIdsResponse'],
  ListDocuments: ['listDocuments', 'ListDocumentsRequest', 'ListDocumentsResponse'],
};
const frame = (bytes: Uint8Array) => {
  const b = Buffer.alloc(5 + bytes.length);
  b.writeUInt32BE(bytes.length, 1);
  b.set(bytes, 5);
  return b;
};

export function grpcServer(
  call: (method: string, parent: string, body: any, who: Caller) => unknown,
  open: OpenStream,
  caller: (a?: string) => Caller,
) {
  const server = http2.createServer();
  server.on('sessionError', () => {});
  server.on('stream', (s, headers) => {
    const method = String(headers[':path']).split('/')[2];
    wire('grpc', { method, authorization: headers.authorization });
    let status = 0,
      message = '',
      ended = false;
    const end = (e?: unknown) => {
      if (ended) return;
      ended = true;
      if (e) {
        status = e instanceof RpcError ? e.code : 13;
        message = e instanceof RpcError ? e.message : String((e as Error).stack);
      }
      s.end();
    };
    s.on('error', () => {});
    s.on('wantTrailers', () =>
      s.sendTrailers({
        'grpc-status': String(status),
        'grpc-message': message.replace(/[^ -$&-~]/g, encodeURIComponent),
      }),
    );
    s.respond({ ':status': 200, 'content-type': 'application/grpc+proto' }, { waitForTrailers: true });
    let stream: Stream | undefined;
    const rpc = UNARY[method];
    try {
      if (!rpc)
        stream = open(method, headers as Record<string, string>, {
          send: (m: any) => {
            if (m.error) end(new RpcError(m.error.status, m.error.message));
            else if (!ended) s.write(frame(encode(`${method}Response`, m)));
          },
          end: () => end(),
        });
    } catch (e) {
      return end(e);
    }
    s.on('close', () => stream?.close());
    let rest = Buffer.alloc(0);
    s.on('data', (d: Buffer) => {
      rest = Buffer.concat([rest, d]);
      while (rest.length >= 5 && rest.length >= 5 + rest.readUInt32BE(1)) {
        const bytes = rest.subarray(5, 5 + rest.readUInt32BE(1));
        rest = rest.subarray(5 + bytes.length);
        try {
          if (stream) {
            stream.receive(decode(`${method}Request`, bytes));
            continue;
          }
          const body = decode(rpc[1], bytes);
          const answer = call(
            rpc[0],
            body.parent ?? `${body.database}/documents`,
            body,
            caller(headers.authorization),
          );
          for (const a of Array.isArray(answer) ? answer : [answer])
            s.write(frame(rpc[2] ? encode(rpc[2], a) : new Uint8Array()));
          end();
        } catch (e) {
          end(e);
        }
      }
    });
    s.on('end', () => {
      if (stream) end();
    });
  });
  return server;
}
