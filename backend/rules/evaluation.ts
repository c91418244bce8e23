import { bool, integer, path as pathOnly } from './arguments.js';
import { FUNCTIONS } from './functions.js';
import { LOOKUPS, type Lookups } from './lookups.js';
import { asText, callMethod } from './methods.js';
import { applyLogic, applyOperator } from './operators.js';
import type { Expression, RuleFunction } from './syntax.js';
import { Foreseen, isNumber, Path, RuleError, type RuleValue, typeOf } from './values.js';

export interface Scope {
  variables: Map<string, RuleValue>;
  functions: Map<string, RuleFunction>;
  outer: Scope | null;
}

export const MAX_CALL_DEPTH = 20;
/** What the hosted backend works out for one document: each name, value, operator and call counts, every time. */
export const MOST_EXPRESSIONS = 1000;

/** Works out the conditions of one request. */
export class Evaluation {
  private depth = 0;
  /** Expressions worked out so far. */
  cost = 0;

  constructor(private readonly lookups: Lookups) {}

  holds(condition: Expression, scope: Scope): boolean {
    try {
      return this.value(condition, scope) === true;
    } catch (error) {
      if (error instanceof RuleError || error instanceof RangeError || error instanceof SyntaxError)
        return false;
      throw error;
    }
  }

  value(expression: Expression, scope: Scope): RuleValue {
    if (++this.cost > MOST_EXPRESSIONS) throw new RuleError('the conditions need too many expressions');
    switch (expression.kind) {
      case 'literal':
        return expression.value;
      case 'name':
        return variable(expression.name, scope);
      case 'list':
        return expression.items.map((item) => this.value(item, scope));
      case 'map':
        return new Map(
          expression.entries.map(([key, value]) => [
            asText(this.value(key, scope)),
            this.value(value, scope),
          ]),
        );
      case 'path':
        return new Path(expression.segments.flatMap((segment) => this.segments(segment, scope)));
      case 'member':
        return member(this.value(expression.of, scope), expression.name);
      case 'index':
        return this.index(expression, scope);
      case 'call':
        return this.call(expression, scope);
      case 'not':
        return !bool(this.value(expression.of, scope));
      case 'negative':
        return negative(this.value(expression.of, scope));
      case 'is':
        return isOfType(this.value(expression.of, scope), expression.type);
      case 'choice':
        return this.value(
          bool(this.value(expression.condition, scope)) ? expression.yes : expression.no,
          scope,
        );
      case 'binary': {
        const { operator, left, right } = expression;
        return operator === '&&' || operator === '||'
          ? applyLogic(
              operator,
              () => this.value(left, scope),
              () => this.value(right, scope),
            )
          : applyOperator(operator, this.value(left, scope), this.value(right, scope));
      }
    }
  }

  private segments(segment: string | Expression, scope: Scope): string[] {
    if (typeof segment === 'string') return [segment];
    const value = this.value(segment, scope);
    return value instanceof Path ? value.segments : [asText(value)];
  }

  private index({ of, at, end }: Expression & { kind: 'index' }, scope: Scope): RuleValue {
    const value = this.value(of, scope);
    const position = this.value(at, scope);
    if (end && (typeof value === 'string' || Array.isArray(value)))
      return value.slice(integer(position), integer(this.value(end, scope)));
    if (typeof position === 'string') return member(value, position);
    const items = value instanceof Path ? value.segments : value;
    const item = Array.isArray(items) || typeof items === 'string' ? items[integer(position)] : undefined;
    if (item === undefined) throw new RuleError(`there is no item ${asText(position)}`);
    return item;
  }

  private call({ of, args: given }: Expression & { kind: 'call' }, scope: Scope): RuleValue {
    const args = given.map((argument) => this.value(argument, scope));
    if (of.kind === 'name') return this.callFunction(of.name, args, scope);
    if (of.kind !== 'member') throw new RuleError('this cannot be called');
    const owner = of.of.kind === 'name' && !isVariable(of.of.name, scope) ? of.of.name : null;
    // Rules for files reach the documents as firestore.get() and firestore.exists().
    if (owner === 'firestore') return this.lookUp(of.name, args);
    if (owner) return FUNCTIONS[`${owner}.${of.name}`]!(...args);
    return callMethod(this.value(of.of, scope), of.name, args);
  }

  private callFunction(name: string, args: RuleValue[], scope: Scope): RuleValue {
    const own = ownFunction(name, scope);
    if (!own) return LOOKUPS.has(name) ? this.lookUp(name, args) : FUNCTIONS[name]!(...args);
    if (this.depth >= MAX_CALL_DEPTH) throw new RuleError(`"${name}" calls too many functions in each other`);
    this.depth++;
    try {
      return this.value(own.defined.result, this.enter(own, args));
    } finally {
      this.depth--;
    }
  }

  /** What the result of a function of the rules is worked out with. */
  enter({ defined, home }: OwnFunction, args: RuleValue[]): Scope {
    const variables = new Map(defined.parameters.map((parameter, i) => [parameter, args[i] as RuleValue]));
    const scope: Scope = { variables, functions: new Map(), outer: home };
    for (const { name, value } of defined.lets) variables.set(name, this.value(value, scope));
    return scope;
  }

  private lookUp(name: string, [path]: RuleValue[]): RuleValue {
    const { after } = LOOKUPS.get(name) ?? { after: false };
    const document = this.lookups.read(pathOnly(path), after);
    if (name.startsWith('exists')) return document !== null;
    if (!document) throw new RuleError('the document does not exist');
    return document;
  }
}

interface OwnFunction {
  defined: RuleFunction;
  home: Scope;
}
/** A function that the rules themselves define, and the place where they do. */
export function ownFunction(name: string, scope: Scope): OwnFunction | null {
  const defined = scope.functions.get(name);
  if (defined) return { defined, home: scope };
  return scope.outer && ownFunction(name, scope.outer);
}

function variable(name: string, scope: Scope): RuleValue {
  for (let at: Scope | null = scope; at; at = at.outer) {
    const value = at.variables.get(name);
    if (value !== undefined) return value;
  }
  throw new RuleError(`there is no variable "${name}"`);
}
function isVariable(name: string, scope: Scope): boolean {
  return scope.variables.has(name) || (scope.outer !== null && isVariable(name, scope.outer));
}

function member(value: RuleValue, name: string): RuleValue {
  if (value instanceof Foreseen) return value.member(name);
  const found = value instanceof Map ? value.get(name) : undefined;
  if (found === undefined) throw new RuleError(`there is no "${name}"`);
  return found;
}

function negative(value: RuleValue): RuleValue {
  if (typeof value === 'bigint' || typeof value === 'number') return -value;
  throw new RuleError(`${typeOf(value)} has no negative`);
}

const isOfType = (value: RuleValue, type: string) =>
  type === 'number' ? isNumber(value) : typeOf(value) === type;
