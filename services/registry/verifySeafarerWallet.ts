import { callFunction, type FunctionCallError } from '@/services/backend/callFunction';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { addresses } from '@/services/settings';
import {
  cuzdanNoDuzelt,
  type GemiadamiData,
  type RegistryAnswer,
  readFlatAnswer,
  readRegistryAnswer,
  registryQueryError,
  UAB_KAYIT_YOK_MESAJI,
} from '@/utils/documents/gemiadami';

export type RegistryResult = { success: true; data: GemiadamiData } | { success: false; error: string };
type FunctionAnswer = { success?: boolean; error?: string; rawApiResponse?: unknown; data?: unknown } | null;

/** Answers that asking elsewhere would not change. */
const FINAL_CODES = [
  'permission-denied',
  'failed-precondition',
  'resource-exhausted',
  'unauthenticated',
  'invalid-argument',
];

const failure = (error: string): RegistryResult => ({ success: false, error });
const found = (answer: RegistryAnswer, source: GemiadamiData['source']): RegistryResult => ({
  success: true,
  data: { ...answer, source, verifiedAt: new Date().toISOString() },
});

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
    return found(record ?? readFlatAnswer(answer.data ?? answer, walletNumber), 'cloud-function');
  } catch (caught) {
    const error = caught as Partial<FunctionCallError> & Error;
    if (FINAL_CODES.some((code) => error.code?.includes(code)))
      return failure(error.message || 'Bu işlem için yetkiniz yok.');
    const reason = error.code === 'functions/unavailable' ? getFirebaseErrorMessage(error) : error.message;
    return askRegistryItself(query).catch(() => failure(`Bağlantı hatası: ${reason}`));
  }
}

/** Only where the operator has named the registry's own address; else the identity number goes nowhere else. */
async function askRegistryItself(query: object): Promise<RegistryResult> {
  if (!addresses.registry) throw new Error('no address');
  const response = await fetch(`${addresses.registry}/api/documents/wallet-verification`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify(query),
  });
  if (response.status === 400 || response.status === 404) return failure(UAB_KAYIT_YOK_MESAJI);
  if (!response.ok) return failure(`API yanıt vermedi (${response.status}).`);
  const body = await response.text();
  if (body.trimStart().startsWith('<')) return failure('API HTML döndürdü, JSON bekleniyor.');
  const record = readRegistryAnswer(JSON.parse(body));
  return record ? found(record, 'direct') : failure('Veri yapısı tanınamadı.');
}
