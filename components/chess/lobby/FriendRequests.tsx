/*
 * Lists the friend requests that wait for the user, each with its sender and two answer buttons,
 * and takes no room when there are none. Having them on the screen also marks them as seen,
 * through a service that is loaded only when there is something to mark.
 */
import { useEffect } from 'react';
import { Rows } from '@/components/chess/tournament/Rows';
import { useFriendRequests } from '@/components/messaging/friends/useFriendRequests';
import { quietly } from '@/utils/quietly';
import { AnswerButtons } from './AnswerButtons';
import { LobbySection } from './LobbySection';
import { PlayerRow } from './PlayerRow';

export function FriendRequests({ uid }: { uid: string }) {
  const { requests, answering, answer } = useFriendRequests(uid);
  useEffect(() => {
    // Compared with true, so that a request without the field counts as unseen.
    const unseen = requests.filter(({ seenByTo }) => seenByTo !== true).map(({ id }) => id);
    // Without this the service would be loaded and called with an empty list whenever the requests
    // change.
    if (unseen.length === 0) return;
    import('@/services/friends/friendRequests').then(
      ({ markRequestsSeen }) => markRequestsSeen(unseen),
      quietly, // marked the next time
    );
  }, [requests]);

  // Must stay below the effect: hooks have to run in the same order on each render.
  if (requests.length === 0) return null;
  return (
    <LobbySection title="ARKADAŞLIK İSTEKLERİ">
      <Rows items={requests} height={64}>
        {({ id, from = '', fromName = '', fromPhoto, fromRank, fromVessel }) => (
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
        )}
      </Rows>
    </LobbySection>
  );
}
