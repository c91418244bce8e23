/*
 * Draws the raised round tab of the tab bar as a link. Becoming the current tab turns the icon by
 * 45 degrees, strengthens the glow and sends out a ring three times. The turn and glow are CSS
 * transitions driven by classes, whereas the ring is started from an effect.
 */
import { memo, useEffect, useRef } from 'react';
import { pulse } from '@/components/ui/motion/pulse';
import { springTransition } from '@/components/ui/motion/spring';
import { Link } from '@/router';
import type { TabBarItemProps } from './TabBarItem';
import { usePress } from './usePress';

/**
 * The transition has to name rotate, the property that the rotate-45 class changes, or the icon
 * would jump.
 */
const TURN = { transition: springTransition('rotate', { damping: 10, stiffness: 180, mass: 0.7 }) };
/**
 * The ring grows from nothing to 1.7 times the 52 px disc, about 88 px, while it fades out. At
 * rest its opacity-0 class hides it.
 */
const RING = { scale: [0, 1.7], opacity: [0.6, 0] };
const EASE_OUT_QUAD = 'cubic-bezier(.5, 1, .89, 1)';

/** The career assistant: a compass that stands out of the bar and turns to its new course. */
export const CareerTabButton = memo(function CareerTabButton({
  tab,
  href,
  focused,
}: Omit<TabBarItemProps, 'badge'>) {
  const button = useRef<HTMLSpanElement>(null);
  const ring = useRef<HTMLElement>(null);
  // Runs on mount too, if the tab is already current. The function that pulse returns serves as
  // the cleanup, so leaving the tab within the 3 × 900 ms ends the rings early.
  useEffect(() => {
    if (focused) return pulse(ring.current, RING, { duration: 900, iterations: 3, easing: EASE_OUT_QUAD });
  }, [focused]);
  // The ref names the disc as what the press acts on, while the returned props go on the link, so
  // a press on the label counts too.
  const press = usePress(button, { scale: 0.88, stiffness: 260, knock: 'medium' });
  const { label, icon: Glyph } = tab;
  return (
    <Link
      href={href}
      aria-current={focused ? 'page' : undefined}
      {...press}
      className={`relative flex flex-1 select-none flex-col items-center justify-end rounded-2xl pb-3 font-semibold text-[min(9.5px,4.1vw)]/3 ${focused ? 'text-orange-700 dark:text-orange-500' : 'text-ink-hint'}`}
    >
      <span
        ref={button}
        className="absolute -top-5.5 left-1/2 -ml-6.5 grid size-13 place-items-center rounded-full"
      >
        <i
          ref={ring}
          aria-hidden
          className="absolute inset-0 rounded-full border-2 border-orange-500 opacity-0"
        />
        <i
          aria-hidden
          className={`absolute inset-0 rounded-full shadow-[0_8px_18px_#f97316] transition-opacity duration-300 ${focused ? 'opacity-55' : 'opacity-20'}`}
        />
        <span className="relative grid size-full place-items-center rounded-full bg-orange-500 text-white">
          <span className={focused ? 'rotate-45' : ''} style={TURN}>
            <Glyph aria-hidden size={28} strokeWidth={2.5} />
          </span>
        </span>
      </span>
      {label}
    </Link>
  );
});
