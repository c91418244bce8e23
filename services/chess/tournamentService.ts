import {
  collection,
  doc,
  getDoc,
  onSnapshot,
  orderBy,
  type QueryConstraint,
  query,
  serverTimestamp,
  setDoc,
  Timestamp,
  updateDoc,
  where,
} from 'firebase/firestore';
import { callFunction } from '@/services/backend/callFunction';
import { db } from '@/services/backend/db';
import type { LiveItems, Publish, Watch } from '@/services/backend/useLive';
import { watchPages } from '@/services/backend/watchPages';
import { meterPointRead, meterQuery } from '@/services/meters/readMeter';
import type { NewDocument } from '@/services/storedDocument';
import { MAX_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { readTime } from '@/utils/dates/readTime';
import { quietly } from '@/utils/quietly';
import type {
  ChessOpponent,
  Tournament,
  TournamentParticipant,
  TournamentRound,
  TournamentStatus,
} from './tournament';

/** What an organiser fills in. */
export type TournamentForm = Pick<
  Tournament,
  | 'name'
  | 'description'
  | 'prizeText'
  | 'scope'
  | 'roundCount'
  | 'moveTimeLimitHours'
  | 'roundDurationDays'
  | 'autoStart'
  | 'maxParticipants'
> & { prizeImageUrl?: string | null; vessel?: string | null; registrationDeadline?: Date | null };

const tournaments = collection(db, 'tournaments');

const ask = (name: string) => async (tournamentId: string) => {
  await callFunction(name, { tournamentId });
};
export const joinTournament = ask('joinTournament');
export const leaveTournament = ask('leaveTournament');
export const startTournament = ask('startTournament');
export const cancelTournament = ask('cancelTournament');
export const endTournamentNow = ask('endTournamentNow');

export const getCrewmates = async () =>
  (await callFunction<{ crewmates?: ChessOpponent[] }>('getCrewmates')).crewmates ?? [];
export const searchChessOpponents = async (q: string) =>
  (await callFunction<{ results?: ChessOpponent[] }>('searchChessOpponents', { q })).results ?? [];

type Tell = Publish<LiveItems<Tournament>>;

const watch = (publish: Tell, fail: () => void, ...which: QueryConstraint[]) =>
  watchPages(
    'Satranç turnuvaları',
    query(tournaments, ...which, orderBy('createdAt', 'desc')),
    publish,
    fail,
  );

/** Those that are for everybody, whoever asks. */
export const watchGlobalTournaments: Watch<LiveItems<Tournament>> = (_player, publish, fail) =>
  watch(publish, fail, where('scope', '==', 'global'), where('status', 'in', ['registration', 'running']));

export const watchCompanyTournaments =
  (statuses: readonly TournamentStatus[]): Watch<LiveItems<Tournament>> =>
  (companyUid, publish, fail) =>
    watch(publish, fail, where('companyUid', '==', companyUid), where('status', 'in', statuses));

export const subscribeTournament = (
  id: string,
  listener: (tournament: Tournament | null) => void,
  onFailure: (error: unknown) => void = quietly,
) =>
  onSnapshot(
    doc(tournaments, id),
    { includeMetadataChanges: true },
    (stored) => {
      if (!stored.exists() && stored.metadata.fromCache) return; // the device does not know all that there are
      meterPointRead('Satranç turnuvası', stored);
      listener(stored.exists() ? ({ ...stored.data(), id } as Tournament) : null);
    },
    onFailure,
  );

export const subscribeTournamentRounds = (
  id: string,
  listener: (rounds: TournamentRound[]) => void,
  onFailure: (error: unknown) => void = quietly,
) =>
  onSnapshot(
    query(collection(tournaments, id, 'rounds'), orderBy('roundNumber')),
    ({ docs }) => {
      meterQuery('Turnuva turları', docs, 'listen');
      const rounds = docs.map((stored) => stored.data() as TournamentRound);
      listener(rounds.filter(({ pairings }) => Array.isArray(pairings)));
    },
    onFailure,
  );

const joinedAt = (participant: TournamentParticipant) => readTime(participant.joinedAt) ?? 0;

/** In the order in which they came. */
export const subscribeTournamentParticipants = (
  id: string,
  listener: (participants: TournamentParticipant[]) => void,
  onFailure: (error: unknown) => void = quietly,
) =>
  onSnapshot(
    collection(tournaments, id, 'participants'),
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      if (docs.length === 0 && metadata.fromCache) return; // the device does not know all that there are
      meterQuery('Turnuva katılımcıları', docs, 'listen');
      const participants = docs.map((stored) => stored.data() as TournamentParticipant);
      listener(participants.sort((one, other) => joinedAt(one) - joinedAt(other)));
    },
    onFailure,
  );

export const isParticipant = async (id: string, uid: string) =>
  (await getDoc(doc(tournaments, id, 'participants', uid))).exists();

const momentOf = (date: Date | null | undefined) => (date ? Timestamp.fromDate(date) : null);

/** Opens the registration and returns the tournament's id, which begins with its creator's: files are guarded by it. */
export async function createTournament(
  companyUid: string,
  createdBy: string,
  organizerName: string,
  organizerLogo: string | null,
  form: TournamentForm,
): Promise<string> {
  const id = `${createdBy}-${doc(tournaments).id}`;
  const now = serverTimestamp();
  const {
    name,
    description,
    prizeText,
    scope,
    roundCount,
    moveTimeLimitHours,
    roundDurationDays,
    autoStart,
  } = form;
  await setDoc(doc(tournaments, id), {
    ...{ name, description, prizeText, prizeImageUrl: form.prizeImageUrl ?? null },
    ...{ companyUid, organizerName, organizerLogo, createdBy },
    ...{ scope, vessel: scope === 'ship' ? (form.vessel ?? null) : null },
    ...{ status: 'registration', roundCount, currentRound: 0, moveTimeLimitHours, roundDurationDays },
    ...{ registrationDeadline: momentOf(form.registrationDeadline), autoStart },
    maxParticipants: Math.min(form.maxParticipants, MAX_TOURNAMENT_PARTICIPANTS),
    ...{ participantCount: 0, standings: [], winner: null },
    ...{ createdAt: now, updatedAt: now, startedAt: null, finishedAt: null },
  } satisfies NewDocument<Tournament>);
  return id;
}

/** A field without a value stays as it is. */
export async function updateTournamentDraft(id: string, fields: Partial<TournamentForm>): Promise<void> {
  const { registrationDeadline, ...others } = fields;
  const given = Object.entries(others).filter(([, value]) => value !== undefined);
  await updateDoc(doc(tournaments, id), {
    ...Object.fromEntries(given),
    ...(registrationDeadline !== undefined && { registrationDeadline: momentOf(registrationDeadline) }),
    updatedAt: serverTimestamp(),
  });
}
