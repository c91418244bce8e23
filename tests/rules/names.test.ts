import { readFile } from 'node:fs/promises';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { NO_NAME } from '@/utils/text/asName';
import { NAMES, NO_NAMES } from '@/utils/text/asName.cases';
import type { Client, LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';
import { update } from './deeds';

let backend: LocalBackend;
let seafarer: Client;
beforeAll(async () => {
  backend = await startWithPeople({}, ['--functions', 'none'], false);
  seafarer = await backend.signIn(addressOf('seafarer'));
});
afterAll(() => backend?.stop());

const mayBeCalled = (name: string) =>
  update('users/seafarer', { name })(seafarer.db).then(
    () => true,
    () => false,
  );

it('accounts may have the names that Keldo says, and no others', async () => {
  const refused = [];
  for (const name of [...NAMES, ...Object.values(NO_NAMES).flat()])
    if (!(await mayBeCalled(name))) refused.push(name);
  expect(refused).toEqual(Object.values(NO_NAMES).flat());
});

it('the rules have the expressions of asName, letter by letter', async () => {
  const expression = Object.values(NO_NAME).join('|').replaceAll('\\', '\\\\');
  expect(await readFile('firestore.rules', 'utf8')).toContain(`'${expression}'`);
});
