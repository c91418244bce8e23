import type { Access, JudgedWrite } from './access.js';
import { DocumentDraft } from './documentDraft.js';
import { checkDocumentName } from './documentName.js';
import { RpcError } from './rpcError.js';
import type { DocStore } from './store.js';
import { fromIso, toIso } from './time.js';
import type { Transform } from './transforms.js';
import type { Doc, Fields, Value } from './types.js';

export interface Write {
  update?: { name: string; fields?: Fields };
  delete?: string;
  verify?: string;
  transform?: { document: string; fieldTransforms?: Transform[] };
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  currentDocument?: { exists?: boolean; updateTime?: string };
}
export interface WriteResult {
  updateTime?: string;
  transformResults?: Value[];
}
export interface CommitResponse {
  writeResults: WriteResult[];
  commitTime: string;
}

/** All or nothing: whatever is wrong throws before the store is touched. Later writes see the earlier ones. */
export function commitWrites(
  store: DocStore,
  database: string,
  writes: readonly Write[],
  access: Access,
): CommitResponse {
  const version = store.nextVersion();
  // Versions only rise, also after a clock that was ahead for a while; the times in documents must not stay there.
  const time = Date.now() * 1000;
  const drafts = new Map<string, DocumentDraft>();
  const current = (name: string) => {
    const draft = drafts.get(name);
    return draft ? draft.finish() : store.get(name);
  };
  const outcomes: { draft?: DocumentDraft; transformResults?: Value[] }[] = [];

  for (const write of writes) {
    const name = writtenName(write);
    checkDocumentName(name, database);
    const draft = drafts.get(name) ?? new DocumentDraft(name, store.get(name), version);
    const failure = preconditionFailure(write, name, draft.updated);
    if (write.verify) {
      access.get(name);
      if (failure) throw failure;
      outcomes.push({});
      continue;
    }
    if (failure?.status === 'FAILED_PRECONDITION') throw failure;
    const before = failure && draft.finish();
    drafts.set(name, draft);
    const transformResults = applyWrite(draft, write, toIso(time));
    if (failure) {
      // Whether a document exists is told only to those who may write it.
      const method = write.currentDocument?.exists ? 'update' : 'create';
      access.write([{ method, name, before, after: draft.finish() }], current, time);
      throw failure;
    }
    outcomes.push(write.delete ? {} : { draft, transformResults });
  }

  const judged = [...drafts].map(([name, draft]) => judgedWrite(name, store.get(name), draft.finish()));
  access.write(judged, current, time);
  const changes = judged
    .filter(({ before, after }) => before !== after)
    .map(({ name, before, after }) => ({ name, before, after, version }));
  store.commit(changes, version);
  const writeResults = outcomes.map(({ draft, transformResults }) => ({
    ...(draft && { updateTime: toIso(draft.updated ?? version) }),
    ...(transformResults?.length && { transformResults }),
  }));
  return { writeResults, commitTime: toIso(version) };
}

function writtenName(write: Write): string {
  const name = write.update?.name ?? write.delete ?? write.verify ?? write.transform?.document;
  if (!name) throw new RpcError('INVALID_ARGUMENT', 'A write must name its document.');
  return name;
}

const judgedWrite = (name: string, before: Doc | null, after: Doc | null): JudgedWrite => ({
  method: after ? (before ? 'update' : 'create') : 'delete',
  name,
  before,
  after,
});

function applyWrite(draft: DocumentDraft, write: Write, serverTime: string): Value[] {
  if (write.delete) draft.delete();
  if (write.update)
    draft.update(write.update.fields ?? {}, write.updateMask && (write.updateMask.fieldPaths ?? []));
  const transforms = write.updateTransforms ?? write.transform?.fieldTransforms;
  return transforms ? draft.transform(transforms, serverTime) : [];
}

function preconditionFailure(
  { currentDocument }: Write,
  name: string,
  updated: number | null,
): RpcError | null {
  const { exists, updateTime } = currentDocument ?? {};
  if (updateTime !== undefined && fromIso(updateTime) !== updated)
    return new RpcError('FAILED_PRECONDITION', 'The document has changed since it was read.');
  if (exists === true && updated === null) return new RpcError('NOT_FOUND', `No document to update: ${name}`);
  if (exists === false && updated !== null)
    return new RpcError('ALREADY_EXISTS', `Document already exists: ${name}`);
  return null;
}
