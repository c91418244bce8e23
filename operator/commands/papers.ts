/*
 * Takes a seafarer's paper from waiting to a verdict: `papers` lists it, `copyPaper` fetches the
 * file, and three commands pass their verdict through `judge`. The state is spread over the review
 * item, the entry in the account's documents, the stored file and the crew lists, and `judge`
 * keeps these in step. `copyPaper` notes on the item which file was looked at, and an approval is
 * compared with that note.
 */
import { type CollectionReference, FieldValue, type Timestamp } from 'firebase-admin/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CrewMember } from '@/services/crew/crewMember';
import type { ReviewItem } from '@/services/documents/reviewItem';
import type { DocumentChange } from '@/services/storedDocument';
import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';
import { isCalendarDay } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import {
  DOC_TO_CREW_FIELD,
  DOCUMENT_IDS,
  DOCUMENT_TITLES,
  type DocumentTypeId,
} from '@/utils/documents/documentTypes';
import { accountInShape } from '@/utils/profile/accountInShape';
import { type Command, listed, oneOf, UsageError } from '../command';
import type { AdminServices } from '../connect';
import { copyFile, type File } from '../copyFile';
import { addressOf, findAccount, nameOf } from '../findAccount';

/**
 * The list and the verdict share this condition: once judged, an item is no longer found, so a
 * second verdict is refused.
 */
const waitingItems = ({ db }: AdminServices) =>
  (db.collection('user_documents') as CollectionReference<ReviewItem>).where('status', '==', 'pending');
/**
 * May find several items for one paper. The callers update all of them.
 */
const waitingItemsOf = (services: AdminServices, uid: string, typeId: DocumentTypeId) =>
  waitingItems(services).where('userId', '==', uid).where('documentKey', '==', typeId);
/**
 * Without a time a paper counts as 0 and so stands first in the list.
 */
const sentAt = ({ uploadedAt }: Partial<ReviewItem>) => (uploadedAt as Timestamp | null)?.toMillis() ?? 0;

export const papers: Command = {
  does: "lists the seafarers' papers that wait for a check, the oldest first, with the stored file",
  takes: [],
  example: '',
  async run(_, services) {
    const items = (await waitingItems(services).get()).docs.map((item) => item.data());
    const accounts = services.db.collection('users') as CollectionReference<AccountDocument>;
    // Sorted before the lookups start; `Promise.all` keeps that order however long each one takes.
    const lines = items
      .sort((a, b) => sentAt(a) - sentAt(b))
      .map(async ({ userId, documentKey, expiryDate, documentNumber }) => {
        // Whose it is says the account: what came along with the paper is its sender's word.
        const owner = (await accounts.doc(userId).get()).data() ?? {};
        const number = documentNumber ? ` · no. ${documentNumber}` : '';
        // The line begins with the address and the paper's key, the two arguments that the other
        // commands take.
        return `${await addressOf(services, userId)} ${documentKey} · ${nameOf(owner)}, ${DOCUMENT_TITLES[documentKey]} · until ${expiryDate ?? '–'}${number} · documents/${userId}/${documentKey}`;
      });
    return listed(await Promise.all(lines), 'No paper is waiting.');
  },
};

export const copyPaper: Command = {
  does: "copies a paper's file into this folder, to look at it and delete it again",
  takes: ['account', 'paper'],
  example: 'adakiyi@keldo.example visa_usa',
  async run([who, paper], services) {
    // Only a known key gets into the path of the file.
    const typeId = oneOf(paper!, DOCUMENT_IDS, 'paper');
    const { uid } = await findAccount(services, who!);
    const file = (await services.files()).file(`documents/${uid}/${typeId}`);
    const [isStored] = await file.exists();
    if (!isStored) throw new UsageError(`${who} has stored no file for ${typeId}.`);
    const { destination, generation } = await copyFile(file, `${uid}-${typeId}`);
    // The storage gives an object a new generation whenever its content is replaced, so this
    // number tells which file was copied. It is noted after the copy has succeeded.
    const seen = { seenFile: generation } satisfies DocumentChange<ReviewItem>;
    const items = await waitingItemsOf(services, uid, typeId).get();
    await Promise.all(items.docs.map(({ ref }) => ref.update(seen)));
    return `The file is ${destination}`;
  },
};

/**
 * Dates are there only if the operator gave new ones; the stored ones stay otherwise.
 */
type Verdict = Pick<DocumentEntry, 'expiryDate' | 'issueDate'> & {
  status: 'approved' | 'rejected' | 'revision';
  rejectionNote: string | null;
};

/**
 * The approval holds for the file that was looked at: one that its owner has put in its place meanwhile is refused, and one
 * that comes later is new again.
 */
