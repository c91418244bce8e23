import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import { forget } from '../account/deletion/forget';
import { auth, db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid, isPathSegment } from '../shared/input';

function readMember(data: unknown) {
  const { subUserUid } = (data ?? {}) as { subUserUid?: unknown };
  if (!isPathSegment(subUserUid)) throw invalid('Eksik veya hatalı bilgi: subUserUid');
  return { uid: subUserUid };
}

/** Whoever calls has mostly deleted the member's documents: then the sign-in record still names the company. */
async function findStaff(companyUid: string, uid: string) {
  const [record, stored] = await Promise.all([
    auth.getUser(uid).catch(() => undefined),
    db.doc(`users/${uid}`).get(),
  ]);
  const account = stored.data() as AccountDocument | undefined;
  const claims = record?.customClaims ?? {}; // they may not have heard yet that the account is gone
  const isTheirs = account
    ? account.role === 'sub-user' && account.companyUid === companyUid
    : [claims.formerCompanyUid, claims.companyUid].includes(companyUid);
  return isTheirs && uid !== companyUid ? { uid } : undefined;
}

/** Removes the sign-in of somebody who has left the company's staff, and everything else that was theirs. */
export const deleteSubUserAuth = callable(
  readMember,
  async ({ uid }, caller) => {
    const { companyUid } = await companyOf(caller, 'profile');
    const member = uid !== caller.uid && (await findStaff(companyUid, uid));
    if (!member) throw new HttpsError('permission-denied', 'Bu kişi şirketinizin alt kullanıcısı değil.');
    await forget({ ...member, companyStays: true });
  },
  { timeoutSeconds: 300 },
);
