import { expect, test } from 'vitest';
import { dateInDays } from '../../seed/dates';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

test('the figures follow the register, and behind each are its people', async () => {
  const { page, uid, problems } = await openAs(COMPANY, '/fleet-analytics');
  const { db } = admin();
  const figure = (name: string) => page.getByRole('button', { name }).first();
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const listed = async () => {
    const people = page.getByRole('dialog').getByRole('listitem');
    await people.first().waitFor();
    const names = await people.locator('p:first-child').allInnerTexts();
    await page.keyboard.press('Escape');
    await people.first().waitFor({ state: 'detached' });
    return names.sort();
  };
  await page.getByText('Her şey yolunda').waitFor();
  await page.getByText('0 aktif ilan').waitFor();
  expect(await page.getByRole('heading', { name: 'Rütbe Dağılımı' }).isVisible()).toBe(false);

  await db.collection('jobs').add({ companyUid: uid, status: 'active', createdAt: new Date() });
  await db.collection('jobs').add({ companyUid: uid, status: 'closed', createdAt: new Date() });
  const hand = (name: string, rank: string, vessel: string, more = {}) =>
    db.collection('crew').add({
      ...{ companyUid: uid, name, rank, vessel, joinDate: dateInDays(-10), contractMonths: '6' },
      ...more,
    });
  await hand('Ada', 'Kaptan (Master)', 'M/V ADA');
  await hand('Bora', 'Aşçı (Cook)', 'M/V ADA', { visaExp: dateInDays(20) });
  await hand('Can', 'Fitter', '', { medicalExp: dateInDays(-3), joinDate: dateInDays(-300) });
  await page.getByText('Toplam 3').waitFor();
  await page.getByText('1 aktif ilan').waitFor();
  await page.getByText('%80').first().waitFor();

  await press(/Kritik Durum/);
  expect(await listed()).toEqual(['Bora', 'Can']);
  await press(/^M\/V ADA/);
  expect(await listed()).toEqual(['Ada', 'Bora']);
  await press(/Süresi Dolmuş/);
  expect(await listed()).toEqual(['Can']);
  await press(/Yaklaşan Bitiş/);
  await page.getByRole('dialog').getByText('Kontrat Bitti').waitFor();
  expect(await listed()).toEqual(['Can']);
  expect(await figure('90g Uyarı').innerText()).toContain('1');

  await page.getByRole('link', { name: 'Personel', exact: true }).last().click();
  for (const [name, count] of [
    ['Toplam', 3],
    ['Gemide', 2],
    ['İzinde', 1],
    ['Kritik', 2],
  ])
    await page.getByRole('button', { name: new RegExp(`^${count}\\s*${name}`) }).waitFor();
  expect(problems).toEqual([]);
});

test('the HR report counts like the page, and prints hostile names as text', async () => {
  const hostile = '<img src=x onerror=alert(1)> & Ortakları';
  const account = { role: 'company', status: 'Chosen', companyName: hostile };
  const { page, uid, problems } = await openAs(account, '/fleet-analytics');
  const { db } = admin();
  const member = {
    companyUid: uid,
    name: '</td><script>document.title="ele geçti"</script>',
    vessel: 'M/V <b>ADA',
  };
  await db.collection('crew').add({ ...member, rank: 'Kaptan (Master)', visaExp: dateInDays(-2) });
  await db.collection('ships').add({ companyUid: uid, name: 'M/V <b>ADA', type: '' });
  await page.getByText('Toplam 1').waitFor();

  await page.getByRole('button', { name: 'İK Raporu Oluştur' }).click();
  const report = page.getByRole('dialog');
  await report.getByText('1 (%100)').waitFor();
  const [paper] = await Promise.all([
    page.waitForEvent('popup'),
    report.getByRole('button', { name: 'PDF' }).click(),
  ]);
  await paper.getByText('Verinin kaynağı:').waitFor();
  expect(await paper.title()).toBe('IK-Raporu-img-src-x-onerror-alert-1-Ortakları');
  expect(await paper.locator('img, script').count()).toBe(0);
  const text = await paper.locator('body').innerText();
  for (const shown of [hostile, member.name, member.vessel, 'BELGE SÜRESİ DOLDU!'])
    expect(text).toContain(shown);

  await page.evaluate(() => {
    window.open = () => null;
  });
  await report.getByRole('button', { name: 'PDF' }).click();
  await page.getByText('Açılır pencere engellendi.').waitFor();
  await page.getByRole('button', { name: 'Tamam' }).click();

  await page.evaluate(() => {
    globalThis.keldoDesktop = { isDesktopShell: true } as typeof globalThis.keldoDesktop;
  });
  await report.getByRole('button', { name: 'PDF' }).click(); // the desktop program needs no further window
  const printed = page.frameLocator('iframe[aria-hidden]').getByText('Verinin kaynağı:');
  await printed.waitFor({ state: 'attached' });
  expect(problems).toEqual([]);
});
