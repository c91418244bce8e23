import { randomInt, randomUUID } from 'node:crypto';
import { FieldValue } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { DOUBLE_PRESS } from '../../components/ui/useFirstPress';
import { COMPANY, siteWithBackend } from './backend';
import { tabTo } from './tabTo';

const { openAs, admin } = siteWithBackend();

const PHONE = '+905000000042';
const RANK = 'Aşçı (Cook)';

/** Collects what the browser's own boxes say, and agrees to all. */
function boxesOf(page: Page) {
  const told: string[] = [];
  page.on('dialog', (box) => {
    told.push(box.message());
    box.accept();
  });
  return told;
}

/** A cook who has applied to a post of the company, whose window over the applicant is open. */
async function applied() {
  const [company, cook] = await Promise.all([
    openAs(COMPANY, '/(company)'),
    openAs({ name: 'Ada Kıyı', position: RANK, phone: PHONE }, '/(app)'),
  ]);
  const { db } = admin();
  const job = db.collection('jobs').doc();
  const id = `${job.id}-${cook.uid}`;
  await job.set({
    ...{ companyUid: company.uid, title: 'Aşçı Aranıyor', position: RANK, status: 'active' },
    createdAt: new Date(),
  });
  await db.doc(`applications/${id}`).set({
    ...{ jobId: job.id, jobTitle: 'Aşçı Aranıyor', companyUid: company.uid, companyName: 'Mavi Ufuk' },
    ...{ candidateUid: cook.uid, candidateName: 'Ada Kıyı', status: 'pending', appliedAt: new Date() },
  });
  // The server opens the account to the company a moment later: before that the page is refused, and says so.
  const access = () => db.doc(`companyAccess/${company.uid}_${cook.uid}`).get();
  await expect.poll(async () => (await access()).get('open'), { timeout: 30_000 }).toBe(true);
  const { page } = company;
  const address = `/company-jobs?jobId=${job.id}&applicationId=${id}`;
  await page.goto(new URL(address, page.url()).href);
  const press = (name: string, of: Page = page) => of.getByRole('button', { name }).last().click();
  return {
    ...{ address, page, press, cook: cook.page, boxes: boxesOf(page) },
    problems: [company.problems, cook.problems],
    access,
    change: (fields: object) => db.doc(`applications/${id}`).update(fields),
    stored: async () => (await db.doc(`applications/${id}`).get()).data(),
    noticesOf: async (type: string) => {
      const notices = db.collection(`users/${cook.uid}/notifications`).where('type', '==', type);
      return (await notices.get()).size;
    },
    crewOf: async () => (await db.collection('crew').where('companyUid', '==', company.uid).get()).docs,
    showCook: () => cook.page.goto(new URL(`/applications?applicationId=${id}`, page.url()).href),
  };
}

async function request(page: Page) {
  await page.getByRole('button', { name: 'Görüşme Talebi Gönder' }).click();
  const form = page.getByRole('dialog', { name: 'Görüşme Talebi Gönder' });
  await form.getByLabel('Alternatif Tarih / Saat 1').fill('31.06.2030 10:00');
  await form.getByLabel('Görüşme Linki').fill('https://gorusme.example/ada');
  await form.getByLabel('Görüşmeye Katılacak Yetkili(ler)').fill('Okan Liman');
  const send = form.getByRole('button', { name: 'Görüşme Talebi Gönder' });
  await send.click(); // June has no such day
  await form.getByLabel('Alternatif Tarih / Saat 1').fill('30.06.2030 10:00');
  await send.dblclick();
  await form.waitFor({ state: 'hidden' });
}

