import { randomBytes } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { readRequest } from './proto.js';
import { RpcError } from './rpcError.js';
import { deliver, type Stream, type Transport } from './stream.js';

export const KEEPALIVE_MS = 30_000;
const IDLE_MS = 90_000;
/** Messages that came before an earlier one; a client has at most ten requests on the way. */
const MAX_EARLY = 1000;

/** The length counts UTF-16 units, like the client. */
export const chunk = (text: string) => `${text.length}\n${text}`;

interface BackChannel {
  response: ServerResponse;
  /** The client reads only whole answers: end this one after its first chunk. */
  buffered: boolean;
  sent: number;
}

/** One stream of a browser, carried by many requests that may get lost, come twice or change places. */
export class Channel implements Transport {
  readonly id = randomBytes(12).toString('base64url');
  private stream: Stream | null = null;
  private lastArray = 0;
  private unacknowledged: { id: number; text: string }[] = [];
  private back: BackChannel | null = null;
  private nextMessage = 0;
  private readonly early = new Map<number, string>();
  private flushPlanned = false;
  private ended = false;
  private idle: NodeJS.Timeout | undefined;
  private readonly keepalive = setInterval(() => this.back && this.push(['noop']), KEEPALIVE_MS).unref();

  constructor(private readonly onClose: () => void) {
    this.expectClient();
  }

  start(stream: Stream): void {
    this.stream = stream;
  }
  send(message: object): void {
    if (!this.ended) this.push([message]);
  }
  fail(error: RpcError): void {
    this.send(error.toStream());
    this.end();
  }
  end(): void {
    if (this.ended) return;
    this.push(['close']);
    this.ended = true;
    this.closeStream();
  }

  /** Messages are numbered from the start of the channel, so a repeated request does nothing twice. */
  receive(form: URLSearchParams): void {
    this.expectClient();
    const first = Number(form.get('ofs') ?? 0);
    for (let i = 0; this.early.size < MAX_EARLY; i++) {
      const text = form.get(`req${i}___data__`);
      if (text === null) break;
      if (first + i >= this.nextMessage) this.early.set(first + i, text);
    }
    for (let text = this.nextText(); text !== undefined; text = this.nextText()) this.deliver(text);
  }

  private nextText(): string | undefined {
    const text = this.early.get(this.nextMessage);
    if (text !== undefined) this.early.delete(this.nextMessage++);
    return text;
  }

  /** What the client wants to know after each of its messages: the second and third number are for its statistics. */
  status(): [backChannelOpen: 0 | 1, lastArray: number, unacknowledgedLength: number] {
    const length = this.unacknowledged.reduce((sum, { text }) => sum + text.length, 0);
    return [this.back ? 1 : 0, this.lastArray, length];
  }

  acknowledge(arrayId: number): void {
    this.unacknowledged = this.unacknowledged.filter(({ id }) => id > arrayId);
  }

  /** A new back channel takes over from the old one and begins with everything the client has not got yet. */
  attach(response: ServerResponse, arrayId: number, buffered: boolean): void {
    this.expectClient();
    this.back?.response.end();
    this.acknowledge(arrayId);
    const back: BackChannel = { response, buffered, sent: arrayId };
    this.back = back;
    response.on('close', () => {
      if (this.back === back) this.back = null;
      this.expectClient();
    });
    // At once: a client that sees no byte soon takes the line for one that delivers only whole answers.
    if (!buffered && this.unacknowledged.length === 0) this.push(['noop']);
    else this.flush();
  }

  close(): void {
    clearInterval(this.keepalive);
    clearTimeout(this.idle);
    this.back?.response.end();
    this.back = null;
    this.ended = true;
    this.closeStream();
    this.onClose();
  }

  private deliver(text: string): void {
    if (!this.stream) return;
    deliver(this.stream, (type) => readRequest(type, parseJson(text)), this);
  }
  private closeStream(): void {
    this.stream?.close();
    this.stream = null;
  }

  /** Gives the channel up when the client has not had a back channel open for too long. */
  private expectClient(): void {
    clearTimeout(this.idle);
    this.idle = setTimeout(() => (this.back ? this.expectClient() : this.close()), IDLE_MS).unref();
  }

  /** Everything that is sent in one turn shares a chunk. */
  private push(payload: unknown): void {
    this.lastArray++;
    this.unacknowledged.push({ id: this.lastArray, text: `[${this.lastArray},${JSON.stringify(payload)}]` });
    if (this.flushPlanned) return;
    this.flushPlanned = true;
    queueMicrotask(() => {
      this.flushPlanned = false;
      this.flush();
    });
  }

  private flush(): void {
    const back = this.back;
    const fresh = this.unacknowledged.filter(({ id }) => back && id > back.sent);
    if (!back || fresh.length === 0) return;
    back.sent = this.lastArray;
    back.response.write(chunk(`[${fresh.map(({ text }) => text).join(',')}]`));
    if (!back.buffered && !this.ended) return;
    this.back = null;
    back.response.end();
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new RpcError('INVALID_ARGUMENT', 'The message is not valid JSON.');
  }
}
