/*
 * Gives the controls for an article being read aloud, in one of two forms. With the device's own
 * voice there is only a notice and a stop button; any other mode gets pause, skipping, the time
 * and a progress bar. The state comes in through the props and the buttons call the reader, whose
 * next state redraws the bar. ArticleHead mounts it for 'recording' and 'device' only.
 */
import { Pause, Play, RotateCcw, RotateCw, Square, Volume2 } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { IconButton } from '@/components/ui/IconButton';
import { playTime } from '@/utils/text/playTime';
import type { ListeningState } from './useListening';

/**
 * In seconds, passed to skip with a minus for going back. The two labels spell out the 10
 * themselves, so they must change with it. The progress is a percentage: position 30 of duration
 * 120 gives 25, and a duration of 0 gives 0 instead of a division by zero.
 */
const STEP = 10;

/** Under the head while the article is read aloud. */
export const ListeningBar = ({ mode, isPaused, position, duration, reader }: ListeningState) => (
  <div className="border-line border-t bg-card px-3 py-2 lg:px-8">
    {mode === 'device' ? (
      <div className="mx-auto flex max-w-[720px] items-center gap-3 pl-2 text-sm">
        <Volume2 aria-hidden className="size-5 shrink-0 text-ink-sub" />
        <span role="status" className="min-w-0 flex-1">
          Cihaz sesiyle okunuyor...
        </span>
        <Button tone="soft" size="sm" onClick={reader.stop}>
          Durdur
        </Button>
      </div>
    ) : (
      <div className="mx-auto max-w-[720px]">
        <div className="flex flex-wrap items-center gap-1">
          <IconButton icon={RotateCcw} label="10 saniye geri" onClick={() => reader.skip(-STEP)} />
          <IconButton
            icon={isPaused ? Play : Pause}
            label={isPaused ? 'Devam et' : 'Duraklat'}
            tone="soft"
            round
            onClick={reader.togglePause}
          />
          <IconButton icon={RotateCw} label="10 saniye ileri" onClick={() => reader.skip(STEP)} />
          <span className="ml-2 flex-1 font-medium text-sm tabular-nums">
            {playTime(position)} / {playTime(duration)}
          </span>
          <IconButton icon={Square} label="Durdur" onClick={reader.stop} />
        </div>
        <ProgressBar
          value={duration > 0 ? (100 * position) / duration : 0}
          label="Dinleme"
          size="sm"
          className="mx-2 my-1 [&>div]:bg-[color-mix(in_srgb,var(--category)_80%,var(--ink))]"
        />
      </div>
    )}
  </div>
);
