import type { Achievement } from '@/services/gamification/achievement';
import type { NewDocument } from '@/services/storedDocument';
import { utcDay } from '@/utils/dates/utcDay';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import { xpDataOf } from '@/utils/gamification/levels';
import type { Streak } from '@/utils/gamification/streak';
import { daysAgo } from './dates';
import type { Document } from './document';
import { COMPLETE_SEAFARER } from './seafarers';

const TOTAL_XP = 2640;
const ACTIVE_DAYS = 12;
const LONGEST_STREAK = 19;

/** What has been measured for each badge; nothing yet for the others. */
const MEASURED: Partial<Record<string, number>> = {
  ...{ profile_pro: 95, verified_seafarer: 1, multilingual: 1 },
  ...{ document_manager: 6, stcw_complete: 5 },
  ...{ active_applicant: 4, interview_master: 2, quick_responder: 1 },
  ...{ exam_novice: 4, exam_expert: 92, exam_perfect: 92, explorer: 7 },
  ...{ mock_first: 2, mock_veteran: 2, mock_high_score: 74, mock_perfect: 74 },
  ...{ streak_7: 19, streak_30: 19 },
  ...{ first_move: 34, chess_regular: 34, chess_veteran: 34, chess_tactician: 8, tournament_debut: 1 },
  ...{ night_watch: 1, early_bird: 1 },
};

const mine = (path: string) => `users/${COMPLETE_SEAFARER.uid}/${path}`;

function badges(): Document[] {
  return ACHIEVEMENT_DEFINITIONS.map(({ condition: _, ...definition }, at) => {
    const current = MEASURED[definition.id] ?? 0;
    const isEarned = current >= definition.target;
    return [
      mine(`achievements/${definition.id}`),
      {
        ...definition,
        current,
        progress: Math.min(100, Math.round((current / definition.target) * 100)),
        unlockedAt: isEarned ? daysAgo(at + 2) : null,
        isNew: false,
        createdAt: daysAgo(60),
        updatedAt: daysAgo(1),
      } satisfies NewDocument<Achievement>,
    ];
  });
}

/** One seafarer has been here for a while: points, days in a row up to yesterday, and badges. */
export function gamificationDocuments(): Document[] {
  const days = Array.from({ length: ACTIVE_DAYS }, (_, at) => utcDay(daysAgo(ACTIVE_DAYS - at).toMillis()));
  const streak: Streak = {
    currentStreak: ACTIVE_DAYS,
    longestStreak: LONGEST_STREAK,
    lastActiveDate: days.at(-1)!,
    history: days.map((date) => ({ date, active: true, actions: ['daily_login'] })),
    weekStreak: 4,
    monthStreak: ACTIVE_DAYS,
  };
  return [
    [
      mine('xp/main'),
      { ...xpDataOf(TOTAL_XP), dailyTotals: {}, dailyTotalsDate: days.at(-1), updatedAt: daysAgo(1) },
    ],
    [mine('streaks/main'), { ...streak, createdAt: daysAgo(60), updatedAt: daysAgo(1) }],
    ...badges(),
  ];
}
