// Ends a deployment that lacks settings: it would put a dead site online. Each part of a deployment begins with it. A
// release of the desktop program does too, and names the one file that it needs.
import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { loadEnv } from 'vite';

const project = process.env.GCLOUD_PROJECT;
const readFunctionSettings = (file) => (existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {});

const FILES = [
  {
    file: '.env.production',
    found: loadEnv('production', '.', 'VITE_KELDO_'),
    needed: [
      ...['API_KEY', 'AUTH_DOMAIN', 'PROJECT_ID', 'STORAGE_BUCKET', 'DATABASE_URL', 'MESSAGING_SENDER_ID'],
      ...['APP_ID', 'WEB_APP_ADDRESS', 'PUBLIC_SITE_ADDRESS', 'TELEGRAM_CHANNEL_ADDRESS'],
    ].map((name) => `VITE_KELDO_${name}`),
    mayBeEmpty: [],
  },
  {
    file: 'functions/.env',
    found: {
      ...readFunctionSettings('functions/.env'),
      ...readFunctionSettings(`functions/.env.${project}`),
    },
    needed: ['KELDO_SMTP_URL', 'KELDO_MAIL_FROM', 'KELDO_WEB_APP_ADDRESS'],
    mayBeEmpty: ['KELDO_REGISTRY_ADDRESS', 'KELDO_MODEL_ADDRESS', 'KELDO_MODEL_KEY', 'KELDO_MODEL_NAME'],
  },
];

const [onlyFile] = process.argv.slice(2);
const asked = FILES.filter(({ file }) => !onlyFile || file === onlyFile);

const faults = asked.flatMap(({ file, found, needed, mayBeEmpty }) => [
  ...needed.filter((name) => !found[name]).map((name) => `${file} needs ${name}.`),
  ...mayBeEmpty
    .filter((name) => found[name] === undefined)
    .map((name) => `${file} does not name ${name}. To go without it, write "${name}=".`),
]);
const named = FILES[0].found.VITE_KELDO_PROJECT_ID;
if (project && named && named !== project)
  faults.push(`.env.production is for the project ${named}, not for ${project}.`);

if (faults.length > 0) {
  console.error(
    ['Nothing was published:', ...faults, 'README.md says what each setting is for.'].join('\n  '),
  );
  process.exit(1);
}
