/*
 * Draws the points table in the order it is given, highlights the viewer's row and, if friendship
 * functions are passed in, offers a friend button beside the other players. The header and the
 * rows are separate grids that share one column template, which keeps them aligned. While there
 * are no standings a dashed card takes the table's place.
 */
import { FriendButton } from '@/components/chess/challenge/FriendButton';
import type { Friendship } from '@/components/chess/challenge/useFriendships';
import { DashedCard } from '@/components/chess/lobby/DashedCard';
import type { StandingsEntry } from '@/services/chess/tournament';
import { scoreText } from '@/utils/chess/scoreText';
import { PlayerName } from './PlayerName';
import { Rows } from './Rows';

export type Friendships = {
  friendshipWith: (uid: string) => Friendship;
  askFriend: (uid: string, name: string) => void;
};

type TournamentStandingsProps = {
  /** The best first. */
  standings: readonly StandingsEntry[];
  /**
   * Undefined matches no entry: no row is highlighted, and none is left without its friend button.
   */
  myUid?: string;
  /** Without them nobody can be asked here. */
  friendships?: Friendships;
};

/**
 * Tailwind finds classes by scanning the source text, so both templates are written out in full.
 * The second adds 48px for the button in place of the right padding; the header and the viewer's
 * own row leave that column empty.
 */
const COLUMNS = 'grid grid-cols-[28px_minmax(0,1fr)_36px_44px] items-center pr-3';
const WITH_FRIENDS = 'grid grid-cols-[28px_minmax(0,1fr)_36px_44px_48px] items-center';

/**
 * The place is the index plus one, so the caller's sorting decides it. Two players level on points
 * in the first two entries still show as 1 and 2.
 */
export function TournamentStandings({ standings, myUid, friendships }: TournamentStandingsProps) {
  if (standings.length === 0) return <DashedCard>Puan tablosu ilk tur tamamlanınca oluşur</DashedCard>;
  const columns = friendships ? WITH_FRIENDS : COLUMNS;
  return (
    <div className="overflow-clip rounded-card border border-line bg-card text-sm shadow-card">
      <div
        aria-hidden
        className={`min-h-10 bg-surface-alt font-semibold text-caption text-ink-sub ${columns}`}
      >
        <span className="pl-2 text-center">#</span>
        <span className="pl-2">Oyuncu</span>
        <span className="text-right">Puan</span>
        <span className="text-right">Buch.</span>
      </div>
      <Rows items={standings} height={73}>
        {(entry, place) => (
          <div
            key={entry.uid}
            className={`min-h-16 border-line border-t py-2 ${columns} ${entry.uid === myUid ? 'bg-blue-50 dark:bg-blue-500/12' : ''}`}
          >
            <span className="pl-2 text-center font-bold tabular-nums">{place + 1}</span>
            <div className="pl-2">
              <PlayerName player={entry} isMe={entry.uid === myUid} size={28} />
            </div>
            <span className="text-right font-extrabold text-body tabular-nums">
              {scoreText(entry.score)}
              <span className="sr-only"> puan</span>
            </span>
            <span className="text-right text-ink-sub tabular-nums">
              {scoreText(entry.buchholz)}
              <span className="sr-only"> Buchholz</span>
            </span>
            {friendships && entry.uid !== myUid && (
              <FriendButton
                name={entry.name}
                friendship={friendships.friendshipWith(entry.uid)}
                onAsk={() => friendships.askFriend(entry.uid, entry.name)}
              />
            )}
          </div>
        )}
      </Rows>
    </div>
  );
}
