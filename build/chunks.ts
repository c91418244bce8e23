import { arrivingWith, fileOf, type Modules, screensOf } from './screens.ts';

/**
 * Which modules travel in one file. Shared code is grouped by the screens that use it: what the same screens need
 * comes together, and no page loads what only others need.
 */
export const CHUNKS = [
  { name: 'react', test: /node_modules[\\/](react|react-dom|scheduler)[\\/]/ },
  { name: 'start', tags: ['$initial' as const], minShareCount: 2 },
  // Hundreds of bytes each: a file for every one would cost more than it saves, so those of similar screens come together.
  {
    name: 'icons',
    test: /node_modules[\\/]lucide-react/,
    minShareCount: 2,
    entriesAware: true,
    entriesAwareMergeThreshold: 1000,
  },
  // Before the backend's other products: the first of them would take these along.
  { name: 'firebase-app', test: /node_modules[\\/](@firebase[\\/](app|component|logger|util)|idb)[\\/]/ },
  { name: 'firebase-firestore', test: /node_modules[\\/]@firebase[\\/](firestore|webchannel-wrapper)/ },
  { debugName: 'firebase', name: productOf },
  { debugName: 'screens', name: nameByScreens, includeDependenciesRecursively: false },
];

/** The bundler adds to a name who uses the file, which every page would have to list. */
export const chunkFile = ({ name }: { name: string }) => `static/${name.replace(/~.*/, '')}-[hash].js`;

function productOf(id: string) {
  const product = /node_modules[\\/]@firebase[\\/]([a-z]+)/.exec(id)?.[1];
  return product ? `firebase-${product}` : null;
}

const groupings = new WeakMap<Modules, Map<string, string>>();

function nameByScreens(id: string, modules: Modules) {
  const names = groupings.get(modules) ?? groupByScreens(modules);
  groupings.set(modules, names);
  return names.get(id) ?? null;
}

/** The group of each module that several screens use; it is called after its first module. */
function groupByScreens(modules: Modules) {
  const screens = new Map<string, string>();
  for (const { route, ids } of screensOf(modules)) {
    for (const id of arrivingWith(ids, modules)) screens.set(id, `${screens.get(id) ?? ''} ${route}`);
  }
  const isLight = lightness(modules);
  const groups = new Map<string, string>();
  const names = new Map<string, string>();
  for (const [id, users] of screens) {
    if (isLibrary(id) || !users.trim().includes(' ') || !isLight(id)) continue;
    const name = groups.get(users) ?? nameAfter(id);
    groups.set(users, name);
    names.set(id, name);
  }
  return names;
}

/** "components/ui/Card.tsx" -> "components-ui-Card" */
const nameAfter = (id: string) =>
  fileOf(id)
    .replace(/\.\w+$/, '')
    .replace(/\W+/g, '-');
const isLibrary = (id: string) => id.includes('node_modules');

/**
 * Tells own code that brings along no library but React and the icons. Something small that is fetched on demand may
 * share such a module with a screen, and must not load the whole backend client for it.
 */
function lightness(modules: Modules) {
  const known = new Map<string, boolean>();
  const isLight = (id: string): boolean => {
    if (isLibrary(id)) return /node_modules[\\/](react|react-dom|lucide-react)[\\/]/.test(id);
    if (!known.has(id)) {
      known.set(id, true); // for modules that import each other
      known.set(id, (modules.getModuleInfo(id)?.importedIds ?? []).every(isLight));
    }
    return known.get(id)!;
  };
  return isLight;
}