test('from the request to the crew: a new time, contact data once confirmed, questions, one record', async () => {
  const { page, press, cook, boxes, noticesOf, stored, crewOf, showCook, problems } = await applied();
  await request(page);
  expect(boxes).toEqual([
    expect.stringContaining('31.06.2030'),
    'Ada Kıyı adayına görüşme talebi gönderildi!',
  ]);
  expect(await noticesOf('interview_requested')).toBe(1);

  boxesOf(cook);
  await showCook();
  await press('Farklı Bir Zaman Öner', cook);
  const time = 'Pazartesi 14:00, https://gorusme.example/ada'; // its notice leaves the link out
  await cook.getByRole('dialog').getByRole('textbox').fill(time);
  await press('Gönder', cook);
  await page.getByText('Aday Yeni Zaman Önerdi').waitFor();
  const phone = page.getByText(/\+90 ?500 ?000 ?00 ?42/);
  expect(await phone.count()).toBe(0);
  await press('Zamanı Onayla');
  await press('Tamam');
  await phone.first().waitFor();
  expect(await stored()).toMatchObject({ status: 'interview_confirmed', acceptedDate: time });

  await press('Asenkron Mülakat Başlat');
  const questions = page.getByRole('dialog', { name: 'Asenkron Mülakat Başlat' });
  await questions.getByRole('textbox', { name: 'Soru 2' }).fill(' En erken ne zaman katılabilirsiniz? ');
  await questions.getByRole('button', { name: 'Mülakatı Başlat' }).dblclick();
  await questions.waitFor({ state: 'hidden' });
  expect(await noticesOf('async_interview')).toBe(1);
  expect((await stored())?.customQuestions).toEqual(['En erken ne zaman katılabilirsiniz?']);

  await press('Personel Olarak Gemiye Ekle');
  const hire = page.getByRole('dialog', { name: 'Yeni Personel Ekle' });
  await hire.getByLabel('E-posta *').waitFor();
  await hire.getByRole('button', { name: 'Ekle', exact: true }).dblclick();
  await hire.waitFor({ state: 'hidden' });
  expect((await crewOf()).map((member) => member.get('name'))).toEqual(['Ada Kıyı']);
  expect((await stored())?.status).toBe('joined');
  expect(problems).toEqual([[], []]);
});

test('who refuses while the company changes the request is not asked again', async () => {
  const { page, press, cook, stored, showCook } = await applied();
  await request(page);
  await press('Talebi Düzenle');
  boxesOf(cook);
  await showCook();
  await press('Talebini Reddet', cook);
  await cook.waitForTimeout(DOUBLE_PRESS);
  await press('Evet, Reddet', cook);
  await page.getByText('Aday Teklifi Kabul Etmedi').first().waitFor();
  expect(await page.getByRole('button', { name: 'Güncelle' }).count()).toBe(0);
  expect((await stored())?.status).toBe('rejected_by_candidate');
});

test('a request that lapsed is sent again as it stood at last', async () => {
  const { page, press, change, stored } = await applied();
  await request(page);
  const location = 'https://gorusme.example/yeni'; // corrected by a colleague
  await change({ status: 'timed_out', 'handshakeDetails.location': location });
  await page.getByText('Talep Zaten Gönderildi').waitFor({ state: 'detached' });
  await press('Görüşme Talebi Gönder');
  const form = page.getByRole('dialog', { name: 'Görüşme Talebi Gönder' });
  await form.getByRole('button', { name: 'Görüşme Talebi Gönder' }).click();
  await form.waitFor({ state: 'hidden' });
  expect(await stored()).toMatchObject({ status: 'interview_requested', handshakeDetails: { location } });
});

test('a rejection is asked for and told once, however often it is pressed', async () => {
  const { page, boxes, noticesOf } = await applied();
  await page.getByRole('button', { name: 'Reddet / Süreci İptal Et' }).dblclick();
  await page.getByText('Aday reddedildi / süreç iptal edildi.').waitFor();
  expect([await noticesOf('rejected'), boxes.length]).toEqual([1, 1]);
});

test('who accepted an invitation has the interview as soon as the company has planned it', async () => {
  const { page, press, boxes, change, stored, noticesOf, access } = await applied();
  await change({ status: 'interview_requested', source: 'pool_invite' });
  const papers = page.getByRole('heading', { name: "Keldo'ya Yüklenen Belgeler" });
  await expect.poll(async () => (await access()).get('open'), { timeout: 30_000 }).toBe(false);
  await page.reload();
  await page.getByText('Talep Zaten Gönderildi').waitFor();
  expect(await papers.count()).toBe(0);
  await change({ status: 'candidate_accepted', acceptedAt: new Date() });
  await papers.waitFor();
  await press('Görüşme Detaylarını Belirle');
  const form = page.getByRole('dialog', { name: 'Görüşme Detaylarını Belirle' });
  await form.getByRole('radio', { name: /^Gemi/ }).check();
  await form.getByLabel('Tarih ve saat 1').fill('30.06.2030 10:00');
  await form.getByLabel('Adres / Koordinat').fill('Ambarlı');
  await form.getByLabel('Görüşmeye Katılacak Yetkili(ler)').fill('Okan Liman');
  await form.getByRole('button', { name: 'Görüşmeyi Kesinleştir' }).click();
  await form.waitFor({ state: 'hidden' });
  expect(boxes).toEqual(['Ada Kıyı ile görüşme kesinleşti. İletişim bilgileri artık görünür.']);
  expect(await stored()).toMatchObject({ status: 'interview_confirmed', agreedDate: '30.06.2030 10:00' });
  expect(await noticesOf('interview_confirmed')).toBe(1);
});

