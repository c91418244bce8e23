import { collection, doc, onSnapshot, orderBy, type Query, query, where } from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import { firstPageOf, watchPages } from '@/services/backend/watchPages';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import { watchUnreadDirectChats } from '@/services/messaging/directChats';
import { isBegun } from '@/services/messaging/inbox/isBegun';
import { unreadChatsOf } from '@/services/messaging/inbox/watchCompanyChats';
import { meterQuery } from '@/services/meters/readMeter';
import type { Ship } from '@/services/ships/ship';
import { CREW_SHAPE } from '@/utils/crew/crewShape';
import { readTime } from '@/utils/dates/readTime';
import type { LoadStatus } from '@/utils/loading';
import { RANKS } from '@/utils/ranks/ranks';
import { waitAtMost } from '@/utils/waitAtMost';
import type { CompanyUnread } from './companyData';

const ofCompany = (name: string, companyUid: string) =>
  query(collection(db, name), where('companyUid', '==', companyUid));
const postsOf = (companyUid: string) => query(ofCompany('jobs', companyUid), orderBy('createdAt', 'desc'));

const PATIENCE = 3000;

/** Kept once a list is the server's: before that it may be what the device remembers. Free while it is watched. */
const renewed = (list: Query) =>
  new Promise<void>((resolve) => {
    const close = onSnapshot(
      list,
      { includeMetadataChanges: true },
      ({ metadata }) => {
        if (metadata.fromCache) return;
        close();
        resolve();
      },
      () => resolve(),
    );
  });

/** Kept once ships, crew and posts are the server's, or when that takes too long. */
export async function companyRenewed(companyUid: string): Promise<void> {
  if (!isConnected()) return;
  const lists = [
    ofCompany('ships', companyUid),
    ofCompany('crew', companyUid),
    firstPageOf(postsOf(companyUid)),
  ];
  await waitAtMost(Promise.all(lists.map(renewed)), PATIENCE);
}

const { compare } = new Intl.Collator('tr');
const byName = (one: { name?: string }, other: { name?: string }) =>
  compare(one.name ?? '', other.name ?? '');

const PLACES = new Map<string, number>(RANKS.map((rank, place) => [rank, place]));
const placeOf = ({ rank = '' }: CrewMember) => PLACES.get(rank) ?? RANKS.length;

export const watchShips: Watch<LiveItems<Ship>> = (companyUid, publish, fail) =>
  watchList('Company · ships', ofCompany('ships', companyUid), publish, fail, byName);

export const watchCrew: Watch<LiveItems<CrewMember>> = (companyUid, publish, fail) =>
  watchList(
    'Company · crew',
    ofCompany('crew', companyUid).withConverter(CREW_SHAPE),
    publish,
    fail,
    (one, other) => placeOf(one) - placeOf(other) || byName(one, other),
  );

/** A company with more posts than a page needs its published ones all the same: figures and proposals hang on them. */
export const watchJobs: Watch<LiveItems<JobPost>> = (companyUid, publish, fail) => {
  let pages: LiveItems<JobPost> = { items: [] };
  let status: LoadStatus = 'loading';
  let published: readonly JobPost[] | undefined;
  let closePublished: (() => void) | undefined;

  const tell = () => {
    const listed = new Set(pages.items.map(({ id }) => id));
    const older = published?.filter(({ id }) => !listed.has(id)) ?? [];
    publish({ ...pages, items: [...pages.items, ...older] }, pages.more && !published ? 'loading' : status);
  };
  const watchPublished = () =>
    watchList<JobPost>(
      'Company · published posts',
      query(ofCompany('jobs', companyUid), where('status', '==', 'active')),
      ({ items = [] }, answered) => {
        if (answered !== 'ready') return;
        published = items;
        tell();
      },
      fail,
      (one, other) => (readTime(other.createdAt) ?? 0) - (readTime(one.createdAt) ?? 0),
    );
  const closePages = watchPages<JobPost>(
    'Company · posts',
    postsOf(companyUid),
    ({ items = [], more }, answered = status) => {
      pages = { items, more };
      status = answered;
      if (more) closePublished ??= watchPublished();
      tell();
    },
    fail,
  );
  return () => {
    closePages();
    closePublished?.();
  };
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
      unreadChatsOf(companyUid),
      ({ docs }) => {
        meterQuery('CompanyDataContext · okunmamis basvurular', docs, 'listen');
        tell({ applications: docs.filter((one) => isBegun({ ...one.data(), id: one.id })).length });
      },
      () => tell({ applications: 0 }),
    ),
    onSnapshot(
      doc(db, 'support_chats', companyUid),
      (chat) => {
        meterQuery('CompanyDataContext · support_chat', [chat], 'listen');
        tell({ support: chat.get('unreadUser') ? 1 : 0 });
      },
      () => tell({ support: 0 }),
    ),
    watchUnreadDirectChats(companyUid, (direct) => tell({ direct })),
  ];
  return () => {
    for (const stop of stops) stop();
  };
};
