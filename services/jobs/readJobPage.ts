import { doc, getDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { fetchCompany } from '@/services/company/fetchCompany';
import type { Ship } from '@/services/ships/ship';
import type { JobPost } from './jobPost';
import { isWebAddress } from './withPictures';

export async function readJob(id: string): Promise<JobPost | null> {
  const found = await getDoc(doc(db, 'jobs', id));
  return found.exists() ? { ...found.data(), id } : null;
}

/** What the post itself doesn't tell of its company. */
export async function readCompany({ logo, companyUid }: JobPost) {
  if (isWebAddress(logo)) return { logo };
  if (!companyUid || companyUid === 'unknown-company') return {};
  const company = await fetchCompany(companyUid);
  return { logo: [company?.logo].find(isWebAddress), companyText: company?.description };
}

export async function readShip({ vesselId }: JobPost): Promise<Ship | undefined> {
  if (!vesselId) return undefined;
  const found = await getDoc(doc(db, 'ships', vesselId));
  return found.exists() ? { ...found.data(), id: vesselId } : undefined;
}
