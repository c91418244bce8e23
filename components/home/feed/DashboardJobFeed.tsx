/*
 * Draws the job posts of the home in two blocks, a row of recommended ones and a grid of the
 * others. useHomeJobs hands over the loaded posts, splitByRank parts them by the seafarer's rank,
 * and filterJobs narrows both parts with the same search text and filters. That text, the filters
 * and the drawer's state live in the feed, so one field and one drawer steer both blocks. Coming
 * near the end of the scroller asks useHomeJobs for a longer list.
 */
import { ChevronRight } from 'lucide-react';
import { type RefObject, useMemo, useRef, useState } from 'react';
import { useSavedJobIds } from '@/components/core/CandidateDataProvider';
import { useToggleSave } from '@/components/jobs/feed/useToggleSave';
import { JobCard } from '@/components/jobs/JobCard';
import { useOpenJob } from '@/components/jobs/useOpenJob';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { CardRow } from '@/components/ui/CardRow';
import { CardSkeleton } from '@/components/ui/CardSkeleton';
import { EmptyState } from '@/components/ui/EmptyState';
import { FilterBar } from '@/components/ui/lists/FilterBar';
import { LoadState } from '@/components/ui/lists/LoadState';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { useSettled } from '@/components/ui/lists/useSettled';
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { SectionHeader } from '@/components/ui/SectionHeader';
import type { JobPost } from '@/services/jobs/jobPost';
import { findKnownPost } from '@/services/jobs/knownPosts';
import type { DashboardFilterDrawerProps } from './DashboardFilterDrawer';
import { activeFilterCountOf, filterJobs, NO_FILTERS, splitByRank, vesselTypesOf } from './homeJobs';
import { useHomeJobs } from './useHomeJobs';

const DashboardFilterDrawer = onDemand<DashboardFilterDrawerProps>(() => import('./DashboardFilterDrawer'));

const ALL_JOBS = '/(app)/jobs';
const SETTLING = 400;
/**
 * With 9 general posts left after filtering, the grid shows 6 cards and a tile that says +3.
 */
const MOST_CARDS = 6;

export type DashboardJobFeedProps = {
  userPosition: string | undefined;
  /** The column that this feed ends: near its end more posts are loaded. */
  scroller: RefObject<HTMLElement | null>;
};

/** Posts for the seafarer's own rank, then the newest others. */
export default function DashboardJobFeed({ userPosition, scroller }: DashboardJobFeedProps) {
  const { jobs, status, reload, loadMore } = useHomeJobs(userPosition);
  const [typedText, setTypedText] = useState('');
  // The field shows typedText at once; the lists are filtered by this settled value, so they need
  // not be worked out anew at each keystroke.
  const searchQuery = useSettled(typedText, SETTLING);
  const [filters, setFilters] = useState(NO_FILTERS);
  const [isFiltering, setFiltering] = useState(false);
  const closeFilters = () => setFiltering(false);
  // Mounting hangs on hasFilterDrawer and showing on isFiltering, which the drawer gets as its own
  // `open`; the two are not interchangeable.
  const hasFilterDrawer = useOverlay({ open: isFiltering, onClose: closeFilters });

  // Parted first and filtered after: with a known rank an emergency post joins the recommended
  // ones, but it still has to pass the search and the filters. The age limit is taken from the
  // clock when this runs, not at each render.
  const { matched, general } = useMemo(() => {
    const { matched, general } = splitByRank(jobs, userPosition);
    return {
      matched: filterJobs(matched, searchQuery, filters),
      general: filterJobs(general, searchQuery, filters),
    };
  }, [jobs, userPosition, searchQuery, filters]);

  const end = useRef<HTMLDivElement>(null);
  // The watched marker is one pixel at the bottom of the section, and the margin reaches 300px
  // further down. Calling loadMore repeatedly does no harm: the limit goes from 20 to 30 only once
  // 20 posts are there, stays at 20 with 12 posts, and never passes 30.
  useIntersection(end, scroller, (isNear) => isNear && loadMore(), {
    margin: '0px 0px 300px 0px',
    again: jobs,
  });

  // `matched` is counted after the filters and `jobs` before them, so a search that hides all
  // recommended posts changes the heading too. Without a rank nothing is ever matched, which is
  // why the hint below also asks for userPosition.
  const isGeneralOnly = matched.length === 0 && jobs.length > 0;
  // LoadState gets both lists together, so its empty text does not appear while a recommended post
  // is still on show. Which empty text it is depends on the unfiltered jobs: some loaded means
  // that the search found nothing.
  return (
    <section
      aria-label="İş ilanları"
      className="-mx-5 lg:-mx-8 relative mt-3 space-y-8 px-5 [--n:5] [contain-intrinsic-height:auto_1600px] [content-visibility:auto] lg:px-8"
    >
      {matched.length > 0 && <RecommendedJobs jobs={matched} />}
      <div>
        <SectionHeader
          title={isGeneralOnly ? 'Genel Akış' : 'Tüm İlanlar'}
          action={
            <Button href={ALL_JOBS} tone="soft" size="sm" className="rounded-full!">
              Tümünü Gör
            </Button>
          }
        />
        {isGeneralOnly && userPosition && general.length > 0 && (
          <p className="-mt-2 mb-4 text-ink-sub text-sm">
            Şu an kriterlerine tam uyan ilan yok, ancak bu ilanlar ilgini çekebilir.
          </p>
        )}
        <FilterBar
          text={typedText}
          onText={setTypedText}
          placeholder="Pozisyon veya firma ara..."
          filters={{
            label: 'Filtreler',
            count: activeFilterCountOf(filters),
            onClick: () => setFiltering(true),
          }}
        />
        <div className="mt-4 lg:mt-5">
          <LoadState
            list={{ items: [...matched, ...general], status, reload }}
            failure="İlanlar yüklenemedi."
            skeleton={
              <div className={GRID}>
                <CardSkeleton cards={3} />
              </div>
            }
            empty={
              jobs.length > 0 ? (
                <EmptyState title="Sonuç bulunamadı" />
              ) : (
                <EmptyState title="Henüz İlan Yok" description="Şu an açık pozisyon bulunmuyor." />
              )
            }
          >
            <GeneralJobs jobs={general} />
          </LoadState>
        </div>
      </div>
      <div ref={end} aria-hidden className="absolute bottom-0 h-px w-px" />
      {hasFilterDrawer && (
        <DashboardFilterDrawer
          open={isFiltering}
          onClose={closeFilters}
          filters={filters}
          vesselTypes={vesselTypesOf(jobs)}
          onChange={setFilters}
          onReset={() => setFilters(NO_FILTERS)}
        />
      )}
    </section>
  );
}

