import { parseFieldPath } from './fieldPath.js';
import type { FieldsDraft } from './fieldsDraft.js';
import { ListDraft } from './listDraft.js';
import { RpcError } from './rpcError.js';
import { storedValue } from './storedValue.js';
import type { Value } from './types.js';
import { compareValues, isNumber, toNumber } from './valueOrder.js';

/** A change that only the server can work out, because it depends on the stored value or on the time. */
export interface Transform {
  fieldPath: string;
  setToServerValue?: string;
  increment?: Value;
  minimum?: Value;
  maximum?: Value;
  appendMissingElements?: { values?: Value[] };
  removeAllFromArray?: { values?: Value[] };
}

const INT64 = { min: -(2n ** 63n), max: 2n ** 63n - 1n };

/** Changes the fields and gives, for the answer, one result per transform. */
export function applyTransforms(
  draft: FieldsDraft,
  transforms: readonly Transform[],
  serverTime: string,
): Value[] {
  return transforms.map((transform) => {
    const path = parseFieldPath(transform.fieldPath);
    const value = transformed(transform, draft.get(path), serverTime);
    draft.set(path, value);
    return value.arrayValue ? { nullValue: null } : value;
  });
}

function transformed(transform: Transform, old: Value | undefined, serverTime: string): Value {
  const { increment, minimum, maximum, appendMissingElements, removeAllFromArray } = transform;
  if (transform.setToServerValue) return { timestampValue: serverTime };
  if (increment) return sum(old, numeric(increment));
  if (minimum) return old && isNumber(old) && compareValues(old, numeric(minimum)) <= 0 ? old : minimum;
  if (maximum) return old && isNumber(old) && compareValues(old, numeric(maximum)) >= 0 ? old : maximum;
  if (appendMissingElements) return { arrayValue: listOf(old).addMissing(listed(appendMissingElements)) };
  if (removeAllFromArray) return { arrayValue: listOf(old).remove(listed(removeAllFromArray)) };
  throw new RpcError('INVALID_ARGUMENT', `Unknown transform of the field ${transform.fieldPath}.`);
}

const listed = ({ values = [] }: { values?: Value[] }) => values.map((value) => storedValue(value));

/** The list may already be in the hands of an earlier write of the same commit. */
function listOf(old: Value | undefined): ListDraft {
  const list = old?.arrayValue;
  return list instanceof ListDraft ? list : new ListDraft(list?.values ?? []);
}

function numeric(value: Value): Value {
  if (!isNumber(value)) throw new RpcError('INVALID_ARGUMENT', 'This transform needs a number.');
  return value;
}

/** Whole numbers stay whole and stop at the ends of their range instead of wrapping round. */
function sum(old: Value | undefined, by: Value): Value {
  if (!old || !isNumber(old)) return by;
  if (old.integerValue === undefined || by.integerValue === undefined)
    return storedDouble(toNumber(old) + toNumber(by));
  const total = BigInt(old.integerValue) + BigInt(by.integerValue);
  return { integerValue: String(total > INT64.max ? INT64.max : total < INT64.min ? INT64.min : total) };
}

/** JSON has no words of its own for the numbers beyond the finite ones. */
const storedDouble = (number: number): Value => ({
  doubleValue: Number.isFinite(number) ? number : (String(number) as 'NaN' | 'Infinity' | '-Infinity'),
});
