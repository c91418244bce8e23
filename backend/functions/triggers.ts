import { randomUUID } from 'node:crypto';
import { docJson } from '../firestore/listen.js';
import { toIso } from '../firestore/time.js';
import type { Change } from '../firestore/types.js';

interface Trigger {
  fn: (event: unknown) => Promise<unknown>;
  kind: string;
  database: string;
  document: RegExp;
}
const PREFIX = 'google.cloud.firestore.document.v1.';
const pattern = (p: string) =>
  new RegExp(`^${p.replace(/\{[^}=]+=\*\*\}/g, '.+').replace(/\{[^}]+\}/g, '[^/]+')}$`);

/** Document triggers: each export says in `__endpoint` what it waits for. */
export class Triggers {
  private list: Trigger[] = [];
  add(fn: any) {
    const t = fn.__endpoint?.eventTrigger;
    if (!t?.eventType.startsWith(PREFIX)) return;
    this.list.push({
      fn,
      kind: t.eventType.slice(PREFIX.length).split('.')[0],
      database: t.eventFilters.database,
      document: pattern(t.eventFilterPathPatterns?.document ?? t.eventFilters.document),
    });
  }
  onCommit = (changes: Change[], version: number) => {
    for (const c of changes) {
      const [, project, , database, , ...path] = c.name.split('/');
      const document = path.join('/'),
        kind = !c.before ? 'created' : c.after ? 'updated' : 'deleted';
      for (const t of this.list) {
        if (
          (t.kind !== kind && t.kind !== 'written') ||
          t.database !== database ||
          !t.document.test(document)
        )
          continue;
        const event = {
          specversion: '1.0',
          id: randomUUID(),
          type: PREFIX + t.kind,
          source: `//firestore.googleapis.com/projects/${project}/databases/${database}`,
          time: toIso(version),
          subject: `documents/${document}`,
          datacontenttype: 'application/json',
          project,
          database,
          namespace: '(default)',
          document,
          data: {
            ...(c.after && { value: docJson(c.after) }),
            ...(c.before && { oldValue: docJson(c.before) }),
          },
        };
        setImmediate(() => Promise.resolve(t.fn(event)).catch((e) => console.error('trigger failed', e)));
      }
    }
  };
}
