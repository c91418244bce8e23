/*
 * Turns a message's attachment into an address and opens it: a photo as an overlay through `show`,
 * a document through openPaper. Both ask ekBaglantisi first and check that the screen is still
 * shown afterwards, because the reader may have left meanwhile. A photo without an address is
 * passed over silently, whereas a document's failure is told.
 */
import { useMemo } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { openPaper } from '@/components/core/openPaper';
import { tx, txk } from '@/i18n/tx';
import { useIsShown } from '@/router';
import { FunctionCallError } from '@/services/backend/callFunction';
import { tellInBox } from '@/services/messageBox';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import { ekBaglantisi } from '@/services/messaging/ekler';
import type { Overlay } from './overlays/RoomOverlays';

const GONE = txk('Bu dosya artık sunucuda yok (sohbet ekleri 90 gün saklanır) ya da açılamadı.');
const GONE_OR_CLOSED = txk(
  'Bu dosya artık sunucuda yok (sohbet ekleri 90 gün saklanır) ya da görüntüleme yetkiniz yok.',
);
const UNREACHED = txk('Belgeye erişilemedi. Lütfen tekrar deneyin.');
/**
 * Null and other schemes, such as 'blob:', are refused; as a type guard it also lets the address
 * be used as a string afterwards.
 */
const isWebPage = (link: string | null): link is string => /^https?:/i.test(link ?? '');

/** Opens photos within the room and documents beside it. `tellsWhy`: a failure is told with its reason. */
export function useOpenAttachment(room: ChatRoom, tellsWhy: boolean, show: (overlay: Overlay) => void) {
  const { showAlert } = useAlert();
  const isShown = useIsShown();
  // The handlers stay the same objects between renders as long as these dependencies do; a `show`
  // made anew on each render would rebuild them each time.
  return useMemo(() => {
    const chat = { chatType: room.thread.kind, chatId: room.thread.chatId };
    // `reason` arrives untranslated, so it can be compared with UNREACHED. Without tellsWhy the
    // title is dropped and every other reason becomes GONE_OR_CLOSED.
    const fail = (reason: string, title = tx('Belge Açılamadı')) => {
      if (!isShown()) return;
      if (tellsWhy) void showAlert({ type: 'error', title, message: tx(reason) });
      else tellInBox(tx(reason === UNREACHED ? UNREACHED : GONE_OR_CLOSED));
    };

    return {
      async openPhoto(message: ShownMessage) {
        const address = await ekBaglantisi(chat, message).catch(() => null);
        if (address && isShown()) show({ kind: 'photo', address });
      },
      async openPaper(message: ShownMessage) {
        const isOfProfile = Boolean(message.documentData?.docOwnerUid && message.documentData.docId);
        let address: string | null = null;
        try {
          address = await ekBaglantisi(chat, message);
        } catch (error) {
          // Tested before the general case: a refused permission is final, while UNREACHED invites
          // another try.
          if (error instanceof FunctionCallError && error.code === 'functions/permission-denied')
            return fail(txk('Bu belgeyi görüntüleme yetkiniz yok.'), tx('Yetki Yok'));
          return fail(UNREACHED);
        }
        if (!isWebPage(address)) return fail(isOfProfile ? txk('Belge bulunamadı.') : GONE);
        // This name means the imported function; a method of an object literal does not bring its
        // own name into scope.
        if (isShown()) openPaper(address);
      },
    };
  }, [room, tellsWhy, show, showAlert, isShown]);
}
