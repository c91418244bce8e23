import { httpsCallable } from 'firebase/functions';
import type { Client } from '../../tests/support/localBackend';

/** What a function answers, or the code of its error. */
export const callFunction = (client: Client, name: string, data: object = {}) =>
  httpsCallable(
    client.functions,
    name,
  )(data).then(
    // biome-ignore lint/suspicious/noExplicitAny: each function answers differently
    (result) => result.data as any,
    (error) => error.code,
  );
