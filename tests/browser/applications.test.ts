import { randomUUID } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
import type { Dialog } from 'playwright-core';
import { expect, test } from 'vitest';
import { DOUBLE_PRESS } from '../../components/ui/useFirstPress';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();
const PATIENCE = { timeout: 15_000 };

const inDays = (days: number) => {
  const two = (part: number) => String(part).padStart(2, '0');
  const date = new Date(Date.now() + days * 86_400_000);
  return `${two(date.getDate())}.${two(date.getMonth() + 1)}.${date.getFullYear()} 10:00`;
};
const REQUEST = {
  status: 'interview_requested',
  handshakeDetails: {
    type: 'online',
    location: 'Zoom',
    reviewer: 'Ege Liman',
    dates: [inDays(3), inDays(4)],
    requirements: '',
  },
};

/** A signed-in seafarer with one application; the test plays the company. */
async function openApplication(fields: Record<string, unknown>) {
  const { db } = admin();
  const { page, problems, uid } = await openAs({ name: 'Deniz Akıntı' }, '/(app)');
  const companyUid = randomUUID();
  await db.doc(`users/${companyUid}`).set({ uid: companyUid, role: 'company' });
  const application = db.doc(`applications/ilan-${uid}`);
  const parties = { candidateUid: uid, companyUid, companyName: 'Pruva Denizcilik' };
  const sent = { ...parties, jobId: 'ilan', jobTitle: 'Aşçı', appliedAt: Timestamp.now() };
  await application.set({ ...sent, ...fields });

  const said: string[] = [];
  let answer = (dialog: Dialog) => dialog.accept();
  page.on('dialog', (dialog) => {
    said.push(dialog.message());
    return answer(dialog);
  });
  await page.goto(new URL(`/applications?applicationId=${application.id}`, page.url()).href);
  return {
    ...{ page, problems, said, application, uid },
    press: (name: string) => page.getByRole('button', { name, exact: true }),
    dismiss: (isDismissed: boolean) => {
      answer = (dialog) => (isDismissed ? dialog.dismiss() : dialog.accept());
    },
    stored: async () => (await application.get()).data()!,
    status: async () => (await application.get()).get('status'),
    account: async () => (await db.doc(`users/${uid}`).get()).data()!,
    notices: async () =>
      (await db.collection(`users/${companyUid}/notifications`).orderBy('createdAt', 'desc').get()).docs
        .map((one) => one.get('body'))
        .reverse(),
    crew: async () => (await db.collection('crew').where('companyUid', '==', companyUid).get()).docs,
  };
}

