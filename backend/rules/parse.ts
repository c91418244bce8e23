export type Expr =
  | { k: 'lit'; v: any }
  | { k: 'name'; n: string }
  | { k: 'list'; items: Expr[] }
  | { k: 'map'; entries: [Expr, Expr][] }
  | { k: 'path'; parts: (string | Expr)[] }
  | { k: 'get'; of: Expr; n: string }
  | { k: 'at'; of: Expr; i: Expr; to?: Expr }
  | { k: 'call'; of: Expr; args: Expr[] }
  | { k: 'not' | 'neg'; e: Expr }
  | { k: 'op'; op: string; a: Expr; b: Expr }
  | { k: 'if'; c: Expr; a: Expr; b: Expr };
export interface Fn {
  name: string;
  params: string[];
  lets: [string, Expr][];
  body: Expr;
}
export interface Segment {
  name?: string;
  capture?: string;
  rest?: boolean;
}
export interface Match {
  path: Segment[];
  fns: Map<string, Fn>;
  allows: { methods: string[]; when: Expr }[];
  matches: Match[];
  line: number;
}

const TOKEN =
  /\s+|\/\/[^\n]*|\/\*[\s\S]*?\*\/|(\d+\.\d+|\d+)|('(?:[^'\\]|\\.)*'|"(?:[^"\\]|\\.)*")|([A-Za-z_][\w]*)|(\$\(|=\*\*|&&|\|\||==|!=|<=|>=|[-+*/%<>!?:;,.(){}[\]=])/gy;
interface Tok {
  t: 'num' | 'str' | 'id' | 'p' | 'end';
  v: string;
  at: number;
  tight: boolean;
}

const ESCAPES: Record<string, string> = { n: '\n', t: '\t', r: '\r' };

