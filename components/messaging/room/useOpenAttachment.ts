import { useMemo } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import { FunctionCallError } from '@/services/backend/callFunction';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import { ekBaglantisi } from '@/services/messaging/ekler';
import { openExternal, openExternalLate } from '@/services/openExternal';
import type { Overlay } from './overlays/RoomOverlays';

const isWebPage = (link: string | null): link is string => /^https?:/i.test(link ?? '');

/** Opens photos within the room and documents beside it. */
export function useOpenAttachment(room: ChatRoom, show: (overlay: Overlay) => void) {
  const { showAlert } = useAlert();
  return useMemo(() => {
    const chat = { chatType: room.thread.kind, chatId: room.thread.chatId };
    const fail = (message: string, title = tx('Belge Açılamadı')) =>
      void showAlert({ type: 'error', title, message });

    return {
      async openPhoto(message: ShownMessage) {
        const address = await ekBaglantisi(chat, message).catch(() => null);
        if (address) show({ kind: 'photo', address });
      },
      async openPaper(message: ShownMessage) {
        const ofProfile = Boolean(message.documentData?.docOwnerUid && message.documentData.docId);
        const link = await ekBaglantisi(chat, message).catch((error: unknown) => error);
        if (link instanceof Error) {
          if (!ofProfile) return fail(GONE());
          const isRefused = link instanceof FunctionCallError && link.code === 'functions/permission-denied';
          return isRefused
            ? fail(tx('Bu belgeyi görüntüleme yetkiniz yok.'), tx('Yetki Yok'))
            : fail(tx('Belgeye erişilemedi. Lütfen tekrar deneyin.'));
        }
        const address = link as string | null;
        if (!isWebPage(address)) return fail(ofProfile ? tx('Belge bulunamadı.') : GONE());
        if (!openExternalLate(address))
          showNotice(tx('Tarayıcınız belgeyi kendiliğinden açtırmadı.'), {
            tone: 'blue',
            action: { label: tx('Belgeyi Aç'), onPress: () => openExternal(address) },
          });
      },
    };
  }, [room, show, showAlert]);
}

const GONE = () => tx('Bu dosya artık sunucuda yok (sohbet ekleri 90 gün saklanır) ya da açılamadı.');
