import { Images } from 'lucide-react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { watchForQrCode } from '@/services/camera/watchForQrCode';
import { CameraView, type CameraViewProps } from './CameraView';

type QrCameraProps = CameraViewProps & {
  onFound: (text: string) => void;
  onGalleryUpload?: () => void;
};

export function QrCamera({ onFound, onGalleryUpload, ...view }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const found = useEffectEvent(onFound);
  useEffect(() => watchForQrCode(video.current!, (text) => found(text)), []);
  return (
    <CameraView {...view} video={video} frame="aspect-square w-[min(280px,60dvh)]">
      <p className="text-pretty font-semibold">QR kodu çerçeve içine yerleştirin</p>
      {onGalleryUpload && (
        <div>
          <Button tone="plain" icon={Images} onClick={onGalleryUpload}>
            Galeriden Yükle
          </Button>
          <p className="mt-2.5 text-caption text-ink-sub">Fotoğraf veya PDF, ekibimiz inceleyip onaylar</p>
        </div>
      )}
    </CameraView>
  );
}
