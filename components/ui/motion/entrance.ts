import './entrance.css';
import { type Spring, spring } from './spring';

/** Entrances for a style's `animation`; the delay counts from the moment at which the element is drawn. */
export const appear = (duration: number, delay = 0) => `appear ${duration}ms ${delay}ms both`;

/** From the size in `--from`, else from nothing. */
export const grow = (values: Spring, delay = 0) => springIn('grow', values, delay);

/** From as far below its place as `--climb` says. */
export const climb = (values: Spring, delay = 0) => springIn('climb', values, delay);

function springIn(name: string, values: Spring, delay: number) {
  const { duration, easing } = spring(values);
  return `${name} ${duration}ms ${easing} ${delay}ms both`;
}
