import { collection, getCountFromServer, limit, onSnapshot, orderBy, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import type { Ship } from '@/services/ships/ship';
import type { CompanyData } from './companyData';
import type { Watch } from './useLive';
import { PAGE_SIZE, watchPages } from './watchPages';

const MOST_UNREAD = 500;

export const watchCompany: Watch<CompanyData> = (companyUid, publish) => {
  const ofCompany = (name: string) => query(collection(db, name), where('companyUid', '==', companyUid));

  const ships = watchPages<Ship>('CompanyDataContext · ships', ofCompany('ships'), {
    show: ({ records, hasMore, isLoadingMore }) =>
      publish({ ships: records, hasMoreShips: hasMore, loadingMoreShips: isLoadingMore }),
  });
  const crew = watchPages<CrewMember>('CompanyDataContext · crew', ofCompany('crew'), {
    show: ({ records, hasMore, isLoadingMore }) =>
      publish({ crew: records, hasMoreCrew: hasMore, loadingMoreCrew: isLoadingMore }),
  });

  let latestPage = 0;
  const countJobs = async (firstPageSize: number) => {
    const mine = ++latestPage;
    if (firstPageSize < PAGE_SIZE) return publish({ totalJobsCount: firstPageSize });
    const total = await getCountFromServer(ofCompany('jobs')).then(
      (answer) => answer.data().count,
      () => PAGE_SIZE,
    );
    if (mine === latestPage) publish({ totalJobsCount: total });
  };
  const jobs = watchPages<JobPost>(
    'CompanyDataContext · jobs',
    query(ofCompany('jobs'), orderBy('createdAt', 'desc')),
    {
      show: ({ records, hasMore, isLoadingMore }) =>
        publish({ jobs: records, hasMoreJobs: hasMore, loadingMoreJobs: isLoadingMore }),
      onFirstPage: (size) => {
        publish({ loadingCompanyData: false });
        void countJobs(size);
      },
      onFailure: () => publish({ loadingCompanyData: false }),
    },
  );
  publish({ loadMoreShips: ships.loadMore, loadMoreCrew: crew.loadMore, loadMoreJobs: jobs.loadMore });

  const closeUnread = onSnapshot(
    query(ofCompany('applications'), where('unreadCompany', '==', true), limit(MOST_UNREAD)),
    ({ docs }) => {
      meterQuery('CompanyDataContext · okunmamis basvurular', docs, 'listen');
      publish({ unreadCompanyAppsCount: docs.length });
    },
    () => {},
  );

  return () => {
    for (const list of [ships, crew, jobs]) list.close();
    closeUnread();
  };
};
