import { Dialog } from '@base-ui/react/dialog';
import { useEffect, useRef } from 'react';
import { LivePicture } from '@/components/core/camera/LivePicture';
import { Button } from '@/components/ui/Button';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { closeCamera } from '@/services/camera/openCamera';
import { takePhoto } from '@/services/camera/takePhoto';

type CameraWindowProps = {
  /** Of the opened camera; the window closes it. */
  stream: MediaStream | undefined;
  onClose: () => void;
  onPhoto: (photo: File) => void;
  /** For anything but a face: neither turned round nor cut, and smaller as a file. */
  quality?: number;
};

/** Shows what the camera sees, cut as the photo will be. */
export function CameraWindow({ stream, onClose, onPhoto, quality }: CameraWindowProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => stream && (() => closeCamera(stream)), [stream]);
  const overlay = { open: stream !== undefined, onClose };
  if (!useOverlay(overlay)) return null;

  const take = async () => {
    try {
      onPhoto(await takePhoto(video.current!, quality));
    } catch {
      // It has not begun to show anything: the window stays.
    }
  };
  return (
    <DialogFrame
      {...overlay}
      insist
      backdrop="bg-black/80"
      className="max-h-full max-w-[420px] overflow-y-auto rounded-3xl p-5"
    >
      <Dialog.Title className="text-center text-h4">Fotoğraf Çek</Dialog.Title>
      <div
        className={`relative mt-4 overflow-hidden rounded-2xl bg-black ${quality ? 'aspect-3/4' : 'aspect-square'}`}
      >
        <LivePicture
          ref={video}
          stream={stream}
          // People know themselves from the mirror.
          className={`size-full ${quality ? 'object-contain' : '-scale-x-100 object-cover'}`}
        />
        {!quality && (
          <i
            aria-hidden
            className="absolute inset-3 rounded-full shadow-[0_0_0_999px_rgba(0,0,0,.45)] ring-2 ring-white/80"
          />
        )}
      </div>
      <div className="mt-5 grid grid-cols-[auto_minmax(0,1fr)] gap-3">
        <Button size="lg" tone="plain" className="px-5" onClick={onClose}>
          Vazgeç
        </Button>
        <Button size="lg" className="px-4" onClick={take}>
          Çek
        </Button>
      </div>
    </DialogFrame>
  );
}
