import { type RefObject, useLayoutEffect, useRef } from 'react';
import { pageContent } from '@/components/ui/pageContent';
import { DOUBLE_PRESS } from '@/components/ui/useFirstPress';

/** An element by its place among its neighbours, which outlives it. */
type Step = { element: Element; parent: Element; at: number };
/** The way from an element up to its page or window, and on from where that window was opened. */
type Place = readonly Step[];

/** All windows, each with the place that it was opened from last. */
const windows = new Map<RefObject<Element | null>, Place>();

export function placeOfFocus(): Place {
  const place: Step[] = [];
  let element = document.activeElement === document.body ? null : document.activeElement;
  while (element?.parentElement && element.parentElement !== document.body && !element.matches('main')) {
    const parent = element.parentElement;
    for (const [popup, opener] of windows) if (popup.current === element) return [...place, ...opener];
    place.push({ element, parent, at: [...parent.children].indexOf(element) });
    element = parent;
  }
  return place;
}

const STOPS = 'a[href], :is(button, input, select, textarea):enabled, [tabindex]';
/** Under a finger the focus of a field brings the keyboard. */
const WRITTEN_IN = 'input:not([type=checkbox], [type=radio]), textarea';
const isThere = (element: Element) =>
  element.isConnected &&
  !element.closest('[data-closed]') &&
  (element.checkVisibility?.({ visibilityProperty: true }) ?? true);

/** What had the focus there; where it has gone, what took its place or stands next to it. */
export function heirOf(place: Place): HTMLElement | null {
  const [first] = place;
  if (first && isThere(first.element) && first.element.matches(STOPS)) return first.element as HTMLElement;
  const isTouched = !matchMedia('(pointer: fine)').matches;
  for (const { parent, at } of place) {
    if (!isThere(parent)) continue;
    const stops = [...parent.querySelectorAll<HTMLElement>(STOPS)].filter(
      (stop) => stop.tabIndex >= 0 && isThere(stop) && !(isTouched && stop.matches(WRITTEN_IN)),
    );
    const next = parent.children[at];
    const isNext = (stop: Element) =>
      next && (next.contains(stop) || next.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING);
    const heir = stops.find(isNext) ?? stops.at(-1);
    if (heir) return heir;
  }
  return null;
}

/**
 * The `finalFocus` of a window. What opened it may be gone by then: a form's button often goes with what the form
 * changes. Left alone the focus would go behind the window beneath.
 */
export function useReturnFocus(isOpen: boolean, popup: RefObject<Element | null>) {
  const opener = useRef<Place>([]); // asked for when a window that goes whole is in `windows` no more
  useLayoutEffect(() => {
    if (!isOpen) return;
    opener.current = placeOfFocus();
    windows.set(popup, opener.current);
  }, [isOpen, popup]);
  useLayoutEffect(() => () => void windows.delete(popup), [popup]);
  return (closedBy: string) => {
    const focused = document.activeElement;
    const hasMovedOn =
      focused && focused !== document.body && !popup.current?.contains(focused) && isThere(focused);
    if (hasMovedOn) return false;
    const place = opener.current;
    const heir = heirOf(place) ?? pageContent(); // a link may have opened it
    if (!/mouse|touch|pen/.test(closedBy)) heir?.scrollIntoView?.({ block: 'nearest' }); // its list may have moved
    heir?.addEventListener('blur', () => afterFrames(2, () => inheritFrom(heir, place)), {
      once: true,
    });
    return heir;
  };
}

/** What the form has changed may arrive only now, and take the button away. The window beneath has caught the focus. */
function inheritFrom(heir: HTMLElement, place: Place) {
  const focused = document.activeElement;
  const isCaught = !focused || focused === document.body || focused.matches('[role=dialog]');
  if (!heir.isConnected && isCaught) heirOf(place)?.focus({ preventScroll: true });
}

function afterFrames(count: number, act: () => void) {
  requestAnimationFrame(() => (count > 1 ? afterFrames(count - 1, act) : act()));
}

/**
 * A press by keyboard may take its own button away, as "Sil" does with the row around it: the focus then goes on at what
 * takes its place, in every list. Returns what ends it.
 */
export function followPresses() {
  const presses = new WeakMap<Element, { place: Place; page: string }>();
  let pressed: EventTarget | null = null;
  let pressedIn: Element | null = null;
  let pressedAt = -DOUBLE_PRESS;
  const goOn = (button: HTMLElement) => {
    const { place, page } = presses.get(button)!;
    if (page === location.pathname) inheritFrom(button, place); // another page begins at its top
  };
  const follow = (event: KeyboardEvent) => {
    const { key, repeat, target, timeStamp } = event;
    if (!['Enter', ' '].includes(key) || !(target instanceof HTMLElement)) {
      pressedAt = -DOUBLE_PRESS; // "Tab" and the like lead on by intent
      return;
    }
    // A key that is held answers for nothing that comes under it, the second half of a double press for no other window
    // or screen. Within one, controls that move on under the key are meant to be pressed on.
    const area = target.closest('[role=dialog], [role=alertdialog], .screen');
    const isSecond = timeStamp - pressedAt < DOUBLE_PRESS && area !== pressedIn;
    if (isSecond || (repeat && target !== pressed)) return event.preventDefault();
    pressed = target;
    pressedIn = area;
    pressedAt = timeStamp;
    // Later than a second press, which would be one on what has taken its place.
    if (!presses.has(target)) target.addEventListener('blur', () => setTimeout(goOn, DOUBLE_PRESS, target));
    presses.set(target, { place: placeOfFocus(), page: location.pathname });
  };
  addEventListener('keydown', follow, { capture: true });
  return () => removeEventListener('keydown', follow, { capture: true });
}
