/*
 * Puts the job feed on screen and joins it to search, filters, endless scrolling and renewal.
 * `useJobFeed` supplies nearly all state as one `view`; the header and the filter sheet write back
 * through `setSettings`, and the changed settings return with the next `view`. Two unseen markers,
 * at the start and the end of the scrolling area, let scrolling be noticed without measuring it
 * here. The company row has a source of its own and falls back to the loaded posts.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { useAuthData } from '@/components/core/useAuth';
import { RenewalFailed } from '@/components/ui/lists/RenewalFailed';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { useOnline } from '@/components/ui/lists/useOnline';
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { Spinner } from '@/components/ui/Spinner';
import type { JobFeed } from '@/services/jobs/JobFeed';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { companiesOf } from './companyStrip';
import { FeedNotes } from './FeedNotes';
import type { FilterSheetProps } from './FilterSheet';
import { filterCountOf, MOST_RANKS, pressed, withRankPressed, withSuitsMe } from './feedSettings';
import { JobCards } from './JobCards';
import { JobsSearchHeader } from './JobsSearchHeader';
import { ListArea } from './ListArea';
import { NoJobs } from './NoJobs';
import { useActiveCompanies } from './useActiveCompanies';
import { useJobFeed } from './useJobFeed';
import { useRenewal } from './useRenewal';
import { vesselChipsFor } from './vesselChips';

/**
 * Loaded by a dynamic import, as is the filter sheet, to keep both out of this module's own code.
 */
const WayUp = onDemand(async () => ({ default: (await import('./ScrollToTop')).ScrollToTop }));

const FilterSheet = onDemand<FilterSheetProps>(async () => ({
  default: (await import('./FilterSheet')).FilterSheet,
}));

/** All published posts, with search and filters above them. */
export function FeedPane({ feed }: { feed: JobFeed }) {
  const view = useJobFeed(feed);
  // While `loading`, posts already in sight are dimmed, unless they are `fromLastVisit`. `visible`
  // is what gets drawn; `jobs` also feeds the ship types and the fallback for companies.
  const { jobs, visible, settings, setSettings, loading, loadingMore, fromLastVisit } = view;
  const { userData } = useAuthData();
  const { items: applications } = useApplications();
  const { showAlert } = useAlert();
  const [isFiltering, setFiltering] = useState(false);
  const closeFilters = () => setFiltering(false);
  // Decides whether the sheet is mounted at all, while `isFiltering` is passed to it as `open`.
  // The two are kept apart, so do not swap one for the other.
  const hasFilterSheet = useOverlay({ open: isFiltering, onClose: closeFilters });
  const scroller = useRef<HTMLDivElement>(null);
  const start = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);

  // The margin extends the view downwards by half its height, so more posts are asked for before
  // the end is reached. The text in `again` differs as soon as either count does, for example '20
  // of 60' and then '40 of 60'.
  useIntersection(end, scroller, (isNear) => isNear && view.showMore(), {
    margin: '0px 0px 50% 0px',
    again: `${visible.length} of ${jobs.length}`,
  });

  // The start marker is 400 pixels tall, so it stays partly in view until the list has been
  // scrolled that far.
  useRenewal(feed, start, scroller);

  const vesselTypes = useMemo(() => vesselChipsFor(jobs, settings.vesselType), [jobs, settings.vesselType]);
  // Undefined until the list has come, which also keeps the header waiting.
  const active = useActiveCompanies();
  // Without a connection their list may never come.
  const isListed = useOnline() ? active?.length !== 0 : Boolean(active?.length);
  const companies = useMemo(() => (isListed ? active : companiesOf(jobs)), [isListed, active, jobs]);
  // Each setter works on the `last` settings rather than those of this render. That leaves
  // `setSettings` as the only dependency, so the handlers stay the same while settings change, and
  // quick presses in a row build on each other.
  const choices = useMemo(
    () => ({
      onOpenFilters: () => setFiltering(true),
      onSelectCompany: (uid: string) => setSettings((last) => pressed(last, 'companyUid', uid)),
      onSelectSort: (sort: typeof settings.sort) => setSettings((last) => ({ ...last, sort })),
      onSelectVesselType: (type: string) => setSettings((last) => pressed(last, 'vesselType', type)),
      onToggleEmergency: () => setSettings((last) => ({ ...last, emergencyOnly: !last.emergencyOnly })),
    }),
    [setSettings],
  );
  const showAll = useCallback(() => setSettings((last) => withSuitsMe(last, false)), [setSettings]);

  return (
    <>
      <ListArea scroller={scroller} refreshing={view.refreshing} onRefresh={view.refresh}>
        <div ref={start} aria-hidden className="pointer-events-none absolute top-0 h-[400px] w-px" />
        <JobsSearchHeader
          searchQuery={view.typedText}
          onSearchChange={view.setTypedText}
          filterCount={filterCountOf(settings)}
          companyFilterList={companies ?? []}
          isWaiting={!active || view.isWaiting}
          filterCompany={settings.companyUid}
          sortOption={settings.sort}
          uniqueVesselTypes={vesselTypes}
          filterVesselType={settings.vesselType}
          showEmergencyOnly={settings.emergencyOnly}
          {...choices}
        />
        <FeedNotes view={view} />
        <p role="status" className="sr-only">
          {view.countText}
        </p>
        <div
          aria-busy={loading}
          className={`mt-4 flex flex-1 flex-col transition-opacity lg:mt-5 ${loading && !fromLastVisit && visible.length > 0 ? 'opacity-60 delay-150' : ''}`}
        >
          {visible.length > 0 || view.isWaiting ? (
            <JobCards jobs={visible} feed={feed} />
          ) : (
            <NoJobs view={view} onShowAll={showAll} />
          )}
          {loadingMore && visible.length > 0 && (
            <div className="grid place-items-center py-4 text-ink-sub">
              <Spinner label="Yükleniyor" />
            </div>
          )}
          {view.moreFailed && visible.length > 0 && (
            <div className="mt-4">
              <RenewalFailed title="İlanlar yüklenemedi." onRetry={view.loadMore} />
            </div>
          )}
        </div>
        <div ref={end} aria-hidden className="absolute bottom-0 h-px w-px" />
      </ListArea>
      <WayUp scroller={scroller} start={start} />
      {hasFilterSheet && (
        <FilterSheet
          open={isFiltering}
          onClose={closeFilters}
          settings={settings}
          onChange={setSettings}
          onPressRank={(rank) => {
            // Worked out from the current settings and not inside an updater, because the result
            // also decides about the alert: nothing comes back when the press is refused, and the
            // settings then stay as they are.
            const next = withRankPressed(settings, rank);
            if (next) setSettings(next);
            else
              void showAlert({
                type: 'info',
                title: 'Limit',
                message: `En fazla ${MOST_RANKS} pozisyon seçebilirsiniz.`,
              });
          }}
          vesselTypes={vesselTypes}
          isSeafarer={userData?.role === 'candidate'}
          ownRank={view.ownRank}
          applicationCount={applications.filter(isTakenUp).length}
        />
      )}
    </>
  );
}
