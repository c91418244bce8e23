import type { KeyboardEvent } from 'react';

const KEYS = { across: ['ArrowLeft', 'ArrowRight'], down: ['ArrowUp', 'ArrowDown'] };

/** Leads the focus along controls that share one Tab stop: by arrow keys, Home and End. */
export function walkStops(event: KeyboardEvent, stops: HTMLElement[], direction: keyof typeof KEYS) {
  const [back, forth] = KEYS[direction];
  const at = stops.indexOf(event.target as HTMLElement);
  const last = stops.length - 1;
  const next = { [back!]: at - 1, [forth!]: at + 1, Home: 0, End: last }[event.key];
  if (at < 0 || next === undefined) return;
  event.preventDefault();
  stops[Math.min(last, Math.max(0, next))]!.focus();
}
