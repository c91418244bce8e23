/*
 * Turns an application's status into the process card: a head that names the stage, the facts that
 * matter at that stage, and the buttons for what the company can do next. The conditions are
 * independent of one another, so several blocks can appear together. Most buttons call the shared
 * actions, while confirming is handed to the owner and viewing the answers leaves the page. The
 * status comes in through props, so a step shows its effect when the application is updated.
 */
import { Anchor, ArrowDown, CalendarDays, Check, Eye, MessageSquareText, Pencil } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import { isToBeSettled, mayBeAsked } from '@/services/applications/interview';
import { mayLaunchInterview } from '@/services/applications/launchInterview';
import { factsOf, isContactVisible } from '@/utils/applications/statusFacts';
import type { ApplicantActions } from '../useApplicantActions';
import { ContactBox, InterviewDetails, SentRequest } from './InterviewFacts';
import { ProcessCard } from './ProcessCard';
import { INVITATION_ACCEPTED, processHeadOf } from './processHeads';

/** The window over the applicants first moves out. */
const LEAVING = 300;

type ProcessAreaProps = {
  applicant: Applicant;
  account: AccountDocument;
  actions: ApplicantActions;
  /** The confirming button stands with the contact details that it opens, below the papers. */
  onToConfirm: () => void;
  /**
   * Called first when the answers are opened, so that the surrounding window can begin to close
   * before the page changes.
   */
  onLeave: () => void;
};

/** How far company and applicant have come, and the company's next step. */
export function ProcessArea({ applicant, account, actions, onToConfirm, onLeave }: ProcessAreaProps) {
  const { application, name } = applicant;
  // A missing status counts as pending for the head and the tests here. The helpers that are given
  // the whole application read it without this default.
  const { status = 'pending', suggestedDate } = application;
  const router = useRouter();
  // Leaving starts at once and the navigation follows 300 ms later. The timer is not cleared on
  // unmount, so the page still changes if leaving removes this component. Replace must run before
  // push: it rewrites the current history entry to the job page with this applicant, and the
  // interview then goes on top. A missing jobId is sent as an empty parameter.
  const showAnswers = () => {
    onLeave();
    setTimeout(() => {
      const here = new URLSearchParams({ jobId: application.jobId ?? '', applicationId: application.id });
      router.replace(`/(company)/company-jobs?${here}`); // the way back leads to the applicant
      router.push(`/interview/${application.id}`);
    }, LEAVING);
  };
  // Both tests must hold: the status belongs to an interview and already opens the contact
  // details. This is what guards the contact box below.
  const isAgreed = factsOf(status).isInterview && isContactVisible(status);
  // Decides where approving a proposed time leads. If details are still to be settled it opens the
  // request form; otherwise it confirms the interview directly.
  const isPlanDue = isToBeSettled(application);
  // An accepted invitation has no interview details yet, so it gets its own head and a button to
  // set them. Once they are settled, the same status shows the usual head and the step down to the
  // confirming button.
  const hasAcceptedInvitation = isPlanDue && status === 'candidate_accepted';
  // At interview_requested the edit form, when the actions hold one, takes the place of the sent
  // request and its edit button, so the old and the edited details never stand side by side.
  return (
    <ProcessCard head={hasAcceptedInvitation ? INVITATION_ACCEPTED : processHeadOf(status)}>
      {hasAcceptedInvitation && (
        <Step icon={CalendarDays} onClick={actions.openInterviewRequest}>
          {tx('Görüşme Detaylarını Belirle')}
        </Step>
      )}
      {mayBeAsked(application) && (
        <Step icon={Anchor} onClick={actions.openInterviewRequest}>
          {tx('Görüşme Talebi Gönder')}
        </Step>
      )}
      {status === 'interview_requested' &&
        application.handshakeDetails &&
        (actions.requestEditForm || (
          <>
            <SentRequest application={application} />
            <Button tone="plain" icon={Pencil} className="w-full" onClick={actions.editInterviewRequest}>
              {tx('Talebi Düzenle')}
            </Button>
          </>
        ))}
      {status === 'reschedule_requested' && (
        <>
          <p>
            <span className="block text-ink-sub text-row">{tx('Önerilen Zaman')}</span>
            <b className="wrap-anywhere text-h3 tabular-nums">{suggestedDate}</b>
          </p>
          <div className="grid cramped:grid-cols-1 grid-cols-[minmax(0,2fr)_minmax(0,1fr)] gap-2.5">
            <Step
              icon={Check}
              busy={actions.busy}
              onClick={isPlanDue ? actions.openInterviewRequest : actions.confirmInterview}
            >
              {tx('Zamanı Onayla')}
            </Step>
            <Button
              tone="danger"
              className="min-h-12"
              disabled={actions.busy}
              onClick={actions.rejectTimeProposal}
            >
              {tx('Reddet')}
            </Button>
          </div>
        </>
      )}
      {isAgreed && <ContactBox name={name} account={account} />}
      {(isAgreed || status === 'candidate_accepted') && <InterviewDetails application={application} />}
      {status === 'candidate_accepted' && !isPlanDue && (
        <Step icon={ArrowDown} onClick={onToConfirm}>
          {tx('Onay adımına git')}
        </Step>
      )}
      {mayLaunchInterview(application) && (
        <Step icon={MessageSquareText} onClick={actions.openAsyncInterview}>
          {tx('Asenkron Mülakat Başlat')}
        </Step>
      )}
      {status === 'interview_submitted' && (
        <Step icon={Eye} onClick={showAnswers}>
          {tx('Mülakat Yanıtlarını Gör')}
        </Step>
      )}
    </ProcessCard>
  );
}

/**
 * The tone stands before the spread and can be overridden; the className stands after it, so one
 * passed in is lost. Taking the props from Button itself keeps the two in step.
 */
const Step = (button: Parameters<typeof Button>[0]) => (
  <Button tone="accent" {...button} className="min-h-12 w-full whitespace-normal! text-balance" />
);
