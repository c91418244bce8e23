import { checkConnection } from './connection';

/** The document store reports a lost connection in several ways; people are told of it in one. */
export const passOnLostConnection = async (error: unknown) =>
  (await checkConnection())
    ? error
    : Object.assign(new Error('network unavailable'), { code: 'auth/network-request-failed' });
