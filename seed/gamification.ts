/*
 * Derives each player's points, streak and badges from a few facts in PLAYERS, using the app's own
 * calculations. Active days are replayed through recordAction to get the streak, whose longest run
 * then feeds the badges together with measurements of the account, its applications, the hour and
 * the facts in done. The streak must therefore be ready before achievementsOf runs. Each player
 * yields one points document, one streak document and one document for each badge definition,
 * locked or not.
 */
import type { Achievement } from '@/services/gamification/achievement';
import type { NewDocument } from '@/services/storedDocument';
import { utcDay } from '@/utils/dates/utcDay';
import { lockedAchievement, measureProgress } from '@/utils/gamification/achievementProgress';
import { ACHIEVEMENT_DEFINITIONS, type AchievementCondition } from '@/utils/gamification/achievements';
import type { XPRecord } from '@/utils/gamification/grantXP';
import { xpDataOf } from '@/utils/gamification/levels';
import {
  type AccountFacts,
  aboveZero,
  hourMeasurements,
  type Measurement,
  measured,
  paperMeasurements,
  profileMeasurements,
  streakMeasurements,
} from '@/utils/gamification/measurements';
import { recordAction, type Streak } from '@/utils/gamification/streak';
import { applicationDocuments } from './applications';
import { daysAgo } from './dates';
import type { Document } from './document';
import { COMPLETE_SEAFARER, seafarerDocuments } from './seafarers';

type Player = {
  uid: string;
  totalXP: number;
  /** Runs of active days: how many, and how many days ago the last of them was; the oldest first. */
  active: [days: number, endedAgo: number][];
  /** What else they have done. */
  done: Partial<Record<AchievementCondition, number>>;
  /** When they once came, where a badge rewards it. */
  hour?: number;
};

/**
 * Each uid needs a document among the seafarers' accounts, since the badges measure that account.
 */
const PLAYERS: Player[] = [
  {
    uid: COMPLETE_SEAFARER.uid, // the next sign-in brings the seventh day in a row, and its badge
    totalXP: 2640,
    active: [
      [5, 12],
      [6, 1],
    ],
    done: {
      ...{ job_views_weekly: 7, quick_respond: 1, exam_count: 4, exam_score: 95 },
      ...{ mock_count: 2, mock_score: 77, chess_games: 34, chess_wins: 8, tournament_joined: 1 },
    },
    hour: 6,
  },
  {
    uid: 'boracapa',
    totalXP: 5120,
    active: [[31, 0]],
    done: { job_views_weekly: 64, exam_count: 9, exam_score: 95 },
  },
  {
    uid: 'deryamercan',
    totalXP: 8450,
    active: [[12, 1]],
    done: { job_views_weekly: 120, chess_games: 40 },
  },
  { uid: 'kaanfener', totalXP: 620, active: [[4, 9]], done: { job_views_weekly: 10 } },
  { uid: 'selinyelken', totalXP: 135, active: [[1, 0]], done: {} },
];

function streakOf({ active }: Player): Streak {
  // Read once, so that the replayed moments lie exact days apart.
  const now = Date.now();
  let streak: Partial<Streak> | undefined;
  // Replays from the oldest day to the newest, for each record builds on the streak before it. The
  // runs [5, 12] and [6, 1] become days 16 to 12 ago, then 6 to 1 ago, with the gap between them
  // left out.
  for (const [days, endedAgo] of active)
    for (let ago = endedAgo + days - 1; ago >= endedAgo; ago--)
      streak = { ...streak, ...recordAction(streak, 'daily_login', now - ago * 86_400_000).change };
  // The cast holds as long as a player has at least one active day; an empty list would return
  // undefined.
  return streak as Streak;
}

function applicationMeasurements(uid: string): Measurement[] {
  const own = applicationDocuments()
    .map(([, application]) => application)
    .filter(({ candidateUid }) => candidateUid === uid);
  const inStatus = (...statuses: string[]) =>
    own.filter(({ status }) => statuses.includes(String(status))).length;
  // Joining is counted by the candidateJoined flag, but offers by status, where a joined
  // application counts as an offer too. Offers are capped at one: three of them still measure 1.
  return measured([
    ['application_count', own.length],
    ['interview_count', inStatus('interview_submitted')],
    ['joined_count', own.filter(({ candidateJoined }) => candidateJoined).length],
    ['offer_count', Math.min(1, inStatus('offer_sent', 'offer_accepted', 'joined'))],
  ]);
}

/**
 * Players without an hour are measured as coming at noon.
 */
function achievementsOf({ uid, done, hour = 12 }: Player, account: AccountFacts, { longestStreak }: Streak) {
  // In a Map the later pair wins, so a fact in done replaces an earlier measurement under the same
  // key.
  const values = new Map(
    aboveZero([
      ...profileMeasurements(account),
      ...paperMeasurements(account),
      ...applicationMeasurements(uid),
      ...streakMeasurements(longestStreak),
      ...measured(Object.entries(done) as [AchievementCondition, number][]),
      ...hourMeasurements(hour),
    ]),
  );
  // A definition without a measurement counts as 0 and still gets its document, with unlockedAt
  // null.
  return ACHIEVEMENT_DEFINITIONS.map((definition, index) => {
    const { isUnlocked, change } = measureProgress(
      undefined,
      definition.target,
      values.get(definition.id) ?? 0,
    );
    // The measured change is spread over the locked badge and must come second. Unlock days follow
    // the definition's place: the first lies 2 days back, the sixth 7, so badges don't share one
    // date.
    return {
      ...lockedAchievement(definition),
      ...change,
      id: definition.id,
      unlockedAt: isUnlocked ? daysAgo(2 + index) : null,
      createdAt: daysAgo(40),
      updatedAt: daysAgo(1),
    } satisfies NewDocument<Achievement> & { id: string };
  });
}

/** Points, active days and badges, as the seafarers' own screens would have counted them. */
export function gamificationDocuments(): Document[] {
  // Keyed by document path, which is why the lookup below uses the whole `users/…` path and not
  // the uid.
  const accounts = new Map(seafarerDocuments());
  return PLAYERS.flatMap((player): Document[] => {
    const account = `users/${player.uid}`;
    const streak = streakOf(player);
    // Today's date with empty totals means that nothing has been earned yet today.
    const points: XPRecord = {
      ...xpDataOf(player.totalXP),
      dailyTotals: {},
      dailyTotalsDate: utcDay(Date.now()),
    };
    return [
      [`${account}/xp/main`, { ...points, updatedAt: daysAgo(1) }],
      [`${account}/streaks/main`, { ...streak, createdAt: daysAgo(40), updatedAt: daysAgo(1) }],
      ...achievementsOf(player, accounts.get(account)!, streak).map(
        (achievement): Document => [`${account}/achievements/${achievement.id}`, achievement],
      ),
    ];
  });
}
