import type { StoredTime } from '@/utils/dates/readTime';
import type { DocumentTypeId } from '@/utils/documents/documentTypes';

/** `user_documents/{id}`: a paper that Keldo's staff look through. Dates are "DD.MM.YYYY". */
export type ReviewItem = {
  id: string;
  userId: string;
  documentKey: DocumentTypeId;
  userName: string;
  userEmail: string;
  /** The paper's title. */
  documentType: string;
  fileName: string;
  mimeType: string;
  status: 'pending' | 'approved' | 'rejected' | 'revision';
  expiryDate: string | null;
  issueDate?: string | null;
  documentNumber?: string | null;
  /** Why it came back. */
  rejectionNote: string | null;
  /** Of the last time it was sent. */
  uploadedAt: StoredTime | null;
  /** The generation of the file that Keldo's staff have looked at. */
  seenFile?: string;
  /** Of older items. */
  documentUrl?: string;
};
