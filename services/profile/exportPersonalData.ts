import { collection, getDocsFromServer, query, where } from 'firebase/firestore';
import type { Profile } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { ReviewItem } from '@/services/documents/reviewItem';
import type { DocumentEntries } from '@/utils/documents/documentEntry';
import { generateUserDataPDF } from './generateUserDataPDF';
import type { ReportedCertificate } from './personalDataReport';

/** Gathers what Keldo holds about the person, and saves it as a page. */
export async function exportPersonalData(account: Profile): Promise<void> {
  const applications = [
    ...(await applicationsOf('candidateUid', account.uid)),
    ...(await applicationsOf('companyUid', account.uid)),
  ];
  // A report without some papers is better than none.
  const certificates = [
    ...(await storedCertificates(account.uid).catch(() => [])),
    ...(await reviewedPapers(account.uid).catch(() => [])),
    ...papersOf(account.documents),
  ];
  await generateUserDataPDF(account, { applications, certificates });
}

async function applicationsOf(side: 'candidateUid' | 'companyUid', uid: string): Promise<Application[]> {
  const { docs } = await getDocsFromServer(query(collection(db, 'applications'), where(side, '==', uid)));
  return docs.map((one) => ({ ...one.data(), id: one.id }));
}

const storedCertificates = async (uid: string) =>
  (await getDocsFromServer(collection(db, 'users', uid, 'certificates'))).docs.map(
    (one): ReportedCertificate => one.data(),
  );

const REVIEW_STATES: Readonly<Record<string, string>> = {
  approved: 'Onaylı',
  rejected: 'Reddedildi',
  pending: 'İncelemede',
};

async function reviewedPapers(uid: string): Promise<ReportedCertificate[]> {
  const { docs } = await getDocsFromServer(
    query(collection(db, 'user_documents'), where('userId', '==', uid)),
  );
  return docs.map((one) => {
    const { documentType, fileName, documentKey, status, ...item }: Partial<ReviewItem> = one.data();
    return {
      name: documentType || fileName || documentKey,
      documentNumber: item.documentNumber,
      issueDate: item.issueDate,
      expiryDate: item.expiryDate,
      status: (status && REVIEW_STATES[status]) || status || '-',
    };
  });
}

export const papersOf = (documents: DocumentEntries = {}): ReportedCertificate[] =>
  Object.entries(documents).flatMap(([key, entry]) =>
    entry && typeof entry === 'object'
      ? [
          {
            name: key.replaceAll('_', ' ').toUpperCase(),
            documentNumber: entry.documentNumber || '-',
            issueDate: entry.issueDate || entry.date,
            expiryDate: entry.expiryDate,
            status: entry.hasFile ? 'Dosya yüklü' : 'Tarih kaydı',
          },
        ]
      : [],
  );
