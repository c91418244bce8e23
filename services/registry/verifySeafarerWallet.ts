import { callFunction, type FunctionCallError } from '@/services/backend/callFunction';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import {
  cuzdanNoDuzelt,
  type GemiadamiData,
  readFlatAnswer,
  readRegistryAnswer,
  registryQueryError,
} from '@/utils/documents/gemiadami';

export type RegistryResult = { success: true; data: GemiadamiData } | { success: false; error: string };
type FunctionAnswer = { success?: boolean; error?: string; rawApiResponse?: unknown; data?: unknown } | null;

/** Refusals, with the backend's own reason; anything else is a matter of the connection. */
const REFUSALS = [
  'permission-denied',
  'failed-precondition',
  'resource-exhausted',
  'unauthenticated',
  'invalid-argument',
];

const failure = (error: string): RegistryResult => ({ success: false, error });

/** Asks the seafarer registry for one person's file. Every problem comes back as a Turkish message. */
export async function verifySeafarerWallet(
  identityNumber: string,
  walletNumber: string,
): Promise<RegistryResult> {
  const problem = registryQueryError(identityNumber, walletNumber);
  if (problem) return failure(problem);
  const query = { identityNumber: identityNumber.trim(), walletNumber: cuzdanNoDuzelt(walletNumber) };
  try {
    const answer = await callFunction<FunctionAnswer>('verifyGemiadami', query);
    if (!answer?.success) return failure(answer?.error || 'Veri alınamadı.');
    const record = answer.rawApiResponse ? readRegistryAnswer(answer.rawApiResponse) : null;
    const file = record ?? readFlatAnswer(answer.data ?? answer, walletNumber);
    return {
      success: true,
      data: { ...file, source: 'cloud-function', verifiedAt: new Date().toISOString() },
    };
  } catch (caught) {
    const error = caught as Partial<FunctionCallError> & Error;
    if (REFUSALS.some((code) => error.code?.includes(code)))
      return failure(error.message || 'Bu işlem için yetkiniz yok.');
    const reason = error.code === 'functions/unavailable' ? getFirebaseErrorMessage(error) : error.message;
    return failure(`Bağlantı hatası: ${reason}`);
  }
}
