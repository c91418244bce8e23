/*
 * Puts together the dialog with the applicants of one post: heading, list or board, and the panel
 * of the chosen person. The rows come from useApplicants, useSmartOrder sorts them, and
 * filterCandidates narrows the sorted rows for the list, while the board takes them unfiltered.
 * Choosing somebody goes back into useApplicants, which returns the chosen row and the live
 * account for the detail side. Stage moves either edit the rows in place through `change` or have
 * the post read anew through `onReload`. View, tab and search text live here, above both layouts,
 * so a change of window width does not lose them.
 */
import { MousePointerClick, Users } from 'lucide-react';
import { useState } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { SplitView } from '@/components/ui/lists/SplitView';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import type { Applicant } from '@/services/applications/applicant';
import { InterviewMemory } from '../interviews/InterviewMemory';
import { ApplicantPanel } from '../panel/ApplicantPanel';
import { useViewNotices } from '../panel/useViewNotices';
import { useBackupList } from '../useBackups';
import { ApplicantHead } from './ApplicantHead';
import { ApplicantList } from './ApplicantList';
import { ApplicantsBoard } from './ApplicantsBoard';
import { NarrowActions, NarrowHead, WideHead } from './ApplicantsHead';
import type { ApplicantsOpening } from './applicantWindow';
import { type ApplicantTab, filterCandidates } from './filterCandidates';
import { type ApplicantsView, ListTools } from './ListTools';
import { useApplicants } from './useApplicants';
import { useSmartOrder } from './useSmartOrder';
import { useStageMove } from './useStageMove';

/**
 * The overlay part is passed on whole, first to useOverlay and then to DialogFrame; `onClose` also
 * serves the panel when it is left.
 */
export type ApplicantsWindowProps = OverlayProps & {
  opening: ApplicantsOpening;
  /** Opens the same post anew. */
  onReload: () => void;
};

/** The applicants of one post. Stays mounted while it is closed, so that it keeps what was chosen. */
export default function ApplicantsWindow(props: ApplicantsWindowProps) {
  // InterviewMemory stands above Applicants, so it stays mounted even while Applicants returns
  // null for a closed window.
  return (
    <InterviewMemory>
      <Applicants {...props} />
    </InterviewMemory>
  );
}

