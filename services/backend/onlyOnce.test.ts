// @vitest-environment jsdom
import { FirebaseError } from 'firebase/app';
import { expect, test, vi } from 'vitest';
import { PASSWORD } from '@/tests/support/localBackend';
import { signedInAs } from '@/tests/support/signedInPage';

const line = vi.hoisted(() => ({ answersToLose: 0 }));
vi.mock('firebase/firestore', async (load) => {
  const client = await load<typeof import('firebase/firestore')>();
  const runTransaction: typeof client.runTransaction = async (...call) => {
    const result = await client.runTransaction(...call).catch((error) => {
      if (line.answersToLose === 0) throw error;
    });
    if (line.answersToLose === 0) return result as Awaited<ReturnType<(typeof call)[1]>>;
    line.answersToLose--;
    throw new FirebaseError('unavailable', 'The answer was lost.');
  };
  return { ...client, runTransaction };
});

const backend = signedInAs('company');

const stored = async (path: string) => (await backend().admin.db.doc(path).get()).data();
/** It arrives, but the company's device hears nothing of that, and tries again. */
async function unheard(deed: () => Promise<unknown>, answers = 1) {
  line.answersToLose = answers;
  await deed();
  expect(line.answersToLose).toBe(0);
}

test.each([1, 2])('new staff can sign in, and who is removed cannot any more: %i lost', async (answers) => {
  const { createStaff, deleteStaff } = await import('@/services/company/staff/staffStore');
  const email = 'lodos@keldo.example';
  const permissions = { crew: true, fleet: false, jobs: false, ai: false, profile: false };
  await unheard(
    () => createStaff('company', { name: 'Lodos Yelken', email, password: PASSWORD, permissions }),
    answers,
  );
  const { uid } = await backend().admin.auth.getUserByEmail(email);
  expect(await stored(`users/${uid}`)).toMatchObject({ companyUid: 'company', email });

  const member = (await stored(`users/company/subUsers/${uid}`)) as Parameters<typeof deleteStaff>[1];
  await unheard(() => deleteStaff('company', { ...member, id: uid }));
  await expect(backend().admin.auth.getUser(uid)).rejects.toMatchObject({ code: 'auth/user-not-found' });
});

test('who has been put on a ship is there, and what was deleted is gone', async () => {
  const { assignToShip } = await import('@/services/crew/crewDuties');
  const { deleteMember } = await import('@/services/crew/deleteMember');
  const { deletePost } = await import('@/services/jobs/companyPosts');
  const vessel = 'Mavi Yıldız';
  await unheard(() => assignToShip('c1', undefined, { vessel } as Parameters<typeof assignToShip>[2]));
  expect(await stored('crew/c1')).toMatchObject({ vessel });
  await unheard(() => deleteMember('c1', 'company', async () => {}));
  await unheard(() => deletePost('j3'));
  expect([await stored('crew/c1'), await stored('jobs/j3')]).toEqual([undefined, undefined]);
});
