// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { Router } from './router';
import { addRoutes } from './table';

let router: Router;
/** Turns, not time alone: on a busy machine 50 ms may pass before the first step of several. */
async function settled() {
  for (let turn = 0; turn < 20; turn++) await new Promise((next) => setTimeout(next, 2));
}
const place = () => [router.current.match.pathname, location.pathname];
async function back() {
  history.back();
  await settled();
}

/** Something that lies over the screen and goes when it is told to. */
async function open(log: string[], name: string) {
  const uncover = router.cover(() => {
    log.push(name);
    uncover?.();
  });
  await settled();
  return () => uncover?.();
}

beforeEach(async () => {
  const screen = async () => ({ default: () => null });
  addRoutes({ jobs: screen, career: screen, login: screen });
  history.pushState(null, '', '/jobs');
  router = new Router('/jobs', true);
  router.push('/career');
  await settled();
});

test('"back" takes away what lies on top, one by one, and then leaves the screen', async () => {
  const closed: string[] = [];
  await open(closed, 'sheet');
  await open(closed, 'picker');
  await back();
  expect(closed).toEqual(['picker']);
  await back();
  expect(closed).toEqual(['picker', 'sheet']);
  expect(place()).toEqual(['/career', '/career']);
  await back();
  expect(place()).toEqual(['/jobs', '/jobs']);
});

test('what has closed by itself costs no press', async () => {
  const close = await open([], 'sheet');
  close();
  await settled();
  await back();
  expect(place()).toEqual(['/jobs', '/jobs']);
});

test.each([
  ['push', '/career'],
  ['replace', '/jobs'],
] as const)('a menu that leads on by %s leaves nothing behind', async (how, before) => {
  const close = await open([], 'menu');
  router[how]('/login');
  close();
  await settled();
  expect(place()).toEqual(['/login', '/login']);
  await back();
  expect(place()).toEqual([before, before]);
});

test('a button of the page leaves the screen, whatever lies over it', async () => {
  const closed: string[] = [];
  await open(closed, 'sheet');
  router.back();
  await settled();
  expect(place()).toEqual(['/jobs', '/jobs']);
  expect(closed).toEqual([]);
});
