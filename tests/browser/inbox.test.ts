import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

/** With the open chat beside the list. */
async function openInbox() {
  const { page, uid } = await openAs({ name: 'Ada Kıyı' }, '/chats');
  await page.setViewportSize({ width: 1440, height: 900 });
  return { page, uid };
}

/** What the inbox and the sidebar say of new messages. */
const unread = async (page: Page) => [
  await page.locator('main header b').allInnerTexts(),
  await page
    .locator('aside')
    .getByRole('link', { name: /^Mesajlar/ })
    .innerText(),
];

test('two people become friends and talk, and every count of what is new agrees', async () => {
  const { page: ada, uid } = await openInbox();
  const { page: bora, uid: friend } = await openAs({ name: 'Bora Çapa' }, '/chat/new-dm');
  await ada.getByText('Henüz mesaj yok').waitFor();
  await bora.getByRole('link', { name: 'Oyuncu Bul' }).waitFor();
  await admin()
    .db.doc(`friendRequests/${friend}_${uid}`)
    .set({ from: friend, to: uid, fromName: 'Bora Çapa', fromVessel: 'M/V YOSUN', seenByTo: false });

  await ada.getByRole('button', { name: 'Bora Çapa: Kabul et' }).click();
  await ada.getByRole('button', { name: 'Bora Çapa, Sohbet başlat' }).waitFor();
  await bora.getByRole('button', { name: 'Ada Kıyı ile mesajlaş' }).click();
  await bora.getByRole('textbox').fill('Selam!');
  await bora.keyboard.press('Enter');

  const row = ada.getByRole('button', { name: 'Bora Çapa, Direkt Mesaj, okunmamış mesaj var' });
  await row.waitFor();
  await expect.poll(() => unread(ada)).toEqual([[expect.stringMatching(/^1/)], expect.stringMatching(/1$/)]);
  await row.click();
  await ada.getByRole('region', { name: 'Bora Çapa', exact: true }).getByText('Selam!').first().waitFor();
  await expect.poll(() => unread(ada)).toEqual([[], 'Mesajlar']);
});

test('an archived chat moves to the other half of the inbox and back', async () => {
  const { page, uid } = await openInbox();
  const application = { candidateUid: uid, companyUid: 'pruva', companyName: 'Pruva', jobTitle: 'Kaptan' };
  await admin()
    .db.doc(`applications/job-${uid}`)
    .set({ ...application, status: 'pending', appliedAt: new Date(), lastMessageTime: new Date() });
  page.on('dialog', (box) => box.accept());
  const chat = page.getByRole('button', { name: 'Pruva, Kaptan' });
  for (const [tab, action] of [
    ['Arşiv', 'Arşive Taşı'],
    ['Aktif', 'Arşivden Çıkar'],
  ] as const) {
    await chat.click();
    await page.getByRole('button', { name: 'Sohbet menüsü' }).click();
    await page.getByRole('menuitem', { name: action }).click();
    await chat.waitFor({ state: 'detached' });
    await page.getByText('Bir sohbet seçin').waitFor();
    await page.getByRole('button', { name: tab, exact: true }).click();
    await chat.waitFor();
  }
});
