import type { IncomingMessage, ServerResponse } from 'node:http';
import { LARGE_BODY, readBody } from '../http/respond.js';
import { Channel, chunk, KEEPALIVE_MS } from './channel.js';
import { asRpcError } from './rpcError.js';
import type { OpenStream } from './stream.js';

/** Characters that all clients together may leave unfetched. */
const MOST_UNFETCHED = 128 * 1024 * 1024;

const PLAIN_TEXT = { 'Content-Type': 'text/plain; charset=utf-8' };

/** The streams of browsers: each lives on a channel that survives its single requests. */
export class WebChannels {
  private readonly channels = new Map<string, Channel>();

  constructor(private readonly open: OpenStream) {}

  async handle(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    this.makeRoom();
    const query = url.searchParams;
    const id = query.get('SID');
    if (!id) return this.handshake(req, res, url);
    const channel = this.channels.get(id);
    if (!channel) {
      // The client looks for these words, but not at the very start.
      res.writeHead(400, PLAIN_TEXT).end('Error: Unknown SID');
    } else if (query.get('TYPE') === 'terminate') {
      channel.close();
      res.writeHead(200).end();
    } else if (req.method === 'GET') {
      res.writeHead(200, { ...PLAIN_TEXT, 'Cache-Control': 'no-cache, no-store' });
      res.flushHeaders();
      channel.attach(res, Number(query.get('AID') ?? 0), query.get('CI') === '1');
    } else {
      const form = await readForm(req, url);
      channel.acknowledge(Number(query.get('AID') ?? 0));
      channel.receive(form);
      res.writeHead(200, PLAIN_TEXT).end(chunk(JSON.stringify(channel.status())));
    }
  }

  /** Before the process ends: clients that are told at once come back soonest. */
  closeAll(): void {
    for (const channel of this.channels.values()) channel.end();
  }

  /** Whoever does not fetch its messages loses the channel before the memory is full, and may open another one. */
  private makeRoom(): void {
    let unfetched = 0;
    for (const { unconfirmed } of this.channels.values()) unfetched += unconfirmed;
    if (unfetched <= MOST_UNFETCHED) return;
    const byNeglect = (a: Channel, b: Channel) =>
      Number(a.isFetched) - Number(b.isFetched) || b.unconfirmed - a.unconfirmed;
    for (const channel of [...this.channels.values()].sort(byNeglect)) {
      unfetched -= channel.unconfirmed;
      channel.close();
      if (unfetched <= MOST_UNFETCHED / 2) break;
    }
  }

  private async handshake(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const form = await readForm(req, url);
    const channel = new Channel(() => this.channels.delete(channel.id));
    this.channels.set(channel.id, channel);
    res
      .writeHead(200, PLAIN_TEXT)
      .end(chunk(JSON.stringify([[0, ['c', channel.id, '', 8, 12, KEEPALIVE_MS]]])));
    try {
      channel.start(this.open(methodOf(url), authorization(form), channel));
      channel.receive(form);
    } catch (error) {
      channel.fail(asRpcError(error));
    }
  }
}

const methodOf = (url: URL) => url.pathname.split('/')[2] ?? '';

async function readForm(req: IncomingMessage, url: URL): Promise<URLSearchParams> {
  const body = await readBody(req, methodOf(url) === 'Write' ? LARGE_BODY : undefined);
  return new URLSearchParams(body.toString('utf8'));
}

/** The headers of the call travel in the body; the full rights of server code are not to be had this way. */
function authorization(form: URLSearchParams): string | undefined {
  const headers = (form.get('headers') ?? '').split('\r\n');
  const value = headers.find((line) => /^authorization:/i.test(line))?.replace(/^authorization:\s*/i, '');
  return value === 'Bearer owner' ? undefined : value;
}
