import { parseFieldPath } from '../firestore/fieldPath.js';
import type { Filter } from '../firestore/filters.js';
import type { Value } from '../firestore/types.js';
import { compare } from './operators.js';
import { Foreseen, fromValue, isNumber, Path, RuleError, type RuleValue, same, typeOf } from './values.js';

/** More ways than the hosted backend accepts for one query. */
const MAX_CASES = 30;

interface Fact {
  path: string;
  operator: '==' | '!=' | '<' | '<=' | '>' | '>=' | 'contains';
  value: RuleValue;
}
const OPERATORS: Record<string, Fact['operator']> = {
  EQUAL: '==',
  NOT_EQUAL: '!=',
  LESS_THAN: '<',
  LESS_THAN_OR_EQUAL: '<=',
  GREATER_THAN: '>',
  GREATER_THAN_OR_EQUAL: '>=',
  ARRAY_CONTAINS: 'contains',
};

/**
 * The kinds of documents that a query can find, each with what its filters settle. An `or` or a list of values makes
 * several, and a condition has to hold for every one of them.
 */
export function foreseeDocuments(filter: Filter | undefined): Facts[] {
  return casesOf(filter).map((facts) => new Facts(facts));
}

function casesOf(filter: Filter | undefined): Fact[][] {
  if (!filter) return [[]];
  if (filter.compositeFilter) {
    const parts = (filter.compositeFilter.filters ?? []).map(casesOf);
    return atMost(
      filter.compositeFilter.op === 'OR'
        ? parts.flat()
        : parts.reduce((all, more) => atMost(all.flatMap((a) => more.map((b) => [...a, ...b]))), [[]]),
    );
  }
  if (filter.unaryFilter) {
    const operator = { IS_NULL: '==' as const, IS_NOT_NULL: '!=' as const }[filter.unaryFilter.op];
    return [operator ? [{ path: filter.unaryFilter.field.fieldPath, operator, value: null }] : []];
  }
  const { field, op, value } = filter.fieldFilter!;
  const fact = (operator: Fact['operator'], operand: Value): Fact[] => [
    { path: field.fieldPath, operator, value: fromValue(operand) },
  ];
  const listed = value.arrayValue?.values ?? [];
  if (op === 'IN') return listed.map((item) => fact('==', item));
  if (op === 'ARRAY_CONTAINS_ANY') return listed.map((item) => fact('contains', item));
  if (op === 'NOT_IN') return [listed.flatMap((item) => fact('!=', item))];
  return [fact(OPERATORS[op]!, value)];
}

function atMost(cases: Fact[][]): Fact[][] {
  if (cases.length > MAX_CASES) throw new RuleError(`a query may have ${MAX_CASES} alternatives`);
  return cases;
}

/** What is known of the documents of one kind. */
export class Facts {
  readonly data: Foreseen;
  readonly id: string | Foreseen;

  constructor(facts: Fact[]) {
    const names = facts.filter(({ path }) => path === '__name__');
    const ids = names.map((fact) => ({ ...fact, value: lastSegment(fact.value) }));
    const settled = ids.find(({ operator }) => operator === '==');
    this.id = typeof settled?.value === 'string' ? settled.value : new ForeseenValue(ids);
    const fields = facts.filter(({ path }) => path !== '__name__');
    this.data = new ForeseenMap(fields.map((fact) => ({ ...fact, segments: parseFieldPath(fact.path) })));
  }
}

const lastSegment = (name: RuleValue) => (name instanceof Path ? (name.segments.at(-1) ?? null) : name);

type FieldFact = Fact & { segments: string[] };

/** A map of which only some fields are known. */
class ForeseenMap extends Foreseen {
  readonly type = 'map';
  constructor(private readonly facts: FieldFact[]) {
    super();
  }

  override member(name: string): RuleValue {
    const own = this.facts.filter(({ segments }) => segments[0] === name);
    const direct = own.filter(({ segments }) => segments.length === 1);
    const settled = direct.find(({ operator }) => operator === '==');
    if (settled) return settled.value;
    if (direct.length) return new ForeseenValue(direct);
    if (own.length)
      return new ForeseenMap(own.map((fact) => ({ ...fact, segments: fact.segments.slice(1) })));
    return super.member(name);
  }
  /** Whether the map has the field: every filter on a field leaves out documents without it. */
  override contains(name: RuleValue): boolean {
    if (this.facts.some(({ segments }) => segments[0] === name)) return true;
    throw new RuleError(`the query does not settle whether there is "${String(name)}"`);
  }
  override compare(operator: string, other: RuleValue): boolean {
    if (other === null) return operator === '!=';
    throw new RuleError('the query does not settle the whole map');
  }
}

/** A value of which the filters give a range, some members, what it is not, or nothing. */
export class ForeseenValue extends Foreseen {
  constructor(private readonly facts: Fact[]) {
    super();
  }

  get type(): string | null {
    if (this.facts.some(({ operator }) => operator === 'contains')) return 'list';
    const bound = this.bounds[0];
    return bound && !isNumber(bound.value) ? typeOf(bound.value) : null;
  }

  override contains(item: RuleValue): boolean {
    if (this.facts.some(({ operator, value }) => operator === 'contains' && same(value, item))) return true;
    throw new RuleError('the query does not settle what else is in the list');
  }

  override compare(operator: string, other: RuleValue): boolean {
    if (operator === '==') return !this.compare('!=', other);
    const proved = operator === '!=' ? this.differs(other) : this.isWithin(operator, other);
    if (proved) return true;
    const opposite = { '<': '>=', '<=': '>', '>': '<=', '>=': '<' }[operator];
    if (opposite && this.isWithin(opposite, other)) return false;
    throw new RuleError('the query does not settle the value');
  }

  private get bounds(): Fact[] {
    return this.facts.filter(({ operator }) => '<>'.includes(operator[0]!));
  }

  private differs(other: RuleValue): boolean {
    if (this.facts.some(({ operator, value }) => operator === '!=' && same(value, other))) return true;
    // Ranges and lists never match null, nor anything of another type.
    if (other === null) return true;
    return this.isWithin('<', other) || this.isWithin('>', other);
  }

  /** Whether one of the bounds alone proves `value operator other`. */
  private isWithin(operator: string, other: RuleValue): boolean {
    return this.bounds.some((bound) => {
      if (bound.operator[0] !== operator[0] || !isComparable(bound.value, other)) return false;
      const distance = operator[0] === '<' ? compare(other, bound.value) : compare(bound.value, other);
      return distance > 0 || (distance === 0 && (operator.length === 2 || bound.operator.length === 1));
    });
  }
}

const isComparable = (a: RuleValue, b: RuleValue) => typeOf(a) === typeOf(b) || (isNumber(a) && isNumber(b));
