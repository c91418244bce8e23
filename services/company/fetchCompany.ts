import { doc, type FirestoreError, getDoc } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import { setCachedLogo } from '@/services/caches/logoCache';
import { companyLogoOf } from './companyAccess';

/** What everybody sees of a company; each text is empty when there is none. */
export type PublicCompany = { name: string; logo: string; description: string };

/** Companies write their accounts themselves: what is no text would break other people's pages. */
const asText = (value: unknown) => (typeof value === 'string' ? value : '');
const publicPartOf = (account: AccountDocument): PublicCompany => ({
  name: asText(account.companyName),
  logo: asText(companyLogoOf(account)),
  description: asText(account.description),
});

/**
 * Its logo goes into the cache. One by one: the access rules open the accounts of companies alone, and can tell a role
 * only where a single account is asked for.
 */
export async function fetchCompany(companyUid: string): Promise<PublicCompany | undefined> {
  let account: AccountDocument | undefined;
  try {
    account = (await getDoc(doc(db, 'users', companyUid))).data();
  } catch (error) {
    // A refusal is an answer: there is no such company any more. Its cards need not ask again.
    if ((error as FirestoreError).code !== 'permission-denied') throw error;
  }
  const company = account && publicPartOf(account);
  setCachedLogo(companyUid, company?.logo);
  return company;
}
