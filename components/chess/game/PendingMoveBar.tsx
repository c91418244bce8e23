/*
 * Chooses what stands in the place of the turn, in a fixed order: a move to confirm, then one
 * being sent, then one waiting for a connection, and otherwise the children alone. It keeps no
 * state; the caller's flags decide, and the first that holds wins.
 */
import './sending.css';
import { Check, CloudOff, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import { TurnBar } from './TurnBar';

type PendingMoveBarProps = {
  game: ChessGame;
  pendingSan: string | null;
  isSending: boolean;
  /** The own last move waits for a connection, maybe since an earlier visit. */
  isQueued: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  /** What stands here while there is no such move. */
  children: ReactNode;
};

/** The move that waits for its player, then for the server. */
export function PendingMoveBar({
  game,
  pendingSan,
  isSending,
  isQueued,
  onConfirm,
  onCancel,
  children,
}: PendingMoveBarProps) {
  // The children are left out here, so a draw offer shown among them cannot be answered until the
  // move is confirmed or dropped.
  if (pendingSan)
    return (
      <TurnBar
        game={game}
        text={
          <>
            {tx('Hamle:')} <b>{pendingSan}</b>
          </>
        }
      >
        <Button tone="quiet" icon={X} className="px-3!" onClick={onCancel}>
          {tx('Vazgeç')}
        </Button>
        <Button icon={Check} className="px-3!" onClick={onConfirm}>
          {tx('Onayla')}
        </Button>
      </TurnBar>
    );
  // Both share one grid cell: the message lies over the children, which stay mounted and keep
  // their height, so that the layout does not jump for a short wait.
  if (isSending)
    return (
      <div className="grid *:[grid-area:1/1]">
        {children}
        <p
          role="status"
          className="sending flex items-center gap-3 rounded-2xl bg-surface-hover px-4 text-ink-sub text-sm"
        >
          <Spinner className="size-4" />
          {tx('Hamle gönderiliyor…')}
        </p>
      </div>
    );
  // This wait may be long, so the notice stands above the children instead of covering them.
  if (isQueued)
    return (
      <>
        <p
          role="status"
          className="flex min-h-15 items-center gap-3 rounded-2xl bg-warn-soft px-4 py-2 font-medium text-sm text-warn"
        >
          <CloudOff aria-hidden className="size-5 shrink-0" />
          {tx('Hamle kaydedildi — bağlantı gelince gönderilecek')}
        </p>
        {children}
      </>
    );
  return children;
}
