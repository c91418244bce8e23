import { getField, parseFieldPath } from './fieldPath.js';
import { RpcError } from './rpcError.js';
import { storedValue } from './storedValue.js';
import type { Doc, Value } from './types.js';
import { compareValues, equalValues, toNumber, typeOrder } from './valueOrder.js';

export interface Filter {
  fieldFilter?: { field: { fieldPath: string }; op: string; value: Value };
  unaryFilter?: { field: { fieldPath: string }; op: string };
  compositeFilter?: { op: string; filters?: Filter[] };
}
type Test = (value: Value) => boolean;

/** How many values each of these may list, as the hosted backend has it. */
const MOST_LISTED: Record<string, number> = { IN: 30, ARRAY_CONTAINS_ANY: 30, NOT_IN: 10 };

/** Reads one field of a document; "__name__" is the document's own name. */
export function fieldReader(path: string): (doc: Doc) => Value | undefined {
  if (path === '__name__') return (doc) => ({ referenceValue: doc.name });
  const segments = parseFieldPath(path);
  return (doc) => getField(doc.fields, segments);
}

/** A document without the field matches no filter on it. */
export function compileFilter(filter: Filter): (doc: Doc) => boolean {
  if (filter.compositeFilter) {
    const parts = (filter.compositeFilter.filters ?? []).map(compileFilter);
    return filter.compositeFilter.op === 'OR'
      ? (doc) => parts.some((part) => part(doc))
      : (doc) => parts.every((part) => part(doc));
  }
  const { field } = filter.fieldFilter ?? filter.unaryFilter ?? {};
  if (!field) throw invalid('A filter needs a field.');
  const read = fieldReader(field.fieldPath);
  const test = filter.fieldFilter
    ? fieldTest(filter.fieldFilter.op, operandOf(filter.fieldFilter))
    : unaryTest(filter.unaryFilter!.op);
  return (doc) => {
    const value = read(doc);
    return value !== undefined && test(value);
  };
}

/** A list of alternatives is no value itself: lists may stand in it. */
function operandOf({ op, value }: NonNullable<Filter['fieldFilter']>): Value {
  if (!MOST_LISTED[op]) return storedValue(value);
  const values = value.arrayValue?.values ?? [];
  if (values.length === 0 || values.length > MOST_LISTED[op])
    throw invalid(`${op} needs a list of 1 to ${MOST_LISTED[op]} values.`);
  return { arrayValue: { values: values.map((item) => storedValue(item)) } };
}

const isNull: Test = (value) => 'nullValue' in value;
const isNotANumber: Test = (value) => 'doubleValue' in value && Number.isNaN(toNumber(value));

function unaryTest(op: string): Test {
  const tests: Record<string, Test> = {
    IS_NULL: isNull,
    IS_NOT_NULL: (value) => !isNull(value),
    IS_NAN: isNotANumber,
    IS_NOT_NAN: (value) => !isNotANumber(value) && !isNull(value),
  };
  const test = tests[op];
  if (!test) throw invalid(`Unknown operator ${op}.`);
  return test;
}

function fieldTest(op: string, operand: Value): Test {
  const type = typeOrder(operand);
  const ordered =
    (test: (order: number) => boolean): Test =>
    (value) =>
      typeOrder(value) === type && test(compareValues(value, operand));
  const listed = isOneOf(operand.arrayValue?.values ?? []);
  switch (op) {
    case 'EQUAL':
      return equalTo(operand);
    case 'NOT_EQUAL':
      return (value) => !isNull(value) && !equalValues(value, operand);
    case 'LESS_THAN':
      return ordered((order) => order < 0);
    case 'LESS_THAN_OR_EQUAL':
      return ordered((order) => order <= 0);
    case 'GREATER_THAN':
      return ordered((order) => order > 0);
    case 'GREATER_THAN_OR_EQUAL':
      return ordered((order) => order >= 0);
    case 'ARRAY_CONTAINS':
      return (value) => !!value.arrayValue?.values?.some(equalTo(operand));
    case 'IN':
      return listed;
    case 'ARRAY_CONTAINS_ANY':
      return (value) => !!value.arrayValue?.values?.some(listed);
    case 'NOT_IN': {
      const never = operand.arrayValue!.values!.some(isNull);
      return (value) => !never && !isNull(value) && !listed(value);
    }
    default:
      throw invalid(`Unknown operator ${op}.`);
  }
}

// Texts are what most filters ask for, hence without the detour over the order of all types.

function equalTo(operand: Value): Test {
  const text = operand.stringValue;
  return text === undefined ? (value) => equalValues(value, operand) : (value) => value.stringValue === text;
}

function isOneOf(list: readonly Value[]): Test {
  const texts = new Set(list.map((item) => item.stringValue));
  return (value) =>
    value.stringValue === undefined
      ? list.some((item) => equalValues(item, value))
      : texts.has(value.stringValue);
}

const invalid = (message: string) => new RpcError('INVALID_ARGUMENT', message);

const INEQUALITIES = new Set([
  'LESS_THAN',
  'LESS_THAN_OR_EQUAL',
  'GREATER_THAN',
  'GREATER_THAN_OR_EQUAL',
  'NOT_EQUAL',
  'NOT_IN',
  'IS_NOT_NULL',
  'IS_NOT_NAN',
]);

type Leaf = { field: { fieldPath: string }; op: string; value?: Value };

function leavesOf({ compositeFilter, fieldFilter, unaryFilter }: Filter): Leaf[] {
  if (compositeFilter) return (compositeFilter.filters ?? []).flatMap(leavesOf);
  const leaf = fieldFilter ?? unaryFilter;
  return leaf ? [leaf] : [];
}

export const countFilters = (filter: Filter): number => leavesOf(filter).length;

/** The fields of which the filters name the values, and whether that says so little that no index needs to follow it. */
export const settledFields = (filter: Filter) =>
  leavesOf(filter)
    .filter(({ op, field }) => !INEQUALITIES.has(op) && field.fieldPath !== '__name__')
    .map(({ op, field: { fieldPath }, value }) => ({
      field: op.startsWith('ARRAY_CONTAINS')
        ? { fieldPath, arrayConfig: 'CONTAINS' }
        : { fieldPath, order: 'ASCENDING' },
      // A yes or no; a field of a map, which may be named by an id.
      isVague: value?.booleanValue !== undefined || fieldPath.includes('.'),
    }));

/** The fields by which a query is sorted although it does not say so. */
export function inequalityFields(filter: Filter): string[] {
  return leavesOf(filter).flatMap(({ op, field }) => (INEQUALITIES.has(op) ? [field.fieldPath] : []));
}
