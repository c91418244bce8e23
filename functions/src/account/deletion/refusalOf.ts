import { HttpsError } from 'firebase-functions/https';
import type { Caller } from '../../shared/callable';
import { invalid } from '../../shared/input';

const FRESH_FOR_MS = 5 * 60_000;

type Asker = Pick<Caller, 'role' | 'account' | 'signedInAt'>;

/** How a company breaks off its registration: by its own word, or only because its page was closed. */
const ENDS = ['cancelled', 'left'] as const;
export type RegistrationEnd = (typeof ENDS)[number];

export function readRegistrationEnd(data: unknown): RegistrationEnd | undefined {
  const { registration } = (data ?? {}) as { registration?: unknown };
  const end = ENDS.find((one) => one === registration);
  if (registration !== undefined && !end) throw invalid('Eksik veya hatalı bilgi: registration');
  return end;
}

/** Why an account may not be deleted by who asks for it; undefined when it may. */
export function refusalOf(
  { role, account, signedInAt }: Asker,
  end?: RegistrationEnd,
  now = Date.now(),
): HttpsError | undefined {
  if (role === 'sub-user')
    return new HttpsError('permission-denied', 'Personel hesaplarını şirketin yöneticisi siler.');
  const isRegistering = role === 'company' && account.status !== 'Chosen';
  const hasPapers = Boolean(account.documentPath || account.documentUrl);
  if (end && (!isRegistering || (end === 'left' && (hasPapers || account.testRequest))))
    return new HttpsError('permission-denied', 'Bu hesabın yarım kalmış bir kaydı yok.');
  // Who breaks a registration off may have waited longer on its screen.
  if ((isRegistering && !hasPapers) || now - signedInAt <= FRESH_FOR_MS) return undefined;
  return new HttpsError('failed-precondition', 'Hesabınızı silmek için yeniden giriş yapmalısınız.');
}
