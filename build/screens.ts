import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What the bundler tells about a module. */
export type Modules = {
  getModuleInfo(
    id: string,
  ): { importedIds: readonly string[]; dynamicallyImportedIds: readonly string[] } | null;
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

/** The modules that arrive with these, without what is fetched on demand. */
export function arrivingWith(ids: readonly string[], modules: Modules) {
  const reached = new Set<string>();
  const visit = (id: string) => {
    if (reached.has(id)) return;
    reached.add(id);
    modules.getModuleInfo(id)?.importedIds.forEach(visit);
  };
  ids.forEach(visit);
  return reached;
}
