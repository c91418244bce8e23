import { tempPasswordParts } from '@/services/settings';

const LEAST_NUMBER = 1000;
const NUMBERS = 9000;

/** For an account that a company opens: the letter to its owner names it, and links to a password of one's own. */
export function makeTempPassword(): string {
  const { word, marks } = tempPasswordParts;
  const [number = 0, mark = 0] = crypto.getRandomValues(new Uint32Array(2));
  return `${word}${LEAST_NUMBER + (number % NUMBERS)}${marks[mark % marks.length]}`;
}
