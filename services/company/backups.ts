import { type DocumentSnapshot, doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { LiveSource } from '@/services/backend/useLive';
import type { DocumentChange } from '@/services/storedDocument';
import type { CompanysOwn } from './companysOwn';

const ownOf = (companyUid: string) => doc(db, 'companies', companyUid);
const listIn = (stored: DocumentSnapshot): string[] | undefined => stored.get('favoriteCandidates');

/** Live; undefined as long as the list of an older company stands in its account alone. */
export const backupsSource: LiveSource<{ backups?: readonly string[] }> = {
  start: () => ({}),
  load: async () => (companyUid, publish, fail) =>
    onSnapshot(ownOf(companyUid), (own) => publish({ backups: listIn(own) }, 'ready'), fail),
};

/** One list for the whole company. Only this one is added or taken away: colleagues change the list too. */
export const keepAsBackup = (companyUid: string, candidateUid: string, isKept: boolean) =>
  inOneStep(async (transaction) => {
    const own = await transaction.get(ownOf(companyUid));
    const kept = listIn(own) ?? listIn(await transaction.get(doc(db, 'users', companyUid))) ?? [];
    const others = kept.filter((uid) => uid !== candidateUid);
    const change = {
      favoriteCandidates: isKept ? [...others, candidateUid] : others,
    } satisfies DocumentChange<CompanysOwn>;
    transaction.set(own.ref, change, { merge: true });
  });
