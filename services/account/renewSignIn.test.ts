// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { functionsAwake, startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';

vi.mock('@/utils/pause', () => ({ pause: async () => {} }));

let backend: LocalBackend;
beforeAll(async () => {
  backend = await startWithPeople();
  await functionsAwake(backend.admin);
}, 60_000);
afterAll(() => backend?.stop());

test('new staff may write for their company also when the line failed at the first renewal', async () => {
  const claim = (claims: object) => backend.admin.auth.setCustomUserClaims('staff', claims);
  await claim({});
  await (await openPage(backend)).signIn('staff');
  await claim({ companyUid: 'company' });
  const { auth } = await import('@/services/backend/auth');
  const user = auth.currentUser!;
  expect((await user.getIdTokenResult()).claims.companyUid).toBeUndefined();

  const lost = new FirebaseError('auth/network-request-failed', 'lost');
  vi.spyOn(user, 'getIdToken').mockRejectedValueOnce(lost);
  const { renewSignIn } = await import('./renewSignIn');
  await renewSignIn({ uid: 'staff', role: 'sub-user', companyUid: 'company' } as Parameters<
    typeof renewSignIn
  >[0]);
  expect((await user.getIdTokenResult()).claims.companyUid).toBe('company');
});
