import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const DESKTOP = { width: 1440, height: 900 };
const bubble = (page: Page, text: string) => page.locator('article', { hasText: text });
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function write(page: Page, text: string) {
  const field = page.getByRole('textbox', { name: 'Mesaj', exact: true });
  await field.fill(text);
  await field.press('Enter');
}
async function choose(page: Page, text: string, entry: string) {
  await bubble(page, text).click({ button: 'right' });
  await page.getByRole('dialog').getByRole('button', { name: entry, exact: true }).click();
}
/** What the inbox and the sidebar say of new messages. */
const unread = async (page: Page) => [
  await page
    .locator('main header b')
    .first()
    .innerText({ timeout: 100 })
    .catch(() => ''),
  await page
    .locator('aside')
    .getByRole('link', { name: /^Mesajlar/ })
    .innerText(),
];

/** A company, its staff and two seafarers, the first of whom has applied. */
async function openOffice() {
  const company = await openAs(
    { role: 'company', status: 'Chosen', companyName: 'Pruva Denizcilik' },
    '/company-chats',
  );
  const staff = await openAs(
    { role: 'sub-user', status: 'Chosen', companyUid: company.uid, name: 'İpek' },
    '/company-chats',
  );
  const ada = await openAs({ name: 'Ada Kıyı', documents: { passport: { hasFile: true } } }, '/chats');
  for (const { page } of [company, ada]) await page.setViewportSize(DESKTOP);
  const application = `job-${ada.uid}`;
  const { db } = admin();
  // What the server opens a moment after an application: the open pages would be refused before that, and say so.
  const access = { companyUid: company.uid, uid: ada.uid, open: true, known: true };
  await db.doc(`companyAccess/${company.uid}_${ada.uid}`).set(access);
  await db.doc(`applications/${application}`).set({
    ...{ companyUid: company.uid, companyName: 'Pruva Denizcilik', jobTitle: 'Kaptan', status: 'pending' },
    ...{ candidateUid: ada.uid, candidateName: 'Ada Kıyı', appliedAt: new Date() },
    ...{ lastMessage: 'Başvurumu gönderdim', lastMessageTime: new Date(), unreadCompany: true },
  });
  return { company, staff, ada, application };
}

test('a company, its staff and an applicant talk: one side speaks with one voice', async () => {
  const { company, staff, ada } = await openOffice();
  const [office, desk, sea] = [company.page, staff.page, ada.page];
  await office.getByRole('button', { name: 'Ada Kıyı, Kaptan, okunmamış mesaj var' }).waitFor();
  await expect.poll(() => unread(office)).toEqual([expect.stringMatching(/^1/), expect.stringMatching(/1$/)]);
  await row(sea, 'Pruva Denizcilik, Kaptan').click();
  await office.getByRole('button', { name: /^Ada Kıyı, Kaptan/ }).click();
  await expect.poll(() => unread(office)).toEqual(['', 'Mesajlar']);

  const hostile = '<img src=x onerror=alert(1)> javascript:alert(2)';
  await write(office, hostile);
  await bubble(sea, hostile).waitFor();
  expect(await bubble(sea, hostile).locator('img, a').count()).toBe(0);
  await sea.bringToFront();
  await bubble(office, hostile).locator('..').getByLabel('Okundu').waitFor();

  // On a phone the room fills the window.
  await desk.getByRole('button', { name: /^Ada Kıyı, Kaptan/ }).click();
  await desk.waitForURL('**/chat/job-*');
  await choose(desk, hostile, 'Yanıtla');
  await write(desk, 'Yarın görüşelim');
  const answer = bubble(sea, 'Yarın görüşelim');
  await answer.getByText(hostile).waitFor();
  expect(await answer.innerText()).toContain('Pruva Denizcilik');
  await choose(sea, 'Yarın görüşelim', '🔥');
  await bubble(office, 'Yarın görüşelim').locator('..').getByText('🔥').waitFor();

  // The paper's entry has lost its file.
  const told: string[] = [];
  office.on('dialog', (box) => {
    told.push(box.message());
    void box.accept();
  });
  await sea.getByRole('button', { name: 'Paylaş' }).click();
  await sea.getByRole('button', { name: 'Pasaport' }).click();
  await bubble(office, 'Pasaport').getByRole('button', { name: 'Pasaport' }).click();
  await expect.poll(() => told).toEqual([expect.stringContaining('Bu dosya artık sunucuda yok')]);

  await choose(office, 'Yarın görüşelim', 'Herkesten Sil'); // what a colleague wrote is the company's own
  for (const page of [office, desk, sea]) await page.getByText('Bu mesaj silindi').waitFor();
  expect([company.problems, staff.problems, ada.problems]).toEqual([[], [], []]);
});

test('a chat that nobody knows, or that belongs to others, says so and leads back', async () => {
  const { page, uid } = await openAs({ name: 'Bora Çapa' }, '/chats');
  await admin()
    .db.doc('applications/foreign-one')
    .set({ companyUid: 'x', candidateUid: 'y', status: 'pending' });
  for (const id of ['foreign-one', 'nobody', 'x_y', 'support_x', [uid, 'nobody'].sort().join('_')]) {
    await page.goto(new URL(`/chat/${id}`, page.url()).href);
    await page.getByRole('heading', { name: 'Sohbet bulunamadı' }).waitFor();
  }
  await page.getByRole('button', { name: 'Mesajlara dön' }).click();
  await page.waitForURL('**/chats');
});

test('an archived chat lies in the other half for the whole company, a muted one says so', async () => {
  const { company, staff } = await openOffice();
  const { page } = company;
  page.on('dialog', (box) => box.accept());
  const menu = async (entry: string) => {
    await page.getByRole('button', { name: 'Sohbet menüsü' }).click();
    await page.getByRole('menuitem', { name: entry }).click();
  };
  await page.getByRole('button', { name: /^Ada Kıyı, Kaptan/ }).click();
  await menu('Sessize Al');
  await menu('Sesi Aç');
  await menu('Arşive Taşı');
  await page.getByText('Bir sohbet seçin').waitFor();
  for (const tab of [page, staff.page]) {
    await tab.getByText('Henüz mesaj yok').waitFor();
    await tab.getByRole('button', { name: 'Arşiv', exact: true }).click();
    await row(tab, 'Ada Kıyı, Kaptan').waitFor();
  }
});
