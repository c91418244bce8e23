/*
 * Draws the crew's tab as a raised disc in the company's tab bar, with the same props as the plain
 * tabs. When it becomes current, an effect starts one animation on each ring, and CSS fades the
 * orange disc in over the grey one.
 */
import { memo, useEffect, useRef } from 'react';
import { pulse } from '@/components/ui/motion/pulse';
import { springTransition } from '@/components/ui/motion/spring';
import { Link } from '@/router';
import type { CompanyTabItemProps } from './CompanyTabItem';
import { usePress } from './usePress';

/**
 * Only the orange layer's opacity is animated; the grey disc beneath stays put and shows again as
 * it fades.
 */
const GLOW = { transition: springTransition('opacity', { damping: 12, stiffness: 140 }) };

/**
 * There must be one entry for each ring element below, as they are matched by position. The second
 * ring starts 800 ms later, half of a 1600 ms run, so the two alternate.
 */
const RINGS = [
  { scale: [1, 2], opacity: [0.55, 0.2, 0], delay: 0 },
  { scale: [1, 2.6], opacity: [0.4, 0.15, 0], delay: 800 },
];
const RING = 'absolute inset-0 rounded-full border-2 border-orange-500 opacity-0';

/** The crew stands out of the bar; two rings run out of it when it is chosen. */
export const CrewTabButton = memo(function CrewTabButton({
  icon: Glyph,
  label,
  href,
  focused,
}: CompanyTabItemProps) {
  const button = useRef<HTMLSpanElement>(null);
  const rings = useRef<HTMLSpanElement>(null);
  // Keeps the stop functions and calls them when the tab loses focus or unmounts, so no ring runs
  // on. The offsets put the middle opacity at 40% of a run, 640 ms in; scale has only a start and
  // an end value and grows across the whole run. A ring that isn't found is passed as null.
  useEffect(() => {
    if (!focused) return;
    const stops = RINGS.map(({ delay, ...frames }, position) =>
      pulse(
        rings.current?.children[position] ?? null,
        { ...frames, offset: [0, 0.4, 1] },
        { duration: 1600, iterations: 3, delay },
        { opacity: 0 },
        300,
      ),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [focused]);
  // The disc is what the press acts on, but the whole link, label included, receives the press
  // props.
  const press = usePress(button, { scale: 0.89, stiffness: 200, knock: 'medium' });
  return (
    <Link
      href={href}
      aria-current={focused ? 'page' : undefined}
      {...press}
      className={`relative flex flex-1 select-none flex-col items-center rounded-2xl font-semibold text-[min(9.5px,4.1vw)]/3 ${focused ? 'text-orange-700 dark:text-orange-500' : 'text-ink-hint'}`}
    >
      <span ref={button} className="relative -mt-5.5 size-13 rounded-full ring-4 ring-canvas">
        <span ref={rings} aria-hidden>
          <i className={RING} />
          <i className={RING} />
        </span>
        <i aria-hidden className="absolute inset-0 rounded-full bg-slate-100 dark:bg-neutral-800" />
        <i
          aria-hidden
          className={`absolute inset-0 rounded-full bg-orange-500 shadow-[0_8px_18px_rgb(249_115_22/.45)] ${focused ? '' : 'opacity-0'}`}
          style={GLOW}
        />
        <span className={`relative grid size-full place-items-center ${focused ? 'text-white' : ''}`}>
          <Glyph aria-hidden size={26} strokeWidth={focused ? 2.5 : 2} />
        </span>
      </span>
      <span className="mt-[5px]">{label}</span>
    </Link>
  );
});
