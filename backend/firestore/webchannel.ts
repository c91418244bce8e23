import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody } from '../http/respond.js';
import { wire } from '../http/wire.js';
import { RpcError } from './types.js';

const KEEPALIVE_MS = 30_000;
const IDLE_MS = 90_000;
const HANDSHAKE_MS = Number(process.env.HANDSHAKE_MS ?? 40);

/** What runs above a channel: one Listen or one Write stream. */
export interface Stream {
  receive(message: any): void;
  close(): void;
}
export interface Transport {
  send(message: unknown): void;
  end(): void;
}
export type OpenStream = (rpc: string, headers: Record<string, string>, transport: Transport) => Stream;

const chunk = (text: string) => `${text.length}\n${text}`; // length in UTF-16 units, as the client counts

class Channel implements Transport {
  readonly sid = randomBytes(12).toString('base64url');
  stream!: Stream;
  lastSent = 0; // id of the last array made; 0 is the handshake
  private waiting: { id: number; text: string }[] = []; // not yet acknowledged by AID
  private back: { res: ServerResponse; buffered: boolean; sent: number } | null = null;
  private next = 0; // index of the next forward message expected
  private early = new Map<number, string>();
  private keepalive: NodeJS.Timeout;
  private idle?: NodeJS.Timeout;
  private ended = false;
  private planned = false;

  constructor(private drop: () => void) {
    this.keepalive = setInterval(() => this.back && this.push(['noop']), KEEPALIVE_MS);
    this.touch();
  }
  private touch() {
    clearTimeout(this.idle);
    this.idle = setTimeout(() => this.destroy(), IDLE_MS);
  }

  send(message: unknown) {
    this.push([message]);
  }
  end() {
    this.ended = true;
    this.push(['close']);
  }

  private push(payload: unknown) {
    this.waiting.push({ id: ++this.lastSent, text: `[${this.lastSent},${JSON.stringify(payload)}]` });
    if (this.planned) return;
    this.planned = true; // one chunk for all messages of one turn
    queueMicrotask(() => {
      this.planned = false;
      this.flush();
    });
  }
  private flush() {
    const back = this.back;
    if (!back) return;
    const fresh = this.waiting.filter((a) => a.id > back.sent);
    if (!fresh.length) return;
    const text = `[${fresh.map((a) => a.text).join(',')}]`;
    back.sent = fresh.at(-1)!.id;
    wire('back', text);
    back.res.write(chunk(text));
    if (back.buffered || this.ended) {
      this.back = null;
      back.res.end();
    }
    if (this.ended) setTimeout(() => this.destroy(), 1000);
  }

  /** Forward messages may come twice (a retried POST) or out of order: the index decides. */
  accept(form: URLSearchParams) {
    this.touch();
    const count = Number(form.get('count') ?? 0),
      offset = Number(form.get('ofs') ?? 0);
    for (let i = 0; i < count; i++)
      if (offset + i >= this.next) this.early.set(offset + i, form.get(`req${i}___data__`) ?? '{}');
    while (this.early.has(this.next)) {
      const text = this.early.get(this.next)!;
      this.early.delete(this.next++);
      this.stream.receive(JSON.parse(text));
    }
  }
  /** [back channel open?, id of the last array sent, bytes not yet acknowledged] */
  status() {
    return [this.back ? 1 : 0, this.lastSent, this.waiting.reduce((n, a) => n + a.text.length, 0)];
  }
  acknowledge(aid: number) {
    this.waiting = this.waiting.filter((a) => a.id > aid);
  }

  attach(res: ServerResponse, aid: number, buffered: boolean) {
    this.touch();
    this.back?.res.end();
    this.acknowledge(aid);
    const back = (this.back = { res, buffered, sent: aid });
    res.on('close', () => {
      if (this.back === back) this.back = null;
      this.touch();
    });
    // At once: a client that sees no byte within four round trips falls back to long polling.
    if (!buffered && !this.waiting.length) this.push(['noop']);
    else this.flush();
  }
  alive() {
    if (this.back) this.touch();
  }
  destroy() {
    if (this.back) return this.touch();
    this.kill();
  }
  kill() {
    clearInterval(this.keepalive);
    clearTimeout(this.idle);
    this.back?.res.end();
    this.back = null;
    this.stream.close();
    this.drop();
  }
}

export class WebChannels {
  private channels = new Map<string, Channel>();
  constructor(private open: OpenStream) {}

  async handle(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const rpc = url.pathname.split('/')[2];
    const q = url.searchParams;
    const sid = q.get('SID');
    wire('channel', { method: req.method, url: req.url });
    if (!sid) return this.handshake(req, res, rpc);
    const channel = this.channels.get(sid);
    if (!channel) {
      // The client looks for "Unknown SID" at an index above 0.
      res.writeHead(400, { 'Content-Type': 'text/plain' }).end('Error: Unknown SID');
      return;
    }
    if (q.get('TYPE') === 'terminate') {
      channel.kill();
      res.writeHead(200).end();
      return;
    }
    if (req.method === 'GET') {
      res.writeHead(200, {
        'Content-Type': 'text/plain; charset=utf-8',
        'Cache-Control': 'no-cache, no-store',
        'X-Accel-Buffering': 'no',
      });
      res.flushHeaders();
      channel.attach(res, Number(q.get('AID') ?? 0), q.get('CI') === '1');
      return;
    }
    const body = (await readBody(req)).toString('utf8');
    wire('forward', decodeURIComponent(body));
    channel.acknowledge(Number(q.get('AID') ?? 0));
    channel.accept(new URLSearchParams(body));
    const text = JSON.stringify(channel.status());
    wire('forward-answer', text);
    res.writeHead(200, { 'Content-Type': 'text/plain; charset=utf-8' }).end(chunk(text));
  }

  private async handshake(req: IncomingMessage, res: ServerResponse, rpc: string) {
    const body = (await readBody(req)).toString('utf8');
    wire('handshake', decodeURIComponent(body));
    const form = new URLSearchParams(body);
    const headers: Record<string, string> = {};
    for (const line of (form.get('headers') ?? '').split('\r\n')) {
      const at = line.indexOf(':');
      if (at > 0) headers[line.slice(0, at).toLowerCase()] = line.slice(at + 1).trim();
    }
    if (headers.authorization === 'Bearer owner') delete headers.authorization; // only pages come this way
    const channel: Channel = new Channel(() => this.channels.delete(channel.sid));
    this.channels.set(channel.sid, channel);
    let refused: unknown;
    try {
      channel.stream = this.open(rpc, headers, channel);
    } catch (e) {
      refused =
        e instanceof RpcError
          ? e.toStream()
          : { error: { code: 13, status: 'INTERNAL', message: String(e) } };
      channel.stream = { receive() {}, close() {} };
    }
    const text = JSON.stringify([[0, ['c', channel.sid, '', 8, 12, KEEPALIVE_MS]]]);
    wire('handshake-answer', text);
    // The client allows four times this round trip for the first byte of the back channel; a few milliseconds would be too strict.
    await new Promise((done) => setTimeout(done, HANDSHAKE_MS));
    res.writeHead(200, { 'Content-Type': 'text/plain; charset=utf-8' }).end(chunk(text));
    if (refused) {
      channel.send(refused);
      channel.end();
    } else channel.accept(form);
  }

  /** Before the process ends: tells every client at once, so that none waits for a timer. */
  closeAll() {
    for (const c of [...this.channels.values()]) c.end();
  }
  get size() {
    return this.channels.size;
  }
}
