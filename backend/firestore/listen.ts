import type { Access } from './access.js';
import { CutResult } from './cutResult.js';
import { docJson } from './docJson.js';
import { checkDocumentName, checkParent } from './documentName.js';
import type { AddTarget } from './messages.js';
import { Query } from './query.js';
import { asRpcError, type RpcError } from './rpcError.js';
import type { DocStore } from './store.js';
import type { ReadMessage, Stream, Transport } from './stream.js';
import { fromIso, toIso } from './time.js';
import type { Change, Doc } from './types.js';

/** One listener of the client: either a query or a few documents by name. */
interface Target {
  id: number;
  query: Query | null;
  names: ReadonlySet<string>;
  /** Follows the result of a query that is cut by a limit. */
  cut: CutResult | null;
  /** What the client was last told to be in the result. */
  result: Set<string>;
  /** Documents that the permission to listen rests on. */
  restsOn: ReadonlySet<string>;
}
type Targets = Map<string, number[]>;

const encodeToken = (version: number) => Buffer.from(`v1:${version}`).toString('base64');
const decodeToken = (token: string) =>
  Number(/^v1:(\d+)$/.exec(Buffer.from(token, 'base64').toString())?.[1]);

export class ListenStream implements Stream {
  private readonly targets = new Map<number, Target>();

  constructor(
    private readonly store: DocStore,
    private readonly database: string,
    private readonly access: Access,
    private readonly out: Transport,
  ) {
    store.on('commit', this.onCommit);
  }

  receive(read: ReadMessage): void {
    const { addTarget, removeTarget } = read('ListenRequest');
    if (addTarget) this.add(addTarget);
    if (removeTarget === undefined) return;
    this.targets.delete(removeTarget);
    // Without this answer a target that is added again under the same id stays deaf.
    this.sendTargetChange('REMOVE', [removeTarget]);
  }

  close(): void {
    this.store.off('commit', this.onCommit);
  }

  private add(request: AddTarget): void {
    try {
      this.start(this.open(request), resumePoint(request));
    } catch (error) {
      this.refuse(request.targetId, asRpcError(error));
    }
  }

  private start(target: Target, since: number | null): void {
    const { id } = target;
    this.targets.set(id, target);
    this.sendTargetChange('ADD', [id]);
    const docs = target.cut?.docs ?? target.query?.run(this.store) ?? this.existing(target.names);
    target.result = new Set(docs.map((doc) => doc.name));
    if (since === null) this.sendDocuments(docs, id);
    else this.resume(target, docs, since);
    this.sendTargetChange('CURRENT', [id], this.store.version);
    this.sendSnapshot();
  }

  private open({ targetId: id, query: queried, documents }: AddTarget): Target {
    const query = queried ? new Query(queried.parent, queried.structuredQuery ?? {}) : null;
    const names = new Set(documents?.documents ?? []);
    if (query) checkParent(query.parent, this.database);
    for (const name of names) checkDocumentName(name, this.database);
    const restsOn = this.permission(query, names);
    const cut = query?.isCut ? new CutResult(query, this.store) : null;
    return { id, query, names, cut, result: new Set(), restsOn };
  }

  /** Throws when the caller may not listen; else tells which documents the permission rests on. */
  private permission(query: Query | null, names: Iterable<string>): ReadonlySet<string> {
    if (query) return this.access.list(query);
    return new Set([...names].flatMap((name) => [...this.access.get(name)]));
  }

  private existing(names: Iterable<string>): Doc[] {
    return [...names].map((name) => this.store.get(name)).filter((doc) => doc !== null);
  }

  /** The client still holds its old result and documents that it wrote itself: it has to hear what became of them. */
  private resume({ id, query, cut, result, names }: Target, docs: Doc[], since: number): void {
    // Into a cut result a document comes back unchanged when another one leaves: only the whole result tells.
    const isWhole = cut !== null || since > this.store.version;
    if (isWhole) this.sendTargetChange('RESET', [id]);
    this.sendDocuments(isWhole ? docs : docs.filter((doc) => doc.updated > since), id);
    for (const name of query ? this.formerNames(query, since) : names)
      if (!result.has(name)) this.sendChange(name, this.store.version, undefined, [id]);
    // Not everything is remembered. A client that counts more documents than there are asks for all again.
    if (query && !isWhole) this.out.send({ filter: { targetId: id, count: docs.length } });
  }

