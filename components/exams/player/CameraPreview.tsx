/*
 * Shows the camera picture in a floating box that can be dragged, or a waiting text while there is
 * no stream. The position lives in two CSS variables, and `grip` tells whether the box is held.
 * Held, it follows the pointer freely; released, a clamp brings it back inside the window.
 */
import { UserRound } from 'lucide-react';
import { type CSSProperties, type PointerEvent, useRef, useState } from 'react';
import { LivePicture } from '@/components/core/camera/LivePicture';
import { spring } from '@/components/ui/motion/spring';

const { duration, easing } = spring({ damping: 16, stiffness: 230 });
/** Let go, it settles where it lies wholly inside the window, whatever size that has. */
const SETTLED: CSSProperties = {
  translate: 'clamp(10px, var(--x), 100vw - 250px) clamp(60px, var(--y), 100dvh - 240px)',
  transition: `translate ${duration}ms ${easing}`,
};
/**
 * No clamp and no transition here, so the box keeps to the pointer without lag.
 */
const HELD: CSSProperties = { translate: 'var(--x) var(--y)' };

/** The seafarer in the proctored exam, 240 × 180. It can be dragged aside. */
export function CameraPreview({ stream }: { stream?: MediaStream }) {
  // Starts beyond the right edge on purpose: in a window 1000px wide the clamp turns 100vw into
  // 750px, which leaves 10px beside the 240px box.
  const [place, setPlace] = useState({ '--x': '100vw', '--y': '150px' });
  const [grip, setGrip] = useState<{ x: number; y: number }>();
  const box = useRef<HTMLDivElement>(null);

  const take = ({ clientX, clientY, pointerId }: PointerEvent) => {
    // Measured, because the stored place may lie outside the clamp. Starting from 1000px instead
    // of the drawn 750px would make the box jump.
    const { left, top } = box.current!.getBoundingClientRect();
    // Keeps the moves coming when the pointer outruns the box.
    box.current!.setPointerCapture(pointerId);
    setPlace({ '--x': `${left}px`, '--y': `${top}px` });
    // Pressed at 800 with the left edge at 750, the grip is 50; a move to 600 then puts the edge
    // at 550.
    setGrip({ x: clientX - left, y: clientY - top });
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    if (grip) setPlace({ '--x': `${clientX - grip.x}px`, '--y': `${clientY - grip.y}px` });
  };
  // The place stays as dragged; dropping the grip brings back the clamp and its transition.
  const letGo = () => setGrip(undefined);

  return (
    <div
      ref={box}
      onPointerDown={take}
      onPointerMove={move}
      onPointerUp={letGo}
      onPointerCancel={letGo}
      className="fixed top-0 left-0 z-10 h-45 w-60 cursor-grab touch-none overflow-hidden rounded-2xl bg-slate-800 shadow-panel active:cursor-grabbing"
      style={{ ...place, ...(grip ? HELD : SETTLED) } as CSSProperties}
    >
      {stream ? (
        <>
          <LivePicture
            stream={stream}
            aria-label="Kamera görüntün"
            className="pointer-events-none size-full -scale-x-100 object-cover"
          />
          <span className="absolute top-3 right-3 size-2.5 rounded-full bg-red-500 ring-4 ring-black/30" />
        </>
      ) : (
        <p className="grid size-full place-content-center justify-items-center gap-2 bg-black/50 text-sm text-white">
          <UserRound aria-hidden className="size-8" strokeWidth={1.5} />
          Kamera Bekleniyor...
        </p>
      )}
    </div>
  );
}
