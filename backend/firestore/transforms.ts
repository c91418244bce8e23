import { getField, parseFieldPath, setField } from './fieldPath.js';
import { RpcError } from './rpcError.js';
import { storedValue } from './storedValue.js';
import type { Fields, Value } from './types.js';
import { compareValues, equalValues, isNumber, toNumber } from './valueOrder.js';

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

/** Gives the new fields and, for the answer, one result per transform. */
export function applyTransforms(
  fields: Fields,
  transforms: readonly Transform[],
  serverTime: string,
): { fields: Fields; results: Value[] } {
  const results: Value[] = [];
  for (const transform of transforms) {
    const path = parseFieldPath(transform.fieldPath);
    const value = transformed(transform, getField(fields, path), serverTime);
    fields = setField(fields, path, value);
    results.push(value.arrayValue ? { nullValue: null } : value);
  }
  return { fields, results };
}

function transformed(transform: Transform, old: Value | undefined, serverTime: string): Value {
  const { increment, minimum, maximum, appendMissingElements, removeAllFromArray } = transform;
  if (transform.setToServerValue) return { timestampValue: serverTime };
  if (increment) return sum(old, numeric(increment));
  if (minimum) return old && isNumber(old) && compareValues(old, numeric(minimum)) <= 0 ? old : minimum;
  if (maximum) return old && isNumber(old) && compareValues(old, numeric(maximum)) >= 0 ? old : maximum;
  const values = old?.arrayValue?.values ?? [];
  if (appendMissingElements) return { arrayValue: { values: union(values, listed(appendMissingElements)) } };
  if (removeAllFromArray) {
    const gone = listed(removeAllFromArray);
    return {
      arrayValue: { values: values.filter((value) => !gone.some((item) => equalValues(item, value))) },
    };
  }
  throw new RpcError('INVALID_ARGUMENT', `Unknown transform of the field ${transform.fieldPath}.`);
}

const listed = ({ values = [] }: { values?: Value[] }) => values.map((value) => storedValue(value));

function union(values: Value[], more: Value[]): Value[] {
  const all = [...values];
  for (const value of more) if (!all.some((item) => equalValues(item, value))) all.push(value);
  return all;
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
