import type { Access, JudgedWrite } from './access.js';
import { checkDocumentName } from './documentName.js';
import { getField, parseFieldPath, setField } from './fieldPath.js';
import { RpcError } from './rpcError.js';
import type { DocStore } from './store.js';
import { storedFields } from './storedValue.js';
import { fromIso, toIso } from './time.js';
import { applyTransforms, type Transform } from './transforms.js';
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
  const pending = new Map<string, Doc | null>();
  const current = (name: string) => (pending.has(name) ? pending.get(name)! : store.get(name));
  const writeResults: WriteResult[] = [];

  for (const write of writes) {
    const name = writtenName(write);
    checkDocumentName(name, database);
    const before = current(name);
    if (write.verify) {
      access.get(name);
      checkPrecondition(write, name, before);
      writeResults.push({});
      continue;
    }
    const failure = preconditionFailure(write, name, before);
    if (failure?.status === 'FAILED_PRECONDITION') throw failure;
    const { doc, transformResults } = write.delete
      ? { doc: null, transformResults: [] }
      : written(write, name, before, version);
    if (failure) {
      // Whether a document exists is told only to those who may write it.
      const method = write.currentDocument?.exists ? 'update' : 'create';
      access.write([{ method, name, before, after: doc }], (n) => (n === name ? doc : current(n)), version);
      throw failure;
    }
    pending.set(name, doc);
    writeResults.push({
      ...(doc && { updateTime: toIso(doc.updated) }),
      ...(transformResults.length && { transformResults }),
    });
  }

  const judged = [...pending].map(([name, after]) => judgedWrite(name, store.get(name), after));
  access.write(judged, current, version);
  const changes = judged
    .filter(({ before, after }) => before !== after)
    .map(({ name, before, after }) => ({ name, before, after, version }));
  store.commit(changes, version);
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

function written(write: Write, name: string, before: Doc | null, version: number) {
  const merged = write.update ? mergedFields(write, before?.fields ?? {}) : (before?.fields ?? {});
  const transforms = write.updateTransforms ?? write.transform?.fieldTransforms ?? [];
  // The SDK and the access rules know server times to the millisecond.
  const serverTime = toIso(Math.floor(version / 1000) * 1000);
  const { fields, results } = applyTransforms(merged, transforms, serverTime);
  const after = { name, fields: storedFields(fields), created: before?.created ?? version, updated: version };
  return { doc: before && sameFields(before, after) ? before : after, transformResults: results };
}

/** Without a mask the document is replaced; with one, a masked field without a value is removed. */
function mergedFields({ update, updateMask }: Write, old: Fields): Fields {
  const given = update?.fields ?? {};
  if (!updateMask) return given;
  let fields = old;
  for (const maskPath of updateMask.fieldPaths ?? []) {
    const path = parseFieldPath(maskPath);
    fields = setField(fields, path, getField(given, path));
  }
  return fields;
}

/** A write that changes nothing keeps the old version, so that no listener and no trigger hears of it. */
const sameFields = (a: Doc, b: Doc) => JSON.stringify(a.fields) === JSON.stringify(b.fields);

function checkPrecondition(write: Write, name: string, doc: Doc | null): void {
  const failure = preconditionFailure(write, name, doc);
  if (failure) throw failure;
}

function preconditionFailure({ currentDocument }: Write, name: string, doc: Doc | null): RpcError | null {
  const { exists, updateTime } = currentDocument ?? {};
  if (updateTime !== undefined && (!doc || fromIso(updateTime) !== doc.updated))
    return new RpcError('FAILED_PRECONDITION', 'The document has changed since it was read.');
  if (exists === true && !doc) return new RpcError('NOT_FOUND', `No document to update: ${name}`);
  if (exists === false && doc) return new RpcError('ALREADY_EXISTS', `Document already exists: ${name}`);
  return null;
}
