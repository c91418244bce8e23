/*
 * Shows the rank in the profile beside the official one and asks which is to stay. Accepting runs
 * onAccept under a local busy flag, while keeping calls onKeep at once. What either choice stores
 * is up to the caller.
 */
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { MismatchDialog } from './MismatchDialog';

type RankMismatchDialogProps = OverlayProps & {
  /**
   * May be empty; a dash is shown then.
   */
  ownRank: string;
  officialRank: string;
  /**
   * The promise has to last as long as the work, because the busy state ends with it.
   */
  onAccept: () => Promise<void>;
  onKeep: () => void;
  /**
   * Shown above the buttons, so a failed update can be tried again in the open dialog.
   */
  problem: string | undefined;
};

export function RankMismatchDialog({
  ownRank,
  officialRank,
  onAccept,
  onKeep,
  problem,
  ...overlay
}: RankMismatchDialogProps) {
  // Disables the keep button too, so that the opposite choice cannot be made while the update is
  // running.
  const { busy, run } = useBusy();
  return (
    <MismatchDialog
      {...overlay}
      badge="bg-blue-500/15 text-blue-400"
      title="Rütbe Uyuşmuyor"
      text="Devlet kayıtlarındaki resmi rütbeniz profilinizdekinden farklı."
    >
      <dl className="mt-5 divide-y divide-line rounded-2xl bg-surface-hover px-4 text-left text-sm">
        <div className="py-3">
          <dt className="text-caption text-ink-sub">Profildeki Rütbe</dt>
          <dd className="mt-0.5 font-semibold text-amber-400">{ownRank || '—'}</dd>
        </div>
        <div className="py-3">
          <dt className="text-caption text-ink-sub">Resmi Kayıt</dt>
          <dd className="mt-0.5 font-semibold text-emerald-400">{officialRank}</dd>
        </div>
      </dl>
      {problem && (
        <p role="alert" className="mt-3 font-medium text-danger text-sm">
          {problem}
        </p>
      )}
      <Button
        size="lg"
        busy={busy}
        onClick={() => run(onAccept)}
        className="mt-5 w-full whitespace-normal! text-balance text-sm!"
      >
        {`Evet, "${officialRank}" olarak güncelle`}
      </Button>
      <Button tone="quiet" disabled={busy} onClick={onKeep} className="mt-1 w-full">
        Hayır, mevcut rütbemi koru
      </Button>
    </MismatchDialog>
  );
}
