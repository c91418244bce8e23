// Builds the desktop program, and the stand-in for its runtime, from app/ into a folder (app/ itself by default).
import { cp, mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';
import { toIcns, toIco } from './icon.mjs';

export const APP = dirname(import.meta.dirname);
const WEB_BUILD = join(APP, 'web-build');

const bundle = (options) =>
  build({
    absWorkingDir: APP,
    bundle: true,
    platform: 'node',
    format: 'cjs',
    target: 'node20',
    external: ['electron'],
    logLevel: 'warning',
    ...options,
  });

async function pageTexts() {
  const chrome = await bundle({
    entryPoints: ['src/page/chrome.ts'],
    platform: 'browser',
    format: 'iife',
    target: 'chrome140',
    charset: 'utf8',
    write: false,
  });
  return {
    DESKTOP_CSS: JSON.stringify(await readFile(join(APP, 'src/page/desktop.css'), 'utf8')),
    INJECT_HTML: JSON.stringify(chrome.outputFiles[0].text),
  };
}

async function writeIcons(folder) {
  const picture = (path) => readFile(join(APP, path));
  const [small, middle, large] = await Promise.all([
    picture('assets/icon-256.png'),
    picture('../public/assets/pwa-icon-512.png'),
    picture('../public/assets/images/icon.png'),
  ]);
  await mkdir(folder, { recursive: true });
  await writeFile(join(folder, 'icon.png'), middle);
  await writeFile(join(folder, 'icon.ico'), toIco(small));
  await writeFile(join(folder, 'icon.icns'), toIcns(small, middle, large));
}

export async function buildProgram({ out = APP, web = WEB_BUILD } = {}) {
  const program = join(out, 'build');
  await rm(program, { recursive: true, force: true });
  await Promise.all([
    bundle({ entryPoints: ['src/main.ts', 'src/preload.ts'], outdir: program, define: await pageTexts() }),
    writeIcons(join(program, 'assets')),
    cp(web, join(program, 'web-build'), { recursive: true }),
  ]);
}

export const buildStandin = ({ out = APP } = {}) =>
  bundle({
    entryPoints: { standin: 'standin/index.ts', register: 'standin/register.ts' },
    outdir: join(out, 'build-standin'),
    external: [],
  });

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await buildProgram().catch((error) => {
    console.error(
      error.code === 'ENOENT' ? `${error.path} is missing: run "npm run build" first` : error.message,
    );
    process.exit(1);
  });
}
