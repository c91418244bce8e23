import { Path, Span, same, Time, typeOf } from './values.js';

const fail = (m: string): never => {
  throw new Error(m);
};
const has = (list: Iterable<any>, x: any) => {
  for (const y of list) if (same(x, y)) return true;
  return false;
};
const all = (a: Iterable<any>, b: Iterable<any>) => [...b].every((x) => has(a, x));
const regex = new Map<string, RegExp>();
const re = (s: string) => {
  let r = regex.get(s);
  if (!r) regex.set(s, (r = new RegExp(s, 'u')));
  return r;
};
const int = (n: number) => BigInt(n);
const UNIT: Record<string, number> = { w: 6048e8, d: 864e8, h: 36e8, m: 6e7, s: 1e6, ms: 1e3, ns: 1e-3 };
const collection = {
  size: (l: any) => int(l.size ?? l.length),
  hasAll: (l: any, o: any) => all(l, o),
  hasOnly: (l: any, o: any) => all(o, l),
  hasAny: (l: any, o: any) => [...o].some((x) => has(l, x)),
};
const utc = (t: Time) => new Date(t.us / 1000);

export const METHODS: Record<string, Record<string, (self: any, ...args: any[]) => any>> = {
  string: {
    size: (s) => int([...s].length),
    matches: (s, r) => re(`^(?:${r})$`).test(s),
    split: (s, r) => s.split(re(r)),
    lower: (s) => s.toLowerCase(),
    upper: (s) => s.toUpperCase(),
    trim: (s) => s.trim(),
    replace: (s, r, by) => s.replace(new RegExp(r, 'gu'), by),
  },
  list: {
    ...collection,
    join: (l, by) => l.join(by),
    concat: (l, o) => [...l, ...o],
    removeAll: (l, o) => l.filter((x: any) => !has(o, x)),
    toSet: (l) => new Set(l),
  },
  set: {
    ...collection,
    union: (s, o) => new Set([...s, ...o]),
    intersection: (s, o) => new Set([...s].filter((x) => o.has(x))),
    difference: (s, o) => new Set([...s].filter((x) => !o.has(x))),
  },
  map: {
    size: (m) => int(m.size),
    keys: (m) => [...m.keys()],
    values: (m) => [...m.values()],
    get: (m, key, other) => {
      let v = m;
      for (const k of Array.isArray(key) ? key : [key]) {
        if (!(v instanceof Map) || !v.has(k)) return other === undefined ? fail(`no key ${k}`) : other;
        v = v.get(k);
      }
      return v;
    },
    diff: (m: Map<string, any>, o: Map<string, any>) => {
      const added = [...m.keys()].filter((k) => !o.has(k)),
        removed = [...o.keys()].filter((k) => !m.has(k)),
        both = [...m.keys()].filter((k) => o.has(k));
      const changed = both.filter((k) => !same(m.get(k), o.get(k)));
      const sets: Record<string, string[]> = {
        addedKeys: added,
        removedKeys: removed,
        changedKeys: changed,
        unchangedKeys: both.filter((k) => !changed.includes(k)),
        affectedKeys: [...added, ...removed, ...changed],
      };
      return { call: (n: string) => new Set(sets[n] ?? fail(`no method ${n}`)) };
    },
  },
  timestamp: {
    toMillis: (t) => int(Math.floor(t.us / 1000)),
    seconds: (t) => int(Math.floor(t.us / 1e6)),
    nanos: (t) => int((t.us % 1e6) * 1000),
    year: (t) => int(utc(t).getUTCFullYear()),
    month: (t) => int(utc(t).getUTCMonth() + 1),
    day: (t) => int(utc(t).getUTCDate()),
    hours: (t) => int(utc(t).getUTCHours()),
    minutes: (t) => int(utc(t).getUTCMinutes()),
    dayOfWeek: (t) => int(utc(t).getUTCDay() || 7),
    date: (t) => new Time(Math.floor(t.us / 864e8) * 864e8),
  },
  duration: { seconds: (d) => int(Math.floor(d.us / 1e6)), nanos: (d) => int((d.us % 1e6) * 1000) },
};
export const GLOBALS: Record<string, (...args: any[]) => any> = {
  int: (v) =>
    typeof v === 'string' && !/^-?\d+$/.test(v)
      ? fail('int')
      : BigInt(typeof v === 'number' ? Math.trunc(v) : v),
  float: (v) => Number(v),
  bool: (v) => (typeof v === 'string' ? v === 'true' : !!v),
  string: (v) => String(v),
  path: (v) => new Path(String(v).split('/').filter(Boolean)),
  debug: (v) => (console.log('rules debug', v), v),
  'timestamp.date': (y, m, d) => new Time(Date.UTC(Number(y), Number(m) - 1, Number(d)) * 1000),
  'timestamp.value': (ms) => new Time(Number(ms) * 1000),
  'duration.value': (n, unit) => new Span(Number(n) * UNIT[unit]),
  'duration.time': (h, m, s, ns) =>
    new Span(Number(h) * 36e8 + Number(m) * 6e7 + Number(s) * 1e6 + Number(ns) / 1000),
  'math.abs': (x) => (x < 0 ? -x : x),
  'math.ceil': (x) => int(Math.ceil(Number(x))),
  'math.floor': (x) => int(Math.floor(Number(x))),
  'math.round': (x) => int(Math.round(Number(x))),
  'math.pow': (x, y) => Number(x) ** Number(y),
  'math.sqrt': (x) => Math.sqrt(Number(x)),
};
export function binary(op: string, a: any, b: any): any {
  const n = (v: any) => typeof v === 'bigint' || typeof v === 'number';
  if (n(a) && n(b)) {
    if (typeof a !== typeof b) {
      a = Number(a);
      b = Number(b);
    }
    switch (op) {
      case '+':
        return a + b;
      case '-':
        return a - b;
      case '*':
        return a * b;
      case '/':
        return a / b;
      case '%':
        return a % b;
    }
  }
  if (op === '+' && typeof a === 'string' && typeof b === 'string') return a + b;
  const us = (v: any) => (v instanceof Time || v instanceof Span ? v.us : undefined);
  if (us(a) !== undefined && us(b) !== undefined) {
    if (op === '+')
      return a instanceof Time || b instanceof Time ? new Time(us(a)! + us(b)!) : new Span(us(a)! + us(b)!);
    if (op === '-')
      return a instanceof Time && !(b instanceof Time)
        ? new Time(us(a)! - us(b)!)
        : new Span(us(a)! - us(b)!);
    a = us(a);
    b = us(b);
  }
  if (typeof a === typeof b && ['string', 'bigint', 'number'].includes(typeof a))
    switch (op) {
      case '<':
        return a < b;
      case '<=':
        return a <= b;
      case '>':
        return a > b;
      case '>=':
        return a >= b;
    }
  return fail(`cannot ${op} ${typeOf(a)} and ${typeOf(b)}`);
}
