import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { DOCUMENT_UNLOCK_STATUSES } from '@/utils/applications/statusFacts';
import type { DocumentKey } from '@/utils/documents/documentEntry';
import { type Chat, isPartyOf } from '../messaging/chat';
import { db, tree } from '../shared/backend';
import type { Caller } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { documentsOf } from '../shared/documentsOf';

export interface StoredDocument {
  ownerUid: string;
  key: DocumentKey;
}

/**
 * Of an applicant a company opens the CV, and the rest once they have agreed to talk. Its crew list opens only accounts
 * that it has made itself: anybody's phone number or address can be typed into it.
 */
export async function mayOpenForCompany(
  { ownerUid, key }: StoredDocument,
  owner: AccountDocument,
  caller: Caller,
): Promise<boolean> {
  const { companyUid } = await companyOf(caller, 'crew', 'jobs');
  const ofCompany = (collection: string) => db.collection(collection).where('companyUid', '==', companyUid);
  if (owner.createdByCompany === companyUid) {
    const crew = await ofCompany('crew').where('userUid', '==', ownerUid).limit(1).get();
    if (!crew.empty) return true;
  }
  const sent = await documentsOf<Application>(
    ofCompany('applications').where('candidateUid', '==', ownerUid),
  );
  const unlocks = ({ status = 'pending' }: Application) =>
    key === 'cv' || DOCUMENT_UNLOCK_STATUSES.includes(status);
  return sent.some((application) => isTakenUp(application) && unlocks(application));
}

/** Whoever is in a chat opens what the owner sent there, and only that: anybody can name a stranger's passport. */
export async function wasSentInChat(
  { ownerUid, key }: StoredDocument,
  owner: AccountDocument,
  chat: Chat & { messageId: string },
  caller: Caller,
): Promise<boolean> {
  if (!(await isPartyOf(chat, caller))) return false;
  const message = (await tree().ref(`chats/${chat.kind}/${chat.id}/messages/${chat.messageId}`).get()).val();
  if (!message?.senderId || message.deletedForEveryone) return false;
  // What staff send stands under the company's id.
  const isFromOwner = [ownerUid, owner.companyUid].includes(message.senderId);
  const { docOwnerUid, docId } = message.documentData ?? {};
  return isFromOwner && docOwnerUid === ownerUid && docId === key;
}
