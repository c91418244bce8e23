/*
 * Draws one exam as a row that can be pressed over its whole area. The exam's status picks icon,
 * tile colour and badge from a table, and the line beside the badge tells the position reached or
 * the score. The row starts nothing itself: the press goes to `onStart`, and `busy` turns the
 * arrow into a spinner.
 */
import { BookOpen, Check, ChevronRight, Clock } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { useOnline } from '@/components/ui/lists/useOnline';
import { PressLayer } from '@/components/ui/PressLayer';
import { Spinner } from '@/components/ui/Spinner';
import type { Icon, Tone } from '@/components/ui/theme/tones';
import type { ListedExam } from '@/services/exams/listedExam';
import { DEFAULT_EXAM_MINUTES, minutesOf } from '@/utils/exams/examTime';

/**
 * Without a badge the row leaves out the standing text too, since both are drawn under the same
 * condition.
 */
type Standing = { icon: Icon; tile: string; badge?: [tone: Tone, text: string] };

/** The tile of an exam not begun has its department's colour. */
const OPEN: Standing = {
  icon: BookOpen,
  tile: 'bg-[color-mix(in_srgb,var(--dept)_14%,var(--card))] text-[color-mix(in_srgb,var(--dept)_72%,var(--ink))]',
};
/**
 * Keyed by every status the type allows, so a new status fails to compile until it gets a look
 * here.
 */
const STANDINGS: Record<NonNullable<ListedExam['status']>, Standing> = {
  pending: OPEN,
  ongoing: { icon: Clock, tile: 'bg-orange-500 text-orange-950', badge: ['orange', 'DEVAM EDİYOR'] },
  completed: { icon: Check, tile: 'bg-emerald-600 text-white', badge: ['ok', 'ÇÖZÜLDÜ'] },
};

function standingText({ status, score, lastIndex = 0 }: ListedExam) {
  // `lastIndex` counts from zero: 4 reads "5. Soru", and a missing one reads "1. Soru".
  if (status === 'ongoing') return `Kaldığın yer: ${lastIndex + 1}. Soru`;
  // The type check lets a score of 0 through, and 72.6 reads "%73". Without a number the result is
  // `false`, which React draws as nothing.
  return typeof score === 'number' && `Başarı Puanı: %${Math.round(score)}`;
}

type ExamRowProps = { exam: ListedExam; busy: boolean; onStart: () => void };

export function ExamRow({ exam, busy, onStart }: ExamRowProps) {
  // A missing status counts as pending, so the lookup below finds a look for it.
  const { title = 'Konu Testi', duration, questionCount = '?', status = 'pending' } = exam;
  const { icon: Glyph, tile, badge } = STANDINGS[status];
  // Being offline dims the row but does not block it; the press still reaches `onStart`.
  const isOnline = useOnline();
  return (
    <li
      className={`relative flex items-center gap-3 rounded-xl p-2 transition-colors duration-150 hover:bg-surface-hover ${isOnline ? '' : 'opacity-50'}`}
    >
      <PressLayer aria-label={title} busy={busy} onClick={onStart} />
      <span className={`grid size-11 shrink-0 place-items-center rounded-xl ${tile}`}>
        <Glyph aria-hidden className="size-5" strokeWidth={status === 'completed' ? 3 : 2} />
      </span>
      <span className="min-w-0 flex-1 @lg:flex @lg:items-center @lg:justify-between @lg:gap-4">
        <span className="block min-w-0">
          <span className="wrap-break-word line-clamp-2 text-balance font-semibold text-[15px]/5">
            {title}
          </span>
          <span className="mt-0.5 block text-[13px]/4.5 text-ink-sub tabular-nums">
            {minutesOf(duration) ?? DEFAULT_EXAM_MINUTES} dk • {questionCount} soru
          </span>
        </span>
        {badge && (
          <span className="mt-1.5 flex shrink-0 flex-wrap items-center gap-2 font-semibold text-caption @lg:mt-0 @lg:flex-row-reverse">
            <Badge tone={badge[0]}>{badge[1]}</Badge>
            {standingText(exam)}
          </span>
        )}
      </span>
      {busy ? <Spinner /> : <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />}
    </li>
  );
}
