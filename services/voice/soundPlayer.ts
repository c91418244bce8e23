import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/Listeners';

type Playing = { id: string; seconds: number; audio: HTMLAudioElement };

/** Plays one sound at a time, whoever starts it. */
class SoundPlayer {
  private current?: Playing;
  private frame = 0;
  private readonly listeners = new Listeners();

  readonly subscribe = this.listeners.subscribe;
  isPlaying = (id: string) => this.current?.id === id && !this.current.audio.paused;

  /** 0 to 1. */
  progressOf(id: string): number {
    if (this.current?.id !== id) return 0;
    const { audio, seconds } = this.current;
    // Some recordings do not know their own length until they have been played to the end.
    const length = Number.isFinite(audio.duration) ? audio.duration : seconds;
    return length > 0 ? Math.min(1, audio.currentTime / length) : 0;
  }

  /** Goes on with a paused sound, or begins this one and ends the other. */
  async play(id: string, address: string, seconds: number): Promise<void> {
    if (this.current?.id !== id) {
      this.stop();
      const audio = new Audio(address);
      this.current = { id, seconds, audio };
      audio.addEventListener('ended', () => this.stop(id));
      audio.addEventListener('error', () => this.stop(id));
    }
    const { audio } = this.current!;
    await audio.play().catch((error: DOMException) => {
      if (error.name !== 'AbortError') this.stop(id); // else it was paused before it began
    });
    this.tell();
  }

  pause(id: string): void {
    if (this.current?.id === id) this.current.audio.pause();
    this.tell();
  }

  /** Without an id whatever plays. */
  stop(id = this.current?.id): void {
    if (!this.current || this.current.id !== id) return;
    const { audio } = this.current;
    this.current = undefined;
    audio.pause();
    audio.removeAttribute('src'); // lets go of the file
    this.tell();
  }

  /** Players report their progress only some times a second, so it is read before each picture. */
  private readonly tell = () => {
    cancelAnimationFrame(this.frame);
    this.listeners.tell();
    if (this.current && !this.current.audio.paused) this.frame = requestAnimationFrame(this.tell);
  };
}

export const soundPlayer = new SoundPlayer();

/** Of one sound; `steps` is into how many parts its drawing divides the progress, so that nothing else redraws it. */
export function useSound(id: string, seconds: number, steps: number) {
  const isPlaying = useSyncExternalStore(soundPlayer.subscribe, () => soundPlayer.isPlaying(id));
  const played = useSyncExternalStore(soundPlayer.subscribe, () =>
    Math.ceil(soundPlayer.progressOf(id) * steps),
  );
  const playedSeconds = useSyncExternalStore(soundPlayer.subscribe, () =>
    Math.floor(soundPlayer.progressOf(id) * seconds),
  );
  return { isPlaying, played, playedSeconds };
}
