import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { VirtualizerHandle } from 'virtua';
import { prefersCalm } from '@/components/ui/motion/calm';
import { addedAtEnd } from './messageList';
import { FOLLOWING, followsNew, LONGEST_GLIDE, NEAR_START, type ScrollRule } from './scrollRule';

const SETTLED = 100; // after the last scroll event or change of a size

type Place = {
  top: number;
  /** From the newest end. */
  distance: number;
  width: number;
  height: number;
  /** The first message in view: its number in the list, or its row beneath it. */
  first: number | HTMLElement;
  isAtEnd: boolean;
  isHeld: boolean;
};
const AT_END: Place = { top: 0, distance: 0, width: 0, height: 0, first: 0, isAtEnd: true, isHeld: true };

type Options<Item> = {
  list: RefObject<VirtualizerHandle | null>;
  items: readonly Item[];
  isOwn: (item: Item) => boolean;
  rule: ScrollRule;
  /** The reader nears the oldest message. Called again and again while that lasts. */
  onNearStart?: () => void;
  /** Somebody else's message has come. */
  onReceived?: (newest: Item) => void;
  isReadFromStart?: (newest: Item) => boolean;
};

/** Keeps a thread at its foot, or where its reader is. */
export function useThreadScroll<Item extends { readonly id: string }>(options: Options<Item>) {
  const { list, items, isOwn, rule, onNearStart, onReceived, isReadFromStart } = options;
  const scroller = useRef<HTMLDivElement>(null);
  const foot = useRef<HTMLDivElement>(null);
  // Not state: it changes with every scroll event, and nothing is drawn from it.
  const place = useRef({ ...AT_END }).current;
  const known = useRef<readonly Item[]>([]);
  /** The last message that was brought to its first lines. */
  const begun = useRef<string>(undefined);
  const timers = useRef<{ following: number[]; settling?: number }>({ following: [] }).current;
  const [isAway, setAway] = useState(false);
  const [unseen, setUnseen] = useState(0);
  // React draws a thread anew even for a state that it has already, and a growing answer scrolls with every word.
  const drawn = useRef({ isAway, unseen });
  useLayoutEffect(() => {
    drawn.current = { isAway, unseen };
  }, [isAway, unseen]);

  const measure = (area: HTMLElement) => {
    place.top = area.scrollTop;
    place.width = area.clientWidth;
    place.height = area.clientHeight;
    place.distance = area.scrollHeight - area.clientHeight - area.scrollTop;
  };
  const toEnd = (glides: boolean) => {
    const area = scroller.current;
    const isGlide = glides && place.distance < LONGEST_GLIDE && !prefersCalm();
    area?.scrollTo({ top: area.scrollHeight, behavior: isGlide ? 'smooth' : 'instant' });
  };
  const arrive = () => {
    place.isAtEnd = true;
    setAway(false);
    setUnseen(0);
  };
  const follow = () => {
    arrive();
    timers.following.forEach(clearTimeout);
    timers.following = FOLLOWING.map(({ after, glides }, index) =>
      window.setTimeout(() => {
        const isLast = index === FOLLOWING.length - 1;
        if (isLast) timers.following = [];
        if (!isLast || !toStart(scroller.current!)) toEnd(glides);
      }, after),
    );
  };

  const onGrown = useEffectEvent(() => {
    const added = addedAtEnd(known.current, items);
    const isFirst = known.current.length === 0;
    known.current = items;
    if (isFirst) return toEnd(false);
    if (added.length === 0) return;
    const others = added.filter((item) => !isOwn(item));
    if (others.length) onReceived?.(others.at(-1)!);
    if (followsNew(others.length < added.length, place, rule)) return follow();
    place.isHeld = false;
    setAway(!place.isAtEnd);
    if (rule.counts) setUnseen((count) => count + others.length);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the list's growth that counts
  useLayoutEffect(onGrown, [items]);

  /** A newest message that is higher than the view shows its first lines; from there its reader goes on alone. */
  const toStart = (area: HTMLElement) => {
    const newest = known.current.at(-1);
    if (!newest || !isReadFromStart?.(newest)) return false;
    const top = rowsBeneath().at(-1)?.offsetTop ?? list.current!.getItemOffset(known.current.length - 1);
    if (area.scrollHeight - top <= area.clientHeight) return false;
    if (begun.current !== newest.id) area.scrollTop = top;
    begun.current = newest.id;
    measure(area);
    place.isHeld = false;
    return true;
  };

  const judge = () => {
    place.isAtEnd = place.distance < rule.atEnd || place.isHeld;
    if (place.isAtEnd && drawn.current.unseen) setUnseen(0);
    clearTimeout(timers.settling);
    timers.settling = window.setTimeout(() => {
      if (drawn.current.isAway === place.isAtEnd) setAway(!place.isAtEnd);
    }, SETTLED);
  };

  /** After every change of a size: the foot stays in view, and so does the last line read when a keyboard opens. */
  const onResize = () => {
    const area = scroller.current;
    if (!area?.clientHeight) return; // its screen is hidden
    const isTurned = area.clientWidth !== place.width; // all lines break anew
    const isLower = area.clientHeight !== place.height;
    if (timers.following.length === 0 && place.isHeld && toStart(area)) return;
    if (timers.following.length === 0 && (place.isHeld || isLower)) {
      area.scrollTop = area.scrollHeight - area.clientHeight - (place.isHeld ? 0 : place.distance);
    }
    measure(area);
    if (timers.following.length === 0) judge(); // new messages may have pushed the end out of sight
    if (!isTurned || place.isHeld) return;
    if (typeof place.first === 'number') list.current!.scrollToIndex(place.first, { align: 'start' });
    else area.scrollTop = place.first.offsetTop;
  };
  const onFootResize = useEffectEvent(onResize);
  useEffect(() => {
    const observer = new ResizeObserver(() => onFootResize());
    observer.observe(foot.current!);
    return () => {
      observer.disconnect();
      timers.following.forEach(clearTimeout);
      clearTimeout(timers.settling);
    };
  }, [timers]);

  /** The rows of a conversation that does without the list. */
  const rowsBeneath = () => [...foot.current!.querySelectorAll<HTMLElement>(':scope > ol > li')];
  const toMiddle = (index: number) => {
    // The thread may still be on its way to messages that have just come.
    timers.following.forEach(clearTimeout);
    timers.following = [];
    place.isHeld = false;
    const smooth = !prefersCalm();
    const row = rowsBeneath()[index];
    if (!row) return list.current!.scrollToIndex(index, { align: 'center', smooth });
    const area = scroller.current!;
    const top = row.offsetTop - (area.clientHeight - row.offsetHeight) / 2;
    area.scrollTo({ top, behavior: smooth ? 'smooth' : 'instant' });
  };

  const onScroll = () => {
    const area = scroller.current!;
    // Without a move upwards it was the thread that has grown, not its reader who has left the foot.
    const isLeft = area.scrollTop < place.top;
    measure(area);
    place.first =
      rowsBeneath().findLast((row) => row.offsetTop <= area.scrollTop) ??
      list.current!.findItemIndex(area.scrollTop);
    place.isHeld = place.distance < rule.holds || (place.isHeld && !isLeft);
    judge();
    if (area.scrollTop < NEAR_START * area.clientHeight) onNearStart?.();
  };
  const toNewest = () => {
    arrive();
    toEnd(true);
  };
  return { scroller, foot, onScroll, onResize, isAway, unseen, toNewest, toMiddle };
}
