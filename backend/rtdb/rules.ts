import { StartupError } from '../startupError.js';
import { type Data, getAt, isObject, type Path } from './data.js';
import { DataSnapshot } from './dataSnapshot.js';
import type { WireQuery } from './query.js';
import { compileRule, type RuleNames } from './ruleExpression.js';

type Rule = (names: RuleNames) => boolean;
type Captures = Record<string, string>;

interface RuleNode {
  read?: Rule;
  write?: Rule;
  validate?: Rule;
  children: Map<string, RuleNode>;
  /** `$name`: stands for every child without rules of its own. */
  wildcard?: { name: string; node: RuleNode };
}

interface Visit {
  rules: RuleNode;
  path: Path;
  captures: Captures;
}

/** `.read` and `.write` hold for everything below them; every `.validate` on the way and below must hold. */
export class RealtimeRules {
  private readonly root: RuleNode;

  constructor(json: string) {
    this.root = buildNode(parse(json));
  }

  mayRead(path: Path, root: Data, auth: unknown, query: WireQuery = {}): boolean {
    const names = { auth, now: Date.now(), root: new DataSnapshot(root), query: describeQuery(query) };
    return this.along(path).some(
      ({ rules, path, captures }) =>
        rules.read?.({ ...names, ...captures, data: new DataSnapshot(root, path) }) ?? false,
    );
  }

  /** Several paths written at once are judged as one change: all against the same state before and after. */
  mayWrite(paths: readonly Path[], before: Data, after: Data, auth: unknown, now: number): boolean {
    const namesAt = ({ path, captures }: Visit): RuleNames => ({
      ...captures,
      auth,
      now,
      root: new DataSnapshot(before),
      data: new DataSnapshot(before, path),
      newData: new DataSnapshot(after, path),
    });
    const isValid = (visit: Visit): boolean =>
      getAt(after, visit.path) === null || (visit.rules.validate?.(namesAt(visit)) ?? true);
    const isValidBelow = (visit: Visit): boolean => {
      const data = getAt(after, visit.path);
      return (
        isValid(visit) &&
        (!isObject(data) ||
          Object.keys(data).every((key) => {
            const child = step(visit, key);
            return !child || isValidBelow(child);
          }))
      );
    };
    return paths.every((path) => {
      const visits = this.along(path);
      return (
        visits.some((visit) => visit.rules.write?.(namesAt(visit))) &&
        visits.every((visit) => (visit.path.length === path.length ? isValidBelow(visit) : isValid(visit)))
      );
    });
  }

  /** The rules on the way from the root to a path, as far as there are any. */
  private along(path: Path): Visit[] {
    const visits: Visit[] = [{ rules: this.root, path: [], captures: {} }];
    for (const key of path) {
      const next = step(visits.at(-1)!, key);
      if (!next) break;
      visits.push(next);
    }
    return visits;
  }
}

function step({ rules, path, captures }: Visit, key: string): Visit | undefined {
  const own = rules.children.get(key);
  if (own) return { rules: own, path: [...path, key], captures };
  if (!rules.wildcard) return undefined;
  const { name, node } = rules.wildcard;
  return { rules: node, path: [...path, key], captures: { ...captures, [name]: key } };
}

function parse(json: string): unknown {
  try {
    return (JSON.parse(json) as { rules?: unknown }).rules;
  } catch (error) {
    throw new StartupError(`The database rules are no valid JSON: ${(error as Error).message}`);
  }
}

function buildNode(json: unknown): RuleNode {
  if (typeof json !== 'object' || json === null)
    throw new StartupError('The database rules must be objects.');
  const node: RuleNode = { children: new Map() };
  for (const [key, value] of Object.entries(json)) {
    if (key === '.read' || key === '.write' || key === '.validate')
      node[key.slice(1) as 'read' | 'write' | 'validate'] = compileRule(String(value));
    else if (key.startsWith('$')) node.wildcard = { name: key, node: buildNode(value) };
    else if (!key.startsWith('.')) node.children.set(key, buildNode(value)); // .indexOn means nothing here
  }
  return node;
}

function describeQuery({ i = '.priority', l, vf, sp, ep }: WireQuery): Record<string, unknown> {
  return {
    orderByKey: i === '.key',
    orderByValue: i === '.value',
    orderByPriority: i === '.priority',
    orderByChild: i.startsWith('.') ? null : i,
    limitToFirst: l && vf !== 'r' ? l : null,
    limitToLast: l && vf === 'r' ? l : null,
    startAt: sp ?? null,
    endAt: ep ?? null,
    equalTo: sp !== undefined && sp === ep ? sp : null,
  };
}
