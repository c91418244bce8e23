import { randomInt } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import type { LinkCode, WhatsAppCode } from '@/services/company/whatsAppLink';
import type { NewDocument } from '@/services/storedDocument';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { companyOf } from '../../shared/companyOf';
import { readNothing } from '../../shared/input';
import { countUse, HOUR } from '../../shared/rateLimit';
import { settings } from '../../shared/settings';

const LIFE_MS = 5 * 60_000;
const LIMIT = {
  ...{ action: 'whatsAppCode', times: 20, per: HOUR },
  message: 'Çok fazla kod aldınız. Lütfen bir saat sonra tekrar deneyin.',
};

/** Whoever sends it from a phone within five minutes links that phone to the company. The last one alone is valid. */
export const createWhatsAppLinkCode = callable(readNothing, async (_, caller): Promise<LinkCode> => {
  const { companyUid } = await companyOf(caller, 'profile');
  if (!settings.testWhatsApp)
    throw new HttpsError('failed-precondition', 'WhatsApp hattımız henüz hazır değil.');
  await countUse(LIMIT, companyUid);
  const codes = db.collection('whatsAppCodes');
  const earlier = codes.where('companyUid', '==', companyUid);
  const expiresAt = Timestamp.fromMillis(Date.now() + LIFE_MS);
  const code = await db.runTransaction(async (transaction) => {
    const last = await transaction.get(earlier);
    const drawn = String(randomInt(1_000_000)).padStart(6, '0');
    const document = codes.doc(drawn);
    const other: Partial<WhatsAppCode> | undefined = (await transaction.get(document)).data();
    if (other && other.companyUid !== companyUid && (other.expiresAt as Timestamp).toMillis() > Date.now())
      throw new HttpsError('aborted', 'Kod üretilemedi. Lütfen tekrar deneyin.');
    for (const { ref } of last.docs) transaction.delete(ref);
    transaction.set(document, { companyUid, expiresAt } satisfies NewDocument<WhatsAppCode>);
    return drawn;
  });
  return { code, expiresAtMs: expiresAt.toMillis() };
});
