/*
 * Works out which stored document entries must change to agree with the registry. For each type
 * with a registry expiry it builds the official fields and compares them with the stored ones.
 * Only differing entries are returned, merged over the old ones; the stored object is not
 * modified.
 */
import { formatDay } from '@/utils/dates/crewDates';
import type { DocumentEntries, DocumentEntry } from './documentEntry';
import { DOCUMENT_IDS, type DocumentTypeId } from './documentTypes';
import { type RegistryRecord, registryExpiryFor } from './registryExpiryFor';

type OwnEntries = { [typeId in DocumentTypeId]?: DocumentEntry };

/** The entries that say something else than the registry, as they should be. File, name and first day stay. */
export function registryEntries(
  stored: DocumentEntries | null | undefined,
  record: RegistryRecord | null | undefined,
): OwnEntries {
  const changed: OwnEntries = {};
  for (const id of DOCUMENT_IDS) {
    const expiryDate = registryExpiryFor(id, record);
    if (!expiryDate) continue;
    const entry = stored?.[id];
    const official: DocumentEntry = {
      expiryDate,
      verificationStatus: 'verified',
      source: 'gemiadami',
      autoExpiry: false,
      rejectionNote: null,
      reviewDocId: null,
      date: entry?.date || formatDay(new Date()),
      ...(id === 'seaman_book' && {
        issueDate: record?.walletInfo?.dateOfIssue || null,
        documentNumber: record?.walletInfo?.number || null,
      }),
    };
    const fields = Object.keys(official) as (keyof DocumentEntry)[];
    // An absent field equals null here; otherwise an entry without `rejectionNote` would count as
    // changed. The kept `date` likewise never causes a difference once it is set.
    if (fields.some((field) => (entry?.[field] ?? null) !== official[field]))
      changed[id] = { ...entry, ...official };
  }
  return changed;
}
