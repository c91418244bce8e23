// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { functionsAwake, startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';

let backend: LocalBackend;
beforeAll(async () => {
  backend = await startWithPeople();
  await functionsAwake(backend.admin);
}, 60_000);
afterAll(() => backend?.stop());

test('whose sign-in cannot be renewed reads that the line is lost; who has none, that one is needed', async () => {
  const page = await openPage(backend);
  const { auth } = await import('./auth');
  const { callFunction } = await import('./callFunction');
  await page.signIn('seafarer');
  const lost = new FirebaseError('auth/network-request-failed', 'lost');
  const renewal = vi.spyOn(auth.currentUser!, 'getIdToken').mockRejectedValue(lost);
  const answer = () => callFunction('getSecureDocumentUrl').catch(({ code }) => code);
  expect(await answer()).toBe('functions/unavailable');
  renewal.mockRestore();
  expect(await answer()).toBe('functions/invalid-argument');
  await page.signOut();
  expect(await answer()).toBe('functions/unauthenticated');
});
