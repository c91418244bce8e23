import type { Db } from '../db.js';
import type { ScheduleTrigger } from './manifest.js';
import { type IsDue, readSchedule } from './schedule.js';

const MINUTE_MS = 60_000;
/** A machine that was off for longer has missed a weekly run only once. */
const LOOK_BACK_MS = 7 * 24 * 60 * MINUTE_MS;
/** A clock that is set back a little repeats nothing; one that was further ahead does not hold up what comes. */
const SET_BACK_MS = 5 * MINUTE_MS;

/** Starts functions at their times; what a machine slept through runs once when it is awake again. */
export class Schedules {
  private readonly setSeen;
  private readonly timer: NodeJS.Timeout;
  private plans: { name: string; isDue: IsDue }[] = [];
  private seen: number;

  constructor(
    db: Db,
    private readonly start: (functionName: string) => void,
  ) {
    this.setSeen = db.prepare("INSERT OR REPLACE INTO meta(key, value) VALUES('schedulesSeen', ?)");
    const row = db.prepare("SELECT value FROM meta WHERE key = 'schedulesSeen'").get() as
      | { value: string }
      | undefined;
    this.seen = row ? Number(row.value) : Date.now();
    this.timer = setInterval(() => this.check(Date.now()), 10_000).unref();
  }

  plan(triggers: ScheduleTrigger[]): void {
    this.plans = triggers.flatMap(({ name, schedule, timeZone }) => {
      try {
        return [{ name, isDue: readSchedule(schedule, timeZone) }];
      } catch (error) {
        console.error(`${name} never runs by itself: ${(error as Error).message}`);
        return [];
      }
    });
    this.check(Date.now());
  }

  /** Looks at every minute since the last check. */
  check(now: number): void {
    if (this.seen > now + SET_BACK_MS) this.seen = now;
    const latest = Math.floor(now / MINUTE_MS);
    const first = Math.floor(Math.max(this.seen, now - LOOK_BACK_MS) / MINUTE_MS) + 1;
    if (!this.plans.length || latest < first) return;
    for (const { name, isDue } of this.plans)
      for (let minute = latest; minute >= first; minute--)
        if (isDue(new Date(minute * MINUTE_MS))) {
          this.start(name);
          break;
        }
    this.seen = now;
    this.setSeen.run(String(now));
  }

  stop(): void {
    clearInterval(this.timer);
  }
}
