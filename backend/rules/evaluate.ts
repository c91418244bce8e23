import { binary, GLOBALS, METHODS } from './builtins.js';
import type { Expr, Fn, Match, Segment } from './parse.js';
import { Holds, Partial, Path, same, typeOf, Unknown } from './values.js';

/** What a rule may look up outside the request. */
export interface World {
  read(path: Path, after: boolean): Map<string, any> | null;
}
interface Scope {
  vars: Map<string, any>;
  fns: Map<string, Fn>;
  up?: Scope;
}
const METHOD_OF: Record<string, string[]> = {
  get: ['get', 'read'],
  list: ['list', 'read'],
  create: ['create', 'write'],
  update: ['update', 'write'],
  delete: ['delete', 'write'],
};

/** True when any allow statement on any matching path holds. An error in a condition counts as false. */
export function allowed(
  root: Match,
  path: string[],
  method: string,
  globals: Record<string, any>,
  world: World,
): boolean {
  const walk = (m: Match, rest: string[], up: Scope): boolean => {
    for (const [vars, left] of bind(m.path, rest, new Map())) {
      const scope: Scope = { vars, fns: m.fns, up };
      if (!left.length)
        for (const a of m.allows) {
          if (!a.methods.some((x) => METHOD_OF[method].includes(x))) continue;
          try {
            if (run(a.when, scope, world) === true) return true;
          } catch {
            /* false */
          }
        }
      if (m.matches.some((x) => walk(x, left, scope))) return true;
    }
    return false;
  };
  return walk(root, path, { vars: new Map(Object.entries(globals)), fns: new Map() });
}

/** Every way the pattern fits the front of the path; `{name=**}` takes any number of segments, also none. */
function* bind(
  pattern: Segment[],
  path: string[],
  vars: Map<string, any>,
): Generator<[Map<string, any>, string[]]> {
  const [s, ...more] = pattern;
  if (!s) {
    yield [vars, path];
    return;
  }
  if (s.rest) {
    for (let n = path.length; n >= 0; n--)
      yield* bind(more, path.slice(n), new Map(vars).set(s.capture!, new Path(path.slice(0, n))));
    return;
  }
  if (!path.length || (s.name !== undefined && s.name !== path[0])) return;
  yield* bind(more, path.slice(1), s.capture ? new Map(vars).set(s.capture, path[0]) : vars);
}

function find(s: Scope | undefined, n: string): any {
  for (; s; s = s.up)
    if (s.vars.has(n)) {
      const v = s.vars.get(n);
      if (v === '\0') throw new Unknown(n);
      return v;
    }
  throw new Error(`unknown name ${n}`);
}
function findFn(s: Scope | undefined, n: string): [Fn, Scope] | null {
  for (; s; s = s.up) {
    const f = s.fns.get(n);
    if (f) return [f, s];
  }
  return null;
}
const attempt = (f: () => any): any => {
  try {
    return f();
  } catch (e) {
    return e instanceof Error ? e : new Error(String(e));
  }
};

function member(v: any, n: string): any {
  if (v instanceof Partial) {
    if (v.known.has(n)) return v.known.get(n);
    if (v.holds.has(n)) return new Holds(v.holds.get(n)!);
    throw new Unknown(n);
  }
  if (v instanceof Map && v.has(n)) return v.get(n);
  throw new Error(`no property ${n}`);
}

