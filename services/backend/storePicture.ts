import { dataAddressOf } from '@/services/dataAddressOf';
import { askAgain } from './askAgain';
import { callFunction } from './callFunction';
import { requireConnection } from './requireConnection';

/** A slow line may need that long for a photo. */
const PATIENCE = 300_000;

/** Has a server function store a WebP picture. */
export async function storePicture<Answer>(
  name: 'storeCompanyLogo' | 'storeShipPhoto',
  content: Blob,
  about = {},
) {
  await requireConnection();
  const picture = (await dataAddressOf(content)).split(',')[1];
  return askAgain(() => callFunction<Answer>(name, { ...about, picture }, PATIENCE));
}
