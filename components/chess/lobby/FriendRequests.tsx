import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import type { FriendRequest } from '@/services/friends/friendRequest';
import { AnswerButtons } from './AnswerButtons';
import { LobbySection } from './LobbySection';
import { PlayerRow } from './PlayerRow';

/** A row stays until the backend has taken the answered request away. */
export function FriendRequests({ requests }: { requests: readonly FriendRequest[] }) {
  const { busy, run } = useBusy();
  const [answered, setAnswered] = useState<string>();

  const answer = (from: string, accept: boolean) =>
    run(async () => {
      setAnswered(from);
      try {
        const { respondFriendRequest } = await import('@/services/friends/friendCalls');
        await respondFriendRequest(from, accept);
      } catch {
        // The request still stands, and its buttons work again.
      }
    });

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
              busy={busy && answered === from}
              onAnswer={(accept) => answer(from, accept)}
            />
          </PlayerRow>
        ))}
      </ul>
    </LobbySection>
  );
}
