import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const goTo = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);

test('friends: from the request to a running game that both find in their lobby', async () => {
  const ada = await openAs({ name: 'Ada Pusula' }, '/chess');
  const bora = await openAs({ name: 'Bora Sekstant' }, '/jobs');
  await ada.page.getByText('Henüz arkadaşın yok.').waitFor();
  const request = admin().db.doc(`friendRequests/${bora.uid}_${ada.uid}`);
  await request.set({
    ...{ from: bora.uid, to: ada.uid, fromName: 'Bora Sekstant', fromPhoto: null, fromRank: '' },
    ...{ fromVessel: '', seenByTo: false, createdAt: Timestamp.now() },
  });
  await ada.page.getByText('Bora Sekstant').waitFor();
  await expect.poll(async () => (await request.get()).get('seenByTo')).toBe(true);
  await ada.page.getByRole('button', { name: 'Bora Sekstant: isteği kabul et' }).click();

  await ada.page.getByRole('button', { name: 'Oyna: Bora Sekstant' }).click();
  await ada.page.getByRole('button', { name: 'Daveti Gönder' }).click();
  await ada.page.waitForURL('**/chess/game/*');
  await goTo(bora.page, '/chess');
  await bora.page.getByText('Seni oyuna davet etti · hamle başına 2 dk').waitFor();
  await goTo(ada.page, '/chess');
  await ada.page.getByText('Davetin yanıt bekliyor · hamle başına 2 dk').waitFor();

  await bora.page.getByRole('button', { name: 'Ada Pusula: daveti kabul et' }).click();
  await bora.page.waitForURL('**/chess/game/*');
  await ada.page.getByText(/Sıra sende — hamleni yap|Rakip düşünüyor/).waitFor();
  await ada.page.getByRole('button', { name: 'Bora Sekstant ile oyun' }).click();
  await ada.page.waitForURL(bora.page.url());
  expect([...ada.problems, ...bora.problems]).toEqual([]);
});

test('a new round is announced once, and leads to the board', async () => {
  const { page, uid, problems } = await openAs({ name: 'Can Dürbün' }, '/chess');
  const { db } = admin();
  const pairing = { gameId: 'g1', whiteUid: 'deniz', whiteName: 'Deniz', blackUid: uid, blackName: 'Can' };
  await db.doc('tournaments/cup').set({
    ...{
      name: 'Kış Kupası',
      status: 'running',
      scope: 'company',
      companyUid: 'pruva',
      roundCount: 3,
      currentRound: 1,
    },
    ...{ standings: [], startedAt: Timestamp.now() },
  });
  await db.doc('tournaments/cup/rounds/1').set({ roundNumber: 1, pairings: [pairing], byeUid: null });
  await db.doc(`users/${uid}/notifications/round`).set({
    ...{ type: 'tournament_round_paired', tournamentId: 'cup', roundNumber: 1 },
    ...{ createdAt: Timestamp.now(), read: false },
  });
  await page.getByText('Deniz ile eşleştin').waitFor();
  await page.getByRole('button', { name: 'Tahtaya Geç' }).click();
  await page.waitForURL('**/chess/game/g1');

  await goTo(page, '/chess');
  await page.getByText('Şu an açık turnuva yok.').waitFor();
  await page.waitForTimeout(1000);
  expect(await page.getByText('Deniz ile eşleştin').count()).toBe(0);
  expect(problems).toEqual([]);
});
