import {
  Duration,
  isNumber,
  Path,
  RuleError,
  type RuleMap,
  RuleSet,
  type RuleValue,
  Timestamp,
  typeOf,
} from './values.js';

// What a built-in function takes. The wrong type is an error, as it is on the hosted backend, and never converted.

export function text(value: RuleValue | undefined): string {
  return typeof value === 'string' ? value : wrong(value, 'text');
}
export function integer(value: RuleValue | undefined): number {
  return typeof value === 'bigint' ? Number(value) : wrong(value, 'a whole number');
}
export function number(value: RuleValue | undefined): number {
  return value !== undefined && isNumber(value) ? Number(value) : wrong(value, 'a number');
}
export function bool(value: RuleValue | undefined): boolean {
  return typeof value === 'boolean' ? value : wrong(value, 'true or false');
}
export function map(value: RuleValue | undefined): RuleMap {
  return value instanceof Map ? value : wrong(value, 'a map');
}
export function path(value: RuleValue | undefined): Path {
  return value instanceof Path ? value : wrong(value, 'a path');
}
export function moment(value: RuleValue | undefined): Timestamp {
  return value instanceof Timestamp ? value : wrong(value, 'a time');
}
export function span(value: RuleValue | undefined): Duration {
  return value instanceof Duration ? value : wrong(value, 'a duration');
}
/** The members of a list or a set. */
export function items(value: RuleValue | undefined): RuleValue[] {
  if (value instanceof RuleSet) return value.items;
  return Array.isArray(value) ? value : wrong(value, 'a list or a set');
}

function wrong(value: RuleValue | undefined, wanted: string): never {
  throw new RuleError(`${wanted} is needed, not ${value === undefined ? 'nothing' : typeOf(value)}`);
}
