/*
 * Tests SalaryRadar with reads of posts that are settled by hand, so each test decides when, and
 * in which order, answers arrive. The first follows a rank change, a late answer and a typed
 * salary; the second a failed read and its retry.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { SalaryRadar } from './SalaryRadar';

type Read = { resolve: (jobs: JobPost[]) => void; reject: (error: Error) => void };
/**
 * Holds the latest read for each rank; asking again for the same rank replaces the earlier entry.
 */
const reads = new Map<string, Read>();
// Vitest lifts this call above the imports. The factory may still mention reads, because it is
// touched only when fetchSalaryPosts is called.
vi.mock('@/services/salary/salaryPosts', () => ({
  fetchSalaryPosts: (rank: string) =>
    new Promise<JobPost[]>((resolve, reject) => reads.set(rank, { resolve, reject })),
}));

const radar = (initialPosition?: string) => (
  <RouterContext value={new Router('/salary-calculator', false)}>
    <SalaryRadar initialPosition={initialPosition} />
  </RouterContext>
);
/**
 * The salary doubles as the id, so the salaries of one call must differ.
 */
const postsOf = (position: string, ...salaries: string[]) =>
  salaries.map((salary): JobPost => ({ id: salary, position, salary, vesselType: 'Oil Tanker' }));

test('nobody is judged on a salary that they have not typed; a late answer is dropped', async () => {
  const user = userEvent.setup();
  const { rerender } = render(radar());
  const own = screen.getByLabelText<HTMLInputElement>('Maaşınız (USD / Aylık)');
  const ask = 'Karşılaştırma için maaşınızı girin';
  expect(screen.queryByText(ask)).toBeNull();

  rerender(radar('Aşçı (Cook)')); // the account document has arrived
  reads.get('Aşçı (Cook)')!.resolve(postsOf('Aşçı (Cook)', '2000', '3000'));
  await screen.findByText("Keldo'daki 2 aktif iş ilanı analiz edilerek oluşturuldu.");
  // The late posts name the cook's rank on purpose: if they were let in they would match, and the
  // average would be 2 and the count 3. The placeholder 2500, the mean of 2000 and 3000, shows
  // that they were dropped.
  reads.get('Kaptan (Master)')!.resolve(postsOf('Aşçı (Cook)', '1', '2', '3'));
  expect([own.value, own.placeholder]).toEqual(['', '2500']);
  screen.getByText(ask);

  await user.selectOptions(screen.getByLabelText('Gemi Tipi'), 'Tanker');
  expect(screen.getByText('Uygun İlanlar (2)')).toBeTruthy();

  // Letters and the comma are dropped and six digits kept: 19005678 stops at 190056.
  await user.type(own, '1a9b00,5678');
  expect(own.value).toBe('190056');
  screen.getByText(/^Tebrikler!/);
  await user.click(screen.getByLabelText('Rütbe / Pozisyon'));
  // Choosing the rank that is already chosen must not clear the salary.
  await user.click(await screen.findByRole('button', { name: 'Aşçı (Cook)', pressed: true }));
  expect(own.value).toBe('190056');
});

test('posts that can not be read are not called missing', async () => {
  const user = userEvent.setup();
  render(radar('Fitter'));
  reads.get('Fitter')!.reject(new Error('network unavailable'));
  await user.click(await screen.findByRole('button', { name: 'Tekrar Dene' }));
  // The retry has put a new read in the map, so this settles the second one and not the one
  // rejected above.
  reads.get('Fitter')!.resolve([]);
  await waitFor(() => screen.getByText(/şu an aktif ilan bulunmuyor/));
});
