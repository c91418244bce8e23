import type { DocumentEntries, DocumentEntry } from './documentEntry';
import { DOCUMENT_TYPES, type DocumentTypeId } from './documentTypes';
import { type RegistryRecord, registryExpiryFor } from './registryExpiryFor';
import { type Validity, walletStatus } from './validity';

/** How one type of paper stands, by the seafarer's own entry and by the registry. */
export type WalletCard = {
  id: DocumentTypeId;
  entry: DocumentEntry | undefined;
  /** What Keldo's review says, while there is something to wait for or to do. */
  review: 'pending' | 'rejected' | 'revision' | undefined;
  registryDate: string | null;
  /** Only the registry vouches for it. */
  isRegistryBacked: boolean;
  /** Entry and registry name different days. */
  hasConflict: boolean;
  shownDate: string | null;
  status: Validity;
  days: number | null;
};

export function walletCard(
  id: DocumentTypeId,
  documents: DocumentEntries | null | undefined,
  record: RegistryRecord | null | undefined,
): WalletCard {
  const entry = documents?.[id] ?? undefined;
  const verdict = entry?.verificationStatus;
  const review = verdict === 'verified' ? undefined : verdict;
  const isSettled = entry !== undefined && !review;
  const registryDate = registryExpiryFor(id, record);
  const shownDate = registryDate ?? (entry?.expiryDate || null);
  return {
    id,
    entry,
    review,
    registryDate,
    isRegistryBacked: registryDate !== null && !isSettled,
    hasConflict:
      registryDate !== null && isSettled && Boolean(entry.expiryDate) && entry.expiryDate !== registryDate,
    shownDate,
    ...walletStatus(shownDate),
  };
}

/** How many papers are missing, have run out or will soon; those that last count nowhere. */
export function countWallet(
  documents: DocumentEntries | null | undefined,
  record: RegistryRecord | null | undefined,
): { [period in Validity | 'missing']?: number } {
  const counts: { [period in Validity | 'missing']?: number } = {};
  for (const { id } of DOCUMENT_TYPES) {
    const entry = documents?.[id];
    const official = id === 'seaman_book' ? record?.walletInfo?.dateOfExpiry : undefined;
    const period = entry ? walletStatus(official || entry.expiryDate).status : 'missing';
    counts[period] = (counts[period] ?? 0) + 1;
  }
  return counts;
}
