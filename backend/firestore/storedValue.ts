import { RpcError } from './rpcError.js';
import { fromIso, toIso } from './time.js';
import type { Fields, Value } from './types.js';
import { compareStrings } from './valueOrder.js';

const MAX_DEPTH = 20;
/** Of a text or of bytes, as the hosted backend has it. */
const MAX_BYTES = 1_048_487;
const INT64 = { min: -(2n ** 63n), max: 2n ** 63n - 1n };

/**
 * Checks what a client sent and brings it into the one form in which everything is kept and compared: map keys
 * sorted, so that a document reads the same however it came to be, and timestamps of equal length.
 */
export function storedFields(fields: Fields, depth = 0): Fields {
  if (depth > MAX_DEPTH) throw invalid(`Maps and lists may be nested ${MAX_DEPTH} levels deep at most.`);
  const names = Object.keys(fields).sort(compareStrings);
  return Object.fromEntries(names.map((name) => [name, storedField(name, fields[name]!, depth)]));
}

function storedField(name: string, value: Value, depth: number): Value {
  // "__type__" marks a vector; every other name of this form is reserved.
  if (name === '' || (/^__.*__$/s.test(name) && name !== '__type__'))
    throw invalid(`"${name}" cannot be the name of a field.`);
  const { stringValue: text = '', bytesValue: bytes = '' } = value;
  if (Buffer.byteLength(text) > MAX_BYTES || Buffer.byteLength(bytes, 'base64') > MAX_BYTES)
    throw invalid(`The value of property "${name}" is longer than ${MAX_BYTES} bytes.`);
  return storedValue(value, depth);
}

export function storedValue(value: Value, depth = 0): Value {
  const [kind, ...more] = Object.keys(value) as (keyof Value)[];
  if (!kind || more.length) throw invalid('A value must have exactly one type.');
  switch (kind) {
    case 'integerValue':
      return { integerValue: storedInteger(value.integerValue!) };
    case 'timestampValue':
      return { timestampValue: toIso(fromIso(value.timestampValue!)) };
    case 'arrayValue': {
      const values = value.arrayValue!.values ?? [];
      if (values.some((item) => item.arrayValue)) throw invalid('A list cannot hold another list directly.');
      return { arrayValue: { values: values.map((item) => storedValue(item, depth + 1)) } };
    }
    case 'mapValue':
      return { mapValue: { fields: storedFields(value.mapValue!.fields ?? {}, depth + 1) } };
    default:
      return value;
  }
}

function storedInteger(text: string): string {
  const number = BigInt(text);
  if (number < INT64.min || number > INT64.max) throw invalid(`${text} is not a 64-bit integer.`);
  return String(number);
}

const invalid = (message: string) => new RpcError('INVALID_ARGUMENT', message);
