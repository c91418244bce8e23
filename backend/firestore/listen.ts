import { Query, type StructuredQuery } from './query.js';
import type { DocStore } from './store.js';
import { fromIso, toIso } from './time.js';
import type { Change, Doc } from './types.js';
import { RpcError } from './types.js';
import type { Stream, Transport } from './webchannel.js';

interface AddTarget {
  targetId: number;
  resumeToken?: string;
  readTime?: string;
  expectedCount?: number | { value: number };
  documents?: { documents: string[] };
  query?: { parent: string; structuredQuery: StructuredQuery };
}
interface Target {
  id: number;
  docs?: Set<string>;
  query?: Query;
  names: Set<string>;
}
export type CanRead = (kind: 'get' | 'list', docs: Doc[], what: { name?: string; query?: Query }) => void;

const encodeToken = (version: number) => Buffer.from(`v1:${version}`).toString('base64');
const decodeToken = (token: string) => {
  const m = /^v1:(\d+)$/.exec(Buffer.from(token, 'base64').toString());
  return m ? Number(m[1]) : 0;
};
export const docJson = (d: Doc) => ({
  name: d.name,
  fields: d.fields,
  createTime: toIso(d.created),
  updateTime: toIso(d.updated),
});

export class ListenStream implements Stream {
  private targets = new Map<number, Target>();
  constructor(
    private store: DocStore,
    private out: Transport,
    private canRead: CanRead,
  ) {
    store.on('commit', this.onCommit);
  }

  receive(message: { addTarget?: AddTarget; removeTarget?: number }) {
    if (message.addTarget) this.add(message.addTarget);
    if (message.removeTarget !== undefined) {
      this.targets.delete(message.removeTarget);
      this.out.send({ targetChange: { targetChangeType: 'REMOVE', targetIds: [message.removeTarget] } });
    }
  }
  close() {
    this.store.off('commit', this.onCommit);
  }

  private add(a: AddTarget) {
    const id = a.targetId;
    const since = a.resumeToken ? decodeToken(a.resumeToken) : a.readTime ? fromIso(a.readTime) : 0;
    let target: Target, docs: Doc[];
    try {
      if (a.query) {
        const query = new Query(a.query.parent, a.query.structuredQuery);
        docs = query.run(this.store);
        this.canRead('list', docs, { query });
        target = { id, query, names: new Set(docs.map((d) => d.name)) };
      } else {
        const names = a.documents!.documents;
        docs = names.map((n) => this.store.get(n)).filter((d): d is Doc => !!d);
        for (const n of names)
          this.canRead(
            'get',
            docs.filter((d) => d.name === n),
            { name: n },
          );
        target = { id, docs: new Set(names), names: new Set(docs.map((d) => d.name)) };
      }
    } catch (e) {
      const err = e instanceof RpcError ? e : new RpcError('INTERNAL', String(e));
      this.out.send({
        targetChange: {
          targetChangeType: 'REMOVE',
          targetIds: [id],
          cause: { code: err.code, message: err.message },
        },
      });
      return;
    }
    this.targets.set(id, target);
    this.out.send({ targetChange: { targetChangeType: 'ADD', targetIds: [id] } });
    const version = this.store.version;
    const readTime = toIso(version);
    const send = since ? docs.filter((d) => d.updated > since) : docs;
    for (const d of send) this.out.send({ documentChange: { document: docJson(d), targetIds: [id] } });
    if (since) {
      // The client still holds its old result: say what left it since then.
      for (const c of this.store.changedSince(since)) {
        if (target.names.has(c.name) || !this.covers(target, c.name)) continue;
        if (!c.doc)
          this.out.send({
            documentDelete: { document: c.name, readTime: toIso(c.version), removedTargetIds: [id] },
          });
        else this.out.send({ documentChange: { document: docJson(c.doc), removedTargetIds: [id] } });
      }
      // A document pushed out of a limited query did not change itself; the count shows the client that one is left over.
      this.out.send({ filter: { targetId: id, count: docs.length } });
    }
    this.out.send({
      targetChange: {
        targetChangeType: 'CURRENT',
        targetIds: [id],
        resumeToken: encodeToken(version),
        readTime,
      },
    });
    this.snapshot(version);
  }
  private covers(t: Target, name: string) {
    return t.docs ? t.docs.has(name) : t.query!.covers(name);
  }
  private snapshot(version: number) {
    this.out.send({
      targetChange: {
        targetChangeType: 'NO_CHANGE',
        targetIds: [],
        resumeToken: encodeToken(version),
        readTime: toIso(version),
      },
    });
  }

  private onCommit = (changes: Change[], version: number) => {
    const into = new Map<string, number[]>(),
      outOf = new Map<string, number[]>();
    const note = (map: Map<string, number[]>, name: string, id: number) => {
      const l = map.get(name);
      if (l) l.push(id);
      else map.set(name, [id]);
    };
    for (const t of this.targets.values()) {
      const hit = changes.filter((c) => this.covers(t, c.name));
      if (!hit.length) continue;
      if (t.query?.limit !== undefined) {
        const now = new Set(t.query.run(this.store).map((d) => d.name));
        for (const n of t.names) if (!now.has(n)) note(outOf, n, t.id);
        for (const n of now) if (!t.names.has(n) || hit.some((c) => c.name === n)) note(into, n, t.id);
        t.names = now;
        continue;
      }
      for (const c of hit) {
        const in_ = !!c.after && (t.docs ? true : t.query!.matches(c.after));
        if (in_) {
          t.names.add(c.name);
          note(into, c.name, t.id);
        } else if (t.names.delete(c.name)) note(outOf, c.name, t.id);
      }
    }
    if (!into.size && !outOf.size) return;
    for (const name of new Set([...into.keys(), ...outOf.keys()])) {
      const doc = this.store.get(name);
      const removedTargetIds = outOf.get(name);
      const targetIds = into.get(name);
      if (doc)
        this.out.send({
          documentChange: {
            document: docJson(doc),
            ...(targetIds && { targetIds }),
            ...(removedTargetIds && { removedTargetIds }),
          },
        });
      else this.out.send({ documentDelete: { document: name, readTime: toIso(version), removedTargetIds } });
    }
    this.snapshot(version);
  };
}
