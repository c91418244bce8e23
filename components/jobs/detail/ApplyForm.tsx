/*
 * Takes a seafarer from the consent box to an application, as the part of `ApplyBar` that loads on
 * demand. The sending itself lies in `useApplying`: this code hands it the post, the profile, what
 * is known of earlier applications and a callback for the outcome, and draws the state that comes
 * back. A successful outcome goes up through `onSent`, which `JobPage` answers with its success
 * screen; the others are told by `tellOnPage`.
 */
import { Check } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useApplications, useAreApplicationsDue } from '@/components/core/CandidateDataProvider';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { tx } from '@/i18n/tx';
import { Link, useRouter } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { counts, hasApplied } from '@/services/applications/sendApplication';
import { trackEvent } from '@/services/gamification/trackEvent';
import type { JobPost } from '@/services/jobs/jobPost';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { rankMatchScore } from '@/utils/jobs/matchScore';
import { quietly } from '@/utils/quietly';
import { rewardOf, tellOnPage } from './pageApplying';
import { useApplying } from './useApplying';

export type ApplyFormProps = { job: JobPost; seafarer: Profile; onSent: () => void };

/** From consent to the stored application. Nothing until it is known whether there is one already. */
export function ApplyForm({ job, seafarer, onSent }: ApplyFormProps) {
  const router = useRouter();
  const { showAlert } = useAlert();
  const { items: applications } = useApplications();
  const areApplicationsDue = useAreApplicationsDue();
  // Two checks guard against a second application: `isApplied` reads the list already loaded,
  // while `hasEarlier` is an asynchronous question for this post and account. `eleman` is whatever
  // the hook needs on screen, so it has to stay in the output below.
  const { consent, setConsent, applied, busy, apply, eleman } = useApplying({
    ...{ job, user: seafarer, matchScore: rankMatchScore(seafarer, job) },
    isApplied: applications.some((application) => application.jobId === job.id && counts(application)),
    commitment: seafarer.activeApplicationLock,
    hasEarlier: ({ uid }) => hasApplied(job.id, uid),
    profileGit: () => router.push('/career?tab=edit'),
    onOutcome(outcome) {
      // Leaves early on any outcome but a sent one, so neither the success screen nor the reward
      // can follow it.
      if (outcome.how !== 'sent') return tellOnPage(outcome, showAlert);
      // The page learns of the success before the event is tracked. Tracking is not awaited and
      // its rejection goes to `quietly`, so a failed reward can't take the success back.
      onSent();
      trackEvent(seafarer.uid, rewardOf(applications), seafarer).catch(quietly);
    },
  });
  // `applied` is asked before `areApplicationsDue`: a known application shows at once, and the
  // form waits until the list is there.
  return (
    <>
      {applied ? (
        <Button size="lg" icon={Check} disabled className="w-full bg-emerald-700! text-white!">
          {tx('Başvuru İletildi')}
        </Button>
      ) : (
        !areApplicationsDue && (
          <>
            <OfflineNote className="col-span-2 mb-3.5">
              {tx('Başvurmak için bağlantı gerekiyor.')}
            </OfflineNote>
            <CheckBox checked={consent} onChange={setConsent} className="mb-3.5 md:mb-0">
              {tx(
                'Profil bilgilerimin (CV, sertifikalar, belgeler dahil) bu şirketle paylaşılmasına izin veriyorum.',
              )}
            </CheckBox>
            <Button size="lg" busy={busy} disabled={!consent} onClick={apply} className="w-full md:w-60">
              {tx('Hemen Başvur')}
            </Button>
            {/* A company has no profile to make a CV from. */}
            {!isCompanyRole(seafarer.role) && <TailoredCvLink jobId={job.id} />}
          </>
        )
      )}
      {eleman}
    </>
  );
}

const TailoredCvLink = ({ jobId }: { jobId: string }) => (
  <Link
    href={`/(app)/profile?cvForJob=${encodeURIComponent(jobId)}`}
    className="touch order-last mt-1 md:mt-2 grid min-h-9 place-items-center font-semibold text-blue-700 text-sm hover:underline dark:text-blue-400"
  >
    {tx('Bu ilana özel CV oluştur')}
  </Link>
);
