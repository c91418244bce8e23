/*
 * Tests the landing page as a whole: when the lower part appears, how the help conversation
 * behaves across a language switch, and whether the internal links resolve. Timers are faked, so
 * each test decides how much time passes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { resolve } from '@/router/table';
import '@/routeTable';
import { LandingPage } from './LandingPage';
import './LowerPart'; // the page fetches it when it is mounted, which would take real time

// Must run before `open`, or the page would start its delay on the real clock.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const open = () =>
  render(
    <RouterContext value={new Router('/landing', false)}>
      <LandingPage />
    </RouterContext>,
  );
/**
 * The async variant also lets pending promises settle between timers, and `act` applies the
 * resulting renders before the next expectation.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
/**
 * Takes the first match, because the open help window has two buttons with the closing name.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name })[0]!);
/**
 * The help button belongs to LowerPart, so its presence stands for the whole part.
 */
const hasLowerPart = () => screen.queryByRole('button', { name: 'Yardım penceresini aç' }) !== null;

test('the long part waits for two seconds or the first scroll of the window', async () => {
  // Checks both sides of the limit: absent at 1999 ms, present one millisecond later.
  const first = open();
  await wait(1999);
  expect(hasLowerPart()).toBe(false);
  await wait(1);
  expect(hasLowerPart()).toBe(true);
  first.unmount();

  const second = open();
  fireEvent.scroll(window);
  await wait(0);
  expect(hasLowerPart()).toBe(true);
  second.unmount();
  // The scroll came before the two seconds were over, so a timer left behind would show up here.
  expect(vi.getTimerCount()).toBe(0);
});

test('what was asked keeps its language; everything around it follows the switch', async () => {
  open();
  await wait(2000);
  press('Yardım penceresini aç');
  press('Nasıl iş bulabilirim?');
  press('Switch to English');
  press('How can I find a job?');
  press('How can I find a job?');
  press('Yardım penceresini kapat');
  press('Yardım penceresini aç');
  // After the welcome, questions and answers alternate: even indexes are questions, odd ones
  // answers. Hence lines[1] is the first answer and lines[5] the third.
  const [welcome, ...lines] = [...screen.getByRole('log').querySelectorAll('p')].map((p) => p.textContent);
  expect(welcome).toBe('Hello! How can I help you?');
  expect(lines.filter((_, at) => at % 2 === 0)).toEqual([
    'Nasıl iş bulabilirim?',
    'How can I find a job?',
    'How can I find a job?',
  ]);
  expect(lines[1]).toMatch(/^Profilinizi/);
  expect(lines[5]).toMatch(/^Complete/);
});

test('every link within the interface leads to a page', async () => {
  open();
  await wait(2000);
  const links = [...document.querySelectorAll<HTMLAnchorElement>('a[href^="/"]:not([href^="/indir"])')];
  const lost = links.filter((link) => resolve(link.pathname).route === '+not-found');
  // Guards the next check, which would pass on an empty list.
  expect(links.length).toBeGreaterThan(20);
  expect(lost.map((link) => link.pathname)).toEqual([]);
});
