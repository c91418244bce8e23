/*
 * Joins the search of the talent pool with the invitations the company has already sent. The sent
 * list is split in two: those still to be settled lead to the interview form, the rest form a row
 * of cards. Searching and the sent list load independently, so a failure of one leaves the other
 * usable. Four windows open over the page, each with the candidate or invitation it was shown for,
 * and inviting or confirming reloads the sent list.
 */
import { useState } from 'react';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { RenewalFailed } from '@/components/ui/lists/RenewalFailed';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import type { Application } from '@/services/applications/application';
import { isToBeSettled } from '@/services/applications/interview';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { AwaitingDetails } from './AwaitingDetails';
import type { CandidateProfilePanelProps } from './CandidateProfilePanel';
import type { InvitationWindowProps } from './InvitationWindow';
import type { InviteDialogProps } from './InviteDialog';
import type { PoolInterviewFormProps } from './PoolInterviewForm';
import { PoolResults } from './PoolResults';
import { PoolSearchBox } from './PoolSearchBox';
import { InvitationBones, SentInvitations } from './SentInvitations';
import { usePoolSearch } from './usePoolSearch';
import { useSentInvitations } from './useSentInvitations';
import { useWindow } from './useWindow';

/**
 * These four modules are fetched through import() when needed. Above, only their prop types are
 * imported, which vanish at compile time; a plain import of a value from them would pull the
 * module into this screen's bundle.
 */
const CandidateProfilePanel = onDemand<CandidateProfilePanelProps>(() => import('./CandidateProfilePanel'));
const InviteDialog = onDemand<InviteDialogProps>(() => import('./InviteDialog'));
const InvitationWindow = onDemand<InvitationWindowProps>(() => import('./InvitationWindow'));
const PoolInterviewForm = onDemand<PoolInterviewFormProps>(() => import('./PoolInterviewForm'));

/** Seafarers who have not applied, and how far the company has come with those whom it asked. */
export const TalentPoolScreen = () => (
  <CompanyScreen module="crew" refusal={tx('Bu ekrana erişim yetkiniz bulunmuyor.')}>
    <TalentPool />
  </CompanyScreen>
);

/**
 * Kept inside CompanyScreen instead of merged with it, so the hooks below belong to a component
 * that the access check wraps.
 */
function TalentPool() {
  const pool = usePoolSearch();
  // A value is looked at before the status, so invitations once loaded stay visible even if the
  // status turns to failed. Without a value, failed offers a retry, and anything else shows the
  // skeleton.
  const { value: invitations, status, reload } = useSentInvitations();
  // Ids invited since this screen was mounted. They mark the cards and the open profile at once,
  // without waiting for the sent list to reload.
  const [invited, setInvited] = useState<ReadonlySet<string>>(new Set());
  // Each window has its own subject and is rendered only while there is one. Profile and
  // invitation are kept apart because the profile can itself open the invite dialog for its
  // candidate.
  const profile = useWindow<PoolCandidate>();
  const invitation = useWindow<PoolCandidate>();
  // For invitations that isToBeSettled picks out; confirming one reloads the list, which moves it
  // to the other group.
  const interview = useWindow<Application>();
  // For the remaining invitations, opened from their cards in the row.
  const agreed = useWindow<Application>();
  // Decides only whether the page gets a way back; on a desktop there is none.
  const isDesktop = useIsDesktop();
  useHead({ title: `${tx('Keldo Aday Havuzu')} - Keldo` });
  // The profile and the invite dialog are one press away from every result, so they are requested
  // early. The two windows for sent invitations are not.
  usePreload(CandidateProfilePanel);
  usePreload(InviteDialog);

  const markInvited = ({ id }: PoolCandidate) => {
    // A new Set is needed, since React compares state by identity and would skip the render if the
    // old one were changed in place. Adding a known id again changes nothing in the content.
    setInvited((known) => new Set(known).add(id));
    reload();
  };

  return (
    <Page
      width="cards"
      title={tx('Keldo Aday Havuzu')}
      subtitle={tx('İlanınıza başvurmamış denizcileri bulun, doğrudan görüşmeye davet edin.')}
      back={isDesktop ? undefined : '/(company)'}
    >
      {invitations ? (
        <>
          <AwaitingDetails invitations={invitations.filter(isToBeSettled)} onSettle={interview.show} />
          <SentInvitations
            invitations={invitations.filter((sent) => !isToBeSettled(sent))}
            onOpen={agreed.show}
          />
        </>
      ) : status === 'failed' ? (
        <RenewalFailed onRetry={reload} /> // the search below works all the same
      ) : (
        <InvitationBones />
      )}
      <PoolSearchBox searching={pool.searching} onSearch={pool.searchPool} />
      <PoolResults pool={pool} invited={invited} onProfile={profile.show} onInvite={invitation.show} />
      {profile.subject && (
        <CandidateProfilePanel
          {...profile.overlay}
          candidate={profile.subject}
          isInvited={invited.has(profile.subject.id)}
          onInvite={invitation.show}
        />
      )}
      {invitation.subject && (
        <InviteDialog {...invitation.overlay} candidate={invitation.subject} onInvited={markInvited} />
      )}
      {interview.subject && (
        <PoolInterviewForm {...interview.overlay} invitation={interview.subject} onMoved={reload} />
      )}
      {agreed.subject && <InvitationWindow {...agreed.overlay} invitation={agreed.subject} />}
    </Page>
  );
}
