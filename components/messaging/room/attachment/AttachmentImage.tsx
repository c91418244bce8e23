/*
 * Shows a photo message as a pressable tile of fixed height, with a short notice in place of the
 * photo when it can't be shown. The hook turns the chat and message into an address, or into `yok`
 * when there is no photo left to fetch. The `<img>` then reports back through its own load and
 * error events, which set `state`; from `yok` and `state` together comes the one text that both
 * the reader and a screen reader get. A press calls `onPress` whatever the outcome.
 */
import { Image } from 'lucide-react';
import { useState } from 'react';
import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { isTooLarge } from '@/components/ui/measured';
import { tx } from '@/i18n/tx';
import type { ShownMessage } from '@/services/messaging/ChatRoom';
import type { ChatKind } from '@/services/messaging/chatMessage';
import { useEkGosterimAdresi } from '@/services/messaging/useEkGosterimAdresi';

type AttachmentImageProps = {
  sohbet: { chatType: ChatKind; chatId: string };
  mesaj: ShownMessage;
  /**
   * An 'inbox' look makes the tile 150px high, any other look 250px.
   */
  look: RoomLook;
  onPress: () => void;
};

/** A photo in its bubble, or why there is none. */
export function AttachmentImage({ sohbet, mesaj, look, onPress }: AttachmentImageProps) {
  const { uri, yok } = useEkGosterimAdresi(sohbet, mesaj);
  // The image is mounted while still 'loading', but transparent, since without it no load event
  // would come to move the state on. 'failed' and 'large' give a text below, which takes the image
  // out again.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed' | 'large'>('loading');
  // `yok` wins over what the image reported. While loading or once loaded this is `false`, so no
  // text is drawn and `aria-description` is left off.
  const problem = yok
    ? tx('Fotoğraf artık sunucuda yok (sohbet ekleri 90 gün saklanır)')
    : state === 'failed'
      ? tx('Görüntü yüklenemedi')
      : state === 'large' && tx('Fotoğraf gösterilemeyecek kadar büyük');
  return (
    <button
      type="button"
      aria-label={tx('Fotoğraf')}
      aria-description={problem || undefined}
      onClick={onPress}
      className={`relative grid w-[200px] max-w-full place-items-center overflow-hidden rounded-[14px] bg-slate-800 text-slate-300 ${look === 'inbox' ? 'h-[150px]' : 'h-[250px]'}`}
    >
      {(problem || state === 'loading') && (
        <span className="grid justify-items-center gap-2 px-4 text-center text-[12.5px]/4.5">
          <Image aria-hidden className="size-7" strokeWidth={1.5} />
          {problem}
        </span>
      )}
      {uri && !problem && (
        <img
          src={uri}
          alt=""
          decoding="async"
          draggable={false}
          onLoad={({ currentTarget }) => setState(isTooLarge(currentTarget) ? 'large' : 'loaded')}
          onError={() => setState('failed')}
          className={`absolute inset-0 size-full object-cover transition-opacity duration-150 ${state === 'loaded' ? '' : 'opacity-0'}`}
        />
      )}
      <span className="absolute right-2 bottom-2 flex h-6 items-center gap-1 rounded-full bg-slate-950/70 px-2 font-semibold text-[11px] text-white">
        <Image aria-hidden className="size-3" />
        {tx('Fotoğraf')}
      </span>
    </button>
  );
}
