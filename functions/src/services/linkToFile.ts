import { getStorage } from 'firebase-admin/storage';
import { BYTES_WITH_SIZE, MOST_POINTS, pointsIn } from '@/utils/pictureSize';
import { DRAWING, servedAs } from '@/utils/servedAs';

type File = ReturnType<ReturnType<ReturnType<typeof getStorage>['bucket']>['file']>;

const MINUTE = 60_000;
const NOT_FOUND = 404;

/** What a browser must not open by itself: it would run a drawing's scripts, and draw too many points for seconds. */
async function isToBeSaved(file: File, type: string, size: number): Promise<boolean> {
  if (type === DRAWING) return true;
  if (!type.startsWith('image/') || size === 0) return false;
  const [beginning] = await file.download({ start: 0, end: BYTES_WITH_SIZE - 1 });
  return pointsIn(beginning) > MOST_POINTS;
}

/**
 * An address that opens one stored file for a few minutes, to whoever has it: first check that the caller may see the
 * file. Null when there is none. `name` is what it is called when it is saved; else the name in its path counts.
 */
export async function linkToFile(path: string, { name = nameIn(path), lifeMs = 5 * MINUTE } = {}) {
  const file = getStorage().bucket().file(path);
  const metadata = await file.getMetadata().then(
    ([found]) => found,
    (error) => {
      if (error.code !== NOT_FOUND) throw error;
    },
  );
  if (!metadata) return null;
  const served = servedAs(name, metadata.contentType);
  const kind = (await isToBeSaved(file, served.type, Number(metadata.size))) ? 'attachment' : 'inline';
  const [link] = await file.getSignedUrl({
    ...{ version: 'v4', action: 'read', expires: Date.now() + lifeMs },
    responseType: served.type,
    responseDisposition: `${kind}; filename*=UTF-8''${encodeURIComponent(served.name)}`, // of any letters
  });
  return link;
}

/** Without the moment of the upload, which keeps equal names apart. */
const nameIn = (path: string) => path.split('/').at(-1)!.replace(/^\d+_/, '');
