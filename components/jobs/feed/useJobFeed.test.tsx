/*
 * Runs the hook on a real JobFeed with stubbed loaders and follows a typed text through it. One
 * letter only filters the loaded posts, while a longer text goes to the backend search, whose
 * finds the settings then narrow without a second search.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { JobFeed } from '@/services/jobs/JobFeed';
import { PAGE_SIZE, pageOf } from '@/services/jobs/jobsPage';
import { useJobFeed } from './useJobFeed';

vi.mock('@/services/backend/connection', () => ({
  checkConnection: async () => false,
  subscribeConnection: () => () => {},
}));

test('one letter narrows what is loaded; it does not draw in the whole market', async () => {
  const page = pageOf(Array.from({ length: PAGE_SIZE }, (_, at) => ({ id: `${at}`, position: 'Aşçı' })));
  const fetchJobsPage = vi.fn(async () => pageOf([]));
  const searchJobs = vi.fn(async () =>
    pageOf([
      { id: 'found', status: 'active', title: 'Bulk Carrier: 2. Zabit', voyageRegion: 'kabotaj' },
      { id: 'far', status: 'active', description: 'Bulk', voyageRegion: 'uzakyol' },
    ]),
  );
  const feed = new JobFeed(
    async () => ({ fetchJobsPage, searchJobs }),
    async () => page,
  );
  const { result } = renderHook(() => useJobFeed(feed));
  // Holds only while a page has no more posts than the 15 that show at first.
  await waitFor(() => expect(result.current.visible).toHaveLength(PAGE_SIZE));

  act(() => result.current.setTypedText('z'));
  // With a single letter, further pages that could be loaded no longer count as waiting, so this
  // turns false once the text has settled.
  await waitFor(() => expect(result.current.isWaiting).toBe(false));
  act(() => result.current.showMore());
  expect(result.current.visible).toEqual([]);
  expect(fetchJobsPage).not.toHaveBeenCalled();

  // The backend searches more than the list shows; the filters apply to what it finds.
  const shown = () => result.current.visible.map(({ id }) => id);
  act(() => result.current.setTypedText('bulk'));
  // "far" has the word in its description alone, so it shows only because an answered search skips
  // the local text match.
  await waitFor(() => expect(shown()).toEqual(['found', 'far']));
  act(() => result.current.setSettings((last) => ({ ...last, region: 'kabotaj' })));
  expect(shown()).toEqual(['found']);
  expect(searchJobs).toHaveBeenCalledOnce();
});
