import { expect, test } from 'vitest';
import { PROFILE_FIELDS } from '../../utils/profile/calculateProfileCompletion';
import { siteWithBackend } from './backend';
import { goBack } from './open';

const { openAs, admin } = siteWithBackend();

test('the home names what the profile lacks and leads to where it is filled', async () => {
  const filled = Object.fromEntries(PROFILE_FIELDS.map(({ key }) => [key, 'dolu']));
  const account = {
    ...filled,
    photoURL: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>',
    gemiadamiData: {},
    location: '',
    goal: '',
  };
  const { page, uid, problems } = await openAs(
    { ...account, experience: [{ company: 'Poyraz', duration: '14' }] },
    '/(app)',
  );
  const press = (name: string) => page.getByRole('button', { name });
  await press('%90 Tamamlandı · 2 eksik').click();
  await page.getByText('1 / 2').waitFor();
  await press('Bu adımı atla →').click();
  await page.getByText('Kariyer Hedefini Belirle').waitFor();
  await press('Kapat').last().click();

  await press('%90 Tamamlandı · 2 eksik').click();
  await press('Şehir Seç').click();
  await page.getByRole('button', { name: 'Konum', exact: true }).click();
  await page.getByPlaceholder('Şehir adı veya plaka (örn. 34)').fill('034');
  await page.getByRole('option').click();
  await press('Değişiklikleri Kaydet').click();
  await page.getByText('Profil bilgileriniz güncellendi.').waitFor();
  await press('Tamam').click();
  expect((await admin().db.doc(`users/${uid}`).get()).get('location')).toBe('İstanbul');

  await goBack(page);
  await press('%95 Tamamlandı · 1 eksik').waitFor();
  await press('1 yıl 2 ay').click();
  await page.getByRole('heading', { name: 'Poyraz' }).waitFor();
  await page.goBack();
  await press('Deniz hizmetimi gör').waitFor();
  expect(problems).toEqual([]);
});
