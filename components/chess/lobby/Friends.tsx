/*
 * Lists the user's friends, each with a button that opens a sheet to challenge them. The chosen
 * friend is the state that opens and closes the sheet, while a second value remembers the last one
 * chosen. Once the sheet has created a game, it is closed and the game's id goes to the parent.
 * Without friends, a dashed card leads to the page for a new challenge.
 */
import { Swords, Users } from 'lucide-react';
import { useState } from 'react';
import { Rows } from '@/components/chess/tournament/Rows';
import { useLastGiven } from '@/components/core/useLastGiven';
import { Button } from '@/components/ui/Button';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useLive } from '@/services/backend/useLive';
import type { Friend } from '@/services/friends/friend';
import { friendsSource } from '@/services/friends/friendSources';
import { DashedCard } from './DashedCard';
import { LobbySection } from './LobbySection';
import { PlayerRow } from './PlayerRow';

/**
 * The sheet is a named export, so it is wrapped as the default of a module-like object. The
 * preload in the component asks for it before the first press.
 */
const ChallengeSheet = onDemand(async () => ({
  default: (await import('@/components/chess/challenge/ChallengeSheet')).ChallengeSheet,
}));

type FriendsProps = { uid: string; onOpenGame: (gameId: string) => void };

export function Friends({ uid, onOpenGame }: FriendsProps) {
  usePreload(ChallengeSheet);
  const friends = useLive(friendsSource, uid);
  const [challenged, setChallenged] = useState<Friend | null>(null);
  // Null until a friend is chosen for the first time, so the sheet is not mounted before that. On
  // closing, the state is null at once but this still holds the friend, so the sheet stays mounted
  // with open set to false and has a name to show meanwhile.
  const opponent = useLastGiven(challenged) ?? null;
  const close = () => setChallenged(null);
  return (
    <LobbySection title="ARKADAŞLARIM">
      <LoadState
        list={friends}
        failure="Arkadaşların yüklenemedi."
        skeleton={<ListSkeleton rows={2} />}
        empty={
          <DashedCard icon={Users} title="Henüz arkadaşın yok." href="/chess/new-challenge">
            Rakip ararken <b className="text-blue-600 dark:text-blue-400">arkadaş ekle</b> simgesine dokun.
          </DashedCard>
        }
      >
        <Rows items={friends.items} height={64}>
          {(friend) => (
            <PlayerRow key={friend.uid} player={friend}>
              <Button
                tone="soft"
                icon={Swords}
                aria-label={`Oyna: ${friend.name}`}
                onClick={() => setChallenged(friend)}
                className="px-3.5!"
              >
                Oyna
              </Button>
            </PlayerRow>
          )}
        </Rows>
      </LoadState>
      {opponent && (
        <ChallengeSheet
          open={challenged !== null}
          visible={challenged !== null}
          opponent={opponent}
          onClose={close}
          onCreated={(gameId) => {
            // Should the lobby stay mounted behind the game, the sheet would otherwise still be
            // open on the way back.
            close();
            onOpenGame(gameId);
          }}
        />
      )}
    </LobbySection>
  );
}
