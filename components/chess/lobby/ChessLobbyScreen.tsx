/*
 * Puts the chess lobby together: it waits for the signed-in user, follows that user's games,
 * running games and chess profile, and hands them to the sections. Invitations and finished games
 * are split out of one list, while the running games have a source of their own and are sorted by
 * urgency. Invitations, friends, running and finished games share one function that opens a game.
 * On desktop the friends stand in the left column, elsewhere between the running games and the
 * tournaments.
 */
import { Swords } from 'lucide-react';
import { useAuthUser } from '@/components/core/useAuth';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { Button } from '@/components/ui/Button';
import { Page } from '@/components/ui/Page';
import { Spinner } from '@/components/ui/Spinner';
import { useHead, useIsShown, useRouter } from '@/router';
import { useLive } from '@/services/backend/useLive';
import { chessProfileSource, myGamesSource, runningGamesSource } from '@/services/chess/chessLobby';
import { joinLists } from '@/utils/loading';
import { ChallengeCard } from './ChallengeCard';
import { FriendRequests } from './FriendRequests';
import { Friends } from './Friends';
import { GameRow } from './GameRow';
import { LobbySection } from './LobbySection';
import { byUrgency, groupGames } from './lobbyLists';
import { OpenTournaments } from './OpenTournaments';
import { RatingCard } from './RatingCard';
import { RunningGames } from './RunningGames';

export function ChessLobbyScreen() {
  useHead({ title: 'Satranç - Keldo' });
  const user = useAuthUser();
  // The key ties the lobby to one user: when another signs in, React mounts a fresh one and no
  // state of the former is carried over.
  if (user) return <Lobby key={user.uid} uid={user.uid} />;
  return (
    <div className="grid min-h-full place-items-center text-ink-sub">
      <Spinner label="Yükleniyor..." className="size-9" />
    </div>
  );
}

function Lobby({ uid }: { uid: string }) {
  const router = useRouter();
  const isDesktop = useIsDesktop();
  const games = useLive(myGamesSource, uid);
  const { profile } = useLive(chessProfileSource, uid);
  const running = useLive(runningGamesSource, uid);
  // Active games are not taken from this list. Declined and withdrawn ones land in no group, and
  // of the finished ones five are kept.
  const { incoming, outgoing, finished } = groupGames(games.items, uid);
  const isShown = useIsShown();
  // Asked at the moment of the call, because that can come late: an accepted invitation gets here
  // only after its request has ended. If the user has gone elsewhere by then, the check keeps the
  // router from pulling them into the game.
  const openGame = (id: string) => isShown() && router.push(`/chess/game/${id}`);
  // One element for two places, of which isDesktop allows exactly one at a time; both conditions
  // must stay opposites or the lists would appear twice. As the places have different parents,
  // crossing the breakpoint mounts these sections anew and drops their state, such as the friend
  // just chosen.
  const people = (
    <>
      <FriendRequests uid={uid} />
      <Friends uid={uid} onOpenGame={openGame} />
    </>
  );
  // The running list carries the joined load state of both sources, because its section also shows
  // the outgoing invitations, which come from the other one. The items must be set after the
  // spread, or those of joinLists would take their place.
  return (
    <Page title="Satranç" back="/(app)">
      {/* The first list that cannot come tells it for all. */}
      <div className="gap-8 [&_:has([data-offline])~*_[data-offline]]:hidden lg:grid lg:grid-cols-[264px_minmax(0,1fr)] xl:grid-cols-[360px_minmax(0,1fr)] lg:items-start">
        <div className="space-y-8">
          <div>
            <RatingCard profile={profile} />
            <Button
              size="lg"
              icon={Swords}
              href="/chess/new-challenge"
              className="mt-3 w-full whitespace-normal! px-3! text-[15px]!"
            >
              Keldo'da Bir Oyuncuya Meydan Oku
            </Button>
          </div>
          {isDesktop && people}
        </div>
        <div className="mt-8 space-y-8 lg:mt-0">
          {incoming.length > 0 && (
            <LobbySection title="GELEN DAVETLER">
              <ul className="space-y-3">
                {incoming.map((game) => (
                  <ChallengeCard key={game.id} game={game} myUid={uid} onAccepted={openGame} />
                ))}
              </ul>
            </LobbySection>
          )}
          <RunningGames
            myUid={uid}
            running={{ ...joinLists([running, games]), items: byUrgency(running.items, uid) }}
            outgoing={outgoing}
            onOpenGame={openGame}
          />
          {/* A clock may be running: on phones the games come before the people. */}
          {!isDesktop && people}
          <OpenTournaments uid={uid} />
          {finished.length > 0 && (
            <LobbySection title="SON OYUNLAR">
              <ul className="xl:grid xl:grid-cols-2 xl:gap-x-8">
                {finished.map((game) => (
                  <GameRow key={game.id} game={game} myUid={uid} onPress={() => openGame(game.id)} />
                ))}
              </ul>
            </LobbySection>
          )}
        </div>
      </div>
    </Page>
  );
}
