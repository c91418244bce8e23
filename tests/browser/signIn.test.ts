import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { COMPANY, newAddress, siteWithBackend } from './backend';
import { cutTexts } from './cutTexts';
import { holdScripts } from './open';

const { open, openAs, admin, linkFor } = siteWithBackend({ options: ['--google-test-sign-in'] });
const PASSWORD = 'Pusula41';

async function answer(page: Page, title: string, button = 'Tamam') {
  const dialog = page.getByRole('alertdialog', { name: title });
  const message = await dialog.getByRole('paragraph').innerText();
  await dialog.getByRole('button', { name: button, exact: true }).click();
  return message;
}
async function submit(page: Page, email: string, password = PASSWORD) {
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill(password);
  await page.getByLabel('login_password_input').press('Enter');
}
async function choosePosition(page: Page, prompt: string, position: string) {
  await page.getByRole('button', { name: prompt }).click();
  await page.getByRole('dialog').getByRole('button', { name: position, exact: true }).click();
}
async function tickAll(page: Page) {
  for (const box of await page.getByRole('checkbox').all()) await box.check();
}
async function accountOf(email: string) {
  const { uid } = await admin().auth.getUserByEmail(email);
  return admin().db.doc(`users/${uid}`);
}
const dataOf = async (email: string) => (await (await accountOf(email)).get()).data();

test('a seafarer registers, confirms the address and reaches the activation', async () => {
  const { page, problems } = await open('/login');
  const email = newAddress('selin');
  await page.getByRole('tab', { name: 'Kayıt Ol' }).click();
  await page.getByLabel('Ad', { exact: true }).fill('Selin');
  await page.getByLabel('Soyad').fill('Aydoğan');
  await page.getByLabel('Telefon').fill('0532 418 27 06');
  await choosePosition(page, 'Pozisyon Seçin', 'Kaptan (Master)');
  await page.getByRole('checkbox').first().check();
  await page.getByLabel('login_email_input').fill(`ş${email.slice(1)}`);
  await page.getByLabel('login_password_input').fill(PASSWORD);
  await page.locator('form').evaluate((form: HTMLFormElement) => {
    form.requestSubmit();
    form.requestSubmit(); // a double press must not answer the question
  });
  await answer(page, 'E-postanızı Kontrol Edin', 'Düzelt ve devam et');
  await answer(page, 'E-postanı Doğrula');
  expect(await dataOf(email)).toMatchObject({
    role: 'candidate',
    name: 'Selin Aydoğan',
    phone: '+905324182706',
    position: 'Kaptan (Master)',
    analyticsConsent: false,
    analyticsConsentAt: null,
  });

  const signIn = page.getByRole('button', { name: 'Giriş Yap' });
  await signIn.click();
  await answer(page, 'E-posta Doğrulaması Gerekli');
  await page.goto(await linkFor(email));
  await page.getByRole('link', { name: 'Uygulamaya dön' }).click();
  await page.waitForURL('**/login');
  await submit(page, email);
  await page.waitForURL('**/activation');

  // Activated on the phone: this device remembers otherwise, and asks before it leads anywhere.
  const start = new URL('/', page.url()).href;
  await page.goto('about:blank');
  await (await accountOf(email)).update({ gemiadamiData: { personalInfo: { name: 'SELİN' } } });
  const seen: string[] = [];
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  await page.goto(start);
  await page.getByRole('heading', { name: /Selin/ }).waitFor();
  expect(seen.filter((address) => address.includes('activation'))).toEqual([]);
  expect(problems).toEqual([]);
});

test('a company registers in English and stays in it', async () => {
  const { page, problems } = await open('/login?mode=register&role=company&lang=en');
  const email = newAddress('pruva');
  await page.getByRole('textbox', { name: 'Company Name' }).fill('Pruva Denizcilik');
  await tickAll(page);
  await submit(page, email);
  await answer(page, 'Verify Your Email', 'OK');
  expect(new URL(page.url()).search, 'a reload does not begin another registration').toBe('');
  await page.request.get(await linkFor(email));
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.waitForURL('**/verification');
  await expect
    .poll(() => dataOf(email))
    .toMatchObject({ companyName: 'Pruva Denizcilik', isAuthorizedRepresentative: true, dil: 'en' });
  expect(problems).toEqual([]);
});

