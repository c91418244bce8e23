import { type DocumentData, doc, getDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { setCachedLogo } from '@/services/caches/logoCache';
import { companyLogoOf } from './companyAccess';

/**
 * A company's account; its logo goes into the cache. One by one: the access rules open the accounts of companies
 * alone, and can tell a role only where a single account is asked for.
 */
export async function fetchCompany(companyUid: string): Promise<DocumentData | undefined> {
  const account = (await getDoc(doc(db, 'users', companyUid))).data();
  setCachedLogo(companyUid, account && companyLogoOf(account));
  return account;
}
