/*
 * Draws the drawer that asks a guest to register or log in, with an icon, title, description and
 * list picked from the feature table. The open state belongs to the parent: dismissals reach
 * onClose, and the drawer leaves once open turns false. The register and login buttons close the
 * prompt and then navigate, while the last button only closes it.
 */
import { Drawer } from '@base-ui/react/drawer';
import { X } from 'lucide-react';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { Pressable } from '@/components/ui/Pressable';
import { useRouter } from '@/router';
import { LOGIN_PROMPT_FEATURES } from './loginPromptFeatures';

export type LoginPromptPanelProps = OverlayProps & {
  /** A key of the feature table; any other shows the general prompt. */
  feature: string;
};

/**
 * Looks at own keys only. With the in operator an inherited name such as 'toString' would pass,
 * and the panel would then fail on a value that has no bullets. The type guard is what lets the
 * result index the table.
 */
const isKnown = (feature: string): feature is keyof typeof LOGIN_PROMPT_FEATURES =>
  Object.hasOwn(LOGIN_PROMPT_FEATURES, feature);

/**
 * Opening and closing move translate, while a drag moves transform through the swipe variable, so
 * the two add up instead of overwriting each other. The duration drops to 0 during a swipe to keep
 * the sheet under the finger. The 320 ms in and 240 ms out match the backdrop, so both finish
 * together.
 */
const MOTION =
  'transform-[translateY(var(--drawer-swipe-movement-y,0px))] transition-[translate,transform] duration-320 ease-settle starting:translate-y-full data-ending-style:translate-y-full data-ending-style:duration-240 data-swiping:duration-0';
/**
 * Shared by the two account buttons, which keeps them the same height; colours are added where it
 * is used.
 */
const BUTTON = 'press min-h-13 w-full rounded-2xl text-body';

/** Always dark, whatever the colour scheme. */
export default function LoginPromptPanel({ open, onClose, feature }: LoginPromptPanelProps) {
  // 'news' picks the news entry; an unlisted name such as 'xyz' falls back to 'default', so
  // content is never undefined.
  const content = LOGIN_PROMPT_FEATURES[isKnown(feature) ? feature : 'default'];
  // The icon gets a capital name because JSX would take a lower-case one for an HTML tag.
  const { icon: Icon, colour, title, description, bullets } = content;
  const router = useRouter();
  // Returns the click handler instead of navigating at once, so it can be called while rendering.
  // Closing comes before the push, so the prompt is already on its way out when the page beneath
  // it changes.
  const leaveFor = (href: string) => () => {
    onClose();
    router.push(href);
  };
  // Only a change to closed is passed on; opening is left to the parent, which holds the state.
  return (
    <Drawer.Root open={open} onOpenChange={(next) => !next && onClose()}>
      <Drawer.Portal>
        <Drawer.Backdrop
          className={`${WHOLE_WINDOW} bg-black/60 transition-opacity duration-320 starting:opacity-0 data-ending-style:opacity-0 data-ending-style:duration-240`}
          style={{ zIndex: LAYERS.sheet }}
        />
        <Drawer.Viewport
          className={`${WHOLE_WINDOW} flex items-end justify-center`}
          style={{ zIndex: LAYERS.sheet }}
        >
          <Drawer.Popup
            className={`dark relative max-h-full w-full max-w-[560px] overflow-y-auto overscroll-contain rounded-t-[28px] border-t border-[#171717] bg-[#0a0a0a] px-7 pt-7 pb-9 text-[#f1f5f9] outline-none ${MOTION}`}
          >
            <WindowMark name="foot-covered" />
            <i aria-hidden className="mx-auto block h-1 w-10 rounded-full bg-[#262626]" />
            <Drawer.Close
              aria-label="Kapat"
              className="touch press absolute top-5 right-5 grid size-9 place-items-center rounded-full text-[#64748b] hover:bg-[#171717]"
            >
              <X aria-hidden className="size-5" />
            </Drawer.Close>
            <header className="mt-5 flex items-center gap-4 pr-10">
              <span className="grid size-14 shrink-0 place-items-center rounded-2xl bg-[#171717]">
                <Icon aria-hidden className="size-8" strokeWidth={1.75} color={colour} />
              </span>
              <Drawer.Title className="text-[20px]/6.5 font-extrabold tracking-[-.3px]">{title}</Drawer.Title>
            </header>
            <Drawer.Description className="mt-4 text-sm text-[#94a3b8]">{description}</Drawer.Description>
            <ul className="mt-5 space-y-2">
              {bullets.map((bullet) => (
                <li key={bullet} className="flex items-start gap-3 text-[13px]/5 text-[#cbd5e1]">
                  <span
                    aria-hidden
                    className="grid size-[1.25rem] shrink-0 place-items-center rounded-full bg-[#1e3a5f] text-[11px] font-bold text-[#60a5fa]"
                  >
                    ✓
                  </span>
                  {bullet}
                </li>
              ))}
            </ul>
            <div className="mt-7 space-y-2.5">
              <Pressable
                onClick={leaveFor('/login?mode=register')}
                className={`${BUTTON} bg-[#2563eb] font-bold text-white hover:bg-blue-700`}
              >
                Ücretsiz Kayıt Ol
              </Pressable>
              <Pressable
                onClick={leaveFor('/login')}
                className={`${BUTTON} bg-[#171717] font-bold text-[#f1f5f9] hover:bg-[#262626]`}
              >
                Giriş Yap
              </Pressable>
              <Pressable
                onClick={onClose}
                className="press min-h-11 w-full rounded-xl text-sm text-[#94a3b8] hover:text-[#f1f5f9]"
              >
                Şimdi değil
              </Pressable>
            </div>
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  );
}
