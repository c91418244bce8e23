/*
 * Shows a running recording as a row: a button that throws it away, the time so far, and a button
 * that ends it. It keeps neither clock nor recorder; the seconds come in and both presses go out
 * to the owner.
 */
import { Trash2 } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { playTime } from '@/utils/text/playTime';
import { ComposerButton } from './ComposerButton';
import { COMPOSER_LOOKS, type ComposerLook } from './looks';

/**
 * The time moves only when the owner passes new seconds; 7 reads as "0:07".
 */
type RecordingRowProps = { look: ComposerLook; seconds: number; onCancel: () => void; onStop: () => void };

/** In the field's place while the microphone runs: the same height, so that nothing jumps. */
export const RecordingRow = ({ look, seconds, onCancel, onStop }: RecordingRowProps) => (
  <>
    <ThrowAway look={look} onClick={onCancel} />
    <div className={`flex min-w-0 flex-1 items-center gap-3 px-5 ${COMPOSER_LOOKS[look].field}`}>
      <i className="size-2.5 shrink-0 animate-pulse rounded-full bg-red-600" />
      <b className="text-[15px] text-red-700 tabular-nums dark:text-red-400">{playTime(seconds)}</b>
      <span role="status" className="truncate text-ink-sub text-sm">
        {tx('Kayıt yapılıyor...')}
      </span>
    </div>
    <ComposerButton does="stop" look={look} aria-label={tx('Kaydı bitir')} onClick={onStop} />
  </>
);

type ThrowAwayProps = { look: ComposerLook; onClick: () => void };

/**
 * Takes its size from the look, to match the box beside it: in "assistant" 40 px and twice 3 px
 * margin make 46, which with two borders of 1 px fill the box's 48.
 */
export const ThrowAway = ({ look, onClick }: ThrowAwayProps) => (
  <Pressable
    aria-label={tx('Kaydı sil')}
    onClick={onClick}
    className={`press grid shrink-0 place-items-center rounded-full bg-card text-red-700 shadow-card hover:bg-danger-soft dark:text-red-400 ${COMPOSER_LOOKS[look].button}`}
  >
    <Trash2 aria-hidden className="size-5" />
  </Pressable>
);
