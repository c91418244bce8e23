import { digitsOf } from '@/utils/text/digitsOf';
import { readPicture, storePicture } from '../services/storePicture';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { readTexts } from '../shared/input';

const readPhoto = (data: unknown) => ({ ...readTexts(data, 'imo'), photo: readPicture(data) });

/** Stores a photo where `fetchShipPhoto` finds it by the ship's IMO number; a ship may have none. */
export const storeShipPhoto = callable(readPhoto, async ({ imo, photo }, caller) => {
  const { companyUid } = await companyOf(caller, 'fleet', 'crew');
  const path = `ships/${digitsOf(imo, 20)}_${Date.now()}.webp`;
  return { photoUrl: await storePicture(path, photo, { companyUid }) };
});
