/*
 * Runs card, list and detail together, with records that lack different fields, and follows a user
 * from the card to one interview in full. The second test covers the cases in which the card or
 * its badge is missing.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { MockInterviewRecord } from '@/services/interviews/mockInterview';
import { MockInterviewCard } from './MockInterviewCard';
import { MockInterviewHistory } from './MockInterviewHistory';

/**
 * The given fields come last, so a record can also take the completion time away with null. Month
 * 4 is May, as Date.UTC counts from 0, and the division turns milliseconds into seconds.
 */
const saved = (id: string, fields: Partial<MockInterviewRecord>): MockInterviewRecord => ({
  ...{ id, format: 'full', language: 'tr', startedAt: null },
  completedAt: { seconds: Date.UTC(2026, 4, 7, 9) / 1000, nanoseconds: 0 },
  ...fields,
});

/**
 * Holds the open state that the card sets and the list clears.
 */
function Results({ interviews }: { interviews: MockInterviewRecord[] }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <RouterContext value={new Router('/', false)}>
      <MockInterviewCard interviews={interviews} onShowResults={() => setOpen(true)} onStart={() => {}} />
      <MockInterviewHistory open={isOpen} onClose={() => setOpen(false)} interviews={interviews} />
    </RouterContext>
  );
}

test('records of every age can be read: the best grade, the list, and one in full', async () => {
  // Exactly the length that is still shown whole.
  const answer = 'a'.repeat(100);
  // The answer comes after the fields and can't be replaced through them, which is why the longer
  // one is spread in below.
  const question = (text: string, fields = {}) => ({
    question: text,
    type: 'technical' as const,
    ...fields,
    answer,
  });
  render(
    <Results
      interviews={[
        saved('1', { position: 'Fitter', grade: 'B+', overallScore: 0 }),
        saved('2', {
          grade: 'A',
          questions: [
            question('Kısa?'),
            { ...question('Uzun?'), answer: `${answer}b` },
            { question: 'Cevapsız?', type: 'technical' },
          ],
        }),
        saved('3', { position: 'Kamarot', completedAt: null, overallScore: 61 }),
      ]}
    />,
  );
  // A wins over the B+ that stands before it.
  screen.getByText('En iyi: A');
  await userEvent.click(screen.getByRole('button', { name: 'Sonuçları Gör' }));
  const list = within(await screen.findByRole('dialog', { name: 'Mülakat Geçmişim' }));
  // A score of 0 is a score and must be shown.
  list.getByText('7 May 2026 · 0/100');
  // Without a score the date stands alone.
  list.getByText('7 May 2026');
  // Without a completion time only the score is left.
  list.getByText('· 61/100');

  // The second record has no position, so it goes by the general title.
  await userEvent.click(list.getByRole('button', { name: 'Mülakat Simülasyonu' }));
  // Has to wait, as the detail opens only after the list's delay.
  const detail = within(await screen.findByRole('dialog', { name: 'Mülakat Detayı' }));
  detail.getByText('• A • /100');
  detail.getByText(`C: ${answer}`);
  // The answer of 101 characters loses its last one and gets dots.
  detail.getByText(`C: ${answer}...`);
  // A question without answer or evaluation must not break the list.
  detail.getByText('3. Cevapsız?');
});

test('nothing saved, no card; only a C, no best grade', () => {
  const { rerender } = render(<Results interviews={[]} />);
  expect(screen.queryByText('🎯 Mülakat Performansım')).toBeNull();
  // One interview is enough for the card, yet a C brings no badge.
  rerender(<Results interviews={[saved('1', { grade: 'C' })]} />);
  screen.getByText('1 mülakat tamamlandı');
  expect(screen.queryByText(/En iyi/)).toBeNull();
});
