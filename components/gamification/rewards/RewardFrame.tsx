import './rewards.css';
import { Dialog } from '@base-ui/react/dialog';
import { type CSSProperties, type ReactNode, useEffect, useId, useRef } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { Pressable } from '@/components/ui/Pressable';
import { readableOn } from '@/components/ui/theme/readableOn';
import { FeedbackPresets } from '@/services/gamification/SoundManager';

export type RewardProps = { visible: boolean; onClose: () => void };

type RewardFrameProps = RewardProps & {
  accent: string;
  /** Colour of the shadows. */
  glow: string;
  backdrop: string;
  card: string;
  /** The corner has a cross. */
  closable?: boolean;
  /** What has happened; read out before the title. */
  heading: ReactNode;
  /** Between heading and title. */
  picture: ReactNode;
  title: string;
  text?: string;
  /** Between the text and the button. */
  more?: ReactNode;
  button: string;
  /** Each an `animation`. */
  motion: { card: string; words: string; button: string };
  feedback: keyof typeof FeedbackPresets;
  /** Milliseconds after the opening. */
  feedbackAt?: number;
  /** Lies over the card and takes no presses. */
  burst?: ReactNode;
};

/**
 * The window of every reward. Not the kit's dialog: it comes by itself, so that a press beside it, meant for the screen
 * beneath, must not close it unread.
 */
export function RewardFrame({
  visible,
  onClose,
  accent,
  glow,
  motion,
  feedback,
  feedbackAt = 0,
  ...content
}: RewardFrameProps) {
  const id = useId();
  const mainButton = useRef<HTMLButtonElement>(null);
  useOverlay({ open: visible, onClose });
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(FeedbackPresets[feedback], feedbackAt);
    return () => clearTimeout(timer);
  }, [visible, feedback, feedbackAt]);
  // At once, without moving out: the next one in the queue starts from the beginning.
  if (!visible) return null;
  return (
    <Dialog.Root open onOpenChange={(open) => !open && onClose()} disablePointerDismissal>
      <Dialog.Portal>
        <Dialog.Backdrop className={`${WHOLE_WINDOW} ${content.backdrop}`} style={{ zIndex: LAYERS.sheet }} />
        <Dialog.Viewport
          className={`${WHOLE_WINDOW} grid place-items-center-safe overflow-y-auto py-6 footless:py-2`}
          style={{ zIndex: LAYERS.sheet, '--reward': accent, '--glow': glow } as CSSProperties}
        >
          <Dialog.Popup
            initialFocus={mainButton}
            aria-labelledby={`${id}-heading ${id}-title`}
            className={`relative overflow-hidden rounded-[28px] px-6 pt-8 pb-6 footless:py-4 text-center text-ink shadow-[0_24px_60px_-18px_var(--glow)] outline-none ${content.card}`}
            style={{ animation: motion.card }}
          >
            <WindowMark name="foot-covered" />
            <i aria-hidden className="absolute inset-x-0 top-0 h-(--stripe,3px) bg-(--reward)" />
            {content.closable && (
              <Dialog.Close render={<CloseButton className="absolute! top-4 right-4 z-1 size-8" />} />
            )}
            <div id={`${id}-heading`} className={content.closable ? 'max-[352px]:pt-7' : ''}>
              {content.heading}
            </div>
            {content.picture}
            <div style={{ animation: motion.words }}>
              <Dialog.Title
                id={`${id}-title`}
                className="mt-4 footless:mt-2 text-balance font-extrabold text-h2"
              >
                {content.title}
              </Dialog.Title>
              {content.text && (
                <Dialog.Description className="mt-1.5 text-balance text-body text-ink-sub">
                  {content.text}
                </Dialog.Description>
              )}
            </div>
            {content.more}
            <Pressable
              ref={mainButton}
              onClick={onClose}
              className="mt-7 footless:mt-4 min-h-14 w-full rounded-2xl bg-(--reward) font-bold text-body shadow-[0_10px_24px_-8px_var(--glow)] outline-(--reward) active:opacity-85"
              style={{ animation: motion.button, color: readableOn(accent) }}
            >
              {content.button}
            </Pressable>
          </Dialog.Popup>
          {content.burst}
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
