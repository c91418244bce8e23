/*
 * Checks that initials come from the first and last word, with Turkish capitals but Georgian
 * letters unchanged.
 */
import { expect, test } from 'vitest';
import { initialsOf } from './initials';

test.each([
  ['  ipek  su   Rota ', 'İR'],
  ['ada', 'A'],
  ['ნინო ბერიძე', 'ნბ'],
  [' ', '?'],
  [undefined, '?'],
])('the initials of "%s" are %s', (name, initials) => expect(initialsOf(name)).toBe(initials));
