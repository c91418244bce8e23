import { Timestamp } from 'firebase-admin/firestore';
import { expect, test } from 'vitest';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

test('a company announces a tournament, a seafarer joins, and the first round leads to the board', async () => {
  const company = await openAs(COMPANY, '/chess/tournament/create');
  const questions: string[] = [];
  company.page.on('dialog', (dialog) => {
    questions.push(dialog.message());
    dialog.accept();
  });
  const press = (name: string) => company.page.getByRole('button', { name, exact: true }).click();
  await company.page.getByLabel('TURNUVA ADI').fill('Kış Kupası');
  await company.page.getByRole('radio', { name: /^Tüm Şirketler/ }).click();
  await company.page.reload(); // as phones do by themselves
  await press('Turnuvayı Yayınla');
  await company.page.getByRole('heading', { name: 'Kış Kupası' }).waitFor();
  await company.page.getByRole('button', { name: 'Başlat (4 kişi eksik)' }).waitFor();

  const id = new URL(company.page.url()).pathname.split('/').at(-1)!;
  const ada = await openAs({ name: 'Ada Pusula' }, `/chess/tournament/${id}`);
  ada.page.on('dialog', (dialog) => dialog.accept());
  await ada.page.getByRole('button', { name: 'Turnuvaya Katıl' }).click();
  await ada.page.getByText('Ada Pusula (sen)').waitFor();

  const tournament = admin().db.doc(`tournaments/${id}`);
  for (const name of ['Bora', 'Derya', 'Ege'])
    await tournament
      .collection('participants')
      .doc(name)
      .set({
        ...{ uid: name, name, photoURL: null, rank: '', companyName: '', ratingAtJoin: 1200 },
        joinedAt: Timestamp.now(),
      });
  await tournament.update({ participantCount: 4 });
  await press('Başlat');
  const announcement = ada.page.getByRole('dialog', { name: '1. TUR' });
  await announcement.getByRole('button', { name: /^Kapat/ }).click();
  await ada.page.getByRole('button', { name: / ile oyun$/ }).click();
  await ada.page.getByRole('group', { name: 'Satranç tahtası' }).waitFor();
  expect(questions).toEqual([
    expect.stringContaining('64 kişi için 6 tur önerilir.'),
    expect.stringContaining('4 katılımcıyla en fazla 3 tur oynanabilir'),
  ]);
  expect([...company.problems, ...ada.problems]).toEqual([]);
});
