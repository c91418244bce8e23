import { createHash } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const AREAS = ['(app)', '(company)'];

/** The website's pages and the other area's screens are no use without a connection. */
const belongsTo = (area, route) =>
  route === 'index.tsx' ||
  (route.includes('/') && !route.startsWith('blog/') && (!route.startsWith('(') || route.startsWith(area)));

const isRoute = (key) => key.startsWith('routes/');
/** Nobody misses a sound that a reward would have made, and hardly any device needs the slower picture encoder. */
const isNeeded = (file) => !/\.wav$|webp_enc-/.test(file);
const isExtra = (file) => file.endsWith('.woff2') || /\/(en|ka)-/.test(file);

/** The files that these modules bring along, at once or on demand; other screens are not theirs. */
function filesOf(manifest, modules, onDemand) {
  const [files, visited] = [new Set(), new Set()];
  const visit = (key) => {
    const chunk = manifest[key];
    if (!chunk || visited.has(key)) return;
    visited.add(key);
    for (const file of [chunk.file, ...(chunk.css ?? []), ...(chunk.assets ?? [])]) files.add(`/${file}`);
    chunk.imports?.forEach(visit);
    if (onDemand) chunk.dynamicImports?.filter((key) => !isRoute(key)).forEach(visit);
  };
  modules.forEach(visit);
  return [...files].filter(isNeeded);
}

/**
 * Writes which files the service worker keeps for whom, and names the list in the start page: page and files are always
 * of one build.
 */
export async function writeKeptFiles(folder) {
  const manifest = JSON.parse(await readFile(join(folder, '.vite/manifest.json'), 'utf8'));
  // The page begins at "/", also for somebody who has seen other screens only.
  const start = filesOf(manifest, ['index.html', 'routes/index.tsx'], false).filter((file) => !isExtra(file));
  const areas = AREAS.map((area) => {
    const routes = Object.keys(manifest).filter(
      (key) => isRoute(key) && belongsTo(area, key.slice('routes/'.length)),
    );
    return [area, filesOf(manifest, ['index.html', ...routes], true)];
  });
  const extras = new Set(areas.flatMap(([, files]) => files.filter(isExtra)));
  const list = JSON.stringify({
    start,
    areas: Object.fromEntries(
      areas.map(([area, files]) => [area, files.filter((file) => !isExtra(file) && !start.includes(file))]),
    ),
    extras: [...extras],
  });
  const name = `/static/files-${createHash('sha256').update(list).digest('hex').slice(0, 8)}.json`;
  await writeFile(join(folder, name), list);
  const page = join(folder, 'index.html');
  const html = await readFile(page, 'utf8');
  await writeFile(page, html.replace('</head>', `  <meta name="keldo-files" content="${name}">\n  </head>`));
}
