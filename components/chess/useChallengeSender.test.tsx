/*
 * Checks against a local backend which player cards end up in a game when a challenge is sent. One
 * test goes through its cases in order: refused while signed out, sent with data from account,
 * crew records and chess profile, then sent with a given rating. Later steps rely on documents
 * that earlier ones wrote.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { useAuth } from '@/components/core/useAuth';
import type { LocalBackend } from '@/tests/support/localBackend';
import { startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';

let backend: LocalBackend;
let page: Awaited<ReturnType<typeof openPage>>;
beforeAll(async () => {
  backend = await startWithPeople();
  page = await openPage(backend);
}, 60_000);
// `backend` is still unassigned when the start itself failed.
afterAll(() => backend?.stop());

test('a challenge shows who sends it, by the account and the newest crew record', async () => {
  const { db } = backend.admin;
  const { useChallengeSender } = await import('./useChallengeSender');
  // Rendered together with `useAuth`, so that the test can wait for the account before it sends.
  const { result } = renderHook(() => ({ ...useChallengeSender(), ...useAuth() }), {
    wrapper: ({ children }) => page.wrap(children),
  });
  await expect(result.current.sendChallengeTo({ uid: 'colleague', name: 'Poyraz' }, 1)).rejects.toThrow(
    'Oturum bulunamadı.',
  );

  await db.doc('users/seafarer').update({ position: 'Aşçı' });
  await db.doc('crew/c1').update({ vessel: 'Yakamoz', createdAt: new Date(1000) });
  // Newer than c1, 2000 against 1000, so its company must win, and its empty vessel must not fall
  // back to "Yakamoz".
  await db
    .doc('crew/c2')
    .set({ userUid: 'seafarer', companyUid: 'rival', vessel: '', createdAt: new Date(2000) });
  await db.doc('chessProfiles/colleague').set({ uid: 'colleague', rating: 1432 });
  await page.signIn('seafarer');
  await waitFor(() => expect(result.current.userData?.position).toBe('Aşçı'), { timeout: 20_000 });

  const send = async (rating?: number) => {
    const id = await result.current.sendChallengeTo({ uid: 'colleague', name: 'Poyraz', rating }, 1 / 30);
    const game = (await db.doc(`games/${id}`).get()).data()!;
    expect(await result.current.sendChallengeTo({ uid: 'colleague', name: 'Poyraz' }, 24)).toBe(id); // still open
    // Closes the game, so that the next `send` gets a new one.
    await db.doc(`games/${id}`).update({ status: 'declined' });
    // Descending by uid: "seafarer" comes before "colleague", whichever colour each was given.
    return [game.white, game.black].sort((one, other) => (one.uid < other.uid ? 1 : -1));
  };
  const [me, opponent] = await send();
  expect(me).toEqual({
    ...{ uid: 'seafarer', name: 'Deniz Akıntı', photoURL: null, rank: 'Aşçı', rating: 1200 },
    ...{ vessel: '', companyUid: 'rival' },
  });
  // No rating was passed, so 1432 comes from the chess profile.
  expect(opponent).toMatchObject({ name: 'Poyraz', rating: 1432, vessel: null });

  // A further challenge must leave the sender's unchanged profile unwritten.
  const { updateTime } = await db.doc('chessProfiles/seafarer').get();
  expect((await send(1500))[1]).toMatchObject({ rating: 1500 });
  expect((await db.doc('chessProfiles/seafarer').get()).updateTime).toEqual(updateTime);
});
