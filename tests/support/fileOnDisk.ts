import { mkdtempSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** For a large file that a page is given: the driver takes a second for each megabyte that is not on disk. */
export function fileOnDisk(name: string, content: Buffer, size = content.length): string {
  const path = join(mkdtempSync(join(tmpdir(), 'keldo-file-')), name);
  writeFileSync(path, content);
  truncateSync(path, size);
  return path;
}
