import { bool } from './arguments.js';
import {
  Duration,
  Foreseen,
  has,
  isNumber,
  RuleError,
  RuleSet,
  type RuleValue,
  same,
  Timestamp,
  typeOf,
} from './values.js';

export function applyOperator(operator: string, left: RuleValue, right: RuleValue): RuleValue {
  if (operator === '==') return same(left, right);
  if (operator === '!=') {
    if (left instanceof Foreseen) return left.compare('!=', right);
    return !same(left, right);
  }
  if (operator === 'in') return isIn(left, right);
  if (operator in MIRRORED) return isOrdered(operator, left, right);
  return calculate(operator, left, right);
}

/** The same question with the sides exchanged. */
const MIRRORED: Record<string, string> = { '<': '>', '<=': '>=', '>': '<', '>=': '<=' };

function isIn(item: RuleValue, group: RuleValue): boolean {
  if (group instanceof Foreseen) return group.contains(item);
  if (group instanceof Map) return typeof item === 'string' && group.has(item);
  if (group instanceof RuleSet) return has(group.items, item);
  if (Array.isArray(group)) return has(group, item);
  throw new RuleError(`nothing can be in ${typeOf(group)}`);
}

function isOrdered(operator: string, left: RuleValue, right: RuleValue): boolean {
  if (left instanceof Foreseen) return left.compare(operator, right);
  if (right instanceof Foreseen) return right.compare(MIRRORED[operator]!, left);
  const order = compare(left, right);
  if (operator === '<') return order < 0;
  if (operator === '<=') return order <= 0;
  return operator === '>' ? order > 0 : order >= 0;
}

/** Only values of one kind have an order. */
export function compare(left: RuleValue, right: RuleValue): number {
  const [a, b] = [sortKey(left), sortKey(right)];
  const comparable = typeOf(left) === typeOf(right) || (isNumber(left) && isNumber(right));
  if (a === null || b === null || !comparable)
    throw new RuleError(`${typeOf(left)} and ${typeOf(right)} have no order`);
  return a < b ? -1 : a > b ? 1 : a === b || Number(a) === Number(b) ? 0 : Number.NaN;
}
function sortKey(value: RuleValue): string | number | bigint | null {
  if (value instanceof Timestamp || value instanceof Duration) return value.micros;
  return typeof value === 'string' || typeof value === 'bigint' || typeof value === 'number' ? value : null;
}

function calculate(operator: string, left: RuleValue, right: RuleValue): RuleValue {
  if (typeof left === 'bigint' && typeof right === 'bigint') return calculateWhole(operator, left, right);
  if (isNumber(left) && isNumber(right)) return calculateFloat(operator, Number(left), Number(right));
  if (operator === '+' && typeof left === 'string' && typeof right === 'string') return left + right;
  const sign = { '+': 1, '-': -1 }[operator];
  if (sign && right instanceof Duration) {
    if (left instanceof Timestamp) return new Timestamp(left.micros + sign * right.micros);
    if (left instanceof Duration) return new Duration(left.micros + sign * right.micros);
  }
  if (operator === '+' && left instanceof Duration && right instanceof Timestamp)
    return new Timestamp(left.micros + right.micros);
  if (operator === '-' && left instanceof Timestamp && right instanceof Timestamp)
    return new Duration(left.micros - right.micros);
  throw new RuleError(`${typeOf(left)} ${operator} ${typeOf(right)} has no meaning`);
}

function calculateWhole(operator: string, left: bigint, right: bigint): bigint {
  if (operator === '+') return left + right;
  if (operator === '-') return left - right;
  if (operator === '*') return left * right;
  if (right === 0n) throw new RuleError('division by zero');
  return operator === '/' ? left / right : left % right;
}
function calculateFloat(operator: string, left: number, right: number): number {
  if (operator === '+') return left + right;
  if (operator === '-') return left - right;
  if (operator === '*') return left * right;
  return operator === '/' ? left / right : left % right;
}

/** An error on one side yields to a decisive other side, as in `error || true`. */
export function applyLogic(operator: '&&' | '||', left: () => RuleValue, right: () => RuleValue): boolean {
  const decisive = operator === '||';
  let doubt: unknown = null;
  for (const side of [left, right]) {
    try {
      if (bool(side()) === decisive) return decisive;
    } catch (error) {
      doubt ??= error;
    }
  }
  if (doubt) throw doubt;
  return !decisive;
}
