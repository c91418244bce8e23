// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { LocalBackend } from '@/tests/support/localBackend';
import { moveIn, tidyUp } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';

let backend: LocalBackend;
beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  await tidyUp(backend.admin);
}, 30_000);
afterAll(() => backend?.stop());

it('a sign-in that cannot be renewed fails what is being saved, and nothing after it', async () => {
  const page = await openPage(backend);
  const { user } = await page.signIn('seafarer');
  const { updateAccountNow } = await import('../account/updateAccountNow');
  const noLine = new FirebaseError('auth/network-request-failed', 'Error (auth/network-request-failed).');

  const renewal = vi.spyOn(user, 'getIdToken').mockRejectedValue(noLine);
  await expect(updateAccountNow('seafarer', { bio: 'Liman' })).rejects.toThrow('network');
  renewal.mockRestore();
  await updateAccountNow('seafarer', { bio: 'Sefer' });
  expect((await backend.admin.db.doc('users/seafarer').get()).get('bio')).toBe('Sefer');
});
