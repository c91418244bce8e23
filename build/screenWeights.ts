import { gzipSync } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';
import { arrivingWith, fileOf, idOf, screensOf } from './screens.ts';

/** Names of code with its bytes on the line, the heaviest first. */
export type Parts = [name: string, bytes: number][];
export type ScreenWeight = {
  /** All script that must have arrived until the screen can be used. */
  parts: Parts;
  /** What of it nothing on this screen asks for: it only travels in the same files. */
  idle: Parts;
};

/** "node_modules/react-dom/…" -> "react-dom", "components/jobs/feed/…" -> "components/jobs" */
const partOf = (file: string) =>
  /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1] ?? file.split('/').slice(0, 2).join('/');

function heaviest(weights: Iterable<[string, number]>): Parts {
  const sums = new Map<string, number>();
  for (const [name, bytes] of weights) sums.set(name, (sums.get(name) ?? 0) + bytes);
  return [...sums].sort((a, b) => b[1] - a[1]);
}

/** Notes beside the build's manifest what each screen loads; build/budget.mjs judges it. */
export const screenWeights: Plugin = {
  name: 'keldo-screen-weights',
  apply: (_, { command, isSsrBuild }) => command === 'build' && !isSsrBuild,
  generateBundle(_, bundle) {
    const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
    const sizes = new Map(chunks.map((chunk) => [chunk, gzipSync(chunk.code).length]));
    const homes = new Map<string, Rolldown.OutputChunk>();
    for (const chunk of chunks) for (const id of chunk.moduleIds) homes.set(id, chunk);
    for (const chunk of chunks) if (chunk.facadeModuleId) homes.set(chunk.facadeModuleId, chunk);

    const loadedWith = (ids: readonly string[]) => {
      const loaded = new Set<Rolldown.OutputChunk>();
      const load = (chunk: Rolldown.OutputBundle[string] | undefined) => {
        if (chunk?.type !== 'chunk' || loaded.has(chunk)) return;
        loaded.add(chunk);
        for (const file of chunk.imports) load(bundle[file]);
      };
      for (const id of ids) load(homes.get(id));
      return [...loaded];
    };
    /** Each module's share of its file. */
    const modulesOf = (chunk: Rolldown.OutputChunk): [string, number][] => {
      const modules = Object.entries(chunk.modules);
      const length = modules.reduce((sum, [, { renderedLength }]) => sum + renderedLength, 0);
      return modules.map(([id, { renderedLength }]) => [id, (sizes.get(chunk)! * renderedLength) / length]);
    };

    const weights = screensOf(this).map(({ route, ids }) => {
      const roots = [idOf('main.tsx'), ...ids];
      const loaded = loadedWith(roots);
      const modules = loaded.flatMap(modulesOf).filter(([, bytes]) => bytes > 0);
      const reached = arrivingWith(roots, this);
      const idle = modules.filter(([id]) => !reached.has(id) && !id.startsWith('\0'));
      const weight: ScreenWeight = {
        parts: heaviest(modules.map(([id, bytes]) => [partOf(fileOf(id)), bytes])),
        idle: heaviest(idle.map(([id, bytes]) => [fileOf(id), bytes])),
      };
      return [route, weight] as const;
    });
    const source = JSON.stringify(Object.fromEntries(weights));
    this.emitFile({ type: 'asset', fileName: '.vite/weights.json', source });
  },
};
