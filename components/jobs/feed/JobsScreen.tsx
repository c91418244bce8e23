import { Bookmark, Briefcase, FileText } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { TourHighlight } from '@/components/core/tour/TourHighlight';
import { useTourTarget } from '@/components/core/tour/useTour';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { PageHeader } from '@/components/ui/PageHeader';
import { SkyWash } from '@/components/ui/SkyWash';
import { type TabItem, Tabs } from '@/components/ui/Tabs';
import { useFocusEffect, useHead, useParams, useRouter, useWish } from '@/router';
import { JobFeed } from '@/services/jobs/JobFeed';
import { stampJobsVisit } from '@/services/jobs/lastJobsVisit';
import type { AppliedPaneProps } from './AppliedPane';
import { FeedPane } from './FeedPane';
import { JOBS_HEAD } from './jobsHead';
import type { SavedPaneProps } from './SavedPane';

const AppliedPane = onDemand<AppliedPaneProps>(
  async () => ({ default: (await import('./AppliedPane')).AppliedPane }),
  <LoadFailed title="Başvurular yüklenemedi." />,
);

const SavedPane = onDemand<SavedPaneProps>(
  async () => ({ default: (await import('./SavedPane')).SavedPane }),
  <LoadFailed title="İlanlar yüklenemedi." />,
);

const TABS = ['jobs', 'favorites', 'applications'] as const;
type Tab = (typeof TABS)[number];

/** The first posts come without it; further ones, searches and saved posts do not. */
const DOCUMENT_CLIENT = { preload: async () => void (await import('@/services/jobs/fetchJobs')) };

/** The job market: all posts, the saved ones, and the seafarer's own applications. */
export function JobsScreen() {
  useHead(JOBS_HEAD);
  useVisitStamp();
  usePreload(DOCUMENT_CLIENT);
  const router = useRouter();
  const user = useAuthUser();
  const { userData } = useAuthData();
  const { items: savedJobIds } = useSavedJobIds();
  const [feed] = useState(() => new JobFeed());
  const [tab, setTab] = useTab();
  // The feed loads whatever tab comes first: the two others show its posts too.
  const [visited, setVisited] = useState<readonly Tab[]>(['jobs']);
  if (!visited.includes(tab)) setVisited([...visited, tab]);
  const { ref: applicationsTab } = useTourTarget<HTMLDivElement>('jobs.applications');

  const open = (next: Tab) => (next === 'jobs' || userData ? setTab(next) : router.push('/login'));
  const showFeed = () => setTab('jobs');
  const items: readonly TabItem<Tab>[] = [
    { value: 'jobs', label: 'İş İlanları', icon: Briefcase },
    { value: 'favorites', label: 'Favorilerim', icon: Bookmark, count: savedJobIds.length },
    {
      value: 'applications',
      label: 'Başvurularım',
      icon: FileText,
      around: (button) => (
        <div ref={applicationsTab} className="shrink-0">
          <TourHighlight id="jobs.applications" radius={10} style={{ margin: -2 }}>
            {button}
          </TourHighlight>
        </div>
      ),
    },
  ];
  // Nothing personal is "empty" before it is known whose it is.
  const panes: Record<Tab, ReactNode> = {
    jobs: <FeedPane feed={feed} />,
    favorites: user && <SavedPane feed={feed} onShowFeed={showFeed} />,
    applications: user && <AppliedPane feed={feed} onShowFeed={showFeed} />,
  };

  return (
    <main lang="tr" className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
      <SkyWash />
      <div className="relative z-1 shrink-0">
        <HeadGround />
        {/* The lists beneath scroll by themselves: without the room of their scroll bar the head would stand beside them. */}
        <div className="relative overflow-hidden scroll-gutter">
          {/* In low windows the name of the page gives its room to the posts. */}
          <div className="mx-auto max-w-[1280px] px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] footless:pt-0 lg:px-8 lg:pb-1 footless:[&_h1]:sr-only">
            <PageHeader
              title="İş Fırsatları"
              tabs={<Tabs label="İş Fırsatları" items={items} value={tab} onChange={open} />}
            />
          </div>
        </div>
      </div>
      {TABS.map((name) => (
        <div key={name} role="tabpanel" hidden={name !== tab} className="relative min-h-0 flex-1">
          {visited.includes(name) && panes[name]}
        </div>
      ))}
      <PageFeedbackWidget uid={user?.uid} page="seafarer-jobs" />
    </main>
  );
}

/** Lets the lists fade out beneath the head. A mask on themselves would be worked out anew at every step of scrolling. */
const HeadGround = () => (
  <div
    aria-hidden
    className="pointer-events-none absolute inset-x-0 top-0 -bottom-4 overflow-hidden bg-canvas [mask-image:linear-gradient(#000_calc(100%-16px),transparent)] max-lg:hidden"
  >
    <div className="sky-wash h-65" />
  </div>
);

const tabNamed = (asked: string | undefined) => TABS.find((name) => name === asked);

/** The address may ask for a tab. */
function useTab() {
  const { tab: asked } = useParams<{ tab: string }>();
  const [tab, setTab] = useState<Tab>(tabNamed(asked) ?? 'jobs');
  useWish(['tab'], (wish) => setTab((last) => tabNamed(wish.tab) ?? last));
  const { userData, loading } = useAuthData();
  const isGuest = !userData && !loading;
  return [isGuest ? 'jobs' : tab, setTab] as const;
}

function useVisitStamp() {
  const { clearJobsBadge } = useTabBadges();
  useFocusEffect(() => {
    clearJobsBadge();
    stampJobsVisit();
  }, [clearJobsBadge]);
}
