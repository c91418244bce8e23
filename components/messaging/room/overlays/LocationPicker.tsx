/*
 * Lets someone choose a point by moving a map under a fixed pin, then sends it as a location
 * message. `center` flows down to `MapView` as an order to go somewhere, while `choose` receives
 * where the map came to rest and keeps it in `chosen`. The device's own position can steer the map
 * too, at the start or through the chip, but gives way once the map has been moved by hand.
 * `rules` decides the wording and which of these ways are open.
 */
import { MapPin as PinIcon, SendHorizontal } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { Chip } from '@/components/ui/Chip';
import { CloseButton } from '@/components/ui/CloseButton';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { Coords } from '@/services/messaging/chatMessage';
import { readPosition } from '@/services/readPosition';
import type { PlaceRules } from '../roomRules';
import type { Send } from '../useSharing';
import { MapPin } from './MapPin';
import { MapView } from './MapView';
import { WholeWindow } from './WholeWindow';

export type LocationPickerProps = OverlayProps & {
  rules: PlaceRules;
  /** Where it was left the last time. */
  start: Coords;
  /**
   * Told of each point the map rests on, not just of the one that is sent.
   */
  onChoose: (point: Coords) => void;
  begin: () => Send;
};

/**
 * Rejects when `readPosition` does, so each caller deals with failure in its own way.
 */
const readCoords = async (): Promise<Coords> => {
  const { coords } = await readPosition();
  return { lat: coords.latitude, lng: coords.longitude };
};

/** The map moves beneath a fixed pin. */
export default function LocationPicker({ rules, start, onChoose, begin, ...overlay }: LocationPickerProps) {
  const { showAlert } = useAlert();
  const [center, setCenter] = useState(start);
  // A ref, because the pin is fixed and nothing on screen has to change when the map comes to
  // rest.
  const chosen = useRef(start);
  /** Then a position that comes late leads nowhere. */
  const isMovedByHand = useRef(false);
  // Also serves as the map's `onMove`. A hand move sets the flag and later automatic moves don't
  // clear it; only `takeOwn` does.
  const choose = (point: Coords, isByHand = false) => {
    chosen.current = point;
    if (isByHand) isMovedByHand.current = true;
    onChoose(point);
  };
  const goTo = (point: Coords) => {
    if (isMovedByHand.current) return;
    // The new object makes `MapView` place itself again, even if the coordinates equal those of
    // the last order.
    setCenter(point);
    // Records the point at once, without waiting for the map to report it.
    choose(point);
  };
  // Lets the effect below call `goTo` without listing it as a dependency, so a render does not ask
  // for the position again.
  const goToOwn = useEffectEvent(goTo);
  const { own, startsAtOwn, tellsFailure, hasZoomButtons } = rules;
  useEffect(() => {
    if (!startsAtOwn) return;
    // Set on cleanup, so that a position arriving after the picker has closed is dropped.
    let isOver = false;
    // Without a position the map stays where it is.
    readCoords().then(
      (point) => !isOver && goToOwn(point),
      () => {},
    );
    return () => {
      isOver = true;
    };
  }, [startsAtOwn]);

  // Works in two ways. With `own.text` the picker closes at once and the position is sent as soon
  // as it is known; without it the picker stays open and the map goes there.
  async function takeOwn() {
    const send = own.text ? begin() : undefined;
    if (send) overlay.onClose();
    // Pressing the chip outranks earlier dragging. A drag made while the position is still being
    // read sets the flag again, and `goTo` then does nothing.
    isMovedByHand.current = false;
    const coords = await readCoords().catch(() => null);
    if (coords) return send ? send({ text: own.text!, type: 'location', coords }) : goTo(coords);
    // Reached only when no position came; the alert does not depend on the picker still being
    // open.
    if (tellsFailure)
      await showAlert({ type: 'error', title: tx('Konum Hatası'), message: tx('Konum alınamadı.') });
  }
  return (
    <WholeWindow {...overlay} label={tx('Konum Seç')} className="bg-surface text-ink starting:translate-y-8">
      <header className="flex min-h-16 shrink-0 items-center gap-2.5 border-line border-b px-5 pt-[env(safe-area-inset-top)]">
        <h2 className="flex-1 text-h4">{tx('Konum Seç')}</h2>
        <Chip size="sm" icon={PinIcon} onClick={takeOwn}>
          {tx(own.label)}
        </Chip>
        <CloseButton onClick={overlay.onClose} />
      </header>
      <div className="relative min-h-0 flex-1 overflow-hidden">
        <MapView center={center} onMove={choose} hasZoomButtons={hasZoomButtons} />
        <span className="pointer-events-none absolute inset-0">
          <i className="-translate-x-1/2 -translate-y-1/2 absolute top-1/2 left-1/2 h-1.5 w-5 rounded-[50%] bg-slate-900/25" />
          <span className="-translate-x-1/2 absolute bottom-1/2 left-1/2">
            <MapPin />
          </span>
        </span>
        <div className="absolute inset-x-5 bottom-[max(20px,env(safe-area-inset-bottom))] mx-auto max-w-120">
          <Button
            size="lg"
            icon={SendHorizontal}
            className="w-full"
            onClick={() => {
              overlay.onClose();
              // Reads `chosen`, not `center`: after a drag `center` still holds the last place the
              // map was ordered to.
              begin()({ text: rules.send.text, type: 'location', coords: chosen.current });
            }}
          >
            {tx(rules.send.label)}
          </Button>
        </div>
      </div>
    </WholeWindow>
  );
}
