/*
 * Shows the slides in a pager that scrolls natively with CSS snapping, with dots and one button
 * below. The scroll position is the source of truth: it goes straight into the --at property for
 * the dots, and into current once the scrolling has rested. The button scrolls the pager rather
 * than setting current, so swipes and presses take the same path through follow. The last slide's
 * button and the skip button both call onDone.
 */
import { Anchor } from 'lucide-react';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { SLIDES } from './slides';

/** A swipe has come to rest when nothing has moved for this long. */
const REST = 100;

/** What Keldo does, in four pictures to swipe through. */
export function OnboardingSlides({ onDone }: { onDone: () => void }) {
  const frame = useRef<HTMLDivElement>(null);
  const pager = useRef<HTMLDivElement>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [current, setCurrent] = useState(0);
  // A timer left running after unmount would call position, which reads the pager through a ref
  // that is null by then.
  useEffect(() => () => clearTimeout(resting.current), []);

  // Counted in slides, with fractions: 600 px scrolled in a pager 400 px wide is 1.5. Both refs to
  // the pager need it mounted.
  const position = () => pager.current!.scrollLeft / pager.current!.clientWidth;
  const follow = () => {
    // The property sits on the frame because the dots are outside the pager and must inherit it.
    // Halfway between slides 1 and 2, --at is 1.5, both dots get a --near of 0.5 and are 14.5 px
    // wide, and the others stay at 7.
    frame.current?.style.setProperty('--at', String(position())); // the dots, without drawing anew
    clearTimeout(resting.current);
    // Each scroll event restarts the wait, so React renders at most once per pause instead of once
    // per event. Rounding absorbs a position that is a fraction of a pixel off.
    resting.current = setTimeout(() => setCurrent(Math.round(position())), REST);
  };
  const isLast = current === SLIDES.length - 1;
  const goOn = () => {
    if (isLast) return onDone();
    // Counts from the last slide that came to rest: from slide 0 at 400 px width the target is
    // 400. A second press during the scroll aims at the same place, so no slide is passed over.
    const left = (current + 1) * pager.current!.clientWidth;
    pager.current!.scrollTo({ left, behavior: prefersCalm() ? 'auto' : 'smooth' });
  };

  // Before the first scroll --at is unset and falls back to 0, which lights the first dot. Each
  // slide takes the pager's full width and doesn't shrink; position and goOn count on that when
  // they divide and multiply by clientWidth.
  return (
    <div
      ref={frame}
      className="flex h-full flex-col bg-[#0a1f3c] pt-[calc(var(--top-inset,0px)+env(safe-area-inset-top))] pb-[env(safe-area-inset-bottom)] text-white"
    >
      <header className="flex min-h-16 shrink-0 items-center justify-between px-5">
        <span className="flex items-center gap-2 font-extrabold text-body tracking-[2px]">
          <Anchor aria-hidden className="size-5 text-orange-400" />
          KELDO
        </span>
        <button
          type="button"
          aria-label="Turu atla"
          onClick={onDone}
          className="relative font-semibold text-sm text-white/80 after:absolute after:-inset-3 hover:text-white"
        >
          Atla
        </button>
      </header>
      <div
        ref={pager}
        onScroll={follow}
        className="flex min-h-0 flex-1 snap-x snap-mandatory overflow-x-auto overscroll-none [scrollbar-width:none]"
      >
        {SLIDES.map(({ key, accent, icon: Glyph, title, body }) => (
          <section
            key={key}
            className="flex w-full shrink-0 snap-center snap-always flex-col items-center justify-center px-8 text-center"
            style={{
              background: `radial-gradient(circle closest-side at 50% 40%, ${accent}59, transparent)`,
            }}
          >
            <span
              className="grid size-28 place-items-center rounded-[32px] shadow-[0_20px_40px_-12px_rgba(0,0,0,0.5),inset_0_1px_0_rgba(255,255,255,0.25)]"
              style={{ background: accent }}
            >
              <Glyph aria-hidden className="size-13" strokeWidth={1.5} />
            </span>
            <h2 className="mt-9 text-balance font-extrabold text-h2">{title}</h2>
            <p className="mt-4 max-w-95 text-body text-sky-100/85">{body}</p>
          </section>
        ))}
      </div>
      <footer className="mx-auto w-full max-w-110 shrink-0 px-5 pt-4 pb-6">
        <div aria-hidden className="mb-6 flex justify-center gap-2">
          {SLIDES.map(({ key }, slide) => (
            <i
              key={key}
              className="h-[7px] w-[calc(7px+15px*var(--near))] rounded-full bg-white opacity-[calc(0.35+0.65*var(--near))]"
              style={
                {
                  '--near': `max(0, 1 - max(var(--at, 0) - ${slide}, ${slide} - var(--at, 0)))`,
                } as CSSProperties
              }
            />
          ))}
        </div>
        <button
          type="button"
          onClick={goOn}
          className="press min-h-14 w-full rounded-2xl bg-white font-semibold text-[#0a1f3c] text-body hover:bg-sky-50"
        >
          {isLast ? 'Başlayalım' : 'Devam'}
        </button>
      </footer>
    </div>
  );
}
