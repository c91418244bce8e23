import { useFriendAnswer } from '@/components/messaging/friends/useFriendAnswer';
import type { FriendRequest } from '@/services/friends/friendRequest';
import { AnswerButtons } from './AnswerButtons';
import { LobbySection } from './LobbySection';
import { PlayerRow } from './PlayerRow';

/** A row stays until the backend has taken the answered request away. */
export function FriendRequests({ requests }: { requests: readonly FriendRequest[] }) {
  const { answering, answer } = useFriendAnswer();
  if (requests.length === 0) return null;
  return (
    <LobbySection title="ARKADAŞLIK İSTEKLERİ">
      <ul>
        {requests.map(({ id, from = '', fromName = '', fromPhoto, fromRank, fromVessel }) => (
          <PlayerRow
            key={id}
            player={{ name: fromName, photoURL: fromPhoto, rank: fromRank, vessel: fromVessel }}
            size={40}
          >
            <AnswerButtons
              no={`${fromName}: isteği reddet`}
              yes={`${fromName}: isteği kabul et`}
              busy={answering === from}
              onAnswer={(accept) => answer(from, accept)}
            />
          </PlayerRow>
        ))}
      </ul>
    </LobbySection>
  );
}
