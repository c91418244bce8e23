/*
 * Draws the cookie question at the foot of the window until it is answered. useCookieConsent
 * supplies the stored answer and the two button handlers, which store the choice and report it to
 * the parent. While the bar is up, its measured height is published as a CSS variable on the root
 * element.
 */
import { useId } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { tx } from '@/i18n/tx';
import { useCookieConsent } from './useCookieConsent';

const BUTTON = 'press touch min-h-11 rounded-xl px-5 text-sm footless:min-h-8';

/** Its text takes more lines in one language and window than in another; screens leave as much room. */
function tellHeight(content: HTMLElement | null) {
  if (!content) return;
  const { style } = document.documentElement;
  // The observer also fires once after observing begins, so the first height needs no call of its
  // own. The figure covers the inner div with its padding, not the section's padding below it.
  const observer = new ResizeObserver(() => style.setProperty('--cookie-bar', `${content.offsetHeight}px`));
  observer.observe(content);
  // React runs this when the div leaves the page, as it does once an answer is given, so the
  // reserved room disappears with the bar.
  return () => {
    observer.disconnect();
    style.removeProperty('--cookie-bar');
  };
}

type CookieBannerProps = { onConsentChange?: (choice: boolean) => void };

/** Asks once per browser whether visits may be counted. */
export default function CookieBanner({ onConsentChange }: CookieBannerProps) {
  const { consent, accept, decline, hydrated } = useCookieConsent(onConsentChange);
  const text = useId();
  // Until the effect in useCookieConsent has read storage, null means unread, not unanswered.
  // Drawing then would flash the bar at visitors who have already chosen.
  if (!hydrated || consent !== null) return null;

  // Splitting at the placeholder lets each translation put the link where its grammar wants it:
  // 'See {link} now.' gives 'See ' and ' now.'. Without a placeholder `after` is empty and the
  // link ends the sentence.
  const [before, after = ''] = tx(
    'Bu web sitesi deneyiminizi geliştirmek ve trafik analizi yapmak için çerezler kullanır. Daha fazla bilgi için {link} inceleyebilirsiniz.',
  ).split('{link}');
  // The bottom padding takes the larger of two values: a 34px safe area with no install card gives
  // 34px, a card variable of 120px gives 120px.
  return (
    <section
      data-cookie-bar
      aria-labelledby={text}
      // An install card lies over the window's foot: the bar then lifts its own content above it.
      className="fixed inset-x-0 bottom-0 bg-[#262626] pb-[max(env(safe-area-inset-bottom),var(--install-card,0px))] shadow-[0_-8px_32px_rgba(0,0,0,.28)] transition-[padding] duration-400"
      style={{ zIndex: LAYERS.cookieBar }}
    >
      <WindowMark name="cookie-bar-shown" />
      <div
        ref={tellHeight}
        className="mx-auto flex max-w-300 flex-col gap-4 px-5 py-4 md:flex-row md:items-center md:gap-8 md:px-8 footless:max-h-[50vh] footless:gap-2 footless:overflow-y-auto footless:px-3 footless:py-2"
      >
        <p id={text} className="flex-1 text-pretty text-neutral-100 text-sm footless:text-xs">
          {before}
          <a
            href="/cerez-politikasi"
            target="_blank"
            rel="noopener"
            className="font-semibold text-orange-500 underline underline-offset-2"
          >
            {tx('Çerez Politikamızı')}
          </a>
          {after}
        </p>
        <div className="flex flex-wrap gap-3">
          <button
            type="button"
            onClick={accept}
            className={`${BUTTON} grow bg-orange-700 font-bold text-white hover:bg-orange-800`}
          >
            {tx('Kabul Et')}
          </button>
          <button
            type="button"
            onClick={decline}
            className={`${BUTTON} grow border border-neutral-500 font-semibold text-neutral-300 hover:border-neutral-300 hover:text-white`}
          >
            {tx('Reddet')}
          </button>
        </div>
      </div>
    </section>
  );
}
