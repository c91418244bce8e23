import { Images } from 'lucide-react';
import { Button } from '@/components/ui/Button';

/** The way around the camera. */
export const GalleryButton = ({ onClick }: { onClick: () => void }) => (
  <div>
    <Button tone="plain" icon={Images} onClick={onClick}>
      Galeriden Yükle
    </Button>
    <p className="mt-2.5 text-caption text-ink-sub">Fotoğraf veya PDF, ekibimiz inceleyip onaylar</p>
  </div>
);
