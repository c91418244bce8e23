import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What the bundler tells about a module. */
export type Modules = {
  getModuleInfo(id: string): {
    importedIds: readonly string[];
    dynamicallyImportedIds: readonly string[];
    code: string | null;
  } | null;
};

const PROJECT = fileURLToPath(new URL('..', import.meta.url)).replaceAll('\\', '/');
const ROUTES = `${PROJECT}routes/`;
const LAYOUT = '/_layout.tsx';

export const idOf = (file: string) => PROJECT + file;
/** The module's path in the project. */
export const fileOf = (id: string) => id.replaceAll('\\', '/').replace(PROJECT, '');

/** Every screen of the route table, with the layouts around it. */
export function screensOf(modules: Modules) {
  const routes = modules.getModuleInfo(idOf('routeTable.ts'))?.dynamicallyImportedIds ?? [];
  const layouts = routes.filter((id) => id.endsWith(LAYOUT));
  return routes
    .filter((id) => !layouts.includes(id))
    .map((id) => ({
      route: id.slice(ROUTES.length, -'.tsx'.length),
      ids: [id, ...layouts.filter((layout) => id.startsWith(`${dirname(layout)}/`))],
    }));
}

const ALL_ICONS = 'lucide-react.mjs';
const USED_ICONS = /import \{([^}]+)\} from "lucide-react"/;
const ICON_FILES = /export \{([^}]+)\} from '\.\/(icons\/[\w-]+\.mjs)'/g;
const namesIn = (list: string) =>
  list.split(',').map((name) => name.replace('default as', '').trim().split(' ')[0]!);
const iconFiles = new Map<string, string>();

/** What a module needs at once; of all icons only those that it names. */
function importsOf(id: string, modules: Modules): readonly string[] {
  const { importedIds = [], code } = modules.getModuleInfo(id) ?? {};
  const all = importedIds.find((other) => other.endsWith(ALL_ICONS));
  const used = USED_ICONS.exec(code ?? '')?.[1];
  if (!all || !used) return importedIds;
  if (!iconFiles.size)
    for (const [, names, file] of modules.getModuleInfo(all)?.code?.matchAll(ICON_FILES) ?? [])
      for (const name of namesIn(names!)) iconFiles.set(name, all.replace(ALL_ICONS, file!));
  return [
    ...importedIds.filter((other) => other !== all),
    ...namesIn(used).flatMap((name) => iconFiles.get(name) ?? []),
  ];
}

/** The modules that arrive with these, without what is fetched on demand. */
export function arrivingWith(ids: readonly string[], modules: Modules) {
  const reached = new Set<string>();
  const visit = (id: string) => {
    if (reached.has(id)) return;
    reached.add(id);
    importsOf(id, modules).forEach(visit);
  };
  ids.forEach(visit);
  return reached;
}
