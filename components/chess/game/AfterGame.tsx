/*
 * Offers the ways on from a finished game. A tournament game leads back to its tournament; any
 * other gives a player a rematch and the chess centre. The rematch opens a `ChallengeSheet` with
 * the old move time, and a sent challenge takes the user to the new game.
 */
import { RotateCcw, Trophy } from 'lucide-react';
import { useState } from 'react';
import { ChallengeSheet } from '@/components/chess/challenge/ChallengeSheet';
import { Button } from '@/components/ui/Button';
import { useReturnTo } from '@/components/ui/useGoBack';
import { tx } from '@/i18n/tx';
import { useIsShown, useRouter } from '@/router';
import type { ChessGame, ChessPlayer } from '@/services/chess/chessGame';
import { NOBODY } from '@/utils/nobody';
import { PAIR } from './GameButtons';

type AfterGameProps = {
  game: ChessGame;
  /** None for onlookers. */
  opponent: ChessPlayer | null;
};

/** Where a finished game leads. */
export function AfterGame({ game, opponent }: AfterGameProps) {
  const router = useRouter();
  const isShown = useIsShown();
  const returnTo = useReturnTo();
  const [isRematchOpen, setRematchOpen] = useState(false);
  // Comes before the check for an opponent, so onlookers get the way back to the tournament too.
  // Without a tournament id nothing is shown.
  if (game.type === 'tournament')
    return (
      game.tournamentId && (
        <Button size="lg" icon={Trophy} onClick={() => returnTo(`/chess/tournament/${game.tournamentId}`)}>
          {tx('Turnuvaya Dön · Puan Tablosu')}
        </Button>
      )
    );
  if (!opponent) return null;
  // An opponent who is `NOBODY` cannot be challenged, so the remaining button takes the full width
  // instead of half a pair.
  return (
    <div className={opponent.uid === NOBODY.uid ? 'grid' : PAIR}>
      {opponent.uid !== NOBODY.uid && (
        <Button size="lg" icon={RotateCcw} className="px-3!" onClick={() => setRematchOpen(true)}>
          {tx('Rövanş Oyna')}
        </Button>
      )}
      <Button tone="plain" size="lg" className="px-3!" onClick={() => returnTo('/chess')}>
        {tx('Satranç Merkezi')}
      </Button>
      <ChallengeSheet
        visible={isRematchOpen}
        opponent={opponent}
        defaultTimeLimit={game.moveTimeLimitHours}
        onClose={() => setRematchOpen(false)}
        onCreated={(id) => {
          setRematchOpen(false);
          // Replaces the finished game in the history, and only if the user is still on this
          // screen when the answer comes.
          if (isShown()) router.replace(`/chess/game/${id}`);
        }}
      />
    </div>
  );
}
