import { type ComponentType, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useDraft } from '@/components/core/useDraft';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import type { Application } from '@/services/applications/application';
import { planOf } from '@/services/applications/interviewPlan';
import type { JobPost } from '@/services/jobs/jobPost';
import type { StampId } from '@/utils/applications/applicationStatus';
import {
  confirmInterview,
  rejectOrCancelApplicant,
  rejectTimeProposal,
  setCandidateStamp,
} from './applicantMoves';
import type { ApplicantWindowProps } from './applicants/applicantWindow';
import { RequestEditForm } from './interviews/RequestEditForm';
import { useBackupToggle } from './useBackups';
import { useCompanyMove } from './useCompanyMove';

const WINDOWS = {
  interviewRequest: onDemand<ApplicantWindowProps>(() => import('./interviews/InterviewRequest')),
  writtenInterview: onDemand<ApplicantWindowProps>(() => import('./interviews/AsyncInterviewModal')),
  hire: onDemand<ApplicantWindowProps>(() => import('./hire/HireForm')),
} satisfies Record<string, ComponentType<ApplicantWindowProps>>;
type Shown = { name: keyof typeof WINDOWS; open: boolean };

export type ChosenApplicant = {
  /** Its application is followed live: another hand's move shows at once. */
  applicant: Applicant;
  /** The seafarer's account, live. None while it loads, is closed to the company or gone. */
  account?: AccountDocument;
  post: JobPost;
  /** Reads the list again and keeps this applicant chosen: after every move. */
  onMoved: () => void;
};

/**
 * All that the company can do with the chosen applicant. Every action guards, asks, writes and tells by itself; the
 * panel decides which it offers, and draws `applicantWindow` once.
 */
export function useApplicantActions({ applicant, account, post, onMoved }: ChosenApplicant) {
  const { application } = applicant;
  const { move, busy } = useCompanyMove(onMoved);
  const { move: mark } = useCompanyMove(); // the application stays where it is
  const { backups, toggleBackupCandidate } = useBackupToggle();
  const [shown, setShown] = useState<Shown>();
  const show = (name: Shown['name']) => setShown({ name, open: true });
  usePreload(WINDOWS.interviewRequest);
  const requestEdit = useRequestEdit(application);
  const openAddToCrewForm = useCrewGuard(application.candidateUid, () => show('hire'));

  const ApplicantWindow = shown && WINDOWS[shown.name];
  return {
    /** A move is under way. */
    busy,
    confirmInterview: () => move(application, confirmInterview(application)),
    rejectTimeProposal: () => move(application, rejectTimeProposal()),
    rejectOrCancelApplicant: () => move(application, rejectOrCancelApplicant()),
    /** The same stamp again takes it away. */
    setCandidateStamp: (stamp: StampId) =>
      mark(application, setCandidateStamp(application.candidateVisibleStamp === stamp ? null : stamp)),
    isBackup: backups.includes(application.candidateUid ?? ''),
    toggleBackupCandidate: () => void toggleBackupCandidate(application),
    /** Also "Görüşme Detaylarını Belirle". */
    openInterviewRequest: () => show('interviewRequest'),
    /** "Talebi Düzenle": puts `requestEditForm` in the place of the request's details. */
    ...requestEdit,
    openAsyncInterview: () => show('writtenInterview'),
    openAddToCrewForm,
    applicantWindow: ApplicantWindow && (
      <ApplicantWindow
        open={shown.open}
        onClose={() => setShown({ ...shown, open: false })}
        applicant={applicant}
        account={account}
        post={post}
      />
    ),
  };
}

export type ApplicantActions = ReturnType<typeof useApplicantActions>;

/** The form over a sent request, until it is closed. Whoever turns to another applicant finds it again. */
function useRequestEdit(application: Application) {
  const plan = planOf(application);
  const edited = useDraft(`interview request ${application.id}`, { before: plan, plan });
  return {
    editInterviewRequest: () => edited.change({}),
    requestEditForm: edited.isKept && application.status === 'interview_requested' && (
      <RequestEditForm
        application={application}
        {...edited.draft}
        onChange={(part) => edited.change(({ plan }) => ({ plan: { ...plan, ...part } }))}
        onClose={edited.forget}
      />
    ),
  };
}

/** Goes on only with who is not in the crew yet. */
function useCrewGuard(person: string | undefined, goOn: () => void) {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  return async () => {
    if (!person) return goOn(); // the form looks for an account
    const isMember = await import('@/services/crew/findMember')
      .then(async ({ findMember }) => Boolean(await findMember(companyUid, person)))
      .catch(() => null);
    if (!isShown()) return;
    if (isMember === false) goOn();
    if (isMember)
      void showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('Zaten Personelde'),
        message: tx('Bu kişi şirketinizin personel listesinde zaten kayıtlı.'),
      });
  };
}
