export type ActiveDay = {
  /** "YYYY-MM-DD" in UTC. */
  date: string;
  active: true;
  /** Each once, in the order first seen. */
  actions: string[];
};

export type Streak = {
  /** Consecutive active days up to `lastActiveDate`; not reset before the next active day. */
  currentStreak: number;
  longestStreak: number;
  lastActiveDate: string;
  /** The last 30 active days, oldest first. */
  history: ActiveDay[];
  weekStreak: number;
  monthStreak: number;
};

export const NO_STREAK: Streak = {
  ...{ currentStreak: 0, longestStreak: 0, lastActiveDate: '' },
  ...{ history: [], weekStreak: 0, monthStreak: 0 },
};
