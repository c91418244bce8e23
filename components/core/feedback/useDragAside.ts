import { type PointerEvent, useCallback, useRef } from 'react';
import { useFocusEffect } from '@/router';

/** A press that moved less than this is a press. */
const TOLERANCE = 5;

/** Lets a button be dragged anywhere, until its screen is left. Takes the press too, to tell the two apart. */
export function useDragAside(onPress: () => void) {
  const ref = useRef<HTMLButtonElement>(null);
  const place = useRef({ x: 0, y: 0 });
  const start = useRef<{ x: number; y: number }>(undefined);
  const isDragged = useRef(false);

  const moveTo = useCallback((x: number, y: number) => {
    place.current = { x, y };
    if (ref.current) ref.current.style.translate = x || y ? `${x}px ${y}px` : '';
  }, []);
  useFocusEffect(() => () => moveTo(0, 0), [moveTo]);

  const end = () => {
    start.current = undefined;
  };
  return {
    ref,
    onPointerDown: ({ clientX, clientY, pointerId, currentTarget }: PointerEvent) => {
      currentTarget.setPointerCapture(pointerId); // a quick hand is out of the button at its first move
      isDragged.current = false;
      start.current = { x: clientX - place.current.x, y: clientY - place.current.y };
    },
    onPointerMove: ({ clientX, clientY }: PointerEvent) => {
      if (!start.current) return;
      const x = clientX - start.current.x;
      const y = clientY - start.current.y;
      const { x: fromX, y: fromY } = place.current;
      if (!isDragged.current && Math.max(Math.abs(x - fromX), Math.abs(y - fromY)) <= TOLERANCE) return;
      isDragged.current = true;
      moveTo(x, y);
    },
    onPointerUp: end,
    onPointerCancel: end,
    // A click follows the end of a drag; one from the keyboard follows nothing.
    onClick: (event: { detail: number }) => {
      if (!isDragged.current || event.detail === 0) onPress();
    },
  };
}
