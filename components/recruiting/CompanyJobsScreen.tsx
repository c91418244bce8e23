/*
 * Holds the state of the company's posts page and draws one of its three tabs. The data hooks run
 * here and not in the tabs, so posts, handshakes and templates outlive a change of tab and the
 * handshake count can stand on the switch. The applicants window and the post editor are drawn
 * beside the page, so they can be opened from a post, a handshake or the header without belonging
 * to a tab. Reading for the two other tabs waits until the posts have had their first render.
 */
import { Plus } from 'lucide-react';
import { useDeferredValue, useMemo, useState } from 'react';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { CompanyNotificationBell } from '@/components/core/notifications/CompanyNotificationBell';
import { PageTour } from '@/components/core/pageTours/PageTour';
import { StaffDoor } from '@/components/core/StaffDoor';
import { Button } from '@/components/ui/Button';
import { Count } from '@/components/ui/Count';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { useLive } from '@/services/backend/useLive';
import { interviewTemplatesSource } from '@/services/interviewTemplates/interviewTemplatesSource';
import type { HandshakesTabProps } from './interviews/HandshakesTab';
import type { TemplatesTabProps } from './interviews/TemplatesTab';
import { useHandshakes } from './interviews/useHandshakes';
import { PostsTab } from './posts/PostsTab';
import { usePostActions } from './posts/usePostActions';
import { usePostList } from './posts/usePostList';
import { ToTop } from './ToTop';
import { useApplicantsWindow } from './useApplicantsWindow';
import { usePostEditor } from './usePostEditor';

/**
 * Neither tab is part of this module's own code. CompanyJobs preloads both, so that choosing one
 * need not begin with the download.
 */
const HandshakesTab = onDemand<HandshakesTabProps>(() => import('./interviews/HandshakesTab'));
const TemplatesTab = onDemand<TemplatesTabProps>(() => import('./interviews/TemplatesTab'));

type Tab = 'jobs' | 'handshakes' | 'templates';

/** Where a company finds its people: posts, applicants, interviews. */
export const CompanyJobsScreen = () => (
  <CompanyScreen module="jobs" waiting={tx('İlanlar yükleniyor...')}>
    <CompanyJobs />
  </CompanyScreen>
);

/**
 * Separate from the exported screen because `useCompanyUid` is to be called below CompanyScreen.
 */
function CompanyJobs() {
  const companyUid = useCompanyUid();
  const [tab, setTab] = useState<Tab>('jobs');
  const list = usePostList();
  // The posts are drawn before anything is read for the other tabs.
  const isListDrawn = useDeferredValue(true, false);
  // Null on the first render of the posts, when the deferred value is still false; the render that
  // follows turns it into the uid. A choice of another tab ends the wait at once.
  const reader = isListDrawn || tab !== 'jobs' ? companyUid : null;
  const templates = useLive(interviewTemplatesSource, reader);
  const { openJobApplicants, openSought, applicantsWindow, isApplicantsOpen } = useApplicantsWindow();
  // Called on every tab, as `count` feeds the switch. The two flags tell the hook whether its list
  // is in sight and whether the applicants window is open.
  const { handshakes, count } = useHandshakes(reader, {
    isListed: tab === 'handshakes',
    isChanging: isApplicantsOpen,
  });
  const { createJobPost, editJobPost, postEditor, isEditorOpen } = usePostEditor();
  const ownActions = usePostActions(handshakes);
  // The memo keeps one `actions` object for PostsTab until one of its parts changes. The two
  // handlers come after the spread, so they win over entries of the same name in `ownActions`.
  const actions = useMemo(
    () => ({ ...ownActions, onViewCandidates: openJobApplicants, onEdit: editJobPost }),
    [ownActions, openJobApplicants, editJobPost],
  );
  usePreload(HandshakesTab);
  usePreload(TemplatesTab);
  useHead({ title: `${tx('İş İlanları')} - Keldo` });

  const { posts } = list.figures;
  // A narrowed list shows what was found against the total: 3 of 12 gives "3 ilan / 12". When all
  // 12 are found, or nothing narrows the list, it is just "12 ilan".
  const subtitle = tx('{orderedJobsSayisi} ilan{v1}', {
    orderedJobsSayisi: list.isNarrowed ? list.found : posts,
    v1: list.isNarrowed && list.found !== posts ? ` / ${posts}` : '',
  });
  // Until the number of posts is known, a non-breaking space stands in for the subtitle and keeps
  // its line from collapsing.
  return (
    <>
      <Page
        title={tx('İş İlanları')}
        subtitle={posts === undefined ? '\u00a0' : subtitle}
        actions={
          <>
            <StaffDoor />
            <CompanyNotificationBell companyUid={companyUid} size={20} />
            <PageTour id="company-jobs" isHeld={isApplicantsOpen || isEditorOpen}>
              <Button tone="orange" icon={Plus} onClick={createJobPost}>
                {tx('Yeni İlan')}
              </Button>
            </PageTour>
          </>
        }
      >
        <ModeSwitch<Tab>
          label={tx('İş İlanları')}
          className="mb-5 lg:w-fit lg:min-w-115"
          value={tab}
          onChange={setTab}
          items={[
            { value: 'jobs', label: tx('📋 İlanlar') },
            {
              value: 'handshakes',
              label: (
                <span className="flex items-center gap-1.5">
                  {tx('🤝 Teklifler')}
                  <Count
                    value={count}
                    tone="accent"
                    className="max-sm:not-cramped:absolute max-sm:-top-2 max-sm:right-0"
                  />
                </span>
              ),
            },
            { value: 'templates', label: tx('🎯 Mülakat') },
          ]}
        />
        {tab === 'jobs' && <PostsTab list={list} actions={actions} onCreate={createJobPost} />}
        {tab === 'handshakes' && (
          <HandshakesTab
            handshakes={handshakes}
            onOpen={({ id, jobId }) => openSought({ jobId, applicationId: id })}
          />
        )}
        {tab === 'templates' && <TemplatesTab templates={templates} />}
        <ToTop />
      </Page>
      {applicantsWindow}
      {postEditor}
      <PageFeedbackWidget companyUid={companyUid} page="company-jobs" />
    </>
  );
}
