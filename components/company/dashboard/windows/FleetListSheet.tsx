/*
 * Lists the ships of the fleet and opens the details of one over the list. The chosen ship and
 * whether its details are open are two separate states, set together by a press on a row. The
 * detail sheet sits inside this one, so going to another screen from there has to close both. Rows
 * and details get their crew from the same crewOf, which keeps their counts alike.
 */
import { Ship as ShipIcon } from 'lucide-react';
import { useState } from 'react';
import { CompanyDataState } from '@/components/core/CompanyDataState';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import type { FleetView } from '@/services/staffAssistant/fleetView';
import { CloseFoot } from './CloseFoot';
import { FleetListRow } from './FleetListRow';
import { ShipDetailSheet } from './ShipDetailSheet';
import { useLeaveFor } from './useLeaveFor';

type FleetListSheetProps = OverlayProps & { fleet: FleetView };

/** The ships, and over them the one that is looked at. */
export function FleetListSheet({ fleet: { fleetList, crewList }, ...overlay }: FleetListSheetProps) {
  // Stays set after the details close, so that the detail sheet remains mounted and is told
  // open={false}. It holds the record as it was when pressed, while the crew beside it is worked
  // out at each render.
  const [chosen, setChosen] = useState<Ship>();
  const [isDetailOpen, setDetailOpen] = useState(false);
  const leaveFor = useLeaveFor(overlay.onClose);
  // Undefined when the account may not enter the fleet screen; the foot then falls back to the
  // plain close button.
  const toFleet = leaveFor('/(company)/fleet');
  // Matches by name, as crew entries are compared through vessel and not through a ship id.
  const crewOf = (ship: Ship) => crewList.filter(({ vessel }) => vessel === ship.name);
  return (
    <Sheet
      {...overlay}
      title={tx('Filo Listesi')}
      detail={tx('{fleetListSayisi} Gemi Kayıtlı', { fleetListSayisi: fleetList.length })}
      height="max-h-[80%]"
      footer={
        toFleet ? (
          <Button tone="accent" size="lg" className="w-full md:min-h-12" onClick={toFleet}>
            {tx("Filo Yönetimi'ne Git")}
          </Button>
        ) : (
          <CloseFoot onClose={overlay.onClose} />
        )
      }
    >
      <CompanyDataState>
        {fleetList.length === 0 && (
          <EmptyState
            icon={ShipIcon}
            title={tx('Henüz gemi yok')}
            description={tx('İlk geminizi ekleyin.')}
          />
        )}
        <div className="-mx-3 shrink-0">
          {fleetList.map((ship) => (
            <FleetListRow
              key={ship.id}
              ship={ship}
              crewOnShip={crewOf(ship).length}
              onOpen={() => {
                setChosen(ship);
                setDetailOpen(true);
              }}
            />
          ))}
        </div>
      </CompanyDataState>
      {chosen && (
        <ShipDetailSheet
          open={isDetailOpen}
          onClose={() => setDetailOpen(false)}
          ship={chosen}
          crew={crewOf(chosen)}
          leaveFor={(address) => {
            // Asked before anything is wrapped, so that a refusal reaches the detail sheet as
            // undefined and it can leave out its button.
            const leave = leaveFor(address);
            return (
              leave &&
              (() => {
                // The details close first, then leave() closes the list and moves on. Without this
                // line isDetailOpen would still be true after the list has closed.
                setDetailOpen(false);
                leave();
              })
            );
          }}
        />
      )}
    </Sheet>
  );
}
