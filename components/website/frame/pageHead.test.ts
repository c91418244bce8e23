import { expect, test } from 'vitest';
import { siteWord } from './pageHead';

test.each([
  ['https://www.keldo.com.tr', 'keldo'],
  ['https://keldo.example/', 'keldo'],
  ['http://localhost:5173', 'localhost'],
  ['http://127.0.0.1:5173', '127.0.0.1'],
])('the word for %s', (address, word) => expect(siteWord(address)).toBe(word));
