// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { reloadPage } from '@/services/reloadPage';
import { followReleases, onNeededRelease } from './followReleases';

vi.mock('@/services/reloadPage', () => ({ reloadPage: vi.fn() }));

test('a new release asks in the middle of an exam, and comes by itself on the next screen', async () => {
  document.head.innerHTML = '<meta name="keldo-files" content="old">';
  document.body.innerHTML = '<button type="button" aria-pressed="false">B</button>';
  vi.stubGlobal('fetch', async () => new Response('new'));
  const ask = vi.fn();
  onNeededRelease(ask);
  followReleases();
  const miss = (message: string) =>
    dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload: { message } }));

  document.querySelector('button')!.click();
  miss('the window of a badge');
  await vi.waitFor(() => expect(ask).toHaveBeenCalledOnce());
  expect(reloadPage).not.toHaveBeenCalled();

  history.pushState(null, '', '/news');
  miss('a screen');
  await vi.waitFor(() => expect(reloadPage).toHaveBeenCalledOnce());
  expect(ask).toHaveBeenCalledOnce();
});
