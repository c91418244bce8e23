/*
 * Draws the scene at the end of the haul and offers the button that calls onStart. Two things
 * drive it: the inherited --p fades and scales it without a render, while isOnDeck decides whether
 * it can be seen and used. Until isOnDeck is true the scene is invisible and inert, so its button
 * takes neither focus nor clicks.
 */
import { useEffect, useRef } from 'react';
import { CompassRose } from './CompassRose';

type DeckSceneProps = { isOnDeck: boolean; onStart: () => void };

/**
 * Horizontal places in percent. Each also serves as a React key, so no value may occur twice. The
 * index sets the delay, from 0 for the first to 3.5 seconds for the eighth, which keeps them from
 * rising together.
 */
const BUBBLES = [12, 78, 34, 90, 55, 6, 68, 44];
/**
 * Twelve rays 30 degrees apart: 0, 30 and so on to 330.
 */
const RAYS = Array.from({ length: 12 }, (_, ray) => ray * 30);

/** Where the anchor arrives: morning, the horizon, and one button. */
export function DeckScene({ isOnDeck, onStart }: DeckSceneProps) {
  const start = useRef<HTMLButtonElement>(null);
  // The effect runs after the commit that lifts inert, so the button can take focus by then. Focus
  // on body means that no element holds it; someone who has moved to another control, such as the
  // skip button, is left there.
  useEffect(() => {
    // Who came here by the keyboard goes on with it; the button before this one is gone.
    if (isOnDeck && document.activeElement === document.body) start.current?.focus({ preventScroll: true });
  }, [isOnDeck]);
  // With --p at 0.8 the opacity is 0 and the scale 1.1; at 0.9 they are 0.5 and 1.05, and at 1 the
  // scene is opaque at its natural size. Stopping pointerdown keeps a press on the deck from
  // bubbling to the container, where it would begin a drag.
  return (
    <div
      inert={!isOnDeck}
      onPointerDown={(event) => event.stopPropagation()}
      className={`absolute inset-0 scale-[calc(1.1-(var(--p,0)-0.8)*0.5)] overflow-hidden bg-[linear-gradient(#082f49,#0369a1_48%,#38bdf8_66%,#fed7aa_74%)] opacity-[calc((var(--p,0)-0.8)*5)] will-change-[opacity,scale] ${isOnDeck ? 'z-10' : 'invisible'}`}
    >
      {BUBBLES.map((left, bubble) => (
        <i
          key={left}
          aria-hidden
          className="absolute bottom-[24%] size-2.5 animate-[onboarding-bubble_9s_linear_infinite] rounded-full border border-white/50 bg-white/15 opacity-0"
          style={{ left: `${left}%`, animationDelay: `${bubble * 500}ms` }}
        />
      ))}
      <div
        aria-hidden
        className="absolute inset-x-0 bottom-0 h-[26%] border-orange-100/80 border-t bg-linear-to-b from-sky-600 to-sky-900"
      />
      <div
        aria-hidden
        className="absolute inset-x-0 bottom-0 grid h-[20%] place-items-center border-[#5b3416] border-t-4 bg-[#a8703f] bg-[repeating-linear-gradient(90deg,transparent_0_62px,rgba(60,32,12,0.55)_62px_64px),linear-gradient(rgba(60,32,12,0.35),transparent_40%)]"
      >
        <CompassRose />
      </div>
      <div className="relative mx-auto flex h-[78%] max-w-110 flex-col items-center justify-center px-6 pt-10">
        <svg
          aria-hidden="true"
          viewBox="-60 -60 120 120"
          className="w-28 animate-[onboarding-glow_4s_ease-in-out_infinite]"
        >
          <g className="origin-[0_0] animate-[spin_40s_linear_infinite]">
            {RAYS.map((angle) => (
              <rect
                key={angle}
                x="-2"
                y="-56"
                width="4"
                height="14"
                rx="2"
                fill="#fdba74"
                transform={`rotate(${angle})`}
              />
            ))}
          </g>
          <circle r="34" fill="#f97316" />
          <circle r="27" fill="#fb923c" />
        </svg>
        <p className="mt-6 font-bold text-xs tracking-[5px]" lang="en">
          KELDO VIDEVIDA
        </p>
        <h2 className="mt-3 text-balance font-extrabold text-h1">Keldo ile Yola Çık</h2>
        <p className="mt-4 font-semibold text-h4">Hoş geldiniz Kaptan.</p>
        <p className="mt-1 text-body text-sky-50">Denizcilik kariyeriniz için profesyonel platform</p>
        <button
          ref={start}
          type="button"
          onClick={onStart}
          className="press mt-8 min-h-14 w-full max-w-80 rounded-2xl bg-orange-500 font-semibold text-body text-orange-950 shadow-[0_12px_28px_-8px_rgba(0,0,0,0.5)] hover:bg-orange-400"
        >
          Yolculuğa Başla
        </button>
      </div>
    </div>
  );
}
