/*
 * Fills the screen while an exam downloads, with a bar, the percentage and the time left. It draws
 * what it is given; cancelling is passed to the caller, whose unmounting of the player aborts the
 * preparation.
 */
import { Button } from '@/components/ui/Button';
import { BoatDrawing } from '@/components/ui/drawings/BoatDrawing';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { takeFocus } from '@/components/ui/takeFocus';
import type { DownloadProgress } from '@/utils/exams/downloadProgress';

type ExamLoadingProps = { progress: DownloadProgress; onCancel: () => void };

/**
 * The bar gets the exact value and the text a rounded one: 41.6 reads "%42". Dots hold the place
 * of the time until there is an estimate.
 */
export const ExamLoading = ({ progress: { percent, timeLeft }, onCancel }: ExamLoadingProps) => (
  <main
    data-exam
    className="mx-(--bleed,0px) grid h-full place-items-center overflow-y-auto bg-canvas px-8 text-ink"
  >
    <div className="flex w-full max-w-80 flex-col items-center text-center">
      <BoatDrawing />
      <h1 ref={takeFocus} tabIndex={-1} className="mt-6 text-h3 outline-none">
        Sınav Hazırlanıyor
      </h1>
      <ProgressBar value={percent} label="İndirme" tone="blue" className="mt-6 w-full" />
      <p className="mt-2 flex w-full justify-between font-semibold text-ink-sub text-sm tabular-nums">
        <span>%{Math.round(percent)}</span>
        <span>{timeLeft ?? '...'}</span>
      </p>
      <p role="status" className="mt-4 text-ink-sub text-sm">
        Sorular indiriliyor, lütfen bekleyin.
      </p>
      <Button tone="plain" className="mt-6" onClick={onCancel}>
        Vazgeç
      </Button>
    </div>
  </main>
);
