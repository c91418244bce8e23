/*
 * Turns a list of storage paths into temporary links for a caller who belongs to the chat. The
 * request is checked first, then the caller's part in the chat, and only then are links made, side
 * by side.
 */
import { HttpsError } from 'firebase-functions/https';
import { linkToFile } from '../services/linkToFile';
import { callable } from '../shared/callable';
import { invalid } from '../shared/input';
import { isPartyOf, readChat } from './chat';

const HOUR = 3_600_000;
const MOST = 60;

function readRequest(data: unknown) {
  const { paths, ...chat } = (data ?? {}) as Record<string, unknown>;
  if (!Array.isArray(paths) || paths.length === 0 || paths.length > MOST) throw invalid('Dosya bulunamadı.');
  if (!paths.every((path): path is string => typeof path === 'string' && path.length <= 1000))
    throw invalid('Dosya bulunamadı.');
  // Repeated paths are dropped after the count was checked, as the answer holds one entry for each
  // path.
  return { chat: readChat(chat), paths: [...new Set(paths)] };
}

/** Links to files of a chat that end after an hour, for its parties; null for every other path. */
export const getChatFileUrls = callable(readRequest, async ({ chat, paths }, caller) => {
  if (!(await isPartyOf(chat, caller)))
    throw new HttpsError('permission-denied', 'Bu sohbete erişiminiz yok.');
  // The closing slash matters: without it, chat `12` would also match the files of chat `123`.
  const folder = `chat_uploads/${chat.id}/`;
  const links = paths.map(async (path) => [
    path,
    path.startsWith(folder) ? await linkToFile(path, { lifeMs: HOUR }) : null,
  ]);
  return { urls: Object.fromEntries(await Promise.all(links)), expiresInMs: HOUR };
});
