import { OWN_DATA } from './ownData.mjs';
import { arrivingWith, fileOf, idOf, type Modules, screensOf } from './screens.ts';

const HOME = '(app)/index';

/**
 * Which modules travel in one file. Shared code is grouped by the screens that use it: what the same screens need
 * comes together, and no page loads what only others need.
 */
export const CHUNKS = [
  { name: 'react', test: /node_modules[\\/](react|react-dom|scheduler)[\\/]/ },
  { name: 'start', tags: ['$initial' as const], minShareCount: 2 },
  { debugName: 'screens', name: nameByScreens, includeDependenciesRecursively: false },
  // Hundreds of bytes each: a file for every one would cost more than it saves, so those of similar screens come together.
  {
    name: 'icons',
    test: /node_modules[\\/]lucide-react/,
    minShareCount: 2,
    entriesAware: true,
    entriesAwareMergeThreshold: 1000,
  },
  // Before the backend's other products: the first of them would take these along.
  { name: 'firebase-app', test: /node_modules[\\/](@?firebase[\\/](app|component|logger|util)|idb)[\\/]/ },
  { name: 'firebase-firestore', test: /node_modules[\\/]@?firebase[\\/](firestore|webchannel-wrapper)/ },
  { debugName: 'firebase', name: productOf },
];

/** The bundler adds to a name who uses the file, which every page would have to list. */
export const chunkFile = ({ name }: { name: string }) => `static/${name.replace(/~.*/, '')}-[hash].js`;

function productOf(id: string) {
  const product = /node_modules[\\/]@?firebase[\\/]([a-z]+)/.exec(id)?.[1];
  return product ? `firebase-${product}` : null;
}

const groupings = new WeakMap<Modules, Map<string, string>>();

function nameByScreens(id: string, modules: Modules) {
  const names = groupings.get(modules) ?? groupByScreens(modules);
  groupings.set(modules, names);
  return names.get(id) ?? null;
}

/** So many characters of code are not worth a request. */
const CRUMB = 1000;

/** Stands among the screens for what whoever is signed in gets together with the home. */
const OWN_PARTS = OWN_DATA.map((file) => ({ route: file, ids: [idOf(file)] }));

/**
 * For these screens each shared file holds exactly what they need. The home shall stand there with few requests: what it
 * begins with may bring all others a little that they have no use for.
 */
const EXACT = new Set([
  HOME,
  '(app)/jobs',
  '(company)/company-jobs',
  '(company)/crew',
  'chat/[id]',
  'chess/game/[id]',
  'job/[id]',
  'blog',
]);

/** The group of each module that several screens use; it is called after its first module. */
function groupByScreens(modules: Modules) {
  const screens = new Map<string, string[]>();
  for (const { route, ids } of [...screensOf(modules), ...OWN_PARTS])
    for (const id of arrivingWith(ids, modules)) screens.set(id, [...(screens.get(id) ?? []), route]);
  const librariesOf = libraryFinder(modules);
  const groups = new Map<string, string[]>();
  for (const [id, users] of screens) {
    const isOwn = users.some((route) => OWN_DATA.includes(route));
    const isOfHome = isOwn || users.includes(HOME);
    const libraries = librariesOf(id);
    if (users.length < 2 || (isLibrary(id) && !(isOfHome && isIcon(id)))) continue;
    if (libraries && !isOfHome) continue; // the bundler's own files are as good
    const key = isOfHome
      ? `home ${isOwn} ${users.filter((route) => EXACT.has(route))} ${libraries}`
      : `${users}`;
    groups.set(key, [...(groups.get(key) ?? []), id]);
  }
  const infoOf = (id: string) => modules.getModuleInfo(id)!;
  const sizeOf = (ids: readonly string[]) => ids.reduce((sum, id) => sum + (infoOf(id).code?.length ?? 0), 0);
  /** Only modules that need no others can travel with any: files must not import each other. */
  const isCrumb = (key: string, ids: readonly string[]) =>
    key.startsWith('home') &&
    ids.every((id) => isIcon(id) || !infoOf(id).importedIds.length) &&
    sizeOf(ids) < CRUMB;
  return new Map(
    [...groups].flatMap(([key, ids]) => {
      const name = isCrumb(key, ids) ? 'crumbs' : nameAfter(ids[0]!);
      return ids.map((id) => [id, name] as const);
    }),
  );
}

/** "components/ui/Card.tsx" -> "components-ui-Card" */
const nameAfter = (id: string) =>
  fileOf(id)
    .replace(/\.\w+$/, '')
    .replace(/^node_modules.*(?=icons)/, '')
    .replace(/\W+/g, '-');
const isIcon = (id: string) => /lucide-react.*icons/.test(id);
const isLibrary = (id: string) => id.includes('node_modules');

/**
 * Tells which libraries a module brings along, besides React and the icons. Something small that is fetched on demand
 * may share a module with a screen, and must not load the whole backend client for it.
 */
function libraryFinder(modules: Modules) {
  const known = new Map<string, string>();
  return (id: string) => {
    const libraries =
      known.get(id) ??
      [...new Set([...arrivingWith([id], modules)].flatMap((other) => LIBRARY.exec(other)?.[1] ?? []))]
        .sort()
        .join();
    known.set(id, libraries);
    return libraries;
  };
}
const LIBRARY = /node_modules[\\/](?!react[\\/]|react-dom|scheduler|lucide-react)((?:@[^\\/]+[\\/])?[^\\/]+)/;
