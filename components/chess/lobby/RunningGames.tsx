/*
 * Shows the most urgent running game as a large card, the others as rows that unfold on a press,
 * and below them the user's own waiting invitations. It does not sort: whatever comes first in the
 * list gets the card. Only that card stands inside the load state; the fold button, the rows and
 * the invitations depend solely on whether they have entries.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { useState } from 'react';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Pressable } from '@/components/ui/Pressable';
import type { ChessGame } from '@/services/chess/chessGame';
import type { LoadedList } from '@/utils/loading';
import { ActiveGameCard } from './ActiveGameCard';
import { ChallengeCard } from './ChallengeCard';
import { DashedCard } from './DashedCard';
import { GameRow } from './GameRow';
import { LobbySection } from './LobbySection';

type RunningGamesProps = {
  myUid: string;
  /** The most urgent first. */
  running: LoadedList<ChessGame>;
  /** The user's own invitations that wait for an answer. */
  outgoing: readonly ChessGame[];
  onOpenGame: (gameId: string) => void;
};

export function RunningGames({ myUid, running, outgoing, onOpenGame }: RunningGamesProps) {
  // Outlives changes of the list: if the other games go and new ones come, those are unfolded at
  // once.
  const [unfolded, setUnfolded] = useState(false);
  // An empty list leaves first undefined and others empty. One game gets the card and the title
  // 'OYUNUM'; with three, the card takes the first and the button offers 'Diğer 2 oyunu göster'.
  const [first, ...others] = running.items;
  const Arrow = unfolded ? ChevronUp : ChevronDown;
  // With an invitation waiting, the empty state is false instead of the dashed card, because the
  // invitation below already fills the section and the hint to challenge somebody would contradict
  // it.
  return (
    <LobbySection title={others.length > 0 ? 'SIRADAKİ OYUNUN' : 'OYUNUM'}>
      <div className="space-y-3">
        <LoadState
          list={running}
          failure="Oyunların yüklenemedi."
          skeleton={<div className="shimmer h-40 rounded-card" />}
          empty={
            outgoing.length === 0 && <DashedCard>Aktif oyunun yok. Bir arkadaşına meydan oku!</DashedCard>
          }
        >
          {first && (
            <ActiveGameCard key={first.id} game={first} myUid={myUid} onPress={() => onOpenGame(first.id)} />
          )}
        </LoadState>
        {others.length > 0 && (
          <Pressable
            aria-expanded={unfolded}
            onClick={() => setUnfolded(!unfolded)}
            className="press mx-auto flex min-h-11 items-center gap-1.5 rounded-xl px-4 font-semibold text-blue-700 text-sm hover:bg-surface-hover dark:text-blue-300"
          >
            {unfolded ? 'Diğer oyunları gizle' : `Diğer ${others.length} oyunu göster`}
            <Arrow aria-hidden className="size-4" />
          </Pressable>
        )}
        {unfolded && others.length > 0 && (
          <ul>
            {others.map((game) => (
              <GameRow key={game.id} game={game} myUid={myUid} onPress={() => onOpenGame(game.id)} />
            ))}
          </ul>
        )}
        {outgoing.length > 0 && (
          <ul className="space-y-3">
            {outgoing.map((game) => (
              <ChallengeCard key={game.id} game={game} myUid={myUid} />
            ))}
          </ul>
        )}
      </div>
    </LobbySection>
  );
}
