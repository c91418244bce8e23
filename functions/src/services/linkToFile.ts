import { getStorage } from 'firebase-admin/storage';
import { servedAs } from '@/utils/servedAs';

const MINUTE = 60_000;
const NOT_FOUND = 404;

/** Under a name of any letters. */
const disposition = (name: string) => `inline; filename*=UTF-8''${encodeURIComponent(name)}`;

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
  const [link] = await file.getSignedUrl({
    ...{ version: 'v4', action: 'read', expires: Date.now() + lifeMs },
    ...{ responseType: served.type, responseDisposition: disposition(served.name) },
  });
  return link;
}

/** Without the moment of the upload, which keeps equal names apart. */
const nameIn = (path: string) => path.split('/').at(-1)!.replace(/^\d+_/, '');
