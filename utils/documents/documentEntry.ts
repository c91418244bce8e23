import type { DocumentTypeId } from './documentTypes';

/** Keys of the account's `documents`, and the last part of each file's storage path. */
export type DocumentKey =
  | DocumentTypeId
  | 'cv'
  /** Only a date, from the registry. */
  | 'stcw_cert';

/** `users/{uid}.documents.{key}`. Dates are "DD.MM.YYYY". */
export type DocumentEntry = {
  hasFile?: boolean;
  /** Of older entries: it counts like `hasFile`. */
  url?: string;
  /** The day on which the entry was written. */
  date?: string;
  expiryDate?: string | null;
  issueDate?: string | null;
  documentNumber?: string | null;
  status?: 'uploaded' | 'verified';
  /** "rejected" and "revision" come from Keldo's review, with a note. */
  verificationStatus?: 'pending' | 'verified' | 'rejected' | 'revision';
  verificationSource?: 'qr+tc' | 'qr+name' | 'mrz';
  source?: 'user' | 'gemiadami' | 'company';
  /** The expiry date was worked out instead of read from the document. */
  autoExpiry?: boolean;
  /** Media type and name of the stored file. */
  type?: string;
  name?: string;
  rejectionNote?: string | null;
  reviewDocId?: null;
};
export type DocumentEntries = { [key in DocumentKey]?: DocumentEntry | null };

export const hasStoredFile = (entry: DocumentEntry | null | undefined) =>
  Boolean(entry?.hasFile || entry?.url);
