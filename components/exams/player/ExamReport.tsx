/*
 * Shows the result of an exam, or its standing while paused, in a sheet that is drawn as long as
 * useOverlay says so. The kind picks the texts, the icon and the footer: a paused exam offers
 * leaving and resuming, an ended one only leaving. Below the overall score comes one bar per
 * category, coloured by the first grade whose lower bound the score reaches. The review of the
 * answers follows only when the caller wants it and there are details to show.
 */
import { Pause, Trophy } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import PageSheetPanel from '@/components/ui/overlays/PageSheetPanel';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { CategoryScore, ExamScore } from '@/utils/exams/scoreExam';
import { AnswerReview } from './AnswerReview';

export type Report = {
  score: ExamScore;
  /** "paused": put aside, not finished. */
  kind: 'paused' | 'completed' | 'timedOut';
};

/**
 * Keyed by each kind, so a new kind in Report fails to compile until it has its texts here.
 */
const TEXTS: Record<Report['kind'], { title: string; line: string }> = {
  paused: {
    title: 'Sınav Duraklatıldı',
    line: 'İstediğin zaman çıkıp, kaldığın yerden devam edebilirsin.',
  },
  completed: { title: 'Sınav Tamamlandı!', line: 'İşte yetkinlik analizin.' },
  timedOut: {
    title: 'Süre Doldu',
    line: 'Cevapların kaydedildi, boş bıraktığın sorular yanlış sayıldı. İşte yetkinlik analizin.',
  },
};

type ExamReportProps = {
  open: boolean;
  report: Report;
  /** Shows question by question how it went. */
  withReview: boolean;
  /**
   * Also serves as the overlay's onClose, so closing the sheet by that way counts as leaving, not
   * as resuming.
   */
  onLeave: () => void;
  /**
   * Reachable only from the footer of a paused report; an ended exam has no way back to its
   * questions.
   */
  onResume: () => void;
};

/** How it went, by subject; or how it stands, when the exam was put aside. */
export function ExamReport({
  open,
  report: { kind, score },
  withReview,
  onLeave,
  onResume,
}: ExamReportProps) {
  const { title, line } = TEXTS[kind];
  const isPaused = kind === 'paused';
  const overlay = { open, onClose: onLeave };
  // The hook has to run on every render, so the early return stands after it; returning before it
  // would change the order of hooks between renders.
  const isDrawn = useOverlay(overlay);
  if (!isDrawn) return null;
  return (
    // Comes with the player: an exam may end without a connection, when it could not be fetched any more.
    <PageSheetPanel
      {...overlay}
      noClose
      label={title}
      head={null} // it scrolls along: the questions need the room
      footer={
        isPaused ? (
          <div className="grid grid-cols-2 gap-3">
            <Button tone="plain" size="lg" onClick={onLeave}>
              Çıkış
            </Button>
            <Button size="lg" onClick={onResume}>
              Devam Et
            </Button>
          </div>
        ) : (
          <Button size="lg" className="w-full" onClick={onLeave}>
            Ana Menüye Dön
          </Button>
        )
      }
    >
      <div className="flex flex-col items-center text-center">
        <IconTile icon={isPaused ? Pause : Trophy} tone={isPaused ? 'blue' : 'gold'} size="lg" round />
        <h2 className="mt-4 font-extrabold text-h2">{title}</h2>
        <p className="mt-1.5 max-w-80 text-balance text-body text-ink-sub">{line}</p>
      </div>
      <div className="mt-6 rounded-card bg-surface-hover p-5 text-center">
        <p className="text-ink-sub text-sm">{isPaused ? 'Anlık Performans' : 'Genel Yetkinlik Skoru'}</p>
        <p className="mt-1 text-display tabular-nums">%{score.score.toFixed(1)}</p>
      </div>
      <ul className="mt-6 space-y-4">
        {score.analysis.map((category) => (
          <CategoryBar key={category.category} {...category} />
        ))}
      </ul>
      {withReview && score.questionDetails.length > 0 && <AnswerReview details={score.questionDetails} />}
    </PageSheetPanel>
  );
}

/**
 * Ordered from the highest bound down, because the first match wins. With 0 at the front, every
 * bar would be red.
 */
const GRADES = [
  { from: 75, bar: 'bg-emerald-500', text: 'text-ok' },
  { from: 50, bar: 'bg-orange-500', text: 'text-orange-700 dark:text-orange-300' },
  { from: 0, bar: 'bg-red-500', text: 'text-danger' },
];

function CategoryBar({ category, score }: CategoryScore) {
  // A score of 62 misses 75 and reaches 50, so it turns orange. The colour goes by the unrounded
  // score: 74.6 is printed as %75 and still belongs to the grade from 50. The assertion relies on
  // scores of at least 0, which the last grade catches.
  const { bar, text } = GRADES.find(({ from }) => score >= from)!;
  return (
    <li>
      <div className="flex items-baseline justify-between gap-4 text-[15px]/5">
        <span className="wrap-break-word min-w-0 font-semibold">{category}</span>
        <span className={`font-bold tabular-nums ${text}`}>%{score.toFixed(0)}</span>
      </div>
      <div aria-hidden className="mt-2 h-2 overflow-hidden rounded-full bg-surface-selected/60">
        <div className={`h-full rounded-full ${bar}`} style={{ width: `${score}%` }} />
      </div>
    </li>
  );
}
