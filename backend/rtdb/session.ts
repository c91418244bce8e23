import { randomBytes } from 'node:crypto';
import type { WebSocket } from 'ws';
import { wire } from '../http/wire.js';
import type { RtdbRules } from './rules.js';
import type { Tree } from './store.js';
import { clean, get, hash, isTree, type Node, set, split, type WireQuery, window } from './tree.js';

interface Listener {
  path: string[];
  query?: WireQuery;
  tag?: number;
  seen: Node;
}
const FRAME = 16384;
const under = (p: string[], of: string[]) => of.every((k, i) => p[i] === k);

export class RtdbSession {
  private listeners = new Map<string, Listener>();
  private onGone = new Map<string, { path: string[]; data: unknown; merge: boolean }>();
  private frames: { left: number; text: string } | null = null;
  claims: Record<string, unknown> | null = null;

  constructor(
    private socket: WebSocket,
    private tree: Tree,
    host: string,
    private verify: (token: string) => Record<string, unknown> | null,
    private rules: RtdbRules,
  ) {
    socket.on('message', (m) => this.frame(m.toString()));
    socket.on('close', () => this.gone());
    socket.on('error', () => {});
    tree.on('write', this.onWrite);
    this.send({
      t: 'c',
      d: { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: randomBytes(12).toString('hex') } },
    });
  }
  private send(message: unknown) {
    const text = JSON.stringify(message);
    wire('rtdb>', text);
    if (this.socket.readyState !== 1) return;
    if (text.length <= FRAME) {
      this.socket.send(text);
      return;
    }
    const count = Math.ceil(text.length / FRAME);
    this.socket.send(String(count));
    for (let i = 0; i < count; i++) this.socket.send(text.slice(i * FRAME, (i + 1) * FRAME));
  }
  /** A short number announces how many frames make the next message; a lone '0' keeps the line alive. */
  private frame(text: string) {
    if (this.frames) {
      this.frames.text += text;
      if (--this.frames.left) return;
      text = this.frames.text;
      this.frames = null;
    } else if (text.length <= 6 && /^\d+$/.test(text)) {
      if (text !== '0') this.frames = { left: Number(text), text: '' };
      return;
    }
    wire('rtdb<', text);
    const m = JSON.parse(text);
    if (m.t === 'c') {
      if (m.d.t === 'p') this.send({ t: 'c', d: { t: 'o', d: null } });
      return;
    }
    const { r, a, b } = m.d;
    let status = 'ok',
      data: unknown = '';
    try {
      data = this.act(a, b) ?? '';
    } catch (e) {
      status = (e as Error).message;
      data = status === 'datastale' ? 'Transaction hash does not match' : 'Permission denied';
    } // the client makes PERMISSION_DENIED of permission_denied
    if (r !== undefined) this.send({ t: 'd', d: { r, b: { s: status, d: data } } });
  }
  private act(action: string, b: any): unknown {
    const path = split(b?.p ?? '');
    switch (action) {
      case 'q': {
        this.mustRead(path, b.q);
        const l: Listener = { path, query: b.q, tag: b.t, seen: null };
        this.listeners.set(this.id(b), l);
        l.seen = this.view(l);
        this.push(path, l.seen, false, l.tag);
        return {};
      }
      case 'n':
        this.listeners.delete(this.id(b));
        return;
      case 'g':
        this.mustRead(path, b.q);
        return b.q && Object.keys(b.q).length ? window(this.tree.read(path), b.q) : this.tree.read(path);
      case 'p': {
        const old = this.tree.read(path);
        if (b.h !== undefined && b.h !== hash(old)) throw new Error('datastale');
        this.write([[path, clean(b.d, Date.now(), old)]]);
        return;
      }
      case 'm':
        this.write(this.changes(path, b.d));
        return;
      case 'o':
      case 'om':
        this.onGone.set(b.p + (action === 'om' ? '\n' : ''), { path, data: b.d, merge: action === 'om' });
        return;
      case 'oc':
        for (const [k, o] of this.onGone) if (under(o.path, path)) this.onGone.delete(k);
        return;
      case 'auth':
      case 'gauth': {
        this.claims = this.verify(b.cred);
        if (!this.claims) throw new Error('invalid_token');
        this.revoke();
        return { auth: this.claims };
      }
      case 'unauth':
        this.claims = null;
        this.revoke();
        return;
      default:
        return; // s (statistics), appcheck
    }
  }
  private id(b: any) {
    return `${b.p}\n${b.q ? JSON.stringify(b.q) : ''}\n${b.t ?? ''}`;
  }
  private get auth() {
    return (
      this.claims && {
        uid: this.claims.user_id,
        provider: (this.claims.firebase as any)?.sign_in_provider,
        token: this.claims,
      }
    );
  }
  private mustRead(path: string[], query?: object) {
    if (!this.claims?.admin && !this.rules.mayRead(path, this.tree.read([]), this.auth, { ...query }))
      throw new Error('permission_denied');
  }
  /** After signing in or out: listeners that may no longer read are ended. */
  private revoke() {
    for (const [id, l] of this.listeners)
      try {
        this.mustRead(l.path, l.query);
      } catch {
        this.listeners.delete(id);
        this.send({
          t: 'd',
          d: { a: 'c', b: { p: l.path.map(encodeURIComponent).join('/'), ...(l.query && { q: [l.query] }) } },
        });
      }
  }
  private write(changes: [string[], Node][]) {
    const before = this.tree.read([]),
      after = changes.reduce((n, [p, v]) => set(n, p, v), before);
    if (
      !this.claims?.admin &&
      !this.rules.mayWrite(
        changes.map(([p]) => p),
        before,
        after,
        this.auth,
        Date.now(),
      )
    )
      throw new Error('permission_denied');
    this.tree.write(changes);
  }
  private changes(path: string[], data: Record<string, unknown>): [string[], Node][] {
    const now = Date.now();
    return Object.entries(data).map(([k, v]) => {
      const p = [...path, ...split(k)];
      return [p, clean(v, now, this.tree.read(p))];
    });
  }
  private view(l: Listener) {
    const n = this.tree.read(l.path);
    return l.query ? window(n, l.query) : n;
  }
  private push(path: string[], data: Node, merge: boolean, tag?: number) {
    this.send({
      t: 'd',
      d: {
        a: merge ? 'm' : 'd',
        b: { p: path.map(encodeURIComponent).join('/'), d: data, ...(tag !== undefined && { t: tag }) },
      },
    });
  }
  /** Runs inside the write, so the writer too gets the data before its answer. */
  private onWrite = (paths: string[][]) => {
    for (const l of this.listeners.values()) {
      const touched = paths.filter((p) => under(p, l.path) || under(l.path, p));
      if (!touched.length) continue;
      const old = l.seen,
        now = (l.seen = this.view(l));
      if (!l.query) {
        if (touched.some((p) => p.length <= l.path.length)) this.push(l.path, now, false);
        else for (const p of touched) this.push(p, this.tree.read(p), false);
        continue;
      }
      if (!isTree(old) || !isTree(now)) {
        if (old !== now) this.push(l.path, now, false, l.tag);
        continue;
      }
      const change: { [k: string]: Node } = {};
      for (const k of new Set([...Object.keys(now), ...Object.keys(old)]))
        if (now[k] !== old[k]) change[k] = get(now, [k]);
      if (Object.keys(change).length) this.push(l.path, change, true, l.tag);
    }
  };
  private gone() {
    this.tree.off('write', this.onWrite);
    const now = Date.now();
    for (const o of this.onGone.values()) {
      try {
        this.write(
          o.merge
            ? this.changes(o.path, o.data as Record<string, unknown>)
            : [[o.path, clean(o.data, now, this.tree.read(o.path))]],
        );
      } catch {
        /* refused by the rules */
      }
    }
    this.onGone.clear();
  }
}
