import './sending.css';
import { Check, CloudOff, X } from 'lucide-react';
import type { SyncState } from '@/components/chess/useChessGame';
import { Button } from '@/components/ui/Button';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';

type PendingMoveBarProps = {
  pendingSan: string | null;
  syncState: SyncState;
  /** The own last move has not reached the server, maybe since an earlier visit. */
  isUnsent: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

/** The move that waits for its player, then for the server. */
export function PendingMoveBar({
  pendingSan,
  syncState,
  isUnsent,
  onConfirm,
  onCancel,
}: PendingMoveBarProps) {
  if (pendingSan)
    return (
      <div className="flex flex-wrap items-center gap-2 rounded-2xl bg-blue-50 p-2 pl-4 dark:bg-blue-500/15">
        <p role="status" className="min-w-0 flex-1 text-[15px]">
          {tx('Hamle:')} <b>{pendingSan}</b>
        </p>
        <Button tone="quiet" icon={X} className="px-3!" onClick={onCancel}>
          {tx('Vazgeç')}
        </Button>
        <Button icon={Check} onClick={onConfirm}>
          {tx('Onayla')}
        </Button>
      </div>
    );
  if (syncState === 'sending')
    return (
      <p role="status" className="sending flex min-h-12 items-center gap-3 px-4 text-ink-sub text-sm">
        <Spinner className="size-4" />
        {tx('Hamle gönderiliyor…')}
      </p>
    );
  if (syncState === 'queued' || (syncState === 'idle' && isUnsent))
    return (
      <p
        role="status"
        className="flex min-h-12 items-center gap-3 rounded-2xl bg-warn-soft px-4 py-2 font-medium text-sm text-warn"
      >
        <CloudOff aria-hidden className="size-5 shrink-0" />
        {tx('Hamle kaydedildi — bağlantı gelince gönderilecek')}
      </p>
    );
  return null;
}
