import { randomUUID } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { open, admin } = siteWithBackend();
const password = 'Pusula41';

/** What asks for attention at this moment, by its name. */
const inSight = (page: Page) =>
  page
    .locator('[role=alertdialog], [role=dialog], [data-cookie-bar], [aria-label="Mini Anket"]')
    .evaluateAll((all) =>
      all
        .filter(
          (one) =>
            !one.closest('[inert]') &&
            one.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
        )
        .map((one) => one.querySelector('h2')?.textContent ?? 'Çerezler'),
    );

test('a new seafarer meets one thing after the other, and can suggest something at the end', async () => {
  const { db, auth } = admin();
  const uid = randomUUID(); // a second try needs a new first visit
  const email = `${uid}@ornek.com`;
  await auth.createUser({ uid, email, password, emailVerified: true });
  await db.doc(`users/${uid}`).set({
    uid,
    email,
    name: 'Selin Aydoğan',
    role: 'candidate',
    createdAt: '2026-12-31T08:00:00.000Z',
    activationSkipped: true,
    languages: ['Türkçe', 'İngilizce'], // worth a badge
  });
  await db.doc('broadcasts/hello').set({
    type: 'system_popup',
    targetAudience: 'all',
    title: 'Merhaba',
    message: 'Hoş geldin.',
    createdAt: Timestamp.now(),
  });
  await db.doc('surveys/ships').set({
    question: 'Hangi gemi?',
    options: [
      { id: 'a', text: 'Tanker' },
      { id: 'b', text: 'Konteyner' },
    ],
    isActive: true,
  });

  const badgesOfTheHour = { [`gamification_seen_achievements_${uid}`]: '["early_bird","night_watch"]' };
  const { page, problems } = await open('/login', { stored: badgesOfTheHour });
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill(password);
  await page.getByLabel('login_password_input').press('Enter');

  await page.getByRole('alertdialog', { name: 'Merhaba' }).waitFor();
  await page.waitForTimeout(1500); // whatever does not wait its turn would be here by now
  expect(await inSight(page)).toEqual(['Çerezler', 'Merhaba']);
  await press('Tamam');

  await page.getByRole('dialog', { name: 'Hoş geldin ⚓' }).waitFor();
  expect(await inSight(page)).toEqual(['Hoş geldin ⚓']);
  for (let step = 1; step < 8; step++) await press('Devam');
  await press('Başlayalım');
  await expect.poll(() => inSight(page)).toEqual(['Çerezler']);
  await page.waitForTimeout(1500);
  expect(await inSight(page)).toEqual(['Çerezler']);
  await press('Reddet');
  await page.getByRole('dialog', { name: 'Çok Dilli' }).waitFor();
  await press('Harika! 🥉');

  await press('Tanker');
  await page.getByText('Katılımınız için teşekkürler!').waitFor();
  expect((await db.doc('surveys/ships').get()).data()).toMatchObject({
    options: [{ id: 'a', text: 'Tanker', votes: 1 }, { id: 'b' }],
    voters: [uid],
  });
  await press(/^Öneri \/ Not/);
  await press('CV indir/PDF oluştur özelliği eklenmeli');
  await press('Öneri Gönder');
  await page.getByRole('tab', { name: 'Geçmiş (1)' }).waitFor();
  expect((await db.collection(`feedback/${uid}/notes`).get()).docs.map((note) => note.data())).toMatchObject([
    { page: 'seafarer-profile', authorName: 'Selin Aydoğan' },
  ]);
  expect(problems).toEqual([]);
});
