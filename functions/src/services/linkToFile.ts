import { getStorage } from 'firebase-admin/storage';

const MINUTE = 60_000;

/**
 * An address that opens one stored file for a few minutes, to whoever has it: first check that the caller may see the
 * file. Null when there is none.
 */
export async function linkToFile(path: string, lifeMs = 5 * MINUTE): Promise<string | null> {
  const file = getStorage().bucket().file(path);
  const [exists] = await file.exists();
  if (!exists) return null;
  const [link] = await file.getSignedUrl({ version: 'v4', action: 'read', expires: Date.now() + lifeMs });
  return link;
}
