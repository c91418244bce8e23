import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { PROCTORED_EXAM, questionFileOf } from '../../utils/exams/examFile';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend({ flags: ['--use-fake-device-for-media-stream'] });
const PATIENCE = { timeout: 15_000 };
const EXAM = { active: true, department: 'Güverte', duration: 30, questionCount: 4 };

/** The first option is right. */
const QUESTIONS = ['Pruva', 'Pupa', 'Sancak', 'İskele'].map((side) => ({
  question: `${side} neresidir?`,
  options: [`${side} burasıdır`, 'Baş', 'Kıç', 'Sağ', 'Sol'],
  correctAnswer: 0,
  category: 'Gemi',
}));

beforeAll(async () => {
  const { db, files } = admin();
  const bucket = await files();
  for (const [id, title] of [
    ['yonler', 'Gemide Yönler'],
    [PROCTORED_EXAM, 'Psikoteknik'],
  ] as const) {
    await db.doc(`exams/${id}`).set({ ...EXAM, title });
    // A file may hold lists within a list.
    const content = JSON.stringify([QUESTIONS.slice(0, 1), QUESTIONS.slice(1)]);
    await bucket.file(questionFileOf(id)).save(content, { resumable: false });
  }
});

/** The exam centre of a new seafarer, who may have begun the exam before. */
async function openCentre(begun?: object) {
  const { page, problems, uid } = await openAs({}, '/salary-calculator');
  await closeBadges(page);
  const account = admin().db.doc(`users/${uid}`);
  if (begun)
    await account
      .collection('examProgress')
      .doc('yonler')
      .set({ examId: 'yonler', ...begun });
  await page.goto(new URL('/exams', page.url()).href);
  const result = async (examId = 'yonler') =>
    (await account.collection('examResults').doc(examId).get()).data();
  const rewards = async () =>
    (await account.collection('xpHistory').get()).docs.filter((one) => one.get('type') === 'exam_complete')
      .length;
  return { page, problems, result, rewards };
}

/** The first exam earns a badge, which may cover the list at any moment. */
const closeBadges = (page: Page) =>
  page.addLocatorHandler(page.getByRole('button', { name: /^Harika!/ }), (button) => button.click());

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** `goOn` answers whether an attempt in progress continues. */
async function start(page: Page, title = 'Gemide Yönler', goOn?: 'Devam Et' | 'Baştan Başla') {
  // Found by its text, since no button has its role while a badge lies over the list.
  const department = page.locator('button[aria-expanded]', { hasText: 'Güverte' });
  if ((await department.getAttribute('aria-expanded')) === 'false') await department.click();
  await press(page, title);
  if (goOn) await press(page, goOn);
  await press(page, 'Okudum, Onaylıyorum');
  await page.getByRole('timer').waitFor();
}

/** Chooses these options, one question after the other. */
async function answer(page: Page, ...options: number[]) {
  for (const [at, option] of options.entries()) {
    if (at > 0) await press(page, 'İleri');
    await page.getByRole('listitem').nth(option).getByRole('button').click();
  }
}

test('an exam survives its page, goes on in another tab, and counts once', async () => {
  const { page, problems, result, rewards } = await openCentre();
  page.on('dialog', (box) => box.accept());
  await start(page);
  await answer(page, 0, 0, 1);
  await page.reload();
  await page.getByRole('button', { name: /^Güverte/ }).click();
  await page.getByText('Kaldığın yer: 3. Soru').waitFor();
  await start(page, undefined, 'Devam Et');
  await page.getByRole('button', { name: /Baş$/, pressed: true }).waitFor();

  const other = await page.context().newPage();
  await closeBadges(other);
  other.on('dialog', (box) => box.accept());
  await other.goto(page.url());
  await start(other, undefined, 'Devam Et');
  await page.getByText('Bu sınav başka bir sekmede devam ediyor.').waitFor();
  await press(other, 'İleri');
  await answer(other, 0);
  await press(other, 'Bitir');
  await other.getByText('%75.0').waitFor();
  await expect.poll(result, PATIENCE).toMatchObject({ score: 75, correctCount: 3, status: 'completed' });
  await expect.poll(rewards, PATIENCE).toBe(1);

  await press(other, 'Ana Menüye Dön');
  await other.getByText('Başarı Puanı: %75').waitFor();
  await start(other);
  await answer(other, 0, 0, 0, 0);
  await press(other, 'Bitir');
  await other.getByText('%100.0').waitFor();
  await expect.poll(result, PATIENCE).toMatchObject({ score: 100 });
  await other.waitForTimeout(1000); // a second reward would come now
  expect(await rewards()).toBe(1);
  expect(problems).toEqual([]);
});

