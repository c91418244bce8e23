import { expect, test } from 'vitest';
import { FunctionCallError } from '@/services/backend/callFunction';
import { failureText } from './failureText';

const OTHERWISE = 'CV oluşturulamadı.';

test.each([
  [
    'our own reason',
    new FunctionCallError('functions/resource-exhausted', 'Hakkınız doldu.'),
    'Hakkınız doldu.',
  ],
  ['a time that is up', new FunctionCallError('functions/deadline-exceeded', 'deadline-exceeded'), OTHERWISE],
  ['a crash', new FunctionCallError('functions/internal', 'INTERNAL'), OTHERWISE],
  ['a refusal without words', { code: 'permission-denied', message: 'Missing permissions.' }, OTHERWISE],
  [
    'a lost connection',
    new FunctionCallError('functions/unavailable', 'network unavailable'),
    /bağlanılamadı/,
  ],
  [
    'a part of the program that did not come',
    new TypeError('Failed to fetch dynamically imported module: http://localhost/static/save.js'),
    /bağlanılamadı/,
  ],
  ['a known code', { code: 'auth/weak-password', message: 'Firebase: …' }, /en az 6 karakter/],
])('nobody reads a technical word: %s', (_, error, told) => {
  expect(failureText(error, OTHERWISE)).toMatch(told);
});
