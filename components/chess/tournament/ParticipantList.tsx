import { MessageCircle, Users } from 'lucide-react';
import { FriendButton } from '@/components/chess/challenge/FriendButton';
import { IconButton } from '@/components/ui/IconButton';
import type { TournamentParticipant } from '@/services/chess/tournament';
import { joinFilled } from '@/utils/text/joinFilled';
import { PlayerName } from './PlayerName';
import type { Friendships } from './TournamentStandings';

type ParticipantListProps = {
  participants: readonly TournamentParticipant[];
  myUid?: string;
  /** Without them nobody can be asked here. */
  friendships?: Friendships;
  onWrite: (to: TournamentParticipant) => void;
};

export function ParticipantList({ participants, myUid, friendships, onWrite }: ParticipantListProps) {
  if (participants.length === 0)
    return (
      <div className="grid justify-items-center gap-2 rounded-card border border-line-strong border-dashed px-6 py-8 text-ink-sub text-sm">
        <Users aria-hidden strokeWidth={1.5} className="size-8" />
        Henüz katılan yok.
      </div>
    );
  return (
    <ul className="divide-y divide-line overflow-hidden rounded-card border border-line bg-card shadow-card">
      {participants.map((player) => {
        const { uid, name, rank, companyName, ratingAtJoin } = player;
        const isMe = uid === myUid;
        return (
          <li
            key={uid}
            className={`flex min-h-17 cramped:flex-wrap items-center gap-2 py-2 pl-4 ${isMe ? 'bg-blue-50 pr-4 dark:bg-blue-500/12' : 'pr-2'}`}
          >
            <PlayerName
              player={player}
              isMe={isMe}
              detail={joinFilled([rank, companyName], ' · ') || 'Denizci'}
              size={40}
            />
            <span className="font-bold text-sm tabular-nums">{ratingAtJoin}</span>
            {!isMe && (
              <span className="flex items-center">
                {friendships && (
                  <FriendButton
                    name={name}
                    friendship={friendships.friendshipWith(uid)}
                    onAsk={() => friendships.askFriend(uid, name)}
                  />
                )}
                <IconButton
                  icon={MessageCircle}
                  label={`${name} adlı kişiye mesaj yaz`}
                  round
                  onClick={() => onWrite(player)}
                />
              </span>
            )}
          </li>
        );
      })}
    </ul>
  );
}
