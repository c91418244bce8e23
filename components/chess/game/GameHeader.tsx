/*
 * Draws the top line of a game: the way back, a title, and badges for the watcher count, for
 * spectating and for a lost connection. The signed-in user is turned into a viewer record and
 * handed to useWatchers with the game's id; the number that comes back feeds the red badge, which
 * stays away at zero. A tournament game carries its round in the title.
 */
import { Eye } from 'lucide-react';
import { memo } from 'react';
import { useAuth } from '@/components/core/useAuth';
import { BackButton } from '@/components/ui/BackButton';
import { Badge } from '@/components/ui/Badge';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Spectator } from '@/services/chess/spectators';
import { useWatchers } from './useWatchers';

type GameHeaderProps = { game: ChessGame; spectating: boolean; isOnline: boolean };

export const GameHeader = memo(function GameHeader({ game, spectating, isOnline }: GameHeaderProps) {
  const watchers = useWatchers(game.id, useViewer(!spectating));
  return (
    <header className="mx-auto flex min-h-16 low:min-h-13 max-w-[504px] cramped:flex-wrap items-center gap-2 px-3 pt-[env(safe-area-inset-top)] lg:mt-4 lg:max-w-[928px] lying:max-w-none">
      <BackButton fallback="/chess" />
      <h1 className="wrap-break-word min-w-0 flex-1 font-bold text-h4">
        {game.type === 'tournament'
          ? tx('Turnuva · {round}. Tur', { round: game.roundNumber })
          : tx('Satranç')}
      </h1>
      {watchers > 0 && (
        <Badge icon={Eye} tone="danger">
          {watchers}
          <span className="sr-only"> {tx('izleyici')}</span>
        </Badge>
      )}
      {spectating && (
        <Badge icon={Eye} tone="blue">
          {tx('İZLİYORSUN')}
        </Badge>
      )}
      {!isOnline && <Badge tone="warn">{tx('Çevrimdışı')}</Badge>}
    </header>
  );
});

/**
 * Gives null while nobody is signed in, but only after useAuth has run, so the order of hooks
 * stays the same.
 */
function useViewer(isPlayer: boolean): Spectator | null {
  const { user, userData } = useAuth();
  if (!user) return null;
  // Not every kind of user has this field, hence the test before reading it.
  const known = 'displayName' in user ? user.displayName : null;
  // An empty name counts as none because of `||`: the profile comes first, then the account, then
  // 'Denizci'.
  return {
    uid: user.uid,
    name: userData?.name || known || 'Denizci',
    photoURL: userData?.photoURL || user.photoURL || null,
    isPlayer,
  };
}
