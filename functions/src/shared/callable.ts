import { type CallableOptions, type CallableRequest, HttpsError, onCall } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Role } from '@/services/account/accountFields';
import { db, REGION } from './backend';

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

/** A function for signed-in accounts. */
export const callable = <Input, Output>(
  read: Reader<Input>,
  run: (input: Input, caller: Caller) => Promise<Output>,
  options: CallableOptions = {},
) =>
  onCall({ region: REGION, ...options }, async (request) => {
    const caller = await callerOf(request);
    return run(read(request.data), caller);
  });

const originOf = ({ rawRequest }: CallableRequest) => rawRequest.headers.origin;

/** A function that anybody may call, signed in or not. */
export const openCallable = <Input, Output>(
  read: Reader<Input>,
  run: (input: Input, origin: string | undefined) => Promise<Output>,
  options: CallableOptions = {},
) => onCall({ region: REGION, ...options }, (request) => run(read(request.data), originOf(request)));

async function callerOf(request: CallableRequest): Promise<Caller> {
  const { auth } = request;
  if (!auth) throw new HttpsError('unauthenticated', 'Bu işlem için giriş yapmalısınız.');
  const account: AccountDocument = (await db.doc(`users/${auth.uid}`).get()).data() ?? {};
  if (account.status === 'banned') throw new HttpsError('permission-denied', 'Hesabınız askıya alınmıştır.');
  const { uid, token } = auth;
  return {
    uid,
    email: token.email,
    role: account.role ?? 'candidate',
    account,
    origin: originOf(request),
    signedInAt: token.auth_time * 1000,
  };
}
