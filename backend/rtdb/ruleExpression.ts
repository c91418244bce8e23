import { StartupError } from '../startupError.js';
import type { Data } from './data.js';
import { DataSnapshot } from './dataSnapshot.js';
import { compareValues } from './order.js';
import { type Token, tokenize } from './ruleTokens.js';

/** The names that a rule may use: `auth`, `now`, `root`, `data`, `newData`, `query` and the `$` captures. */
export type RuleNames = Readonly<Record<string, unknown>>;
export type Expression = (names: RuleNames) => unknown;

const SNAPSHOT_METHODS = new Set([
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

const TEXT_METHODS: Record<string, (text: string, ...args: never[]) => unknown> = {
  contains: (text, part: string) => text.includes(part),
  beginsWith: (text, part: string) => text.startsWith(part),
  endsWith: (text, part: string) => text.endsWith(part),
  replace: (text, part: string, by: string) => text.replaceAll(part, by),
  toLowerCase: (text) => text.toLowerCase(),
  toUpperCase: (text) => text.toUpperCase(),
  matches: (text, pattern: RegExp) => pattern.test(text),
};

type Combine = (a: Expression, b: Expression) => Expression;

const values =
  (combine: (a: unknown, b: unknown) => unknown): Combine =>
  (a, b) =>
  (names) =>
    combine(a(names), b(names));
const numbers = (combine: (a: number, b: number) => number) =>
  values((a, b) => combine(Number(a), Number(b)));
/** Values of different types have no order. */
const order = (test: (order: number) => boolean) =>
  values((a, b) => a !== null && typeof a === typeof b && test(compareValues(a as Data, b as Data)));
const equal = values((a, b) => a === b);
const different = values((a, b) => a !== b);

/** Operators, weakest first. */
const LEVELS: Record<string, Combine>[] = [
  { '||': (a, b) => (names) => a(names) === true || b(names) === true },
  { '&&': (a, b) => (names) => a(names) === true && b(names) === true },
  { '==': equal, '===': equal, '!=': different, '!==': different },
  {
    '<': order((o) => o < 0),
    '<=': order((o) => o <= 0),
    '>': order((o) => o > 0),
    '>=': order((o) => o >= 0),
  },
  {
    '+': values((a, b) =>
      typeof a === 'string' || typeof b === 'string' ? `${a}${b}` : Number(a) + Number(b),
    ),
    '-': numbers((a, b) => a - b),
  },
  { '*': numbers((a, b) => a * b), '/': numbers((a, b) => a / b), '%': numbers((a, b) => a % b) },
];

/** Compiles one rule. When it cannot be evaluated it counts as false. */
export function compileRule(source: string): (names: RuleNames) => boolean {
  const expression = new Parser(source).parse();
  return (names) => {
    try {
      return expression(names) === true;
    } catch {
      return false;
    }
  };
}

class Parser {
  private readonly tokens: Token[];
  private at = 0;

  constructor(private readonly source: string) {
    this.tokens = tokenize(source);
  }

  parse(): Expression {
    const expression = this.condition();
    if (this.at < this.tokens.length) this.fail();
    return expression;
  }

  private condition(): Expression {
    const test = this.level(0);
    if (!this.take('?')) return test;
    const yes = this.condition();
    this.need(':');
    const no = this.condition();
    return (names) => (test(names) === true ? yes(names) : no(names));
  }

  private level(depth: number): Expression {
    const operators = LEVELS[depth];
    if (!operators) return this.unary();
    let left = this.level(depth + 1);
    for (;;) {
      const token = this.tokens[this.at];
      const combine = token?.kind === 'sign' ? operators[token.text] : undefined;
      if (!combine) return left;
      this.at++;
      left = combine(left, this.level(depth + 1));
    }
  }

  private unary(): Expression {
    if (this.take('!')) {
      const operand = this.unary();
      return (names) => operand(names) !== true;
    }
    if (this.take('-')) {
      const operand = this.unary();
      return (names) => -Number(operand(names));
    }
    return this.access(this.primary());
  }

  private access(start: Expression): Expression {
    let value = start;
    for (;;) {
      const of = value;
      if (this.take('[')) {
        const key = this.condition();
        this.need(']');
        value = (names) => property(of(names), String(key(names)));
      } else if (this.take('.')) {
        const name = this.next().text;
        if (this.take('(')) {
          const args = this.list(')');
          value = (names) =>
            callMethod(
              of(names),
              name,
              args.map((arg) => arg(names)),
            );
        } else value = (names) => property(of(names), name);
      } else return value;
    }
  }

  private primary(): Expression {
    if (this.take('(')) {
      const inner = this.condition();
      this.need(')');
      return inner;
    }
    if (this.take('[')) {
      const items = this.list(']');
      return (names) => items.map((item) => item(names));
    }
    const { kind, text, value } = this.next();
    if (kind === 'literal') return () => value;
    if (kind !== 'name') this.fail();
    return (names) => names[text] ?? null;
  }

  private list(end: string): Expression[] {
    const items: Expression[] = [];
    while (!this.take(end)) {
      if (items.length) this.need(',');
      items.push(this.condition());
    }
    return items;
  }

  private next(): Token {
    return this.tokens[this.at++] ?? this.fail();
  }
  private take(sign: string): boolean {
    const token = this.tokens[this.at];
    if (token?.kind !== 'sign' || token.text !== sign) return false;
    this.at++;
    return true;
  }
  private need(sign: string): void {
    if (!this.take(sign)) this.fail(`"${sign}" is missing`);
  }
  private fail(reason = `unexpected ${this.tokens[this.at]?.text ?? 'end'}`): never {
    throw new StartupError(`Database rules: ${reason} in ${this.source}`);
  }
}

function property(value: unknown, name: string): unknown {
  if (value === null || value === undefined) return null;
  if (typeof value === 'string') return name === 'length' ? value.length : null;
  return Object.hasOwn(value, name) ? (value as Record<string, unknown>)[name] : null;
}

function callMethod(value: unknown, name: string, args: unknown[]): unknown {
  if (value instanceof DataSnapshot && SNAPSHOT_METHODS.has(name))
    return (value[name as keyof DataSnapshot] as (...args: unknown[]) => unknown)(...args);
  if (typeof value === 'string' && Object.hasOwn(TEXT_METHODS, name))
    return TEXT_METHODS[name]!(value, ...(args as never[]));
  throw new Error(`no method ${name}`);
}
