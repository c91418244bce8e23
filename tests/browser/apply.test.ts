import { randomUUID } from 'node:crypto';
import { beforeAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { loseAnswer, loseLine } from './open';

const { open, openAs, admin } = siteWithBackend();

const POST = {
  title: '2. Kaptan, Ege hattı',
  position: '2. Kaptan (Chief Officer)',
  company: 'Pruva Denizcilik', // as in older posts
  companyUid: 'pruva',
  status: 'active',
  salary: '5800',
  currency: 'USD',
  vesselType: 'Container',
  description: 'Ege ile Karadeniz arasında </script><script>alert(1)</script>',
};

beforeAll(async () => void (await admin().db.doc('users/pruva').set({ role: 'company' })));

async function post(fields: object = {}) {
  const id = randomUUID();
  await admin()
    .db.doc(`jobs/${id}`)
    .set({ ...POST, ...fields });
  return `/job/${id}`;
}

/** Somebody with these account fields looks at a post. */
async function applyAs(account: object, path: string) {
  const visit = await openAs(account, path);
  const applications = async () => {
    const found = await admin().db.collection('applications').where('candidateUid', '==', visit.uid).get();
    return found.docs.map((application) => application.data());
  };
  return {
    ...visit,
    applications,
    press: (name: string) => visit.page.getByRole('button', { name }),
  };
}

const COMPLETE = {
  name: 'Emre Karadağ',
  position: POST.position,
  documents: { cv: { hasFile: true } },
  experience: [{ position: POST.position, company: 'Poyraz' }],
};

test('a guest reads a post and is asked to sign in; a post that is gone leads to the list', async () => {
  const path = await post({ createdAt: new Date() });
  const { page, problems } = await open(path);
  await page.getByRole('heading', { name: POST.title }).waitFor();
  await page.getByText('Bu ilana başvurmak için giriş yapmanız gerekiyor.').waitFor();
  const data = await page.locator('script[type="application/ld+json"]').last().textContent();
  expect(JSON.parse(data!)[0]).toMatchObject({ '@type': 'JobPosting', description: POST.description });
  await page.getByRole('link', { name: 'İş İlanları' }).click();
  await page.locator('article', { hasText: POST.title }).first().waitFor();
  // Its written markup knows nothing of what the list has shown.
  await page.goto(new URL(path, page.url()).href);
  await page.getByRole('heading', { name: POST.title }).waitFor();
  expect(problems).toEqual([]);

  await page.goto(new URL('/job/yok', page.url()).href);
  await page.waitForURL('**/jobs');
});

test('a seafarer fills the gaps in the profile and applies once, whatever is pressed twice', async () => {
  const path = await post();
  const { page, applications, press } = await applyAs(
    { name: 'Emre Karadağ', position: POST.position },
    path,
  );
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByRole('checkbox').check();
  await page.bringToFront();

  expect(await press('Hemen Başvur').isDisabled()).toBe(true);
  await page.getByRole('checkbox').check();
  await press('Hemen Başvur').dblclick();
  await page.getByText('CV / özgeçmiş yüklemedin.').waitFor();
  const cv = { name: 'cv.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await page.getByLabel('CV dosyası').setInputFiles(cv);
  await page.getByText("CV'n profiline eklendi.").waitFor();
  await page.getByRole('button', { name: 'Tamam', exact: true }).click();
  await page.getByLabel('Şirket', { exact: true }).fill('Poyraz Tanker');
  await page.getByLabel('Pozisyon', { exact: true }).click();
  await page.getByRole('option', { name: POST.position }).click();
  await page.getByLabel('Süre (Ay)').or(page.getByLabel('Süre')).first().fill('6 ay');
  await page.getByRole('button', { name: 'Ekle', exact: true }).click();
  await page.getByText('Profilin Hazır').waitFor();
  await press('Başvuruyu Gönder').dblclick();
  await page.getByText('Başvurunuz İletildi!').waitFor();
  expect(await applications()).toEqual([
    expect.objectContaining({ status: 'pending', companyName: 'Pruva Denizcilik', matchScore: 100 }),
  ]);

  await other.bringToFront();
  await other.getByRole('button', { name: 'Başvuru İletildi' }).waitFor();
  expect(await applications()).toHaveLength(1);
});

test('whoever is asked too late hears of the earlier application', async () => {
  const path = await post();
  const { page, uid, applications, press } = await applyAs(COMPLETE, path);
  await page.getByRole('checkbox').check();
  // Without its time no live list shows it.
  await admin()
    .db.collection('applications')
    .add({ jobId: path.split('/').at(-1), candidateUid: uid });
  const told = page.waitForEvent('dialog');
  const pressed = press('Hemen Başvur').click();
  const dialog = await told;
  expect(dialog.message()).toBe('Bu ilana zaten başvuru yaptınız.');
  await dialog.accept();
  await pressed;
  await press('Başvuru İletildi').waitFor();
  expect(await applications()).toHaveLength(1);
});

test('without a connection nothing is sent, not even later', async () => {
  const { page, problems, applications, press } = await applyAs(COMPLETE, await post());
  await page.getByRole('checkbox').check();
  await loseLine(page);
  await press('Hemen Başvur').click();
  await page.getByText('Sunucuya ulaşılamadı. Bağlantınızı kontrol edip tekrar deneyin.').waitFor();
  await page.getByRole('button', { name: 'Tamam', exact: true }).click();
  await page.context().setOffline(false);
  await press('Hemen Başvur').click();
  await page.getByText('Başvurunuz İletildi!').waitFor();
  expect(await applications()).toHaveLength(1);

  // From then on the page offers it no more, not even while it loads.
  await page.addInitScript(() => {
    const look = () => document.body?.textContent?.includes('Hemen Başvur') && console.error('offered again');
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await press('Başvuru İletildi').waitFor();
  expect(problems).not.toContain('offered again');
});

test('an application whose answer got lost is told as sent', async () => {
  const { page, applications, press } = await applyAs(COMPLETE, await post());
  const isLost = await loseAnswer(page, 'applications');
  await page.getByRole('checkbox').check();
  await press('Hemen Başvur').click();
  await page.getByText('Başvurunuz İletildi!').waitFor();
  expect([isLost(), await applications()]).toEqual([true, [expect.objectContaining({ status: 'pending' })]]);
});

test('who is bound to an interview applies nowhere else until then', async () => {
  const lock = {
    applicationId: 'a',
    companyName: 'Poyraz Tanker',
    lockedUntil: new Date(Date.now() + 60_000),
  };
  const { page, applications, press } = await applyAs(
    { ...COMPLETE, activeApplicationLock: lock },
    await post(),
  );
  await page.getByRole('checkbox').check();
  const told = page.waitForEvent('dialog');
  const pressed = press('Hemen Başvur').click();
  const dialog = await told;
  expect(dialog.message()).toContain('Poyraz Tanker ile görüşme süreciniz devam ettiğinden');
  await dialog.accept();
  await pressed;
  expect(await applications()).toEqual([]);
});

test('staff of a company see its applicants and apply nowhere', async () => {
  const staff = { role: 'sub-user', status: 'Chosen', companyUid: 'pruva', permissions: { jobs: true } };
  const { page, applications, press } = await applyAs(staff, await post());
  await page.getByRole('link', { name: 'Başvuruları Görüntüle' }).waitFor();
  expect(await page.getByRole('checkbox').count()).toBe(0);
  await page.goto(new URL(await post({ companyUid: 'poyraz' }), page.url()).href);
  await page.getByRole('checkbox').check();
  await press('Hemen Başvur').click();
  await page.getByText('Şirket hesapları başvuru yapamaz.').waitFor();
  expect(await applications()).toEqual([]);
});

test('a post that is opened a second time asks for consent anew, and its older visit can still be closed', async () => {
  const path = await post({ createdAt: new Date(), positionNormalized: POST.position.toLowerCase() });
  const { page, press } = await applyAs(COMPLETE, path);
  await page.getByRole('checkbox').check();
  await page.getByRole('link', { name: 'Bu ilana özel CV oluştur' }).click();
  await page.waitForURL(/\/profile/);
  await page.getByRole('alertdialog').press('Escape'); // the profile holds too little for a CV
  await page.getByRole('link', { name: 'İşler' }).click();
  await page.locator(`a[href$="${path}"]`).first().click();
  await press('Hemen Başvur').waitFor();
  expect(await page.getByRole('checkbox').isChecked()).toBe(false);
  await page.getByRole('checkbox').check();
  await press('Hemen Başvur').click();
  await press('Harika! ⚓').click();
  await page.waitForURL('**/jobs');
  await page.goBack();
  await page.waitForURL(/\/profile/);
  await page.goBack();
  await press('Başvuru İletildi').waitFor();
  await press('Kapat').click();
  await page.waitForURL((url) => url.pathname !== path);
});
