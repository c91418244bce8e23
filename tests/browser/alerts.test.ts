import { expect, test } from 'vitest';
import { site } from './open';

const open = site();
const NOW = { hour: 'now', stored: { keldo_cookie_consent: 'false' } } as const;

test.each(['mouse', 'keyboard'] as const)('a double press by %s leaves the alert open', async (device) => {
  const { page } = await open('/login', NOW);
  const signIn = page.getByRole('button', { name: 'Giriş Yap' });
  const { x, y, width, height } = (await signIn.boundingBox())!;
  await signIn.focus();
  const press = {
    mouse: () => page.mouse.click(x + width / 2, y + height / 2),
    keyboard: () => page.keyboard.press('Enter'),
  }[device];
  await press();
  await page.waitForTimeout(120);
  await press();
  await page.waitForTimeout(400);
  const alert = page.getByRole('alertdialog', { name: 'Eksik Bilgi' });
  expect(await alert.isVisible()).toBe(true);
  await alert.getByRole('button', { name: 'Tamam' }).press('Enter');
  await alert.waitFor({ state: 'detached' });
});

test('"back" closes an alert, then the dialog beneath it, and only then leaves the page', async () => {
  const { page } = await open('/landing', NOW);
  await page.locator('a[href="/login"]').filter({ visible: true }).first().click();
  await page.getByRole('button', { name: 'Şifremi Unuttum?' }).click();
  const dialog = page.getByRole('dialog', { name: 'Şifre Sıfırlama' });
  await dialog.getByRole('button', { name: 'Sıfırlama Linki Gönder' }).click();
  const alert = page.getByRole('alertdialog', { name: 'E-posta Gerekli' });
  await alert.waitFor();

  await page.goBack();
  await alert.waitFor({ state: 'detached' });
  expect(await dialog.isVisible()).toBe(true);
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });
  expect(new URL(page.url()).pathname).toBe('/login');
  await page.goBack();
  await page.waitForURL('**/landing');
});
