import { expect, test, vi } from 'vitest';
import { COMPANY, newAddress, siteWithBackend } from './backend';

const { enter, openAs, admin } = siteWithBackend();

const COMPANY_PASSWORD = 'Pusula41';
const COLLEAGUE = { name: 'Ada Liman', password: 'Abcdefg1' };
const AREA = '/company-profile';

type Visitor = Awaited<ReturnType<typeof openAs>>;
const press = ({ page }: Pick<Visitor, 'page'>, name: string, exact = true) =>
  page.getByRole('button', { name, exact }).click();

/** Returns the colleague's address. */
async function addColleague(company: Visitor) {
  const { page } = company;
  const email = newAddress('ada');
  await press(company, 'Ekle');
  const form = page.getByRole('dialog');
  await form.getByLabel('Ad Soyad *').fill(COLLEAGUE.name);
  await form.getByLabel('E-posta *').fill(` ${email} `);
  await form.getByLabel('Şifre *').fill(COLLEAGUE.password);
  await form.getByRole('button', { name: 'Ekle', exact: true }).click();
  await page.getByText('Ada Liman alt kullanıcı olarak eklendi.').waitFor();
  await press(company, 'Tamam');
  return email;
}

test('a colleague sees the profile as soon as the company permits it, and never the end of the account', async () => {
  const company = await openAs(COMPANY, AREA);
  const email = await addColleague(company);
  const colleague = await enter(email, AREA, { password: COLLEAGUE.password });
  await colleague.page.getByText('Erişim Kısıtlandı').waitFor();

  await press(company, 'Ada Liman: Yetkiler');
  const permission = company.page.getByRole('checkbox', { name: 'Profil' });
  await permission.click();
  await vi.waitFor(async () => expect(await permission.getAttribute('aria-checked')).toBe('true'), 10_000);
  await colleague.page.reload();
  await press(colleague, 'Ada Liman: Yetkiler');
  expect(await colleague.page.getByRole('checkbox', { disabled: false }).count()).toBe(0); // the own ones
  expect(await colleague.page.getByText('Hesabı Sil').count()).toBe(0);

  company.page.once('dialog', (box) => box.accept());
  await press(company, 'Ada Liman kullanıcısını sil');
  await company.page.getByText('Ada Liman başarıyla silindi.').waitFor();
  await expect(admin().auth.getUserByEmail(email)).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
  expect(company.problems).toEqual([]);
});

test('a company renames itself and its posts, and goes for good with its password alone', async () => {
  const { db, auth } = admin();
  const company = await openAs(COMPANY, AREA);
  const post = db.doc('jobs/own');
  await post.set({ companyUid: company.uid, companyName: 'Mavi Ufuk', status: 'active' });
  await db.doc('jobs/foreign').set({ companyUid: 'rival', companyName: 'Mavi Ufuk' });

  await press(company, 'Düzenle');
  await company.page.getByLabel('Şirket Adı').fill('Yeni Ufuk');
  await company.page.getByRole('button', { name: 'Kaydet' }).last().click();
  await company.page.getByText('Profil güncellendi ✅').waitFor();
  await press(company, 'Tamam');
  await vi.waitFor(async () => expect((await post.get()).get('companyName')).toBe('Yeni Ufuk'), 15_000);

  await press(company, 'Hesabı Sil');
  const password = company.page.getByLabel('Onaylamak için lütfen şifrenizi girin:');
  await password.fill('yanlis');
  await press(company, 'Hesabımı Sil');
  await company.page.getByText('Hatalı Şifre').waitFor();
  await press(company, 'Tamam');
  expect((await post.get()).exists).toBe(true);

  await password.fill(COMPANY_PASSWORD);
  await press(company, 'Hesabımı Sil');
  await company.page.waitForURL(/login/, { timeout: 30_000 });
  expect((await post.get()).exists).toBe(false);
  expect((await db.doc('jobs/foreign').get()).get('companyName')).toBe('Mavi Ufuk');
  await expect(auth.getUser(company.uid)).rejects.toMatchObject({ code: 'auth/user-not-found' });
});
