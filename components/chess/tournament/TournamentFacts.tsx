/*
 * Sums up a tournament in one card: place, participants, rounds and move time as rows with icons,
 * then organiser and status, and a description if there is one. Line breaks in the description are
 * kept.
 */
import { Repeat, Ship, Users } from 'lucide-react';
import { Card } from '@/components/ui/Card';
import type { Icon } from '@/components/ui/theme/tones';
import type { Tournament } from '@/services/chess/tournament';
import { placeOf, STATUS_LABELS } from '@/services/chess/tournamentLabels';
import { formatMoveTime } from '@/utils/chess/tempo';

export function TournamentFacts({ tournament }: { tournament: Tournament }) {
  const { status, currentRound, roundCount, description, moveTimeLimitHours } = tournament;
  const { organizerName, participantCount, maxParticipants } = tournament;
  // Only a running tournament names its round: round 2 of 5 gives " (2/5. tur)". The leading space
  // parts it from the status label it is joined to.
  const inRound = status === 'running' ? ` (${currentRound}/${roundCount}. tur)` : '';
  return (
    <Card as="section">
      <ul className="space-y-2.5 font-semibold text-[15px]/5.5">
        <Fact icon={Ship}>{placeOf(tournament)}</Fact>
        <Fact icon={Users}>{`${participantCount}/${maxParticipants}`}</Fact>
        <Fact icon={Repeat}>{`${roundCount} tur · hamle ${formatMoveTime(moveTimeLimitHours)}`}</Fact>
      </ul>
      <p className="mt-3.5 text-ink-sub text-sm/5.5">
        {`Düzenleyen: ${organizerName} · Durum: ${STATUS_LABELS[status]}${inRound}`}
      </p>
      {description && (
        <p className="wrap-break-word mt-3.5 whitespace-pre-line border-line border-t pt-3.5 text-[15px]/6">
          {description}
        </p>
      )}
    </Card>
  );
}

/**
 * children is a single string, so callers with several values build one template literal; text
 * mixed with braces would arrive as an array and fail the type.
 */
const Fact = ({ icon: Glyph, children }: { icon: Icon; children: string }) => (
  <li className="flex items-center gap-3">
    <Glyph aria-hidden className="size-5 shrink-0 text-ink-sub" />
    <span className="wrap-break-word min-w-0">{children}</span>
  </li>
);
