import { fileURLToPath } from 'node:url';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));

/** How the server functions are bundled, with the pure modules that they share with the interface. */
export const BUNDLE = {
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
};
