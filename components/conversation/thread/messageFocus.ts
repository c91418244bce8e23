import type { KeyboardEvent } from 'react';

/**
 * For the element of a message that takes the focus. The arrow keys go from one to the next, for the Tab key would need
 * a hundred steps to the field beneath.
 */
export const FOCUSED_BY_ARROWS = { tabIndex: -1, 'data-message': true };

/** Of the thread: up goes first to the newest message in view. */
export function focusByArrows(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
  const messages = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-message]')];
  const current = messages.findIndex((message) => message.contains(event.target as Node));
  const foot = event.currentTarget.getBoundingClientRect().bottom;
  const next =
    current === -1
      ? event.key === 'ArrowUp' && messages.findLast((one) => one.getBoundingClientRect().top < foot)
      : messages[current + (event.key === 'ArrowUp' ? -1 : 1)];
  if (!next) return;
  event.preventDefault();
  next.focus();
}
