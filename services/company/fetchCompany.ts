import { type DocumentData, doc, type FirestoreError, getDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { setCachedLogo } from '@/services/caches/logoCache';
import { companyLogoOf } from './companyAccess';

/**
 * A company's account; its logo goes into the cache. One by one: the access rules open the accounts of companies
 * alone, and can tell a role only where a single account is asked for.
 */
export async function fetchCompany(companyUid: string): Promise<DocumentData | undefined> {
  let account: DocumentData | undefined;
  try {
    account = (await getDoc(doc(db, 'users', companyUid))).data();
  } catch (error) {
    // A refusal is an answer: there is no such company any more. Its cards need not ask again.
    if ((error as FirestoreError).code !== 'permission-denied') throw error;
  }
  setCachedLogo(companyUid, account && companyLogoOf(account));
  return account;
}
