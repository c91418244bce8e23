/*
 * Draws one tournament as a pressable card: name and status badge on top, then organizer, place,
 * entrants and rounds, and a strip for the prize when there is a text for it. It holds no state:
 * the values come from the tournament passed in, and a press goes straight to `onPress`.
 */
import { Gift, Ship, Users } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import type { Icon, Tone } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import type { Tournament, TournamentStatus } from '@/services/chess/tournament';
import { placeOf, STATUS_LABELS } from '@/services/chess/tournamentLabels';

/**
 * Typed over the whole status union, so a status added there fails to compile until it gets a tone
 * here.
 */
const TONES: Record<TournamentStatus, Tone> = {
  draft: 'neutral',
  registration: 'ok',
  running: 'blue',
  finished: 'neutral',
  cancelled: 'danger',
};

type TournamentCardProps = { tournament: Tournament; onPress: () => void };

export function TournamentCard({ tournament, onPress }: TournamentCardProps) {
  const { name, status, organizerName, participantCount, maxParticipants, roundCount, prizeText } =
    tournament;
  return (
    <Card onClick={onPress} label={name} padding="tight" className="flex flex-col">
      <div className="flex items-start justify-between gap-3 cramped:flex-wrap">
        <h3 className="line-clamp-2 cramped:line-clamp-none font-bold text-body/5.5">{name}</h3>
        <Badge tone={TONES[status]} dot>
          {tx(STATUS_LABELS[status])}
        </Badge>
      </div>
      <p className="mt-0.5 truncate text-[13px]/5 text-ink-sub">{organizerName}</p>
      <ul className="my-3 flex flex-wrap gap-x-4 last:mb-0 gap-y-1 font-medium text-[13px]/5 text-ink-sub">
        <Entry icon={Ship}>{placeOf(tournament, tx)}</Entry>
        <Entry icon={Users}>{`${participantCount}/${maxParticipants}`}</Entry>
        <li>{tx('{roundCount} tur', { roundCount })}</li>
      </ul>
      {prizeText && (
        <p className="mt-auto flex items-center gap-2 rounded-xl bg-warn-soft px-3 py-2 font-semibold text-[13px]/5 text-warn">
          <Gift aria-hidden className="size-4 shrink-0" />
          <span className="truncate">{prizeText}</span>
        </p>
      )}
    </Card>
  );
}

/**
 * `icon` is renamed because JSX takes a lower-case tag for an HTML element. `min-w-0` lets the
 * flex item shrink below the width of its text; without it a long place would not be cut by
 * `truncate`.
 */
const Entry = ({ icon: Glyph, children }: { icon: Icon; children: string }) => (
  <li className="flex min-w-0 items-center gap-1.5">
    <Glyph aria-hidden className="size-4 shrink-0" />
    <span className="truncate">{children}</span>
  </li>
);
