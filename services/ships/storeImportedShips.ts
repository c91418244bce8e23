import { isConnected } from '@/services/backend/connection';
import { type ShipParticulars, shipFromParticulars } from '@/utils/ships/shipParticulars';
import { EMPTY_SHIP_DATA, type ShipFields } from '@/utils/ships/shipRecord';
import { findShipPhotos } from './shipPhoto';
import { addShips } from './shipStore';

/** Gives its id. */
export async function storeImportedShip(companyUid: string, ship: Partial<ShipFields>) {
  if (!isConnected()) throw new Error('network unavailable'); // the write would wait, and the import with it
  const [id = ''] = await addShips(companyUid, [ship]);
  return id;
}

/** One after the other; those before a failed one stay. Their photos follow by themselves. */
export async function storeShipsOfPapers(
  companyUid: string,
  sheets: readonly ShipParticulars[],
  nameInCrewList: string,
) {
  for (const sheet of sheets) {
    const ship = {
      ...EMPTY_SHIP_DATA,
      ...shipFromParticulars(sheet),
      name: sheet.shipName || nameInCrewList,
      type: sheet.vesselType ?? '',
    };
    const id = await storeImportedShip(companyUid, ship);
    if (ship.imo) void findShipPhotos([{ id, imo: ship.imo }]);
  }
}
