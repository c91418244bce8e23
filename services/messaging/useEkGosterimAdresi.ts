import { useEffect, useState } from 'react';
import { checkConnection, useConnected } from '@/services/backend/connection';
import type { ChatKind, ChatMessage } from './chatMessage';
import { ekGosterimAdresi, ekYolu } from './ekler';

type Chat = { chatType: ChatKind; chatId: string };
type Shown = { key: string; uri: string | null; yok: boolean };

/** The address at which an attachment can be shown; `yok` says that there is none any more. */
export function useEkGosterimAdresi(
  { chatType, chatId }: Chat,
  message: Pick<ChatMessage, 'documentData' | 'imageUrl'>,
) {
  const { documentData, imageUrl } = message;
  const key = [chatType, chatId, ekYolu(message) ?? documentData?.url ?? imageUrl].join(' ');
  const [shown, setShown] = useState<Shown>();
  const isOnline = useConnected();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key names all that counts of the message
  useEffect(() => {
    let isOver = false;
    void ekGosterimAdresi({ chatType, chatId }, message).then(async (uri) => {
      const yok = uri === null && (await checkConnection()); // without a line nobody knows
      if (!isOver) setShown((last) => (!uri && !yok && last?.key === key ? last : { key, uri, yok }));
    });
    return () => {
      isOver = true;
    };
  }, [key, isOnline]);
  const { uri = null, yok = false } = shown?.key === key ? shown : {};
  return { uri, yok };
}
