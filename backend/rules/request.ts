import type { Caller } from '../firestore/access.js';
import { mapOf, Path, type RuleMap, type RuleValue, Timestamp } from './values.js';

/** The variable `request` as every condition sees it. */
export function requestOf(
  caller: Caller,
  method: string,
  path: string[],
  micros: number,
  more: Record<string, RuleValue>,
): RuleMap {
  const auth: RuleMap | null = caller.uid
    ? new Map<string, RuleValue>([
        ['uid', caller.uid],
        ['token', mapOf(caller.token)],
      ])
    : null;
  // To the millisecond, like the server times in documents, so that the two can be compared.
  const time = new Timestamp(Math.floor(micros / 1000) * 1000);
  return new Map<string, RuleValue>(Object.entries({ auth, method, path: new Path(path), time, ...more }));
}
