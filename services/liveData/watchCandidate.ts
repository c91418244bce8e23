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
  const applications = watchPages<Application>(
    'CandidateDataContext · applications',
    query(collection(db, 'applications'), where('candidateUid', '==', uid), orderBy('appliedAt', 'desc')),
    {
      show: ({ records, hasMore, isLoadingMore }) =>
        publish({
          applications: records,
          hasMoreApplications: hasMore,
          loadingMoreApplications: isLoadingMore,
        }),
      onFirstPage: () => publish({ appsError: null, loadingApps: false }),
      onFailure: ({ code }) => publish({ appsError: code || 'unknown', loadingApps: false }),
    },
  );
  publish({ loadMoreApplications: applications.loadMore });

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
    applications.close();
    closeFavorites();
    closeSupport();
    closeDirect();
  };
};
