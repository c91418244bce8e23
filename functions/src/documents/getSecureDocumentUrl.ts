import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentChange } from '@/services/storedDocument';
import { type DocumentEntry, type DocumentKey, hasStoredFile } from '@/utils/documents/documentEntry';
import { DOCUMENT_IDS, DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import { readChat } from '../messaging/chat';
import { linkToFile } from '../services/linkToFile';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, isPathSegment } from '../shared/input';
import { mayOpenForCompany, type StoredDocument, wasSentInChat } from './mayOpenDocument';
import { paperFile } from './paperFile';

const KEYS: readonly DocumentKey[] = [...DOCUMENT_IDS, 'cv', 'stcw_cert'];

const TITLES: { [key in DocumentKey]?: string } = { ...DOCUMENT_TITLES, cv: 'CV' };

function readRequest(data: unknown) {
  const { uid, docId, messageId, ...chat } = (data ?? {}) as Record<string, unknown>;
  const key = KEYS.find((known) => known === docId);
  if (!key || !isPathSegment(uid)) throw invalid('Belge bulunamadı.');
  const document: StoredDocument = { ownerUid: uid, key };
  if (!messageId) return { document };
  if (!isPathSegment(messageId)) throw invalid('Mesaj bulunamadı.');
  return { document, message: { ...readChat(chat), messageId } };
}

/**
 * A paper was approved as it was then: with another file behind it, it has to be sent again. What the registry vouches
 * for stays, whatever file lies with it, and nobody reviews a CV.
 */
async function takeBackOldMark({ ownerUid, key }: StoredDocument, entry: DocumentEntry) {
  if (key === 'cv' || entry.verificationStatus !== 'verified' || entry.source === 'gemiadami') return;
  const [{ metadata }] = await paperFile(ownerUid, key).getMetadata();
  if (metadata?.state !== 'new') return;
  await db.doc(`users/${ownerUid}`).update({
    [`documents.${key}.verificationStatus`]: 'revision',
    [`documents.${key}.rejectionNote`]: 'Dosya onaydan sonra değişti. Belgeyi yeniden gönderin.',
  } satisfies DocumentChange<AccountDocument>);
}

/** A link to a seafarer's stored paper that ends after minutes, for those who may see it. */
export const getSecureDocumentUrl = callable(readRequest, async ({ document, message }, caller) => {
  const { ownerUid, key } = document;
  const owner: AccountDocument = (await db.doc(`users/${ownerUid}`).get()).data() ?? {};
  const isAllowed =
    ownerUid === caller.uid ||
    (message
      ? await wasSentInChat(document, owner, message, caller)
      : await mayOpenForCompany(document, owner, caller));
  if (!isAllowed) throw new HttpsError('permission-denied', 'Bu belgeyi açma yetkiniz yok.');
  const entry = owner.documents?.[key];
  const url =
    hasStoredFile(entry) && (await linkToFile(`documents/${ownerUid}/${key}`, { name: TITLES[key] }));
  if (!url) return {};
  await takeBackOldMark(document, entry!);
  return { url };
});
