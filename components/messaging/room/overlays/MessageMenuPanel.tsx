/*
 * Offers what can be done with one message, as a row of emojis above a list of entries. It keeps
 * no state and carries nothing out itself: each button closes the menu and then calls the handler
 * from the props. Copying and deleting for everybody appear only when their handlers are given, so
 * the caller decides what a message allows.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Copy, Reply, Trash2 } from 'lucide-react';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';

/**
 * Shown in this order. Each string is at once the React key, the button's text and the value
 * passed to `onReact`, so none may occur twice.
 */
const REACTION_EMOJIS = ['❤️', '👍', '😂', '😮', '😢', '🔥'];

export type MessageMenuProps = OverlayProps & {
  /** Emojis that the reader has given. */
  given: readonly string[];
  /**
   * Called for an emoji in `given` as well; the menu marks it as pressed but leaves it to the
   * handler what a second press means.
   */
  onReact: (emoji: string) => void;
  onReply: () => void;
  /** Of texts. */
  onCopy?: () => void;
  /**
   * Required, unlike `onDelete`: removing a message for oneself is offered for each message.
   */
  onHide: () => void;
  /** Of one's own messages. */
  onDelete?: () => void;
};

/** What a held message offers. Every choice closes it first. */
export default function MessageMenuPanel({
  given,
  onReact,
  onReply,
  onCopy,
  onHide,
  onDelete,
  ...overlay
}: MessageMenuProps) {
  // Builds a click handler and runs nothing by itself, which is why it can be called during
  // render. As closing comes first, the menu is told to close even if `act` then throws.
  const closing = (act: () => void) => () => {
    overlay.onClose();
    act();
  };
  // The title is hidden from view but gives the dialog its name for screen readers. The frame's
  // own ground and shadow are removed, so the two cards seem to float apart.
  return (
    <DialogFrame {...overlay} className="max-w-80 space-y-2.5 bg-transparent! shadow-none!">
      <Dialog.Title className="sr-only">{tx('Mesaj menüsü')}</Dialog.Title>
      <div className="flex justify-between rounded-full bg-card p-1.5 shadow-panel">
        {REACTION_EMOJIS.map((emoji) => (
          <Pressable
            key={emoji}
            aria-pressed={given.includes(emoji)}
            onClick={closing(() => onReact(emoji))}
            className={`press grid size-11 place-items-center rounded-full text-[24px]/none ${given.includes(emoji) ? 'bg-blue-100 ring-2 ring-blue-600 dark:bg-blue-500/25' : 'hover:bg-surface-hover'}`}
          >
            {emoji}
          </Pressable>
        ))}
      </div>
      <div className="rounded-3xl bg-card p-2 shadow-panel">
        <Entry icon={Reply} onClick={closing(onReply)}>
          {tx('Yanıtla')}
        </Entry>
        {onCopy && (
          <Entry icon={Copy} onClick={closing(onCopy)}>
            {tx('Kopyala')}
          </Entry>
        )}
        <i className="mx-3 my-1.5 block h-px bg-line" />
        <Entry icon={Trash2} look="font-medium text-red-600 dark:text-red-400" onClick={closing(onHide)}>
          {tx('Benden Sil')}
        </Entry>
        {onDelete && (
          <Entry icon={Trash2} look="font-bold text-red-800 dark:text-red-400" onClick={closing(onDelete)}>
            {tx('Herkesten Sil')}
          </Entry>
        )}
      </div>
    </DialogFrame>
  );
}

/**
 * `children` is a plain string and the icon is hidden from screen readers, so that text is the
 * button's whole name.
 */
type EntryProps = { icon: Icon; look?: string; onClick: () => void; children: string };

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for an HTML element.
 * `look` replaces the default weight and colour together, so a caller that sets one has to give
 * both.
 */
const Entry = ({ icon: Glyph, look = 'font-medium text-ink', onClick, children }: EntryProps) => (
  <Pressable
    onClick={onClick}
    className={`press flex h-12 w-full items-center gap-3 rounded-2xl px-3.5 text-left text-[15px] hover:bg-surface-hover ${look}`}
  >
    <Glyph aria-hidden className="size-5 shrink-0" />
    {children}
  </Pressable>
);
