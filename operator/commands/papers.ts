import type { CollectionReference, Timestamp } from 'firebase-admin/firestore';
import type { ReviewItem } from '@/services/documents/reviewItem';
import type { DocumentChange } from '@/services/storedDocument';
import { isCalendarDay } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { DOCUMENT_IDS, DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import { type Command, oneOf, UsageError } from '../command';
import type { AdminServices } from '../connect';
import { findAccount, nameOf } from '../findAccount';

const waitingItems = ({ db }: AdminServices) =>
  (db.collection('user_documents') as CollectionReference<ReviewItem>).where('status', '==', 'pending');
const sentAt = ({ uploadedAt }: Partial<ReviewItem>) => (uploadedAt as Timestamp | null)?.toMillis() ?? 0;

export const papers: Command = {
  does: "lists the seafarers' papers that wait for a check, the oldest first, with the stored file",
  takes: [],
  example: '',
  async run(_, services) {
    const items = (await waitingItems(services).get()).docs.map((item) => item.data());
    const lines = items
      .sort((a, b) => sentAt(a) - sentAt(b))
      .map(({ userId, documentKey, userName, userEmail, documentType, expiryDate, documentNumber }) => {
        const number = documentNumber ? ` · no. ${documentNumber}` : '';
        return `${userEmail || userId} ${documentKey} · ${userName}, ${documentType} · until ${expiryDate ?? '–'}${number} · documents/${userId}/${documentKey}`;
      });
    return lines.join('\n') || 'No paper is waiting.';
  },
};

export const copyPaper: Command = {
  does: "copies a paper's file into this folder, to look at it and delete it again",
  takes: ['account', 'paper'],
  example: 'adakiyi@keldo.example visa_usa',
  async run([who, paper], services) {
    const typeId = oneOf(paper!, DOCUMENT_IDS, 'paper');
    const { uid } = await findAccount(services, who!);
    const file = (await services.files()).file(`documents/${uid}/${typeId}`);
    const [isStored] = await file.exists();
    if (!isStored) throw new UsageError(`${who} has stored no file for ${typeId}.`);
    const [{ contentType = '' }] = await file.getMetadata();
    const destination = `${uid}-${typeId}.${contentType.split('/')[1]}`;
    await file.download({ destination });
    return `The file is ${destination}`;
  },
};

type Verdict = Pick<DocumentEntry, 'expiryDate' | 'issueDate'> & {
  status: 'approved' | 'rejected' | 'revision';
  rejectionNote: string | null;
};

/** The approval holds for this file: one that its owner puts in its place is new again. */
async function endNews(services: AdminServices, path: string) {
  const file = (await services.files()).file(path);
  const [isStored] = await file.exists();
  if (isStored) await file.setMetadata({ metadata: { state: null } });
}

/** Writes the verdict into the item and into the wallet's entry. */
async function judge(services: AdminServices, who: string, paper: string, verdict: Verdict) {
  const typeId = oneOf(paper, DOCUMENT_IDS, 'paper');
  const { uid, ref, data } = await findAccount(services, who);
  const title = `${nameOf(data)}: ${DOCUMENT_TITLES[typeId]}`;
  await services.db.runTransaction(async (transaction) => {
    const ofPaper = waitingItems(services).where('userId', '==', uid).where('documentKey', '==', typeId);
    const items = await transaction.get(ofPaper);
    const entry = (await transaction.get(ref)).data()?.documents?.[typeId];
    if (items.empty || !entry) throw new UsageError(`${title} is not waiting.`);
    const { status, ...rest } = verdict;
    for (const item of items.docs) transaction.update(item.ref, verdict satisfies DocumentChange<ReviewItem>);
    if (entry.source === 'gemiadami') return; // the state has vouched for it meanwhile
    const verificationStatus = status === 'approved' ? 'verified' : status;
    transaction.update(ref, `documents.${typeId}`, { ...entry, ...rest, verificationStatus });
  });
  if (verdict.status === 'approved') await endNews(services, `documents/${uid}/${typeId}`);
  return title;
}

function readDate(text: string): string {
  if (!isCalendarDay(text)) throw new UsageError(`Write dates as 31.12.2027, not "${text}".`);
  return text;
}

export const approvePaper: Command = {
  does: 'approves a paper; dates that were typed wrong are given anew: last day, then day of issue',
  takes: ['account', 'paper'],
  andMore: 'date',
  example: 'adakiyi@keldo.example visa_usa 05.06.2030',
  async run([who, paper, ...dates], services) {
    const [expiryDate, issueDate, ...tooMany] = dates.map(readDate);
    if (tooMany.length) throw new UsageError('Give at most two dates: last day and day of issue.');
    const title = await judge(services, who!, paper!, {
      status: 'approved',
      rejectionNote: null,
      ...(expiryDate && { expiryDate }),
      ...(issueDate && { issueDate }),
    });
    return `${title} is approved.`;
  },
};

export const rejectPaper: Command = {
  does: 'rejects a paper with a reason that its owner reads',
  takes: ['account', 'paper', 'reason'],
  example: 'adakiyi@keldo.example visa_usa "Bu belge size ait değil."',
  run: async ([who, paper, rejectionNote], services) =>
    `${await judge(services, who!, paper!, { status: 'rejected', rejectionNote: rejectionNote! })} is rejected.`,
};

export const returnPaper: Command = {
  does: 'asks for a paper once more, with a reason that its owner reads',
  takes: ['account', 'paper', 'reason'],
  example: 'adakiyi@keldo.example visa_usa "Vize sayfası okunmuyor."',
  run: async ([who, paper, rejectionNote], services) =>
    `${await judge(services, who!, paper!, { status: 'revision', rejectionNote: rejectionNote! })} has to be sent again.`,
};
