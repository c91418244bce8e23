/*
 * Turns one event into the measurements from which its seafarer's badges are updated. A chess game
 * is measured from the stored chess profile, a profile update from the account passed in, and a
 * daily login from the account, the applications and the hour together; other events bring their
 * own numbers. A failed read here lowers or shortens the result instead of throwing, so the caller
 * can still finish the event.
 */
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
import type { AchievementCondition } from '@/utils/gamification/achievements';
import type { EventType } from '@/utils/gamification/events';
import {
  type AccountFacts,
  aboveZero,
  eventMeasurements,
  hourMeasurements,
  type Measurement,
  measured,
  paperMeasurements,
  profileMeasurements,
} from '@/utils/gamification/measurements';
import { quietly } from '@/utils/quietly';
import type { UnrewardedEvent } from './unrewardedEvents';

/**
 * `most` caps a count: three applications with an offer still measure 1.
 */
const APPLICATION_COUNTS: [condition: AchievementCondition, which: QueryConstraint[], most?: number][] = [
  ['application_count', []],
  ['interview_count', [where('status', '==', 'interview_submitted')]],
  ['joined_count', [where('candidateJoined', '==', true)]],
  ['offer_count', [where('status', 'in', ['offer_sent', 'offer_accepted', 'joined'])], 1],
];

/** As far as the backend answers. */
async function applicationMeasurements(uid: string): Promise<Measurement[]> {
  const counts: [AchievementCondition, number][] = [];
  const applications = query(collection(db, 'applications'), where('candidateUid', '==', uid));
  try {
    // One query after the other: if the third fails, the first two counts are kept and the fourth
    // is not asked for.
    for (const [condition, which, most = Number.POSITIVE_INFINITY] of APPLICATION_COUNTS) {
      const { count } = (await getCountFromServer(query(applications, ...which))).data();
      counts.push([condition, Math.min(count, most)]);
    }
  } catch (error) {
    // The next daily login counts again.
    quietly(error);
  }
  return aboveZero(measured(counts));
}

/** The backend may not have counted the game yet that has just ended. */
async function chessMeasurements(uid: string, isWon: boolean): Promise<Measurement[]> {
  const profile = await getDoc(doc(db, 'chessProfiles', uid)).catch(() => null);
  const games = Math.max(profile?.get('gamesPlayed') ?? 0, 1);
  // After a win, a missing profile or a stored 0 gives 1, but a stored 4 stays 4 until the backend
  // has counted the fifth.
  const wins = Math.max(profile?.get('wins') ?? 0, isWon ? 1 : 0);
  return aboveZero(
    measured([
      ['chess_games', games],
      ['chess_wins', wins],
    ]),
  );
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
  // Without an account just the hour is measured. It is the device's local hour at the event's own
  // time, so a login rewarded later keeps its hour.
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
