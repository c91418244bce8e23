import { callFunction } from '@/services/backend/callFunction';

/** Too sensitive for an AI model. */
export const AI_PARSE_BLOCKED_DOC_TYPES: readonly string[] = ['criminal_record'];
export const isAiParseBlocked = (docTypeId: string) => AI_PARSE_BLOCKED_DOC_TYPES.includes(docTypeId);

/** Dates are "DD.MM.YYYY". Whatever is null or missing could not be read. */
export type DocumentReadResult = {
  expiryDate: string | null;
  issueDate: string | null;
  documentNumber: string | null;
  /** Of a passport. */
  firstName?: string;
  lastName?: string;
  fullName?: string;
  skippedReason?: 'sensitive_document';
};

const NOTHING_READ: DocumentReadResult = { expiryDate: null, issueDate: null, documentNumber: null };

/** Lets the AI model read a document's dates and number. Never fails; who can't wait sets a limit of its own. */
export async function parseDocumentExpiry(
  base64Data: string,
  mimeType: string,
  docTypeId: string,
): Promise<DocumentReadResult> {
  if (isAiParseBlocked(docTypeId)) return { ...NOTHING_READ, skippedReason: 'sensitive_document' };
  if (!base64Data) return NOTHING_READ;
  try {
    return await callFunction<DocumentReadResult>('parseDocumentExpiry', { base64Data, mimeType, docTypeId });
  } catch {
    return NOTHING_READ;
  }
}
