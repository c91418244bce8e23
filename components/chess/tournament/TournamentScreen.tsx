/*
 * Shows one tournament from a live source, chosen by the id in the route. The outer component
 * settles what is still loading, failed or absent, so the inner page can count on a tournament
 * being there. The page derives the viewer's role and the phase of the tournament, and from these
 * decides which sections appear. An unfinished game of the viewer in the latest round moves the
 * playing column ahead of the information column. Participants and standings get the same viewer
 * data, and writing to a participant opens the chat window at the end of the page.
 */
import type { ReactNode } from 'react';
import { AbsentPage } from '@/components/chess/AbsentPage';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { Bones } from '@/components/ui/Bones';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { Coming } from '@/components/ui/lists/LoadState';
import { onDemand } from '@/components/ui/onDemand';
import { Page } from '@/components/ui/Page';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { tx } from '@/i18n/tx';
import { useHead, useParams, useRouter } from '@/router';
import { companyIdOf } from '@/services/account/accountDocument';
import { useLive } from '@/services/backend/useLive';
import type { Tournament, TournamentRound } from '@/services/chess/tournament';
import { type TournamentFeed, tournamentSource } from '@/services/chess/tournamentFeeds';
import { formatMoveTime } from '@/utils/chess/tempo';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { Loading } from '@/utils/loading';
import { ChampionCard } from './ChampionCard';
import { OwnGame } from './OwnGame';
import { ParticipantList } from './ParticipantList';
import { PrizeCard } from './PrizeCard';
import { CancelledBanner, RegistrationBanner } from './RegistrationBanner';
import { RoundsSection } from './RoundsSection';
import { RulesEntry } from './RulesEntry';
import { TournamentControls } from './TournamentControls';
import { TournamentFacts } from './TournamentFacts';
import { TournamentStandings } from './TournamentStandings';
import { usePlayerChat } from './usePlayerChat';
import { useTournamentFriends } from './useTournamentFriends';

/**
 * The dynamic import sits inside the function, so the chat code is not part of this page's own
 * bundle. The named export is passed on as the default one.
 */
const MiniChatWindow = onDemand(async () => ({
  default: (await import('@/components/messaging/mini/MiniChatWindow')).MiniChatWindow,
}));

/** One tournament, live, for everybody. */
export function TournamentScreen() {
  const { id = '' } = useParams<{ id: string }>();
  // What is left in field, such as the participants, the status and reload, is spread into the
  // inner page further down.
  const { tournament, rounds, ...field } = useLive(tournamentSource, id);
  useHead({ title: `${tournament?.name ?? 'Turnuva'} - Keldo` });
  const hasFailed = field.status === 'failed';
  // Whose turn it is stands at the top: nothing shows before it is known.
  const isComing = tournament === undefined || (tournament?.status === 'running' && !rounds && !hasFailed);
  // Undefined means not known yet, null means there is no such tournament. A failure takes over
  // the page only while the tournament itself is unknown: if it is running and just the rounds
  // failed to load, the page still opens without them.
  if (isComing)
    return (
      <Page title={tournament?.name ?? tx('Turnuva')} back="/(app)/chess">
        {hasFailed ? (
          <LoadFailed onRetry={field.reload} />
        ) : (
          <Coming>
            <div className="grid gap-4 lg:grid-cols-[400px_minmax(0,1fr)] lg:gap-6">
              <Bones count={4} className="h-50 rounded-card" />
            </div>
          </Coming>
        )}
      </Page>
    );
  // Undefined was handled above, so what ends here is a tournament known to be absent.
  if (!tournament)
    return (
      <AbsentPage
        title={tx('Turnuva bulunamadı')}
        description={tx('Bu turnuva silinmiş ya da bağlantı hatalı olabilir.')}
      />
    );
  // The key remounts the page when the id changes, so an open chat or other hook state does not
  // carry over to the next tournament.
  return <TournamentPage key={id} tournament={tournament} rounds={rounds ?? []} {...field} />;
}

type TournamentPageProps = TournamentFeed &
  Loading & { tournament: Tournament; rounds: readonly TournamentRound[] };

