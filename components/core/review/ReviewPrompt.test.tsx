/*
 * Draws the review card with mocked addresses, window opener and account store, and checks when it
 * appears and what a rating sets off. Device storage is the real localStorage, so a second render
 * sees what the first one left there.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Timestamp } from 'firebase/firestore';
import { beforeEach, expect, test, vi } from 'vitest';

/**
 * Both mocks write here, opened addresses and stamped accounts alike, so one list shows what was
 * done.
 */
const events: string[] = [];
vi.mock('@/services/settings', () => ({ addresses: { appStore: 'https://store.example/keldo' } }));
vi.mock('@/services/openExternal', () => ({ openExternal: (address: string) => events.push(address) }));
vi.mock('@/services/account/accountStore', () => ({
  stampReview: async (uid: string) => events.push(uid),
}));
/**
 * Imported after the mocks because the component picks its rating targets while its module loads.
 * Only the store address is set, so there is one rating button.
 */
const { default: ReviewPrompt } = await import('./ReviewPrompt');

const DISMISSED = 'keldo_review_prompt_dismissed_at';
const ago = (hours: number) => new Date(Date.now() - hours * 60 * 60 * 1000).toISOString();
const card = () => screen.queryByRole('region');

beforeEach(() => {
  localStorage.clear();
  // With the cookie question answered the card can come at the first look, without waiting for a
  // timer.
  localStorage.setItem('keldo_cookie_consent', 'true');
  events.length = 0;
});

// The age is counted in whole days: 167 hours make 6 and stay quiet, 168 make 7 and ask again. A
// time that cannot be parsed counts as no dismissal.
test.each([
  ['six days and 23 hours ago', ago(7 * 24 - 1), false],
  ['seven days ago', ago(7 * 24), true],
  ['at no valid time', 'dün', true],
])('dismissed %s', (_when, stored, shown) => {
  localStorage.setItem(DISMISSED, stored);
  render(<ReviewPrompt />);
  expect(card() !== null).toBe(shown);
});

test('waits for the answer to the cookie question, and goes when the account has a review already', async () => {
  localStorage.clear();
  const { rerender } = render(<ReviewPrompt />);
  expect(card()).toBeNull();
  // A refusal is an answer too. Nothing is drawn again here: the component finds it at its next
  // look, within about a second.
  localStorage.setItem('keldo_cookie_consent', 'false');
  await screen.findByRole('region', {}, { timeout: 10_000 });
  rerender(<ReviewPrompt userData={{ reviewCompletedAt: Timestamp.now() }} />);
  expect(card()).toBeNull();
});

test('waits while something else is open and then stays', () => {
  const { rerender } = render(<ReviewPrompt blocked />);
  expect(card()).toBeNull();
  rerender(<ReviewPrompt />);
  expect(card()).not.toBeNull();
  // Being blocked holds back only the first showing; a card that already stands is not taken away.
  rerender(<ReviewPrompt blocked />);
  expect(card()).not.toBeNull();
});

test('a rating opens the store at once, is noted everywhere and ends the asking', async () => {
  const { unmount } = render(<ReviewPrompt userId="deniz" />);
  expect(screen.queryByRole('button', { name: /Trustpilot/ })).toBeNull(); // its address is not set
  fireEvent.click(screen.getByRole('button', { name: "Play Store'da değerlendir" }));
  // Checked right after the click, without waiting: the store has to open within the press itself.
  // The account is stamped only after an import, hence the wait below.
  expect(events).toEqual(['https://store.example/keldo']);
  await vi.waitFor(() => expect(events).toContain('deniz'));
  unmount();

  render(<ReviewPrompt />);
  expect(card()).toBeNull();
  localStorage.removeItem(DISMISSED);
  render(<ReviewPrompt userData={{ reviewCompletedAt: Timestamp.now() }} />);
  expect(card()).toBeNull();
});