/**
 * Called once per list, since hooks may not run inside map; the function it returns is a plain one
 * and may be called for each card. It gives the props that both kinds of card share.
 */
function useCardActions() {
  const { items: savedJobIds } = useSavedJobIds();
  const onClick = useOpenJob(findKnownPost);
  const onToggleSave = useToggleSave(findKnownPost);
  return (job: JobPost) => ({ job, onClick, onToggleSave, isSaved: savedJobIds.includes(job.id) });
}

/**
 * Has no upper limit and no empty state: the feed draws it only when at least one post matched.
 */
function RecommendedJobs({ jobs }: { jobs: readonly JobPost[] }) {
  const actionsOf = useCardActions();
  return (
    <div>
      <SectionHeader title="Senin İçin Önerilen" mark={<Badge tone="blue">{jobs.length} ilan</Badge>} />
      <CardRow label="Senin İçin Önerilen" width="w-[min(75vw,340px)]">
        {jobs.map((job) => (
          <JobCard key={job.id} compact {...actionsOf(job)} />
        ))}
      </CardRow>
    </div>
  );
}

/**
 * Shared by the skeleton and the real cards, so both stand in the same columns. The feed above may
 * use it because it is read at render, after the module has run.
 */
const GRID = 'grid gap-4 min-[769px]:grid-cols-2 min-[1025px]:grid-cols-3 lg:gap-5';

/** The first few; the job market shows them all. */
function GeneralJobs({ jobs }: { jobs: readonly JobPost[] }) {
  const actionsOf = useCardActions();
  // Zero or negative when all posts fit, as with 4 posts, where it is -2; then the tile is left
  // out.
  const rest = jobs.length - MOST_CARDS;
  return (
    <div className={GRID}>
      {jobs.slice(0, MOST_CARDS).map((job) => (
        <JobCard key={job.id} {...actionsOf(job)} />
      ))}
      {rest > 0 && (
        <Pressable
          href={ALL_JOBS}
          className="press col-span-full flex items-center justify-center gap-3 rounded-card border border-line-strong border-dashed p-5 hover:bg-surface-hover"
        >
          <span>
            <b className="block text-h4">+{rest} ilan daha</b>
            <span className="font-semibold text-blue-700 text-sm dark:text-blue-300">Tümünü Gör</span>
          </span>
          <ChevronRight aria-hidden className="size-5 text-ink-muted" />
        </Pressable>
      )}
    </div>
  );
}
