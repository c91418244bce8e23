/*
 * Shows a picture in a modal dialog over the whole window. The dialog is open for as long as it is
 * mounted and keeps no state of its own, so the parent has to unmount it when onClose is called.
 * It is the default export because MessageAttachments loads it with a dynamic import.
 */
import { Dialog } from '@base-ui/react/dialog';
import { ImageOff, X } from 'lucide-react';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';

/**
 * onClose has to bear being called twice: a press on the close button reports through
 * onOpenChange, and the same click bubbles up to the popup's onClick.
 */
type ImageLightboxProps = { url: string; onClose: () => void };

/** One picture over everything; a press anywhere puts it away. */
export default function ImageLightbox({ url, onClose }: ImageLightboxProps) {
  return (
    <Dialog.Root open onOpenChange={(next) => !next && onClose()}>
      <Dialog.Portal>
        <Dialog.Popup
          aria-label={tx('Görsel')}
          onClick={onClose}
          className={`${WHOLE_WINDOW} grid place-items-center bg-black/96 outline-none transition-opacity duration-240 starting:opacity-0`}
          style={{ zIndex: LAYERS.sheet }}
        >
          <WindowMark name="foot-covered" />
          <Picture
            src={url}
            className="h-[85vh] w-screen object-contain"
            fallback={<ImageOff aria-hidden className="size-12 text-white" />}
          />
          <Dialog.Close
            aria-label={tx('Kapat')}
            className="press absolute top-[34px] right-4.5 grid size-10 place-items-center rounded-full bg-white/14 text-white after:absolute after:-inset-3 hover:bg-white/24"
          >
            <X aria-hidden className="size-5" />
          </Dialog.Close>
        </Dialog.Popup>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
