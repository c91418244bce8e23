/*
 * Shows the logo, the name and two pulsing waves over the whole window during the start. Two
 * timers drive it: the first guarantees a minimum stay, the second removes the screen after its
 * fade. The fade begins only when the minimum stay is over and the caller reports that the app is
 * ready.
 */
import './splash.css';
import { type CSSProperties, useEffect, useState } from 'react';
import { spring, springTransition } from '@/components/ui/motion/spring';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';

/**
 * Milliseconds, like FADE. Ready after 400 ms, the screen starts to fade at 1500 and is gone at
 * about 1800; ready after 2000, it is gone at about 2300.
 */
const SHOWN_AT_LEAST = 1500;
const FADE = 300;

const LOGO_MOTION = `opacity 800ms, ${springTransition('scale', { damping: 12, stiffness: 90 })}`;
const RISE = spring({ damping: 10, stiffness: 80 });
/**
 * The text waits 800 ms, the length of the logo's opacity transition, before it appears. The
 * spring gives both duration and easing, which belong together.
 */
const TEXT_MOTION = `opacity 600ms 800ms, translate ${RISE.duration}ms ${RISE.easing} 800ms`;

/** Covers the window while the interface starts, and fades away once it is ready. */
export function CustomSplashScreen({ isAppReady }: { isAppReady: boolean }) {
  const [hasStayed, setHasStayed] = useState(false);
  const [isGone, setIsGone] = useState(false);
  const isLeaving = isAppReady && hasStayed;
  useEffect(() => {
    // The third argument of setTimeout is passed on to the setter, so this sets true.
    const timer = setTimeout(setHasStayed, SHOWN_AT_LEAST, true);
    return () => clearTimeout(timer);
  }, []);
  // Waits as long as the CSS transition, which takes its duration from the same FADE. Should
  // isAppReady turn false meanwhile, the cleanup cancels the removal.
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(setIsGone, FADE, true);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  // Stands after the hooks, so that their order stays the same in every render.
  if (isGone) return null;

  return (
    <div
      role="status"
      className={`${WHOLE_WINDOW} flex flex-col items-center justify-center bg-orange-600 transition-opacity ease-out ${isLeaving ? 'opacity-0' : ''}`}
      style={{ zIndex: LAYERS.splash, transitionDuration: `${FADE}ms` }}
    >
      <div className="relative grid place-items-center">
        <Wave delay={400} peak={0.4} reach={1.5} />
        <Wave delay={1150} peak={0.3} reach={1.8} />
        <span
          className="relative grid size-[90px] place-items-center rounded-full border-2 border-white/40 bg-orange-700 shadow-[0_10px_24px_rgba(0,0,0,0.3)] starting:scale-50 starting:opacity-0"
          style={{ transition: LOGO_MOTION }}
        >
          <svg
            aria-hidden="true"
            viewBox="0 0 24 24"
            className="w-[50px] fill-none stroke-[2.5] stroke-white"
            strokeLinecap="round"
            strokeLinejoin="round"
          >
            <circle cx="12" cy="5" r="3" />
            <path d="M12 22V8M5 12H2a10 10 0 0 0 20 0h-3" />
          </svg>
        </span>
      </div>
      <div
        className="mt-10 text-center starting:translate-y-5 starting:opacity-0"
        style={{ transition: TEXT_MOTION }}
      >
        <p className="-mr-2 font-black text-[40px]/none text-white tracking-[8px]">KELDO</p>
        <p className="mt-2 font-semibold text-orange-100 text-sm tracking-[1.5px]">
          Denizcilik Kariyer Platformu
        </p>
      </div>
    </div>
  );
}

type WaveProps = { delay: number; peak: number; reach: number };

/**
 * The wave is transparent until its delay has passed, and the one delay applies to both
 * animations. Growing takes 1.5 s and fading 3 s, so it grows twice in each fade. The cast is
 * needed because CSSProperties does not know custom properties.
 */
const Wave = ({ delay, peak, reach }: WaveProps) => (
  <i
    aria-hidden
    className="absolute size-[120px] animate-[splash-wave-fade_3s_ease-in-out_infinite,splash-wave-grow_1.5s_ease-in-out_infinite] rounded-full bg-white opacity-0"
    style={{ '--peak': peak, '--reach': reach, animationDelay: `${delay}ms` } as CSSProperties}
  />
);
