import { cmpValue, get, isTree, type Node, split } from './tree.js';

interface Env {
  auth: unknown;
  now: number;
  root: Snap;
  data: Snap;
  newData?: Snap;
  query?: Record<string, unknown>;
  vars: Record<string, string>;
}
type Code = (e: Env) => any;

/** A place in the data, as rules see it. */
class Snap {
  constructor(
    private tree: Node,
    private path: string[],
  ) {}
  private get node(): Node {
    return get(this.tree, this.path);
  }
  val() {
    return this.node;
  }
  exists() {
    return this.node !== null;
  }
  child(p: string) {
    return new Snap(this.tree, [...this.path, ...split(p)]);
  }
  parent() {
    return new Snap(this.tree, this.path.slice(0, -1));
  }
  hasChild(p: string) {
    return this.child(p).exists();
  }
  hasChildren(keys?: string[]) {
    return keys ? keys.every((k) => this.hasChild(k)) : isTree(this.node);
  }
  isString() {
    return typeof this.node === 'string';
  }
  isNumber() {
    return typeof this.node === 'number';
  }
  isBoolean() {
    return typeof this.node === 'boolean';
  }
}
const TEXT: Record<string, (s: string, ...a: any[]) => any> = {
  contains: (s, x) => s.includes(x),
  beginsWith: (s, x) => s.startsWith(x),
  endsWith: (s, x) => s.endsWith(x),
  replace: (s, x, y) => s.replaceAll(x, y),
  toLowerCase: (s) => s.toLowerCase(),
  toUpperCase: (s) => s.toUpperCase(),
  matches: (s, r: RegExp) => r.test(s),
};
const SNAP = new Set([
  'val',
  'exists',
  'child',
  'parent',
  'hasChild',
  'hasChildren',
  'isString',
  'isNumber',
  'isBoolean',
]);
const TOKEN =
  /\s*(?:(\d+(?:\.\d+)?)|("(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*')|([$A-Za-z_][\w$]*)|(===|!==|==|!=|<=|>=|&&|\|\||[-+*/%<>!?:().,[\]]))/y;

export function compile(source: string): Code {
  let at = 0,
    tok: { k: string; v: string };
  const next = () => {
    TOKEN.lastIndex = at;
    const m = TOKEN.exec(source);
    if (!m) {
      if (source.slice(at).trim())
        throw new Error(`database rules: ${JSON.stringify(source.slice(at, at + 20))} in ${source}`);
      tok = { k: 'end', v: '' };
      return;
    }
    at = TOKEN.lastIndex;
    tok = m[1]
      ? { k: 'num', v: m[1] }
      : m[2]
        ? { k: 'str', v: m[2] }
        : m[3]
          ? { k: 'id', v: m[3] }
          : { k: 'op', v: m[4] };
  };
  const take = (v: string) => {
    if (tok.k !== 'op' || tok.v !== v) return false;
    next();
    return true;
  };
  const need = (v: string) => {
    if (!take(v)) throw new Error(`database rules: expected ${v} in ${source}`);
  };
  const LEVELS = [
    ['||'],
    ['&&'],
    ['===', '!==', '==', '!='],
    ['<=', '>=', '<', '>'],
    ['+', '-'],
    ['*', '/', '%'],
  ];
  const OPS: Record<string, (a: Code, b: Code) => Code> = {
    '||': (a, b) => (e) => a(e) === true || b(e) === true,
    '&&': (a, b) => (e) => a(e) === true && b(e) === true,
    '==': (a, b) => (e) => a(e) === b(e),
    '!=': (a, b) => (e) => a(e) !== b(e),
    '<': (a, b) => (e) => order(a(e), b(e), (c) => c < 0),
    '<=': (a, b) => (e) => order(a(e), b(e), (c) => c <= 0),
    '>': (a, b) => (e) => order(a(e), b(e), (c) => c > 0),
    '>=': (a, b) => (e) => order(a(e), b(e), (c) => c >= 0),
    '+': (a, b) => (e) => a(e) + b(e),
    '-': (a, b) => (e) => a(e) - b(e),
    '*': (a, b) => (e) => a(e) * b(e),
    '/': (a, b) => (e) => a(e) / b(e),
    '%': (a, b) => (e) => a(e) % b(e),
  };
  const order = (a: any, b: any, f: (c: number) => boolean) =>
    typeof a === typeof b && a !== null && b !== null && f(cmpValue(a, b));
  const expr = (): Code => {
    const c = level(0);
    if (!take('?')) return c;
    const a = expr();
    need(':');
    const b = expr();
    return (e) => (c(e) === true ? a(e) : b(e));
  };
  const level = (n: number): Code => {
    if (n === LEVELS.length) return unary();
    let a = level(n + 1);
    for (;;) {
      const op = tok.k === 'op' && LEVELS[n].includes(tok.v) ? tok.v : '';
      if (!op) return a;
      next();
      a = OPS[op.length === 3 ? op.slice(0, 2) : op](a, level(n + 1));
    }
  };
  const unary = (): Code => {
    if (take('!')) {
      const a = unary();
      return (e) => a(e) !== true;
    }
    if (take('-')) {
      const a = unary();
      return (e) => -a(e);
    }
    return postfix(primary());
  };
  const postfix = (a: Code): Code => {
    for (;;) {
      if (take('.')) {
        const name = tok.v;
        next();
        if (!take('(')) {
          const of = a;
          a = (e) => {
            const v = of(e);
            return v == null ? null : name === 'length' ? v.length : Object.hasOwn(v, name) ? v[name] : null;
          };
          continue;
        }
        const args: Code[] = [];
        while (!take(')')) {
          args.push(expr());
          take(',');
        }
        const of = a;
        a = (e) => {
          const v = of(e),
            x = args.map((c) => c(e));
          if (v instanceof Snap && SNAP.has(name)) return (v as any)[name](...x);
          if (typeof v === 'string' && TEXT[name]) return TEXT[name](v, ...x);
          throw new Error(name);
        };
      } else if (take('[')) {
        const i = expr(),
          of = a;
        need(']');
        a = (e) => of(e)?.[i(e)] ?? null;
      } else return a;
    }
  };
  const primary = (): Code => {
    const t = tok;
    if (take('(')) {
      const a = expr();
      need(')');
      return a;
    }
    if (take('[')) {
      const items: Code[] = [];
      while (!take(']')) {
        items.push(expr());
        take(',');
      }
      return (e) => items.map((c) => c(e));
    }
    if (t.k === 'op' && t.v === '/') {
      // a pattern: read on from the source itself
      const m = /((?:[^/\\]|\\.)+)\/(i?)/y;
      m.lastIndex = at;
      const r = m.exec(source)!;
      at = m.lastIndex;
      next();
      const re = new RegExp(r[1], r[2]);
      return () => re;
    }
    next();
    if (t.k === 'num') {
      const v = Number(t.v);
      return () => v;
    }
    if (t.k === 'str') {
      const v = t.v.slice(1, -1).replace(/\\(.)/g, '$1');
      return () => v;
    }
    if (t.v === 'true' || t.v === 'false') return () => t.v === 'true';
    if (t.v === 'null') return () => null;
    if (t.v[0] === '$') return (e) => e.vars[t.v] ?? null;
    return (e) => (e as any)[t.v] ?? null;
  };
  next();
  const code = expr();
  if (tok!.k !== 'end') throw new Error(`database rules: ${tok!.v} in ${source}`);
  return (e) => {
    try {
      return code(e);
    } catch {
      return false;
    }
  };
}

interface RuleNode {
  read?: Code;
  write?: Code;
  validate?: Code;
  children: Map<string, RuleNode>;
  wild?: [string, RuleNode];
}
function build(json: any): RuleNode {
  const node: RuleNode = { children: new Map() };
  for (const [k, v] of Object.entries(json)) {
    if (k === '.read' || k === '.write' || k === '.validate') node[k.slice(1) as 'read'] = compile(String(v));
    else if (k[0] === '$') node.wild = [k, build(v)];
    else if (k[0] !== '.') node.children.set(k, build(v));
  }
  return node;
}

/** `.read` and `.write` hold for everything below them; every `.validate` on the way and below must hold. */
export class RtdbRules {
  private root: RuleNode;
  constructor(json: { rules: unknown }) {
    this.root = build(json.rules);
  }
  private *walk(path: string[]): Generator<[RuleNode, string[], Record<string, string>]> {
    let node: RuleNode | undefined = this.root,
      vars: Record<string, string> = {};
    yield [node, [], vars];
    for (let i = 0; i < path.length; i++) {
      const exact: RuleNode | undefined = node!.children.get(path[i]);
      if (!exact && node!.wild) vars = { ...vars, [node!.wild[0]]: path[i] };
      node = exact ?? node!.wild?.[1];
      if (!node) return;
      yield [node, path.slice(0, i + 1), vars];
    }
  }
  mayRead(path: string[], data: Node, auth: unknown, query: Record<string, unknown> = {}): boolean {
    const now = Date.now();
    for (const [r, p, vars] of this.walk(path))
      if (r.read?.({ auth, now, root: new Snap(data, []), data: new Snap(data, p), query, vars }) === true)
        return true;
    return false;
  }
  mayWrite(paths: string[][], before: Node, after: Node, auth: unknown, now: number): boolean {
    const env = (p: string[], vars: Record<string, string>): Env => ({
      auth,
      now,
      root: new Snap(before, []),
      data: new Snap(before, p),
      newData: new Snap(after, p),
      vars,
    });
    const valid = (r: RuleNode, p: string[], vars: Record<string, string>, deep: boolean): boolean => {
      const n = get(after, p);
      if (n === null) return true; // deletions are not validated
      if (r.validate && r.validate(env(p, vars)) !== true) return false;
      if (deep && isTree(n))
        for (const k of Object.keys(n)) {
          const exact = r.children.get(k),
            next = exact ?? r.wild?.[1];
          if (next && !valid(next, [...p, k], exact ? vars : { ...vars, [r.wild![0]]: k }, true))
            return false;
        }
      return true;
    };
    return paths.every((path) => {
      let granted = false;
      for (const [r, p, vars] of this.walk(path)) {
        granted ||= r.write?.(env(p, vars)) === true;
        if (!valid(r, p, vars, p.length === path.length)) return false;
      }
      return granted;
    });
  }
}
