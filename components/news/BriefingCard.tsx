/*
 * Draws the card that opens the day's briefing, a gradient section whose whole surface is one
 * button. The button is an empty PressLayer stretched over the section, while the text and the
 * arrow are plain content beneath it. The section shrinks while its first child is pressed, so
 * PressLayer has to stay the first child. No state is kept here: the parent says through busy when
 * the spinner takes the arrow's place, and hears of a press through onPress.
 */
import { ArrowRight, Sparkles } from 'lucide-react';
import { PressLayer } from '@/components/ui/PressLayer';
import { Spinner } from '@/components/ui/Spinner';
import { WaveFoot } from '@/components/ui/WaveFoot';

/**
 * Serves as the visible heading and as the button's aria-label, so the name a screen reader speaks
 * matches the words on the card.
 */
const TITLE = 'Denizlerde Bugün Neler Oluyor?';

/** The day's news in one minute, behind one press; on phones a band. */
export const BriefingCard = ({ busy, onPress }: { busy: boolean; onPress: () => void }) => (
  <section className="relative isolate flex h-full min-h-15 flex-col justify-center overflow-hidden rounded-2xl bg-linear-to-br from-[#0b2a4a] to-violet-800 px-4 py-2 text-white md:rounded-card md:p-5 transition-transform duration-[180ms] ease-settle has-[>:first-child:active]:scale-[.98]">
    <PressLayer
      aria-label={TITLE}
      busy={busy}
      onClick={onPress}
      className="-outline-offset-4 absolute inset-0 rounded-[inherit] outline-white"
    />
    <WaveFoot />
    <p className="flex flex-wrap items-center gap-x-2.5 gap-y-1 text-[13px]/5 text-violet-100 max-md:hidden">
      <span className="inline-flex min-h-6 items-center gap-1.5 rounded-full bg-white/18 px-2.5 font-bold text-[11px]/4 text-white tracking-[.04em]">
        <Sparkles aria-hidden className="size-3.5" />
        YAPAY ZEKA ÖZETİ
      </span>
      Bugün Neler Oluyor?
    </p>
    <div className="flex items-center gap-4 md:mt-auto md:items-end md:pt-4">
      <div className="min-w-0 flex-1">
        <h2 className="text-balance font-bold text-[15px]/5 md:text-h3">{TITLE}</h2>
        <p className="mt-1.5 text-pretty text-sm text-violet-100 max-md:hidden">
          Günün en kritik gelişmelerini yapay zeka ile 1 dakikada hızlıca oku.
        </p>
      </div>
      <span className="grid size-9 shrink-0 md:size-12 place-items-center rounded-full bg-white text-violet-800">
        {busy ? <Spinner /> : <ArrowRight aria-hidden className="size-5" strokeWidth={2.4} />}
      </span>
    </div>
  </section>
);
