import { propagateShipPhotoToJobs } from '@/services/ships/propagateShipPhotoToJobs';
import type { Ship } from '@/services/ships/ship';
import { findShipPhotos, storeShipPhoto } from '@/services/ships/shipPhoto';
import { addShips, updateShip } from '@/services/ships/shipStore';
import { changedFields } from '@/utils/changedFields';
import { type ShipParticulars, shipFromParticulars } from '@/utils/ships/shipParticulars';
import { EMPTY_SHIP_FORM } from '@/utils/ships/shipRecord';
import { draftOf, type ShipDraft } from './shipDraft';

/** Stores a new ship, or what has changed in one; `ships` are the company's as they stand now. */
export async function saveShip(companyUid: string, draft: ShipDraft, ships: readonly Ship[]) {
  const { ship, photo } = draft;
  const stored = photo && { photoUrl: await storeShipPhoto(draft.form.imo, photo) };
  const form = { ...draft.form, ...stored };
  if (!ship) return void (await addShips(companyUid, [form]));

  const changes = changedFields(form, draftOf(ship).form);
  await updateShip(companyUid, ship.id, changes);
  const photoUrl = changes.photoUrl ?? ships.find(({ id }) => id === ship.id)?.photoUrl;
  if (photoUrl) await propagateShipPhotoToJobs(companyUid, ship.id, photoUrl);
}

/** Adds a ship for each sheet, all or none, and then looks for their photos. */
export async function addShipsFromParticulars(companyUid: string, sheets: readonly ShipParticulars[]) {
  const ships = sheets.map((sheet) => ({ ...EMPTY_SHIP_FORM, ...shipFromParticulars(sheet) }));
  const ids = await addShips(companyUid, ships);
  void findShipPhotos(ships.map(({ imo }, at) => ({ id: ids[at]!, imo })).filter(({ imo }) => imo));
}
