/*
 * Lists those who joined a tournament with their rating at that time, and beside everybody but the
 * viewer the buttons for friendship and messages. Rows calls the function below with a player and
 * a place counted from 0. The list keeps no state: friendships and writing are handled by whoever
 * passes them in.
 */
import { MessageCircle, Users } from 'lucide-react';
import { FriendButton } from '@/components/chess/challenge/FriendButton';
import { DashedCard } from '@/components/chess/lobby/DashedCard';
import { IconButton } from '@/components/ui/IconButton';
import type { TournamentParticipant } from '@/services/chess/tournament';
import { PlayerName } from './PlayerName';
import { Rows } from './Rows';
import type { Friendships } from './TournamentStandings';

type ParticipantListProps = {
  /**
   * Drawn in the order given, as nothing is sorted here.
   */
  participants: readonly TournamentParticipant[];
  /**
   * When it is left out no row is the viewer's own, so every row gets the message button.
   */
  myUid?: string;
  /** Without them nobody can be asked here. */
  friendships?: Friendships;
  onWrite: (to: TournamentParticipant) => void;
};

export function ParticipantList({ participants, myUid, friendships, onWrite }: ParticipantListProps) {
  if (participants.length === 0) return <DashedCard icon={Users}>Henüz katılan yok.</DashedCard>;
  return (
    <div className="overflow-clip rounded-card border border-line bg-card shadow-card">
      <Rows items={participants} height={73}>
        {(player, place) => {
          // "Denizci" stands in for a missing rank only if the company is missing too, so that
          // something is shown under the name. The row at place 0 goes without a top border, and
          // the key is needed by Rows, which reads it for the list item around the row.
          const { uid, name, rank, companyName, ratingAtJoin } = player;
          const isMe = uid === myUid;
          return (
            <div
              key={uid}
              className={`flex min-h-17 cramped:flex-wrap items-center gap-2 py-2 pl-4 ${place > 0 ? 'border-line border-t' : ''} ${isMe ? 'bg-blue-50 pr-4 dark:bg-blue-500/12' : 'pr-2'}`}
            >
              <PlayerName
                player={{ ...player, rank: rank || (companyName ? '' : 'Denizci') }}
                isMe={isMe}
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
            </div>
          );
        }}
      </Rows>
    </div>
  );
}
