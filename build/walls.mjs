// Holds the walls between the rooms of the code: imports run down, never up. Part of `npm run lint`.
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** A later subject may use components of an earlier one, never the reverse. */
const SUBJECTS = [
  'account',
  'documents',
  'exams',
  'profile',
  'jobs',
  'messaging',
  'crew',
  'recruiting',
  'company',
  'gamification',
  'news',
  'career',
  'home',
  'chess',
  'website',
];
const COMPONENTS = ['ui', 'core', 'conversation', ...SUBJECTS, 'frame'].map((name) => `components/${name}`);

/**
 * The folders of services/: a later one may use an earlier one, never the reverse. "." are the files beside them. Types
 * may be imported from any of them.
 */
const SERVICES = [
  'desktop',
  '.',
  'meters',
  'caches',
  'offline',
  'pictures',
  'camera',
  'voice',
  'ads',
  'backend',
  'logging',
  'gamification',
  'account',
  'notifications',
  'documents',
  'assistants',
  'crew',
  'applications',
  'messaging',
  'profile',
  'company',
  'jobs',
  'ships',
  'registry',
  'talentPool',
  'interviewTemplates',
  'interviews',
  'exams',
  'career',
  'cv',
  'salary',
  'news',
  'chess',
  'friends',
  'staffAssistant',
  'banners',
  'broadcasts',
  'feedback',
  'survey',
  'liveData',
  'website',
];

/** Room -> the others that it may import. */
const MAY_IMPORT = {
  i18n: ['utils'],
  utils: ['i18n'],
  router: ['utils', 'i18n'],
  services: ['utils', 'i18n'],
  routes: [...COMPONENTS, 'router', 'i18n'],
  functions: ['utils'],
  operator: ['utils'],
  seed: ['utils', 'operator'],
  backend: ['build'],
};
for (const [place, room] of COMPONENTS.entries())
  MAY_IMPORT[room] = ['utils', 'i18n', 'router', 'services', ...COMPONENTS.slice(0, place)];
MAY_IMPORT['components/ui'] = ['utils', 'i18n', 'router'];

/** They write stored documents without the client's code. */
const MAY_IMPORT_TYPES = { functions: ['services'], operator: ['services'], seed: ['services'] };

const USE_TYPES = 'Import the type alone ("import type"), or move what you need to utils/.';
const ADVICE = {
  utils: 'Helpers are pure: have it handed in, or move this file to services/.',
  services: 'Services know no screen: return the result and let the component act on it.',
  routes: 'A route only picks its screen: let that one do the rest.',
  functions: USE_TYPES,
  operator: USE_TYPES,
  seed: USE_TYPES,
  'components/ui': 'The kit knows no subject: take it as a property.',
};
const OTHER_ADVICE =
  "Move what both need to an earlier room or to services/; open another subject's screen by its address.";

const FOLDERS = [
  'components',
  'routes',
  'router',
  'services',
  'utils',
  'i18n',
  'functions/src',
  'operator',
  'seed',
  'backend',
];
const IMPORT = /^(?:import|export) (type )?(?:[\w\s{},*$]+ from )?'([^']+)'|\bimport\(\s*'([^']+)'/gm;

const roomOf = (path) => path.split('/', path.startsWith('components/') ? 2 : 1).join('/');

/** Path from the root, of an import of our own. */
const pathOf = (name, file) =>
  name.startsWith('@/') ? name.slice(2) : name.startsWith('.') && posix.join(posix.dirname(file), name);

/** The folder of services/ that a path leads into. */
const serviceOf = (path) => path.split('/').slice(1, -1)[0] ?? '.';

function* faultsInServices(file, path) {
  const [folder, other] = [serviceOf(file), serviceOf(path)];
  if (!SERVICES.includes(folder))
    yield `services/${folder}/ has no place in the order of the services yet: give it one in build/walls.mjs, behind all that it uses.`;
  else if (SERVICES.indexOf(other) > SERVICES.indexOf(folder))
    yield `must not import ${path}: "${other}" comes after "${folder}" in the order of the services (build/walls.mjs). Have it handed in by the component that calls you, move the file that needs the other into the later folder, or import the type alone ("import type").`;
}

function* faultsOf(file) {
  const room = roomOf(file);
  const allowed = MAY_IMPORT[room];
  if (!allowed) return yield `${room}/ has no place among the rooms yet: give it one in build/walls.mjs.`;
  for (const [, type, name, onDemand] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const path = pathOf(name ?? onDemand, file);
    const other = path && roomOf(path);
    if (room === 'services' && other === room && !type) yield* faultsInServices(file, path);
    if (!other || other === room || allowed.includes(other)) continue;
    if (type && MAY_IMPORT_TYPES[room]?.includes(other)) continue;
    yield `must not import ${path}. ${ADVICE[room] ?? OTHER_ADVICE}`;
  }
}

const isTest = (file) => /\.test\.tsx?$|\/testing\//.test(file);
const files = FOLDERS.flatMap((folder) =>
  readdirSync(folder, { recursive: true }).map((file) => posix.join(folder, file.replaceAll('\\', '/'))),
);
for (const file of files.filter((file) => /\.tsx?$/.test(file) && !isTest(file)))
  for (const fault of faultsOf(file)) {
    console.error(`${file}\n  ${fault}`);
    process.exitCode = 1;
  }
