import { HttpsError } from 'firebase-functions/https';
import type { Caller } from '../../shared/callable';

const FRESH_FOR_MS = 5 * 60_000;

type Asker = Pick<Caller, 'role' | 'account' | 'signedInAt'>;

/** Why an account may not be deleted by who asks for it; undefined when it may. */
export function refusalOf({ role, account, signedInAt }: Asker, now = Date.now()): HttpsError | undefined {
  if (role === 'sub-user')
    return new HttpsError('permission-denied', 'Personel hesaplarını şirketin yöneticisi siler.');
  // Who breaks a registration off may have waited longer on its screen.
  const isUnfinished =
    role === 'company' && account.status !== 'Chosen' && !account.documentPath && !account.documentUrl;
  if (isUnfinished || now - signedInAt <= FRESH_FOR_MS) return undefined;
  return new HttpsError('failed-precondition', 'Hesabınızı silmek için yeniden giriş yapmalısınız.');
}
