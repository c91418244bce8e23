/*
 * Draws one voice message as a button with its waveform and time, and starts or stops its sound on
 * a press. The playing state is not kept here: `soundPlayer` plays under the message's id, and
 * `useSound` brings back the state for that id.
 */
import { Pause, Play } from 'lucide-react';
import { useMemo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import { soundPlayer, useSound } from '@/services/voice/soundPlayer';
import { playTime } from '@/utils/text/playTime';
import { Waveform } from './Waveform';
import { waveformBars } from './waveform';

type VoicePlayerProps = {
  /** The message's: one sound plays at a time. */
  id: string;
  /** Whole seconds; the file itself may not know. */
  seconds?: number;
  /** Where the sound lies, asked for when it is wanted. None: nothing happens. */
  findAddress: () => Promise<string | null | undefined>;
  bars?: readonly number[];
  onBlue?: boolean;
};

/** A voice message in its bubble. */
export function VoicePlayer({ id, seconds = 0, findAddress, bars, onBlue }: VoicePlayerProps) {
  // Without given bars, the id yields 28 heights, the same on each mount, so the picture stays
  // stable.
  const ownBars = useMemo(() => bars ?? waveformBars(id), [bars, id]);
  // The number of bars goes in because `Waveform` compares `played` with bar indexes, not with
  // seconds.
  const { isPlaying, played, playedSeconds } = useSound(id, seconds, ownBars.length);
  const isShown = useIsShown();
  const Glyph = isPlaying ? Pause : Play;
  const press = async () => {
    if (isPlaying) return soundPlayer.stop(id);
    // A failed lookup counts as no address, so the press ends quietly.
    const address = await findAddress().catch(() => null);
    // Asked after the wait, as the screen may have been left meanwhile; otherwise the sound would
    // start behind another one.
    if (address && isShown()) await soundPlayer.play(id, address, seconds);
  };
  return (
    <Pressable
      aria-label={tx(isPlaying ? 'Ses mesajını durdur' : 'Ses mesajını dinle, {sure}', {
        sure: playTime(seconds),
      })}
      onClick={press}
      className="flex w-[210px] max-w-full items-center gap-3 p-1 text-left"
    >
      <span
        className={`grid size-10 shrink-0 place-items-center rounded-full ${onBlue ? 'bg-white text-blue-700' : 'bg-blue-600 text-white'}`}
      >
        <Glyph aria-hidden className="size-4.5 fill-current" />
      </span>
      <span className="min-w-0 flex-1">
        <Waveform bars={ownBars} played={played} height={28} onBlue={onBlue} />
        <span
          className={`mt-0.5 block text-[11px]/4 tabular-nums ${onBlue ? 'text-blue-50' : 'text-ink-sub'}`}
        >
          {playTime(isPlaying ? playedSeconds : seconds)}
        </span>
      </span>
    </Pressable>
  );
}
