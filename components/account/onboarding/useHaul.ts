import { type PointerEvent, useEffect, useRef, useState } from 'react';
import { haptic } from '@/components/ui/haptic';
import { prefersCalm } from '@/components/ui/motion/calm';
import { type Course, courseAfterRelease, type Phase, phaseAt, runUp } from './haul';

/** Part of the window's height that the anchor has to be hauled. */
const WAY = 0.85;
const CHAIN_LINK = 40;
const DECK_IN_SIGHT = 0.8;
const DECK_AHEAD = 0.6;

/**
 * Hauls the anchor by dragging upwards anywhere. The position goes to the style sheet, as `--d` in pixels and as
 * `--p` from 0 to 1, so that nothing is drawn anew while the finger moves.
 */
export function useHaul() {
  const ref = useRef<HTMLDivElement>(null);
  const position = useRef(0);
  const start = useRef<number>(undefined);
  const frame = useRef(0);
  const [phase, setPhase] = useState<Phase>('seabed');
  const [deck, setDeck] = useState<'far' | 'ahead' | 'reached'>('far');
  const [hasHauled, setHasHauled] = useState(false);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const distance = () => (ref.current?.clientHeight || innerHeight) * WAY;

  const moveTo = (next: number) => {
    const progress = next / distance();
    const before = position.current;
    const wasNear = phaseAt(before / distance()) === 'surface';
    const isNear = phaseAt(progress) === 'surface';
    if (Math.floor(next / CHAIN_LINK) !== Math.floor(before / CHAIN_LINK)) haptic('heavy');
    if (isNear && !wasNear) haptic('success');
    position.current = next;
    ref.current?.style.setProperty('--d', String(next));
    ref.current?.style.setProperty('--p', String(progress));
    setPhase(phaseAt(progress));
    setDeck(progress > DECK_IN_SIGHT ? 'reached' : progress > DECK_AHEAD ? 'ahead' : 'far');
  };

  const follow = ({ at, end, lasts }: Course) => {
    if (prefersCalm()) return moveTo(end);
    const began = performance.now();
    const step = (now: number) => {
      const time = (now - began) / 1000;
      moveTo(time < lasts ? at(time) : end);
      if (time < lasts) frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
  };

  const release = () => {
    if (start.current === undefined) return;
    start.current = undefined;
    follow(courseAfterRelease(position.current, distance()));
  };
  return {
    phase,
    /** Reached, it lies above everything and takes the touches; drawn shortly before. */
    deck,
    hasHauled,
    /** All the way, for those who don't drag. */
    haulUp: () => {
      setHasHauled(true);
      follow(runUp(position.current, distance()));
    },
    area: {
      ref,
      onPointerDown: ({ clientY }: PointerEvent) => {
        cancelAnimationFrame(frame.current);
        start.current = clientY + position.current;
        setHasHauled(true);
      },
      onPointerMove: ({ clientY, pointerId, currentTarget }: PointerEvent) => {
        if (start.current === undefined) return;
        currentTarget.setPointerCapture(pointerId);
        moveTo(Math.max(0, start.current - clientY));
      },
      onPointerUp: release,
      onPointerCancel: release,
    },
  };
}
