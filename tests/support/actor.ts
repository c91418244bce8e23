import type { Client } from './localBackend';

/** Whose backend the interface's services reach in a test that puts this module in the place of `services/backend/`. */
export let client: Client;
export let db: Client['db'];
export let rtdb: Client['rtdb'];
export let functions: Client['functions'];

export function actAs(person: Client) {
  client = person;
  ({ db, rtdb, functions } = person);
}
