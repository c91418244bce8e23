/*
 * Shows a card that asks for a rating and slides it in and out. An effect waits until the props,
 * the device's memory and the cookie question all allow it, then moves the state from hidden to
 * shown. Rating or dismissing writes to the device first and then sets the state to leaving, which
 * a timer turns back into hidden. The memory on the device keeps the card from returning when the
 * props change later.
 */
import { ArrowUpRight, MessageCircleHeart, Star, X } from 'lucide-react';
import { useEffect, useId, useState } from 'react';
import { springTransition } from '@/components/ui/motion/spring';
import { LAYERS } from '@/components/ui/overlays/layers';
import type { AccountDocument } from '@/services/account/accountDocument';
import { isCookieQuestionAnswered } from '@/services/cookieChoice';
import { openExternal } from '@/services/openExternal';
import { addresses } from '@/services/settings';
import { quietly } from '@/utils/quietly';
import { mayAskForReview, rememberDismissal, rememberReview } from './reviewRequest';

/**
 * Only the way in is a spring; the way out is a plain ease of fixed length, so that a timer can
 * match it.
 */
const RISE = { stiffness: 50, damping: 8 };
/**
 * Milliseconds of the slide out. The transition and the timer that removes the card share it; a
 * shorter timer would cut the movement off.
 */
const SINK = 250;
/** Milliseconds between two looks whether the cookie question is answered. */
const LOOK = 1000;

/**
 * Settled once, when the module loads. A target without an address gets no button, and with none
 * left the card is not shown at all.
 */
const TARGETS = [
  {
    address: addresses.appStore,
    label: "Play Store'da Değerlendir",
    spoken: "Play Store'da değerlendir",
    look: 'bg-[#3b82f6] text-white hover:bg-blue-600',
    star: 'text-white',
  },
  {
    address: addresses.reviewSite,
    label: "Trustpilot'ta Değerlendir",
    spoken: "Trustpilot'ta değerlendir",
    look: 'border border-white/15 bg-white/5 text-white hover:bg-white/10',
    star: 'text-[#22c55e]',
  },
].filter(({ address }) => address);

type ReviewPromptProps = {
  /** The caller allows asking. */
  eligible?: boolean;
  /** Something else is open that must not be covered. */
  blocked?: boolean;
  /**
   * Without it a rating is remembered on this device only.
   */
  userId?: string;
  userData?: AccountDocument | null;
};

/** Asks seafarers what they think of Keldo: once for good, or again a week after "not now". */
export default function ReviewPrompt({
  eligible = true,
  blocked = false,
  userId,
  userData,
}: ReviewPromptProps) {
  // 'leaving' keeps the card in the page while it slides out; going straight to 'hidden' would
  // make it vanish at once.
  const [state, setState] = useState<'hidden' | 'shown' | 'leaving'>('hidden');
  const title = useId();
  const hasReviewed = Boolean(userData?.reviewCompletedAt);

  // Only the start depends on this. If it turns false later, the effect stops looking but leaves
  // the state alone, so a card on show is not pulled away by `blocked`.
  const mayAsk = eligible && !blocked && !hasReviewed && TARGETS.length > 0;
  useEffect(() => {
    // The device is asked again each time mayAsk turns true, so a card dismissed a minute ago does
    // not come back when a window closes.
    if (!mayAsk || !mayAskForReview()) return;
    const show = () => {
      if (!isCookieQuestionAnswered()) return;
      clearInterval(timer);
      setState('shown');
    };
    // The timer has to exist before the first direct call, since show clears it. That call spares
    // a visitor who has long answered the cookie question the wait of one second.
    const timer = setInterval(show, LOOK);
    show();
    return () => clearInterval(timer);
  }, [mayAsk]);
  useEffect(() => {
    if (state !== 'leaving') return;
    const timer = setTimeout(() => setState('hidden'), SINK);
    return () => clearTimeout(timer);
  }, [state]);
  // A review noted on the account hides a standing card at once. One that is leaving is let
  // through, so that a rating which arrives in userData meanwhile does not break off the slide.
  if (state === 'hidden' || (state === 'shown' && hasReviewed)) return null;

  // Used by both "Şimdi Değil" and the cross, so either one starts the quiet week.
  const dismiss = () => {
    rememberDismissal();
    setState('leaving');
  };
  const rate = (address?: string) => {
    openExternal(address); // first of all: browsers hold back a window that opens late
    rememberReview();
    // Fetched only on a rating. The card does not wait for it, and a failure goes to quietly: the
    // device has already noted the rating.
    if (userId)
      import('@/services/account/accountStore').then((store) => store.stampReview(userId)).catch(quietly);
    setState('leaving');
  };

  return (
    <section
      lang="tr"
      aria-labelledby={title}
      className={`fixed inset-x-4 bottom-(--foot,24px) mx-auto max-w-100 rounded-3xl border border-white/10 bg-[#0f172a]/97 p-5 text-white shadow-panel starting:translate-y-10 starting:opacity-0 ${state === 'leaving' ? 'translate-y-10 opacity-0' : ''}`}
      style={{
        zIndex: LAYERS.review,
        transition:
          state === 'leaving'
            ? `translate ${SINK}ms ease-in, opacity ${SINK}ms`
            : `${springTransition('translate', RISE)}, opacity 300ms`,
      }}
    >
      <div className="flex items-center gap-3.5 pr-9">
        <span className="grid size-12 shrink-0 place-items-center rounded-2xl bg-[#f97316]/15 text-[#f97316]">
          <MessageCircleHeart size={26} aria-hidden />
        </span>
        <div>
          <h2 id={title} className="font-extrabold text-[17px] leading-[22px]">
            Keldo'yu Nasıl Buldunuz?
          </h2>
          <span aria-hidden className="mt-1 flex gap-0.5 text-[#f97316]">
            {[1, 2, 3, 4, 5].map((star) => (
              <Star key={star} size={14} fill="currentColor" />
            ))}
          </span>
        </div>
      </div>
      <p className="my-4 text-pretty text-slate-400 text-sm">
        Değerlendirmeniz, daha fazla denizcinin Keldo'yu keşfetmesine yardımcı olur ve platformumuzu
        geliştirmemize katkı sağlar.
      </p>
      <div className="flex flex-col gap-2.5">
        {TARGETS.map(({ address, label, spoken, look, star }) => (
          <button
            key={label}
            type="button"
            aria-label={spoken}
            onClick={() => rate(address)}
            className={`press flex min-h-12 items-center justify-center gap-2 rounded-xl font-semibold text-[15px] ${look}`}
          >
            <Star size={16} fill="currentColor" className={star} aria-hidden />
            {label}
            <ArrowUpRight size={16} aria-hidden />
          </button>
        ))}
        <button
          type="button"
          aria-label="Şimdi değil"
          onClick={dismiss}
          className="press min-h-11 rounded-xl font-semibold text-slate-400 text-sm hover:text-white"
        >
          Şimdi Değil
        </button>
      </div>
      <button
        type="button"
        aria-label="Değerlendirme isteğini kapat"
        onClick={dismiss}
        className="press touch absolute! top-4 right-4 grid size-8 place-items-center rounded-full bg-white/8 text-slate-300 hover:bg-white/15"
      >
        <X size={16} aria-hidden />
      </button>
    </section>
  );
}
