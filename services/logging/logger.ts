import { APP_VERSION } from '@/services/settings';
import { codeOf, messageOf } from '@/utils/errorFields';
import { letOthersGoFirst } from '@/utils/precedence';
import { quietly } from '@/utils/quietly';

/** Reports failures and activity to the backend. No call ever fails or shows anything. */
type ExtraData = Record<string, unknown>;
type Severity = 'fatal' | 'critical' | 'system';
export type LogEntry = {
  context: string;
  errorMessage?: string;
  errorCode?: string;
  userId?: string;
  extraData?: ExtraData | null;
  severity?: Severity;
  /** Writes the record even for an ordinary outcome of a sign-in. */
  forcLog?: boolean;
};

const ORDINARY_CODES = new Set([
  'auth/invalid-credential',
  'auth/wrong-password',
  'auth/user-not-found',
  'auth/too-many-requests',
  'auth/popup-closed-by-user',
  'auth/cancelled-popup-request',
  'auth/email-already-in-use',
  'auth/weak-password',
  'auth/password-does-not-meet-requirements',
  'auth/invalid-email',
  '12501',
  '12502',
]);

function isOrdinary({ errorCode = '', errorMessage = '' }: LogEntry) {
  const message = errorMessage.toLowerCase();
  return (
    ORDINARY_CODES.has(errorCode) ||
    (message.includes('password') && message.includes('requirements')) ||
    message.includes('invalid-credential')
  );
}

function severityOf({ context, errorCode = '' }: LogEntry): Severity {
  if (/UAB|INTEGRATION|PARSER/.test(context)) return 'system';
  if (errorCode === 'permission-denied' || errorCode.startsWith('functions/') || context.includes('STORAGE'))
    return 'critical';
  return 'fatal';
}

/** Loads the backend client only now, so that whoever loads this module does not start it. */
async function write(collectionName: 'error_logs' | 'activity_logs', record: object) {
  try {
    await letOthersGoFirst();
    const { addRecord } = await import('./addRecord');
    await addRecord(collectionName, record);
  } catch (error) {
    // A lost record is no reason to trouble anybody.
    quietly(error);
  }
}

export async function logError(entry: LogEntry) {
  if (!entry.context || (!entry.forcLog && isOrdinary(entry))) return;
  await write('error_logs', {
    context: entry.context.toUpperCase(),
    errorMessage: entry.errorMessage ?? '',
    errorCode: entry.errorCode ?? '',
    userId: entry.userId || 'system',
    extraData: entry.extraData ?? null,
    platform: 'web',
    appVersion: APP_VERSION,
    severity: entry.severity ?? severityOf(entry),
    status: 'new',
  });
}

export const logFatal = (error: Error, context: string, userId?: string) =>
  logError({
    context,
    errorMessage: error.message,
    errorCode: error.name,
    userId,
    extraData: { stack: error.stack?.slice(0, 500) ?? null },
    severity: 'fatal',
    forcLog: true,
  });

export const logCritical = (context: string, error: unknown, userId?: string, extraData?: ExtraData) =>
  logError({
    context,
    errorMessage: messageOf(error),
    errorCode: codeOf(error) ?? '',
    userId,
    extraData,
    severity: 'critical',
    forcLog: true,
  });

export const logSystem = (context: string, message: string, extraData?: ExtraData) =>
  logError({
    context,
    errorMessage: message,
    errorCode: 'SYSTEM_ERROR',
    userId: 'system',
    extraData,
    severity: 'system',
    forcLog: true,
  });

export const logActivity = (userId: string, action: string, details?: ExtraData) =>
  write('activity_logs', { userId, action, details: details ?? null, platform: 'web' });
