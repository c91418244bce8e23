import { callFunction, FunctionCallError } from '@/services/backend/callFunction';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import type { Cv } from './cv';
import type { CvUserProfile } from './cvProfile';

/** Has the CV written, for one post when its id is given. */
export const generateCv = (userProfile: CvUserProfile, jobId: string | undefined) =>
  callFunction<Cv>('generateCV', { userProfile, template: 'modern', language: 'tr', jobId: jobId ?? null });

/** What the seafarer is told: the function's own reason, as far as it gives one. */
export function cvFailure(error: unknown, fallback: string): string {
  const { code, message } = error as Partial<FunctionCallError>;
  if (message?.includes('network')) return getFirebaseErrorMessage(error);
  return (error instanceof FunctionCallError && code !== 'functions/internal' && message) || fallback;
}
