/*
 * Draws one application in the interview stage as a card: who it is, for which rank or post, how
 * far things stand and when they are to meet. The status picks the chip, which also goes into the
 * card's label, while Plan adds the meeting if there is one. A click hands the whole application
 * back through onOpen.
 */
import { memo } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import type { Tone } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { interviewPlanOf } from '@/services/applications/interview';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import { initialOf } from '@/utils/text/initials';

/**
 * The label is a text yet to be translated; the card passes it through tx both for the badge and
 * for its spoken label.
 */
type Chip = { label: string; tone: Tone };

/**
 * Deliberately partial: a status without an entry still gets a chip, with its raw name and a
 * neutral tone.
 */
const CHIPS: { [status in ApplicationStatus]?: Chip } = {
  interview_requested: { label: txk('Bekliyor'), tone: 'warn' },
  candidate_accepted: { label: txk('Kabul Etti'), tone: 'blue' },
  interview_confirmed: { label: txk('Onaylandı ✅'), tone: 'ok' },
  reschedule_requested: { label: txk('Yeni Saat İstedi'), tone: 'violet' },
  async_interview: { label: txk('Mülakat Gönderildi'), tone: 'violet' },
  interview_submitted: { label: txk('Mülakat Yanıtlandı'), tone: 'blue' },
};

/**
 * The keys are matched against plan.type in Plan.
 */
const KINDS = {
  online: { mark: '🖥️', name: txk('Online') },
  office: { mark: '🏢', name: txk('Ofis') },
  ship: { mark: '⚓', name: txk('Gemi') },
};

type HandshakeCardProps = {
  application: Application;
  /** What the post seeks. */
  rank?: string;
  /**
   * Gets the application as an argument, so the parent can pass one function to all cards and need
   * not make a new one for each.
   */
  onOpen: (application: Application) => void;
};

/**
 * Drawing is skipped while application, rank and onOpen stay the same objects or values. A parent
 * that makes a new onOpen on each render loses this.
 */
export const HandshakeCard = memo(function HandshakeCard({ application, rank, onOpen }: HandshakeCardProps) {
  // The defaults step in only for undefined. A position on the application itself wins over the
  // rank of the post; if both are missing, the line below the name shows the job title, and
  // failing that the word for a post.
  const { candidateName, jobTitle, position = rank, status = 'pending' } = application;
  const name = candidateName || tx('Aday');
  // A missing status has become 'pending' by now. As CHIPS has no such entry, the chip reads
  // "pending" in the neutral tone.
  const chip: Chip = CHIPS[status] ?? { label: status, tone: 'neutral' };
  return (
    <Card
      as="article"
      size="sm"
      padding="none"
      label={`${name}, ${tx(chip.label)}`}
      className="flex flex-col"
      onClick={() => onOpen(application)}
    >
      <div className="flex flex-1 flex-col gap-3 p-4">
        <header className="flex items-center gap-3">
          <span
            aria-hidden
            className="grid size-11 shrink-0 place-items-center rounded-full bg-accent-soft font-bold text-accent-ink text-body"
          >
            {initialOf(candidateName)}
          </span>
          <div className="min-w-0 flex-1">
            <h2 className="truncate font-bold text-body">{name}</h2>
            <p className="truncate font-normal text-ink-sub text-section">
              {tx(position || jobTitle || txk('İlan'))}
            </p>
          </div>
        </header>
        <Badge tone={chip.tone} className="self-start">
          {tx(chip.label)}
        </Badge>
        <Plan application={application} />
      </div>
      <footer className="flex items-center justify-between gap-3 border-line border-t px-4 py-3 text-section">
        <span className="wrap-break-word line-clamp-2 font-normal text-ink-sub">
          {tx(jobTitle || txk('İlan'))}
        </span>
        <span className="shrink-0 font-semibold text-accent-ink">{tx('Detay Gör >')}</span>
      </footer>
    </Card>
  );
});

function Plan({ application }: { application: Application }) {
  const plan = interviewPlanOf(application);
  // An application without a plan shows no box at all, rather than one with an unknown date.
  if (!plan) return null;
  // The firmest date comes first: the accepted one, then the agreed one, then the first of those
  // proposed. With neither of the first two and dates ["A", "B"], the card shows "A"; with none at
  // all it says that the date is uncertain.
  const { acceptedDate, agreedDate } = application;
  // Falls back twice: a missing type counts as 'ship', and a stored type that KINDS does not have
  // ends there too.
  const { mark, name } = KINDS[plan.type ?? 'ship'] ?? KINDS.ship;
  return (
    <div className="space-y-1 rounded-xl bg-surface-hover px-3 py-2.5 text-section">
      <p className="font-semibold">
        📅 {acceptedDate || agreedDate || plan.dates[0] || tx('Tarih belirsiz')}
      </p>
      <p className="truncate font-normal text-ink-sub">
        {mark} {tx(name)}
        {plan.reviewer && ` · ${plan.reviewer}`}
      </p>
    </div>
  );
}
