import type { DocStore } from './store.js';
import { fromIso, toIso } from './time.js';
import type { Change, Doc, Fields, Value } from './types.js';
import { RpcError } from './types.js';
import { compare, equal, getField, num, setField, splitPath } from './values.js';

export interface Transform {
  fieldPath: string;
  setToServerValue?: string;
  increment?: Value;
  minimum?: Value;
  maximum?: Value;
  appendMissingElements?: { values?: Value[] };
  removeAllFromArray?: { values?: Value[] };
}
export interface Write {
  update?: { name: string; fields?: Fields };
  delete?: string;
  verify?: string;
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  transform?: { document: string; fieldTransforms?: Transform[] };
  currentDocument?: { exists?: boolean; updateTime?: string };
}
export interface WriteResult {
  updateTime?: string;
  transformResults?: Value[];
}
export type Allow = (
  op: 'create' | 'update' | 'delete',
  before: Doc | null,
  after: Doc | null,
  name: string,
  pending: Map<string, Doc | null>,
) => void;

export const nameOf = (w: Write): string => w.update?.name ?? w.delete ?? w.verify ?? w.transform!.document;

/** All or nothing: any failed precondition throws before the store is touched. */
export function commitWrites(
  store: DocStore,
  writes: Write[],
  allow?: Allow,
): { writeResults: WriteResult[]; commitTime: string } {
  const version = store.nextVersion();
  const now = toIso(version);
  const pending = new Map<string, Doc | null>();
  const first = new Map<string, Doc | null>();
  const results: WriteResult[] = [];
  for (const w of writes) {
    const name = nameOf(w);
    const before = pending.has(name) ? pending.get(name)! : store.get(name);
    if (!first.has(name)) first.set(name, store.get(name));
    check(w, name, before);
    if (w.verify) {
      results.push({});
      continue;
    }
    if (w.delete) {
      pending.set(name, null);
      results.push({});
      continue;
    }
    let fields: Fields = before?.fields ?? {};
    if (w.update) {
      const given = w.update.fields ?? {};
      if (w.updateMask)
        for (const p of w.updateMask.fieldPaths ?? []) {
          const path = splitPath(p);
          fields = setField(fields, path, getField(given, path));
        }
      else fields = given;
    }
    const transforms = w.updateTransforms ?? w.transform?.fieldTransforms ?? [];
    const transformResults: Value[] = [];
    for (const t of transforms) {
      const path = splitPath(t.fieldPath);
      const [value, result] = transform(t, getField(fields, path), now);
      fields = setField(fields, path, value);
      transformResults.push(result);
    }
    pending.set(name, { name, fields, created: before?.created ?? version, updated: version });
    results.push(transforms.length ? { updateTime: now, transformResults } : { updateTime: now });
  }
  const changes: Change[] = [];
  for (const [name, after] of pending) {
    const before = first.get(name)!;
    allow?.(!after ? 'delete' : before ? 'update' : 'create', before, after, name, pending);
    if (before || after) changes.push({ name, before, after, version });
  }
  store.commit(changes, version);
  return { writeResults: results, commitTime: now };
}

function check(w: Write, name: string, doc: Doc | null): void {
  const p = w.currentDocument;
  if (!p) return;
  if (p.exists === true && !doc) throw new RpcError('NOT_FOUND', `No document to update: ${name}`);
  if (p.exists === false && doc) throw new RpcError('ALREADY_EXISTS', `Document already exists: ${name}`);
  if (p.updateTime !== undefined && (!doc || fromIso(p.updateTime) !== doc.updated))
    throw new RpcError('FAILED_PRECONDITION', 'the stored version does not match the required base version');
}

function transform(t: Transform, old: Value | undefined, now: string): [Value, Value] {
  if (t.setToServerValue) {
    const v = { timestampValue: now.slice(0, 23) + 'Z' };
    return [v, v];
  }
  if (t.increment) {
    const v = add(old, t.increment);
    return [v, v];
  }
  if (t.minimum || t.maximum) {
    const operand = (t.minimum ?? t.maximum)!;
    const keep =
      old && isNumber(old) && (t.minimum ? compare(old, operand) <= 0 : compare(old, operand) >= 0);
    const v = keep ? old : operand;
    return [v, v];
  }
  let values = old?.arrayValue ? (old.arrayValue.values ?? []) : [];
  if (t.appendMissingElements)
    for (const v of t.appendMissingElements.values ?? []) {
      if (!values.some((x) => equal(x, v))) values = [...values, v];
    }
  const drop = t.removeAllFromArray?.values ?? [];
  if (drop.length) values = values.filter((x) => !drop.some((v) => equal(x, v)));
  return [{ arrayValue: { values } }, { nullValue: null }];
}
const isNumber = (v: Value) => 'integerValue' in v || 'doubleValue' in v;
function add(old: Value | undefined, by: Value): Value {
  if (!old || !isNumber(old)) return by;
  if ('integerValue' in old && 'integerValue' in by) {
    const sum = BigInt(old.integerValue!) + BigInt(by.integerValue!);
    const max = 2n ** 63n - 1n,
      min = -(2n ** 63n);
    return { integerValue: String(sum > max ? max : sum < min ? min : sum) };
  }
  return { doubleValue: num(old) + num(by) };
}
