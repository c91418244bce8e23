/*
 * Watches the camera's picture and hands on the text of a QR code, with no shutter to press.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { watchForQrCode } from '@/services/camera/watchForQrCode';
import { CameraView, type CameraViewProps } from './CameraView';
import { GalleryButton } from './GalleryButton';

type QrCameraProps = CameraViewProps & {
  onFound: (text: string) => void;
  onGalleryUpload: () => void;
};

export function QrCamera({ onFound, onGalleryUpload, ...view }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Lets the watch, started once, call the newest `onFound` without starting over.
  const found = useEffectEvent(onFound);
  // What `watchForQrCode` returns is the effect's cleanup, run on unmount.
  useEffect(() => watchForQrCode(video.current!, (text) => found(text)), []);
  return (
    <CameraView {...view} video={video} frame="aspect-square w-[min(280px,60dvh)]">
      <p className="text-pretty font-semibold">QR kodu çerçeve içine yerleştirin</p>
      <GalleryButton onClick={onGalleryUpload} />
    </CameraView>
  );
}
