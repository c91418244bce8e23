import { integer, number, span, text } from './arguments.js';
import { asText } from './methods.js';
import { Duration, Path, RuleError, type RuleValue, Timestamp, typeOf } from './values.js';

const MICROS: Record<string, number> = { w: 6048e8, d: 864e8, h: 36e8, m: 6e7, s: 1e6, ms: 1e3, ns: 1e-3 };
const whole = (value: number) =>
  Number.isFinite(value) ? BigInt(value) : fail('this is not a whole number');

/** Functions that a condition may call without an object. */
export const FUNCTIONS: Record<
  string,
  (a?: RuleValue, b?: RuleValue, c?: RuleValue, d?: RuleValue) => RuleValue
> = {
  int: (value) =>
    typeof value === 'string' && /^[-+]?\d+$/.test(value) ? BigInt(value) : whole(Math.trunc(number(value))),
  float: (value) =>
    typeof value === 'string' && value.trim() !== '' ? finite(Number(value)) : number(value),
  bool: (value) => value === 'true' || (value === 'false' ? false : boolOnly(value)),
  string: (value = null) => asText(value),
  path: (value) => new Path(text(value).split('/').filter(Boolean)),
  debug: (value = null) => {
    console.log('access rules:', value);
    return value;
  },
  'timestamp.date': (year, month, day) =>
    new Timestamp(Date.UTC(integer(year), integer(month) - 1, integer(day)) * 1000),
  'timestamp.value': (millis) => new Timestamp(integer(millis) * 1000),
  'duration.value': (amount, unit) =>
    new Duration(integer(amount) * (MICROS[text(unit)] ?? fail(`there is no unit "${text(unit)}"`))),
  'duration.time': (hours, minutes, seconds, nanos) =>
    new Duration(
      integer(hours) * 36e8 + integer(minutes) * 6e7 + integer(seconds) * 1e6 + integer(nanos) / 1e3,
    ),
  'duration.abs': (value) => new Duration(Math.abs(span(value).micros)),
  'math.abs': (value) =>
    typeof value === 'bigint' ? (value < 0n ? -value : value) : Math.abs(number(value)),
  'math.ceil': (value) => whole(Math.ceil(number(value))),
  'math.floor': (value) => whole(Math.floor(number(value))),
  'math.round': (value) => whole(Math.round(number(value))),
  'math.pow': (value, power) => number(value) ** number(power),
  'math.sqrt': (value) => Math.sqrt(number(value)),
  'math.isInfinite': (value) => Math.abs(number(value)) === Number.POSITIVE_INFINITY,
  'math.isNaN': (value) => Number.isNaN(number(value)),
};
export const NAMESPACES = new Set(['timestamp', 'duration', 'math']);

const boolOnly = (value: RuleValue | undefined) =>
  typeof value === 'boolean' ? value : fail(`${typeOf(value ?? null)} is neither true nor false`);
const finite = (value: number) => (Number.isNaN(value) ? fail('this is not a number') : value);

function fail(message: string): never {
  throw new RuleError(message);
}
