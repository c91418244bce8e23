import {
  collection,
  doc,
  getCountFromServer,
  getDoc,
  type QueryConstraint,
  query,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { EventType } from '@/utils/gamification/events';
import {
  type AccountFacts,
  aboveZero,
  eventMeasurements,
  hourMeasurements,
  type Measurement,
  paperMeasurements,
  profileMeasurements,
} from '@/utils/gamification/measurements';
import type { UnrewardedEvent } from './unrewardedEvents';

const APPLICATION_COUNTS: [achievementId: string, which: QueryConstraint[], most?: number][] = [
  ['active_applicant', []],
  ['interview_master', [where('status', '==', 'interview_submitted')]],
  ['loyal_crew', [where('candidateJoined', '==', true)]],
  ['offer_received', [where('status', 'in', ['offer_sent', 'offer_accepted', 'joined'])], 1],
];

/** As far as the backend answers. */
async function applicationMeasurements(uid: string): Promise<Measurement[]> {
  const measurements: Measurement[] = [];
  const applications = query(collection(db, 'applications'), where('candidateUid', '==', uid));
  try {
    for (const [id, which, most = Number.POSITIVE_INFINITY] of APPLICATION_COUNTS) {
      const { count } = (await getCountFromServer(query(applications, ...which))).data();
      measurements.push([id, Math.min(count, most)]);
    }
  } catch {
    // The next daily login counts again.
  }
  return aboveZero(measurements);
}

/** The backend may not have counted the game yet that has just ended. */
async function chessMeasurements(uid: string, isWon: boolean): Promise<Measurement[]> {
  const profile = await getDoc(doc(db, 'chessProfiles', uid)).catch(() => null);
  const games = Math.max(profile?.get('gamesPlayed') ?? 0, 1);
  const wins = Math.max(profile?.get('wins') ?? 0, isWon ? 1 : 0);
  return aboveZero([
    ['first_move', games],
    ['chess_regular', games],
    ['chess_veteran', games],
    ['chess_tactician', wins],
  ]);
}

const CHESS = new Set<EventType>(['chess_game_played', 'chess_game_win', 'chess_game_draw']);

/** The badges that an event concerns, in the order in which they are checked. */
export async function measureEvent(
  uid: string,
  event: UnrewardedEvent,
  account?: AccountFacts | null,
): Promise<Measurement[]> {
  const { type, at } = event;
  if (CHESS.has(type)) return chessMeasurements(uid, type === 'chess_game_win');
  if (type === 'profile_update') return account ? profileMeasurements(account) : [];
  if (type !== 'daily_login') return eventMeasurements(event);
  return [
    ...(account
      ? [
          ...profileMeasurements(account),
          ...paperMeasurements(account),
          ...(await applicationMeasurements(uid)),
        ]
      : []),
    ...hourMeasurements(new Date(at).getHours()),
  ];
}
