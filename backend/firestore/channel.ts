import { randomBytes } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { Outbox } from './outbox.js';
import { readRequest } from './proto.js';
import { RpcError } from './rpcError.js';
import { deliver, type Stream, type Transport } from './stream.js';

export const KEEPALIVE_MS = 30_000;
const IDLE_MS = 90_000;
/** Messages that came before an earlier one; a client has at most ten requests on the way. */
const MAX_EARLY = 1000;
/** Clients confirm what they have received with their next request, and who only listens sends none by itself. */
const MOST_UNCONFIRMED = 1024 * 1024;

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
  private readonly outbox = new Outbox();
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

  /** Characters that the client has not confirmed; whoever does not fetch them may leave any number. */
  get unconfirmed(): number {
    return this.outbox.size;
  }
  get isFetched(): boolean {
    return this.back !== null;
  }

  /** Messages are numbered from the start of the channel, so a repeated request does nothing twice. */
  receive(form: URLSearchParams): void {
    this.expectClient();
    const entries = new Map(form); // get() would go through all of them each time
    const first = Number(entries.get('ofs') ?? 0);
    for (let i = 0; this.early.size < MAX_EARLY; i++) {
      const text = entries.get(`req${i}___data__`);
      if (text === undefined) break;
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
    return [this.back ? 1 : 0, this.outbox.lastId, this.outbox.size];
  }

  acknowledge(arrayId: number): void {
    this.outbox.confirm(arrayId);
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
    if (!buffered && this.outbox.size === 0) this.push(['noop']);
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
    this.outbox.add(payload);
    if (this.flushPlanned) return;
    this.flushPlanned = true;
    queueMicrotask(() => {
      this.flushPlanned = false;
      this.flush();
    });
  }

  private flush(): void {
    const back = this.back;
    if (!back || back.sent === this.outbox.lastId) return;
    back.response.write(chunk(`[${this.outbox.after(back.sent).join()}]`));
    back.sent = this.outbox.lastId;
    if (!back.buffered && !this.ended && this.outbox.size < MOST_UNCONFIRMED) return;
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
