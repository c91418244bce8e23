/*
 * Shows the invitations a company has sent as a sideways row of cards, each with name, job, date
 * and a status chip. The chip comes from a table for invitations first and from the one for
 * applicants otherwise. A card can be pressed only when its status opens the contact details; the
 * press hands the whole invitation to onOpen. Skeleton cards of the same width stand in while the
 * list loads.
 */
import { useId } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Bones } from '@/components/ui/Bones';
import { CardRow } from '@/components/ui/CardRow';
import { PressLayer } from '@/components/ui/PressLayer';
import type { Tone } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import { isContactVisible } from '@/utils/applications/statusFacts';
import { applicantStatusChip } from '../applicants/statusChips';

/**
 * The label is a key, translated where the badge is drawn.
 */
type Chip = { label: string; tone: Tone };

/**
 * Shared by two statuses below, so that both kinds of refusal read alike.
 */
const REFUSED = { label: txk('Reddetti'), tone: 'danger' } as const;

/**
 * Holds only the statuses that need other words for an invitation than for an application. A
 * status left out is legal and falls through to applicantStatusChip.
 */
const INVITE_STATUS_CHIPS: { readonly [status in ApplicationStatus]?: Chip } = {
  interview_requested: { label: txk('Yanıt bekleniyor'), tone: 'accent' },
  candidate_accepted: { label: txk('Kabul etti'), tone: 'ok' },
  interview_confirmed: { label: txk('Görüşme kesinleşti'), tone: 'ok' },
  async_interview: { label: txk('Mülakat sürecinde'), tone: 'gold' },
  interview_submitted: { label: txk('Mülakat yanıtlandı'), tone: 'gold' },
  rejected: REFUSED,
  rejected_by_candidate: REFUSED,
  timed_out: { label: txk('Süresi doldu'), tone: 'neutral' },
};

/**
 * The screen has already taken out the invitations that await interview details; those are listed
 * above this row.
 */
type SentInvitationsProps = {
  invitations: readonly Application[];
  /** Of those whose contact details are open. */
  onOpen: (invitation: Application) => void;
};

/** One row however many there are: the search below stays in sight. */
export const SentInvitations = ({ invitations, onOpen }: SentInvitationsProps) =>
  invitations.length > 0 && (
    <section>
      <h2 className="mb-1.5 text-ink-sub text-section">{tx('Gönderdiğim davetler')}</h2>
      <CardRow toRead label={tx('Gönderdiğim davetler')} width="w-64" gap="gap-2.5">
        {invitations.map((invitation) => (
          <Invitation key={invitation.id} invitation={invitation} onOpen={onOpen} />
        ))}
      </CardRow>
    </section>
  );

/** Most companies have sent some: the search must not slip away from under a finger. */
export const InvitationBones = () => (
  <div aria-busy="true" className="overflow-hidden">
    <div className="shimmer mb-2.5 h-4 w-36" />
    <div className="flex gap-2.5 pb-1">
      <Bones count={5} className="h-26 w-64 shrink-0 rounded-2xl" />
    </div>
  </div>
);

/**
 * Takes the type of onOpen from the list, so the two cannot drift apart.
 */
type InvitationProps = Pick<SentInvitationsProps, 'onOpen'> & { invitation: Application };

function Invitation({ invitation, onOpen }: InvitationProps) {
  const { candidateName, jobTitle, acceptedDate, status } = invitation;
  // A missing status skips the table and goes to applicantStatusChip, as does one without an
  // entry. For timed_out the table answers with the neutral chip, and the second lookup is never
  // made.
  const { label, tone } = (status && INVITE_STATUS_CHIPS[status]) ?? applicantStatusChip(status);
  // The press layer has no text of its own, so it borrows the candidate's name as its label. The
  // id has to differ from card to card, or several layers would point to the same name.
  const nameId = useId();
  return (
    <article className="relative flex h-full flex-col rounded-2xl border border-line bg-card px-4 py-3">
      {isContactVisible(status) && <PressLayer onClick={() => onOpen(invitation)} aria-labelledby={nameId} />}
      <b id={nameId} className="truncate font-semibold text-sm">
        {candidateName || tx('Aday')}
      </b>
      <span className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub">
        {tx(jobTitle || 'İlan')}
        {acceptedDate && ` · ${acceptedDate}`}
      </span>
      <span className="mt-auto pt-2">
        <Badge tone={tone}>{tx(label)}</Badge>
      </span>
    </article>
  );
}
