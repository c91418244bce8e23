import { getDownloadURL, getStorage } from 'firebase-admin/storage';
import { digitsOf } from '@/utils/text/digitsOf';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { readTexts } from '../shared/input';

const NOT_FOUND = { success: false, error: 'Bu gemiye ait fotoğraf bulunamadı.' };

/** By the store's clock: names are chosen by whoever stores the file. */
const storedAt = ({ timeCreated = '' }: { timeCreated?: string }) => Date.parse(timeCreated);

/**
 * The newest photo that was stored for a ship's IMO number, by the own company if there is one: ships have many owners in
 * their time, and any company may store one under any number.
 */
export const fetchShipPhoto = callable(
  (data) => readTexts(data, 'imo'),
  async ({ imo }, caller) => {
    const { companyUid } = await companyOf(caller, 'fleet', 'crew');
    const digits = digitsOf(imo);
    if (!digits) return NOT_FOUND;
    const [photos] = await getStorage()
      .bucket()
      .getFiles({ prefix: `ships/${digits}_` });
    const own = photos.filter(({ metadata }) => metadata.metadata?.companyUid === companyUid);
    const [newest] = (own.length ? own : photos).toSorted(
      (one, other) => storedAt(other.metadata) - storedAt(one.metadata),
    );
    return newest ? { photoUrl: await getDownloadURL(newest) } : NOT_FOUND;
  },
);
