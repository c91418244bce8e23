import { AuthError } from './authError.js';

export type Body = Record<string, unknown>;

/** Each reader gives a value of the right type or refuses: nothing else from outside gets into an account. */
export function textOf(body: Body, key: string, longest = 2048): string | undefined {
  const value = body[key];
  if (value === undefined || value === null) return undefined;
  if (typeof value !== 'string' || value.length > longest)
    throw new AuthError(`INVALID_ARGUMENT : ${key} must be a text of at most ${longest} characters.`);
  return value;
}

export function flagOf(body: Body, key: string): boolean | undefined {
  const value = body[key];
  if (value === undefined || value === null) return undefined;
  if (typeof value !== 'boolean') throw new AuthError(`INVALID_ARGUMENT : ${key} must be true or false.`);
  return value;
}

export function textsOf(body: Body, key: string): string[] {
  const value = body[key] ?? [];
  if (!Array.isArray(value) || !value.every((item) => typeof item === 'string'))
    throw new AuthError(`INVALID_ARGUMENT : ${key} must be a list of texts.`);
  return value;
}

export function emailOf(body: Body): string | undefined {
  const email = textOf(body, 'email', 256)?.trim().toLowerCase();
  if (email !== undefined && !/^[^@\s<>"]+@[^@\s<>"]+$/.test(email)) throw new AuthError('INVALID_EMAIL');
  return email;
}

const SHORTEST_PASSWORD = 6;

export function newPasswordOf(body: Body, key = 'password'): string | undefined {
  const password = textOf(body, key, 4096);
  if (password !== undefined && password.length < SHORTEST_PASSWORD)
    throw new AuthError(`WEAK_PASSWORD : Password should be at least ${SHORTEST_PASSWORD} characters`);
  return password;
}

export const required = <T>(value: T | undefined, code: string): T => {
  if (value === undefined || value === '') throw new AuthError(code);
  return value;
};
