import { useEffect, useState } from 'react';
import { keepTrying } from '@/utils/keepTrying';
import type { ChatKind, ChatMessage } from './chatMessage';
import { ekGosterimAdresi, ekYolu } from './ekler';

type Chat = { chatType: ChatKind; chatId: string };
type Shown = { key: string; uri: string | null; yok: boolean };

/** The address at which an attachment can be shown; `yok`: the backend has said that there is none any more. */
export function useEkGosterimAdresi(
  { chatType, chatId }: Chat,
  message: Pick<ChatMessage, 'documentData' | 'imageUrl'>,
) {
  const { documentData, imageUrl } = message;
  const key = [chatType, chatId, ekYolu(message) ?? documentData?.url ?? imageUrl].join(' ');
  const [shown, setShown] = useState<Shown>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key names all that counts of the message
  useEffect(() => {
    let isOver = false;
    let stop = () => {};
    const ask = async () => {
      const uri = await ekGosterimAdresi({ chatType, chatId }, message);
      if (!isOver) setShown({ key, uri, yok: uri === null });
    };
    ask().catch(() => {
      if (!isOver) stop = keepTrying(ask);
    });
    return () => {
      isOver = true;
      stop();
    };
  }, [key]);
  const { uri = null, yok = false } = shown?.key === key ? shown : {};
  return { uri, yok };
}
