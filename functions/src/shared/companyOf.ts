import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanyModule } from '@/services/company/accountFields';
import { asName } from '@/utils/text/asName';
import { db } from './backend';
import { type Caller, NOT_APPROVED } from './callable';

const refused = (message: string) => new HttpsError('permission-denied', message);

async function ownerOf(staff: AccountDocument): Promise<AccountDocument | undefined> {
  return staff.companyUid ? (await db.doc(`users/${staff.companyUid}`).get()).data() : undefined;
}

/** The approved company that the caller acts for: as its owner, or as staff with one of these permissions, if it needs any. */
export async function companyOf(
  { uid, role, account }: Caller,
  ...modules: ['any'] | [CompanyModule, ...CompanyModule[]]
) {
  const isOwner = role === 'company';
  const isPermitted =
    role === 'sub-user' && modules.some((module) => module === 'any' || account.permissions?.[module]);
  if (!isOwner && !isPermitted) throw refused('Bu işlem için yetkiniz yok.');
  // Staff accounts hold neither the company's name nor its state.
  const owner = isOwner ? account : await ownerOf(account);
  if (owner?.status !== 'Chosen') throw refused(NOT_APPROVED);
  return {
    companyUid: isOwner ? uid : account.companyUid!,
    companyName: asName(owner.companyName) || 'Şirket',
  };
}
