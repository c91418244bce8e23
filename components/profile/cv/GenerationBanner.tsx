import { createPortal } from 'react-dom';
import { LAYERS } from '@/components/ui/overlays/layers';
import { Spinner } from '@/components/ui/Spinner';
import type { WantedJob } from '../useWantedJob';

function aimOf(job: WantedJob | undefined) {
  if (!job) return 'Profilin analiz ediliyor';
  return job.title ? `“${job.title}” ilanına uyarlanıyor` : 'Seçtiğin ilana uyarlanıyor';
}

/** Floats over the screen while a CV is being written. */
export const GenerationBanner = ({ job }: { job: WantedJob | undefined }) =>
  createPortal(
    <div
      className="pointer-events-none fixed inset-x-4 top-[calc(var(--top-inset,0px)+env(safe-area-inset-top)+12px)] flex justify-center"
      style={{ zIndex: LAYERS.notice }}
    >
      <div
        role="status"
        className="relative flex w-full max-w-[440px] items-center gap-3.5 overflow-hidden rounded-2xl bg-card py-3.5 pr-4 pl-5 text-ink shadow-panel transition-[opacity,translate] duration-320 ease-settle starting:-translate-y-3 starting:opacity-0"
      >
        <span
          aria-hidden
          className={`absolute inset-y-0 left-0 w-1.5 bg-linear-to-b ${job ? 'from-amber-500 to-blue-600' : 'from-blue-600 to-emerald-500'}`}
        />
        <Spinner className="size-6 text-blue-600 dark:text-blue-400" />
        <div className="min-w-0">
          <p className="font-bold text-sm">CV oluşturuluyor…</p>
          <p className="wrap-break-word font-normal text-section">{aimOf(job)}</p>
          <p className="font-normal text-caption text-ink-sub">
            Bu işlem 15-30 saniye sürebilir, sayfadan ayrılma.
          </p>
        </div>
      </div>
    </div>,
    document.body,
  );
