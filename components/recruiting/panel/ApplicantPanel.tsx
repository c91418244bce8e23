/*
 * Puts together what a company sees of one applicant. The account kept with the application and
 * the live one are merged into a single object, which feeds the profile parts, so they agree with
 * each other. Actions and paper access are each created once here and passed down, and the windows
 * they open are drawn at the end. The process area, the choices and the notes stand outside the
 * error boundary, so a profile that fails to draw does not take them along.
 */
import { UserRound } from 'lucide-react';
import { useRef } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { CompanyNotes } from '@/components/crew/notes/CompanyNotes';
import { Card } from '@/components/ui/Card';
import { prefersCalm } from '@/components/ui/motion/calm';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import { DOCUMENT_UNLOCK_STATUSES } from '@/utils/applications/statusFacts';
import { readExperience } from '@/utils/profile/experience';
import { type ChosenApplicant, useApplicantActions } from '../useApplicantActions';
import { Background } from './Background';
import { CompanyChoices } from './CompanyChoices';
import { ContactPart } from './ContactPart';
import { DocumentSignals } from './DocumentSignals';
import { ProcessArea } from './ProcessArea';
import { ProfileCard } from './ProfileCard';
import { RegistryRecord } from './RegistryRecord';
import { UploadedPapers } from './UploadedPapers';
import { usePaperAccess } from './usePaperAccess';
import { VerifiedPapers } from './VerifiedPapers';

type ApplicantPanelProps = ChosenApplicant & {
  /** Closes the whole window, where a press leads elsewhere on the screen. */
  onLeave: () => void;
};

/** All about one applicant, beneath the head with name and rank. What shows grows with what the seafarer has agreed to. */
export function ApplicantPanel({ onLeave, ...subject }: ApplicantPanelProps) {
  // The account is renamed to live to keep it apart from applicant.account. It may be undefined,
  // and the uploaded papers count as loading until it is there.
  const { applicant, account: live } = subject;
  const { application, name, position } = applicant;
  // Live values win key by key, and keys found only in the stored copy remain: { skills } with a
  // live { education } gives both. Spreading undefined adds nothing, so either side may be absent.
  const known = { ...applicant.account, ...live };
  // Name and position come first as a fallback, and known overrides them where it has its own.
  // They are left out of known because isKnown counts its keys, and with them it would be true
  // even without an account.
  const account: AccountDocument = { name, position, ...known };
  // What is closed to the company, or on its way, must not look as if it were missing.
  const isKnown = Object.keys(known).length > 0;
  // Called once for the whole panel: the process area, the choices and the contact part share this
  // object, and its applicantWindow is drawn once below. A second call in a child would have a
  // window that nobody draws.
  const actions = useApplicantActions(subject);
  // Shared by the uploaded papers, the verified papers and the background; its registryCv is drawn
  // at the end of the panel.
  const access = usePaperAccess(application, account);
  // Held here because the button sits in the contact part while the wish to see it comes from the
  // process area.
  const confirmButton = useRef<HTMLButtonElement>(null);
  // Does nothing if the button is not on the screen. Focus is moved with preventScroll, since the
  // browser's own jump to a focused element would cut across the smooth scroll.
  const showConfirmButton = () => {
    const behavior = prefersCalm() ? 'instant' : 'smooth';
    confirmButton.current?.scrollIntoView({ block: 'center', behavior });
    confirmButton.current?.focus({ preventScroll: true });
  };
  return (
    <div className="@container space-y-4">
      <div className="grid grid-cols-[minmax(0,1fr)] items-start gap-4 @min-[760px]:grid-cols-[minmax(0,560px)_minmax(0,1fr)] lg:gap-5">
        <ProcessArea
          applicant={applicant}
          account={account}
          actions={actions}
          onToConfirm={showConfirmButton}
          onLeave={onLeave}
        />
        <CompanyChoices application={application} actions={actions} />
      </div>
      {/* Whatever the account holds, the applicant can still be answered. */}
      <ErrorBoundary of={[applicant, live]} instead={tx('Bu adayın profili şu anda gösterilemiyor.')}>
        {isKnown && <DocumentSignals applicant={account} />}
        {isKnown && <UploadedPapers account={account} access={access} isLoading={!live} />}
        <ProfileCard applicant={applicant} account={account}>
          <ContactPart
            application={application}
            account={account}
            actions={actions}
            confirmButton={confirmButton}
          />
        </ProfileCard>
        {account.gemiadamiData && <RegistryRecord record={account.gemiadamiData} />}
        <Background account={account} onOpened={access.tellOfDocument} />
        <VerifiedPapers account={account} access={access} />
        {isKnown && isBare(account) && <BareProfile />}
      </ErrorBoundary>
      {application.candidateUid && (
        <Card as="section" size="sm" padding="none" className="p-4 lg:p-5">
          <CompanyNotes
            key={application.candidateUid}
            seafarerUid={application.candidateUid}
            closed={
              mayWriteNotes(application)
                ? undefined
                : tx('Aday görüşmeyi kabul ettiğinde not bırakabilirsiniz')
            }
          />
        </Card>
      )}
      {access.registryCv}
      {actions.applicantWindow}
    </div>
  );
}

/**
 * An application without a status counts as pending. A request for another date opens the notes as
 * well, besides the statuses that unlock documents.
 */
const mayWriteNotes = ({ status = 'pending' }: Applicant['application']) =>
  status === 'reschedule_requested' || DOCUMENT_UNLOCK_STATUSES.includes(status);

/**
 * Bare means that none of these parts has content, and emptiness is judged differently for each.
 * Education counts only with a school and the lists only with an entry, so { education: {},
 * skills: [] } is bare. Documents count as soon as the object exists, so adding documents: {}
 * makes it no longer bare.
 */
const isBare = ({ gemiadamiData, education, experience, documents, certificates, skills }: AccountDocument) =>
  !gemiadamiData &&
  !education?.school &&
  readExperience(experience).length === 0 &&
  !documents &&
  !certificates?.length &&
  !skills?.length;

/**
 * Shown only when account data has arrived and is bare; while nothing is known the panel stays
 * silent and does not claim that the profile is empty.
 */
const BareProfile = () => (
  <Card as="section" size="sm" className="text-center">
    <UserRound aria-hidden className="mx-auto size-8 text-ink-muted" strokeWidth={1.5} />
    <p className="mt-2 font-semibold text-sm">{tx('Aday henüz detaylı profil bilgisi eklememiş.')}</p>
    <p className="mt-0.5 font-normal text-ink-sub text-row">
      {tx('Sadece temel iletişim bilgileri mevcut.')}
    </p>
  </Card>
);
