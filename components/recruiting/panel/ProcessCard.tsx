/*
 * Frames the current stage as a section with a coloured head and a body for whatever the caller
 * puts in. The head arrives as data, with its title and text still as translation keys that are
 * turned into words here.
 */
import { type ReactNode, useId } from 'react';
import { tx } from '@/i18n/tx';
import type { ProcessHead, ProcessTone } from './processHeads';

/**
 * A tone has to have its classes here, or the table does not compile.
 */
const TONES: Record<ProcessTone, string> = {
  plain: 'bg-surface-hover text-ink',
  accent: 'bg-accent-soft text-accent-ink',
  ok: 'bg-ok-soft text-ok',
  warn: 'bg-warn-soft text-warn',
  danger: 'bg-danger-soft text-danger',
};

type ProcessCardProps = { head: ProcessHead; children?: ReactNode };

/** Where company and applicant stand: one coloured head that says it, then the facts, then the company's next step. */
export function ProcessCard({ head: { icon: Glyph, tone, title, text }, children }: ProcessCardProps) {
  // A generated id ties the section to its title, so several cards on one page do not share a
  // label.
  const titleId = useId();
  // The body hides itself only when it has no child nodes at all. Children that come out as false
  // or null leave none, but an empty wrapper element would keep the padding.
  return (
    <section
      aria-labelledby={titleId}
      className="overflow-hidden rounded-2xl border border-line bg-card shadow-card"
    >
      <header className={`flex gap-3.5 px-4 py-4 lg:px-5 ${TONES[tone]}`}>
        <Glyph aria-hidden className="mt-2.5 size-6 shrink-0 max-lg:mt-0.5" strokeWidth={1.75} />
        <div className="min-w-0">
          <p className="text-ink-sub text-row max-lg:hidden">{tx('Süreç')}</p>
          <h3 id={titleId} className="text-balance font-bold text-h4">
            {tx(title)}
          </h3>
          {text && <p className="mt-1 font-normal text-ink-sub text-row">{tx(text)}</p>}
        </div>
      </header>
      {/* Nothing in it, no room for it. */}
      <div className="space-y-4 p-4 empty:hidden lg:p-5">{children}</div>
    </section>
  );
}