test('another language and “back” keep what was typed, except the password', async () => {
  const { page } = await open('/login');
  await page.getByRole('tab', { name: 'Kayıt Ol' }).click();
  await page.getByLabel('Soyad').fill('Aydoğan');
  await choosePosition(page, 'Pozisyon Seçin', 'Kaptan (Master)');
  await page.getByLabel('login_email_input').fill('selin@ornek.com');
  await page.getByLabel('login_password_input').fill(PASSWORD);
  await page.getByRole('radio', { name: 'English' }).click();
  await page.waitForFunction(() => document.documentElement.lang === 'en');
  await page.getByRole('button', { name: 'Kaptan (Master)' }).waitFor();
  const typed = ['Last Name', 'login_email_input', 'login_password_input'];
  expect(await Promise.all(typed.map((label) => page.getByLabel(label).inputValue()))).toEqual([
    'Aydoğan',
    'selin@ornek.com',
    '',
  ]);
  expect(await page.evaluate(() => sessionStorage.length)).toBe(0);

  await page.goto(new URL('/jobs', page.url()).href);
  await page.goBack();
  await expect.poll(() => page.getByLabel('Last Name').inputValue()).toBe('Aydoğan');
  await page.goto(new URL('/login?mode=register', page.url()).href);
  expect(await page.getByLabel('Last Name').inputValue(), 'a new visit may be somebody else’s').toBe('');
});

test('a seafarer registers in Georgian and goes on in Turkish', async () => {
  const { page, problems } = await open('/login?mode=register&lang=ka');
  const email = newAddress('giorgi');
  await page.getByLabel('სახელი', { exact: true }).fill('Giorgi');
  await page.getByLabel('გვარი').fill('Beridze');
  await page.getByLabel('ტელეფონი').fill('5324182706');
  await choosePosition(page, 'აირჩიეთ თანამდებობა', 'კაპიტანი');
  await tickAll(page);
  await submit(page, email);
  await answer(page, 'დაადასტურეთ ელ-ფოსტა', 'კარგი');
  await page.request.get(await linkFor(email));
  await page.getByRole('button', { name: 'შესვლა' }).click();
  await page.waitForURL('**/activation');
  await page.waitForFunction(() => document.documentElement.lang === 'tr');
  expect(problems).toEqual([]);
});

test.each(['tr', 'en', 'ka'])('every text fits a phone: %s', async (language) => {
  for (const form of ['mode=login', 'mode=register', 'mode=register&role=company']) {
    const { page } = await open(`/login?${form}&lang=${language}`);
    await page.getByLabel('login_email_input').waitFor();
    expect([form, await page.evaluate(cutTexts)]).toEqual([form, []]);
  }
});

test('who registers once more corrects what was typed wrong', async () => {
  const { page } = await open('/login');
  const email = 'yanlis.rakam@ornek.com';
  for (const phone of ['0532 418 27 06', '00995 599 12 34 56']) {
    await page.getByRole('tab', { name: 'Kayıt Ol' }).click();
    await page.getByLabel('Ad', { exact: true }).fill('Selin');
    await page.getByLabel('Soyad').fill('Aydoğan');
    await page.getByLabel('Telefon').fill('');
    await page.getByLabel('Telefon').pressSequentially(phone);
    await choosePosition(
      page,
      phone.startsWith('00') ? 'Kaptan (Master)' : 'Pozisyon Seçin',
      'Kaptan (Master)',
    );
    await page.getByRole('checkbox').first().check();
    await submit(page, email);
    await answer(page, 'E-postanı Doğrula');
  }
  expect(await dataOf(email)).toMatchObject({ phone: '+995599123456', role: 'candidate' });
});

