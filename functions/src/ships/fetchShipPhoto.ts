import { getDownloadURL, getStorage } from 'firebase-admin/storage';
import { digitsOf } from '@/utils/text/digitsOf';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { readTexts } from '../shared/input';

const NOT_FOUND = { success: false, error: 'Bu gemiye ait fotoğraf bulunamadı.' };

const storedAt = (name: string) => Number(/_(\d+)\.webp$/.exec(name)?.[1] ?? 0);

/** The newest photo that was ever stored for a ship's IMO number. */
export const fetchShipPhoto = callable(
  (data) => readTexts(data, 'imo'),
  async ({ imo }, caller) => {
    await companyOf(caller, 'fleet', 'crew');
    const digits = digitsOf(imo);
    if (!digits) return NOT_FOUND;
    const [photos] = await getStorage()
      .bucket()
      .getFiles({ prefix: `ships/${digits}_` });
    const [newest] = photos.toSorted((one, other) => storedAt(other.name) - storedAt(one.name));
    return newest ? { photoUrl: await getDownloadURL(newest) } : NOT_FOUND;
  },
);
