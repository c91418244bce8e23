/*
 * Shows one round of a tournament, with a row of chips to choose another. The round is looked up
 * anew on each render, so fresh data for it is shown without touching the choice.
 */
import { useState } from 'react';
import { Chip } from '@/components/ui/Chip';
import { ScrollRow } from '@/components/ui/ScrollRow';
import type { TournamentRound } from '@/services/chess/tournament';
import { TournamentRoundView } from './TournamentRoundView';

type RoundsSectionProps = {
  /** At least one. */
  rounds: readonly TournamentRound[];
  currentRound: number;
  myUid?: string;
  nameOf: (uid: string) => string | undefined;
  onOpenGame: (gameId: string) => void;
  isOver: boolean;
};

export function RoundsSection({ rounds, currentRound, nameOf, ...view }: RoundsSectionProps) {
  // Undefined until a chip is pressed, so the view moves along with currentRound; after that the
  // choice holds. If no round has the wanted number the last one is taken: with rounds 1 to 3 and
  // currentRound 4, that is round 3.
  const [chosen, setChosen] = useState<number>();
  const round =
    rounds.find(({ roundNumber }) => roundNumber === (chosen ?? currentRound)) ?? rounds[rounds.length - 1]!;
  return (
    <>
      {!view.isOver && (
        <p className="text-ink-sub text-sm">
          Bir maça dokunarak canlı izleyebilirsin — kaç kişinin izlediği maçın yanında görünür.
        </p>
      )}
      <div className="my-2">
        <ScrollRow label="Turlar">
          {rounds.map(({ roundNumber }) => (
            <Chip
              key={roundNumber}
              size="sm"
              selected={roundNumber === round.roundNumber}
              onClick={() => setChosen(roundNumber)}
            >
              {roundNumber}. Tur
            </Chip>
          ))}
        </ScrollRow>
      </div>
      <TournamentRoundView
        round={round}
        byeName={round.byeUid ? nameOf(round.byeUid) : undefined}
        {...view}
      />
    </>
  );
}
