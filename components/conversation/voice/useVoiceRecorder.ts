import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Recording, recordVoice } from '@/services/voice/recordVoice';

export type VoiceClip = { file: File; seconds: number };

const SHORTEST = 1; // second; less was a slip of the finger

type Limit = { seconds: number; onReached: () => void };
type Running = { recording: Recording; since: number };

/** Records one clip at a time. Whatever runs when its screen goes is thrown away. */
export function useVoiceRecorder(limit?: Limit) {
  const running = useRef<Running>(null);
  const isGone = useRef(false);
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
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      running.current?.recording.cancel();
    };
  }, []);

  const take = () => {
    const { current } = running;
    running.current = null;
    setState('idle');
    setSeconds(0);
    return current;
  };
  return {
    state,
    seconds,
    /** Fails when the microphone is refused. */
    async start(): Promise<void> {
      if (state !== 'idle') return;
      setState('starting');
      try {
        const recording = await recordVoice();
        if (isGone.current) return recording.cancel();
        running.current = { recording, since: Date.now() };
        setState('recording');
      } catch (error) {
        setState('idle');
        throw error;
      }
    },
    /** None for a recording of less than a second. */
    async stop(): Promise<VoiceClip | null> {
      const ended = take();
      if (!ended) return null;
      const length = secondsSince(ended);
      const file = await ended.recording.stop();
      return file && length >= SHORTEST ? { file, seconds: length } : null;
    },
    cancel: () => take()?.recording.cancel(),
  };
}

const secondsSince = ({ since }: Running) => Math.floor((Date.now() - since) / 1000);