test('from the request for an interview to the ship', async () => {
  const journey = await openApplication(REQUEST);
  const { page, press, said, application, status } = journey;
  await page.locator('article[aria-current]').waitFor();

  journey.dismiss(true); // no calendar entry
  await page.getByRole('button', { name: REQUEST.handshakeDetails.dates[1] }).dblclick();
  await expect.poll(status, PATIENCE).toBe('candidate_accepted');
  await page.getByText('Firma Onayı Bekleniyor').waitFor();
  expect(said.splice(0)).toEqual([
    `Görüşme talebini kabul ettiniz! Seçilen saat: ${inDays(4)}. Takviminize eklemek ister misiniz?`,
  ]);
  const { lockUntil, acceptedDate, contactUnlocked } = await journey.stored();
  expect([acceptedDate, contactUnlocked]).toEqual([inDays(4), false]);
  expect((await journey.account()).activeApplicationLock).toEqual({
    applicationId: application.id,
    lockedUntil: lockUntil,
    companyName: 'Pruva Denizcilik',
  });

  journey.dismiss(false);
  await application.update({ status: 'async_interview', customQuestions: ['Kaç kişiye?', 'Ne zaman?'] });
  await page.getByRole('link', { name: 'Mülakata Katıl' }).click();
  await page.getByRole('textbox').fill('Yirmi iki kişilik mürettebata.');
  await press('Yanıtları Gönder').click();
  await page.getByRole('textbox', { name: 'Ne zaman?' }).fill('Hemen gelirim.');
  await page.reload(); // nothing written is lost
  await press('Yanıtları Gönder').dblclick();
  await page.getByText('Yanıtlarınız Gönderildi!').waitFor();
  expect(said.splice(0)).toEqual(['Lütfen tüm soruları en az 10, en fazla 600 karakter ile yanıtlayın.']);
  expect(await journey.stored()).toMatchObject({
    status: 'interview_submitted',
    interviewAnswers: { q_0: 'Yirmi iki kişilik mürettebata.', q_1: 'Hemen gelirim.' },
  });

  await page.getByRole('button', { name: 'Geri' }).click();
  await application.update({ status: 'offer_sent', offerSalary: '2400' });
  await page.getByText('2400 USD').waitFor();
  await press('✅ Kabul Et').click();
  await expect.poll(status, PATIENCE).toBe('IN_PROCESS');

  await application.update({ status: 'approved', opShip: 'M/V Pruva', opPort: 'Ambarlı' });
  await press('Onaylıyorum').dblclick();
  await page.getByText('Gemiye Katıldınız ⚓').waitFor();
  expect(await journey.account()).toMatchObject({ activeStatus: 'sea', activeVessel: 'M/V Pruva' });
  const crew = await journey.crew();
  expect(crew.map((one) => [one.id, one.get('name'), one.get('vessel')])).toEqual([
    [application.id, 'Deniz Akıntı', 'M/V Pruva'],
  ]);
  expect(await journey.notices()).toEqual([
    'Deniz Akıntı görüşme talebini kabul etti. Son onayı vererek iletişim bilgilerini açabilirsiniz.',
    'Deniz Akıntı mülakat sorularını yanıtladı.',
    'Deniz Akıntı teklifinizi kabul etti! Katılış planını tamamlayabilirsiniz.',
  ]);
  expect(journey.problems).toEqual([]);
});

test('another time, too late and in time; then a refusal without a connection', async () => {
  const { page, press, said, application, status, stored, notices } = await openApplication(REQUEST);
  const time = page.getByPlaceholder('Örn: 15 Haziran, 14:00');
  await press('Farklı Bir Zaman Öner').click();
  await time.fill('  ');
  await press('Gönder').click();
  await time.fill('15 Haziran, 14:00');
  await application.update({ status: 'company_cancelled' });
  await press('Gönder').click();
  await expect
    .poll(() => said.splice(0), PATIENCE)
    .toEqual(['Hata: Bu başvurunun durumu değişti. Güncel durumunu başvurularınızda görebilirsiniz.']);
  expect([await status(), await notices()]).toEqual(['company_cancelled', []]);

  await application.update(REQUEST);
  await press('Gönder').click();
  await expect.poll(() => said.splice(0), PATIENCE).toEqual(['Zaman öneriniz şirkete iletildi.']);
  expect(await stored()).toMatchObject({
    status: 'reschedule_requested',
    suggestedDate: '15 Haziran, 14:00',
  });
  expect(await notices()).toEqual(['Deniz Akıntı, görüşme için yeni bir zaman önerdi: 15 Haziran, 14:00']);
  await page.getByText('Alternatif Tarih Önerildi').waitFor();

  await application.update(REQUEST);
  await press('Talebini Reddet').click();
  await page.waitForTimeout(DOUBLE_PRESS);
  await page.context().setOffline(true);
  await press('Evet, Reddet').click();
  await expect.poll(() => said.splice(0).length, PATIENCE).toBe(1);
  await page.context().setOffline(false);
  expect(await status()).toBe('interview_requested');
  await press('Evet, Reddet').click();
  await page.getByText('Tarafınızca Reddedildi').waitFor();
  expect(await status()).toBe('rejected_by_candidate');
});
