import { collection, doc, onSnapshot, orderBy, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import { watchUnreadDirectChats } from '@/services/messaging/directChats';
import { meterQuery } from '@/services/meters/readMeter';
import type { CandidateChats } from './candidateData';

export const watchApplications: Watch<LiveItems<Application>> = (uid, ...answers) =>
  watchList(
    'CandidateDataContext · applications',
    query(collection(db, 'applications'), where('candidateUid', '==', uid), orderBy('appliedAt', 'desc')),
    ...answers,
  );

export const watchSavedJobs: Watch<LiveItems<string>> = (uid, publish, fail) =>
  watchList<{ id: string }>(
    'CandidateDataContext · favorites',
    collection(db, 'users', uid, 'favorites'),
    ({ items = [] }, status) => publish({ items: items.map(({ id }) => id) }, status),
    fail,
  );

export const watchChats: Watch<CandidateChats> = (uid, publish) => {
  const closeSupport = onSnapshot(
    doc(db, 'support_chats', uid),
    (chat) => {
      meterQuery('CandidateDataContext · support_chat', [chat], 'listen');
      publish({ supportChat: chat.data() ?? null });
    },
    () => publish({ supportChat: null }),
  );
  const closeDirect = watchUnreadDirectChats(uid, (unreadDirectChats) => publish({ unreadDirectChats }));
  return () => {
    closeSupport();
    closeDirect();
  };
};