function Applicants({ opening, onReload, ...overlay }: ApplicantsWindowProps) {
  // False means nothing is rendered, yet the hooks below still run and keep their state.
  const isDrawn = useOverlay(overlay);
  const isWide = useIsDesktop();
  const router = useRouter();
  const mayAsk = useIsPermitted('ai');
  const { post, visit } = opening;
  // Has to come before the next two hooks: the sorting needs its rows, and the stage move needs
  // its `change`.
  const { applicants, state, chosen, account, choose, change } = useApplicants(opening);
  const { ordered, scores, isScoring, scoreApplicants } = useSmartOrder(opening, applicants);
  const move = useStageMove(change, onReload);
  const backups = useBackupList();
  const { notifyProfileViewed } = useViewNotices();

  // View and tab carry over from one post to the next; only the search text below is bound to a
  // visit.
  const [view, setView] = useState<ApplicantsView>('liste');
  const [tab, setTab] = useState<ApplicantTab>('all');
  // The text is stored with the visit it was typed in, so that it can expire without an effect
  // that clears it.
  const [search, setSearch] = useState({ visit, text: '' });
  // Text from another visit counts as empty in the very same render. With "ali" typed in visit A,
  // reading the post again under A keeps "ali", while an opening with visit B starts with an empty
  // field.
  const query = search.visit === visit ? search.text : '';
  // Must stay below every hook, since React needs the same hooks in the same order on each render.
  if (!isDrawn) return null;

  const isBoard = view === 'kanban';
  // Nothing is known yet: loading or failed, and no rows from before. Twelve old rows during a new
  // reading give false, so the heading goes on saying 12; a finished reading without rows also
  // gives false, and the heading says 0.
  const isMissing = state !== 'ready' && applicants.length === 0;
  // Filters after sorting, and filtering keeps the order, so a search result still has the best
  // score first.
  const shown = filterCandidates(ordered, { activeTab: tab, companyBackups: backups, query });
  // Shared by list and board. Choosing opens the detail side, and the view is reported with the
  // application of the row that was pressed.
  const open = (applicant: Applicant) => {
    choose(applicant.application.id);
    notifyProfileViewed(applicant.application);
  };
  // One object feeds all three headings, so wide and narrow windows cannot disagree. The post id
  // is encoded because it goes into a query string, and without the permission `onAsk` is
  // undefined, which removes its button.
  const head = {
    post,
    count: isMissing ? undefined : applicants.length,
    isScored: Boolean(scores),
    isScoring,
    onScore: scoreApplicants,
    onAsk: mayAsk ? () => router.push(`/(company)?analyzeJobId=${encodeURIComponent(post.id)}`) : undefined,
  };

  // Built once and placed by width: in the fixed head of wide windows, but inside the scrolling
  // list of narrow ones.
  const tools = (
    <ListTools
      {...{ view, tab, search: query }}
      onView={(next) => {
        setView(next);
        if (next === 'kanban') choose(undefined); // who was open would cover the board
      }}
      onTab={setTab}
      onSearch={(text) => setSearch({ visit, text })}
    />
  );

  // The board is given `ordered` rather than `shown`, because the tabs and the search are hidden
  // there and a filter left over from the list would drop people unseen. For the same reason it
  // counts as empty only when `isMissing`, so a post read without applicants still shows its
  // board. In the list, rows that exist but are all filtered out give "no result", and no rows at
  // all give "no applications yet".
  return (
    <DialogFrame
      {...overlay}
      backdrop="bg-black/60"
      className="flex h-full max-w-[1240px] flex-col overflow-hidden rounded-2xl max-lg:fixed max-lg:inset-x-0 max-lg:top-(--top-inset,0px) max-lg:bottom-0 max-lg:h-auto max-lg:rounded-none"
    >
      {isWide && <WideHead {...head} />}
      <div className="min-h-0 flex-1">
        <SplitView
          from={isBoard ? 'never' : 'lg'}
          label={tx('Başvuranlar')}
          head={isWide ? tools : <NarrowHead {...head} />}
          list={
            <>
              {!isWide && (
                <>
                  <NarrowActions {...head} />
                  {tools}
                </>
              )}
              <div className={isBoard ? 'h-full px-5 pb-4 lg:px-3' : 'px-5 pb-4 lg:px-2'}>
                <LoadState
                  list={{ items: shown, status: state, reload: onReload }}
                  isEmpty={isBoard ? isMissing : shown.length === 0}
                  skeleton={<ListSkeleton rows={8} />}
                  empty={
                    applicants.length > 0 ? (
                      <EmptyState icon={Users} title={tx('Sonuç bulunamadı')} />
                    ) : (
                      <EmptyState
                        icon={Users}
                        title={tx('Henüz başvuru yok')}
                        description={tx('İlan yayınlandığında başvurular burada görünecek.')}
                      />
                    )
                  }
                >
                  {isBoard ? (
                    <ApplicantsBoard applicants={ordered} onOpen={open} onMove={move} />
                  ) : (
                    <ApplicantList
                      applicants={shown}
                      chosen={chosen}
                      scores={scores}
                      isWide={isWide}
                      onOpen={open}
                    />
                  )}
                </LoadState>
              </div>
            </>
          }
          open={chosen?.application.id}
          detailLabel={chosen?.name}
          detail={
            chosen && (
              <div className="mx-auto max-w-[880px]">
                <ApplicantHead applicant={chosen} account={account} onLeave={() => choose(undefined)} />
                <div className="p-4 lg:p-6">
                  <ErrorBoundary of={[chosen, account]} instead={tx('Bu aday şu anda gösterilemiyor.')}>
                    <ApplicantPanel
                      applicant={chosen}
                      account={account}
                      post={post}
                      onMoved={onReload}
                      onLeave={overlay.onClose}
                    />
                  </ErrorBoundary>
                </div>
              </div>
            )
          }
          onBack={() => choose(undefined)}
          placeholder={
            <div className="grid min-h-full place-content-center">
              <EmptyState
                icon={MousePointerClick}
                title={tx('Bir aday seçin')}
                description={tx(
                  'Soldaki listeden aday seçtiğinizde belgeleri, sertifikaları ve süreç geçmişi bu alanda açılır.',
                )}
              />
            </div>
          }
        />
      </div>
    </DialogFrame>
  );
}
