import { type KeyboardEvent, type MouseEvent, type PointerEvent, useEffect, useRef } from 'react';

const HOLD = 350;
const STILL = 8; // pixels that a finger trembles; more is a scroll or a selection

/** Handlers for what opens its menu when it is held, pressed with the right button, or by Enter. */
export function useLongPress(onHold: (() => void) | undefined) {
  const press = useRef({ timer: 0, x: 0, y: 0, isHeld: false }).current;
  const release = () => clearTimeout(press.timer);
  useEffect(() => () => clearTimeout(press.timer), [press]);
  if (!onHold) return {};
  return {
    onPointerDown: ({ clientX, clientY, button }: PointerEvent) => {
      release();
      press.isHeld = false;
      if (button !== 0) return;
      Object.assign(press, { x: clientX, y: clientY });
      press.timer = window.setTimeout(() => {
        press.isHeld = true;
        onHold();
      }, HOLD);
    },
    onPointerMove: ({ clientX, clientY }: PointerEvent) => {
      if (Math.hypot(clientX - press.x, clientY - press.y) > STILL) release();
    },
    onPointerUp: release,
    onPointerCancel: release,
    // Letting go must not press what the menu was opened from.
    onClickCapture: (event: MouseEvent) => {
      if (!press.isHeld) return;
      press.isHeld = false;
      event.stopPropagation();
      event.preventDefault();
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter' && event.target === event.currentTarget) onHold();
    },
    onContextMenu: (event: MouseEvent) => {
      event.preventDefault();
      release();
      if (!press.isHeld) onHold();
    },
  };
}
