import { tx } from '@/i18n/tx';
import { codeOf, messageOf } from '@/utils/errorFields';
import { getFirebaseErrorMessage, UNREACHED } from './getFirebaseErrorMessage';

/** With these codes a server function's message is a technical word. */
const WORDLESS = /^functions\/(internal|unavailable|deadline-exceeded|cancelled|unknown)$/;

/**
 * What a person is told: our own sentence where there is one, else what the code of the failure means, else
 * `otherwise`.
 */
export function failureText(error: unknown, otherwise?: string): string {
  const code = codeOf(error);
  const message = messageOf(error);
  const isOurs = code ? code.startsWith('functions/') && !WORDLESS.test(code) : !UNREACHED.test(message);
  return (isOurs && tx(message)) || getFirebaseErrorMessage(error, otherwise);
}
