import type { CanRead } from '../firestore/listen.js';
import type { Filter } from '../firestore/query.js';
import type { Caller, Guard } from '../firestore/service.js';
import type { DocStore } from '../firestore/store.js';
import { type Doc, RpcError } from '../firestore/types.js';
import { allowed, type World } from './evaluate.js';
import type { Match } from './parse.js';
import { fromFields, fromJson, fromValue, Partial, Path, Time } from './values.js';

const denied = () => new RpcError('PERMISSION_DENIED', 'Missing or insufficient permissions.');
// projects/p/databases/d/documents/a/b  ->  databases/d/documents/a/b
const rulePath = (name: string) => name.split('/').slice(2);
const resource = (d: Doc | null) =>
  d
    ? new Map<string, any>([
        ['data', fromFields(d.fields)],
        ['id', d.name.split('/').at(-1)],
        ['__name__', new Path(rulePath(d.name))],
      ])
    : null;

/** What the filters say for certain about every result: `==` fixes a field, `array-contains` a member. */
function facts(
  f: Filter | undefined,
  known = new Map<string, any>(),
  holds = new Map<string, any[]>(),
): Partial {
  if (f?.compositeFilter?.op === 'AND') f.compositeFilter.filters.forEach((x) => facts(x, known, holds));
  const c = f?.fieldFilter,
    name = c?.field.fieldPath ?? f?.unaryFilter?.field.fieldPath;
  if (c?.op === 'EQUAL') known.set(name!, fromValue(c.value));
  if (c?.op === 'ARRAY_CONTAINS') holds.set(name!, [fromValue(c.value)]);
  if (f?.unaryFilter?.op === 'IS_NULL') known.set(name!, null);
  return new Partial(known, holds);
}

export function firestoreGuard(rules: Match, store: () => DocStore): Guard {
  const globals = (c: Caller, more: Record<string, any>) => ({
    request: new Map<string, any>(
      Object.entries({
        auth: c.uid
          ? new Map<string, any>([
              ['uid', c.uid],
              ['token', fromJson(c.token)],
            ])
          : null,
        time: new Time(Math.floor((more.at ?? Date.now() * 1000) / 1000) * 1000),
        ...more.request,
      }),
    ),
    resource: more.resource ?? null,
  });
  const world = (project: string, pending?: Map<string, Doc | null>): World => ({
    read: (path, after) => {
      const name = `projects/${project}/${path.parts.join('/')}`;
      return resource(after && pending?.has(name) ? pending.get(name)! : store().get(name));
    },
  });
  return {
    read:
      (c): CanRead =>
      (kind, docs, what) => {
        if (c.admin) return;
        // The documents of a query are not known yet: only a wildcard can stand for them, and for a group's parents only `**`.
        const from = what.query?.q.from?.[0];
        const name =
          what.name ??
          `${what.query!.parent}/${from?.allDescendants ? '\0/\0/' : ''}${from?.collectionId}/\0`;
        const res =
          kind === 'get'
            ? resource(docs[0] ?? null)
            : new Map<string, any>([['data', facts(what.query!.q.where)]]);
        const q = what.query?.q;
        const request = {
          method: kind,
          path: new Path(rulePath(name)),
          ...(q && {
            query: new Map<string, any>([
              ['limit', what.query!.limit === undefined ? null : BigInt(what.query!.limit)],
            ]),
          }),
        };
        if (
          !allowed(
            rules,
            rulePath(name),
            kind,
            globals(c, { request, resource: res }),
            world(name.split('/')[1]),
          )
        )
          throw denied();
      },
    write: (c) => (op, before, after, name, pending) => {
      if (c.admin) return;
      const request = { method: op, path: new Path(rulePath(name)), resource: resource(after) };
      if (
        !allowed(
          rules,
          rulePath(name),
          op,
          globals(c, {
            request,
            resource: resource(before),
            at: after?.updated /* equals what serverTimestamp() wrote */,
          }),
          world(name.split('/')[1], pending),
        )
      )
        throw denied();
    },
  };
}
