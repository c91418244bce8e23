import { FriendButton } from '@/components/chess/challenge/FriendButton';
import type { Friendship } from '@/components/chess/challenge/useFriendships';
import type { StandingsEntry } from '@/services/chess/tournament';
import { joinFilled } from '@/utils/text/joinFilled';
import { PlayerName } from './PlayerName';

export type Friendships = {
  friendshipWith: (uid: string) => Friendship;
  askFriend: (uid: string, name: string) => void;
};

type TournamentStandingsProps = {
  /** The best first. */
  standings: readonly StandingsEntry[];
  myUid?: string;
  /** Without them nobody can be asked here. */
  friendships?: Friendships;
};

export function TournamentStandings({ standings, myUid, friendships }: TournamentStandingsProps) {
  if (standings.length === 0)
    return (
      <p className="rounded-card border border-line-strong border-dashed px-6 py-8 text-center text-ink-sub text-sm">
        Puan tablosu ilk tur tamamlanınca oluşur
      </p>
    );
  return (
    <div className="overflow-hidden rounded-card border border-line bg-card shadow-card">
      <table className="w-full table-fixed text-sm">
        <thead className="bg-surface-alt text-caption text-ink-sub">
          <tr className="h-10 [&>th]:font-semibold">
            <th className="w-10 pl-2 text-center">#</th>
            <th className="px-2 text-left">Oyuncu</th>
            <th className="w-11 text-right">Puan</th>
            <th className="w-13 pr-2 text-right">Buch.</th>
            {friendships && <th className="w-12" aria-label="Arkadaşlık" />}
          </tr>
        </thead>
        <tbody className="divide-y divide-line">
          {standings.map((entry, index) => (
            <tr
              key={entry.uid}
              className={`h-16 [&>td]:py-2 ${entry.uid === myUid ? 'bg-blue-50 dark:bg-blue-500/12' : ''}`}
            >
              <td className="pl-2 text-center font-bold tabular-nums">{index + 1}</td>
              <td className="px-2">
                <PlayerName
                  player={entry}
                  isMe={entry.uid === myUid}
                  detail={joinFilled([entry.rank, entry.companyName], ' · ')}
                  size={28}
                />
              </td>
              <td className="text-right font-extrabold text-body tabular-nums">{entry.score}</td>
              <td className="pr-2 text-right text-ink-sub tabular-nums">{entry.buchholz}</td>
              {friendships && (
                <td>
                  {entry.uid !== myUid && (
                    <FriendButton
                      name={entry.name}
                      friendship={friendships.friendshipWith(entry.uid)}
                      onAsk={() => friendships.askFriend(entry.uid, entry.name)}
                    />
                  )}
                </td>
              )}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
