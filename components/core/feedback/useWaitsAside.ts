import { type RefObject, useEffect, useState } from 'react';

/** Scrolled so little, a page still shows its top. */
const TOP = 8;
const FIELD = 'input:not([type=checkbox], [type=radio]), textarea, [contenteditable=true]';

/** Whether a floating button would lie over what is being read or written: its page is scrolled, or a field has the focus. */
export function useWaitsAside(ref: RefObject<HTMLElement | null>): boolean {
  const [isScrolled, setIsScrolled] = useState(false);
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const screen = ref.current?.closest<HTMLElement>('.screen');
    if (!screen) return;
    const isPulledAway = () => Boolean(ref.current?.style.translate); // where somebody put it, it stays
    // Some pages scroll as a whole, some in a part that takes most of the window. Rows and small boxes do not count.
    const onScroll = ({ target }: Event) => {
      if (
        !isPulledAway() &&
        target instanceof HTMLElement &&
        target.scrollHeight > target.clientHeight &&
        target.clientHeight > innerHeight / 2
      )
        setIsScrolled(target.scrollTop > TOP);
    };
    const onFocus = ({ target }: Event) =>
      setIsTyping(!isPulledAway() && target instanceof Element && target.matches(FIELD));
    const onBlur = () => !isPulledAway() && setIsTyping(false);
    screen.addEventListener('scroll', onScroll, { capture: true, passive: true });
    screen.addEventListener('focusin', onFocus);
    screen.addEventListener('focusout', onBlur);
    return () => {
      screen.removeEventListener('scroll', onScroll, { capture: true });
      screen.removeEventListener('focusin', onFocus);
      screen.removeEventListener('focusout', onBlur);
    };
  }, [ref]);
  return isScrolled || isTyping;
}
