import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { newAddress, siteWithBackend } from './backend';

const { open, admin } = siteWithBackend();

const TEXTS = {
  'Ad Soyad *': 'Deniz Kumsal ',
  'Telefon Numaranız *': '0500 000 00 00',
  'Mesajınız *': ' İlanım görünmüyor. ',
};
const PHOTO = { name: 'güverte 1.png', mimeType: 'image/png', buffer: Buffer.from('photo') };
const COMMIT = /documents:commit/;
const PATIENCE = { timeout: 10_000 };
const FAILED = 'Mesajınız gönderilemedi. Lütfen daha sonra tekrar deneyin.';

async function openForm() {
  const { page, problems } = await open('/iletisim');
  const notices: string[] = [];
  page.on('dialog', (dialog) => {
    notices.push(dialog.message());
    return dialog.accept();
  });
  return { page, problems, notices };
}
async function fill(page: Page, email: string, texts: Partial<typeof TEXTS> = {}) {
  const fields = { ...TEXTS, 'E-Posta Adresiniz *': email, ...texts };
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label).fill(text);
}
async function choose(page: Page, file: typeof PHOTO) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Fotoğraf Yüklemek İçin Tıklayın' }).click();
  await (await chooser).setFiles(file);
}
const send = (page: Page) => page.getByRole('button', { name: 'Gönder', exact: true }).click();
const waitForSuccess = (page: Page) => page.getByRole('button', { name: 'Gönderildi ✓' }).waitFor();
const messages = async (email: string) =>
  (await admin().db.collection('contact_messages').where('email', '==', email).get()).docs.map((one) =>
    one.data(),
  );

it('stores a message with its photo as typed, then empties the form', async () => {
  const { page, problems, notices } = await openForm();
  const email = newAddress('deniz');
  await fill(page, email);
  await choose(page, PHOTO);
  await page.getByText(PHOTO.name).waitFor();
  await send(page);
  await waitForSuccess(page);
  const [stored, ...others] = await messages(email);
  const { createdAt, deleteAt, imageUrl, ...texts } = stored!;
  expect([texts, others, problems, notices]).toEqual([
    {
      name: 'Deniz Kumsal ',
      email,
      phone: '0500 000 00 00',
      subject: '',
      message: ' İlanım görünmüyor. ',
      status: 'new',
    },
    [],
    [],
    [],
  ]);
  expect((deleteAt.toMillis() - createdAt.toMillis()) / 86_400_000).toBeCloseTo(20, 1);
  expect(decodeURIComponent(imageUrl)).toMatch(/contact_images\/\d{13}_güverte 1\.png\?/);
  expect(await (await fetch(imageUrl)).text()).toBe('photo');

  await page.getByRole('button', { name: 'Gönder', exact: true }).waitFor();
  expect(await page.getByLabel('Mesajınız *').inputValue()).toBe('');
  await page.getByRole('button', { name: 'Fotoğraf Yüklemek İçin Tıklayın' }).waitFor();
});

it('says what is wrong and sends nothing', async () => {
  const { page, notices } = await openForm();
  const email = newAddress('yanlis');
  await choose(page, { ...PHOTO, name: 'belge.pdf', mimeType: 'application/pdf' });
  await choose(page, { ...PHOTO, buffer: Buffer.alloc(10 * 1024 * 1024 + 1) });
  await fill(page, email, { 'Mesajınız *': '  123456789  ' });
  await send(page);
  await fill(page, 'yanlis@ornek');
  await send(page);
  await page.evaluate(() => {
    localStorage[`contact_limit_${new Date().toISOString().slice(0, 10)}`] = '3';
  });
  await fill(page, email);
  await send(page);
  expect(notices).toEqual([
    'Bu dosya türü desteklenmiyor.',
    'Seçilen fotoğraf 10 MB boyutundan büyük olamaz.',
    'Mesajınız en az 10 karakter olmalıdır.',
    'Geçerli bir e-posta adresi giriniz.',
    'Güvenlik nedeniyle günde en fazla 3 kez mesaj gönderebilirsiniz.',
  ]);
  expect(await messages(email)).toEqual([]);
});

it('reports a lost connection, keeps the form and sends the message once', async () => {
  const { page, notices } = await openForm();
  const email = newAddress('gemiden');
  await fill(page, email);
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  await send(page);
  await expect.poll(() => notices, PATIENCE).toEqual([FAILED]);
  await page.context().setOffline(false);

  // The message arrives, and only the answer is lost.
  await page.route(COMMIT, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await send(page);
  await expect.poll(() => notices, PATIENCE).toEqual([FAILED, FAILED]);
  await page.unroute(COMMIT);
  expect(await page.getByLabel('Mesajınız *').inputValue()).toBe(TEXTS['Mesajınız *']);
  await send(page);
  await waitForSuccess(page);
  expect(await messages(email)).toHaveLength(1);
});
