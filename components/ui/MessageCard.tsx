/*
 * Fills a small dialog with a round cross, a tinted badge, the caller's title and text, and a row
 * of buttons. One tone picks all its colours from `TONES`: the card takes the badge,
 * `MessageButton` the fill, and `messageBorder` hands the border to whoever draws the frame. The
 * card holds no state and closes nothing itself; it only reports the press on the cross.
 */
import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';
import { Pressable, type PressableProps } from './Pressable';
import type { Icon } from './theme/tones';

export type MessageTone = keyof typeof TONES;

/**
 * Class names are written out in full because Tailwind finds only whole names in the source; one
 * put together from a tone would get no styles.
 */
const TONES = {
  green: {
    border: 'border-green-500/50',
    badge: 'bg-green-500/12 text-green-500',
    button: 'bg-green-700 hover:bg-green-800',
  },
  red: {
    border: 'border-red-500/50',
    badge: 'bg-red-500/12 text-red-500',
    button: 'bg-red-600 hover:bg-red-700',
  },
  orange: {
    border: 'border-orange-500/50',
    badge: 'bg-orange-500/12 text-orange-500',
    button: 'bg-orange-700 hover:bg-orange-800',
  },
  blue: {
    border: 'border-blue-500/50',
    badge: 'bg-blue-500/12 text-blue-500',
    button: 'bg-blue-600 hover:bg-blue-700',
  },
  amber: {
    border: 'border-amber-500/50',
    badge: 'bg-amber-500/12 text-amber-500',
    button: 'bg-amber-700 hover:bg-amber-800',
  },
};

/**
 * The card draws no frame of its own, so its caller asks here for the border that goes with the
 * badge.
 */
export const messageBorder = (tone: MessageTone) => TONES[tone].border;

type MessageProps = {
  icon: Icon;
  tone: MessageTone;
  title: ReactNode;
  message: ReactNode;
  /**
   * Called by the cross alone; the buttons bring their own `onClick`.
   */
  onClose: () => void;
  /** One or two `MessageButton`s; the main one stands last. */
  buttons: ReactNode;
  children?: ReactNode;
};

/** The inside of the small dialogs that tell or ask one thing: badge, title, text, buttons. */
export function MessageCard({ icon: Glyph, tone, title, message, onClose, buttons, children }: MessageProps) {
  // A fragment, so these parts become direct children of the caller's box. The cross is placed
  // absolutely and needs a positioned ancestor there.
  return (
    <>
      <Pressable
        aria-label={tx('Kapat')}
        onClick={onClose}
        className="press absolute top-4 right-4 grid size-8 place-items-center rounded-full bg-surface-hover text-slate-400 after:absolute after:-inset-2 hover:text-ink"
      >
        <X aria-hidden className="size-[18px]" />
      </Pressable>
      {/* In low windows text and buttons have the room. */}
      <span
        className={`mx-auto mt-2 grid size-[84px] place-items-center rounded-full footless:hidden ${TONES[tone].badge}`}
      >
        <Glyph aria-hidden className="size-12" />
      </span>
      {title}
      {message}
      {children}
      <div className="mt-6 footless:mt-3 grid auto-cols-fr grid-flow-col gap-3 cramped:grid-flow-row">
        {buttons}
      </div>
    </>
  );
}

/**
 * The card sets `title` and `message` without styling, so callers put these classes on their own
 * elements. In `footless` windows the badge is hidden and the title moves up beside the cross; the
 * side padding keeps them apart.
 */
export const MESSAGE_TITLE = 'mt-5 text-h3 text-balance footless:mt-0 footless:px-8 footless:text-h4';
export const MESSAGE_TEXT =
  'mt-2 text-[15px]/[22px] whitespace-pre-line text-balance text-ink-sub wrap-break-word footless:mt-1 footless:text-sm';

/**
 * `tone` is taken out before the rest goes to `Pressable`. The rest is spread after `className`,
 * so a `className` from the caller replaces the whole look instead of adding to it.
 */
type MessageButtonProps = PressableProps & { tone?: MessageTone };

/** Filled in its tone; without one it is the outlined second choice. */
export const MessageButton = ({ tone, ...rest }: MessageButtonProps) => (
  <Pressable
    className={`press min-h-[52px] footless:min-h-11 text-balance rounded-2xl px-2 py-2 text-sm/[18px] disabled:opacity-50 aria-busy:opacity-70 ${tone ? `font-bold text-white ${TONES[tone].button}` : 'border border-line-strong font-semibold text-ink hover:bg-surface-hover'}`}
    {...rest}
  />
);
