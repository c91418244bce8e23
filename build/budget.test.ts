import { randomBytes } from 'node:crypto';
import { expect, test } from 'vitest';
import { pictureFaults, scriptFaults } from './budget.mjs';
import type { Parts } from './screenWeights';

const kib = (parts: Record<string, number>): Parts =>
  Object.entries(parts).map(([name, size]) => [name, size * 1024]);
const screen = (parts: Record<string, number>, idle: Record<string, number> = {}) => ({
  parts: kib(parts),
  idle: kib(idle),
});
const START = { 'react-dom': 62, 'components/frame': 35 };
const faultsOf = (route: string, weight: ReturnType<typeof screen>) =>
  scriptFaults({ modal: screen(START), [route]: weight }, new Set(['blog', '(app)/jobs']));

test.each([
  ['a page for guests', 'blog', screen({ ...START, 'components/website': 33 }), []],
  ['long settings', 'blog', screen({ ...START, 'components/website': 33, 'services/settings.ts': 2 }), []],
  ['the feed does more', '(app)/jobs', screen({ ...START, 'components/jobs': 62 }), []],
  ['a signed-in person’s screen', '(app)/chats', screen({ ...START, '@firebase/firestore': 164 }), []],
  [
    'a heavy page',
    'blog',
    screen({ ...START, 'components/ui': 2, 'components/website': 40 }),
    [
      /^routes\/blog.tsx needs 139 KiB .* at most 130 .* the 97 .*: components\/website 40, components\/ui 2\./,
    ],
  ],
  [
    'the document client on a page for guests',
    'blog',
    screen({ ...START, '@firebase/firestore': 164 }),
    [/: @firebase\/firestore 164\./],
  ],
  [
    'a library on a screen that is not for guests',
    '(company)/crew',
    screen({ ...START, '@firebase/firestore': 164, '@e965/xlsx': 130 }),
    [/needs 227 KiB .* at most 160 .*: @e965\/xlsx 130\./],
  ],
  [
    'company widgets on a guest’s page',
    'blog',
    screen({ ...START, 'components/crew': 13 }, { 'components/crew/Roster.tsx': 12 }),
    [/loads 12 KiB .* never uses.*: components\/crew\/Roster.tsx 12\./],
  ],
])('%s', (_, route, weight, expected) => {
  expect(faultsOf(route, weight)).toEqual(expected.map((text) => expect.stringMatching(text)));
});

test('a page may not keep its visitor waiting for the first picture', () => {
  const text = (size: number) => randomBytes(size * 896).toString('hex'); // which packs to about that many KiB
  expect(pictureFaults('blog.html', `<p>${text(18)}</p>`)).toEqual([]);
  expect(pictureFaults('blog.html', `<p>${text(4)}</p><svg>${text(18)}</svg>`)).toEqual([
    expect.stringMatching(/^blog.html needs 2. KiB .* at most 20 .*: drawings 1., text and other markup 4\./),
  ]);
});
