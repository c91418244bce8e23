import { expect, test } from 'vitest';
import { firstStyles } from './firstStyles.mjs';

const SHEET = `
  .md\\:p-\\[3px\\] { padding: 3px }
  .title { color: var(--ink) }
  .title:where(.dark, .dark *) { color: white }
  .title:not(.other) { top: 1px }
  .turning { animation: spin 1s }
  .spin { top: 2px }
  .list .title { top: 3px }
  body:has([data-open]) .title { left: 1px }
  @media (width >= 768px) { .other { left: 2px } }
  @keyframes spin { to { rotate: 1turn } }
  @keyframes wave { to { top: 0 } }
  :root { --ink: #123456; --side: 2px; --gone: 3px }`;

test('a page keeps the rules that its markup can match, and what these refer to', () => {
  const page = '<p class="title md:p-[3px]" style="left:var(--side)"></p><i class="turning"></i>';
  expect(
    firstStyles(SHEET, ['dark'])(page)
      .replace(/\}(?=[^}])/g, '}\n')
      .split('\n'),
  ).toEqual([
    '.md\\:p-\\[3px\\]{padding:3px}',
    '.title{color:var(--ink)}',
    '.title:where(.dark,.dark *){color:#fff}',
    '.title:not(.other){top:1px}',
    '.turning{animation:1s spin}',
    '.spin{top:2px}', // its name is also that of an animation
    'body:has([data-open]) .title{left:1px}',
    '@keyframes spin{to{rotate:1turn}}',
    ':root{--ink:#123456;--side:2px}',
  ]);
});
