import { items, map, text } from './arguments.js';
import {
  Bytes,
  Changes,
  Duration,
  Foreseen,
  finderIn,
  Path,
  RuleError,
  type RuleMap,
  RuleSet,
  type RuleValue,
  same,
  Timestamp,
  typeOf,
} from './values.js';

type Methods<T> = Record<string, (self: T, a?: RuleValue, b?: RuleValue) => RuleValue>;

const TEXT: Methods<string> = {
  size: (self) => BigInt([...self].length),
  lower: (self) => self.toLowerCase(),
  upper: (self) => self.toUpperCase(),
  trim: (self) => self.trim(),
  matches: (self, pattern) => regex(`^(?:${text(pattern)})$`).test(self),
  split: (self, pattern) => self.split(regex(text(pattern))),
  replace: (self, pattern, by) => self.replace(regex(text(pattern), 'g'), () => text(by)),
  toUtf8: (self) => new Bytes(Buffer.from(self).toString('base64')),
};

function without(group: RuleValue[], others: RuleValue | undefined): RuleValue[] {
  const isOther = finderIn(items(others));
  return group.filter((item) => !isOther(item));
}

/** What lists and sets have in common. */
const GROUP: Methods<RuleValue[]> = {
  size: (self) => BigInt(self.length),
  hasAll: (self, others) => items(others).every(finderIn(self)),
  hasAny: (self, others) => items(others).some(finderIn(self)),
  hasOnly: (self, others) => self.every(finderIn(items(others))),
};
const LIST: Methods<RuleValue[]> = {
  ...GROUP,
  concat: (self, others) => [...self, ...items(others)],
  join: (self, separator) => self.map(asText).join(text(separator)),
  removeAll: (self, others) => without(self, others),
  toSet: (self) => new RuleSet(self),
};
const SET: Methods<RuleValue[]> = {
  ...GROUP,
  union: (self, others) => new RuleSet([...self, ...items(others)]),
  intersection: (self, others) => new RuleSet(self.filter(finderIn(items(others)))),
  difference: (self, others) => new RuleSet(without(self, others)),
};

const MAP: Methods<RuleMap> = {
  size: (self) => BigInt(self.size),
  keys: (self) => [...self.keys()],
  values: (self) => [...self.values()],
  get: (self, key, otherwise) => {
    let value: RuleValue = self;
    for (const name of Array.isArray(key) ? key : [key]) {
      const inner: RuleValue | undefined = value instanceof Map ? value.get(text(name)) : undefined;
      if (inner === undefined) return otherwise ?? missing(text(name), otherwise);
      value = inner;
    }
    return value;
  },
  diff: (self, other) => new Changes(self, map(other)),
};

const keysWhere = (self: RuleMap, test: (key: string) => boolean) =>
  new RuleSet([...self.keys()].filter(test));
const isChanged = ({ after, before }: Changes, key: string) => !same(after.get(key)!, before.get(key)!);
const CHANGES: Methods<Changes> = {
  addedKeys: ({ after, before }) => keysWhere(after, (key) => !before.has(key)),
  removedKeys: ({ after, before }) => keysWhere(before, (key) => !after.has(key)),
  changedKeys: (self) => keysWhere(self.after, (key) => self.before.has(key) && isChanged(self, key)),
  unchangedKeys: (self) => keysWhere(self.after, (key) => self.before.has(key) && !isChanged(self, key)),
  affectedKeys: (self) =>
    new RuleSet([
      ...keysWhere(self.after, (key) => !self.before.has(key) || isChanged(self, key)).items,
      ...keysWhere(self.before, (key) => !self.after.has(key)).items,
    ]),
};

