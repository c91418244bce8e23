import { realpath, stat } from 'node:fs/promises';
import { isAbsolute, relative, resolve, sep } from 'node:path';

function isInside(folder: string, path: string): boolean {
  const way = relative(folder, path);
  return way !== '' && !isAbsolute(way) && way.split(sep)[0] !== '..';
}

/** The real path of an existing regular file below the folder; null for everything else. */
export async function fileInside(folder: string, path: string): Promise<string | null> {
  const wanted = resolve(folder, path);
  // Before the disk is touched: on Windows even a look at a network path signs in there.
  if (!isInside(folder, wanted)) return null;
  try {
    const real = await realpath(wanted);
    return isInside(await realpath(folder), real) && (await stat(real)).isFile() ? real : null;
  } catch {
    return null;
  }
}
