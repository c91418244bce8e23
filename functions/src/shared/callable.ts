import { type CallableOptions, type CallableRequest, HttpsError, onCall } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Role } from '@/services/account/accountFields';
import { ADDRESS_CHECK_SINCE } from '@/utils/addressCheckSince';
import { isActiveStaff } from '@/utils/signInClaims';
import { db, REGION } from './backend';
import { isAddressShut } from './shutAddresses';

/** What a company and its staff read while they have to wait. */
export const NOT_APPROVED = 'Şirketiniz onaylandığında kullanabilirsiniz.';

/** Who calls, as the sign-in token and the account document say; never as the payload says. */
export interface Caller {
  uid: string;
  email: string | undefined;
  role: Role;
  account: AccountDocument;
  /** Of the page that asks: "https://…". */
  origin: string | undefined;
  /** Milliseconds: when the person last proved to be that. */
  signedInAt: number;
}

/** Checks a payload and gives it its type, or throws an `invalid-argument` error. */
export type Reader<Input> = (data: unknown) => Input;

interface Options extends CallableOptions {
  /** Also for people who have not confirmed their address yet. */
  takesUnconfirmed?: boolean;
}

/** A function for signed-in accounts. */
export const callable = <Input, Output>(
  read: Reader<Input>,
  run: (input: Input, caller: Caller) => Promise<Output>,
  { takesUnconfirmed = false, ...options }: Options = {},
) =>
  onCall({ region: REGION, ...options }, async (request) => {
    const caller = await callerOf(request, takesUnconfirmed);
    return run(read(request.data), caller);
  });

const originOf = ({ rawRequest }: CallableRequest) => rawRequest.headers.origin;

/** A function that anybody may call, signed in or not. */
export const openCallable = <Input, Output>(
  read: Reader<Input>,
  run: (input: Input, origin: string | undefined) => Promise<Output>,
  options: CallableOptions = {},
) => onCall({ region: REGION, ...options }, (request) => run(read(request.data), originOf(request)));

const refused = (message: string) => new HttpsError('permission-denied', message);

/** As the access rules see it: accounts from before the address check keep their access, staff get theirs from their company. */
export function hasConfirmedAddress(isVerified: boolean | undefined, account: AccountDocument | undefined) {
  if (isVerified || !account) return isVerified === true;
  const { role, createdAt = '' } = account;
  return role === 'sub-user' || (typeof createdAt === 'string' && createdAt < ADDRESS_CHECK_SINCE);
}

async function callerOf(request: CallableRequest, takesUnconfirmed: boolean): Promise<Caller> {
  const { auth } = request;
  if (!auth) throw new HttpsError('unauthenticated', 'Bu işlem için giriş yapmalısınız.');
  const { uid, token } = auth;
  const stored: AccountDocument | undefined = (await db.doc(`users/${uid}`).get()).data();
  // A sign-in speaks of a ban for up to an hour after it was lifted: it counts only where no account says more.
  const isBanned = stored
    ? stored.status === 'banned'
    : token.banned === true || (await isAddressShut(token.email));
  if (isBanned) throw refused('Hesabınız askıya alınmıştır.');
  const account = stored ?? {};
  if (account.role === 'sub-user' && !isActiveStaff(account)) throw refused(NOT_APPROVED);
  if (!takesUnconfirmed && !hasConfirmedAddress(token.email_verified, stored))
    throw refused('Bu işlem için önce e-posta adresinizi doğrulamalısınız.');
  return {
    uid,
    email: token.email,
    role: account.role ?? 'candidate',
    account,
    origin: originOf(request),
    signedInAt: token.auth_time * 1000,
  };
}
