import { doc, serverTimestamp, updateDoc } from 'firebase/firestore';
import { getDownloadURL, ref, uploadBytes } from 'firebase/storage';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { whatsApp } from '../operator/commands/whatsApp';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, functionsAwake, startWithPeople, tidyUp } from '../tests/support/people';
import { callFunction } from './testing/callFunction';
import { FakeModel } from './testing/FakeModel';

let model: FakeModel;
let backend: LocalBackend;
let company: Client;
let staff: Client;
beforeAll(async () => {
  model = await FakeModel.start();
  backend = await startWithPeople({ KELDO_TEST_WHATSAPP: '1', KELDO_MODEL_ADDRESS: model.address });
  await functionsAwake(backend.admin);
  company = await backend.signIn(addressOf('company'));
  staff = await backend.signIn(addressOf('staff'));
});
beforeEach(() => tidyUp(backend.admin));
afterAll(async () => {
  await backend?.stop();
  model?.stop();
});

const fieldsOf = async (path: string) => (await backend.admin.db.doc(path).get()).data();
const soon = (check: () => Promise<void>) => vi.waitFor(check, { timeout: 20_000, interval: 100 });

it('a renamed company has its new name everywhere, and no other company has it', async () => {
  const { db } = backend.admin;
  const batch = db.batch();
  for (let post = 0; post < 460; post++)
    batch.set(db.doc(`jobs/many${post}`), { companyUid: 'company', companyName: 'Mavi Ufuk' });
  batch.set(db.doc('jobs/foreign'), { companyUid: 'rival', companyName: 'Rakip' });
  batch.set(db.doc('tournaments/t1'), { companyUid: 'company', organizerName: 'Mavi Ufuk' });
  const seafarer = { uid: 'seafarer', name: 'Deniz Akıntı', photoURL: null };
  batch.set(db.doc('directChats/company_seafarer'), {
    participants: ['company', 'seafarer'],
    participantInfo: { company: { uid: 'company', name: 'Mavi Ufuk', photoURL: null }, seafarer },
  });
  await batch.commit();
  const photoURL = 'https://files.example/logo.webp';
  await updateDoc(doc(company.db, 'users/company'), { photoURL });
  await updateDoc(doc(company.db, 'users/company'), {
    companyName: 'Yeni Ufuk',
    updatedAt: serverTimestamp(),
  });
  await soon(async () => {
    expect(await fieldsOf('users/staff')).toMatchObject({ companyName: 'Yeni Ufuk' }); // the last step
  });
  const posts = await db.collection('jobs').where('companyUid', '==', 'company').get();
  expect(posts.size).toBeGreaterThan(460);
  for (const post of posts.docs)
    expect(post.data()).toMatchObject({ companyName: 'Yeni Ufuk', companyLogo: photoURL, logo: photoURL });
  expect(await fieldsOf('applications/a1')).toMatchObject({ companyName: 'Yeni Ufuk' });
  expect(await fieldsOf('tournaments/t1')).toMatchObject({ organizerName: 'Yeni Ufuk' });
  expect((await fieldsOf('directChats/company_seafarer'))?.participantInfo).toEqual({
    company: { uid: 'company', name: 'Yeni Ufuk', photoURL },
    seafarer,
  });
  expect(await fieldsOf('jobs/foreign')).toEqual({ companyUid: 'rival', companyName: 'Rakip' });
});

it('phones are linked by a code that works once, and only their company sees them', async () => {
  const write = (phone: string, text: string) =>
    whatsApp.run([phone, text], { ...backend.admin, local: 'x' });
  const linked = async (client = company) =>
    (await callFunction(client, 'manageWhatsAppLink', { action: 'list' })).links;
  const { code, expiresAtMs } = await callFunction(company, 'createWhatsAppLinkCode');
  expect(code).toMatch(/^\d{6}$/);
  expect(expiresAtMs).toBeGreaterThan(Date.now());

  await write('+905000000034', `Kod: ${code}`);
  await soon(async () => expect(await linked()).toMatchObject([{ phone: '+905000000034' }]));
  await write('+905000000035', code);
  await soon(async () =>
    expect((await backend.admin.db.collection('whatsAppMessages').get()).empty).toBe(true),
  );
  const rival = await backend.signIn(addressOf('rival'));
  await callFunction(rival, 'manageWhatsAppLink', { action: 'unlink', phone: '+905000000034' });
  expect(await linked(rival)).toEqual([]);
  expect(await linked()).toHaveLength(1);
  await callFunction(company, 'manageWhatsAppLink', { action: 'unlink', phone: '+905000000034' });
  expect(await linked()).toEqual([]);
});

