import './applicationSent.css';
import { type CSSProperties, useEffect, useId, useRef, useState } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { type Bubbles, bubbleRound, PACES, sentMotion } from './sentMotion';

type ApplicationSentProps = {
  jobTitle?: string;
  companyName?: string;
  place: keyof typeof PACES;
  onDone: () => void;
};

/** Takes the place of a post once the application has arrived. */
export function ApplicationSent({ jobTitle, companyName, place, onDone }: ApplicationSentProps) {
  const pace = PACES[place];
  const motion = sentMotion(pace);
  const heading = useId();
  return (
    <div className="relative isolate grid h-full place-content-center footless:place-content-center-safe justify-items-center overflow-hidden footless:overflow-y-auto bg-[#0c4a6e] px-6 pb-[120px] footless:py-4 text-center text-white">
      <Sea {...pace.waves} />
      {Array.from({ length: 16 }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the index is the bubble's place
        <Bubble key={index} index={index} bubbles={pace.bubbles} />
      ))}
      {/* In low windows the news itself has the room. */}
      <span aria-hidden className="relative mb-8 grid size-28 place-items-center footless:hidden">
        <span className="absolute -inset-60 -z-10 rounded-full bg-[radial-gradient(closest-side,rgba(56,189,248,.38),transparent)]" />
        <span
          className="absolute inset-0 rounded-full border-2 border-white/70 opacity-0"
          style={{ animation: motion.ring }}
        />
        <span
          className="grid size-full place-items-center rounded-full bg-white/15 text-[52px]/none"
          style={{ animation: motion.anchor }}
        >
          ⚓
        </span>
      </span>
      <p
        className="rounded-full bg-emerald-400 px-4 font-bold text-emerald-950 text-sm/8"
        style={{ animation: motion.pill, '--from': 0.6 } as CSSProperties}
      >
        {tx('✓  Başvuru Teslim Edildi')}
      </p>
      <h1
        id={heading}
        className="mt-5 footless:mt-2 text-balance font-extrabold text-h2"
        style={{ animation: motion.title, '--climb': '20px' } as CSSProperties}
      >
        {tx('Başvurunuz İletildi!')}
      </h1>
      <div className="mt-2 grid w-full justify-items-center" style={{ animation: motion.text }}>
        <p className="text-balance text-body text-white/85">
          {tx('Bol şans Kaptan! Rüzgarlar arkanızda olsun.')}
        </p>
        {(jobTitle || companyName) && (
          <div className="mt-6 w-full max-w-90 rounded-2xl bg-white/10 px-5 py-4 footless:hidden">
            <p className="truncate font-bold text-body">{jobTitle}</p>
            <p className="truncate text-sm text-white/80">{companyName}</p>
          </div>
        )}
      </div>
      <Pressable
        autoFocus
        aria-describedby={heading}
        onClick={onDone}
        className="press mt-8 footless:mt-4 min-h-14 rounded-2xl bg-white px-10 font-bold text-[#0c4a6e] text-body hover:bg-sky-50"
        style={{ animation: motion.button, '--climb': '16px' } as CSSProperties}
      >
        {tx('Harika! ⚓')}
      </Pressable>
    </div>
  );
}

type SeaProps = { height: number; rounds: readonly [number, number] };

/** Each band is twice as wide as the view, so that half of it can slide by before it starts anew. */
const Sea = ({ height, rounds }: SeaProps) =>
  rounds.map((round, index) => (
    <span
      key={round}
      aria-hidden
      className={`absolute bottom-0 left-0 -z-10 flex w-[200%] ${index === 0 ? 'opacity-50' : 'opacity-30'}`}
      style={{ height, animation: `sent-drift ${round}ms linear infinite` }}
    >
      <i className="w-1/2 rounded-t-[50%] bg-white/7" />
      <i className="w-1/2 rounded-t-[50%] bg-white/7" />
    </span>
  ));

function Bubble({ index, bubbles }: { index: number; bubbles: Bubbles }) {
  const [size] = useState(() => 4 + Math.random() * 4);
  const dot = useRef<HTMLElement>(null);
  useEffect(() => {
    const element = dot.current;
    if (!element || prefersCalm()) return;
    const start = () => {
      const { rise, fade } = bubbleRound(bubbles, index);
      element.animate(...fade);
      element.animate(...rise).onfinish = start;
    };
    start();
    return () => {
      for (const animation of element.getAnimations()) animation.cancel();
    };
  }, [index, bubbles]);
  const { side, foot } = bubbles;
  return (
    <i
      ref={dot}
      aria-hidden
      className="absolute -z-10 rounded-full bg-white/85 opacity-0"
      style={{
        width: size,
        height: size,
        bottom: foot,
        left: `calc(${side}px + (100% - ${2 * side}px) * ${index / 15})`,
      }}
    />
  );
}
