import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { report } from '../report.js';
import { type Data, isObject, isWithin, type Path, parsePath, Refusal } from './data.js';
import { FrameReader, MAX_CLIENT_MESSAGE, MAX_MESSAGE, sendMessage } from './frames.js';
import { select, type WireQuery } from './query.js';
import type { Realtime, Rights } from './realtime.js';

interface Listener {
  path: Path;
  query?: WireQuery;
  /** Names the query in every message about it. */
  tag?: number;
  seen: Data;
}

/** Body of a request: path, data, query, tag, hash and credentials, each only where it belongs. */
interface Body {
  p?: unknown;
  d?: unknown;
  q?: WireQuery;
  t?: number;
  h?: string;
  cred?: unknown;
}

/** One client's line. */
export class RealtimeSession {
  private readonly id = randomUUID();
  private readonly frames = new FrameReader();
  private readonly listeners = new Map<string, Listener>();
  private readonly deafen: () => void;
  private rights: Rights = null;
  private releaseToken = () => {};

  constructor(
    private readonly socket: WebSocket,
    private readonly realtime: Realtime,
    host: string,
    private readonly tokens: {
      /** Null for a token that is worth nothing. */
      read(token: string): Rights;
      /** Calls `end` when the token counts no more, unless it is released before. */
      hold(token: string, end: () => void): () => void;
    },
  ) {
    this.deafen = realtime.tree.listen((paths) => this.tellChanges(paths));
    socket.on('message', (frame) => this.receive(frame.toString()));
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      this.deafen();
      this.releaseToken();
      realtime.executeWills(this.id);
    });
    sendMessage(socket, { t: 'c', d: { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: this.id } } });
  }

  private receive(frame: string): void {
    try {
      const longest = this.rights === 'server' ? MAX_MESSAGE : MAX_CLIENT_MESSAGE;
      const text = this.frames.read(frame, longest);
      if (text === null) return;
      const message = JSON.parse(text) as { t: string; d: { t?: string; r?: number; a: string; b?: Body } };
      if (message.t === 'd') this.answer(message.d.r, message.d.a, message.d.b ?? {});
      else if (message.d.t === 'p') sendMessage(this.socket, { t: 'c', d: { t: 'o', d: null } });
    } catch {
      this.socket.close(1002, 'not understood');
    }
  }

  private answer(request: number | undefined, action: string, body: Body): void {
    let status = 'ok';
    let data: unknown;
    try {
      data = this.act(action, body);
    } catch (error) {
      if (!(error instanceof Refusal)) report(error);
      status = error instanceof Refusal ? error.message : 'internal_error';
      data = status === 'permission_denied' ? 'Permission denied' : status;
    }
    if (request !== undefined) this.send({ r: request, b: { s: status, d: data === undefined ? '' : data } });
  }

  private act(action: string, body: Body): unknown {
    switch (action) {
      case 'q':
        return this.listen(body);
      case 'n':
        this.listeners.delete(listenerKey(body));
        return;
      case 'g':
        return this.read(parsePath(body.p), body.q);
      case 'p':
        return this.realtime.set(parsePath(body.p), body.d, this.rights, body.h);
      case 'm':
        return this.realtime.merge(parsePath(body.p), body.d, this.rights);
      case 'o':
      case 'om':
        return this.realtime.addWill(this.id, parsePath(body.p), body.d, action === 'om', this.rights);
      case 'oc':
        return this.realtime.wills.cancel(this.id, parsePath(body.p));
      case 'auth':
      case 'gauth':
        return this.signIn(String(body.cred));
      case 'unauth':
        return this.takeRights(null);
      default:
        return; // statistics and the like
    }
  }

  private listen(body: Body): unknown {
    const path = parsePath(body.p);
    const listener: Listener = { path, query: body.q, tag: body.t, seen: this.read(path, body.q) };
    this.listeners.set(listenerKey(body), listener);
    this.push(path, listener.seen, 'd', listener.tag);
    return {};
  }

  private read(path: Path, query: WireQuery | undefined): Data {
    this.realtime.checkRead(path, query, this.rights);
    const data = this.realtime.tree.read(path);
    return query ? select(data, query) : data;
  }

  private signIn(token: string): unknown {
    this.takeRights(this.tokens.read(token));
    if (!this.rights) throw new Refusal('invalid_token');
    this.releaseToken = this.tokens.hold(token, () => this.expire());
    return { auth: this.rights === 'server' ? {} : this.rights };
  }

  private takeRights(rights: Rights): void {
    this.releaseToken();
    this.rights = rights;
    this.endForbiddenListeners();
  }

  /** The client comes back with a new token, or signs out when it gets none. */
  private expire(): void {
    this.rights = null;
    this.listeners.clear();
    this.send({ a: 'ac', b: { s: 'expired_token', d: 'Auth token is expired.' } });
    this.socket.close();
  }

  private endForbiddenListeners(): void {
    for (const [key, { path, query }] of this.listeners) {
      try {
        this.realtime.checkRead(path, query, this.rights);
      } catch {
        this.listeners.delete(key);
        this.send({ a: 'c', b: { p: path.join('/'), ...(query && { q: [query] }) } });
      }
    }
  }

  private tellChanges(paths: Path[]): void {
    for (const listener of this.listeners.values()) {
      const touched = paths.filter((path) => isWithin(path, listener.path) || isWithin(listener.path, path));
      if (!touched.length) continue;
      if (listener.query) this.tellWindow(listener, listener.query);
      else this.tellPlaces(listener, touched);
    }
  }

  private tellPlaces({ path, tag }: Listener, touched: Path[]): void {
    const { tree } = this.realtime;
    const whole = touched.some((place) => place.length <= path.length);
    const places = whole ? [path] : touched;
    if (places.length === 1) this.push(places[0]!, tree.read(places[0]), 'd', tag);
    else {
      // One message for a change of several places, so that nobody sees half of it.
      const changes = places.map((place) => [place.slice(path.length).join('/'), tree.read(place)]);
      this.push(path, Object.fromEntries(changes), 'm', tag);
    }
  }

  /** What enters and leaves a query goes in one message: the client then reports it in the right order. */
  private tellWindow(listener: Listener, query: WireQuery): void {
    const { path, tag, seen } = listener;
    const now = select(this.realtime.tree.read(path), query);
    listener.seen = now;
    if (!isObject(seen) || !isObject(now)) {
      if (seen !== now) this.push(path, now, 'd', tag);
      return;
    }
    const keys = new Set([...Object.keys(now), ...Object.keys(seen)]);
    const changes = [...keys].filter((key) => now[key] !== seen[key]).map((key) => [key, now[key] ?? null]);
    if (changes.length) this.push(path, Object.fromEntries(changes), 'm', tag);
  }

  private push(path: Path, data: Data, kind: 'd' | 'm', tag: number | undefined): void {
    this.send({ a: kind, b: { p: path.join('/'), d: data, ...(tag !== undefined && { t: tag }) } });
  }

  private send(message: unknown): void {
    sendMessage(this.socket, { t: 'd', d: message });
  }
}

const listenerKey = ({ p, q, t }: Body) => JSON.stringify([p, q, t]);
