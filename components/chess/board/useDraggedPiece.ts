import { type PointerEvent, useRef } from 'react';

type Held = { button: HTMLElement; piece: SVGElement; x: number; y: number; isMoving: boolean };

/** So far a finger may slip while it taps, in pixels. */
const SLIP = 6;

type Board = {
  /** The names of the squares, row by row from the top left. */
  squares: readonly string[];
  isOwn: (square: string) => boolean;
  isTarget: (square: string) => boolean;
  press: (square: string) => void;
};

/** Pieces can be dragged too: taking one up and dropping it are the two presses of a move. */
export function useDraggedPiece(board: Board) {
  const held = useRef<Held | null>(null);

  function take({ target, button, clientX: x, clientY: y }: PointerEvent) {
    const square = (target as Element).closest<HTMLElement>('[data-square]');
    const piece = square?.querySelector('svg');
    const name = square?.dataset.square ?? '';
    // A rook in reach of the king is a target: pressing it castles.
    if (button !== 0 || !square || !piece || !board.isOwn(name) || board.isTarget(name)) return;
    held.current = { button: square, piece, x, y, isMoving: false };
  }

  function move({ currentTarget, pointerId, clientX, clientY }: PointerEvent) {
    const hand = held.current;
    if (!hand) return;
    const [right, down] = [clientX - hand.x, clientY - hand.y];
    if (!hand.isMoving) {
      if (Math.hypot(right, down) < SLIP) return;
      hand.isMoving = true;
      currentTarget.setPointerCapture(pointerId); // and no click follows
      if (hand.button.ariaPressed !== 'true') board.press(hand.button.dataset.square!);
    }
    hand.button.style.zIndex = '2';
    hand.piece.style.transition = 'none';
    hand.piece.style.transform = `translate(${right}px, ${down}px) scale(1.15)`;
  }

  function letGo() {
    const hand = held.current;
    held.current = null;
    if (!hand?.isMoving) return false;
    hand.button.style.zIndex = '';
    hand.piece.style.transition = '';
    hand.piece.style.transform = '';
    return true;
  }

  function drop({ currentTarget, clientX, clientY }: PointerEvent) {
    if (!letGo()) return;
    const { left, top, width } = currentTarget.getBoundingClientRect();
    const [column, row] = [clientX - left, clientY - top].map((way) => Math.floor((8 * way) / width));
    const isOnBoard = column! >= 0 && column! < 8;
    const square = isOnBoard ? board.squares[8 * row! + column!] : undefined;
    if (square && board.isTarget(square)) board.press(square);
  }

  return { onPointerDown: take, onPointerMove: move, onPointerUp: drop, onPointerCancel: letGo };
}
