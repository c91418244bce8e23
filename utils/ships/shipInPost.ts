import type { ShipForm } from './shipRecord';
import { findStandardShipType } from './vesselTypes';

type FleetShip = Partial<ShipForm> & { id: string };

/** What a job post takes over from its ship. Of a ship without a type the post keeps its own, which anybody can correct. */
export function shipInPost(ship: FleetShip, year = new Date().getFullYear()) {
  const built = Number.parseInt(ship.buildYear ?? '', 10);
  const vesselType = findStandardShipType(ship.type);
  return {
    vesselName: ship.name ?? '',
    vesselId: ship.id,
    vesselPhotoUrl: ship.photoUrl ?? '',
    mainEngine: ship.engineType ?? '',
    vesselDwt: ship.dwt ?? '',
    vesselFlag: ship.nationality ?? '',
    vesselAge: built ? String(year - built) : '',
    ...(vesselType && { vesselType }),
  };
}
