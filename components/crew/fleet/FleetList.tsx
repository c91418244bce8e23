/*
 * Shows the fleet as two figures and a grid of cards, fed by two separate lists: ships and crew.
 * The ships decide whether the skeleton, the empty state or the grid appears, while crew counts
 * may arrive later and show as unknown until then. Photo refresh and deletion are handled here
 * through useShipActions; adding, opening and editing go up to the parent.
 */
import { Gauge, Plus, Ship as ShipIcon } from 'lucide-react';
import { useMemo } from 'react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { StaffDoor } from '@/components/core/StaffDoor';
import { Button } from '@/components/ui/Button';
import { ShipDrawing } from '@/components/ui/drawings/ShipDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { StatTile } from '@/components/ui/figures/StatTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { isKnown } from '@/utils/loading';
import { crewPerShip, occupancyOf } from '@/utils/ships/occupancy';
import { ShipCard } from './ShipCard';
import { ShipCardSkeleton } from './ShipCardSkeleton';
import { useShipActions } from './useShipActions';

type FleetListProps = {
  /**
   * The parent owns the windows and the page behind these three callbacks, so the list keeps no
   * selection of its own.
   */
  onAdd: () => void;
  onOpen: (ship: Ship) => void;
  onEdit: (ship: Ship) => void;
};

/** All ships of the company with how many are on board. */
export function FleetList({ onAdd, onOpen, onEdit }: FleetListProps) {
  const fleet = useCompanyShips();
  const crew = useCompanyCrew();
  const ships = fleet.items;
  // Counted once for the whole crew and again only when its items change, rather than for each
  // card. The cards look their number up by the ship's name, not by its id.
  const counts = useMemo(() => crewPerShip(crew.items), [crew.items]);
  // Tells "nobody on board" from "not known yet". Once the crew is known, a ship that is absent
  // from the counts gets 0; before that its card gets undefined and shows a dash.
  const areCountsKnown = isKnown(crew);
  // Each id names the ship being worked on. A card compares it with its own id, so only that card
  // shows the activity.
  const { refreshingId, deletingId, refreshShipPhoto, deleteShip } = useShipActions();

  // The total needs the ships alone, but occupancy needs both lists: with either one unknown its
  // tile shows a dash instead of a figure drawn from half the data.
  return (
    <Page
      title={tx('Gemi Kartları')}
      subtitle={tx('Filo yönetimi ve detaylar')}
      actions={
        <>
          <StaffDoor />
          <Button tone="accent" icon={Plus} onClick={onAdd}>
            {tx('Ekle')}
          </Button>
        </>
      }
    >
      <div className="grid grid-cols-2 gap-2.5 md:grid-cols-[200px_200px] lg:gap-3">
        <StatTile
          icon={ShipIcon}
          tone="accent"
          value={isKnown(fleet) ? ships.length : '–'}
          label={tx('Toplam Gemi')}
        />
        <StatTile
          icon={Gauge}
          tone="ok"
          value={
            isKnown(fleet) && areCountsKnown ? tx('%{n}', { n: occupancyOf(counts, ships.length) }) : '–'
          }
          label={tx('Doluluk')}
        />
      </div>
      <div className="mt-5 lg:mt-6">
        <LoadState
          list={fleet}
          skeleton={
            <div className="card-grid">
              <ShipCardSkeleton />
            </div>
          }
          empty={
            <EmptyState
              drawing={<ShipDrawing />}
              title={tx('Henüz gemi eklenmedi')}
              description={tx('İlk geminizi ekleyin ve filonuzu yönetmeye başlayın.')}
            />
          }
        >
          <div className="card-grid">
            {ships.map((ship) => (
              <ShipCard
                key={ship.id}
                ship={ship}
                count={areCountsKnown ? (counts.get(ship.name ?? '') ?? 0) : undefined}
                isFindingPhoto={refreshingId === ship.id}
                isDeleting={deletingId === ship.id}
                onOpen={() => onOpen(ship)}
                onFindPhoto={() => refreshShipPhoto(ship)}
                onEdit={() => onEdit(ship)}
                onDelete={() => deleteShip(ship)}
              />
            ))}
          </div>
        </LoadState>
      </div>
    </Page>
  );
}
