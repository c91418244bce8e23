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

/** Only seafarers call these functions, and their screens are Turkish; or nobody's screen does. */
const SEAFARERS =
  /^(account\/verifyGemiadami|assistants\/(interview|mentor|news)|chess|company\/whatsApp\/linkWhatsAppNumber|documents\/(parseDocumentExpiry|verifyPaper)|exams|friends|news|profile|services\/registry)\b/;
const functions = readdirSync('functions/src', { recursive: true, encoding: 'utf8' })
  .filter((path) => path.endsWith('.ts') && !SEAFARERS.test(path))
  .map((path) => `functions/src/${path}`);

const REFUSALS = /^(invalid|refuse|refused)$/;

/** Tells which field is missing: no screen sends such a request. */
const TECHNICAL = /^Eksik veya hatalı bilgi: /;

/** Why a server function refuses: what it throws, and the word of a limit. */
function refusalsIn(file: string): string[] {
  const texts: string[] = [];
  const { program } = parseSync(file, readFileSync(file, 'utf8'));
  new Visitor({
    NewExpression({ callee, arguments: [, text] }) {
      if (callee.type === 'Identifier' && callee.name === 'HttpsError')
        texts.push(...literalsIn(text ?? null));
    },
    CallExpression({ callee, arguments: [text] }) {
      if (callee.type === 'Identifier' && REFUSALS.test(callee.name)) texts.push(...literalsIn(text ?? null));
    },
    Property({ key, value }) {
      if (key.type === 'Identifier' && /^(message|error)$/.test(key.name))
        texts.push(...literalsIn(value as ESTree.Argument));
    },
  }).visit(program);
  return texts.filter((text) => !TECHNICAL.test(text));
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

test.each([
  ['every text that a screen shows', sources, textsUsedIn],
  ['every refusal that a company reads', functions, refusalsIn],
])('%s has its translations', (_, files, textsOf) => {
  const known = new Set([...SOZLUK, ...FURTHER_TEXTS].map(([key]) => key));
  const missing = files.flatMap((file) =>
    textsOf(file)
      .filter((text) => text && !known.has(text))
      .map((text) => `${file}: ${text}`),
  );
  expect(missing).toEqual([]);
});
