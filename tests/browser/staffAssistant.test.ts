import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { FakeModel } from '../../functions/testing/FakeModel';
import { COMPANY, siteWithBackend } from './backend';

const model = await FakeModel.start();
const { openAs, admin } = siteWithBackend({
  settings: { KELDO_MODEL_ADDRESS: model.address, KELDO_TEST_TRANSCRIPT: 'Limanda kim var?' },
  flags: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});
afterAll(() => model.stop());
beforeEach(() => {
  model.pauseMs = 0;
  model.meanwhile = () => {};
});

const WELCOME = 'Köprüüstü hazır. Filo verilerinizi analiz ediyorum. 🚢';
const LOST = 'Bağlantı hatası oluştu. Lütfen tekrar deneyin.';
const LONG = Array.from({ length: 60 }, (_, number) => `söz${number}`).join(' ');

async function visit(account: object = COMPANY) {
  const { page, problems, uid } = await openAs(account, '/(company)');
  const field = page.getByRole('textbox', { name: "Keldo AI'ye komut ver..." });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  return {
    ...{ page, problems, uid, field, press },
    async ask(command: string) {
      await field.fill(command);
      await field.press('Enter');
    },
    async reopen(title: string) {
      await press('Geçmiş');
      await page.getByRole('dialog').getByRole('button', { name: title, exact: true }).click();
    },
    /** An answer has no end that one could see but this. */
    atRest: () => page.getByRole('button', { name: 'Durdur' }).waitFor({ state: 'detached' }),
  };
}
/** What is said in the conversation, from top to bottom. */
const said = (page: Page) =>
  page
    .getByRole('region', { name: 'Keldo Asistan' })
    .locator('ol > li')
    .evaluateAll((rows) =>
      (rows as HTMLElement[]).map((row) =>
        [...row.querySelectorAll<HTMLElement>('.md-root, p')]
          .filter((part) => !part.parentElement?.closest('.md-root') && part.offsetParent)
          .map((part) => part.textContent.replace(/\s+/g, ' ').trim())
          .join(' '),
      ),
    );
const sessionsOf = (uid: string) => admin().db.collection(`users/${uid}/chat_sessions`);
async function storedIn(uid: string, title: string) {
  const session = (await sessionsOf(uid).get()).docs.find((one) => one.get('title') === title);
  const { docs } = await session!.ref.collection('messages').orderBy('seq', 'desc').get();
  return docs.reverse().map((message) => [message.get('seq'), message.get('text')]);
}

test('an answer that comes late lands in its own conversation, and each is stored once', async () => {
  const { page, uid, ask, press, reopen, atRest, problems } = await visit();
  model.pauseMs = 40;
  model.play([{ say: `Birinci ${LONG}` }], [{ say: 'İkinci.' }], [{ say: 'Üçüncü.' }]);
  await ask('Bir mi?');
  await page.getByText('Birinci söz0').waitFor();
  await press('Yeni Sohbet');
  await ask('İki mi?');
  await page.getByText('İkinci.').waitFor();
  expect(await said(page)).toEqual([WELCOME, 'İki mi?', 'İkinci.']);

  await reopen('Bir mi?');
  await atRest();
  await expect.poll(() => said(page)).toEqual([WELCOME, 'Bir mi?', `Birinci ${LONG}`]);
  await ask('Üç mü?');
  await page.getByText('Üçüncü.').waitFor();
  await expect
    .poll(() => storedIn(uid, 'Bir mi?'))
    .toEqual([
      [0, WELCOME],
      [1, 'Bir mi?'],
      [2, `Birinci ${LONG}`],
      [3, 'Üç mü?'],
      [4, 'Üçüncü.'],
    ]);
  expect((await sessionsOf(uid).get()).size).toBe(2);
  expect((await admin().rtdb.ref(`chat_streams/${uid}`).get()).val()).toBeNull();
  expect(problems).toEqual([]);
});

test('stopped, broken off, too late: the question stands once, and gets its answer when it is asked again', async () => {
  const { page, uid, ask, press, atRest } = await visit();
  model.pauseMs = 40;
  model.play([{ say: LONG }]);
  await ask('Uzun mu?');
  await page.getByText('söz3').waitFor();
  await press('Durdur');
  await atRest();
  const [, , stopped] = await said(page);
  await page.waitForTimeout(2500); // the answer would have ended by then
  expect(await said(page)).toEqual([WELCOME, 'Uzun mu?', stopped]);
  expect(stopped).not.toContain('söz59');

  model.pauseMs = 0;
  model.play([{ say: 'Yarım' }, 'break'], [{ say: 'Bütün.' }]);
  await ask('Olur mu?');
  await page.getByText(LOST).waitFor();
  await press('Tekrar Dene');
  await page.getByText('Bütün.').waitFor();
  expect((await said(page)).slice(3)).toEqual(['Olur mu?', 'Bütün.']);
  await expect.poll(async () => (await storedIn(uid, 'Uzun mu?')).slice(3)).toHaveLength(2);

  await page.clock.install();
  await page.reload();
  let goOn = () => {};
  model.play([{ say: 'Çok geç.' }], [{ say: 'Buradayım.' }]);
  const held = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  model.meanwhile = () => held;
  await ask('Orada mısın?');
  await page.getByText('Düşünüyor…').waitFor();
  await expect.poll(() => model.requests.length).toBe(1);
  await page.clock.fastForward(151_000);
  await page.getByText(LOST).waitFor();
  goOn();
  await page.waitForTimeout(1000);
  expect(await said(page)).toEqual([WELCOME, 'Orada mısın?', LOST]);
  await press('Tekrar Dene');
  await page.getByText('Buradayım.').waitFor();
});

