import { Badge } from '@/components/ui/Badge';
import { Bones } from '@/components/ui/Bones';
import { CardRow } from '@/components/ui/CardRow';
import type { Tone } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';

const REFUSED = { text: txk('Reddetti'), tone: 'danger' } as const;

const INVITE_STATUS_CHIPS: { readonly [status in ApplicationStatus]?: { text: string; tone: Tone } } = {
  interview_requested: { text: txk('Yanıt bekleniyor'), tone: 'accent' },
  candidate_accepted: { text: txk('Kabul etti'), tone: 'ok' },
  interview_confirmed: { text: txk('Görüşme kesinleşti'), tone: 'ok' },
  async_interview: { text: txk('Mülakat sürecinde'), tone: 'gold' },
  interview_submitted: { text: txk('Mülakat yanıtlandı'), tone: 'gold' },
  rejected: REFUSED,
  rejected_by_candidate: REFUSED,
  timed_out: { text: txk('Süresi doldu'), tone: 'neutral' },
};

/** One row however many there are: the search below stays in sight. */
export const SentInvitations = ({ invitations }: { invitations: readonly Application[] }) =>
  invitations.length > 0 && (
    <section>
      <h2 className="mb-1.5 text-ink-sub text-section">{tx('Gönderdiğim davetler')}</h2>
      <CardRow toRead label={tx('Gönderdiğim davetler')} width="w-64" gap="gap-2.5">
        {invitations.map((invitation) => (
          <Invitation key={invitation.id} invitation={invitation} />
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

function Invitation({
  invitation: { candidateName, jobTitle, acceptedDate, status },
}: {
  invitation: Application;
}) {
  const chip = status && INVITE_STATUS_CHIPS[status];
  return (
    <article className="flex h-full flex-col rounded-2xl border border-line bg-card px-4 py-3">
      <b className="truncate font-semibold text-sm">{candidateName || tx('Aday')}</b>
      <span className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub">
        {tx(jobTitle || 'İlan')}
        {acceptedDate && ` · ${acceptedDate}`}
      </span>
      <span className="mt-auto pt-2">
        <Badge tone={chip?.tone}>{chip ? tx(chip.text) : status || '-'}</Badge>
      </span>
    </article>
  );
}
