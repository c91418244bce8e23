/*
 * Shows a received location on a map that fills the window, with a button for directions to it.
 * The same `coords` place the map and its pin and build the address that the button opens outside
 * the viewer.
 */
import { Navigation } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { Coords } from '@/services/messaging/chatMessage';
import { directionsTo } from '@/services/messaging/placePages';
import { openExternal } from '@/services/openExternal';
import { MapPin } from './MapPin';
import { MapView } from './MapView';
import { WholeWindow } from './WholeWindow';

/**
 * Pass the same `coords` object from render to render: `MapView` compares it by identity, and a
 * new one moves the map back to the point.
 */
export type LocationViewerProps = OverlayProps & { coords: Coords };

/** Where the other side is. */
export default function LocationViewer({ coords, ...overlay }: LocationViewerProps) {
  // The pin goes in as a prop, so it stays on its place while the reader moves the map.
  return (
    <WholeWindow {...overlay} label={tx('Konum')} className="bg-surface text-ink">
      <MapView center={coords} pin={<MapPin />} />
      <CloseButton
        onClick={overlay.onClose}
        className="absolute! top-[max(20px,env(safe-area-inset-top))] right-5 size-11 bg-card shadow-float"
      />
      <div className="absolute inset-x-5 bottom-[max(20px,env(safe-area-inset-bottom))] mx-auto max-w-120">
        <Button
          size="lg"
          icon={Navigation}
          className="w-full"
          onClick={() => openExternal(directionsTo(coords))}
        >
          {tx('Yol Tarifi Oluştur')}
        </Button>
      </div>
    </WholeWindow>
  );
}
