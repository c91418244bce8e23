import { auth } from '@/services/backend/auth';
import { APP_VERSION } from '@/services/settings';
import { codeOf, messageOf } from '@/utils/errorFields';
import { quietly } from '@/utils/quietly';
import { addRecord } from './addRecord';

/** The log of the sign-in screens: keeps the context as given and drops nothing. Never fails. */
export async function logErrorToFirestore(
  context: string,
  error: unknown,
  extraData?: Record<string, unknown>,
) {
  try {
    await addRecord('error_logs', {
      context,
      errorMessage: messageOf(error),
      errorCode: codeOf(error) ?? 'UNKNOWN_CODE',
      userId: auth.currentUser?.uid ?? 'unauthenticated',
      extraData: extraData ?? null,
      platform: 'web',
      appVersion: APP_VERSION,
      status: 'new',
    });
  } catch (error) {
    // A lost record is no reason to trouble anybody.
    quietly(error);
  }
}