test('an answer outlives a reload and a lost connection', async () => {
  const { page, ask, press, reopen, atRest } = await visit();
  model.pauseMs = 60;
  model.play([{ say: `Birinci ${LONG}` }], [{ say: `İkinci ${LONG}` }]);
  await ask('Bir mi?');
  await page.getByText('söz19').waitFor(); // the question is stored by now
  await page.reload();
  await reopen('Bir mi?');
  await page.getByText('söz59').waitFor();
  await atRest();
  expect(await said(page)).toEqual([WELCOME, 'Bir mi?', `Birinci ${LONG}`]);

  await ask('İki mi?');
  await page.getByText('İkinci söz0').waitFor();
  await page.context().setOffline(true);
  await page.waitForTimeout(5000); // the server ends the answer
  await page.context().setOffline(false);
  await page.getByText('söz59').last().waitFor();
  await atRest();
  expect((await said(page)).slice(3)).toEqual(['İki mi?', `İkinci ${LONG}`]);

  // Its server was stopped as well.
  model.play([{ say: `Üçüncü ${LONG}` }], [{ say: `Yeniden ${LONG}` }]);
  await ask('Üç mü?');
  await page.getByText(/Üçüncü.*söz19/).waitFor();
  await page.reload();
  await admin().rtdb.ref('chat_streams').remove();
  await reopen('Bir mi?');
  await press('Tekrar Dene');
  await page.getByText(/Yeniden.*söz19/).waitFor();
  await page.reload();
  await reopen('Bir mi?');
  await page.getByText(/Yeniden.*söz59/).waitFor();
  await expect.poll(async () => (await said(page)).slice(5)).toEqual(['Üç mü?', `Yeniden ${LONG}`]);
});

test('a question outlives a reload that comes at once', async () => {
  const { page, ask, press, reopen } = await visit();
  await ask('Kim boşta?');
  await page.reload();
  await reopen('Kim boşta?');
  model.play([{ say: 'Kimse.' }]);
  await press('Tekrar Dene');
  await page.getByText('Kimse.').waitFor();
});

test('a conversation that an earlier version has left on the device joins the others', async () => {
  const { page, uid, reopen } = await visit();
  await page.evaluate((key) => {
    const old = Array.from({ length: 80 }, (_, place) =>
      place % 2 ? { sender: 'ai', text: `yanıt ${place}` } : { sender: 'user', text: `Eski soru ${place}` },
    );
    localStorage.setItem(key, JSON.stringify(old));
  }, `@keldo_company_chat_${uid}`);
  await page.reload();
  await reopen('Eski soru 0');
  await page.getByText('yanıt 79').waitFor();
  const stored = await storedIn(uid, 'Eski soru 0');
  expect([stored.length, stored[0], stored.at(-1)]).toEqual([60, [0, 'Eski soru 20'], [59, 'yanıt 79']]);
  const left = () => page.evaluate((key) => localStorage.getItem(key), `@keldo_company_chat_${uid}`);
  await expect.poll(left).toBeNull();
});

test('a long conversation is reopened at its end and goes on there', async () => {
  const { page, uid, ask, reopen } = await visit();
  const session = sessionsOf(uid).doc('long');
  const now = Timestamp.now();
  const batch = admin().db.batch();
  batch.set(session, { title: 'soru 0', context: 'company', createdAt: now, lastUpdatedAt: now });
  for (let seq = 0; seq < 230; seq++)
    batch.set(session.collection('messages').doc(), {
      ...{ seq, createdAt: now, type: 'text' },
      ...(seq % 2 ? { sender: 'ai', text: `yanıt ${seq}` } : { sender: 'user', text: `soru ${seq}` }),
    });
  await batch.commit();
  await reopen('soru 0');
  const talk = page.getByRole('region', { name: 'Keldo Asistan' });
  const distance = () => talk.evaluate((area) => area.scrollHeight - area.clientHeight - area.scrollTop);
  await talk.getByText('yanıt 229').waitFor();
  await expect.poll(distance).toBeLessThan(2);

  model.play([{ say: 'Devam.' }]);
  await ask('Sonra?');
  await talk.getByText('Devam.').waitFor();
  await expect.poll(distance).toBeLessThan(2);
  await expect
    .poll(async () => (await storedIn(uid, 'soru 0')).slice(-3))
    .toEqual([
      [229, 'yanıt 229'],
      [230, 'Sonra?'],
      [231, 'Devam.'],
    ]);
});