it('staff need the permission for the profile, and nobody reaches into another company', async () => {
  const calls: [string, object][] = [
    ['scrapeCompanyWebsite', { aboutText: 'Mavi Ufuk' }],
    ['manageWhatsAppLink', { action: 'list' }],
    ['createWhatsAppLinkCode', {}],
    ['deleteSubUserAuth', { subUserUid: 'colleague' }],
  ];
  for (const [name, payload] of calls)
    expect(await callFunction(staff, name, payload), name).toBe('functions/permission-denied');
  await backend.admin.db.doc('users/staff').update({ permissions: { profile: true } });
  expect(await callFunction(staff, 'manageWhatsAppLink', { action: 'list' })).toMatchObject({ links: [] });

  // The owner's sign-in record names the company as well.
  for (const subUserUid of ['company', 'staff', 'rival', 'seafarer', 'newcomer'])
    expect(await callFunction(staff, 'deleteSubUserAuth', { subUserUid }), subUserUid).toBe(
      'functions/permission-denied',
    );
  const rival = await backend.signIn(addressOf('rival'));
  expect(await callFunction(rival, 'deleteSubUserAuth', { subUserUid: 'staff' })).toBe(
    'functions/permission-denied',
  );
});

it('finds the details in a pasted text, also while the model is silent, and says when a site cannot be read', async () => {
  const aboutText = `Mavi Ufuk Denizcilik 1998 yılında kuruldu.
Bize yazın: bilgi@maviufuk.example. +90 212 000 00 00, www.maviufuk.example.`;
  expect(await callFunction(company, 'scrapeCompanyWebsite', { aboutText })).toEqual({
    success: true,
    data: {
      ...{ email: 'bilgi@maviufuk.example', phone: '+90 212 000 00 00', website: 'www.maviufuk.example' },
      ...{ foundedYear: '1998', description: aboutText },
    },
  });
  model.play([{ say: '{"companyName":"Mavi Ufuk","foundedYear":1998,"phone":"","status":"Chosen"}' }]);
  expect(await callFunction(company, 'scrapeCompanyWebsite', { aboutText })).toEqual({
    success: true,
    data: { companyName: 'Mavi Ufuk', foundedYear: '1998' },
  });
  const url = `http://127.0.0.1:${backend.port}`;
  expect(await callFunction(company, 'scrapeCompanyWebsite', { url })).toEqual({
    success: false,
    error: 'Web sitesine erişilemedi',
  });
});

it('a logo is stored for whoever looks after the profile at that moment, and only if it is a picture', async () => {
  const { db } = backend.admin;
  const store = (content: string) =>
    callFunction(staff, 'storeCompanyLogo', { picture: btoa(content) }).then(
      (answer) => answer.photoURL ?? answer,
    );
  expect(await store('RIFF1234WEBP')).toBe('functions/permission-denied');
  await db.doc('users/staff').update({ permissions: { profile: true } });
  const address = await store('RIFF1234WEBP');
  expect(await fieldsOf('users/company')).toMatchObject({ photoURL: address });
  expect((await fetch(address)).headers.get('content-type')).toBe('image/webp');
  expect(await store('<svg onload="">')).toBe('functions/invalid-argument');
  await db.doc('users/staff').update({ permissions: {} });
  expect(await store('RIFF1234WEBP')).toBe('functions/permission-denied');
});

it('who leaves the staff is forgotten, and what they did for the company stays', async () => {
  const { db, auth } = backend.admin;
  const prize = ref(staff.storage, 'tournaments/staff-t1/prize.jpg');
  await uploadBytes(prize, new Uint8Array(3), { contentType: 'image/jpeg' });
  const address = await getDownloadURL(prize);
  await db.doc('storageCleanup/c1').set({ uploadedBy: 'staff', roomId: 'a1' });
  await db.doc('activity_logs/l1').set({ userId: 'staff' });

  // The company's program deletes the account first; the rest also works when it comes back to it much later.
  await db.doc('users/staff').delete();
  await soon(async () =>
    expect((await auth.getUser('staff')).customClaims).toEqual({ formerCompanyUid: 'company' }),
  );
  expect(await callFunction(company, 'deleteSubUserAuth', { subUserUid: 'staff' })).toBeNull();

  await expect(auth.getUser('staff')).rejects.toMatchObject({ code: 'auth/user-not-found' });
  expect(await fieldsOf('users/staff')).toBeUndefined();
  expect(await fieldsOf('activity_logs/l1')).toBeUndefined();
  expect(await fieldsOf('storageCleanup/c1')).toBeDefined(); // or the file would never go
  expect((await fetch(address)).status).toBe(200);
});
