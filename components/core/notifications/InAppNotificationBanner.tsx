/*
 * Draws one notice, fixed at the top of the window, from what the banner context holds, and keeps
 * no state of its own. The content outlasts visible: when that turns false the same element stays
 * mounted and only swaps its classes and transition, so it slides out with its text. Without a
 * banner nothing is drawn.
 */
import { X } from 'lucide-react';
import { useEffect } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { Pressable } from '@/components/ui/Pressable';
import { PressLayer } from '@/components/ui/PressLayer';
import { TINTS } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import { lookOf, NotificationIcon } from './NotificationIcon';
import { useNotificationBanner } from './useNotificationBanner';

/** A spring of damping 18, stiffness 220 and mass 0.7. */
const SPRING =
  '500ms linear(0, 0.117, 0.35, 0.589, 0.78, 0.911, 0.988, 1.025, 1.036, 1.034, 1.026, 1.017, 1.009, 1.004, 1.001, 1)';
/**
 * The spring overshoots to 1.036, so the notice drops about 0.36rem past its place, of the 10rem
 * it travels, and comes back; opacity has a plain fade of its own.
 */
const ENTER = `translate ${SPRING}, opacity 180ms`;
const LEAVE = 'translate 260ms ease-in, opacity 200ms';

/** Draws what `showBanner` is given; the root layout mounts it once. */
export function InAppNotificationBanner() {
  const { banner, visible, hideBanner } = useNotificationBanner();
  // Depends on visible alone: a banner that replaces one still on screen does not vibrate again.
  useEffect(() => {
    // Browsers report a vibration on a page that nobody has touched as an error.
    if (visible && navigator.userActivation?.hasBeenActive) navigator.vibrate?.([12, 80, 12]);
  }, [visible]);
  if (!banner) return null;

  const { title, body, type, onPress } = banner;
  const open = () => {
    // Hiding comes first, so that a banner shown by onPress itself is not hidden again at once.
    hideBanner();
    onPress?.();
  };
  // The outer box spans the width but lets presses through to the page; only a visible notice
  // takes them, and inert keeps a hidden one out of focus.
  return (
    <div
      role="status"
      className="pointer-events-none fixed inset-x-3 top-[calc(var(--top-inset,0px)+env(safe-area-inset-top)+6px)] flex justify-center"
      style={{ zIndex: LAYERS.banner }}
    >
      <div
        inert={!visible}
        className={`relative flex w-full max-w-110 items-center gap-3 overflow-hidden rounded-2xl border border-slate-100 bg-white py-3 pr-3 pl-4 shadow-panel starting:-translate-y-40 starting:opacity-0 dark:border-neutral-900 dark:bg-neutral-950 ${visible ? 'pointer-events-auto' : '-translate-y-40 opacity-0'}`}
        style={{ transition: visible ? ENTER : LEAVE }}
      >
        <PressLayer marksInside aria-label={title} onClick={open} />
        <span aria-hidden className={`absolute inset-y-0 left-0 w-1 ${TINTS[lookOf(type).tone]}`}>
          <i className="block size-full bg-current" />
        </span>
        <NotificationIcon type={type} />
        <span className="min-w-0 flex-1">
          <b className="block truncate font-extrabold text-[13px]/[18px] text-neutral-950 dark:text-slate-100">
            {title}
          </b>
          <span className="line-clamp-2 text-[11.5px]/[16px] text-slate-500 dark:text-slate-400">{body}</span>
        </span>
        <Pressable
          aria-label={tx('Kapat')}
          onClick={hideBanner}
          className="relative grid size-6 shrink-0 place-items-center rounded-full text-slate-500 after:absolute after:-inset-2.5 dark:text-slate-400"
        >
          <X aria-hidden className="size-4" />
        </Pressable>
      </div>
    </div>
  );
}
