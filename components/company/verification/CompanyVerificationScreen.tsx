/*
 * Leads a company through proving itself: first it waits for the account, then picks a view from
 * the live profile. That view is the cancelling text, the redirect into the panel, the wait for
 * approval or the form for the papers. As long as the registration is unfinished, a countdown and
 * the leave guards watch over it, and both are given the same `cancel` to end it. Sending papers,
 * here or in another tab, holds the countdown off.
 */
import { type ReactNode, useState } from 'react';
import { SeaChart } from '@/components/account/signIn/SeaChart';
import { DilSecici } from '@/components/core/DilSecici';
import { useAuthData } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { useSavingCode } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { Redirect, useHead } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { isConnected } from '@/services/backend/connection';
import { tellInBox } from '@/services/messageBox';
import { reloadPage } from '@/services/reloadPage';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { useCancelRegistration } from './useCancelRegistration';
import { useCompanyPapers } from './useCompanyPapers';
import { useCountdown } from './useCountdown';
import { useLeaveGuards } from './useLeaveGuards';
import { useOtherTabs } from './useOtherTabs';
import { VerificationForm } from './VerificationForm';
import { VerificationHeader } from './VerificationHeader';
import { WaitingForApproval } from './WaitingForApproval';

/**
 * Five minutes to hand in the papers.
 */
const REGISTRATION_TIMEOUT_SECONDS = 300;
/** What sends the papers, and ends the registration even without a line. */
const loadRegistration = () => import('@/services/company/registration');

/** Where a company proves that it exists and waits to be let in; the live account document leads on. */
export function CompanyVerificationScreen() {
  const profile = useOwnProfile();
  const { authError } = useAuthData();
  // Null both while there is no profile and for a role that is not a company's. In either case
  // `authError` decides between the offer to retry and the spinner.
  const company = profile && isCompanyRole(profile.role) ? profile : null;
  return (
    <main className="relative isolate flex min-h-full flex-col px-4 pt-5 pb-[calc(40px+var(--foot-taken))] md:px-8">
      <SeaChart />
      {company ? (
        <Verification key={company.uid} profile={company} />
      ) : authError === 'listener_error' ? (
        <div className="m-auto rounded-[28px] bg-card p-6 text-ink shadow-panel">
          <LoadFailed onRetry={reloadPage} />
        </div>
      ) : (
        <Passing text={tx('Yetkilendirme kontrol ediliyor...')} />
      )}
    </main>
  );
}

/**
 * Keyed by uid above, so another account starts with fresh state. The hooks all stand before the
 * first return, because the view changes with the live profile and React needs the same hooks in
 * each render.
 */
function Verification({ profile }: { profile: Profile }) {
  useHead({ title: `${tx('Şirket Doğrulaması')} - Keldo` });
  const { uid, role, status, documentPath, documentUrl, testRequest } = profile;
  // Counts as false while unknown, so neither countdown nor guards start on an account that is not
  // confirmed yet.
  const { isConfirmed = false } = useAuthData();
  // Returned papers may still have their path on the profile. This flag keeps them from counting
  // as sent, so the form shows again, and it also lifts the time limit.
  const isReturned = status === 'Revision';
  // Staff wait for papers that are their company's business.
  const isSent = role === 'sub-user' || (Boolean(documentPath || documentUrl) && !isReturned);
  useSavingCode(loadRegistration);
  // Must come before the cancelling hook, which is given `papers.stop`.
  const papers = useCompanyPapers(uid);
  const { isCancelling, cancel } = useCancelRegistration(uid, papers.stop);
  // What the device remembers of the account may be old: whoever was let in meanwhile would lose it here.
  const isUnfinished =
    isConfirmed && status !== 'Chosen' && !isReturned && !isSent && !testRequest && !isCancelling;
  // Set by the form through `onAsking`, for sending that `papers` does not know of.
  const [isAsking, setAsking] = useState(false);
  // One flag for both kinds of sending; the other tabs, the guards and the countdown all go by it.
  const isSending = papers.isSending || isAsking;
  const otherTabs = useOtherTabs(uid, isSending);
  useLeaveGuards(uid, isUnfinished, isSending || otherTabs.areOpen, cancel);
  // A slow line may need all this time for the papers alone.
  const secondsLeft = useCountdown(
    REGISTRATION_TIMEOUT_SECONDS,
    isUnfinished && !isSending && !otherTabs.areSending,
    () => {
      // The wording depends on the connection, but the registration is cancelled in both cases.
      tellInBox(
        isConnected()
          ? tx('Belirtilen süre içinde belgenizi yüklemediğiniz için kayıt işleminiz iptal edilmiştir.')
          : tx(
              'İnternet bağlantınız koptuğu için güvenlik amaçlı kayıt işleminiz iptal ediliyor. Lütfen internet bağlantınızı kontrol edip tekrar deneyin.',
            ),
      );
      cancel();
    },
  );

  // Comes first, so that changes the cancellation brings to the profile do not flash another view.
  if (isCancelling) return <Passing text={tx('Kayıt İptali')} />;
  // Must come before the check for sent papers: a company with status 'Chosen' and a
  // `documentPath` also counts as sent, and would be kept waiting instead of being redirected.
  if (status === 'Chosen')
    return (
      <Passing text={tx('Panele yönlendiriliyorsunuz...')}>
        <Redirect href="/(company)" />
      </Passing>
    );
  // Staff land here whatever papers the profile holds, unless their status is 'Chosen'.
  if (isSent)
    return (
      <div className="m-auto">
        <WaitingForApproval isStaff={role === 'sub-user'} />
      </div>
    );
  // Left for those who still owe papers or got them back. The header is given the seconds only for
  // an unfinished registration; with returned papers it gets undefined.
  return (
    <>
      <div className="self-end">
        <DilSecici uid={uid} koyuZemin />
      </div>
      <div className="rise m-auto w-full max-w-[704px] pt-5">
        <VerificationHeader secondsLeft={isUnfinished ? secondsLeft : undefined} />
        <VerificationForm profile={profile} papers={papers} cancel={cancel} onAsking={setAsking} />
      </div>
    </>
  );
}

/**
 * The status role lets screen readers announce the text. `children` gives the redirect a place
 * beside it, so the user sees where it leads meanwhile.
 */
const Passing = ({ text, children }: { text: string; children?: ReactNode }) => (
  <p role="status" className="m-auto grid justify-items-center gap-5 font-medium text-body text-white">
    <Spinner className="size-10" />
    {text}
    {children}
  </p>
);
