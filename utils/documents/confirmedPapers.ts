import type { DocumentEntries } from './documentEntry';

import type { RegistryRecord } from './registryExpiryFor';

/** The first certificate with an STCW rule speaks for all of them, also when it has no expiry date. */
export const stcwExpiryOf = ({ trainingCertificates }: RegistryRecord) =>
  trainingCertificates?.find(({ name, stcwRule }) => name?.toLowerCase().includes('stcw') || stcwRule)
    ?.dateOfExpiry;

/** Fields of the account's papers that a newly found record confirms; all others stay as they are. */
export function confirmedPapers(record: RegistryRecord, stored: DocumentEntries | undefined, date: string) {
  const { number, dateOfIssue, dateOfExpiry } = record.walletInfo ?? {};
  const book = stored?.seaman_book;
  const stcwExpiry = stcwExpiryOf(record);
  return {
    ...(dateOfExpiry && {
      'documents.seaman_book.expiryDate': dateOfExpiry,
      'documents.seaman_book.issueDate': dateOfIssue || book?.issueDate || null,
      'documents.seaman_book.documentNumber': number || book?.documentNumber || null,
      'documents.seaman_book.verificationStatus': 'verified' as const,
      'documents.seaman_book.source': 'gemiadami' as const,
      'documents.seaman_book.date': date,
    }),
    ...(stcwExpiry && {
      'documents.stcw_cert.expiryDate': stcwExpiry,
      'documents.stcw_cert.verificationStatus': 'verified' as const,
      'documents.stcw_cert.source': 'gemiadami' as const,
      'documents.stcw_cert.date': date,
    }),
  };
}
