/*
 * Checks that an application with malformed data fails alone in a list of cards, and that its card
 * appears once the data is mended.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { Application } from '@/services/applications/application';
import { ApplicationCard } from './ApplicationCard';

test('an application with fields of another kind leaves the others alone', () => {
  // React reports an error caught by a boundary through console.error; here one is expected.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const request = { status: 'interview_requested', jobTitle: 'Kaptan', companyName: 'Pruva' };
  // Only c is meant to fail, as React cannot render an object as text. The null details, the plain
  // string for dates and the numeric status have to be coped with, hence three articles out of
  // four.
  const applications = [
    { id: 'a', ...request, handshakeDetails: null },
    { id: 'b', ...request, handshakeDetails: { dates: '04.01.2027 10:00', requirements: null } },
    { id: 'c', ...request, jobTitle: { seconds: 1, nanoseconds: 0 } },
    { id: 'd', status: 7, jobTitle: null, appliedAt: 'dün' },
  ] as unknown as Application[];
  const router = new Router('/(app)', false);
  const list = (items: readonly Application[]) => (
    <RouterContext value={router}>
      {items.map((item) => (
        <ApplicationCard key={item.id} item={item} user={null} onSuggestNewTime={() => {}} />
      ))}
    </RouterContext>
  );
  const { rerender } = render(list(applications));
  expect(screen.getAllByRole('article')).toHaveLength(3);
  screen.getByRole('button', { name: /^04.01.2027 10:00/ });
  screen.getByText('Bu başvuru şu anda gösterilemiyor.');

  // The keys stay the same, so c keeps its boundary, which has to recover when the item changes.
  rerender(list(applications.map((item) => (item.id === 'c' ? { ...item, jobTitle: 'Kaptan' } : item))));
  expect(screen.getAllByRole('article')).toHaveLength(4);
});
