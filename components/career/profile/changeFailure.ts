import { codeOf, messageOf } from '@/utils/errorFields';

type Texts = { readonly [code: string]: string };

/** Why the account could not be changed: by the store's code, else in the failure's own words. */
export function changeFailure(error: unknown, texts: Texts, otherwise: string): string {
  const code = /network/.test(messageOf(error)) ? 'unavailable' : codeOf(error);
  return texts[code ?? ''] ?? `${otherwise}: ${messageOf(error) || code}`;
}