test('without a connection an exam ends with its report, and is stored when the line is back', async () => {
  const { page, result, rewards } = await openCentre();
  page.on('dialog', (box) => box.accept());
  await start(page);
  await page.context().setOffline(true);
  await answer(page, 0, 0, 0, 0);
  await press(page, 'Bitir');
  await page.getByText('Sınav Tamamlandı!').waitFor({ timeout: 1000 });
  await press(page, 'Ana Menüye Dön');
  await page.getByText('ÇEVRİMDIŞI MOD').waitFor();
  await page.getByText('Başarı Puanı: %100').waitFor();
  expect(await result()).toBeUndefined();
  await page.context().setOffline(false);
  await expect.poll(result, PATIENCE).toMatchObject({ score: 100 });
  await expect.poll(rewards, { timeout: 40_000 }).toBe(1);
});

test('saving stops the clock; when the time is over, what has been answered counts', async () => {
  const begun = { status: 'ongoing', answers: { 0: 0 }, lastIndex: 9, remainingTimeMs: 6000 };
  const { page, result } = await openCentre(begun);
  await start(page, undefined, 'Devam Et');
  await page.getByText('Soru 1 / 4').waitFor();
  await press(page, 'Kaydet');
  await page.getByText('%25.0').waitFor();
  await page.waitForTimeout(6000);
  await press(page, 'Devam Et');
  await page.getByText('Süre Doldu').waitFor();
  await expect.poll(result, PATIENCE).toMatchObject({ score: 25, timedOut: true, answers: { 0: 0 } });
  await press(page, 'Ana Menüye Dön');
  await start(page); // nothing of the old attempt is left to go on with
  await page.getByText(/^0:(30:00|29:5\d)$/).waitFor();
});

test('"from the beginning" leaves the old attempt aside', async () => {
  const begun = { status: 'ongoing', answers: { 0: 0, 1: 3 }, lastIndex: 1, remainingTimeMs: 6000 };
  const { page } = await openCentre(begun);
  await start(page, undefined, 'Baştan Başla');
  await page.getByText(/^0:(30:00|29:5\d)$/).waitFor();
  await page.getByText('Soru 1 / 4').waitFor();
  expect(await page.getByRole('button', { pressed: true }).count()).toBe(0);
});

test('the proctored exam shows its camera, wants every answer and pays for close ones', async () => {
  const { page, result } = await openCentre();
  await page.context().grantPermissions(['camera']);
  const told: string[] = [];
  page.on('dialog', (box) => {
    told.push(box.message());
    void box.accept();
  });
  await start(page, 'Psikoteknik');
  const camera = page.getByLabel('Kamera görüntün');
  await expect
    .poll(() => camera.evaluate((video: HTMLVideoElement) => video.currentTime), PATIENCE)
    .toBeGreaterThan(0);
  await answer(page, 0, 1, 3);
  await press(page, 'İleri');
  await press(page, 'Bitir');
  expect(told).toEqual(['Henüz 1 boş sorunuz var.']);
  await answer(page, 4);
  await press(page, 'Bitir');
  await page.getByText('%50.0').waitFor();
  expect(await camera.count()).toBe(0);
  await expect.poll(() => result(PROCTORED_EXAM), PATIENCE).toMatchObject({ rawScore: 200, correctCount: 1 });
});
