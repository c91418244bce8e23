import { appear, grow } from '@/components/ui/motion/entrance';
import { spring } from '@/components/ui/motion/spring';

const SINE = 'cubic-bezier(.37,0,.63,1)';
const SLOWING = 'cubic-bezier(.5,1,.89,1)';
const BEYOND = 'cubic-bezier(.34,1.4,.64,1)';

export type SentPace = {
  /** Milliseconds before the pill, and how long each part takes to come in. */
  wait: number;
  pill: number;
  title: number;
  text: number;
  button: number;
  waves: { height: number; rounds: readonly [number, number] };
  bubbles: Bubbles;
};
export type Bubbles = {
  /** Pixels from the sides and from the lower edge. */
  side: number;
  foot: number;
  /** Milliseconds between one bubble's start and the next one's. */
  apart: number;
  distance: readonly [number, number];
  duration: readonly [number, number];
  peak: number;
  fadeIn: number;
  fadeOut: number;
};

/** The page has the whole window; the sheet takes its time. */
export const PACES = {
  page: {
    wait: 400,
    pill: 280,
    title: 350,
    text: 280,
    button: 260,
    waves: { height: 100, rounds: [5000, 6200] },
    bubbles: {
      side: 20,
      foot: 90,
      apart: 150,
      distance: [100, 160],
      duration: [1800, 2500],
      peak: 0.8,
      fadeIn: 250,
      fadeOut: 1400,
    },
  },
  sheet: {
    wait: 420,
    pill: 300,
    title: 380,
    text: 300,
    button: 280,
    waves: { height: 110, rounds: [5500, 6700] },
    bubbles: {
      side: 24,
      foot: 100,
      apart: 160,
      distance: [110, 180],
      duration: [2000, 2800],
      peak: 0.75,
      fadeIn: 280,
      fadeOut: 1600,
    },
  },
} as const satisfies Record<string, SentPace>;

const ANCHOR = { damping: 9, stiffness: 180 };
const PILL = { damping: 12, stiffness: 200 };

/** The `animation` of each part: the anchor's chain, and beside it that of the words. */
export function sentMotion({ wait, pill, title, text, button }: SentPace) {
  const wobble = spring(ANCHOR).duration;
  const titleAt = wait + spring(PILL).duration;
  const textAt = titleAt + title;
  const buttonAt = textAt + text + 80;
  return {
    anchor: `${grow(ANCHOR)}, sent-wobble 550ms ${SINE} ${wobble}ms both`,
    ring: `sent-ring 480ms ${SLOWING} ${wobble + 550}ms both`,
    pill: `${grow(PILL, wait)}, ${appear(pill, wait)}`,
    title: `${appear(title, titleAt)}, climb ${title}ms ${BEYOND} ${titleAt}ms both`,
    text: appear(text, textAt),
    button: `${appear(button, buttonAt)}, climb ${button}ms ${SLOWING} ${buttonAt}ms both`,
  };
}

/** How one bubble moves, once: distance and time are drawn anew for every round. */
export function bubbleRound({ apart, distance, duration, peak, fadeIn, fadeOut }: Bubbles, index: number) {
  const between = ([least, most]: readonly [number, number]) => least + Math.random() * (most - least);
  const delay = apart * index;
  return {
    rise: [
      { translate: ['0 0', `0 ${-between(distance)}px`] },
      { duration: between(duration), delay, easing: SLOWING },
    ],
    fade: [
      { opacity: [0, peak, 0], offset: [0, fadeIn / (fadeIn + fadeOut), 1] },
      { duration: fadeIn + fadeOut, delay },
    ],
  } satisfies Record<string, [PropertyIndexedKeyframes, KeyframeAnimationOptions]>;
}
