import { docJson } from '../firestore/docJson.js';
import { toIso } from '../firestore/time.js';
import type { Change } from '../firestore/types.js';
import { type ChangeKind, DOCUMENT_EVENT, type DocumentTrigger } from './manifest.js';
import { patternOf } from './patternOf.js';

/** Whether a function waits for this change. */
export function isTriggered({ kind, database, document }: DocumentTrigger, change: Change): boolean {
  const place = placeOf(change);
  return (
    (kind === 'written' || kind === kindOf(change)) &&
    database === place.database &&
    patternOf(document).test(place.document)
  );
}

/** The event as the functions library reads it. The id stays the same when it is delivered again. */
export function eventOf(trigger: DocumentTrigger, change: Change, id: string): Record<string, unknown> {
  const { project, database, document } = placeOf(change);
  const { before, after, version } = change;
  return {
    specversion: '1.0',
    id,
    type: DOCUMENT_EVENT + trigger.kind,
    source: `//firestore.googleapis.com/projects/${project}/databases/${database}`,
    subject: `documents/${document}`,
    time: toIso(version),
    datacontenttype: 'application/json',
    project,
    database,
    namespace: '(default)',
    document,
    data: { ...(after && { value: docJson(after) }), ...(before && { oldValue: docJson(before) }) },
  };
}

const kindOf = ({ before, after }: Change): ChangeKind =>
  !before ? 'created' : after ? 'updated' : 'deleted';

function placeOf({ name }: Change) {
  const [, project = '', , database = '', , ...path] = name.split('/');
  return { project, database, document: path.join('/') };
}
