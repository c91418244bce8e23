import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

const { openAs, admin } = siteWithBackend();
const GOOD_ANSWER =
  'Önce kaptana haber veririm, çünkü emniyet önce gelir. Sonra ekibimle alarm verir, yangını ve trafiği izlerim; son gemimde bunu 3 kez yaptım.';

/** The window in which a new cook rehearses. */
async function openInterview() {
  const { page, problems, uid } = await openAs({ position: 'Aşçı (Cook)' }, '/career');
  const show = () => page.getByRole('button', { name: /^Mülakat Provası/ }).click();
  await show();
  await page.getByRole('button', { name: /Hızlı Teknik/ }).waitFor();
  const account = admin().db.doc(`users/${uid}`);
  const saved = async () => (await account.collection('mockInterviews').get()).docs.map((one) => one.data());
  const rewards = async () =>
    (await account.collection('xpHistory').get()).docs.filter((one) => one.get('type') === 'mock_interview')
      .length;
  return { page, problems, show, saved, rewards };
}

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const answer = async (page: Page, text: string) => {
  await page.getByRole('textbox').fill(text);
  await press(page, /^(Sonraki Soru|Mülakatı Bitir|Next Question|Finish Interview)/);
};

test('from the first question to the saved result; what fails on the way costs no other answer', async () => {
  const { page, problems, show, saved, rewards } = await openInterview();
  await press(page, /Hızlı Teknik/);
  await page.getByText('Hazır soru bankası (yapay zekâ değil)').waitFor();
  await press(page, 'Mülakata Başla');
  await page.getByText('Soru 1 / 5').waitFor();
  expect(await page.getByRole('button', { name: 'Sonraki Soru' }).isDisabled()).toBe(true);
  await answer(page, `  ${GOOD_ANSWER} `);
  await page.getByText('Bu puanı yapay zekâ vermedi').waitFor();
  await press(page, 'Sonraki Soru');

  await page.route(/evaluateInterviewAnswer/, (route) => route.abort());
  await answer(page, 'Bilmiyorum.');
  await page.getByText('Değerlendirme alınamadı, ancak cevabınız kaydedildi.').waitFor();
  await page.unrouteAll();
  await press(page, 'Sonraki Soru');
  // Closed by a slip in the middle of an answer, and then the phone loads the page anew.
  await page.getByText('Soru 3 / 5').waitFor();
  await page.getByRole('textbox').fill('Yarım');
  await page.goBack();
  await page.reload();
  await show();
  await press(page, 'Devam Et');
  expect(await page.getByRole('textbox').inputValue()).toBe('Yarım');
  for (const number of [3, 4]) {
    await page.getByText(`Soru ${number} / 5`).waitFor();
    await answer(page, 'Bilmiyorum.');
    await press(page, 'Sonraki Soru');
  }
  await page.route(/generateInterviewSummary/, (route) => route.abort());
  await answer(page, GOOD_ANSWER);
  await page.getByRole('heading', { name: 'Mülakat Sonucu' }).waitFor();
  await press(page, 'Sonuçları Kaydet');
  await page.getByText('Sonuçlarınız kaydediliyor.').waitFor();
  const badge = page.getByRole('dialog', { name: 'ROZET KAZANILDI İlk Adım' });
  await badge.waitFor();
  await page.keyboard.press('Escape');
  await badge.waitFor({ state: 'detached' });

  const [record] = await saved();
  const scores = record!.questions.map(
    ({ evaluation }: { evaluation: { overall: number } }) => evaluation.overall,
  );
  expect(scores[1]).toBe(50);
  expect(scores[4], 'judged, though the summary did not come').not.toBe(50);
  const mean = Math.round(scores.reduce((sum: number, score: number) => sum + score, 0) / 5);
  expect(record).toMatchObject({
    ...{ position: 'Aşçı (Cook)', format: 'quick_tech', language: 'tr', overallScore: mean, grade: 'C' },
    ...{ summaryFeedback: '', strongTopics: [], weakTopics: [] },
  });
  expect(record!.questions[0]).toMatchObject({ type: expect.any(String), answer: GOOD_ANSWER });
  expect(record!.completedAt).toEqual(record!.startedAt);
  await expect.poll(rewards).toBe(1);

  await show();
  await page.getByRole('button', { name: /Tam Simülasyon/ }).waitFor();
  await page.keyboard.press('Escape');
  await press(page, 'Sonuçları Gör');
  await press(page, 'Aşçı (Cook)');
  await page
    .getByRole('dialog', { name: 'Mülakat Detayı' })
    .getByText(`Aşçı (Cook) • C • ${mean}/100`)
    .waitFor();
  expect(problems.filter((text) => !text.includes('ERR_FAILED'))).toEqual([]);
});

test('in English; without a connection nothing starts and nothing is saved, and no answer is lost', async () => {
  const { page, saved } = await openInterview();
  await loseLine(page);
  await press(page, /İngilizce Mülakat/);
  const alert = page.getByRole('alertdialog');
  await alert.getByText('Please check your internet connection and try again.').waitFor();
  await press(page, 'Tamam');
  await page.context().setOffline(false);

  await press(page, /İngilizce Mülakat/);
  await press(page, 'Start Interview');
  for (let number = 1; number <= 8; number++) {
    await page.getByText(`Question ${number} / 8`).waitFor();
    await answer(page, 'First I inform the master and the team.');
    if (number < 8) await press(page, 'Next Question');
  }
  await page.getByText(/^No AI gave these scores/).waitFor();

  await loseLine(page);
  await press(page, 'Save Results');
  await alert.getByText('Sonuçlar kaydedilemedi.').waitFor();
  await press(page, 'Tamam');
  await page.context().setOffline(false);
  expect(await saved()).toEqual([]);
  await press(page, 'Save Results');
  await page.getByText('Your results are being saved.').waitFor();
  await expect.poll(async () => (await saved()).map(({ language }) => language)).toEqual(['en']);
});