function run(e: Expr, s: Scope, w: World): any {
  switch (e.k) {
    case 'lit':
      return e.v;
    case 'name':
      return find(s, e.n);
    case 'list':
      return e.items.map((x) => run(x, s, w));
    case 'map':
      return new Map(e.entries.map(([k, v]) => [run(k, s, w), run(v, s, w)]));
    case 'path':
      return new Path(
        e.parts.flatMap((p) => {
          const v = typeof p === 'string' ? p : run(p, s, w);
          return v instanceof Path ? v.parts : [String(v)];
        }),
      );
    case 'not': {
      const v = run(e.e, s, w);
      if (typeof v !== 'boolean') throw new Error('! needs a bool');
      return !v;
    }
    case 'neg':
      return -run(e.e, s, w);
    case 'if':
      return run(e.c, s, w) ? run(e.a, s, w) : run(e.b, s, w);
    case 'get':
      return member(run(e.of, s, w), e.n);
    case 'at': {
      const v = run(e.of, s, w),
        i = run(e.i, s, w);
      if (e.to) return v.slice(Number(i), Number(run(e.to, s, w)));
      if (Array.isArray(v)) {
        if (i < 0 || i >= v.length) throw new Error('index');
        return v[Number(i)];
      }
      return v instanceof Path ? v.parts[Number(i)] : member(v, i);
    }
    case 'op': {
      if (e.op === '&&' || e.op === '||') {
        // an error on one side yields to a decisive other side
        const decisive = e.op === '||',
          a = attempt(() => run(e.a, s, w));
        if (a === decisive) return a;
        const b = attempt(() => run(e.b, s, w));
        if (b === decisive) return b;
        for (const x of [a, b]) if (x instanceof Error) throw x;
        return !decisive;
      }
      const a = run(e.a, s, w),
        b = run(e.b, s, w);
      if (e.op === 'is') return b === 'number' ? ['int', 'float'].includes(typeOf(a)) : typeOf(a) === b;
      if (e.op === '==') return same(a, b);
      if (e.op === '!=') return !same(a, b);
      if (e.op === 'in') {
        if (b instanceof Holds) {
          if (b.members.some((x) => same(x, a))) return true;
          throw new Unknown('list');
        }
        if (b instanceof Partial) {
          if (b.known.has(a)) return true;
          throw new Unknown(a);
        }
        return b instanceof Map ? b.has(a) : [...b].some((x) => same(x, a));
      }
      return binary(e.op, a, b);
    }
    case 'call':
      return call(e, s, w);
  }
}

function call(e: Expr & { k: 'call' }, s: Scope, w: World): any {
  const args = e.args.map((a) => run(a, s, w));
  if (e.of.k === 'name') {
    const n = e.of.n,
      own = findFn(s, n);
    if (own) {
      const [fn, home] = own,
        inner: Scope = { vars: new Map(fn.params.map((p, i) => [p, args[i]])), fns: new Map(), up: home };
      for (const [name, x] of fn.lets) inner.vars.set(name, run(x, inner, w));
      return run(fn.body, inner, w);
    }
    if (n === 'get' || n === 'getAfter') {
      const d = w.read(args[0], n === 'getAfter');
      if (!d) throw new Error('no such document');
      return d;
    }
    if (n === 'exists' || n === 'existsAfter') return w.read(args[0], n === 'existsAfter') !== null;
    if (GLOBALS[n]) return GLOBALS[n](...args);
    throw new Error(`unknown function ${n}`);
  }
  if (e.of.k !== 'get') throw new Error('not a function');
  const { of, n } = e.of;
  if (of.k === 'name' && GLOBALS[`${of.n}.${n}`]) return GLOBALS[`${of.n}.${n}`](...args);
  if (of.k === 'name' && of.n === 'firestore')
    return n === 'exists'
      ? w.read(args[0], false) !== null
      : (w.read(args[0], false) ??
          (() => {
            throw new Error('no such document');
          })());
  const self = run(of, s, w);
  if (typeof self?.call === 'function' && !(self instanceof Map)) return self.call(n);
  if (self instanceof Partial && n === 'get') {
    const v = attempt(() => member(self, args[0]));
    if (v instanceof Error) throw v;
    return v;
  }
  const m = METHODS[typeOf(self)]?.[n];
  if (!m) throw new Error(`${typeOf(self)} has no method ${n}`);
  return m(self, ...args);
}
