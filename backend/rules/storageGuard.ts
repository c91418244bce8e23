import type { Caller } from '../firestore/access.js';
import { idOf } from '../firestore/documentName.js';
import type { DocStore } from '../firestore/store.js';
import type { ObjectMeta } from '../storage/objectMeta.js';
import { isAllowed, type Method } from './isAllowed.js';
import { Lookups } from './lookups.js';
import { requestOf } from './request.js';
import type { Match } from './syntax.js';
import { fromFields, mapOf, type RuleMap, type RuleValue, Timestamp } from './values.js';

/** The hosted backend lets a rule for files look up two documents. */
const MAX_LOOKUPS = 2;

export type MayStore = (
  caller: Caller,
  method: Method,
  bucket: string,
  name: string,
  before: ObjectMeta | null,
  after: { size: number; contentType?: string; metadata?: Record<string, string> } | null,
) => boolean;

/** Enforces the access rules for files. Server code is not bound by them. */
export function storageGuard(rules: Match, store: () => DocStore, projectId: string): MayStore {
  return (caller, method, bucket, name, before, after) => {
    if (caller.admin) return true;
    const path = ['b', bucket, 'o', ...name.split('/')];
    const lookups = new Lookups(({ segments }) => {
      const doc = store().get(`projects/${projectId}/${segments.join('/')}`);
      return (
        doc &&
        new Map<string, RuleValue>([
          ['data', fromFields(doc.fields)],
          ['id', idOf(doc.name)],
        ])
      );
    }, MAX_LOOKUPS);
    const { size, contentType = 'application/octet-stream', metadata = {} } = after ?? { size: 0 };
    const written = after && mapOf({ name, bucket, size, contentType, metadata });
    const request = requestOf(caller, method, path, Date.now() * 1000, { resource: written });
    return isAllowed(rules, path, method, request, before && storedFile(before), lookups);
  };
}

function storedFile(meta: ObjectMeta): RuleMap {
  const file = mapOf({ metadata: {}, ...meta, size: Number(meta.size) });
  for (const key of ['timeCreated', 'updated'] as const)
    file.set(key, new Timestamp(Date.parse(meta[key]) * 1000));
  return file;
}
