import type { RuleValue } from './values.js';

export type Expression =
  | { kind: 'literal'; value: RuleValue }
  | { kind: 'name'; name: string; line: number }
  | { kind: 'list'; items: Expression[] }
  | { kind: 'map'; entries: [key: Expression, value: Expression][] }
  | { kind: 'path'; segments: (string | Expression)[] }
  | { kind: 'member'; of: Expression; name: string }
  | { kind: 'index'; of: Expression; at: Expression; end?: Expression }
  | { kind: 'call'; of: Expression; args: Expression[]; line: number }
  | { kind: 'not' | 'negative'; of: Expression }
  | { kind: 'is'; of: Expression; type: string }
  | { kind: 'binary'; operator: string; left: Expression; right: Expression }
  | { kind: 'choice'; condition: Expression; yes: Expression; no: Expression };

export interface RuleFunction {
  name: string;
  parameters: string[];
  lets: { name: string; value: Expression }[];
  result: Expression;
  line: number;
}

/** One part of a pattern: a fixed name, `{variable}` or `{variable=**}` for any number of parts, also none. */
export type Segment = { name: string } | { variable: string; many: boolean };

export interface Match {
  path: Segment[];
  functions: Map<string, RuleFunction>;
  allows: { methods: string[]; condition: Expression }[];
  matches: Match[];
}
