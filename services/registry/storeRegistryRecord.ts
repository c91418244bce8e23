import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { DocumentChange } from '@/services/storedDocument';
import { formatDay } from '@/utils/dates/crewDates';
import type { DocumentEntries } from '@/utils/documents/documentEntry';
import type { GemiadamiData } from '@/utils/documents/gemiadami';

/** The first certificate with an STCW rule speaks for all of them, also when it has no expiry date. */
const stcwExpiryOf = ({ trainingCertificates }: GemiadamiData) =>
  trainingCertificates.find(({ name, stcwRule }) => name?.toLowerCase().includes('stcw') || stcwRule)
    ?.dateOfExpiry;

/** Fields of the account's papers that a record confirms; all others stay as they are. */
export function confirmedPapers(
  record: GemiadamiData,
  stored: DocumentEntries | undefined,
  today = new Date(),
): DocumentChange<AccountDocument> {
  const date = formatDay(today);
  const { number, dateOfIssue, dateOfExpiry } = record.walletInfo;
  const book = stored?.seaman_book;
  const stcwExpiry = stcwExpiryOf(record);
  return {
    ...(dateOfExpiry && {
      'documents.seaman_book.expiryDate': dateOfExpiry,
      'documents.seaman_book.issueDate': dateOfIssue || book?.issueDate || null,
      'documents.seaman_book.documentNumber': number || book?.documentNumber || null,
      'documents.seaman_book.verificationStatus': 'verified',
      'documents.seaman_book.source': 'gemiadami',
      'documents.seaman_book.date': date,
    }),
    ...(stcwExpiry && {
      'documents.stcw_cert.expiryDate': stcwExpiry,
      'documents.stcw_cert.verificationStatus': 'verified',
      'documents.stcw_cert.source': 'gemiadami',
      'documents.stcw_cert.date': date,
    }),
  };
}

/** Makes the record part of the account, then what it says about single papers. Returns the expiry of the STCW ones. */
export async function storeRegistryRecord(
  uid: string,
  record: GemiadamiData,
  stored: DocumentEntries | undefined,
): Promise<string | undefined> {
  await updateAccountNow(uid, { gemiadamiData: record });
  const papers = confirmedPapers(record, stored);
  if (Object.keys(papers).length) await updateAccountNow(uid, papers);
  return stcwExpiryOf(record);
}
