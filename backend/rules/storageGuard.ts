import type { Caller } from '../firestore/service.js';
import type { DocStore } from '../firestore/store.js';
import type { Meta } from '../storage/service.js';
import { allowed } from './evaluate.js';
import type { Match } from './parse.js';
import { fromFields, fromJson, Path, Time } from './values.js';

export type MayStore = (
  c: Caller,
  method: 'get' | 'list' | 'create' | 'update' | 'delete',
  bucket: string,
  name: string,
  before: Meta | null,
  after: { size: number; contentType?: string; metadata?: Record<string, string> } | null,
) => boolean;

export function storageGuard(rules: Match, store: () => DocStore, project: string): MayStore {
  const time = (s: string) => new Time(Date.parse(s) * 1000);
  return (c, method, bucket, name, before, after) => {
    if (c.admin) return true;
    const path = ['b', bucket, 'o', ...name.split('/').filter(Boolean)];
    const resource =
      before &&
      new Map<string, any>([
        ...fromJson({ ...before, size: Number(before.size), metadata: before.metadata ?? {} }),
        ['timeCreated', time(before.timeCreated)],
        ['updated', time(before.updated)],
      ]);
    const request = new Map<string, any>(
      Object.entries({
        auth: c.uid
          ? new Map<string, any>([
              ['uid', c.uid],
              ['token', fromJson(c.token)],
            ])
          : null,
        method,
        path: new Path(path),
        time: new Time(Date.now() * 1000),
        resource:
          after &&
          fromJson({
            name,
            bucket,
            size: after.size,
            contentType: after.contentType ?? 'application/octet-stream',
            metadata: after.metadata ?? {},
          }),
      }),
    );
    return allowed(
      rules,
      path,
      method,
      { request, resource },
      {
        read: (p) => {
          const d = store().get(`projects/${project}/${p.parts.join('/')}`);
          return (
            d &&
            new Map<string, any>([
              ['data', fromFields(d.fields)],
              ['id', d.name.split('/').at(-1)],
            ])
          );
        },
      },
    );
  };
}