function TournamentPage({ tournament, rounds, participants, ...loading }: TournamentPageProps) {
  const account = useOwnProfile();
  const router = useRouter();
  const isCompany = isCompanyRole(account?.role);
  // Matching by company lets a company and its sub-users organise alike: in the tests both "ufuk"
  // and "staff" can start the tournament, while the company "rival" cannot.
  const isOrganiser = isCompany && companyIdOf(account) === tournament.companyUid;
  // A hook cannot be skipped, so a company account passes null instead of its uid; in the tests
  // such viewers get no button to ask for friendship.
  const friendships = useTournamentFriends(isCompany ? null : (account?.uid ?? null));
  const chat = usePlayerChat(account);

  const { status, standings, participantCount, maxParticipants } = tournament;
  const isBeforeStart = status === 'registration' || status === 'draft';
  // A table belongs to running and finished tournaments; drafts, open registrations and cancelled
  // ones have none.
  const hasTable = !isBeforeStart && status !== 'cancelled';
  // The table comes with the end of the first round.
  const nameOf = (uid: string) =>
    [...standings, ...(participants ?? [])].find((player) => player.uid === uid)?.name;
  // Takes the last array element as the current round, so rounds must come oldest first. Without
  // any rounds this is undefined, which openGameOf accepts.
  const ownGame = status === 'running' ? openGameOf(account?.uid, rounds.at(-1)) : undefined;
  const openGame = (gameId: string) => router.push(`/chess/game/${gameId}`);
  const viewer = { myUid: account?.uid, friendships };
  // Built once and placed in one of two spots: above the participants while the viewer has a game
  // to play, below the table otherwise.
  const roundsSection = rounds.length > 0 && (
    <Section title="TURLAR">
      <RoundsSection
        rounds={rounds}
        currentRound={tournament.currentRound}
        myUid={account?.uid}
        nameOf={nameOf}
        isOver={status === 'finished' || status === 'cancelled'}
        onOpenGame={openGame}
      />
    </Section>
  );
  // This block and the next are keyed because their order in the array flips when the viewer's
  // game begins or ends. With the keys React moves them and keeps their state. On wide screens the
  // grid classes fix the columns, so the flip shows on narrow ones.
  const about = (
    <div key="about" className="space-y-4 lg:col-start-1 lg:row-span-2 lg:row-start-1">
      <TournamentFacts tournament={tournament} />
      {(tournament.prizeText || tournament.prizeImageUrl) && <PrizeCard {...tournament} />}
      {status === 'finished' && <ChampionCard {...tournament} />}
      <RulesEntry
        title="Turnuva nasıl işler?"
        detail="İsviçre sistemi — kimse elenmez, herkes tüm turları oynar"
        organizer={isOrganiser}
      />
      {status === 'cancelled' && <CancelledBanner {...tournament} />}
      {status === 'registration' && <RegistrationBanner tournament={tournament} isOrganiser={isOrganiser} />}
      <TournamentControls tournament={tournament} account={account} isOrganiser={isOrganiser} />
    </div>
  );
  // With a game of one's own the first row of this column belongs to the OwnGame card, so this
  // block starts in the second; otherwise it spans both. Participants are listed before the start,
  // and afterwards for as long as the standings are empty.
  const play = (
    <div key="play" className={`space-y-8 lg:col-start-2 ${ownGame ? 'lg:row-start-2' : 'lg:row-span-2'}`}>
      {ownGame && roundsSection}
      {(isBeforeStart || (hasTable ? standings.length === 0 : participants?.length)) && (
        <Section title={`KATILIMCILAR (${participantCount}/${maxParticipants})`}>
          {participants ? (
            <ParticipantList participants={participants} {...viewer} onWrite={chat.write} />
          ) : loading.status === 'failed' ? (
            <LoadFailed onRetry={loading.reload} />
          ) : (
            <ListSkeleton rows={3} />
          )}
        </Section>
      )}
      {hasTable && (
        <Section title="PUAN TABLOSU">
          <TournamentStandings standings={standings} {...viewer} />
        </Section>
      )}
      {!ownGame && roundsSection}
    </div>
  );
  // The subtitle with round, headcount and tempo appears only for a viewer who still has a game to
  // play.
  return (
    <Page
      title={tournament.name}
      subtitle={ownGame && <span lang="tr">{stateOf(tournament)}</span>}
      back={isCompany ? '/(company)/tournaments' : '/(app)/chess'}
    >
      <div
        lang="tr"
        className="flex flex-col gap-8 lg:grid lg:grid-cols-[400px_minmax(0,1fr)] lg:grid-rows-[auto_1fr] lg:items-start lg:gap-6"
      >
        {account && ownGame && (
          <div className="lg:col-start-2 lg:row-start-1">
            <OwnGame gameId={ownGame} myUid={account.uid} onOpen={() => openGame(ownGame)} />
          </div>
        )}
        {/* Whoever plays wants to play, and reads about the tournament later. */}
        {ownGame ? [play, about] : [about, play]}
      </div>
      {chat.me && chat.other && (
        <MiniChatWindow
          key={chat.other.uid}
          me={chat.me}
          other={chat.other}
          senderType={chat.me.side}
          onClose={chat.close}
          onExpand={chat.expand}
        />
      )}
    </Page>
  );
}

/** The game of this round that somebody has still to play. */
const openGameOf = (uid: string | undefined, round: TournamentRound | undefined) =>
  round?.pairings.find(
    ({ whiteUid, blackUid, result }) => !result && [whiteUid, blackUid].includes(uid ?? ''),
  )?.gameId;

/**
 * In round 1 of 5 with 3 participants this reads "1. tur / 5 · 3 kişi · hamle", followed by the
 * formatted move time.
 */
const stateOf = ({ currentRound, roundCount, participantCount, moveTimeLimitHours }: Tournament) =>
  `${currentRound}. tur / ${roundCount} · ${participantCount} kişi · hamle ${formatMoveTime(moveTimeLimitHours)}`;

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <SectionHeader size="sm" title={title} />
    {children}
  </section>
);