const date = (self: Timestamp) => new Date(self.micros / 1000);
const DAY = 86_400_000_000;
const startOfDay = (micros: number) => Math.floor(micros / DAY) * DAY;
const TIMESTAMP: Methods<Timestamp> = {
  year: (self) => BigInt(date(self).getUTCFullYear()),
  month: (self) => BigInt(date(self).getUTCMonth() + 1),
  day: (self) => BigInt(date(self).getUTCDate()),
  hours: (self) => BigInt(date(self).getUTCHours()),
  minutes: (self) => BigInt(date(self).getUTCMinutes()),
  seconds: (self) => BigInt(date(self).getUTCSeconds()),
  nanos: (self) => BigInt((((self.micros % 1e6) + 1e6) % 1e6) * 1000),
  /** Monday is 1. */
  dayOfWeek: (self) => BigInt(date(self).getUTCDay() || 7),
  dayOfYear: (self) =>
    BigInt(Math.floor((self.micros / 1000 - Date.UTC(date(self).getUTCFullYear(), 0)) / 86_400_000) + 1),
  date: (self) => new Timestamp(startOfDay(self.micros)),
  time: (self) => new Duration(self.micros - startOfDay(self.micros)),
  toMillis: (self) => BigInt(Math.floor(self.micros / 1000)),
};
const DURATION: Methods<Duration> = {
  seconds: (self) => BigInt(Math.trunc(self.micros / 1e6)),
  nanos: (self) => BigInt((self.micros % 1e6) * 1000),
};
const BYTES: Methods<Bytes> = {
  size: (self) => BigInt(Buffer.from(self.base64, 'base64').length),
  toBase64: (self) => self.base64,
  toHexString: (self) => Buffer.from(self.base64, 'base64').toString('hex'),
};
const PATH: Methods<Path> = {
  bind: (self, values) =>
    new Path(
      self.segments.map((segment) => asText(map(values).get(segment.replace(/^\((.*)\)$/, '$1')) ?? segment)),
    ),
};

export function callMethod(self: RuleValue, name: string, args: RuleValue[]): RuleValue {
  if (self instanceof Foreseen) return callForeseen(self, name, args);
  if (typeof self === 'string') return find(TEXT, name, self)(self, ...args);
  if (Array.isArray(self)) return find(LIST, name, self)(self, ...args);
  if (self instanceof RuleSet) return find(SET, name, self)(self.items, ...args);
  if (self instanceof Map) return find(MAP, name, self)(self, ...args);
  if (self instanceof Changes) return find(CHANGES, name, self)(self, ...args);
  if (self instanceof Timestamp) return find(TIMESTAMP, name, self)(self, ...args);
  if (self instanceof Duration) return find(DURATION, name, self)(self, ...args);
  if (self instanceof Bytes) return find(BYTES, name, self)(self, ...args);
  if (self instanceof Path) return find(PATH, name, self)(self, ...args);
  throw new RuleError(`${typeOf(self)} has no function "${name}"`);
}

/** Of a document that is yet to be found, the filters settle single fields and single members of lists. */
function callForeseen(self: Foreseen, name: string, [argument]: RuleValue[]): RuleValue {
  if (name === 'get') return self.member(text(argument));
  if (name === 'hasAll') return items(argument).every((item) => self.contains(item));
  if (name === 'hasAny') return anyCertain(items(argument), (item) => self.contains(item));
  throw new RuleError(`the query does not settle "${name}()"`);
}

/** One certain hit is enough, even if nothing is known of the others. */
function anyCertain(candidates: RuleValue[], test: (item: RuleValue) => boolean): boolean {
  let doubt: unknown;
  for (const item of candidates) {
    try {
      if (test(item)) return true;
    } catch (error) {
      doubt = error;
    }
  }
  if (doubt) throw doubt;
  return false;
}

function find<T>(methods: Methods<T>, name: string, self: RuleValue): Methods<T>[string] {
  const method = Object.hasOwn(methods, name) ? methods[name] : undefined;
  if (!method) throw new RuleError(`${typeOf(self)} has no function "${name}"`);
  return method;
}

function missing(name: string, otherwise: null | undefined): null {
  if (otherwise === null) return null;
  throw new RuleError(`there is no "${name}"`);
}

const patterns = new Map<string, RegExp>();
/** The hosted rules take RE2, which names a sign as `\x{200B}`. */
function regex(source: string, flags = ''): RegExp {
  const key = `${flags}/${source}`;
  const known = patterns.get(key) ?? new RegExp(source.replaceAll('\\x{', '\\u{'), `${flags}u`);
  patterns.set(key, known);
  known.lastIndex = 0;
  return known;
}

export function asText(value: RuleValue): string {
  if (value instanceof Path) return `/${value.segments.join('/')}`;
  if (value === null || ['string', 'boolean', 'bigint', 'number'].includes(typeof value))
    return String(value);
  throw new RuleError(`${typeOf(value)} has no text form`);
}
