/**
 * The files of the interface that the service worker keeps, so that it starts and goes on without a connection. One
 * cache holds one build and is named after its list of files, which the build's start page names: what is kept is
 * always of one piece.
 */
export type Area = '(app)' | '(company)';
export type FileList = {
  /** What every start needs. */
  start: string[];
  areas: Record<Area, string[]>;
  /** Fonts and languages: of these a device keeps only what it has loaded already. */
  extras: string[];
};

/** Answers every address: the router in it picks the screen. */
const START_PAGE = '/';
const LIST = /\/static\/files-[\w-]+\.json/;
const LANES = 4;
const PATIENCE = 4_000;

type Line = { saveData?: boolean; effectiveType?: string };

/** Whoever saves data, or has hardly any line, pays for nothing that may never be needed. */
function isCostly() {
  const { saveData, effectiveType = '' } = (navigator as { connection?: Line }).connection ?? {};
  return saveData === true || effectiveType.endsWith('2g');
}

/** What the browser's own cache has, without a request. */
const fetchFree = (file: string) =>
  fetch(file, { mode: 'same-origin', cache: 'only-if-cached' }).catch(() => null);

async function fetchNow(file: string) {
  const answer = await fetch(file, { priority: 'low' });
  if (!answer.ok) throw new Error(`${file}: ${answer.status}`);
  return answer;
}

type Fetch = (file: string) => Promise<Response | null>;

async function keep(build: Cache, file: string, fetchFile: Fetch) {
  if (await build.match(file)) return;
  // An older build may have the same file.
  const answer = (await caches.match(file)) ?? (await fetchFile(file));
  if (answer) await build.put(file, answer);
}

/** A few at a time: the visitor's own requests go first. */
async function keepAll(build: Cache, files: readonly string[], fetchFile: Fetch) {
  const waiting = [...files];
  const lane = async () => {
    for (let file = waiting.shift(); file; file = waiting.shift()) await keep(build, file, fetchFile);
  };
  await Promise.all(Array.from({ length: LANES }, lane));
}

/** Keeps the current build's files for an area, then drops older builds. A later call goes on where this one ended. */
export async function keepBuild(area: Area) {
  const page = await fetch(START_PAGE, { cache: 'no-cache' });
  const name = LIST.exec(await page.clone().text())?.[0];
  if (!name) return;
  const { start, areas, extras }: FileList = await (await fetch(name)).json();
  const build = await caches.open(name);
  await keepAll(build, start, fetchNow);
  // Until all is there, an older build answers: it is found first.
  await build.put(START_PAGE, page);
  // First what the visitor has seen already, should the line not last.
  await keepAll(build, [...areas[area], ...extras], fetchFree);
  if (!isCostly()) await keepAll(build, areas[area], fetchNow);
  for (const other of await caches.keys()) if (other !== name) await caches.delete(other);
}

/** On ships a line often accepts everything and answers nothing. Null when there is no answer in time. */
const inTime = (answer: Promise<Response>) =>
  Promise.race([
    answer.catch(() => null),
    new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null)),
  ]);

/** The page as the website has it now, else the kept start page. */
export async function openPage(request: Request): Promise<Response> {
  const answer = fetch(request);
  return (await inTime(answer)) ?? (await caches.match(START_PAGE)) ?? answer;
}

/**
 * At each start the sign-in client asks about the user whom it knows, and nobody is signed in until then. It goes on
 * with that user when the line is gone, but by itself it would wait up to a minute to see that.
 */
export const confirmUser = async (request: Request): Promise<Response> =>
  (await inTime(fetch(request))) ?? Response.error();

/** Files with a hash in their name never change. */
export const loadFile = async (request: Request): Promise<Response> =>
  (await caches.match(request.url)) ?? fetch(request);
