import { HttpsError } from 'firebase-functions/https';
import { cuzdanNoDuzelt, readRegistryAnswer, registryQueryError } from '@/utils/documents/gemiadami';
import { askRegistry } from '../services/registry';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, readTexts } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';

const LIMIT = {
  action: 'verifyGemiadami',
  times: 10,
  per: DAY,
  message: 'Bugünkü Bakanlık sorgusu hakkınız doldu. Lütfen yarın tekrar deneyin.',
};

function readQuery(data: unknown) {
  const { identityNumber, walletNumber } = readTexts(data, 'identityNumber', 'walletNumber');
  const error = registryQueryError(identityNumber, walletNumber);
  if (error) throw invalid(error);
  return { identityNumber, walletNumber: cuzdanNoDuzelt(walletNumber) };
}

const HELD =
  'Bu cüzdan numarası başka bir Keldo hesabında doğrulanmış. O hesap sizinse silin, değilse destek ekibimize yazın.';

/** Both numbers stand on papers that colleagues and agencies get to see: they do not prove whose record it is. */
async function isHeldByAnother(walletNumber: string, uid: string): Promise<boolean> {
  const holders = db.collection('users').where('gemiadamiData.walletInfo.number', '==', walletNumber);
  return (await holders.get()).docs.some((holder) => holder.id !== uid && holder.get('status') !== 'banned');
}

/** Asks the seafarer registry for the caller's file. The identity number is neither stored nor logged. */
export const verifyGemiadami = callable(readQuery, async ({ identityNumber, walletNumber }, caller) => {
  if (caller.role !== 'candidate')
    throw new HttpsError('permission-denied', 'Bakanlık sorgusu yalnızca denizci hesapları içindir.');
  await countUse(LIMIT, caller.uid);

  const reply = await askRegistry(identityNumber, walletNumber);
  if ('error' in reply) return { success: false, error: reply.error };
  const record = readRegistryAnswer(reply.answer);
  if (!record) return { success: false, error: 'Veri yapısı tanınamadı.' };

  const wallet = record.walletInfo.number ?? walletNumber;
  if (await isHeldByAnother(wallet, caller.uid)) return { success: false, error: HELD };
  // The access rules let an account take over this record and no other; whoever asked before and did not may no more.
  const answers = db.collection('registryAnswers');
  const earlier = await answers.where('record.walletInfo.number', '==', wallet).get();
  const batch = db.batch();
  for (const { ref } of earlier.docs) batch.delete(ref);
  batch.set(answers.doc(caller.uid), { record });
  await batch.commit();
  return { success: true, rawApiResponse: reply.answer };
});
