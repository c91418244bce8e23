import { serverTimestamp } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { storePicture } from '@/services/backend/storePicture';
import { setCachedLogo } from '@/services/company/logoCache';
import { nameProblem } from '@/utils/text/nameProblem';
import type { CompanyCard } from './companyCard';

/**
 * Hand over only what has changed: a colleague may have written the rest meanwhile. The backend then carries name and logo
 * to posts, applications and staff.
 */
export async function saveCompanyCard(companyUid: string, changes: Partial<CompanyCard>): Promise<void> {
  const problem = nameProblem(changes.companyName ?? '');
  if (problem) throw new Error(tx(problem));
  await updateAccountNow(companyUid, { ...changes, updatedAt: serverTimestamp() });
}

/** Stores a WebP picture as the company's logo, in the place of an earlier one. */
export async function storeCompanyLogo(companyUid: string, logo: Blob): Promise<void> {
  const { photoURL } = await storePicture<{ photoURL: string }>('storeCompanyLogo', logo);
  setCachedLogo(companyUid, photoURL);
}