  /** Documents that may have been in the client's result at some time since the version. */
  private formerNames(query: Query, since: number): ReadonlySet<string> {
    const changes = this.store.recent.since(since).filter(({ name }) => query.covers(name));
    const former = changes.flatMap(({ before }) => before ?? []);
    return new Set(query.first(former, query.end).map(({ doc }) => doc.name));
  }

  private readonly onCommit = (changes: Change[], version: number): void => {
    const joined: Targets = new Map();
    const left: Targets = new Map();
    for (const target of this.targets.values()) {
      if (!this.stillAllowed(target, changes)) continue;
      for (const [name, isIn] of this.effects(target, changes)) {
        const targets = isIn ? joined : left;
        targets.set(name, [...(targets.get(name) ?? []), target.id]);
        if (isIn) target.result.add(name);
        else target.result.delete(name);
      }
    }
    const names = new Set([...joined.keys(), ...left.keys()]);
    if (names.size === 0) return;
    // One message per document for all targets together, then one snapshot.
    for (const name of names) this.sendChange(name, version, joined.get(name), left.get(name));
    this.sendSnapshot();
  };

  /** The documents that the commit brought into the target's result or changed there (true) or took out (false). */
  private effects({ query, names, cut, result }: Target, changes: Change[]): Map<string, boolean> {
    const effects = new Map<string, boolean>();
    if (cut && !cut.follow(changes)) return effects;
    const now = cut && new Set(cut.docs.map((doc) => doc.name));
    for (const { name, after } of changes) {
      const isIn = after !== null && (now?.has(name) ?? query?.matches(after) ?? names.has(name));
      if (isIn || result.has(name)) effects.set(name, isIn);
    }
    if (!now) return effects;
    // One document's change can push another one out or let it in.
    for (const name of result) if (!now.has(name)) effects.set(name, false);
    for (const name of now) if (!result.has(name)) effects.set(name, true);
    return effects;
  }

  /** A right may end while the listener runs: the document itself or one that the rules look at has changed. */
  private stillAllowed(target: Target, changes: Change[]): boolean {
    const touched = changes.some(({ name }) => target.restsOn.has(name) || target.names.has(name));
    if (!touched) return true;
    try {
      // A deleted document has nothing left to protect, and its listener must hear that it is gone.
      const names = this.existing(target.names).map((doc) => doc.name);
      target.restsOn = this.permission(target.query, names);
      return true;
    } catch (error) {
      this.targets.delete(target.id);
      this.refuse(target.id, asRpcError(error));
      return false;
    }
  }

  private sendDocuments(docs: Doc[], targetId: number): void {
    for (const doc of docs)
      this.out.send({ documentChange: { document: docJson(doc), targetIds: [targetId] } });
  }

  private sendChange(name: string, version: number, targetIds?: number[], removedTargetIds?: number[]): void {
    const doc = this.store.get(name);
    const removed = { document: name, readTime: toIso(version), removedTargetIds };
    if (!doc) this.out.send({ documentDelete: removed });
    else if (targetIds || this.mayRead(name))
      this.out.send({
        documentChange: {
          document: docJson(doc),
          ...(targetIds && { targetIds }),
          ...(removedTargetIds && { removedTargetIds }),
        },
      });
    // What took the document out of the result may also have made it somebody else's.
    else this.out.send({ documentRemove: removed });
  }

  private mayRead(name: string): boolean {
    try {
      this.access.get(name);
      return true;
    } catch {
      return false;
    }
  }

  /** Only a change with a time and without targets makes the client show what it has received. */
  private sendSnapshot(): void {
    this.sendTargetChange('NO_CHANGE', [], this.store.version);
  }

  private sendTargetChange(targetChangeType: string, targetIds: number[], version?: number): void {
    const at = version !== undefined && { resumeToken: encodeToken(version), readTime: toIso(version) };
    this.out.send({ targetChange: { targetChangeType, targetIds, ...at } });
  }

  private refuse(id: number, { code, message }: RpcError): void {
    this.out.send({
      targetChange: { targetChangeType: 'REMOVE', targetIds: [id], cause: { code, message } },
    });
  }
}

/** The version from which the client wants to go on; null for a fresh start. */
function resumePoint({ resumeToken, readTime }: AddTarget): number | null {
  if (resumeToken) return decodeToken(resumeToken);
  return readTime ? fromIso(readTime) : null;
}
