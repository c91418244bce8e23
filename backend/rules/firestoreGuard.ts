import type { Access, Caller, Guard, JudgedWrite } from '../firestore/access.js';
import { databaseOf, idOf } from '../firestore/documentName.js';
import { documentSize, entriesIn } from '../firestore/documentSize.js';
import type { Query } from '../firestore/query.js';
import { RpcError } from '../firestore/rpcError.js';
import type { DocStore } from '../firestore/store.js';
import type { Doc } from '../firestore/types.js';
import { explainRefusal } from './explainRefusal.js';
import { ForeseenValue, foreseeDocuments } from './foreseenDocument.js';
import { isAllowed, type Method, type RequestPath } from './isAllowed.js';
import { Lookups } from './lookups.js';
import { requestOf } from './request.js';
import type { Match } from './syntax.js';
import { fromFields, RuleError, type RuleMap, type RuleValue, rulePath } from './values.js';

/** How many documents the conditions of a request may look up. */
const ONE = 10;
const SEVERAL = 20;

/** Bytes. To find out why a larger document was refused would keep everybody else waiting. */
const MOST_EXPLAINED = 50_000;

/**
 * In one document. Conditions cannot look into maps and lists, and every later change of a document with tens of thousands
 * of entries would keep everybody else waiting. A long career has a few hundred.
 */
const MOST_ENTRIES = 10_000;

/** Enforces the access rules for documents. Server code is not bound by them. */
export function firestoreGuard(rules: Match, store: () => DocStore): Guard {
  return (caller) => (caller.admin ? UNLIMITED : new RuledAccess(rules, store(), caller));
}

const UNLIMITED: Access = { get: () => new Set(), list: () => new Set(), write: () => {} };

class RuledAccess implements Access {
  constructor(
    private readonly rules: Match,
    private readonly store: DocStore,
    private readonly caller: Caller,
  ) {}

  get(name: string): ReadonlySet<string> {
    const lookups = this.lookups(name, ONE);
    this.judge('get', rulePath(name).segments, documentOf(this.store.get(name)), lookups);
    return restsOn(name, lookups);
  }

  /** A query is judged before it runs, by what its filters say about everything that it could ever find. */
  list(query: Query): ReadonlySet<string> {
    const { parent, collectionId, allDescendants } = query.scope;
    if (!collectionId) throw denied();
    const lookups = this.lookups(parent, ONE);
    const settings = new Map<string, RuleValue>([
      ['limit', query.limit === undefined ? null : BigInt(query.limit)],
      ['offset', BigInt(query.source.offset ?? 0)],
    ]);
    const unknown = new ForeseenValue([]);
    // A group's collections may lie at any depth; three of them tell rules for a fixed depth apart.
    const between: RequestPath[] = allDescendants
      ? [[], [unknown, unknown], [unknown, unknown, unknown, unknown]]
      : [[]];
    for (const { id, data } of foreseen(query)) {
      const resource = new Map<string, RuleValue>(Object.entries({ data, id }));
      for (const parents of between) {
        const path = [...rulePath(parent).segments, ...parents, collectionId, id];
        this.judge('list', path, resource, lookups, { query: settings });
      }
    }
    return restsOn(parent, lookups);
  }

  /** Each document is judged against the state before all writes; getAfter() sees the state after them. */
  write(writes: readonly JudgedWrite[], after: (name: string) => Doc | null, version: number): void {
    const [first] = writes;
    if (!first) return;
    const lookups = this.lookups(first.name, writes.length > 1 ? SEVERAL : ONE, after);
    for (const { method, name, before, after: written } of writes) {
      if (written && entriesIn(written.fields) > MOST_ENTRIES)
        throw new RpcError('INVALID_ARGUMENT', `A document has at most ${MOST_ENTRIES} entries.`);
      const { segments } = rulePath(name);
      const request = requestOf(this.caller, method, segments, version, { resource: documentOf(written) });
      const question = [this.rules, segments, method, request, documentOf(before)] as const;
      if (isAllowed(...question, lookups)) continue;
      const document = written ?? before; // neither, where somebody deletes what is not there
      const isLarge = document !== null && documentSize(document) > MOST_EXPLAINED;
      const reason = isLarge ? 'the document is large' : explainRefusal(lookups, ...question);
      const path = JSON.stringify(segments.slice(3).join('/')).slice(1, -1); // an id may hold control characters
      console.error(`Refused to ${method} ${path}: ${reason}.`);
      throw denied();
    }
  }

  private judge(
    method: Method,
    path: RequestPath,
    resource: RuleValue,
    lookups: Lookups,
    more: Record<string, RuleValue> = {},
  ): void {
    const known = path.filter((segment) => typeof segment === 'string');
    const request = requestOf(this.caller, method, known, Date.now() * 1000, more);
    if (!isAllowed(this.rules, path, method, request, resource, lookups)) throw denied();
  }

  private lookups(name: string, limit: number, after?: (name: string) => Doc | null): Lookups {
    const project = name.split('/', 2).join('/');
    return new Lookups((path, isAfter) => {
      const wanted = `${project}/${path.segments.join('/')}`;
      return documentOf(isAfter && after ? after(wanted) : this.store.get(wanted));
    }, limit);
  }
}

function foreseen(query: Query) {
  try {
    return foreseeDocuments(query.source.where);
  } catch (error) {
    throw error instanceof RuleError ? new RpcError('INVALID_ARGUMENT', error.message) : error;
  }
}

const documentOf = (doc: Doc | null): RuleMap | null =>
  doc &&
  new Map<string, RuleValue>(
    Object.entries({ data: fromFields(doc.fields), id: idOf(doc.name), __name__: rulePath(doc.name) }),
  );

const restsOn = (name: string, { paths }: Lookups) =>
  new Set(paths.map((path) => `${databaseOf(name).split('/', 2).join('/')}/${path}`));

const denied = () => new RpcError('PERMISSION_DENIED', 'Missing or insufficient permissions.');
