/*
 * Checks that the size at the end of a Google photo address is replaced, other hosts stay
 * untouched and null becomes an empty text.
 */
import { expect, test } from 'vitest';
import { largePhoto } from './profilePhoto';

test.each([
  ['https://lh3.googleusercontent.com/a/x=s96-c', 'https://lh3.googleusercontent.com/a/x=s400-c'],
  ['https://lh3.googleusercontent.com/a/x=s96', 'https://lh3.googleusercontent.com/a/x=s400-c'],
  ['https://keldo.example/a=s96-c', 'https://keldo.example/a=s96-c'],
  [null, ''],
])('the photo %s is loaded from %s', (address, large) => expect(largePhoto(address)).toBe(large));
