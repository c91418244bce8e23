import type { Requests } from './messages.js';
import { asRpcError, type RpcError } from './rpcError.js';

/** Reads the message that has arrived as a request of the given type. */
export type ReadMessage = <T extends keyof Requests>(type: T) => Requests[T];

/** One Listen or Write stream of a client; it does not know what carries it. */
export interface Stream {
  receive(read: ReadMessage): void;
  close(): void;
}
/** The way back to the client: a channel of the browser or a gRPC call. */
export interface Transport {
  send(message: object): void;
  /** Sends the error and ends the stream. */
  fail(error: RpcError): void;
}
export type OpenStream = (method: string, authorization: string | undefined, out: Transport) => Stream;

export function deliver(stream: Stream, read: ReadMessage, out: Transport): void {
  try {
    stream.receive(read);
  } catch (error) {
    // Not INTERNAL: the client would repeat the same write for ever and hold back every later one.
    out.fail(asRpcError(error, 'INVALID_ARGUMENT'));
  }
}
