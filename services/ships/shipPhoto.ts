import { callFunction } from '@/services/backend/callFunction';
import { requireConnection } from '@/services/backend/requireConnection';
import { storePicture } from '@/services/backend/storePicture';
import { quietly } from '@/utils/quietly';
import { digitsOf } from '@/utils/text/digitsOf';
import { setShipPhoto } from './shipStore';

/** `photoUrl` when there is one, else perhaps why not. */
type PhotoAnswer = { photoUrl?: string; success?: false; error?: string };

/** Asks for a known photo of the ship with this IMO number. */
export async function fetchShipPhoto(imo: string, shipName?: string) {
  await requireConnection();
  return callFunction<PhotoAnswer>('fetchShipPhoto', { imo, shipName });
}

/** Looks for photos of new ships, one after the other; those without one stay as they are. */
export async function findShipPhotos(ships: readonly { id: string; imo: string }[]) {
  for (const { id, imo } of ships)
    try {
      const { photoUrl } = await fetchShipPhoto(imo);
      if (photoUrl) await setShipPhoto(id, photoUrl);
    } catch (error) {
      // The next one may have more luck.
      quietly(error);
    }
}

/** Stores a WebP picture and gives its address. */
export async function storeShipPhoto(imo: string, photo: Blob): Promise<string> {
  const { photoUrl } = await storePicture<{ photoUrl: string }>('storeShipPhoto', photo, {
    imo: digitsOf(imo, 20),
  });
  return photoUrl;
}
