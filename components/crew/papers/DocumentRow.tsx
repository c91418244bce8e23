import { BadgeCheck, Clock, ShieldAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';
import { type PaperState, paperState, ValidityChip } from './ValidityChip';

type DocumentRowProps = {
  label: string;
  /** As stored: "07.07.2030", "Süresiz". Without one the paper has not been added. */
  date?: string | null;
  /** Until that date; none when it names no day. */
  daysLeft?: number;
  /** Shows a mark, with how it was verified beside it: "QR+TC". */
  verified?: boolean;
  proof?: string;
  /** A second line under the label. */
  detail?: string;
  /** How people who are still to be chosen are judged: earlier, and in short words. */
  forApplicant?: boolean;
  /** Opens the file: a small `IconButton`. Where other rows of the list have one, `null` keeps its place free. */
  action?: ReactNode;
};

const CREW = {
  soonWithin: 30,
  fine: 'fine',
  past: (days: number) => tx('{v1} gün geçmiş', { v1: days }),
  left: (days: number) => tx('{days} gün', { days }),
} as const;
const APPLICANT = {
  soonWithin: 90,
  fine: 'good',
  past: (days: number) => tx('{v1}g geçmiş', { v1: days }),
  left: (days: number) => tx('{n}g', { n: days }),
} as const;

const GROUNDS: Record<PaperState, string> = {
  expired: '-mx-3 rounded-xl border-transparent! bg-danger-soft px-3',
  soon: '-mx-3 rounded-xl border-transparent! bg-warn-soft px-3',
  fine: '',
};
const INKS: Record<PaperState, string> = { expired: 'text-danger', soon: 'text-warn', fine: 'text-ink' };
const MARKS = { expired: ShieldAlert, soon: Clock, fine: null };

/** One paper of a person, in a list divided by lines. The dates stand under one another. */
export function DocumentRow({
  label,
  date,
  daysLeft,
  verified,
  proof,
  detail,
  forApplicant,
  action,
}: DocumentRowProps) {
  const words = forApplicant ? APPLICANT : CREW;
  const state = paperState(daysLeft ?? Number.POSITIVE_INFINITY, words.soonWithin);
  const Mark = MARKS[state];
  const columns =
    action === undefined
      ? 'grid-cols-[minmax(0,1fr)_auto] md:grid-cols-[minmax(0,1fr)_auto_116px]'
      : 'grid-cols-[minmax(0,1fr)_auto_36px] md:grid-cols-[minmax(0,1fr)_auto_116px_36px]';
  return (
    <div className={`grid min-h-11 items-center gap-x-2.5 py-1 text-sm ${columns} ${GROUNDS[state]}`}>
      <span className="min-w-0 font-medium max-md:row-span-2">
        {label}
        {verified && (
          <span className="whitespace-nowrap">
            {'\u00a0'}
            <span className="ml-1 inline-flex items-center gap-1 align-[-3px] font-bold text-[11px]/4 text-ok">
              <BadgeCheck aria-label={tx('Doğrulandı')} className="size-4" />
              {proof}
            </span>
          </span>
        )}
        {detail && <span className="block text-caption text-violet-700 dark:text-violet-300">{detail}</span>}
      </span>
      {daysLeft === undefined ? (
        <span className="max-md:hidden" />
      ) : (
        <ValidityChip
          state={state === 'fine' ? words.fine : state}
          className="justify-self-end max-md:col-start-2 max-md:row-start-2 max-md:mb-1"
        >
          {daysLeft < 0 ? words.past(-daysLeft) : words.left(daysLeft)}
        </ValidityChip>
      )}
      <span
        className={`flex items-center justify-end gap-1.5 text-right tabular-nums max-md:col-start-2 max-md:row-start-1 ${daysLeft === undefined ? 'max-md:row-span-2' : ''} ${date ? `font-semibold ${INKS[state]}` : 'text-ink-sub'}`}
      >
        {Mark && <Mark aria-hidden className="size-4" />}
        {date || tx('Eklenmemiş')}
      </span>
      {action && <span className="max-md:col-start-3 max-md:row-span-2 max-md:row-start-1">{action}</span>}
    </div>
  );
}
