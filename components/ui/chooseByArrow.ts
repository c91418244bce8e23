import type { KeyboardEvent } from 'react';

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Arrow keys, Home and End walk along a row of tabs; the one they reach is chosen. */
export function chooseByArrow(event: KeyboardEvent<HTMLElement>) {
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]:enabled')];
  const at = options.indexOf(document.activeElement as HTMLElement);
  const step = STEPS[event.key];
  const next =
    event.key === 'Home'
      ? options[0]
      : event.key === 'End'
        ? options.at(-1)
        : step && options.at((at + step) % options.length);
  if (!next) return;
  event.preventDefault();
  next.focus();
  next.click();
}
