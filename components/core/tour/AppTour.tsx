/*
 * Leads through the tour steps one at a time, with the position in the list as its only state of
 * progress. Each step may open a route, highlight a row on the page or point at a tab; the card
 * and the spot are placed from the step and the measured tab bar. Going past the last step calls
 * onFinish, and the parent decides what follows.
 */
import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { pulse } from '@/components/ui/motion/pulse';
import { LAYERS } from '@/components/ui/overlays/layers';
import { useRouter } from '@/router';
import { TourCard } from './TourCard';
import { cardPlace, spotPlace } from './tourPlaces';
import { TOUR_STEPS } from './tourSteps';
import { type Frame, useTour } from './useTour';

const OPENING = 260; // until the screen of a new step stands still

/** The tab bar's frame while a step points at a tab; null when there is none. */
function useBarFrame(isNeeded: boolean) {
  const { measureTarget } = useTour();
  const [frame, setFrame] = useState<Frame | null>(null);
  useEffect(() => {
    if (!isNeeded) return;
    // Measuring is asynchronous. A result that arrives after the step has changed is dropped, or
    // it would bring back a frame that the cleanup has just removed.
    let isOver = false;
    const measure = async () => {
      const measured = await measureTarget('tab.bar');
      if (!isOver) setFrame(measured);
    };
    const timer = setTimeout(measure, OPENING);
    addEventListener('resize', measure);
    return () => {
      isOver = true;
      clearTimeout(timer);
      removeEventListener('resize', measure);
      // The next step that needs the bar starts without a frame, so no spot is drawn from an old
      // measurement.
      setFrame(null);
    };
  }, [isNeeded, measureTarget]);
  return frame;
}

/** Keeps keyboard and screen readers out of a page that is covered. Ends at once when the area is left by "back". */
function usePageCovered(isCovered: boolean) {
  useLayoutEffect(() => {
    const page = document.getElementById('root');
    // Needs the tour to be drawn outside #root, as an inert page would disable the card as well.
    if (!page || !isCovered) return;
    page.inert = true;
    return () => {
      page.inert = false;
    };
  }, [isCovered]);
}

/** Walks a new seafarer through the area, screen by screen. */
export default function AppTour({ onFinish }: { onFinish: () => void }) {
  const router = useRouter();
  const { setHighlightId } = useTour();
  const [position, setPosition] = useState(0);
  const step = TOUR_STEPS[position]!;
  const { route, tab, target } = step;

  // Runs for the first step too. A step without a target clears the highlight of the one before.
  useEffect(() => {
    setHighlightId(target ?? null);
    if (route) router.push(route);
  }, [router, setHighlightId, route, target]);
  // With a target the page stays usable, because the reader has to scroll to find the highlighted
  // row.
  usePageCovered(!target);
  const bar = useBarFrame(tab !== undefined);

  const next = () => (position < TOUR_STEPS.length - 1 ? setPosition(position + 1) : onFinish());
  // Stays at 0 on the first step.
  const back = () => setPosition(Math.max(0, position - 1));
  const openTab = () => {
    if (route) router.push(route);
    next();
  };
  // The covering button takes a press anywhere as "next"; it is dark without a tab and clear with
  // one, so that the tab bar can be seen. The spot follows it in the page on the same layer and
  // therefore receives its own presses.
  return createPortal(
    <>
      {!target && (
        <button
          type="button"
          aria-hidden
          tabIndex={-1}
          onClick={next}
          className={`fixed inset-0 cursor-default ${tab === undefined ? 'bg-slate-950/88' : ''}`}
          style={{ zIndex: LAYERS.tour }}
        />
      )}
      {tab !== undefined && bar && <Spot place={spotPlace(tab, bar)} press={openTab} />}
      <TourCard position={position} place={cardPlace(step, bar, innerHeight)} next={next} back={back} />
    </>,
    document.body,
  );
}

/**
 * Hidden from keyboard and screen readers, who go on with the button in the card. The place comes
 * in as style, worked out from the bar's frame. Only the outline pulses, so the area that can be
 * pressed keeps its size.
 */
function Spot({ place, press }: { place: CSSProperties; press: () => void }) {
  const outline = useRef<HTMLElement>(null);
  useEffect(
    () =>
      pulse(
        outline.current,
        { opacity: [0.35, 0.8], scale: [1, 1.05] },
        { duration: 1400, iterations: Infinity, direction: 'alternate', easing: 'ease-in-out' },
      ),
    [],
  );
  return (
    <button
      type="button"
      aria-hidden
      tabIndex={-1}
      onClick={press}
      className="fixed rounded-2xl"
      style={{ zIndex: LAYERS.tour, ...place }}
    >
      <i ref={outline} className="absolute inset-0 rounded-2xl border-2 border-orange-500 opacity-80" />
    </button>
  );
}
