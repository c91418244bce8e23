import { items } from './arguments.js';
import { partsOf } from './checkNames.js';
import { Evaluation, MAX_CALL_DEPTH, ownFunction, type Scope } from './evaluation.js';
import { conditionsFor } from './isAllowed.js';
import type { Lookups } from './lookups.js';
import type { Expression } from './syntax.js';
import { finderIn, RuleError, type RuleValue } from './values.js';

interface Obstacle {
  /** How many conditions held before. */
  held: number;
  reason: string;
}

/**
 * Says in a few words why a write was refused: what stood in the way of the rule that came nearest to allowing it. Most
 * often that is a new field which the rules do not know yet.
 */
export function explainRefusal(lookups: Lookups, ...request: Parameters<typeof conditionsFor>): string {
  const obstacles = conditionsFor(...request).map(({ condition, scope }) =>
    obstacleIn(condition, scope, lookups),
  );
  const most = Math.max(...obstacles.map(({ held }) => held));
  return obstacles.find(({ held }) => held === most)?.reason ?? 'there is no rule for it';
}

/** Follows a condition that does not hold down to the part that fails. `calls` names the functions on the way. */
function obstacleIn(condition: Expression, scope: Scope, lookups: Lookups, calls: string[] = []): Obstacle {
  const evaluation = new Evaluation(lookups);
  const follow = (part: Expression) => obstacleIn(part, scope, lookups, calls);

  if (condition.kind === 'choice')
    return follow(evaluation.holds(condition.condition, scope) ? condition.yes : condition.no);
  if (condition.kind === 'binary' && condition.operator === '&&') {
    if (!evaluation.holds(condition.left, scope)) return follow(condition.left);
    const { held, reason } = follow(condition.right);
    return { held: held + countOf(condition.left), reason };
  }
  if (condition.kind === 'binary' && condition.operator === '||') {
    const [left, right] = [follow(condition.left), follow(condition.right)];
    return left.held > right.held ? left : right; // of "it stays, or it is short" the second tells more
  }

  const place = `line ${lineOf(condition)}${calls.map((call) => `, ${call}`).join('')}`;
  try {
    if (condition.kind === 'call') {
      const args = condition.args.map((argument) => evaluation.value(argument, scope));
      const { of } = condition;
      const own = of.kind === 'name' && ownFunction(of.name, scope);
      if (own && calls.length < MAX_CALL_DEPTH) {
        const call = `${own.defined.name}(${named(args.filter((arg) => typeof arg === 'string'))})`;
        return obstacleIn(own.defined.result, evaluation.enter(own, args), lookups, [...calls, call]);
      }
      if (of.kind === 'member' && of.name === 'hasOnly') {
        const isKnown = finderIn(items(args[0]));
        const others = items(evaluation.value(of.of, scope)).filter((item) => !isKnown(item));
        return { held: 0, reason: `no rule allows ${named(others)} (${place})` };
      }
    }
  } catch (error) {
    if (!(error instanceof RuleError)) throw error;
  }
  return { held: 0, reason: `a condition does not hold (${place})` };
}

/** Of "this, and that, and that" there are three. */
const countOf = (condition: Expression): number =>
  condition.kind === 'binary' && condition.operator === '&&'
    ? countOf(condition.left) + countOf(condition.right)
    : 1;

function lineOf(expression: Expression): number | undefined {
  if ('line' in expression) return expression.line;
  return partsOf(expression).map(lineOf).find(Boolean);
}

/** At most a line of what somebody has sent. */
function named(values: RuleValue[]): string {
  const texts = values.slice(0, 5).map((value) => JSON.stringify(String(value).slice(0, 50)));
  return [...texts, ...(values.length > 5 ? ['…'] : [])].join(', ');
}
