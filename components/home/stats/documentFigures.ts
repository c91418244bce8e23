import type { DocumentEntries } from '@/utils/documents/documentEntry';
import { REQUIRED_DOCUMENTS } from '@/utils/documents/documentTypes';
import { type RegistryRecord, registryExpiryFor } from '@/utils/documents/registryExpiryFor';
import { registryPapers } from '@/utils/documents/registryPapers';

export type DocStatus = 'none' | 'valid' | 'warning' | 'expired';

const URGENT_DAYS = 30;
const WARNING_DAYS = 90;

/** How the papers of the state registry stand; "expired" from 30 days before the end on. */
export function docStatusOf(record: RegistryRecord | null | undefined): DocStatus {
  if (!record) return 'none';
  const fewest = Math.min(...registryPapers(record).map(({ daysLeft }) => daysLeft));
  if (fewest <= URGENT_DAYS) return 'expired';
  return fewest <= WARNING_DAYS ? 'warning' : 'valid';
}

type Account = { documents?: DocumentEntries | null; gemiadamiData?: RegistryRecord | null };

/** How many of the required documents are there, uploaded or known to the registry. */
export const countDocuments = (account: Account | null) =>
  REQUIRED_DOCUMENTS.filter((id) => account?.documents?.[id] || registryExpiryFor(id, account?.gemiadamiData))
    .length;
