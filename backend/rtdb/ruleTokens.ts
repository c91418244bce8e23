import { StartupError } from '../startupError.js';

export interface Token {
  kind: 'literal' | 'name' | 'sign';
  text: string;
  value?: unknown;
}

const WORDS: Record<string, unknown> = { true: true, false: false, null: null };
const NEXT =
  /\s*(?:(?<number>\d+(?:\.\d+)?)|(?<text>"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*')|(?<name>[$A-Za-z_][\w$]*)|(?<sign>===|!==|==|!=|<=|>=|&&|\|\||[-+*%<>!?:().,[\]])|(?<slash>\/))/y;
const PATTERN = /((?:[^/\\]|\\.)+)\/(i?)/y;

export function tokenize(source: string): Token[] {
  const tokens: Token[] = [];
  let at = 0;
  while (source.slice(at).trim()) {
    NEXT.lastIndex = at;
    const found = NEXT.exec(source)?.groups;
    if (!found)
      throw new StartupError(`Database rules: ${source.slice(at, at + 20)} is not understood in ${source}`);
    at = NEXT.lastIndex;
    const { number, text, name, sign } = found;
    if (number) tokens.push({ kind: 'literal', text: number, value: Number(number) });
    else if (text) tokens.push({ kind: 'literal', text, value: text.slice(1, -1).replace(/\\(.)/g, '$1') });
    else if (name && Object.hasOwn(WORDS, name))
      tokens.push({ kind: 'literal', text: name, value: WORDS[name] });
    else if (name) tokens.push({ kind: 'name', text: name });
    else if (sign) tokens.push({ kind: 'sign', text: sign });
    else if (isDivision(tokens.at(-1))) tokens.push({ kind: 'sign', text: '/' });
    else {
      PATTERN.lastIndex = at;
      const [whole, pattern, flags] = PATTERN.exec(source) ?? [];
      if (!whole) throw new StartupError(`Database rules: a pattern has no end in ${source}`);
      at = PATTERN.lastIndex;
      tokens.push({ kind: 'literal', text: whole, value: new RegExp(pattern!, flags) });
    }
  }
  return tokens;
}

/** A slash after a value divides; anywhere else it begins a pattern. */
const isDivision = (before: Token | undefined) =>
  !!before && (before.kind !== 'sign' || before.text === ')' || before.text === ']');
