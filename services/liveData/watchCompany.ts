import {
  collection,
  doc,
  getCountFromServer,
  limit,
  onSnapshot,
  orderBy,
  query,
  where,
} from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import { watchUnreadDirectChats } from '@/services/messaging/directChats';
import { meterQuery } from '@/services/meters/readMeter';
import type { Ship } from '@/services/ships/ship';
import type { CompanyCrew, CompanyJobs, CompanyShips, CompanyUnread } from './companyData';
import type { Watch } from './useLive';
import { firstPageRenewed, PAGE_SIZE, watchPages } from './watchPages';

const MOST_UNREAD = 500;

const ofCompany = (name: string, companyUid: string) =>
  query(collection(db, name), where('companyUid', '==', companyUid));
const postsOf = (companyUid: string) => query(ofCompany('jobs', companyUid), orderBy('createdAt', 'desc'));

const PATIENCE = 3000;

/** Kept once ships, crew and posts are the server's, or when that takes too long. */
export async function companyRenewed(companyUid: string): Promise<void> {
  if (!isConnected()) return;
  const lists = [ofCompany('ships', companyUid), ofCompany('crew', companyUid), postsOf(companyUid)];
  const late = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  await Promise.race([late, Promise.all(lists.map(firstPageRenewed))]);
}

export const watchShips: Watch<CompanyShips> = (companyUid, publish) => {
  const pages = watchPages<Ship>('CompanyDataContext · ships', ofCompany('ships', companyUid), {
    show: ({ records, hasMore, isLoadingMore }) =>
      publish({
        ships: records,
        loadingShips: false,
        hasMoreShips: hasMore,
        loadingMoreShips: isLoadingMore,
      }),
    onFailure: () => publish({ loadingShips: false }),
  });
  publish({ loadMoreShips: pages.loadMore });
  return pages.close;
};

export const watchCrew: Watch<CompanyCrew> = (companyUid, publish) => {
  const pages = watchPages<CrewMember>('CompanyDataContext · crew', ofCompany('crew', companyUid), {
    show: ({ records, hasMore, isLoadingMore }) =>
      publish({
        crew: records,
        isCrewKnown: true,
        loadingCrew: false,
        hasMoreCrew: hasMore,
        loadingMoreCrew: isLoadingMore,
      }),
    onFailure: () => publish({ loadingCrew: false }),
  });
  publish({ loadMoreCrew: pages.loadMore });
  return pages.close;
};

export const watchJobs: Watch<CompanyJobs> = (companyUid, publish) => {
  const posts = ofCompany('jobs', companyUid);
  let latestPage = 0;
  const countJobs = async (firstPageSize: number) => {
    const mine = ++latestPage;
    if (firstPageSize < PAGE_SIZE) return publish({ totalJobsCount: firstPageSize });
    const total = await getCountFromServer(posts).then(
      (answer) => answer.data().count,
      () => PAGE_SIZE,
    );
    if (mine === latestPage) publish({ totalJobsCount: total });
  };
  const pages = watchPages<JobPost>('CompanyDataContext · jobs', postsOf(companyUid), {
    show: ({ records, hasMore, isLoadingMore }) =>
      publish({ jobs: records, hasMoreJobs: hasMore, loadingMoreJobs: isLoadingMore }),
    onFirstPage: (size) => {
      publish({ loadingCompanyData: false });
      void countJobs(size);
    },
    onFailure: () => publish({ loadingCompanyData: false }),
  });
  publish({ loadMoreJobs: pages.loadMore });
  return pages.close;
};

export const watchUnread: Watch<CompanyUnread> = (companyUid, publish) => {
  const unread = { applications: 0, direct: 0, support: 0 };
  const tell = (change: Partial<typeof unread>) => {
    const { applications, direct, support } = Object.assign(unread, change);
    publish({
      unreadCompanyAppsCount: applications,
      unreadCompanyChats: applications + direct + support,
    });
  };
  const stops = [
    onSnapshot(
      query(ofCompany('applications', companyUid), where('unreadCompany', '==', true), limit(MOST_UNREAD)),
      ({ docs }) => {
        meterQuery('CompanyDataContext · okunmamis basvurular', docs, 'listen');
        tell({ applications: docs.length });
      },
      () => {},
    ),
    onSnapshot(
      doc(db, 'support_chats', companyUid),
      (chat) => {
        meterQuery('CompanyDataContext · support_chat', [chat], 'listen');
        tell({ support: chat.get('unreadUser') ? 1 : 0 });
      },
      () => {},
    ),
    watchUnreadDirectChats(companyUid, (direct) => tell({ direct })),
  ];
  return () => {
    for (const stop of stops) stop();
  };
};