export function parseRules(source: string): Map<string, Match> {
  const toks: Tok[] = [];
  let at = 0,
    gap = true;
  TOKEN.lastIndex = 0;
  while (at < source.length) {
    const m = TOKEN.exec(source);
    if (!m) throw fail(`unexpected character ${JSON.stringify(source[at])}`, at);
    const t = m[1] ? 'num' : m[2] ? 'str' : m[3] ? 'id' : m[4] ? 'p' : null;
    if (t) toks.push({ t, v: m[0], at, tight: !gap });
    gap = !t;
    at = TOKEN.lastIndex;
  }
  toks.push({ t: 'end', v: '', at, tight: false });
  function fail(message: string, pos: number) {
    return new Error(`rules, line ${source.slice(0, pos).split('\n').length}: ${message}`);
  }
  let i = 0;
  const peek = (v: string) => toks[i].v === v && toks[i].t !== 'str';
  const take = (v: string) => (peek(v) ? (i++, true) : false);
  const need = (v: string) => {
    if (!take(v)) throw fail(`expected ${v}, found ${toks[i].v || 'the end'}`, toks[i].at);
  };
  const id = () => {
    const t = toks[i++];
    if (t.t !== 'id') throw fail(`expected a name, found ${t.v}`, t.at);
    return t.v;
  };

  function match(): Match {
    const out: Match = {
      path: [],
      fns: new Map(),
      allows: [],
      matches: [],
      line: source.slice(0, toks[i].at).split('\n').length,
    };
    while (take('/')) {
      if (take('{')) {
        const capture = id();
        out.path.push({ capture, rest: take('=**') });
        need('}');
      } else {
        let name = toks[i++].v;
        while (toks[i].tight && !peek('/') && !peek('{')) name += toks[i++].v;
        out.path.push({ name });
      }
    }
    need('{');
    body(out);
    return out;
  }
  function body(out: Match) {
    while (!take('}')) {
      if (take('match')) out.matches.push(match());
      else if (take('function')) {
        const f = fn();
        out.fns.set(f.name, f);
      } else if (take('allow')) {
        const methods = [id()];
        while (take(',')) methods.push(id());
        let when: Expr = { k: 'lit', v: true };
        if (take(':')) {
          need('if');
          when = expr();
        }
        take(';');
        out.allows.push({ methods, when });
      } else throw fail(`unexpected ${toks[i].v || 'end'}`, toks[i].at);
    }
  }
  function fn(): Fn {
    const name = id(),
      params: string[] = [],
      lets: [string, Expr][] = [];
    need('(');
    while (!take(')')) {
      params.push(id());
      take(',');
    }
    need('{');
    while (take('let')) {
      const n = id();
      need('=');
      lets.push([n, expr()]);
      need(';');
    }
    need('return');
    const b = expr();
    take(';');
    need('}');
    return { name, params, lets, body: b };
  }
  const LEVELS = [
    ['||'],
    ['&&'],
    ['==', '!='],
    ['<', '<=', '>', '>=', 'in', 'is'],
    ['+', '-'],
    ['*', '/', '%'],
  ];
  function expr(): Expr {
    const c = binary(0);
    if (!take('?')) return c;
    const a = expr();
    need(':');
    return { k: 'if', c, a, b: expr() };
  }
  function binary(level: number): Expr {
    if (level === LEVELS.length) return unary();
    let a = binary(level + 1);
    for (;;) {
      const op = LEVELS[level].find((o) => peek(o));
      if (!op) return a;
      i++;
      a = { k: 'op', op, a, b: op === 'is' ? { k: 'lit', v: id() } : binary(level + 1) };
    }
  }
  function unary(): Expr {
    if (take('!')) return { k: 'not', e: unary() };
    if (take('-')) return { k: 'neg', e: unary() };
    let e = primary();
    for (;;) {
      if (take('.')) e = { k: 'get', of: e, n: id() };
      else if (take('(')) {
        const args: Expr[] = [];
        while (!take(')')) {
          args.push(expr());
          take(',');
        }
        e = { k: 'call', of: e, args };
      } else if (take('[')) {
        const a = expr();
        const to = take(':') ? expr() : undefined;
        need(']');
        e = { k: 'at', of: e, i: a, to };
      } else return e;
    }
  }
  function primary(): Expr {
    const t = toks[i];
    if (t.t === 'num') {
      i++;
      return { k: 'lit', v: t.v.includes('.') ? Number(t.v) : BigInt(t.v) };
    }
    if (t.t === 'str') {
      i++;
      return { k: 'lit', v: t.v.slice(1, -1).replace(/\\(.)/gs, (_, c) => ESCAPES[c] ?? c) };
    }
    if (take('(')) {
      const e = expr();
      need(')');
      return e;
    }
    if (take('[')) {
      const items: Expr[] = [];
      while (!take(']')) {
        items.push(expr());
        take(',');
      }
      return { k: 'list', items };
    }
    if (take('{')) {
      const entries: [Expr, Expr][] = [];
      while (!take('}')) {
        const k = expr();
        need(':');
        entries.push([k, expr()]);
        take(',');
      }
      return { k: 'map', entries };
    }
    if (peek('/')) {
      const parts: (string | Expr)[] = [];
      while (take('/')) {
        if (take('$(')) {
          parts.push(expr());
          need(')');
        } else if (take('(')) {
          parts.push(`(${id()})`);
          need(')');
        } else {
          let name = toks[i++].v;
          while (toks[i].tight && /^[\w-]+$/.test(toks[i].v)) name += toks[i++].v;
          parts.push(name);
        }
      }
      return { k: 'path', parts };
    }
    const n = id();
    return n === 'true' || n === 'false'
      ? { k: 'lit', v: n === 'true' }
      : n === 'null'
        ? { k: 'lit', v: null }
        : { k: 'name', n };
  }

  if (take('rules_version')) {
    need('=');
    i++;
    take(';');
  }
  const services = new Map<string, Match>();
  while (toks[i].t !== 'end') {
    need('service');
    let name = id();
    while (take('.')) name += `.${id()}`;
    need('{');
    const root: Match = { path: [], fns: new Map(), allows: [], matches: [], line: 1 };
    body(root);
    services.set(name, root);
  }
  return services;
}
