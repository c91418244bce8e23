/*
 * Shows one photo over the whole window, to be zoomed and dragged, downloaded or closed. Wheel,
 * double click and pointers all end in the one `view`, which becomes the CSS transform of the
 * image. Pointers are kept in a `Map` outside React's state, and each move compares their places
 * before and after it. A plain viewer attaches none of these gestures and closes on a press
 * instead.
 */
import { Download, X } from 'lucide-react';
import { type PointerEvent, useRef, useState } from 'react';
import { measured } from '@/components/ui/measured';
import { springTransition } from '@/components/ui/motion/spring';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { downloadFile } from '@/services/downloadFile';
import { openExternalLate } from '@/services/openExternal';
import { WholeWindow } from './WholeWindow';
import { ENLARGED, scaleAfterWheel, type View, viewAfterTouch } from './zoom';

export type ImageViewerProps = OverlayProps & {
  address: string;
  /** Only to be looked at: a press anywhere closes it. */
  isPlain?: boolean;
};

const BUTTON =
  'press flex h-11 items-center justify-center gap-2 rounded-full bg-white/12 font-semibold text-sm hover:bg-white/20';
/**
 * Used whenever no pointer is down, so wheel steps and the reset glide into place.
 */
const SPRING = springTransition('transform', { damping: 20, stiffness: 200 });
/**
 * The starting view, and the one a double click returns to.
 */
const WHOLE: View = { scale: 1, x: 0, y: 0 };

/**
 * Fetches the photo as a blob so that it can be saved under a name of its own. Whatever goes wrong
 * on the way, be it network, status or reading the body, leads to opening the address instead.
 */
async function download(address: string) {
  try {
    const answer = await fetch(address);
    // `fetch` resolves for a 404 too; without this throw the error page would be saved as a photo.
    if (!answer.ok) throw new Error(`status ${answer.status}`);
    downloadFile(await answer.blob(), `photo_${Date.now()}.jpg`);
  } catch {
    openExternalLate(address);
  }
}

/** One photo on black, whole at first. */
export default function ImageViewer({ address, isPlain, ...overlay }: ImageViewerProps) {
  const [view, setView] = useState(WHOLE);
  /** Fingers or a held mouse, by the ids of their pointers. */
  const held = useRef(new Map<number, { x: number; y: number }>()).current;
  // Changes to the `Map` cause no render, so this flag repeats whether it holds anything. It
  // switches the transition off during a touch; the photo would otherwise trail behind the finger.
  const [isHeld, setHeld] = useState(false);
  const [isLarge, setLarge] = useState(false);
  const isEnlarged = view.scale > ENLARGED;

  // Measures from the middle of the area, which is also the point that CSS scales the image
  // around. In an area 400px wide that starts at 0, a pointer at 300 has x = 100 and one at 100
  // has x = -100.
  const placeOf = ({ clientX, clientY, currentTarget }: PointerEvent) => {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };
  const grasp = (event: PointerEvent) => {
    // Keeps move and release events coming here when the pointer leaves the area; a release
    // elsewhere would otherwise leave its entry in `held`.
    event.currentTarget.setPointerCapture(event.pointerId);
    held.set(event.pointerId, placeOf(event));
    setHeld(true);
  };
  const move = (event: PointerEvent) => {
    // A mouse also moves with no button down; such moves have no entry and are ignored.
    if (!held.has(event.pointerId)) return;
    const before = [...held.values()];
    held.set(event.pointerId, placeOf(event));
    // Setting a key that is already there keeps its position in a `Map`, so `before[i]` and
    // `now[i]` belong to the same pointer. `placeOf` makes a new object each time, which leaves
    // those in `before` untouched.
    const now = [...held.values()];
    // Two pointers may change the view at any scale. A single one counts only on an enlarged
    // photo, so a whole one can't be dragged out of the middle.
    setView((last) => (now.length > 1 || last.scale > ENLARGED ? viewAfterTouch(last, before, now) : last));
  };
  const release = ({ pointerId }: PointerEvent) => {
    held.delete(pointerId);
    // Lifting one of two fingers leaves one entry, so the photo still counts as held and follows
    // the other finger.
    setHeld(held.size > 0);
  };
  return (
    <WholeWindow {...overlay} label={tx('Fotoğraf')} className="bg-black pb-6 text-white">
      <header className="z-10 flex items-center justify-between gap-3 px-4 pt-[max(16px,env(safe-area-inset-top))] pb-3">
        <Pressable
          aria-label={tx('İndir')}
          className={`${BUTTON} ${isPlain ? 'w-11' : 'px-4'}`}
          onClick={() => download(address)}
        >
          <Download aria-hidden className="size-4.5" />
          {!isPlain && tx('İndir')}
        </Pressable>
        <p className="flex-1 whitespace-pre-wrap text-balance text-center text-[12px]/4 text-white/75 pointer-coarse:hidden">
          {!isPlain && tx('Scroll: zoom  •  Çift tık: sıfırla  •  ESC: kapat')}
        </p>
        <Pressable aria-label={tx('Kapat')} onClick={overlay.onClose} className={`${BUTTON} w-11`}>
          <X aria-hidden className="size-5" />
        </Pressable>
      </header>
      <div
        className={`grid min-h-0 flex-1 place-items-center overflow-hidden ${isPlain ? '' : 'touch-none'} ${isEnlarged ? 'cursor-grab active:cursor-grabbing' : ''}`}
        {...(isPlain
          ? { onClick: overlay.onClose }
          : {
              // Changes the scale alone and keeps the offset.
              onWheel: ({ deltaY }) =>
                setView((now) => ({ ...now, scale: scaleAfterWheel(now.scale, deltaY) })),
              onDoubleClick: () => setView(WHOLE),
              ...{
                onPointerDown: grasp,
                onPointerMove: move,
                onPointerUp: release,
                onPointerCancel: release,
              },
            })}
      >
        {isLarge ? (
          <p role="status">{tx('Fotoğraf gösterilemeyecek kadar büyük')}</p>
        ) : (
          <img
            {...measured(() => setLarge(true))}
            src={address}
            alt={tx('Fotoğraf')}
            draggable={false}
            className="size-full min-h-0 select-none object-contain"
            style={{
              transform: `translate(${view.x}px, ${view.y}px) scale(${view.scale})`,
              transition: isHeld ? 'none' : SPRING,
            }}
          />
        )}
      </div>
    </WholeWindow>
  );
}
