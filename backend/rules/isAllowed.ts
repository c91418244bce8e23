import { Evaluation, MOST_EXPRESSIONS, type Scope } from './evaluation.js';
import { ForeseenValue } from './foreseenDocument.js';
import type { Lookups } from './lookups.js';
import type { Expression, Match, Segment } from './syntax.js';
import { type Foreseen, Path, type RuleMap, type RuleValue } from './values.js';

export type Method = 'get' | 'list' | 'create' | 'update' | 'delete';
/** Of a query's results some parts of the path may be unknown yet. */
export type RequestPath = (string | Foreseen)[];

const GROUPS: Record<Method, string> = {
  get: 'read',
  list: 'read',
  create: 'write',
  update: 'write',
  delete: 'write',
};

/** True when any `allow` on any matching path holds. An error in a condition counts as false. */
export function isAllowed(
  rules: Match,
  path: RequestPath,
  method: Method,
  request: RuleMap,
  resource: RuleValue,
  lookups: Lookups,
): boolean {
  const evaluation = new Evaluation(lookups);
  const conditions = conditionsFor(rules, path, method, request, resource);
  const allowed = conditions.some(({ condition, scope }) => evaluation.holds(condition, scope));
  reportCost(evaluation.cost, allowed, `${method} ${path.map(nameOf).join('/')}`);
  return allowed;
}

/** The conditions of which one has to hold for this request. */
export function conditionsFor(
  rules: Match,
  path: RequestPath,
  method: Method,
  request: RuleMap,
  resource: RuleValue,
): { condition: Expression; scope: Scope }[] {
  const found = (match: Match, rest: RequestPath, outer: Scope): ReturnType<typeof conditionsFor> =>
    fits(match.path, rest).flatMap(({ variables, left }) => {
      const scope: Scope = { variables, functions: match.functions, outer };
      const own = left.length ? [] : match.allows.filter(({ methods }) => applies(methods, method));
      return [
        ...own.map(({ condition }) => ({ condition, scope })),
        ...match.matches.flatMap((inner) => found(inner, left, scope)),
      ];
    });
  const variables = new Map<string, RuleValue>(Object.entries({ request, resource }));
  return found(rules, path, { variables, functions: new Map(), outer: null });
}

const nameOf = (segment: string | Foreseen) => (typeof segment === 'string' ? segment : '*');

/** From here on the next rule may be one too many. */
const NEARLY_ALL = 0.7 * MOST_EXPRESSIONS;

function reportCost(cost: number, allowed: boolean, request: string): void {
  const most = `the ${MOST_EXPRESSIONS} expressions that the hosted backend works out`;
  if (cost > MOST_EXPRESSIONS)
    console.error(`Access rules: refused, because it needs more than ${most}: ${request}`);
  else if (allowed && cost > NEARLY_ALL) console.error(`Access rules: needed ${cost} of ${most}: ${request}`);
}

const applies = (methods: string[], method: Method) =>
  methods.includes(method) || methods.includes(GROUPS[method]);

interface Fit {
  variables: Map<string, RuleValue>;
  left: RequestPath;
}

/** Every way in which the pattern fits the beginning of the path. */
function fits(
  [segment, ...more]: Segment[],
  path: RequestPath,
  variables = new Map<string, RuleValue>(),
): Fit[] {
  if (!segment) return [{ variables, left: path }];
  const [head, ...tail] = path;
  if ('name' in segment) return segment.name === head ? fits(more, tail, variables) : [];
  const bind = (value: RuleValue) => new Map(variables).set(segment.variable, value);
  if (!segment.many) return head === undefined ? [] : fits(more, tail, bind(head));
  return path
    .concat('')
    .flatMap((_, length) => fits(more, path.slice(length), bind(joined(path.slice(0, length)))));
}

function joined(path: RequestPath): RuleValue {
  const segments = path.filter((segment) => typeof segment === 'string');
  return segments.length === path.length ? new Path(segments) : new ForeseenValue([]);
}
