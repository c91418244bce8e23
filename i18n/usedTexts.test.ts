// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs';
import { type ESTree, parseSync, Visitor } from 'vite';
import { expect, test } from 'vitest';
import { FURTHER_TEXTS, SOZLUK } from './sozluk';

const ROOMS = ['components', 'i18n', 'router', 'routes', 'services', 'utils'];
const sources = ROOMS.flatMap((room) =>
  readdirSync(room, { recursive: true, encoding: 'utf8' }).map((path) => `${room}/${path}`),
).filter((path) => /\.tsx?$/.test(path) && !path.includes('.test.'));

/** The texts that stand in an expression itself; what a variable holds is unknown here. */
function literalsIn(node: ESTree.Argument | null): string[] {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : [];
    case 'TemplateLiteral':
      return node.expressions.length ? [] : [node.quasis[0]!.value.cooked!];
    case 'ConditionalExpression':
      return [...literalsIn(node.consequent), ...literalsIn(node.alternate)];
    case 'LogicalExpression':
      return [...literalsIn(node.left), ...literalsIn(node.right)];
    case 'ArrayExpression':
      return node.elements.flatMap(literalsIn);
    default:
      return [];
  }
}

function textsUsedIn(file: string): string[] {
  const texts: string[] = [];
  const { program } = parseSync(file, readFileSync(file, 'utf8'));
  new Visitor({
    CallExpression({ callee, arguments: [text] }) {
      if (callee.type === 'Identifier' && /^tx[jk]?$/.test(callee.name))
        texts.push(...literalsIn(text ?? null));
    },
  }).visit(program);
  return texts;
}

test('every text that a screen shows has its translations', () => {
  const known = new Set([...SOZLUK, ...FURTHER_TEXTS].map(([key]) => key));
  const missing = sources.flatMap((file) =>
    textsUsedIn(file)
      .filter((text) => text && !known.has(text))
      .map((text) => `${file}: ${text}`),
  );
  expect(missing).toEqual([]);
});
