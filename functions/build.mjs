// Bundles the server functions with the pure modules that they share with the interface.
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));

await build({
  entryPoints: [file('src/index.ts')],
  outfile: file('lib/index.js'),
  bundle: true,
  platform: 'node',
  format: 'esm',
  target: 'node20',
  packages: 'external',
  loader: { '.md': 'text' },
  sourcemap: true,
  logLevel: 'warning',
});
