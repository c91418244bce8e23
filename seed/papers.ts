/*
 * Decides which papers each demo seafarer has uploaded and derives everything else from that one
 * choice. papersOf gives the list for a uid; from it come the files to store, the entries of the
 * profile and the items that await or went through a staff decision. These are asked for
 * separately, so the list for a uid must come out the same every time.
 */
import type { ReviewItem } from '@/services/documents/reviewItem';
import type { NewDocument } from '@/services/storedDocument';
import type { DocumentEntries, DocumentEntry, DocumentKey } from '@/utils/documents/documentEntry';
import { AUTO_EXPIRY, DOCUMENT_TITLES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import { emailOf } from './companies';
import { dateInDays, daysAgo } from './dates';
import { dice } from './dice';
import type { Document } from './document';

/**
 * Negative days mean a paper that has already run out: -5 is five days ago. The third part holds
 * whatever differs from an ordinary verified upload.
 */
type Paper = [
  key: DocumentKey,
  /** Days that it is still good for; null when nothing limits it. */
  days: number | null,
  rest?: Pick<
    DocumentEntry,
    'verificationStatus' | 'verificationSource' | 'rejectionNote' | 'documentNumber'
  >,
];

/** What seafarers have uploaded themselves, each with a file behind it. The registry's papers come on top. */
const UPLOADED: Record<string, Paper[]> = {
  denizakinti: [],
  // A full profile, in which there is always something to do.
  adakiyi: [
    ['cv', null],
    ['passport', 1400, { verificationSource: 'mrz', documentNumber: 'U00412207' }],
    ['health_report', 210],
    ['vaccine_card', 3200],
    ['yellow_fever', null],
    ['visa_usa', 1250, { verificationStatus: 'pending' }],
    [
      'flag_endorsement',
      223,
      { verificationStatus: 'rejected', rejectionNote: 'Belgenin arka yüzü okunmuyor.' },
    ],
    ['criminal_record', 19, { verificationSource: 'qr+tc' }],
  ],
  // Every paper, all in order.
  boracapa: [
    ['cv', null],
    ['passport', 2900, { verificationSource: 'mrz' }],
    ['health_report', 560],
    ['vaccine_card', 2700],
    ['yellow_fever', null],
    ['stcw_pscrb', 1100],
    ['visa_usa', 2100],
    ['visa_schengen', 480],
    ['visa_other', 730],
    ['flag_endorsement', 900],
    ['coc', 1300],
    ['criminal_record', 27, { verificationSource: 'qr+tc' }],
    ['sea_service', null],
  ],
  // Papers that run out, have run out or came back.
  toprakmakara: [
    ['passport', 41, { verificationSource: 'mrz' }],
    ['health_report', -5],
    ['vaccine_card', 2400, { verificationStatus: 'revision', rejectionNote: 'Ad ve soyad görünmüyor.' }],
    ['stcw_pscrb', 150],
    ['visa_schengen', 12, { verificationStatus: 'rejected', rejectionNote: 'Vize etiketi kesik.' }],
    ['coc', 300, { verificationStatus: 'pending' }],
    ['criminal_record', -3, { verificationSource: 'qr+name' }],
  ],
};

/** What companies look for first. */
const USUAL: Paper[] = [
  ['passport', 1650, { verificationSource: 'mrz' }],
  ['health_report', 320],
  ['criminal_record', 70, { verificationSource: 'qr+tc' }],
  ['vaccine_card', 2300],
];

/** Few of the others have brought everything. */
function papersOf(uid: string): Paper[] {
  // Made anew from the uid on every call, so that one person's draws do not depend on who was
  // asked for before.
  const chance = dice(`${uid} papers`);
  // An empty list in UPLOADED counts as an answer, so denizakinti has no papers at all. For people
  // not listed there, each of the four usual papers is drawn by itself with a chance of 0.6.
  return UPLOADED[uid] ?? USUAL.filter(() => chance.happens(0.6));
}

/**
 * The path is built from uid and key alone, which gives one file per person and paper. Keys
 * without a title in DOCUMENT_TITLES are called "CV".
 */
export const uploadedFiles = (people: readonly { uid: string }[]) =>
  people.flatMap(({ uid }) =>
    papersOf(uid).map(([key]) => ({
      path: `documents/${uid}/${key}`,
      title: key in DOCUMENT_TITLES ? DOCUMENT_TITLES[key as DocumentTypeId] : 'CV',
    })),
  );

/**
 * The paper's own details are spread last and so replace the defaults: a visa marked pending loses
 * the "verified" set before it. Only null means no expiry; 0 days would give today's date.
 */
export const uploadedPapers = (uid: string): DocumentEntries =>
  Object.fromEntries(
    papersOf(uid).map(([key, days, rest]) => [
      key,
      {
        hasFile: true,
        date: dateInDays(-11),
        expiryDate: days === null ? null : dateInDays(days),
        status: 'uploaded',
        verificationStatus: 'verified',
        source: 'user',
        ...(AUTO_EXPIRY[key] && { autoExpiry: true }),
        type: 'application/pdf',
        name: `${key}.pdf`,
        ...rest,
      } satisfies DocumentEntry,
    ]),
  );

type Owner = { uid: string; firstName: string; lastName: string };

/** What Keldo's staff have before them, or sent back. */
export const reviewItems = ({ uid, firstName, lastName }: Owner): Document[] =>
  Object.entries(uploadedPapers(uid)).flatMap(([key, entry]) => {
    const {
      verificationStatus: status,
      expiryDate = null,
      rejectionNote = null,
      name = '',
      type = '',
    } = entry!;
    if (!status || status === 'verified') return [];
    // The cast holds as long as a CV is never given another status than verified, since entries
    // with that status have already been dropped.
    const documentKey = key as DocumentTypeId;
    const item = {
      userId: uid,
      documentKey,
      userName: `${firstName} ${lastName}`,
      userEmail: emailOf(uid),
      documentType: DOCUMENT_TITLES[documentKey],
      fileName: name,
      mimeType: type,
      status,
      expiryDate,
      rejectionNote,
      uploadedAt: daysAgo(11),
    } satisfies NewDocument<ReviewItem>;
    // uid and key form the id, so a paper has at most one item.
    return [[`user_documents/${uid}-${key}`, item]];
  });
