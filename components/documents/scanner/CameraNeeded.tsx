/*
 * Takes the place of the camera picture while permission is missing or being asked for, and offers
 * three ways on: ask, upload a file or leave. It keeps no state, so what a press leads to is up to
 * the caller.
 */
import { QrCode } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { Notice } from '@/components/ui/Notice';

type CameraNeededProps = {
  /**
   * The question is out and not yet answered; marks the ask button as busy.
   */
  isAsking: boolean;
  /**
   * Shown as a warning above the buttons; left out, there is no notice at all.
   */
  problem?: string;
  onAsk: () => void;
  onGalleryUpload: () => void;
  onCancel: () => void;
};

export const CameraNeeded = ({ isAsking, problem, onAsk, onGalleryUpload, onCancel }: CameraNeededProps) => (
  <div className="mx-auto flex min-h-full w-full max-w-[400px] flex-col items-center justify-center p-6 text-center">
    <IconTile icon={QrCode} size="lg" round />
    <h2 className="mt-6 text-h3">Kamera İzni Gerekli</h2>
    <p className="mt-2 text-pretty text-ink-sub">
      Belge taramak için kamera erişimine ihtiyaç duyulmaktadır.
    </p>
    {problem && (
      <Notice alert tone="warn" className="mt-5 text-left">
        {problem}
      </Notice>
    )}
    <div className="mt-8 flex w-full flex-col gap-3">
      <Button size="lg" busy={isAsking} onClick={onAsk}>
        İzin Ver
      </Button>
      <Button size="lg" tone="plain" onClick={onGalleryUpload}>
        Galeriden Yükle
      </Button>
      <Button size="lg" tone="quiet" onClick={onCancel}>
        İptal
      </Button>
    </div>
  </div>
);
