import { StartupError } from '../startupError.js';
import { checkNames } from './checkNames.js';
import type { Expression, Match, RuleFunction, Segment } from './syntax.js';
import { readTokens, type Token } from './tokens.js';

export type { Match } from './syntax.js';

const METHODS = new Set(['read', 'write', 'get', 'list', 'create', 'update', 'delete']);
const ESCAPES: Record<string, string> = { n: '\n', t: '\t', r: '\r' };
/** Operators from the loosest to the tightest. */
const LEVELS = [
  ['||'],
  ['&&'],
  ['==', '!='],
  ['<', '<=', '>', '>=', 'in', 'is'],
  ['+', '-'],
  ['*', '/', '%'],
];

/** Gives the rules of each service in the file. Mistakes name the file and the line. */
export function parseRules(source: string, file = 'The access rules'): Map<string, Match> {
  const fail = (message: string, line: number) => new StartupError(`${file}, line ${line}: ${message}`);
  const services = new Parser(readTokens(source, fail), fail).file();
  for (const rules of services.values()) checkNames(rules, fail);
  return services;
}

class Parser {
  private position = 0;

  constructor(
    private readonly tokens: Token[],
    private readonly fail: (message: string, line: number) => Error,
  ) {}

  file(): Map<string, Match> {
    if (this.take('rules_version')) {
      this.need('=');
      this.next();
      this.take(';');
    }
    const services = new Map<string, Match>();
    while (this.token.kind !== 'end') {
      this.need('service');
      let name = this.word();
      while (this.take('.')) name += `.${this.word()}`;
      services.set(name, this.block([]));
    }
    return services;
  }

  private block(path: Segment[]): Match {
    const block: Match = { path, functions: new Map(), allows: [], matches: [] };
    this.need('{');
    while (!this.take('}')) {
      if (this.take('match')) block.matches.push(this.block(this.pattern()));
      else if (this.take('function')) {
        const defined = this.function();
        block.functions.set(defined.name, defined);
      } else if (this.take('allow')) block.allows.push(this.allow());
      else throw this.unexpected('match, allow or function');
    }
    return block;
  }

  private pattern(): Segment[] {
    const path: Segment[] = [];
    while (this.take('/')) {
      if (this.take('{')) {
        path.push({ variable: this.word(), many: this.take('=**') });
        this.need('}');
      } else path.push({ name: this.pathName('/{') });
    }
    return path;
  }

  /** Names in paths may hold signs that mean something elsewhere, such as the dash. */
  private pathName(ends: string): string {
    let name = this.next().text;
    while (this.token.attached && !ends.includes(this.token.text)) name += this.next().text;
    return name;
  }

  private allow(): Match['allows'][number] {
    const methods: string[] = [];
    do {
      if (!METHODS.has(this.token.text)) throw this.unexpected([...METHODS].join(', '));
      methods.push(this.word());
    } while (this.take(','));
    let condition: Expression = { kind: 'literal', value: true };
    if (this.take(':')) {
      this.need('if');
      condition = this.expression();
    }
    this.take(';');
    return { methods, condition };
  }

  private function(): RuleFunction {
    const { line } = this.token;
    const name = this.word();
    this.need('(');
    const parameters = this.listUntil(')', () => this.word());
    this.need('{');
    const lets: RuleFunction['lets'] = [];
    while (this.take('let')) {
      const variable = this.word();
      this.need('=');
      lets.push({ name: variable, value: this.expression() });
      this.need(';');
    }
    this.need('return');
    const result = this.expression();
    this.take(';');
    this.need('}');
    return { name, parameters, lets, result, line };
  }

  private expression(): Expression {
    const condition = this.binary(0);
    if (!this.take('?')) return condition;
    const yes = this.expression();
    this.need(':');
    return { kind: 'choice', condition, yes, no: this.expression() };
  }

  private binary(level: number): Expression {
    const operators = LEVELS[level];
    if (!operators) return this.unary();
    let left = this.binary(level + 1);
    while (this.token.kind !== 'text' && operators.includes(this.token.text)) {
      const operator = this.next().text;
      left =
        operator === 'is'
          ? { kind: 'is', of: left, type: this.word() }
          : { kind: 'binary', operator, left, right: this.binary(level + 1) };
    }
    return left;
  }

  private unary(): Expression {
    if (this.take('!')) return { kind: 'not', of: this.unary() };
    if (this.take('-')) return { kind: 'negative', of: this.unary() };
    let value = this.primary();
    for (;;) {
      const { line } = this.token;
      if (this.take('.')) value = { kind: 'member', of: value, name: this.word() };
      else if (this.take('('))
        value = { kind: 'call', of: value, args: this.listUntil(')', () => this.expression()), line };
      else if (this.take('[')) {
        const at = this.expression();
        value = { kind: 'index', of: value, at, ...(this.take(':') && { end: this.expression() }) };
        this.need(']');
      } else return value;
    }
  }

  private primary(): Expression {
    const { kind, text, line } = this.token;
    if (kind === 'number') {
      this.next();
      return { kind: 'literal', value: text.includes('.') ? Number(text) : BigInt(text) };
    }
    if (kind === 'text') {
      this.next();
      const value = text.slice(1, -1).replace(/\\(.)/gs, (_, char: string) => ESCAPES[char] ?? char);
      return { kind: 'literal', value };
    }
    if (this.take('(')) {
      const inner = this.expression();
      this.need(')');
      return inner;
    }
    if (this.take('[')) return { kind: 'list', items: this.listUntil(']', () => this.expression()) };
    if (this.take('{')) return { kind: 'map', entries: this.listUntil('}', () => this.entry()) };
    if (text === '/') return { kind: 'path', segments: this.path() };
    const name = this.word();
    const constants = new Map([
      ['true', true],
      ['false', false],
      ['null', null],
    ]);
    const constant = constants.get(name);
    return constant === undefined ? { kind: 'name', name, line } : { kind: 'literal', value: constant };
  }

  private entry(): [Expression, Expression] {
    const key = this.expression();
    this.need(':');
    return [key, this.expression()];
  }

  private path(): (string | Expression)[] {
    const segments: (string | Expression)[] = [];
    while (this.take('/')) {
      if (this.take('$(')) {
        segments.push(this.expression());
        this.need(')');
      } else if (this.take('(')) {
        segments.push(`(${this.word()})`);
        this.need(')');
      } else segments.push(this.pathName('/)],;.'));
    }
    return segments;
  }

  private listUntil<T>(end: string, item: () => T): T[] {
    const items: T[] = [];
    while (!this.take(end)) {
      if (items.length) this.need(',');
      if (this.take(end)) break;
      items.push(item());
    }
    return items;
  }

  private get token(): Token {
    return this.tokens[this.position]!;
  }
  private next(): Token {
    const token = this.token;
    if (token.kind === 'end') throw this.unexpected('more');
    this.position++;
    return token;
  }
  private take(text: string): boolean {
    const found = this.token.text === text && this.token.kind !== 'text';
    if (found) this.position++;
    return found;
  }
  private need(text: string): void {
    if (!this.take(text)) throw this.unexpected(`"${text}"`);
  }
  private word(): string {
    if (this.token.kind !== 'word') throw this.unexpected('a name');
    return this.next().text;
  }
  private unexpected(wanted: string): Error {
    return this.fail(`expected ${wanted}, found ${this.token.text}`, this.token.line);
  }
}
