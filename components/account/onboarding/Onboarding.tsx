/*
 * Stacks the scenes of the haul in one container that carries the drag handlers from useHaul.
 * Movement reaches the layers through the inherited properties --d, in pixels, and --p, the share
 * of the way, so CSS redraws them without a React render. State steps in for the larger changes:
 * the hint, the mounting of the deck and the departure. Setting sail plays the departure and then
 * calls finish; the skip button calls finish directly.
 */
import './onboarding.css';
import { ArrowUp, Compass } from 'lucide-react';
import { useState } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { useRouter } from '@/router';
import { deviceStore } from '@/services/deviceStore';
import { AnchorAndChain } from './AnchorAndChain';
import { DeckScene } from './DeckScene';
import { Seabed } from './Seabed';
import { useHaul } from './useHaul';

/**
 * Milliseconds, used for both the CSS transition and the timer in setSail; the two must agree, or
 * the screen would change before or after the fade ends.
 */
const LEAVE = 800;

/** First steps on board: who hauls up the anchor, sails. Always Turkish. */
export function Onboarding({ onDone }: { onDone?: () => void }) {
  const router = useRouter();
  const { phase, deck, hasHauled, haulUp, area } = useHaul();
  const [isLeaving, setIsLeaving] = useState(false);

  const finish = () => {
    // A caller's onDone replaces the whole default ending: no flag is written and the route stays
    // as it is.
    if (onDone) return onDone();
    // The flag is written before the route changes, and by skipping as well as by sailing.
    deviceStore.write('onboarding_seen', 'true');
    router.replace('/login');
  };
  const setSail = () => {
    setIsLeaving(true);
    // Who prefers less motion doesn't wait for the fade; finish then runs on the next timer turn.
    setTimeout(finish, prefersCalm() ? 0 : LEAVE);
  };

  // The opening title is gone once --d reaches 100, the hint already at 50. The middle heading is
  // fully opaque from --p 0.2 to 0.8 and fades towards both ends; it grows from 0.8 to full size
  // between 0.1 and 0.4. The deck is mounted as soon as it is no longer 'far', but can be used
  // from 'reached' on. The skip button's z-20 keeps it above the deck's z-10.
  return (
    <div
      {...area}
      inert={isLeaving} // a second press would finish twice
      className={`relative isolate h-full touch-none select-none overflow-hidden bg-[#03101d] text-center text-white transition-[scale,opacity] ease-in ${isLeaving ? 'scale-150 opacity-0' : ''}`}
      style={{ transitionDuration: `${LEAVE}ms` }}
    >
      <div
        aria-hidden
        className="absolute inset-0 bg-[radial-gradient(120%_60%_at_50%_0%,#38bdf8,transparent),linear-gradient(#0284c7,#075985_45%,#082f49)] opacity-[var(--p,0)] will-change-[opacity]"
      />
      <Seabed />
      <AnchorAndChain />
      <section className="absolute inset-x-6 top-[13%] opacity-[calc(1-var(--d,0)/100)] will-change-[opacity]">
        <span className="mx-auto grid size-16 place-items-center rounded-full border border-white/15 bg-white/10">
          <Compass aria-hidden className="size-8 text-orange-400" strokeWidth={1.5} />
        </span>
        <h1 className="mt-5 font-extrabold text-h1">Rotanızı Çizin</h1>
        <p className="mt-3 text-body text-sky-100/80">
          Denizcilik kariyerinize profesyonel
          <br />
          bir başlangıç yapın.
        </p>
      </section>
      <section className="absolute inset-x-6 top-[62%] scale-[clamp(0.8,0.8+(var(--p,0)-0.1)*0.6667,1)] opacity-[min(var(--p,0)*5,(1-var(--p,0))*5)] will-change-[opacity,scale]">
        <h2 className="font-extrabold text-h1">Hızla Yükselin</h2>
        <p className="mt-3 text-body text-sky-100">
          Sektörün lider firmalarıyla
          <br />
          anında buluşun.
        </p>
      </section>
      {phase === 'seabed' && !hasHauled && (
        <div className="absolute inset-x-0 bottom-[max(24px,4%)] opacity-[calc(1-var(--d,0)/50)]">
          <button
            type="button"
            // Pointers drag; a click without one comes from the keyboard or a screen reader.
            onClick={(event) => event.detail === 0 && haulUp()}
            className="mx-auto grid animate-[onboarding-bob_1s_ease-in-out_infinite] cursor-grab justify-items-center gap-2 rounded-xl p-2 font-bold text-xs tracking-[2px]"
          >
            <ArrowUp aria-hidden className="size-6 text-orange-400" />
            KELDO İÇİN YUKARI SÜRÜKLE
          </button>
        </div>
      )}
      {deck !== 'far' && <DeckScene isOnDeck={deck === 'reached'} onStart={setSail} />}
      <button
        type="button"
        aria-label="test_lab_gecis_butonu"
        data-testid="test_lab_gecis_butonu"
        onClick={finish}
        className="absolute top-[calc(16px+var(--top-inset,0px)+env(safe-area-inset-top))] right-4 z-20 min-h-11 animate-[onboarding-appear_800ms_1500ms_both] rounded-full px-4 font-semibold text-sm text-white/85 hover:text-white"
      >
        Atla
      </button>
    </div>
  );
}
