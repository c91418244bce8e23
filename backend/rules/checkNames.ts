import { FUNCTIONS, NAMESPACES } from './functions.js';
import { LOOKUPS } from './lookups.js';
import type { Expression, Match } from './syntax.js';

type Fail = (message: string, line: number) => Error;
interface Names {
  variables: ReadonlySet<string>;
  /** Parameters by function name. */
  functions: ReadonlyMap<string, number>;
}

const GLOBAL: Names = { variables: new Set(['request', 'resource']), functions: new Map() };

/** A misspelt name would only ever make its condition false; better to say so before the rules are used. */
export function checkNames(match: Match, fail: Fail, outer: Names = GLOBAL): void {
  const captured = match.path.flatMap((segment) => ('variable' in segment ? [segment.variable] : []));
  const functions = new Map(outer.functions);
  for (const { name, parameters } of match.functions.values()) functions.set(name, parameters.length);
  const names: Names = { variables: new Set([...outer.variables, ...captured]), functions };

  for (const { parameters, lets, result } of match.functions.values()) {
    const variables = new Set([...names.variables, ...parameters]);
    for (const { name, value } of lets) {
      checkExpression(value, { variables, functions }, fail);
      variables.add(name);
    }
    checkExpression(result, { variables, functions }, fail);
  }
  for (const { condition } of match.allows) checkExpression(condition, names, fail);
  for (const inner of match.matches) checkNames(inner, fail, names);
}

function checkExpression(expression: Expression, names: Names, fail: Fail): void {
  if (expression.kind === 'name' && !names.variables.has(expression.name))
    throw fail(`there is no variable "${expression.name}"`, expression.line);
  if (expression.kind === 'call') checkCall(expression, names, fail);
  else for (const part of partsOf(expression)) checkExpression(part, names, fail);
}

function checkCall({ of, args, line }: Expression & { kind: 'call' }, names: Names, fail: Fail): void {
  for (const argument of args) checkExpression(argument, names, fail);
  if (of.kind === 'name') {
    const parameters = names.functions.get(of.name);
    if (parameters === undefined && !LOOKUPS.has(of.name) && !(of.name in FUNCTIONS))
      throw fail(`there is no function "${of.name}"`, line);
    if (parameters !== undefined && parameters !== args.length)
      throw fail(`"${of.name}" takes ${parameters} arguments, not ${args.length}`, line);
  } else if (of.kind === 'member') {
    const { of: owner, name } = of;
    const namespace = owner.kind === 'name' && !names.variables.has(owner.name) ? owner.name : null;
    if (namespace === null) checkExpression(owner, names, fail);
    else if (!(NAMESPACES.has(namespace) && `${namespace}.${name}` in FUNCTIONS) && namespace !== 'firestore')
      throw fail(`there is no function "${namespace}.${name}"`, line);
  } else throw fail('this cannot be called', line);
}

export function partsOf(expression: Expression): Expression[] {
  switch (expression.kind) {
    case 'list':
      return expression.items;
    case 'map':
      return expression.entries.flat();
    case 'path':
      return expression.segments.filter((segment) => typeof segment !== 'string');
    case 'member':
    case 'not':
    case 'negative':
    case 'is':
      return [expression.of];
    case 'index':
      return [expression.of, expression.at, ...(expression.end ? [expression.end] : [])];
    case 'binary':
      return [expression.left, expression.right];
    case 'choice':
      return [expression.condition, expression.yes, expression.no];
    default:
      return [];
  }
}
