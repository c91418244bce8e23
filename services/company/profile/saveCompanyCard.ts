import { serverTimestamp } from 'firebase/firestore';
import { ref } from 'firebase/storage';
import { tx } from '@/i18n/tx';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { requireConnection } from '@/services/backend/requireConnection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import { setCachedLogo } from '@/services/company/logoCache';
import { isKeldosName } from '@/utils/text/isKeldosName';
import { KELDOS_NAME } from '@/utils/text/keldosName';
import type { CompanyCard } from './companyCard';

/** The backend then carries name and logo to posts, applications and staff. */
export async function saveCompanyCard(companyUid: string, card: CompanyCard): Promise<void> {
  if (isKeldosName(card.companyName)) throw new Error(tx(KELDOS_NAME));
  await updateAccountNow(companyUid, { ...card, updatedAt: serverTimestamp() });
}

/** Stores a WebP picture as the company's logo, over an earlier one. */
export async function storeCompanyLogo(companyUid: string, logo: Blob): Promise<void> {
  await requireConnection(); // an upload would try on for minutes
  const photoURL = await uploadWithRetry(ref(storage, `company-photos/${companyUid}.webp`), logo);
  await updateAccountNow(companyUid, { photoURL });
  setCachedLogo(companyUid, photoURL);
}
