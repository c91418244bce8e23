import { createServer, type Http2Server, type ServerHttp2Stream } from 'node:http2';
import { decodeRequest, encodeResponse } from './proto.js';
import { asRpcError, RpcError } from './rpcError.js';
import { deliver, type OpenStream, type ReadMessage, type Transport } from './stream.js';

const MAX_MESSAGE = 64 * 1024 * 1024;
const HEADER_BYTES = 5;

/** Answers a plain call: the name of the response type and the messages to send. */
export type AnswerCall = (
  method: string,
  authorization: string | undefined,
  read: ReadMessage,
) => { response: string | null; messages: object[] };

/** The protocol of clients that run in Node, such as the library of the server functions. */
export function grpcServer(answer: AnswerCall, open: OpenStream): Http2Server {
  const server = createServer();
  server.on('sessionError', () => {});
  server.on('stream', (http, headers) => {
    const method = String(headers[':path']).split('/')[2] ?? '';
    const call = new GrpcCall(http, `${method}Response`);
    try {
      const receive =
        method === 'Listen' || method === 'Write'
          ? streamReceiver(open, method, headers.authorization, call, http)
          : (read: ReadMessage) => {
              const { response, messages } = answer(method, headers.authorization, read);
              for (const message of messages) call.send(message, response);
              call.end();
            };
      readFrames(http, call, receive);
    } catch (error) {
      call.fail(asRpcError(error));
    }
  });
  return server;
}

function streamReceiver(
  open: OpenStream,
  method: string,
  authorization: string | undefined,
  call: GrpcCall,
  http: ServerHttp2Stream,
) {
  const stream = open(method, authorization, call);
  http.on('close', () => stream.close());
  http.on('end', () => call.end());
  return (read: ReadMessage) => deliver(stream, read, call);
}

class GrpcCall implements Transport {
  private outcome: RpcError | null = null;
  private ended = false;

  constructor(
    private readonly http: ServerHttp2Stream,
    private readonly responseType: string,
  ) {
    http.on('error', () => {});
    http.on('wantTrailers', () =>
      http.sendTrailers({
        'grpc-status': String(this.outcome?.code ?? 0),
        'grpc-message': encodeURIComponent(this.outcome?.message ?? ''),
      }),
    );
    http.respond({ ':status': 200, 'content-type': 'application/grpc+proto' }, { waitForTrailers: true });
  }

  send(message: object, type: string | null = this.responseType): void {
    if (!this.ended) this.http.write(frame(type ? encodeResponse(type, message) : new Uint8Array()));
  }
  fail(error: RpcError): void {
    this.outcome ??= error;
    this.end();
  }
  end(): void {
    if (this.ended) return;
    this.ended = true;
    this.http.end();
  }
}

/** Each message comes as one byte for compression, four for the length, and then its bytes. */
function readFrames(http: ServerHttp2Stream, call: GrpcCall, receive: (read: ReadMessage) => void): void {
  let chunks: Buffer[] = [];
  let size = 0;
  http.on('data', (chunk: Buffer) => {
    chunks.push(chunk);
    size += chunk.length;
    while (size >= HEADER_BYTES) {
      const [first] = chunks;
      if (first && first.length < HEADER_BYTES) chunks = [Buffer.concat(chunks)];
      const end = HEADER_BYTES + chunks[0]!.readUInt32BE(1);
      if (end > MAX_MESSAGE)
        return call.fail(new RpcError('RESOURCE_EXHAUSTED', 'The message is too large.'));
      if (size < end) return;
      const all = Buffer.concat(chunks);
      const message = all.subarray(HEADER_BYTES, end);
      chunks = [all.subarray(end)];
      size = all.length - end;
      try {
        receive((type) => decodeRequest(type, message));
      } catch (error) {
        call.fail(asRpcError(error));
      }
    }
  });
}

function frame(message: Uint8Array): Buffer {
  const header = Buffer.alloc(HEADER_BYTES);
  header.writeUInt32BE(message.length, 1);
  return Buffer.concat([header, message]);
}
