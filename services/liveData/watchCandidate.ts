import { collection, doc, onSnapshot, orderBy, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { watchUnreadDirectChats } from '@/services/messaging/directChats';
import { meterQuery } from '@/services/meters/readMeter';
import type { CandidateFeed } from './candidateData';
import type { Watch } from './useLive';
import { watchPages } from './watchPages';

const ignore = () => {};

export const watchCandidate: Watch<CandidateFeed> = (uid, publish) => {
  const closeApplications = watchPages<Application>(
    'CandidateDataContext · applications',
    query(collection(db, 'applications'), where('candidateUid', '==', uid), orderBy('appliedAt', 'desc')),
    ({ items = [], more }, status) =>
      publish({
        applications: items,
        hasMoreApplications: more !== undefined,
        loadingMoreApplications: more?.status === 'loading',
        loadMoreApplications: more?.load ?? ignore,
        ...(status && { appsError: null, loadingApps: status === 'loading' && items.length === 0 }),
      }),
    ({ code }) => publish({ appsError: code || 'unknown', loadingApps: false }),
  );

  const closeFavorites = onSnapshot(
    collection(db, 'users', uid, 'favorites'),
    ({ docs }) => {
      meterQuery('CandidateDataContext · favorites', docs, 'listen');
      publish({ savedJobIds: docs.map(({ id }) => id), loadingSavedJobs: false });
    },
    () => publish({ loadingSavedJobs: false }),
  );
  const closeSupport = onSnapshot(
    doc(db, 'support_chats', uid),
    (chat) => {
      meterQuery('CandidateDataContext · support_chat', [chat], 'listen');
      publish({ supportChat: chat.data() ?? null });
    },
    ignore,
  );
  const closeDirect = watchUnreadDirectChats(uid, (unreadDirectChats) => publish({ unreadDirectChats }));

  return () => {
    closeApplications();
    closeFavorites();
    closeSupport();
    closeDirect();
  };
};
