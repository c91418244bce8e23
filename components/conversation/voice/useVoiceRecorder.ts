import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsShown, useOnLeave } from '@/router';
import { type Recording, recordVoice } from '@/services/voice/recordVoice';

export type VoiceClip = { file: File; seconds: number };

const SHORTEST = 1; // second; less was a slip of the finger

type Options = {
  limit?: { seconds: number; onReached: () => void };
  /** Gets what was recorded when the screen was left; without it that is thrown away. */
  onLeft?: (clip: VoiceClip | null) => void;
};
type Running = { recording: Recording; since: number };

/** Records one clip at a time, and ends when its screen is left. */
export function useVoiceRecorder({ limit, onLeft }: Options = {}) {
  const running = useRef<Running>(null);
  const isShown = useIsShown();
  const [state, setState] = useState<'idle' | 'starting' | 'recording'>('idle');
  const [seconds, setSeconds] = useState(0);

  const onSecond = useEffectEvent(() => {
    if (!running.current) return;
    const passed = secondsSince(running.current);
    setSeconds(passed);
    if (limit && passed >= limit.seconds) limit.onReached();
  });
  useEffect(() => {
    if (state !== 'recording') return;
    const timer = setInterval(() => onSecond(), 1000);
    return () => clearInterval(timer);
  }, [state]);
  const take = () => {
    const { current } = running;
    running.current = null;
    setState('idle');
    setSeconds(0);
    return current;
  };
  const cancel = () => take()?.recording.cancel();
  const stop = async () => {
    const ended = take();
    if (!ended) return null;
    const length = secondsSince(ended);
    const file = await ended.recording.stop();
    return file && length >= SHORTEST ? { file, seconds: length } : null;
  };
  useOnLeave(() => {
    if (!running.current) return;
    if (onLeft) void stop().then(onLeft);
    else cancel();
  });
  return {
    state,
    seconds,
    /** Fails when the microphone is refused. */
    async start(): Promise<void> {
      if (state !== 'idle') return;
      setState('starting');
      try {
        const recording = await recordVoice();
        if (!isShown()) {
          setState('idle');
          return recording.cancel();
        }
        running.current = { recording, since: Date.now() };
        setState('recording');
      } catch (error) {
        setState('idle');
        throw error;
      }
    },
    /** None for a recording of less than a second. */
    stop,
    cancel,
  };
}

const secondsSince = ({ since }: Running) => Math.floor((Date.now() - since) / 1000);
