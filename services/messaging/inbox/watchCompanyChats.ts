import { collection, limit, orderBy, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchChats } from './watchChats';

/** Badges say "99+" then. */
const MOST_UNREAD = 100;

const chatsOf = (companyUid: string) =>
  query(collection(db, 'applications'), where('companyUid', '==', companyUid));

/** The applications in whose chat a company has something to read. */
export const unreadChatsOf = (companyUid: string) =>
  query(chatsOf(companyUid), where('unreadCompany', '==', true), limit(MOST_UNREAD));

export const watchCompanyChats: Watch<LiveItems<Application>> = (companyUid, ...answers) =>
  watchChats(
    {
      label: 'Şirket sohbetleri',
      collection: 'applications',
      chats: query(chatsOf(companyUid), orderBy('lastMessageTime', 'desc')),
      unread: unreadChatsOf(companyUid),
    },
    ...answers,
  );