async function endNews(file: File, seen: string | undefined, title: string) {
  const [isStored] = await file.exists();
  const generation = isStored ? String((await file.getMetadata())[0].generation) : undefined;
  // Seen 17 and stored 18 is refused, and so is a file deleted since. If nobody has copied the
  // file, there is nothing to compare and the approval goes on.
  if (seen && seen !== generation)
    throw new UsageError(`${title} has another file since you looked at it. Copy it again.`);
  // The condition covers the moment between reading the generation and writing: if the file is
  // replaced just then, the call fails. Null removes the `state` entry.
  if (generation) await file.setMetadata({ metadata: { state: null } }, { ifGenerationMatch: generation });
}

/** Writes the verdict into the item and into the wallet's entry, and an approved date into the crew lists that follow it. */
async function judge(services: AdminServices, who: string, paper: string, verdict: Verdict) {
  const typeId = oneOf(paper, DOCUMENT_IDS, 'paper');
  const { uid, ref, data } = await findAccount(services, who);
  const title = `${nameOf(data)}: ${DOCUMENT_TITLES[typeId]}`;
  const file = (await services.files()).file(`documents/${uid}/${typeId}`);
  const isApproved = verdict.status === 'approved';
  await services.db.runTransaction(async (transaction) => {
    // A Firestore transaction wants its reads before its writes, so the crew entries are read here
    // even if the verdict turns out not to need them.
    const [items, account, crew] = await Promise.all([
      transaction.get(waitingItemsOf(services, uid, typeId)),
      transaction.get(ref),
      transaction.get(services.db.collection('crew').where('userUid', '==', uid)),
    ]);
    const { documents, gemiadamiData } = account.data() ?? {};
    const entry = documents?.[typeId];
    // Both are needed: the item shows that a check is due, the entry is what the verdict is
    // written into.
    if (items.empty || !entry) throw new UsageError(`${title} is not waiting.`);
    // Comes before the writes, so a refusal leaves the database as it was. A repeated transaction
    // runs it again, which works because new metadata does not change the generation.
    if (isApproved) await endNews(file, items.docs.map((item) => item.data().seenFile).find(Boolean), title);
    // The item takes the verdict as it is, while the entry has its own field and word for the
    // status: `approved` becomes `verified` there.
    const { status, ...rest } = verdict;
    for (const item of items.docs) transaction.update(item.ref, verdict satisfies DocumentChange<ReviewItem>);
    if (entry.source === 'gemiadami') return; // the state has vouched for it meanwhile
    // Later parts win: a date in the verdict replaces the entry's, a date left out leaves it
    // standing.
    const judged = { ...entry, ...rest, verificationStatus: isApproved ? 'verified' : status } as const;
    // The dotted path changes this one entry, so the account's other documents are not rewritten.
    transaction.update(ref, `documents.${typeId}`, judged);
    if (!isApproved) return;
    // Not every kind of paper has a date in the crew lists; for the others only the counts below
    // change.
    const field = DOC_TO_CREW_FIELD[typeId];
    // The account was read before the verdict, so the judged entry is put in its place first.
    // Otherwise the crew lists would get the old date.
    const dates = extractDocDatesFromUserData(
      accountInShape({ gemiadamiData, documents: { ...documents, [typeId]: judged } }),
    );
    // The same seafarer can stand in several crew lists, and each entry is updated.
    for (const member of crew.docs)
      transaction.update(member.ref, {
        uploadedDocCount: FieldValue.increment(1),
        verifiedDocCount: FieldValue.increment(1),
        ...(field && dates[field] && { [field]: dates[field] }),
      } satisfies DocumentChange<CrewMember>);
  });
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
    // The order decides the meaning: `05.06.2030 01.06.2020` is valid until the first and issued
    // on the second. A single date is the last day.
    const [expiryDate, issueDate, ...tooMany] = dates.map(readDate);
    if (tooMany.length) throw new UsageError('Give at most two dates: last day and day of issue.');
    // A date that was not given is left out altogether, so the stored one survives. The null
    // clears the reason of an earlier verdict.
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
  // The text is built only after `judge` has finished, so a refused verdict never reports success.
  run: async ([who, paper, rejectionNote], services) =>
    `${await judge(services, who!, paper!, { status: 'rejected', rejectionNote: rejectionNote! })} is rejected.`,
};

export const returnPaper: Command = {
  does: 'asks for a paper once more, with a reason that its owner reads',
  takes: ['account', 'paper', 'reason'],
  example: 'adakiyi@keldo.example visa_usa "Vize sayfası okunmuyor."',
  // Takes the same way as a rejection; only the status differs, and it reaches the entry as
  // `revision`.
  run: async ([who, paper, rejectionNote], services) =>
    `${await judge(services, who!, paper!, { status: 'revision', rejectionNote: rejectionNote! })} has to be sent again.`,
};
