/*
 * Draws the games of one round as a list of cards, then a line naming who has the bye. Once per
 * render the view works out whether few enough games lack a result to show watcher counts, and
 * hands that to the rows along with whether the viewer plays in each. A row picks its wording from
 * the result first, then from the end of the tournament, then from whose game it is. The watcher
 * count is a component of its own, so its subscription lasts only while a live row shows it.
 */
import { Eye, Play } from 'lucide-react';
import { useWatchers } from '@/components/chess/game/useWatchers';
import { PressLayer } from '@/components/ui/PressLayer';
import type { TournamentPairing, TournamentRound } from '@/services/chess/tournament';
import { Rows } from './Rows';

type TournamentRoundViewProps = {
  round: TournamentRound;
  /**
   * Left undefined, it marks no row as the viewer's own.
   */
  myUid?: string;
  onOpenGame: (gameId: string) => void;
  /** Who sits this round out. */
  byeName?: string;
  /** The tournament has ended: games without a result were cancelled. */
  isOver?: boolean;
};

/** Each badge keeps a listener of its own. */
const MOST_BADGES = 12;

export function TournamentRoundView({
  round,
  myUid,
  onOpenGame,
  byeName,
  isOver = false,
}: TournamentRoundViewProps) {
  const { pairings, byeUid } = round;
  // Only games without a result count, and the answer holds for the whole list. Of 14 games, 13
  // live ones show no badge at all; once one more ends, the 12 still live all get theirs.
  const hasBadges = pairings.filter(({ result }) => !result).length <= MOST_BADGES;
  return (
    <>
      <Rows items={pairings} height={88}>
        {(pairing) => (
          <PairingRow
            key={pairing.gameId}
            pairing={pairing}
            isMine={myUid !== undefined && [pairing.whiteUid, pairing.blackUid].includes(myUid)}
            hasBadge={hasBadges}
            isOver={isOver}
            onOpen={() => onOpenGame(pairing.gameId)}
          />
        )}
      </Rows>
      {byeUid && (
        <p className="mt-0.5 text-center text-ink-sub text-sm">
          Bye (bu tur maçsız +1 puan): <b className="font-semibold text-ink">{byeName ?? byeUid}</b>
        </p>
      )}
    </>
  );
}

type PairingRowProps = {
  pairing: TournamentPairing;
  isMine: boolean;
  hasBadge: boolean;
  isOver: boolean;
  onOpen: () => void;
};

/**
 * Both strings set border and background, so a card takes exactly one of them; with both, the
 * order in the stylesheet would decide.
 */
const MINE = 'border-blue-300 bg-blue-50 dark:border-blue-500/40 dark:bg-blue-500/12';
const OTHERS = 'border-line bg-card hover:bg-surface-alt';

/**
 * A result outranks isOver: a game that ended 1-0 can still be replayed after the tournament,
 * while one without a result reads as cancelled. Whatever the state, pressing the card calls
 * onOpen.
 */
const PairingRow = ({ pairing, isMine, hasBadge, isOver, onOpen }: PairingRowProps) => {
  const { gameId, whiteName, blackName, result } = pairing;
  return (
    <div className="pb-2.5">
      <div
        className={`relative rounded-2xl border p-3 transition-colors duration-150 ${isMine ? MINE : OTHERS}`}
      >
        <PressLayer aria-label={`${whiteName} – ${blackName}`} onClick={onOpen} />
        <div className="grid cramped:grid-cols-1 grid-cols-[1fr_auto_1fr] cramped:justify-items-center items-center gap-3 font-semibold text-[15px]/5">
          <span className="max-w-full truncate text-right">{whiteName}</span>
          <span className="min-w-10 rounded-lg bg-surface-selected px-2 py-1 text-center font-bold text-[13px]/4 tabular-nums">
            {result ?? 'vs'}
          </span>
          <span className="max-w-full truncate">{blackName}</span>
        </div>
        <div className="mt-2 flex min-h-5 flex-wrap items-center justify-center gap-1.5 font-medium text-[13px]/5 text-ink-sub">
          {result ? (
            'Bitti · kaydı izle'
          ) : isOver ? (
            'Oyun iptal edildi'
          ) : (
            <>
              <i aria-hidden className="size-2 rounded-full bg-red-500" /> Canlı ·
              {isMine ? (
                <b className="flex items-center gap-1 text-blue-700 dark:text-blue-300">
                  <Play aria-hidden className="size-3.5 fill-current" /> Senin maçın — oyna
                </b>
              ) : (
                <span className="flex items-center gap-1">
                  <Eye aria-hidden className="size-4" /> İzle
                </span>
              )}
              {hasBadge && <WatcherBadge gameId={gameId} />}
            </>
          )}
        </div>
      </div>
    </div>
  );
};

function WatcherBadge({ gameId }: { gameId: string }) {
  // The hook has to run before the early return, since React needs the same hooks on every render.
  const watchers = useWatchers(gameId, null);
  if (watchers === 0) return null;
  return (
    <span className="ml-1 inline-flex min-h-5 items-center gap-1 rounded-full bg-red-600 px-2 font-bold text-[11px]/4 text-white tabular-nums">
      <Eye aria-hidden className="size-3" /> {watchers}
      <span className="sr-only">izleyici</span>
    </span>
  );
}