test('who applied without an account gets one with the hire, or is linked to the one that fits', async () => {
  const { page, press, boxes, change, stored, crewOf } = await applied();
  const email = `${randomUUID()}@ornek.com`;
  const phone = `+90 5${randomInt(1e8, 1e9)}`;
  await change({ candidateUid: FieldValue.delete(), status: 'approved' });
  await page.reload();
  const hire = page.getByRole('dialog', { name: 'Yeni Personel Ekle' });
  const add = async () => {
    await press('Personel Olarak Gemiye Ekle');
    await hire.getByLabel('Telefon *').fill(phone);
    await hire.getByLabel('E-posta *').fill(email);
    await hire.getByRole('button', { name: 'Ekle', exact: true }).dblclick();
  };
  await add();
  await hire.waitFor({ state: 'hidden' });
  const [member] = await crewOf();
  const account = await admin().auth.getUserByEmail(email);
  expect(member?.data()).toMatchObject({ name: 'Ada Kıyı', userUid: account.uid });
  expect([boxes.length, (await stored())?.status]).toEqual([1, 'joined']);

  await member!.ref.delete();
  await change({ status: 'approved' });
  await add();
  const found = page.getByRole('dialog', { name: "Keldo'da Kayıtlı Kullanıcı" });
  await found.getByRole('button', { name: 'İptal' }).click();
  await found.waitFor({ state: 'hidden' });
  expect(await hire.getByLabel('E-posta *').inputValue()).toBe(email);
  await hire.getByRole('button', { name: 'Ekle', exact: true }).click();
  await found.getByRole('button', { name: 'Ekle ✅' }).dblclick();
  await expect.poll(async () => (await stored())?.status, { timeout: 10_000 }).toBe('joined');
  expect((await crewOf()).map((one) => [one.get('userUid'), one.get('source')])).toEqual([
    [account.uid, 'keldo'],
  ]);
});

test("another company's link shows nobody", async () => {
  const { address, page } = await applied();
  await page.getByRole('heading', { name: 'Ada Kıyı' }).first().waitFor();
  const rival = await openAs({ ...COMPANY, companyName: 'Çapa' }, address);
  await rival.page.getByText('Henüz ilan yok').waitFor();
  expect(await rival.page.getByRole('dialog').count()).toBe(0);
  expect(await rival.page.getByText('Ada Kıyı').count()).toBe(0);
});

test('by keyboard, in a contrast theme and at 400 % zoom: every field of a request is in sight, and the focus stays in the window', async () => {
  const { page, boxes, stored } = await applied();
  await page.emulateMedia({ forcedColors: 'active' });
  await page.setViewportSize({ width: 320, height: 256 });
  const ask = 'Görüşme Talebi Gönder';
  await page.getByRole('button', { name: ask }).waitFor();
  await tabTo(page, page.getByRole('button', { name: ask }), 12);
  await page.keyboard.press('Enter');
  const form = page.getByRole('dialog', { name: ask });
  const isSeen = () =>
    page.locator(':focus').evaluate((control) => {
      const { left, right, top, bottom } = control.getBoundingClientRect();
      const middle = (left + right) / 2;
      return [top + 8, bottom - 8].every((y) => control.contains(document.elementFromPoint(middle, y)));
    });
  const ground = (name: string) =>
    form
      .locator('label', { has: page.getByRole('radio', { name }) })
      .evaluate((label) => getComputedStyle(label).backgroundColor);
  await expect.poll(() => form.locator(':focus').count()).toBe(1);
  expect(await ground('Online'), 'what is chosen looks otherwise').not.toBe(await ground('Ofis'));
  for (const [field, text] of [
    ['Alternatif Tarih / Saat 1', '30.06.2030 10:00'],
    ['Görüşme Linki', 'https://gorusme.example/ada'],
    ['Görüşmeye Katılacak Yetkili(ler)', 'Okan Liman'],
  ] as const) {
    await tabTo(page, form.getByLabel(field), 4);
    await page.keyboard.type(text);
    expect(await isSeen(), field).toBe(true);
  }
  await tabTo(page, form.getByRole('button', { name: ask }), 12);
  expect(await isSeen()).toBe(true);
  await page.keyboard.press('Enter');
  await form.waitFor({ state: 'hidden' });
  expect(boxes).toEqual(['Ada Kıyı adayına görüşme talebi gönderildi!']);
  expect(await stored()).toMatchObject({ status: 'interview_requested' });
  // What asked is gone: the keyboard goes on at what took its place.
  const edit = page.getByRole('dialog').getByRole('button', { name: 'Talebi Düzenle' });
  await edit.waitFor();
  await expect.poll(() => page.getByRole('dialog').locator('button:focus').count()).toBe(1);
  await tabTo(page, edit, 3);
});
