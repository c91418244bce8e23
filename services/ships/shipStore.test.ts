// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { expect, test, vi } from 'vitest';
import { signedInAs } from '@/tests/support/signedInPage';

const backend = signedInAs('company');

test('no save of a ship waits for a sign-in that cannot be renewed, or arrives after all', async () => {
  const { auth } = await import('@/services/backend/auth');
  const { addShips, updateShip } = await import('./shipStore');
  const { deleteShip } = await import('./deleteShip');
  const names = async () =>
    (await backend().admin.db.collection('ships').get()).docs.map((ship) => ship.get('name')).sort();
  const [id] = await addShips('company', [{ name: 'Poyraz' }]);

  const lost = new FirebaseError('auth/network-request-failed', 'lost');
  const renewal = vi.spyOn(auth.currentUser!, 'getIdToken').mockRejectedValue(lost);
  await expect(addShips('company', [{ name: 'Lodos' }])).rejects.toBe(lost);
  await expect(updateShip('company', id!, { operator: 'Lodos' })).rejects.toBe(lost);
  renewal.mockRestore();

  await updateShip('company', id!, { name: 'Karayel' });
  expect(await names()).toEqual(['Karayel', 'Mavi Yıldız']);
  expect(await deleteShip('company', id!, { posts: 0 })).toBe(true);
  expect(await names()).toEqual(['Mavi Yıldız']);
});