test('commands that need no server, a spoken one, and the applicants of a post', async () => {
  const { page, uid, ask, press, field } = await visit();
  await press('Aktif ilanlarım');
  await field.press('Enter');
  await page.getByText('Şu anda yayında olan aktif bir ilanınız bulunmamaktadır.').waitFor();
  await press('Sesli komut ver');
  await page.getByText('Kaydediliyor 0:02').waitFor();
  await press('Kaydı bitir ve metne çevir');
  await expect.poll(() => field.inputValue()).toBe('Limanda kim var?');
  await page.keyboard.type(' Ya denizde?'); // one goes on in the field
  expect(await field.inputValue()).toBe('Limanda kim var? Ya denizde?');
  await field.fill('');

  const { db } = admin();
  for (const [job, position] of [
    ['cook', 'Aşçı (Cook)'],
    ['oiler', 'Yağcı (Oiler)'],
  ]) {
    await db.doc(`jobs/${job}`).set({
      ...{ companyUid: uid, position, title: position, status: 'active', createdAt: Timestamp.now() },
    });
    await db.doc(`applications/${job}`).set({
      ...{ companyUid: uid, jobId: job, candidateUid: 'ada', candidateName: 'Ada', status: 'pending' },
      appliedAt: Timestamp.now(),
    });
  }
  await page.reload();
  await ask('En uygun aday kim?'); // the device may still remember a company without posts
  await page.getByText('2 aktif ilanınızda toplam 2 değerlendirilebilir başvuru var').waitFor();

  await page.route('**/askKeldoAssistant', (call) => call.abort());
  await page.goto(new URL('/(company)?analyzeJobId=cook', page.url()).href);
  await page.getByText('"Aşçı (Cook)" ilanı için adayları değerlendir.').waitFor();
  await page.getByText(LOST).waitFor();
  await page.unroute('**/askKeldoAssistant');
  model.play(400);
  await press('Tekrar Dene'); // still about this post
  // Without a model the answer says so first.
  await page.getByText(/^Yapay zekâ modeli şu an yanıt vermiyor.*Ada önde/).waitFor();
  expect(page.url()).not.toContain('analyzeJobId');
});

test('a stored post is changed as it stands, and a form that was offered can be opened later', async () => {
  const { page, uid, ask, press, field } = await visit();
  const post = admin().db.doc('jobs/edited');
  await post.set({
    ...{ companyUid: uid, companyName: 'Mavi Ufuk', position: 'Aşçı (Cook)', title: 'Aşçı aranıyor' },
    ...{ status: 'active', salary: '3600', currency: 'USD', duration: '6', listingDays: 30 },
    createdAt: Timestamp.now(),
  });
  await page.reload(); // the device may still remember a company without posts
  await press('Aktif ilanlarım');
  await field.press('Enter');
  const form = page.getByRole('dialog', { name: 'İlanı Düzenle' });
  const edit = async (label: string, text: string) => {
    await page.getByRole('button', { name: 'Düzenle', exact: true }).click();
    await form.getByLabel(label).fill(text);
    await form.getByRole('button', { name: 'Değişiklikleri Kaydet' }).click();
  };
  await edit('Maaş', '9100');
  await form.waitFor({ state: 'hidden' });
  await post.update({ description: 'Bir meslektaşın sözü' });
  await edit('İlan Başlığı', ' ');
  await page.getByText('İlan başlığı ve pozisyon zorunludur.').first().waitFor();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Tamam' }).click();
  await form.getByLabel('İlan Başlığı').fill('Gemi aşçısı');
  await form.getByRole('button', { name: 'Değişiklikleri Kaydet' }).click();
  await form.waitFor({ state: 'hidden' });
  expect((await post.get()).data()).toMatchObject({
    ...{ title: 'Gemi aşçısı', salary: '9100', salaryNum: 9100, description: 'Bir meslektaşın sözü' },
  });

  model.pauseMs = 60;
  const wanted = { use: 'propose_job_ads', input: { positions: ['Yağcı'] } };
  model.play([wanted], [{ say: `Form ${LONG}` }]);
  await ask('yağcı lazım');
  await page.getByText(/Form.*söz9/).waitFor();
  await page.getByRole('link', { name: 'Personel' }).first().click();
  await page.waitForTimeout(5000); // the answer ends meanwhile
  expect(page.url()).toContain('/crew');
  await page.goBack();
  await page.getByRole('link', { name: 'Yeni İlan Oluştur' }).click();
  await page.getByRole('dialog', { name: 'Yeni İlan Oluştur' }).getByText('Yağcı (Oiler)').first().waitFor();
});

test('staff whom the company has not given the assistant find a closed door', async () => {
  const { uid } = await visit();
  const staff = { role: 'sub-user', status: 'Chosen', companyUid: uid };
  const { page } = await visit({ ...staff, permissions: { crew: true } });
  await page.getByText('Erişim Kısıtlandı').waitFor();
  const permitted = await visit({ ...staff, permissions: { ai: true } });
  model.play([{ say: 'Hoş geldiniz.' }]);
  await permitted.ask('Merhaba');
  await permitted.page.getByText('Hoş geldiniz.').waitFor();
});
