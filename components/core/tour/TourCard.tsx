/*
 * Draws the card of one tour step: icon, count, text, hint, progress dots and the buttons. It
 * keeps no state and takes the step from the position it is given; moving on or back is left to
 * the caller. After each change of position an effect scrolls the card to its top and makes sure
 * that it holds the focus.
 */
import { ChevronLeft } from 'lucide-react';
import { type CSSProperties, useEffect, useId, useRef } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { TOUR_STEPS, type TourStep } from './tourSteps';

/**
 * The position must be a valid index into TOUR_STEPS, since the step is read without a check.
 */
type TourCardProps = { position: number; place: CSSProperties; next: () => void; back: () => void };

/**
 * A target wins over a tab: there the reader has to search the page, so pressing anywhere is not
 * offered. A step with neither gets no hint.
 */
function hintOf({ tab, target }: TourStep) {
  if (target) return 'Turuncu yanıp sönen satırı arayın — görünmüyorsa sayfayı yukarı kaydırın.';
  return tab === undefined ? null : 'Devam etmek için ekranda bir yere dokun.';
}

export function TourCard({ position, place, next, back }: TourCardProps) {
  const id = useId();
  const card = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step may have taken the focused button away
  useEffect(() => {
    // The card element stays the same from step to step, so its scroll position would carry over.
    const { current } = card;
    if (!current) return;
    current.scrollTop = 0; // in low windows the last step was read to its end
    // Going back from the second step to the first removes "Geri" while it has the focus, and the
    // card takes it over. If "Devam" was pressed, the focus is still inside and is left there for
    // the next press.
    if (!current.contains(document.activeElement)) current.focus({ preventScroll: true });
  }, [position]);

  const step = TOUR_STEPS[position]!;
  // Changes the label of the main button and adds the farewell; the press itself calls the same
  // next, and the caller ends the tour.
  const isLast = position === TOUR_STEPS.length - 1;
  const hint = hintOf(step);
  // An unseen button fills the card, and the content above it lets presses through, so a press on
  // the text also goes on. Only the row with the buttons takes presses again. The live region
  // holds just the title, text and hint, so that a new step is read out even when the focus does
  // not move. On the first step an empty span as wide as "Geri" keeps "Devam" on the right.
  return (
    <div
      ref={card}
      role="dialog"
      data-tour
      lang="tr"
      tabIndex={-1}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}body`}
      className="fixed inset-x-4 mx-auto max-w-105 max-h-[calc(100%-32px)] overflow-y-auto rounded-[22px] border border-white/10 bg-slate-900 p-5 text-white shadow-panel outline-none"
      style={{ zIndex: LAYERS.tour, ...place }}
    >
      <WindowMark name="foot-covered" />
      <WindowMark name="touring" />
      <button type="button" aria-hidden tabIndex={-1} onClick={next} className="absolute inset-0" />
      <div className="pointer-events-none relative">
        <div className="flex items-center justify-between">
          <span className="grid size-7.5 place-items-center rounded-lg bg-orange-500">
            <step.icon aria-hidden className="size-4.25" />
          </span>
          <span className="font-semibold text-caption text-slate-400 tabular-nums">
            {position + 1} / {TOUR_STEPS.length}
          </span>
        </div>
        <div aria-live="polite" className="max-w-160">
          <h2 id={`${id}title`} className="mt-3.5 font-black text-[19px]/6 tracking-[-.2px]">
            {step.title}
          </h2>
          <p id={`${id}body`} className="mt-2 text-[15px]/[23px] text-slate-300">
            {step.body}
          </p>
          {hint && <p className="mt-3 font-bold text-[11.5px]/4 text-orange-400">{hint}</p>}
        </div>
        {isLast && <Farewell />}
        <div className="mt-4 flex justify-center gap-1.5">
          {TOUR_STEPS.map(({ title }, dot) => (
            <i
              key={title}
              className={`h-1.5 rounded-full transition-[width,background-color] duration-240 ease-settle ${dot === position ? 'w-4.5 bg-orange-500' : 'w-1.5 bg-slate-600'}`}
            />
          ))}
        </div>
        <div className="pointer-events-auto mt-4 flex items-center justify-between">
          {position === 0 ? (
            <span className="w-16" />
          ) : (
            <button
              type="button"
              onClick={back}
              className="flex min-h-11 w-16 items-center gap-0.5 rounded-xl font-semibold text-slate-300 text-sm transition-colors duration-150 hover:text-white"
            >
              <ChevronLeft aria-hidden className="size-4.5" />
              Geri
            </button>
          )}
          <button
            type="button"
            onClick={next}
            className="press min-h-11 rounded-xl bg-orange-500 px-6 font-bold text-orange-950 text-sm hover:bg-orange-400 active:opacity-85"
          >
            {isLast ? 'Başlayalım' : 'Devam'}
          </button>
        </div>
      </div>
    </div>
  );
}

/**
 * Stands outside the live region, so it is not announced together with the text of the last step.
 */
const Farewell = () => (
  <div className="mt-4 border-white/10 border-t pt-3.5 text-center text-sm">
    <p className="text-slate-300 italic">Pruvanız neta, dümeniniz viya, rüzgârınız kolayına olsun</p>
    <p className="mt-1.5 font-bold">
      <span className="text-orange-500">Keldo</span> ile yola çık
    </p>
  </div>
);
