import { fileURLToPath } from 'node:url';

const file = (path) => fileURLToPath(new URL(path, import.meta.url));

/** How the server functions are bundled, with the pure modules that they share with the interface. */
export const BUNDLE = {
  // PDFs are read beside the functions: see readPdfCells.ts.
  entryPoints: [file('src/index.ts'), file('src/ships/pdfWorker.ts')],
  outbase: file('src'),
  outdir: file('lib'),
  bundle: true,
  platform: 'node',
  format: 'esm',
  target: 'node20',
  packages: 'external',
  loader: { '.md': 'text' },
  sourcemap: true,
  logLevel: 'warning',
};