test('whatever fails, the form keeps its text and nothing half-made stays', async () => {
  const { page } = await open('/login');
  const email = newAddress('yarim');
  await submit(page, email, 'yanlış');
  expect(await answer(page, 'Giriş Hatası')).toContain('Kullanıcı bilgileri doğrulanamadı.');

  await page.getByRole('tab', { name: 'Kayıt Ol' }).click();
  await page.getByRole('radio', { name: 'Şirket' }).check();
  await tickAll(page);
  await page.clock.setFixedTime(new Date(2026, 0, 5)); // the backend takes no account document of that day
  await submit(page, email);
  expect(await answer(page, 'Giriş Hatası')).toContain('Lütfen iletişim sayfamızdan');
  await expect(admin().auth.getUserByEmail(email)).rejects.toThrow('no user record');
  await page.clock.setFixedTime(new Date());

  // The connection breaks between the account and its document.
  await page.route('**/documents:commit*', async (route) => {
    await page.context().setOffline(true);
    await route.abort();
  });
  await submit(page, email);
  expect(await answer(page, 'Giriş Hatası')).toContain('Sunucuya bağlanılamadı.');
  expect(await page.getByLabel('login_email_input').inputValue()).toBe(email);
  await page.unrouteAll();
  await page.context().setOffline(false);
  // It breaks again while the form finds out whose account that is.
  await page.route('**/accounts:signInWithPassword*', (route) => route.abort());
  await page.getByRole('button', { name: 'Kayıt Ol' }).click();
  expect(await answer(page, 'Giriş Hatası')).toContain('Sunucuya bağlanılamadı.');
  await page.unrouteAll();
  // The document is stored, and the answer is lost.
  await page.route('**/documents:commit*', async (route) => {
    await route.fetch();
    await page.context().setOffline(true);
    await route.abort();
  });
  await page.getByRole('button', { name: 'Kayıt Ol' }).click();
  expect(await answer(page, 'Giriş Hatası')).toContain('Sunucuya bağlanılamadı.');
  await page.unrouteAll();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Kayıt Ol' }).click();
  await answer(page, 'E-postanı Doğrula');
  expect(await dataOf(email)).toMatchObject({ role: 'company' });
});

test('a forgotten password is replaced through a link', async () => {
  const { page, problems } = await open('/login');
  const email = newAddress('unutkan');
  await admin().auth.createUser({ email, password: 'Eski1234', emailVerified: true });
  await page.getByLabel('login_email_input').fill(email);
  await page.getByRole('button', { name: 'Şifremi Unuttum?' }).click();
  await page.getByRole('button', { name: 'Sıfırlama Linki Gönder' }).click();
  await answer(page, 'Link Gönderildi');
  await page.getByRole('dialog').getByText(email).waitFor();
  expect(await linkFor(email)).toContain('resetPassword');
  expect(problems).toEqual([]);
});

test('Google brings seafarers in, new and known, and no companies', async () => {
  const email = newAddress('mertcan');
  const comeThroughGoogle = async (started?: Awaited<ReturnType<typeof open>>) => {
    const visit = started ?? (await open('/login'));
    const popup = visit.page.waitForEvent('popup');
    await visit.page.getByRole('button', { name: 'Google ile Devam Et' }).click();
    const window = await popup;
    await window.getByLabel('Başka bir hesap').fill(email);
    await window.getByLabel('Ad Soyad').fill('Mert Can Aksoy');
    await window.getByRole('button', { name: 'Bu hesapla devam et' }).click();
    return visit;
  };
  const first = await comeThroughGoogle();
  await first.page.getByText('Profilini Tamamla').waitFor();
  await first.page.goto(new URL('/profile', first.page.url()).href);
  await first.page.getByText(/kayıt yarım kaldı/).waitFor();
  await comeThroughGoogle(first);
  await first.page.getByLabel('Telefon').fill('+90 532 123 45 67');
  await choosePosition(first.page, 'Pozisyon Seçin', 'Kaptan (Master)');
  await first.page.getByRole('checkbox').first().check();
  await first.page.getByRole('button', { name: 'Kaydı Tamamla' }).click();
  await first.page.waitForURL('**/activation');
  expect(await dataOf(email)).toMatchObject({ firstName: 'Mert', lastName: 'Can Aksoy' });

  const wanting = await open('/career');
  await wanting.page.getByRole('dialog').waitFor();
  await wanting.page.goto(new URL('/login', wanting.page.url()).href);
  const second = await comeThroughGoogle(wanting);
  await second.page.waitForURL('**/career');

  await (await accountOf(email)).update({ role: 'company' });
  const third = await comeThroughGoogle();
  await answer(third.page, 'Google Girişi Kullanılamaz');
  await third.page.getByRole('button', { name: /Google/ }).waitFor({ state: 'detached' });
  expect([...first.problems, ...second.problems, ...third.problems]).toEqual([]);
});

