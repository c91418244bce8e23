/*
 * Shows the present streak with its flame, a word of praise, the best streak and a bar of seven
 * days. The length of the streak picks a stage, whose colours are passed down as CSS variables, so
 * that border, icon and bar change together. The widget keeps no state: everything follows from
 * the two counts, and it can be pressed only if onPress is given.
 */
import './streakWidget.css';
import { CalendarDays, Flame, TrendingUp, Trophy } from 'lucide-react';
import type { CSSProperties } from 'react';
import { spring } from '@/components/ui/motion/spring';
import { PressLayer } from '@/components/ui/PressLayer';

type StreakWidgetProps = { currentStreak: number; longestStreak: number; onPress?: () => void };

/**
 * Highest threshold first, because stageOf takes the first one that fits; with 0 in front, every
 * streak would end there. The dark colours carry an alpha of hex 20, about 13 percent, and so tint
 * what lies beneath.
 */
const STAGES = [
  { from: 30, accent: '#a855f7', label: 'Efsanevi!', light: '#faf5ff', dark: '#581c8720' },
  { from: 7, accent: '#ef4444', label: 'Yangın Var!', light: '#fef2f2', dark: '#7f1d1d20' },
  { from: 3, accent: '#f97316', label: 'Harika Gidiyorsun!', light: '#fff7ed', dark: '#7c2d1220' },
  { from: 0, accent: '#f59e0b', label: 'Devam Et!', light: '#fffbeb', dark: '#451a0320' },
] as const;
/**
 * 12 days fail 30 and pass 7, which gives the red stage. The fallback catches a count that passes
 * no threshold, such as a negative one.
 */
const stageOf = (days: number) => STAGES.find(({ from }) => days >= from) ?? STAGES[3];

/**
 * Each number is a key and also the limit for its segment: a streak of 3 fills 0, 1 and 2. From
 * seven days on the bar is full and the text stays at 7/7.
 */
const WEEK = [0, 1, 2, 3, 4, 5, 6];

const swell = spring({ damping: 6, stiffness: 200 });
const settle = spring({ damping: 10, stiffness: 150 });
/**
 * The settling waits exactly as long as the swelling lasts, so a changed spring keeps them joined.
 * It fills forwards and not both ways: during its delay it would otherwise override the swelling
 * wherever the two animate the same property. The wiggle has no delay and runs along from the
 * start.
 */
const PULSE = `streak-swell ${swell.duration}ms ${swell.easing} both, streak-settle ${settle.duration}ms ${settle.easing} ${swell.duration}ms forwards, streak-wiggle 640ms`;

/** Days in a row. */
export function StreakWidget({ currentStreak, longestStreak, onPress }: StreakWidgetProps) {
  const { accent, label, light, dark } = stageOf(currentStreak);
  // Equality counts, as the longest streak may already include today: 5 against 5 is a record, 4
  // against 5 is not. A streak of 0 is none, even if the longest is 0 too.
  const isRecord = currentStreak > 0 && currentStreak >= longestStreak;
  const RecordIcon = isRecord ? Trophy : TrendingUp;
  return (
    <section
      aria-label="Günlük seri"
      className="relative rounded-card border border-(--streak) bg-(--light) p-4 has-[>button:active]:opacity-85 dark:bg-(--dark)"
      style={{ '--streak': accent, '--light': light, '--dark': dark } as CSSProperties}
    >
      {onPress && <PressLayer aria-label="Günlük seri" onClick={onPress} />}
      {isRecord && (
        <i
          aria-hidden
          className="pointer-events-none absolute -inset-[5px] rounded-[25px] border-2 border-(--streak) opacity-70 shadow-[0_0_16px_-4px_var(--streak)] transition-opacity duration-400 starting:opacity-40"
        />
      )}
      <div className="flex items-center gap-3.5">
        <span
          key={currentStreak} // every further day plays the pulse anew
          className="grid size-14 shrink-0 place-items-center rounded-2xl bg-[color-mix(in_srgb,var(--streak)_16%,transparent)]"
          style={{ animation: PULSE }}
        >
          <Flame aria-hidden className="size-7 fill-(--streak)/25 text-(--streak)" strokeWidth={2.2} />
        </span>
        <div className="grid min-w-0 flex-1 grid-cols-[auto_minmax(0,1fr)] items-center gap-x-2">
          <p className="whitespace-nowrap font-extrabold text-h2/7">
            {currentStreak} <span className="font-semibold text-body">Gün</span>
          </p>
          <span
            lang="tr"
            className="justify-self-end rounded-xl border border-(--streak)/40 bg-white px-2.5 py-0.5 text-center font-extrabold text-(--streak) text-[11px]/4 uppercase tracking-[.02em] dark:bg-transparent"
          >
            {label}
          </span>
          <p
            className={`col-span-full mt-1 flex items-center gap-1.5 text-[13px]/4.5 ${isRecord ? 'font-semibold text-(--streak)' : 'text-ink-sub'}`}
          >
            <RecordIcon aria-hidden className="size-4" />
            {isRecord ? 'Rekor kırıyorsun!' : `Rekor: ${longestStreak} gün`}
          </p>
        </div>
      </div>
      <div className="mt-4 flex items-center gap-1.5">
        <CalendarDays aria-hidden className="mr-1 size-4.5 text-ink-sub" />
        {WEEK.map((day) => (
          <i
            key={day}
            className={`h-2 flex-1 rounded-full ${day < currentStreak ? 'bg-(--streak)' : 'bg-slate-300/70 dark:bg-white/12'}`}
          />
        ))}
        <span className="ml-1 font-bold text-[13px] tabular-nums">
          {Math.min(currentStreak, WEEK.length)}/7
        </span>
      </div>
    </section>
  );
}
