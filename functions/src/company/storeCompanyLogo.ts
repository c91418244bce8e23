import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentChange } from '@/services/storedDocument';
import { readPicture, storePicture } from '../services/storePicture';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';

/**
 * Puts a logo in the place of an earlier one. Here and not on the page, whose sign-in says for an hour what somebody may
 * no longer do, and which may be closed while the account still names the old file.
 */
export const storeCompanyLogo = callable(readPicture, async (picture, caller) => {
  const { companyUid } = await companyOf(caller, 'profile');
  const photoURL = await storePicture(`company-photos/${companyUid}.webp`, picture);
  await db.doc(`users/${companyUid}`).update({ photoURL } satisfies DocumentChange<AccountDocument>);
  return { photoURL };
});
