import { expect, test } from 'vitest';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const ADDRESS = '/company-jobs';

test('a post is checked, published, found by a seafarer, closed and deleted', async () => {
  const company = await openAs(COMPANY, '/(company)');
  const { page, uid } = company;
  await admin().db.doc('ships/ufuk').set({ companyUid: uid, name: 'M/V UFUK', type: 'Bulk Carrier' });
  const boxes: string[] = [];
  page.on('dialog', (box) => {
    boxes.push(box.message());
    box.accept();
  });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await page.goto(new URL(ADDRESS, page.url()).href);

  await press('Yeni İlan');
  const form = page.getByRole('dialog', { name: 'Yeni İlan Oluştur' });
  const publish = form.getByRole('button', { name: 'Yayınla' });
  await publish.click();
  await page.getByText('İlan başlığı ve pozisyon zorunludur.').first().waitFor();
  await press('Tamam');
  await form.getByLabel('Pozisyon *').click();
  await page.getByRole('option', { name: 'Aşçı (Cook)' }).click();
  await form.getByLabel('Gemi Adı *').click();
  await page.getByRole('option', { name: 'M/V UFUK' }).click();
  await press('Akıllı İlan Metni Üret');
  await press('Tamam');
  expect(await form.getByLabel('İlan Başlığı *').inputValue()).toBe('M/V UFUK Gemisine Aşçı (Cook) Aranıyor');

  await form.getByLabel('Lokasyon').fill('Ara: 0532 000 17 24');
  await publish.click();
  await page.getByRole('heading', { name: 'İlan metninde iletişim bilgisi var' }).waitFor();
  await press('Tamam');
  await form.getByLabel('Lokasyon').fill('Karadeniz');
  await form.getByLabel('Gereksinimler').fill('Tercihen evli');
  await publish.click();
  await page.getByText('medeni hal / aile durumu ayrımcılığı').waitFor();
  await press('Yine de Yayınla');
  await page.getByText('İlan yayınlandı ✅').waitFor();
  await press('Tamam');

  const cook = await openAs({ name: 'Ada', position: 'Aşçı (Cook)' }, '/jobs');
  await cook.page.getByText('M/V UFUK Gemisine Aşçı (Cook) Aranıyor').first().waitFor();

  const [post] = (await admin().db.collection('jobs').where('companyUid', '==', uid).get()).docs;
  await page.goto(new URL(`/job/applicants/${post!.id}`, page.url()).href);
  await page.getByRole('dialog', { name: 'Başvuranlar' }).getByText(post!.get('title')).waitFor();
  expect(page.url()).toMatch(/company-jobs$/);
  await page.keyboard.press('Escape');

  await press('Kapat');
  await page.getByRole('button', { name: 'Aktifleştir' }).waitFor();
  await press('Sil');
  await page.getByText('Henüz ilan yok').waitFor();
  expect(boxes).toEqual([expect.stringContaining('kapatmak'), expect.stringContaining('kalıcı olarak')]);
  expect([...company.problems, ...cook.problems]).toEqual([]);
});

test('an address opens the form for a rank and a ship, and staff without the permission stay outside', async () => {
  const company = await openAs(COMPANY, `${ADDRESS}?openCreate=true&position=Fitter&ship=M%2FV%20ADA`);
  const form = company.page.getByRole('dialog', { name: 'Yeni İlan Oluştur' });
  await form.getByText('M/V ADA').waitFor();
  await form.getByText('Fitter', { exact: true }).waitFor();

  const staff = { role: 'sub-user', status: 'Chosen', companyUid: company.uid, permissions: { crew: true } };
  const { page } = await openAs(staff, '/(company)/crew');
  await page.goto(new URL(ADDRESS, page.url()).href);
  await page.getByText('Erişim Kısıtlandı').waitFor();
});
