import { Gauge, Plus, Ship as ShipIcon } from 'lucide-react';
import { useMemo } from 'react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { StaffDoor } from '@/components/core/StaffDoor';
import { Button } from '@/components/ui/Button';
import { ShipDrawing } from '@/components/ui/drawings/ShipDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { StatTile } from '@/components/ui/figures/StatTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { isKnown } from '@/utils/loading';
import { crewPerShip, occupancyOf } from '@/utils/ships/occupancy';
import { ShipCard } from './ShipCard';
import { ShipCardSkeleton } from './ShipCardSkeleton';
import { useShipActions } from './useShipActions';

type FleetListProps = {
  onAdd: () => void;
  onOpen: (ship: Ship) => void;
  onEdit: (ship: Ship) => void;
};

const GRID = 'grid gap-4 md:grid-cols-2 lg:grid-cols-3 lg:gap-5';

/** All ships of the company with how many are on board. */
export function FleetList({ onAdd, onOpen, onEdit }: FleetListProps) {
  const fleet = useCompanyShips();
  const crew = useCompanyCrew();
  const ships = fleet.items;
  const counts = useMemo(() => crewPerShip(crew.items), [crew.items]);
  const areCountsKnown = isKnown(crew);
  const { refreshingId, deletingId, refreshShipPhoto, deleteShip } = useShipActions();

  return (
    <main className="mx-auto max-w-[1280px] px-5 pt-[max(20px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8 lg:pt-8">
      <div className="grid gap-5 xl:grid-cols-[minmax(0,1fr)_auto] xl:items-center xl:gap-x-10">
        <header className="flex flex-wrap items-center gap-3 max-xl:order-1">
          <div className="min-w-0 flex-1">
            <h1 className="font-extrabold text-h3 lg:text-h1">{tx('Gemi Kartları')}</h1>
            <p className="text-ink-sub text-sm lg:mt-1">{tx('Filo yönetimi ve detaylar')}</p>
          </div>
          <StaffDoor />
          <Button tone="accent" icon={Plus} onClick={onAdd}>
            {tx('Ekle')}
          </Button>
        </header>
        <div className="grid grid-cols-2 gap-2.5 lg:gap-3 xl:grid-cols-[180px_180px]">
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
      </div>
      <div className="mt-5 lg:mt-6">
        <LoadState
          list={fleet}
          skeleton={
            <div className={GRID}>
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
          <div className={GRID}>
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
    </main>
  );
}
