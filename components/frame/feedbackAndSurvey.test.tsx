/*
 * Runs the survey card and the feedback widget against a local backend and compares the screen
 * with what the admin side reads from the database. Backend and page are opened once and shared,
 * while storage and data are reset before each test. The last test stops the backend halfway, so a
 * test that needs it has to stand above that one.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { LocalBackend } from '@/tests/support/localBackend';
import { moveIn, tidyUp } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import ActiveSurvey from './survey/ActiveSurvey';

/**
 * Set back to undefined once the last test has stopped it, so afterAll does not stop it a second
 * time.
 */
let backend: LocalBackend | undefined;
let page: Awaited<ReturnType<typeof openPage>>;

beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  page = await openPage(backend);
}, 30_000);
beforeEach(async () => {
  localStorage.clear(); // everybody has a device of their own, or the page would begin anew for the next one
  await tidyUp(backend!.admin);
});
afterAll(() => backend?.stop());

/**
 * Reads through the admin connection, so it shows what was stored and not what the page believes.
 */
const read = async (path: string) => (await backend!.admin.db.doc(path).get()).data()!;
const button = (name: RegExp) => screen.findByRole('button', { name }, { timeout: 5000 });

const survey = 'surveys/open';
const option = (id: string, votes: number) => ({ id, text: id.toUpperCase(), votes });

it('counts a vote on top of those that came since the card was loaded', async () => {
  await page.signIn('seafarer');
  render(page.wrap(<ActiveSurvey />));
  // Finding the button proves the card has loaded, so the update that follows makes the page's
  // copy stale.
  const b = await button(/^B/);
  const meanwhile = { options: [option('a', 3), option('b', 0)], voters: ['colleague', 'veteran'] };
  await backend!.admin.db.doc(survey).update(meanwhile);
  // Two clicks in a row must add one vote: b ends at 1, not 2.
  fireEvent.click(b);
  fireEvent.click(b);
  // No percentage may show before the vote has gone through.
  expect((await button(/^A/)).textContent).toBe('A');
  await screen.findByText('Katılımınız için teşekkürler!');
  // Three votes for a and the new one for b make four, and 3 / 4 is 75%. Counting from the stale
  // copy would miss the votes added meanwhile.
  expect((await button(/^A/)).textContent).toBe('A75%');
  expect(await read(survey)).toMatchObject({
    options: [option('a', 3), option('b', 1)],
    voters: ['colleague', 'veteran', 'seafarer'],
  });
});

it('does not count a second vote from another device', async () => {
  await page.signIn('seafarer');
  render(page.wrap(<ActiveSurvey />));
  const b = await button(/^B/);
  // The voter is already listed in the database, but the loaded card does not know it yet. The
  // click must end in the thanks and leave the document as it was.
  const elsewhere = { options: [option('a', 3), option('b', 0)], voters: ['colleague', 'seafarer'] };
  await backend!.admin.db.doc(survey).update(elsewhere);
  fireEvent.click(b);
  await screen.findByText('Katılımınız için teşekkürler!');
  expect(await read(survey)).toMatchObject(elsewhere);
});

it('stores a note of the staff for their company, and keeps one that cannot be stored', async () => {
  await page.signIn('staff');
  render(
    page.wrap(
      <AlertProvider>
        <PageFeedbackWidget companyUid="company" page="fleet" />
      </AlertProvider>,
    ),
  );
  fireEvent.click(await button(/Öneri/));
  const write = async (text: string) => {
    fireEvent.change(await screen.findByRole('textbox'), { target: { value: text } });
    fireEvent.click(await button(/^Öneri Gönder/));
  };
  await write('  Harita büyüsün ');
  // The textarea is ignored so that the typed text cannot pass for the saved note; the spaces
  // around it must be gone.
  await screen.findByText('Harita büyüsün', { ignore: 'textarea' });
  const { docs } = await backend!.admin.db.collection('feedback/company/notes').get();
  const notes = docs.map((note) => note.data()).filter(({ page }) => page === 'fleet');
  expect(notes).toMatchObject([{ text: 'Harita büyüsün', status: 'beklemede' }]);
  // Polled, because the flag on the company may be set later than the note appears.
  await waitFor(async () => expect(await read('users/company')).toMatchObject({ hasPendingFeedback: true }));

  // From here on a write cannot succeed. The button must return from its saving state with the
  // text still in the field.
  await backend!.stop();
  backend = undefined;
  fireEvent.click(screen.getByRole('tab', { name: /Yaz/ }));
  await waitFor(() => screen.getByText('Öneri Gönder'), { timeout: 3000 });
  await write('Yakınlaştırma');
  await screen.findByText('Kaydediliyor...');
  await waitFor(() => screen.getByText('Öneri Gönder'), { timeout: 5000 });
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Yakınlaştırma');
}, 20_000);
