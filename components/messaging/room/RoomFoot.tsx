import { Paperclip, X } from 'lucide-react';
import { type ReactNode, type Ref, useState } from 'react';
import { Composer } from '@/components/conversation/composer/Composer';
import { ReplyBar } from '@/components/conversation/composer/ReplyBar';
import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import { authorOf, lineOf } from './quoteWords';

const KEYBOARD_GAP = 10; // pixels

type RoomFootProps = {
  ref?: Ref<HTMLTextAreaElement>;
  room: ChatRoom;
  send: (content: MessageContent) => void;
  sendClip: (clip: VoiceClip) => void;
  replyTo: ShownMessage | null;
  onCancelReply: () => void;
  /** The open menu of what can be sent besides words. */
  menu: ReactNode;
  onToggleMenu: () => void;
};

/** Where a message is made. It keeps the text to itself, so that a letter draws nothing else. */
export function RoomFoot({ room, send, replyTo, menu, ...props }: RoomFootProps) {
  const { showAlert } = useAlert();
  const [text, setText] = useState('');
  const keyboard = useKeyboardHeight();
  const change = (now: string) => {
    setText(now);
    room.type(now);
  };
  const sendText = () => {
    send({ text: text.trim() });
    setText('');
  };
  return (
    <footer
      className="relative z-10 mx-auto w-full shrink-0 px-3 pt-2 pb-[max(12px,env(safe-area-inset-bottom))]"
      style={{ paddingBottom: keyboard ? keyboard + KEYBOARD_GAP : undefined }}
    >
      <Composer
        ref={props.ref}
        label={tx('Mesaj')}
        placeholder={tx('Mesaj yazın...')}
        text={text}
        onText={change}
        onSend={sendText}
        above={
          <>
            {menu}
            {replyTo && (
              <ReplyBar
                author={authorOf(replyTo, room.me.uid)}
                text={lineOf(replyTo)}
                onCancel={props.onCancelReply}
              />
            )}
          </>
        }
        trail={
          <IconButton
            icon={menu ? X : Paperclip}
            label={tx(menu ? 'Paylaşım menüsünü kapat' : 'Paylaş')}
            aria-expanded={Boolean(menu)}
            round
            className="m-px"
            onClick={props.onToggleMenu}
          />
        }
        voice={{
          onSend: props.sendClip,
          onRefused: () =>
            void showAlert({
              type: 'error',
              title: tx('Mikrofon İzni'),
              message: tx('Ses kaydı için mikrofon izni gerekli.'),
            }),
        }}
      />
    </footer>
  );
}
