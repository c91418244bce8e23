import { Timestamp } from 'firebase-admin/firestore';
import { beforeEach, expect, test } from 'vitest';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin, forgetPeople } = siteWithBackend();
beforeEach(forgetPeople);

const COOK = 'Aşçı (Cook)';
const PHONE = '+905321112233';
const SEAFARER = { position: COOK, availableForWork: true, phone: PHONE };
const DATE = `15.08.${new Date().getFullYear() + 1} 14:00`;
const pool = (rank = COOK) => `/talent-pool?rank=${encodeURIComponent(rank)}`;

type Visitor = Awaited<ReturnType<typeof openAs>>;
const press = ({ page }: Visitor, name: string | RegExp) => page.getByRole('button', { name }).click();
const go = ({ page }: Visitor, path: string) => page.goto(new URL(path, page.url()).href);

/** A company with one post, and one seafarer whom it has invited. */
async function invite(name: string) {
  const seafarer = await openAs({ ...SEAFARER, name }, '/applications');
  seafarer.page.on('dialog', (box) => box.accept());
  const company = await openAs(COMPANY, '/(company)');
  const post = {
    companyUid: company.uid,
    title: 'Aşçı aranıyor',
    status: 'active',
    createdAt: Timestamp.now(),
  };
  await admin().db.doc(`jobs/${company.uid}`).set(post);
  const invitation = admin().db.doc(`applications/${company.uid}-${seafarer.uid}`);

  await go(company, pool());
  const card = company.page.getByRole('article').filter({ hasText: name }).last();
  await card.getByRole('button', { name: 'Görüşmeye davet et' }).click();
  await company.page.getByPlaceholder('Adaya kısa bir not').fill('Mutfağımız yeni.');
  await press(company, 'Daveti gönder');
  await company.page.getByText('72 saat içinde yanıtlaması bekleniyor').waitFor();
  await press(company, 'Tamam');
  await card.getByRole('button', { name: 'Davet gönderildi' }).waitFor();
  await company.page.getByText('Yanıt bekleniyor').waitFor();
  return { company, seafarer, invitation };
}

async function acceptAndFillIn({ company, seafarer }: Awaited<ReturnType<typeof invite>>) {
  await seafarer.page.getByText('Mutfağımız yeni.').waitFor();
  await press(seafarer, 'Görüşmeyi Kabul Et');
  await seafarer.page.getByText('Firma Onayı Bekleniyor').first().waitFor();
  await company.page.reload();
  await press(company, 'Görüşme detaylarını gir');
  await company.page.getByLabel('Tarih ve saat').fill(DATE);
  await company.page.getByLabel('Görüşme linki').fill('https://gorusme.example/1');
  await company.page.getByLabel('Görüşmeyi yapacak yetkili').fill('Ege Liman');
}

test('an invitation is accepted and settled, and only then the company sees how to reach the seafarer', async () => {
  const journey = await invite('Ada Deniz');
  const { company, seafarer, invitation } = journey;
  await acceptAndFillIn(journey);

  const colleague = await openAs(
    { ...COMPANY, role: 'sub-user', companyUid: company.uid, permissions: { jobs: true } },
    '/(company)',
  );
  const details = `/company-jobs?jobId=${company.uid}&applicationId=${invitation.id}`;
  await go(colleague, details);
  await colleague.page.getByText('Aday davetinizi kabul etti').first().waitFor();
  expect(await colleague.page.getByText(PHONE).count()).toBe(0);

  await press(company, 'Görüşmeyi kesinleştir');
  await company.page.getByText('İletişim bilgileri iki tarafa da açıldı.').waitFor();
  await press(company, 'Tamam');
  await company.page.getByText(`Aşçı aranıyor · ${DATE}`).waitFor();
  await press(company, 'Ada Deniz');
  await company.page.getByRole('dialog', { name: 'Ada Deniz' }).getByText(PHONE).waitFor();
  await colleague.page.getByText(PHONE).first().waitFor();
  await seafarer.page.getByText(DATE).first().waitFor();
  expect((await invitation.get()).data()).toMatchObject({
    ...{ status: 'interview_confirmed', acceptedDate: DATE, agreedDate: DATE },
    handshakeDetails: { type: 'online', dates: [DATE], reviewer: 'Ege Liman', requirements: '' },
  });
  const notices = await admin().db.collection(`users/${seafarer.uid}/notifications`).get();
  expect(notices.docs.map((notice) => notice.get('type')).toSorted()).toEqual([
    'interview_confirmed',
    'interview_requested',
  ]);
  expect([...company.problems, ...seafarer.problems, ...colleague.problems]).toEqual([]);
});

test('what was cancelled meanwhile is not settled', async () => {
  const journey = await invite('Ege Kumsal');
  const { company, invitation } = journey;
  await acceptAndFillIn(journey);
  await invitation.update({ status: 'company_cancelled' });
  await press(company, 'Görüşmeyi kesinleştir');
  await company.page.getByText('Geçersiz İşlem').waitFor();
  await press(company, 'Tamam');
  await company.page.getByText('İptal edildi').waitFor();
  expect((await invitation.get()).data()).not.toHaveProperty('handshakeDetails');
});

test('further pages come while scrolling, and a search is asked once', async () => {
  const batch = admin().db.batch();
  for (let at = 10; at < 70; at++)
    batch.set(admin().db.doc(`users/fitter${at}`), {
      name: `Usta ${at}`,
      position: 'Fitter',
      availableForWork: at > 10,
    });
  await batch.commit();
  const company = await openAs(COMPANY, pool('Fitter'));
  const { page } = company;
  let searches = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('searchTalentPool')) searches++;
  });
  await page.getByText('Usta 11', { exact: true }).waitFor();
  const scrollOn = async () => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 2000);
    return page.getByText('Usta 69', { exact: true }).isVisible();
  };
  await expect.poll(scrollOn, { timeout: 15_000 }).toBe(true);
  await page.getByText('59 aday bulundu').waitFor({ state: 'attached' });

  const before = searches;
  const field = page.getByRole('searchbox', { name: 'Pozisyon' });
  await field.fill('fitter');
  await field.press('Enter');
  await page.getByRole('heading', { name: 'fitter', exact: true }).waitFor();
  expect(searches).toBe(before);
  await page.getByLabel('Yalnızca işe müsait adaylar').uncheck();
  await press(company, 'ARA');
  await page.getByText('Usta 10', { exact: true }).waitFor();
});

test('staff without the permission for the crew read one sentence', async () => {
  const owner = await openAs(COMPANY, '/(company)');
  const staff = { role: 'sub-user', status: 'Chosen', companyUid: owner.uid, permissions: { jobs: true } };
  const { page } = await openAs(staff, pool());
  await page.getByText('Bu ekrana erişim yetkiniz bulunmuyor.').waitFor();
  expect(await page.getByRole('searchbox').count()).toBe(0);
});
