import type { ReactNode } from 'react';
import type { Icon } from '@/components/ui/theme/tones';

/** The colour of what the seafarer is asked or told. */
export type Accent = keyof typeof BANDS;

const BANDS = {
  sky: 'bg-sky-100/70 text-sky-800 dark:bg-sky-500/15 dark:text-sky-300',
  green: 'bg-emerald-100/70 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300',
  amber: 'bg-amber-100/70 text-amber-800 dark:bg-amber-500/15 dark:text-amber-300',
  lime: 'bg-lime-100/80 text-lime-800 dark:bg-lime-500/15 dark:text-lime-300',
  violet: 'bg-violet-100/70 text-violet-800 dark:bg-violet-500/15 dark:text-violet-300',
};

type StepPanelProps = {
  accent: Accent;
  icon: Icon;
  title: string;
  jobTitle?: string;
  /** Who asks or tells what. */
  line: ReactNode;
  children: ReactNode;
};

/** The frame of what an application waits for: band, job, one line, then details and buttons. */
export function StepPanel({ accent, icon: Glyph, title, jobTitle, line, children }: StepPanelProps) {
  return (
    <section className="@container rounded-t-[inherit] border-line border-b">
      <header className={`flex items-center gap-2 rounded-t-[inherit] px-5 py-3 ${BANDS[accent]}`}>
        <Glyph aria-hidden className="size-4.5 shrink-0" />
        <h3 className="font-bold text-caption uppercase tracking-[.05em]">{title}</h3>
      </header>
      <div className="space-y-4 p-5">
        <div>
          <p className="wrap-break-word text-h4">{jobTitle || 'Bilinmeyen İlan'}</p>
          <p className="wrap-break-word mt-1 text-ink-sub text-sm">{line}</p>
        </div>
        {children}
      </div>
    </section>
  );
}
