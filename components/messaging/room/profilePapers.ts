import { tx } from '@/i18n/tx';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import type { DocumentEntries, DocumentEntry } from '@/utils/documents/documentEntry';
import { DOCUMENT_TITLES } from '@/utils/documents/documentTypes';

export type ProfilePaper = { id: string; label: string; entry: DocumentEntry };

/** Older entries hold this word in place of a link. */
const linkOf = ({ url }: DocumentEntry) => (url && url !== 'undefined' ? url : undefined);

/** Papers of one's own profile that can be shown to the other side; `withLinks`: older ones too, which have no file. */
export const profilePapers = (documents: DocumentEntries | undefined, withLinks: boolean): ProfilePaper[] =>
  Object.entries(documents ?? {}).flatMap(([id, entry]) => {
    if (!entry || !(entry.hasFile || (withLinks && linkOf(entry)))) return [];
    const title = (DOCUMENT_TITLES as Record<string, string>)[id];
    return { id, entry, label: title ? tx(title) : entry.name || id };
  });

/** Null without a file or link. */
export function paperMessage(
  { id, label, entry }: ProfilePaper,
  docOwnerUid: string,
  byLabel: boolean,
): MessageContent | null {
  const name = byLabel ? label : entry.name || id;
  const type = entry.type || 'application/pdf';
  const url = linkOf(entry);
  const documentData = entry.hasFile ? { docOwnerUid, docId: id, name, type } : url && { url, name, type };
  return documentData ? { text: `Profil Belgesi: ${name}`, type: 'document', documentData } : null;
}
