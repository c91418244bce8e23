import type { Application } from '@/services/applications/application';
import type { Friend } from '@/services/friends/friend';
import { asName } from '@/utils/text/asName';
import { type DirectChat, directChatId } from '../directChat';
import type { SupportChat } from '../supportChat';
import { type InboxEntry, newestFirst } from './inboxEntry';
import { isBegun } from './isBegun';
import { supportEntry } from './supportEntry';

export type SeafarerInbox = {
  applications: readonly (Application & { companyLogoURL?: string | null })[];
  supportChat: SupportChat | null | undefined;
  directChats: readonly DirectChat[];
  friends: readonly Friend[];
};

/** A seafarer's conversations, and the friends with whom there is none yet. */
export function seafarerEntries(
  me: string,
  { applications, supportChat, directChats, friends }: SeafarerInbox,
  logoOf: (companyUid: string) => string | null | undefined,
): InboxEntry[] {
  const chats = applications.filter(isBegun).map((application): InboxEntry => {
    const { id, companyUid = '', companyName, companyLogoURL, jobTitle } = application;
    return {
      ...{ id, kind: 'application', otherUid: companyUid, name: asName(companyName) || 'Şirket' },
      photoURL: companyLogoURL || logoOf(companyUid) || null,
      ...{ title: jobTitle || 'İlan', words: jobTitle ?? '' },
      ...{ lastMessage: application.lastMessage, lastMessageTime: application.lastMessageTime },
      ...{
        unread: Boolean(application.unreadCandidate),
        isArchived: Boolean(application.deletedByCandidate),
      },
    };
  });
  const people = directChats.filter(isBegun).map((chat): InboxEntry => {
    const otherUid = chat.participants?.find((uid) => uid !== me) ?? '';
    const { name, photoURL } = chat.participantInfo?.[otherUid] ?? {};
    const lastMessage = chat.lastMessage || 'Mesaj';
    return {
      ...{ id: chat.id, kind: 'direct', otherUid, name: asName(name) || 'Arkadaş', photoURL },
      ...{ title: 'Direkt Mesaj', words: lastMessage, lastMessage, lastMessageTime: chat.lastMessageTime },
      ...{ unread: Boolean(chat.unread?.[me]), isArchived: false },
    };
  });
  const known = new Set(people.map(({ otherUid }) => otherUid));
  const others = friends
    .filter(({ uid }) => !known.has(uid))
    .map(({ uid, name, photoURL, rank }): InboxEntry => {
      const title = rank || 'Sohbet başlat';
      return {
        ...{ id: directChatId(me, uid), kind: 'direct', otherUid: uid, name, photoURL },
        ...{ title, words: title, unread: false, isArchived: false },
      };
    });
  return newestFirst([...chats, ...supportEntry(me, supportChat, 'Yönetici Mesajı'), ...people, ...others]);
}
