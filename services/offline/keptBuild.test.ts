// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { confirmUser, keepBuild, loadFile, openPage } from './keptBuild';

/** What the website answers; null while the line is down. */
let site: Record<string, string> | null;
/** Cache name -> address -> content. */
let kept: Map<string, Map<string, string>>;

const SITE = 'https://keldo.example';
const pathOf = (request: string | Request) =>
  new URL(typeof request === 'string' ? request : request.url, SITE).pathname;
const find = (files: Map<string, string> | undefined, request: string | Request) => {
  const content = files?.get(pathOf(request));
  return content === undefined ? undefined : new Response(content);
};

beforeEach(() => {
  kept = new Map();
  vi.stubGlobal('caches', {
    open: async (name: string) => {
      const files = kept.get(name) ?? new Map<string, string>();
      kept.set(name, files);
      return {
        match: async (request: string) => find(files, request),
        put: async (request: string, answer: Response) => void files.set(request, await answer.text()),
      };
    },
    match: async (request: string | Request) =>
      [...kept.values()].map((files) => find(files, request)).find(Boolean),
    keys: async () => [...kept.keys()],
    delete: async (name: string) => kept.delete(name),
  });
  vi.stubGlobal(
    'fetch',
    vi.fn(async (request: string | Request, how?: RequestInit) => {
      const content = site?.[pathOf(request)];
      if (!site || how?.cache === 'only-if-cached') throw new TypeError('Failed to fetch');
      return new Response(content, { status: content === undefined ? 404 : 200 });
    }),
  );
});

const release = (build: string, files: string[]) => {
  const list = `/static/files-${build}.json`;
  return {
    '/': `<meta content="${list}"> ${build}`,
    [list]: JSON.stringify({
      start: ['/static/start.js'],
      areas: { '(app)': files, '(company)': ['/static/crew.js'] },
      extras: ['/static/font.woff2'],
    }),
    '/static/start.js': 'start',
    ...Object.fromEntries(files.map((file) => [file, build])),
  };
};
const request = (path: string) => new Request(SITE + path);
/** What went over the line. */
const asked = () =>
  vi.mocked(fetch).mock.calls.flatMap(([file, how]) => (how?.cache === 'only-if-cached' ? [] : [file]));
const startPage = async () => (await openPage(request('/jobs'))).text();

test('an area opens without a line, always with files of one build', async () => {
  site = release('a', ['/static/jobs-1.js', '/static/shared.js']);
  await keepBuild('(app)');
  site = null;
  expect(await startPage()).toMatch(/ a$/);
  expect(await (await loadFile(request('/static/jobs-1.js'))).text()).toBe('a');
  await expect(loadFile(request('/static/crew.js'))).rejects.toThrow('Failed to fetch');

  // The line breaks in the middle of the next release.
  const { '/static/jobs-2.js': late, ...early } = release('b', ['/static/shared.js', '/static/jobs-2.js']);
  site = early;
  await expect(keepBuild('(app)')).rejects.toThrow('/static/jobs-2.js: 404');
  site = null;
  expect(await startPage()).toMatch(/ a$/);

  site = { ...early, '/static/jobs-2.js': late! };
  vi.mocked(fetch).mockClear();
  await keepBuild('(app)');
  expect(asked()).toEqual(['/', '/static/files-b.json', '/static/jobs-2.js']);
  site = null;
  expect(await startPage()).toMatch(/ b$/);
  expect([...kept.keys()]).toEqual(['/static/files-b.json']);
});

test('with a line the website has the word, unless it does not answer', async () => {
  site = release('a', []);
  await keepBuild('(app)');
  site['/jobs'] = 'today';
  expect(await startPage()).toBe('today');
  vi.useFakeTimers();
  vi.mocked(fetch).mockReturnValue(new Promise(() => {}));
  const answers = Promise.all([startPage(), confirmUser(request('/accounts:lookup'))]);
  await vi.advanceTimersByTimeAsync(4000);
  const [page, user] = await answers;
  expect(page).toMatch(/ a$/);
  expect(user.type).toBe('error'); // the sign-in client goes on with whom it knows
  vi.useRealTimers();
});

test('who saves data keeps only what is on the device already', async () => {
  vi.stubGlobal('navigator', { connection: { saveData: true } });
  site = release('a', ['/static/jobs.js']);
  await keepBuild('(app)');
  expect(asked()).toEqual(['/', '/static/files-a.json', '/static/start.js']);
});
