/*
 * Draws one ship as a pressable row with its photo, type, IMO number and crew count. It holds no
 * state: the count is worked out by the caller, and onOpen decides what a press does. An icon is
 * handed to Picture as the fallback for the photo.
 */
import { ChevronRight, Ship as ShipIcon, Users } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { Picture } from '@/components/ui/Picture';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { joinFilled } from '@/utils/text/joinFilled';

/**
 * Tested on the translated type, not the stored one. 'Carrier' passes and becomes 'CARRIER' by
 * plain toUpperCase; a word with ö, ş or ı fails and goes through buyukHarf.
 */
const ENGLISH = /^[a-z\s/&-]+$/i;
/** Most types have English names: in Turkish their capitals would get dots, "CARRİER". */
const inCapitals = (type: string) => (ENGLISH.test(type) ? type.toUpperCase() : buyukHarf(type));

type FleetListRowProps = { ship: Ship; crewOnShip: number; onOpen: () => void };

/**
 * The guards before tx and the IMO text keep a missing value from being translated or from reading
 * "IMO undefined".
 */
export const FleetListRow = ({ ship, crewOnShip, onOpen }: FleetListRowProps) => (
  <ListRow
    onClick={onOpen}
    picture={
      <Picture
        src={ship.photoUrl}
        className="size-14 shrink-0 rounded-xl object-cover dark:brightness-80"
        fallback={<IconTile icon={ShipIcon} tone="accent" className="size-14" />}
      />
    }
    title={ship.name}
    subtitle={joinFilled([ship.type && inCapitals(tx(ship.type)), ship.imo && `IMO ${ship.imo}`], ' • ')}
    end={<ChevronRight aria-hidden className="size-4.5 text-ink-muted" />}
  >
    <span className="flex items-center gap-1.5 mr-1.5 font-medium text-[13px]/5 text-ink-sub">
      <Users aria-hidden className="size-3.5" />
      {tx('{crewOnShip} Personel', { crewOnShip })}
    </span>
    <Badge tone="ok">{tx('Aktif')}</Badge>
  </ListRow>
);
