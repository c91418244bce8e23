export interface Token {
  kind: 'number' | 'text' | 'word' | 'sign' | 'end';
  text: string;
  line: number;
  /** No blank before it: "my-rules" is one name in a path. */
  attached: boolean;
}

const TOKEN =
  /(?<gap>\s+|\/\/[^\n]*|\/\*[\s\S]*?\*\/)|(?<number>\d+(?:\.\d+)?)|(?<text>'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*")|(?<word>[A-Za-z_]\w*)|(?<sign>\$\(|=\*\*|&&|\|\||[=!<>]=|[-+*/%<>!?:;,.(){}[\]=])/y;

export function readTokens(source: string, fail: (message: string, line: number) => Error): Token[] {
  const tokens: Token[] = [];
  const pattern = new RegExp(TOKEN);
  let line = 1;
  let attached = false;
  while (pattern.lastIndex < source.length) {
    const start = pattern.lastIndex;
    const groups = pattern.exec(source)?.groups;
    if (!groups) throw fail(`unexpected ${JSON.stringify(source[start])}`, line);
    const kind = (['number', 'text', 'word', 'sign'] as const).find((name) => groups[name] !== undefined);
    if (kind) tokens.push({ kind, text: groups[kind]!, line, attached });
    attached = kind !== undefined;
    line += source.slice(start, pattern.lastIndex).split('\n').length - 1;
  }
  return [...tokens, { kind: 'end', text: 'the end of the file', line, attached: false }];
}
