import { digitsOf } from '@/utils/text/digitsOf';
import { type CheckedPost, textIn } from './checkedPost';

/** Applications reach a company only through Keldo: no post may hold an e-mail address or a phone number. */

const LOCAL_PART = /[\w.+-]/;
const DOMAIN = /[\w-]+\.[\w.-]+/y;

/** Goes from "@" to "@": a pattern for the whole address would try long texts from every letter anew. */
export function emailsIn(text: string): string[] {
  const found: string[] = [];
  let end = 0;
  for (let at = text.indexOf('@'); at >= 0; at = text.indexOf('@', at + 1)) {
    let start = at;
    while (start > end && LOCAL_PART.test(text[start - 1]!)) start--;
    DOMAIN.lastIndex = at + 1;
    if (start === at || !DOMAIN.test(text)) continue;
    end = DOMAIN.lastIndex;
    found.push(text.slice(start, end));
  }
  return found;
}

const LOCAL_NUMBER = String.raw`\)?[\s.-]?\d{3}[\s.-]?\d{2}[\s.-]?\d{2}`;
const KEYWORDS =
  '(?:^|[^a-z])(?:tel|phone|mob|mobile|gsm|whatsapp|whats app|viber|telegram|call|contact)|ტელ|მობ|დარეკეთ|დაგვიკავშირდით|კონტაქტ';

/** What stands before the number belongs to the pattern, but not to the finding. */
const PHONES = [
  String.raw`(?:^|\D)((?:(?:\+?90|0)[\s.-]?)?\(?5\d{2}${LOCAL_NUMBER})(?!\d)`,
  String.raw`(?:^|\D)((?:\+?90|0)[\s.-]?\(?[2-4]\d{2}${LOCAL_NUMBER})(?!\d)`,
  String.raw`(?:^|[^\d+])(\+\d{1,3}[\s.-]?\(?\d{1,4}\)?(?:[\s.-]?\d{2,4}){2,4})(?!\d)`,
  String.raw`(?:${KEYWORDS})[^\d+\r\n]{0,15}(\(?\d(?:[\s.()-]{0,2}\d){8,12})(?!\d)`,
].map((pattern) => new RegExp(pattern, 'gi'));
const FEWEST_DIGITS = 9;

export const phonesIn = (text: string) =>
  PHONES.flatMap((pattern) => [...text.matchAll(pattern)].map(([, number]) => number!.trim())).filter(
    (number) => digitsOf(number).length >= FEWEST_DIGITS,
  );

/** The addresses and numbers in a post, each once. */
export function ilanIletisimBilgisiBul({
  title,
  description,
  requirements,
  location,
}: CheckedPost): string[] {
  const text = [title, description, requirements, location].map(textIn).join('\n');
  return [...new Set([...emailsIn(text), ...phonesIn(text)])];
}
