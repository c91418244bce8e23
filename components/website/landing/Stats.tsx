/*
 * Shows four key figures as cards with a wave drawn in each. The component pairs values with
 * labels and icons, and hands the timing and water level to the style sheet as custom properties.
 */
import { Anchor, Ship, Users, Zap } from 'lucide-react';
import type { CSSProperties } from 'react';
import { useText } from './useText';

/**
 * Kept out of the texts, unlike the other three values, so it is the same in both languages.
 */
const DAILY_JOBS = '30+';

/** Every card rises out of the sea a little after the one before it, and the water in it stands higher. */
export function Stats() {
  const text = useText();
  const stats = [
    { value: text('stat_jobs_num'), label: text('stat_jobs'), icon: Anchor, delay: 0 },
    { value: text('stat_seafarers_num'), label: text('stat_seafarers'), icon: Users, delay: 0.15 },
    { value: text('stat_companies_num'), label: text('stat_companies'), icon: Ship, delay: 0.3 },
    { value: DAILY_JOBS, label: text('stat_daily'), icon: Zap, delay: 0.45 },
  ];
  // The water level is 24 + at * 13, which gives 24, 37, 50 and 63 percent; a seventh card would
  // pass 100. The cast is needed because CSSProperties does not know names that begin with two
  // dashes. The English-only label height relies on the `lang` that LandingPage sets.
  return (
    <section className="relative mx-auto grid max-w-328 grid-cols-2 gap-3 px-5 md:grid-cols-4 md:gap-4 md:px-8">
      {stats.map(({ value, label, icon: Icon, delay }, at) => (
        <div
          key={label}
          className="landing-stat relative isolate flex min-h-44 flex-col overflow-hidden rounded-3xl border border-white/12 bg-[#071522] p-5 md:min-h-52 md:p-6"
          style={{ '--delay': `${delay}s`, '--tide': `${24 + at * 13}%` } as CSSProperties}
        >
          <svg viewBox="0 0 300 100" preserveAspectRatio="none" className="landing-tide" aria-hidden="true">
            <path d="M0 7q37-10 75 0t75 0 75 0 75 0V100H0z" fill="#0ea5e9" opacity=".2" />
            <path d="M-30 15q37-10 75 0t75 0 75 0 75 0 75 0V100H0z" fill="#0ea5e9" opacity=".2" />
          </svg>
          <Icon aria-hidden className="size-6 text-sky-300" strokeWidth={1.75} />
          <p className="mt-auto text-balance text-h3 md:text-h2">{value}</p>
          <p className="mt-1 text-slate-300 text-sm md:max-lg:[&:lang(en)]:min-h-10">{label}</p>
        </div>
      ))}
    </section>
  );
}
