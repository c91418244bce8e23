import { HttpsError } from 'firebase-functions/https';
import { UAB_KAYIT_YOK_MESAJI } from '@/utils/documents/gemiadami';
import { settings } from '../shared/settings';
import { testRegistry } from './testRegistry';

export type RegistryReply = { answer: unknown } | { error: string };

/** Asks the state seafarer registry. The identity number goes there and nowhere else. */
export async function askRegistry(identityNumber: string, walletNumber: string): Promise<RegistryReply> {
  if (settings.registryAddress) return askOver(settings.registryAddress, { identityNumber, walletNumber });
  if (!settings.testRegistry) return { error: 'Bu kurulumda Bakanlık sorgusu bağlı değil.' };
  const answer = testRegistry(identityNumber, walletNumber);
  return answer ? { answer } : { error: UAB_KAYIT_YOK_MESAJI };
}

async function askOver(address: string, query: object): Promise<RegistryReply> {
  const response = await fetch(`${address}/api/documents/wallet-verification`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify(query),
    signal: AbortSignal.timeout(20_000),
  }).catch(() => null);
  // Lets the interface try the registry's own address, where one is set.
  if (!response) throw new HttpsError('unavailable', 'Bakanlık sunucusuna ulaşılamadı.');
  if (response.status === 400 || response.status === 404) return { error: UAB_KAYIT_YOK_MESAJI };
  if (!response.ok) return { error: `API yanıt vermedi (${response.status}).` };
  const answer = await response.json().catch(() => null);
  return answer ? { answer } : { error: 'Veri yapısı tanınamadı.' };
}
