import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { asName } from '@/utils/text/asName';
import { storedAndShown } from '@/utils/text/storedAndShown';
import type { DirectChat } from '../directChat';
import type { SupportChat } from '../supportChat';
import { type InboxEntry, newestFirst } from './inboxEntry';
import { isBegun } from './isBegun';
import { supportEntry } from './supportEntry';

export type CompanyInbox = {
  applications: readonly Application[];
  supportChat: SupportChat | null | undefined;
  directChats: readonly DirectChat[];
};
type Person = { name?: string; photoURL?: string | null };

/** A company's conversations; `personOf` tells what an applicant's account says. */
export function companyEntries(
  me: string,
  { applications, supportChat, directChats }: CompanyInbox,
  personOf: (uid: string) => Person | undefined,
): InboxEntry[] {
  const chats = applications.filter(isBegun).map((application): InboxEntry => {
    const { id, candidateUid = '', candidateName, jobTitle = '', mutedBy } = application;
    const person = personOf(candidateUid);
    return {
      ...{ id, kind: 'application', otherUid: candidateUid, photoURL: person?.photoURL },
      name: asName(person?.name) || asName(candidateName) || tx('Aday'),
      ...{ title: tx(jobTitle) || tx('Direkt İletişim'), words: storedAndShown(jobTitle) },
      ...{ lastMessage: application.lastMessage, lastMessageTime: application.lastMessageTime },
      ...{ unread: Boolean(application.unreadCompany), isArchived: application.archived === true },
      isMuted: Boolean(mutedBy?.[me]),
    };
  });
  const people = directChats.filter(isBegun).map((chat): InboxEntry => {
    const otherUid = chat.participants?.find((uid) => uid !== me) ?? '';
    const { name, photoURL } = chat.participantInfo?.[otherUid] ?? {};
    const title = tx('Direkt Mesaj');
    return {
      ...{
        id: chat.id,
        kind: 'direct',
        otherUid,
        name: asName(name) || tx('Kullanıcı'),
        photoURL,
        title,
        words: title,
      },
      ...{ lastMessage: chat.lastMessage, lastMessageTime: chat.lastMessageTime },
      ...{ unread: Boolean(chat.unread?.[me]), isArchived: chat.archived === true },
      isMuted: Boolean(chat.mutedBy?.[me]),
    };
  });
  const support = supportEntry(me, supportChat, tx('Yönetici Mesajı'), tx('Keldo Resmî Destek'));
  return newestFirst([...chats, ...support, ...people]);
}
