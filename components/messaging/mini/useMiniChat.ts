import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReceivedMessage } from '@/services/messaging/chatMessage';
import type { ChatPerson } from '@/services/messaging/directChat';
import type { MiniChat, MiniChatMe } from '@/services/messaging/MiniChat';
import { untilLoaded } from '@/utils/keepTrying';

type Shown = { messages?: readonly ReceivedMessage[]; isOtherTyping?: boolean };

/** The chat with somebody, from the first drawing to the last. Its messages are undefined until they have come. */
export function useMiniChat(me: MiniChatMe, other: ChatPerson) {
  const chat = useRef<MiniChat>(undefined);
  const [shown, setShown] = useState<Shown>({});
  const open = useEffectEvent(({ MiniChat }: typeof import('@/services/messaging/MiniChat')) => {
    chat.current = new MiniChat(me, other, (change) => setShown((now) => ({ ...now, ...change })));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other people make another chat
  useEffect(() => {
    let isOver = false;
    untilLoaded(() => import('@/services/messaging/MiniChat')).then((code) => {
      if (!isOver) open(code);
    });
    return () => {
      isOver = true;
      chat.current?.close();
      chat.current = undefined;
      setShown({});
    };
  }, [me.uid, other.uid]);
  return { ...shown, chat };
}
