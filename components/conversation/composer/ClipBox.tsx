import { Pause, Play } from 'lucide-react';
import { useEffect, useMemo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { soundPlayer, useSound } from '@/services/voice/soundPlayer';
import { playTime } from '@/utils/text/playTime';
import type { VoiceClip } from '../voice/useVoiceRecorder';
import { Waveform } from '../voice/Waveform';
import { waveformBars } from '../voice/waveform';
import { COMPOSER_LOOKS, type ComposerLook } from './looks';

const BARS = 26;

type ClipBoxProps = { look: ComposerLook; clip: VoiceClip };

/** In the field's place: a recording to listen to before it is sent. */
export function ClipBox({ look, clip: { file, seconds } }: ClipBoxProps) {
  const address = useMemo(() => URL.createObjectURL(file), [file]);
  useEffect(
    () => () => {
      soundPlayer.stop(address);
      URL.revokeObjectURL(address);
    },
    [address],
  );
  const bars = useMemo(() => waveformBars(address, BARS), [address]);
  const { isPlaying, played } = useSound(address, seconds, BARS);
  const Glyph = isPlaying ? Pause : Play;
  return (
    <div className={`flex min-w-0 flex-1 items-center gap-3 pr-4 pl-1.5 ${COMPOSER_LOOKS[look].box}`}>
      <Pressable
        aria-label={tx(isPlaying ? 'Duraklat' : 'Dinle')}
        onClick={() => (isPlaying ? soundPlayer.pause(address) : soundPlayer.play(address, address, seconds))}
        className="touch press grid size-9 shrink-0 place-items-center rounded-full bg-blue-50 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300"
      >
        <Glyph aria-hidden className="size-4 fill-current" />
      </Pressable>
      <Waveform bars={bars} played={Math.max(1, played)} height={26} className="min-w-0 flex-1" />
      <b className="font-semibold text-[13px] tabular-nums">{playTime(seconds)}</b>
    </div>
  );
}
