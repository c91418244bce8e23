import { type FunctionsError, httpsCallable } from 'firebase/functions';
import { auth } from './auth';
import { checkConnection } from './connection';
import { functions } from './functions';

/** A failed server function: `code` is "functions/…", `message` may be shown as it stands. */
export class FunctionCallError extends Error {
  override name = 'FunctionCallError';
  constructor(
    readonly code: string,
    message: string,
    readonly details?: unknown,
  ) {
    super(message);
  }
}

const lineIsLost = () => new FunctionCallError('functions/unavailable', 'network unavailable');

const HTTP_STATUS = / \[(\d+)\]$/;

/** The client library appends the HTTP status to each message, and reports a lost connection as status 0, "internal". */
function toFunctionCallError({ code, message, details }: FunctionsError): FunctionCallError {
  const status = HTTP_STATUS.exec(message)?.[1];
  const text = message.replace(HTTP_STATUS, '');
  return status === '0' ? lineIsLost() : new FunctionCallError(code, text, details);
}

/** Without its token a call goes out as a guest's, and somebody who is signed in would be told to sign in. */
async function renewSignIn() {
  await auth.authStateReady();
  await auth.currentUser?.getIdToken().catch(() => {
    if (auth.currentUser) throw lineIsLost(); // a sign-in that has ended for good has signed them out
  });
}

const TIME_LIMIT = 70_000;

/** Calls a server function by its name; `timeLimit` in milliseconds. */
export async function callFunction<Result = unknown>(
  name: string,
  payload: object = {},
  timeLimit = TIME_LIMIT,
): Promise<Result> {
  try {
    await renewSignIn();
    const answer = await httpsCallable<object, Result>(functions, name, { timeout: timeLimit })(payload);
    return answer.data;
  } catch (error) {
    const failure = toFunctionCallError(error as FunctionsError);
    if (failure.code === 'functions/unavailable') void checkConnection();
    throw failure;
  }
}
