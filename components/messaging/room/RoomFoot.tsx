/*
 * Joins the composer for text and voice to the chat's drafts, the share menu, the upload progress
 * and the bar with the quoted message. One composer is built and then set into one of two frames:
 * a bar with a popover menu for the inbox look, or a floating foot with the menu unfolded above
 * the field. The drafts are asked for by chat id, while the quote, the uploads and the menu's open
 * state belong to the parent and come in as props.
 */
import { Paperclip, X } from 'lucide-react';
import { type ReactNode, type Ref, useRef } from 'react';
import { ReplyBar } from '@/components/conversation/composer/ReplyBar';
import { VoiceComposer } from '@/components/conversation/composer/VoiceComposer';
import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { useChatClips, useChatText } from '@/components/messaging/chatDrafts';
import { IconButton } from '@/components/ui/IconButton';
import { onDemand } from '@/components/ui/onDemand';
import { Popover } from '@/components/ui/overlays/Popover';
import { tx } from '@/i18n/tx';
import type { ChatRoom } from '@/services/messaging/ChatRoom';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import type { UploadingItem } from './attachment/UploadProgressBubble';
import { INBOX_COLUMN } from './RoomRow';
import type { RoomRules } from './roomRules';

/**
 * The dynamic import keeps the card out of the first load, and its named export is handed on as
 * `default`.
 */
const UploadProgressCard = onDemand(async () => ({
  default: (await import('./attachment/UploadProgressCard')).UploadProgressCard,
}));

const KEYBOARD_GAP = 10; // pixels

type RoomFootProps = {
  ref?: Ref<HTMLTextAreaElement>;
  room: ChatRoom;
  rules: RoomRules;
  send: (content: MessageContent) => void;
  sendClip: (clip: VoiceClip) => Promise<boolean>;
  uploads: readonly UploadingItem[];
  /** What the next message answers. */
  reply: { author: string; text: string } | null;
  onCancelReply: () => void;
  /** What can be sent besides words. */
  menu: ReactNode;
  isMenuOpen: boolean;
  onToggleMenu: () => void;
};

/** Where a message is made. The text stays in here, so that a letter draws nothing else. */
export function RoomFoot({ room, rules, send, uploads, reply, menu, isMenuOpen, ...props }: RoomFootProps) {
  const { showAlert } = useAlert();
  const { draft, change } = useChatText(room.thread.chatId);
  const { text } = draft;
  const spoken = useChatClips(room.thread.chatId);
  const keyboard = useKeyboardHeight();
  // The popover of the bar is placed against this button, so the button needs the ref in that
  // look.
  const clip = useRef<HTMLButtonElement>(null);
  const isBar = rules.look === 'inbox';
  const { progress } = rules.files;
  // What the reader types goes to the draft and to `room.type` alike. Clearing the field after
  // sending goes round this function, so the room is not told of typing then.
  const write = (now: string) => {
    change({ text: now });
    room.type(now);
  };
  // Spaces at the ends stay in the draft while it is written and go only here: "  hi " is sent as
  // "hi".
  const sendText = () => {
    send({ text: text.trim() });
    change({ text: '' });
  };
  const menuButton = (
    <IconButton
      ref={clip}
      icon={isMenuOpen ? X : Paperclip}
      label={tx(isMenuOpen ? 'Paylaşım menüsünü kapat' : 'Paylaş')}
      aria-expanded={isMenuOpen}
      round
      className={!isBar ? 'm-px' : isMenuOpen ? 'bg-blue-600! text-white!' : ''}
      onClick={props.onToggleMenu}
    />
  );
  // `progress` decides where uploads show. With 'button' the composer counts as sending while
  // there is at least one, with 'bar' each gets a card above the field, and 'bubble' leaves them
  // to RoomThread.
  const composer = (
    <VoiceComposer
      ref={props.ref}
      look={isBar ? 'bar' : 'floating'}
      label={tx('Mesaj')}
      placeholder={tx(rules.field)}
      maxLength={rules.longest}
      text={text}
      onText={write}
      onSend={sendText}
      isSending={progress === 'button' && uploads.length > 0}
      above={
        <>
          {!isBar && isMenuOpen && (
            <section
              aria-label={tx('PAYLAŞ')}
              className="mb-3 rounded-3xl bg-card p-4 shadow-panel transition-[opacity,translate] duration-150 ease-settle starting:translate-y-2 starting:opacity-0"
            >
              {menu}
            </section>
          )}
          {progress === 'bar' && uploads.map((item) => <UploadProgressCard key={item.id} item={item} />)}
          {reply && <ReplyBar {...reply} onCancel={props.onCancelReply} />}
        </>
      }
      before={isBar && menuButton}
      trail={!isBar && menuButton}
      voice={
        rules.recordsVoice
          ? {
              clips: spoken.draft.clips,
              // `next` gets the clips that `change` hands over, not those of this render, so
              // changes in quick succession build on each other.
              onClips: (next) => spoken.change((now) => ({ clips: next(now.clips) })),
              onSend: props.sendClip,
              onRefused: () =>
                void showAlert({
                  type: 'error',
                  title: tx('Mikrofon İzni'),
                  message: tx('Ses kaydı için mikrofon izni gerekli.'),
                }),
            }
          : undefined
      }
    />
  );
  // A keyboard height of 300 gives 310 pixels of padding. At 0 the inline style is undefined, so
  // the class applies with its 12 pixels or the safe area, whichever is larger.
  if (!isBar)
    return (
      <footer
        className="relative z-10 mx-auto w-full shrink-0 px-3 pt-2 pb-[max(12px,env(safe-area-inset-bottom))]"
        style={{ paddingBottom: keyboard ? keyboard + KEYBOARD_GAP : undefined }}
      >
        {composer}
      </footer>
    );
  return (
    // On tablets the tab bar floats over its lower end.
    <footer className="relative z-10 shrink-0 border-line border-t bg-surface">
      <div className={`${INBOX_COLUMN} px-4 pt-3 pb-(--above-bar,12px)`}>{composer}</div>
      <Popover
        open={isMenuOpen}
        onClose={props.onToggleMenu}
        anchor={clip}
        side="top"
        align="start"
        label={tx('PAYLAŞ')}
      >
        <div className="w-70">{menu}</div>
      </Popover>
    </footer>
  );
}
