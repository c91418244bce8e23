/*
 * Draws one line of a document list, with an invisible press layer over the whole of it when there
 * is something to open. The row keeps no state and hands the press to its caller.
 */
import { Eye } from 'lucide-react';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import { LockedMark } from './UploadedPapers';

type OpenableRowProps = {
  title: string;
  detail?: string;
  /**
   * Changes only the mark at the end, where the lock takes the place of the eye. Whether the row
   * can be pressed depends on onPress alone, so a locked row with a handler still responds.
   */
  isLocked?: boolean;
  /** Left out where there is nothing to open. */
  onPress?: () => void;
};

/** A paper in a list: the whole line opens it. */
export const OpenableRow = ({ title, detail, isLocked, onPress }: OpenableRowProps) => (
  <li className="relative -mx-2 flex min-h-12 items-center gap-3 rounded-xl px-2 py-1.5 text-sm">
    {onPress && <PressLayer onClick={onPress} aria-label={`${title}: ${tx('Belgeyi Aç')}`} />}
    <span className="min-w-0 flex-1">
      <span className="wrap-anywhere block font-medium">{title}</span>
      {detail && <span className="block text-caption text-ink-sub tabular-nums">{detail}</span>}
    </span>
    {isLocked ? (
      <LockedMark />
    ) : (
      onPress && (
        <span className="grid size-9 shrink-0 place-items-center text-ink-sub">
          <Eye aria-hidden className="size-4" />
        </span>
      )
    )}
  </li>
);
