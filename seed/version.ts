import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const FOLDER = fileURLToPath(new URL('.', import.meta.url));

/** Another one after every change to the demo data: a mark of the sources that make it. */
export function demoDataVersion(): string {
  const hash = createHash('sha256');
  const sources = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.(ts|json|svg)$/.test(path) && !path.endsWith('.test.ts'))
    .sort();
  for (const path of sources) hash.update(readFileSync(`${FOLDER}${path}`));
  return hash.digest('hex').slice(0, 12);
}
