import { fieldReader } from './filters.js';
import { RpcError } from './rpcError.js';
import type { Doc, Value } from './types.js';
import { isNumber, toNumber } from './valueOrder.js';

export interface Aggregation {
  alias?: string;
  count?: { upTo?: string };
  sum?: { field?: { fieldPath: string } };
  avg?: { field?: { fieldPath: string } };
}

/** As the hosted backend has it. */
const MOST_AGGREGATIONS = 5;

export function aggregate(docs: Doc[], aggregations: Aggregation[]): Record<string, Value> {
  if (aggregations.length > MOST_AGGREGATIONS)
    throw new RpcError('INVALID_ARGUMENT', `A query has at most ${MOST_AGGREGATIONS} aggregations.`);
  return Object.fromEntries(
    aggregations.map((wanted, i) => [wanted.alias || `field_${i + 1}`, result(docs, wanted)]),
  );
}

function result(docs: Doc[], { count, sum, avg }: Aggregation): Value {
  if (count) return { integerValue: String(Math.min(docs.length, Number(count.upTo ?? docs.length))) };
  const path = (sum ?? avg)?.field?.fieldPath;
  if (!path) throw new RpcError('INVALID_ARGUMENT', 'An aggregation is a count, a sum or an average.');
  const numbers = docs.map(fieldReader(path)).filter((value) => value !== undefined && isNumber(value));
  const total = numbers.reduce((soFar, value) => soFar + toNumber(value!), 0);
  if (avg) return numbers.length ? { doubleValue: total / numbers.length } : { nullValue: null };
  const whole = numbers.every((value) => value!.integerValue !== undefined) && Number.isSafeInteger(total);
  return whole ? { integerValue: String(total) } : { doubleValue: total };
}