test('what is typed and pressed before the page is ready counts', async () => {
  const { page } = await open('/login');
  const start = await holdScripts(page);
  await page.reload({ waitUntil: 'commit' });
  await page.getByLabel('login_email_input').fill('erken@ornek.example');
  await page.getByLabel('login_password_input').fill('Yanlis2026');
  await page.getByRole('button', { name: 'Giriş Yap' }).click();
  await start();
  expect(await page.getByRole('alertdialog').innerText()).toContain('şifre');

  const startAgain = await holdScripts(page);
  await page.reload({ waitUntil: 'commit' });
  await page.getByRole('tab', { name: 'Kayıt Ol' }).click();
  await startAgain();
  await page.getByLabel('Soyad').waitFor();

  const startForm = await holdScripts(page);
  await page.goto(new URL('/register', page.url()).href, { waitUntil: 'commit' });
  await page.getByLabel('Telefon').fill('5324182706');
  await page.getByRole('checkbox').first().check();
  await page.getByRole('radio', { name: 'Şirket' }).check();
  await startForm();
  await page.getByRole('textbox', { name: 'Şirket Adı' }).waitFor();
  expect(await page.getByRole('checkbox').first().isChecked()).toBe(true);
  await page.getByRole('radio', { name: 'Personel' }).check();
  expect(await page.getByLabel('Telefon').inputValue()).toBe('532 418 27 06');
});

test('who signs in from a post is back at it, and closes it with one press', async () => {
  const email = newAddress('gokce');
  const { uid } = await admin().auth.createUser({ email, password: PASSWORD, emailVerified: true });
  await admin().db.doc(`users/${uid}`).set({ uid, email, role: 'candidate', activationSkipped: true });
  await admin().db.doc('jobs/gokce').set({ title: 'Usta Gemici', status: 'active', createdAt: new Date() });
  const { page } = await open('/job/gokce');
  await page.getByRole('link', { name: 'Giriş Yap' }).click();
  await page.waitForURL('**/login');
  await submit(page, email);
  await page.waitForURL('**/job/gokce');
  await page.getByRole('button', { name: 'Hemen Başvur' }).waitFor();
  await page.goForward(); // where the sign-in page was
  await page.waitForURL('**/(app)');
  await page.goBack();
  await page.getByRole('button', { name: 'Kapat', exact: true }).click();
  await page.waitForURL('**/jobs');
});

test('staff without the dashboard begin at the first screen that is open to them, or at the one they came for', async () => {
  const email = newAddress('nil');
  const { uid } = await admin().auth.createUser({ email, password: PASSWORD, emailVerified: true });
  const { uid: companyUid } = await openAs(COMPANY, '/(company)');
  const staff = { role: 'sub-user', status: 'Chosen', companyUid, permissions: { ai: false, crew: true } };
  await admin()
    .db.doc(`users/${uid}`)
    .set({ uid, email, ...staff });
  const { page } = await open('/login');
  await submit(page, email);
  await page.waitForURL('**/crew');
  await page.goto(new URL('/', page.url()).href);
  await page.waitForURL('**/crew');

  const { page: linked } = await open('/talent-pool?from=letter');
  await linked.waitForURL('**/login');
  await submit(linked, email);
  await linked.waitForURL('**/talent-pool?from=letter');
});

test('who comes back waits for no answer of the sign-in service, and is out once it refuses', async () => {
  const { page, uid } = await openAs(COMPANY, '/(company)');
  const command = page.getByRole('main').getByRole('textbox');
  await command.waitFor();

  let letAnswer = () => {};
  const held = new Promise<void>((resolve) => {
    letAnswer = resolve;
  });
  // A new company renews its sign-in until that tells of the approval.
  await page.route(/accounts:lookup|v1\/token/, async (route) => {
    await held;
    await route.continue();
  });
  await admin().auth.updateUser(uid, { disabled: true });
  await page.reload();
  await command.waitFor();
  letAnswer();
  await page.waitForURL('**/login');
});
