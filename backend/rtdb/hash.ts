import { createHash } from 'node:crypto';
import { type Data, isObject } from './data.js';
import { compareKeys } from './order.js';

/** A transaction names the value it started from by this sum, which the client library makes in the same way. */
export function hashOf(data: Data): string {
  return data === null ? '' : createHash('sha1').update(textOf(data), 'utf8').digest('base64');
}

function textOf(data: Exclude<Data, null>): string {
  if (isObject(data))
    return Object.keys(data)
      .sort(compareKeys)
      .map((key) => `:${key}:${hashOf(data[key]!)}`)
      .join('');
  if (typeof data !== 'number') return `${typeof data}:${data}`;
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(data);
  return `number:${bytes.toString('hex')}`;
}
