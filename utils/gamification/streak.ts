import { toIsoDay } from '@/utils/dates/isoDay';
import { utcDay, utcDayBefore } from '@/utils/dates/utcDay';

export type ActiveDay = {
  /** "YYYY-MM-DD" in UTC. */
  date: string;
  active: true;
  /** Each once, in the order first seen. */
  actions: string[];
};

/** `users/{uid}/streaks/main`, without its times. */
export type Streak = {
  /** Consecutive active days up to `lastActiveDate`; not reset before the next active day. */
  currentStreak: number;
  longestStreak: number;
  lastActiveDate: string;
  /** The last 30 active days, oldest first. */
  history: ActiveDay[];
  /** Active days of the week and of the month on the seafarer's own calendar. */
  weekStreak: number;
  monthStreak: number;
};

export const NO_STREAK: Streak = {
  ...{ currentStreak: 0, longestStreak: 0, lastActiveDate: '' },
  ...{ history: [], weekStreak: 0, monthStreak: 0 },
};

export type Activity = {
  /** The day is recorded, be it the first of a new streak. */
  streakContinued: boolean;
  streakBroken: boolean;
  /** 0 for a late report of a day before the last active one, which no streak can take in any more. */
  currentStreak: number;
  isNewDay: boolean;
  streakMilestone?: number;
};

const KEPT_DAYS = 30;
const MILESTONES = [7, 30, 100];

const daysSinceMonday = (date: Date) => (date.getDay() + 6) % 7;

const longerBy = (streak: Streak, at: number): number => {
  if (streak.lastActiveDate === utcDay(at)) return streak.currentStreak;
  return streak.lastActiveDate === utcDayBefore(at) ? streak.currentStreak + 1 : 1;
};

/** What an action at that moment makes of the record, with the fields that change. */
export function recordAction(
  stored: Partial<Streak> | undefined,
  action: string,
  at: number,
  isLate = false,
): { activity: Activity; change: Partial<Streak> } {
  const streak = { ...NO_STREAK, ...stored };
  const { currentStreak, lastActiveDate } = streak;
  const today = utcDay(at);
  const recorded = { streakContinued: true, streakBroken: false, currentStreak, isNewDay: false };

  if (streak.history.some(({ date }) => date === today)) {
    const history = streak.history.map((day) =>
      day.date === today && !day.actions.includes(action)
        ? { ...day, actions: [...day.actions, action] }
        : day,
    );
    const isKnown = history.every((day, index) => day === streak.history[index]);
    return { activity: recorded, change: isKnown ? {} : { history } };
  }
  if (isLate && today < lastActiveDate) return { activity: { ...recorded, currentStreak: 0 }, change: {} };

  const days = longerBy(streak, at);
  const history = [...streak.history, { date: today, active: true as const, actions: [action] }].slice(
    -KEPT_DAYS,
  );
  const week = Array.from({ length: daysSinceMonday(new Date(at)) + 1 }, (_, before) =>
    utcDay(at - before * 86_400_000),
  );
  const month = toIsoDay(new Date(at)).slice(0, 'YYYY-MM'.length);
  const milestone = stored ? MILESTONES.find((length) => length === days) : 1;
  return {
    activity: {
      ...recorded,
      streakBroken: stored !== undefined && ![today, utcDayBefore(at)].includes(lastActiveDate),
      currentStreak: days,
      isNewDay: true,
      ...(milestone && { streakMilestone: milestone }),
    },
    change: {
      currentStreak: days,
      longestStreak: Math.max(streak.longestStreak, days),
      lastActiveDate: today,
      history,
      weekStreak: history.filter(({ date }) => week.includes(date)).length,
      monthStreak: history.filter(({ date }) => date.startsWith(month)).length,
    },
  };
}
