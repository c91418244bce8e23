/*
 * Covers the whole window with the scanner and leads from the camera to a confirmed result. The
 * `scan` state in `Scanner` decides what is seen: the camera while it is empty, a waiting screen
 * while a passport is read, and the result card after that. A QR code skips the waiting screen, as
 * its text is parsed at once. Nothing leaves through `onSuccess` until the holder confirms, and
 * scanning again empties the state and returns to the camera.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Sparkles } from 'lucide-react';
import { useState } from 'react';
import { useCamera } from '@/components/core/camera/useCamera';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { Spinner } from '@/components/ui/Spinner';
import { takePhoto } from '@/services/camera/takePhoto';
import { dataAddressOf } from '@/services/dataAddressOf';
import { readPassport, type Scan } from '@/services/documents/readPassport';
import { readQrText } from '@/utils/documents/readQrText';
import type { ScanResult } from '@/utils/documents/scanResult';
import { CameraNeeded } from './CameraNeeded';
import { PassportCamera } from './PassportCamera';
import { QrCamera } from './QrCamera';
import { ScanCard } from './ScanCard';

/** Small print needs more; a larger picture takes the page longer to hand over, ten times a second. */
const WIDTHS = { qr: 1280, photo: 1920 };
const PHOTO_QUALITY = 0.85;

export type ScannerProps = OverlayProps & {
  /** "qr" reads the code of a criminal record, "photo" a passport. */
  mode: ScanResult['mode'];
  docTypeTitle: string;
  /** What was read and confirmed; after a reading that failed it holds nothing but the mode. */
  onSuccess: (result: ScanResult) => void;
  /** A file is uploaded instead. */
  onGalleryUpload: () => void;
};

/** Always dark: the room around a camera's picture. */
export default function ScannerWindow({ open, onClose, ...scanner }: ScannerProps) {
  // `open` belongs to the caller: a wish to close is passed on through `onClose`, and a press
  // outside does not count as one.
  return (
    <Dialog.Root open={open} onOpenChange={(next) => !next && onClose()} disablePointerDismissal>
      <Dialog.Portal>
        <Dialog.Popup
          aria-label={scanner.docTypeTitle}
          className={`${WHOLE_WINDOW} dark overflow-y-auto bg-black text-white outline-none transition-[translate] duration-320 ease-settle starting:translate-y-full data-ending-style:translate-y-full data-ending-style:duration-240`}
          style={{ zIndex: LAYERS.sheet }}
        >
          <WindowMark name="foot-covered" />
          <Scanner open={open} onClose={onClose} {...scanner} />
        </Dialog.Popup>
      </Dialog.Portal>
    </Dialog.Root>
  );
}

/** Goes with the window, and with it all that was read. */
function Scanner({ open, onClose, mode, docTypeTitle, onSuccess, onGalleryUpload }: ScannerProps) {
  // Undefined while looking, "reading" while a photo is analysed, otherwise the finished scan.
  const [scan, setScan] = useState<Scan | 'reading'>();
  // The camera is needed only while the window is open and there is no scan. Any value in `scan`,
  // "reading" included, ends that need, and emptying it brings the need back.
  const camera = useCamera(open && !scan, { side: 'environment', width: WIDTHS[mode] });

  if (scan === 'reading') return <Reading />;
  if (scan)
    return (
      <ScanCard
        scan={scan}
        onConfirm={() => onSuccess(scan.result)}
        onAgain={() => setScan(undefined)}
        onCancel={onClose}
      />
    );
  // Draws nothing until the permission is known; otherwise the request would flash up for people
  // who have already given it.
  if (camera.permission === 'unknown') return null;
  // Includes "asked", so the request stays on screen with its button busy until there is an
  // answer.
  if (camera.permission !== 'given')
    return (
      <CameraNeeded
        isAsking={camera.permission === 'asked'}
        problem={camera.problem}
        onAsk={camera.ask}
        onGalleryUpload={onGalleryUpload}
        onCancel={onClose}
      />
    );
  const view = { stream: camera.stream, title: docTypeTitle, onCancel: onClose, onGalleryUpload };
  if (mode === 'qr') return <QrCamera {...view} onFound={(text) => setScan({ result: readQrText(text) })} />;
  const read = async (video: HTMLVideoElement) => {
    // Must start before `setScan`, which ends the need for the camera and takes the video off the
    // screen. It is not awaited, so the waiting screen appears at once.
    const photo = takePhoto(video, PHOTO_QUALITY).then(dataAddressOf); // before its camera goes
    setScan('reading');
    // Gets the promise of the photo, not the photo. A failed reading arrives as a scan with an
    // error, which the card shows in place of the rows.
    setScan(await readPassport(photo));
  };
  return <PassportCamera {...view} onShoot={read} />;
}

const Reading = () => (
  <div
    role="status"
    className="grid min-h-full place-content-center justify-items-center gap-2 p-6 text-center"
  >
    <Spinner className="mb-4 size-10 text-blue-400" />
    <p className="font-bold text-h4">MRZ Analiz Ediliyor...</p>
    <p className="flex items-center gap-2 text-ink-sub text-sm">
      <Sparkles aria-hidden className="size-4 text-blue-400" />
      Pasaport bilgileri okunuyor
    </p>
  </div>
);
