/*
 * Tests the functions that have a model read papers, CVs and pictures of ship's particulars. A
 * fake model stands in: model.play lines up its answers, one argument for each request, and
 * model.meanwhile changes data while a reading is under way. Backend, model and seafarer are
 * shared, and within a case the order of the calls matters, since stored files, earlier readings
 * and unused answers carry over to the next step.
 */
import { httpsCallable } from 'firebase/functions';
import { ref, uploadString } from 'firebase/storage';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf } from '../tests/support/people';
import { callFunction as call } from './testing/callFunction';
import type { FakeModel } from './testing/FakeModel';
import { startWithModel } from './testing/startWithModel';

let model: FakeModel;
let backend: LocalBackend;
let seafarer: Client;

beforeAll(async () => {
  // Without the outer parentheses the leading brace would open a block instead of assigning to the
  // variables above.
  ({ model, backend } = await startWithModel());
  seafarer = await backend.signIn(addressOf('seafarer'));
});
afterAll(async () => {
  await backend?.stop();
  model?.stop();
});

it('a document gives its dates, but no date that does not exist; a criminal record is never read', async () => {
  const read = (docTypeId: string) =>
    call(seafarer, 'parseDocumentExpiry', { base64Data: 'YWJj', mimeType: 'image/jpeg', docTypeId });
  // Three things to straighten out: the code fence, a 31 February, and a number where text is
  // expected.
  const paper = '```json\n{"expiryDate":"31.02.2030","issueDate":"05.03.2025","documentNumber":123}\n```';
  // One answer each for the health report and the passport; the criminal record gets its nulls
  // without asking the model.
  model.play([{ say: paper }], [{ say: paper }]);
  const found = { expiryDate: null, issueDate: '05.03.2025', documentNumber: '123' };
  expect(await read('health_report')).toEqual(found);
  // A passport also has name fields, which stay empty when the model gives none.
  expect(await read('passport')).toEqual({ ...found, firstName: '', lastName: '', fullName: '' });
  expect(await read('criminal_record')).toEqual({ expiryDate: null, issueDate: null, documentNumber: null });
  expect(model.requests).toHaveLength(2);
  expect(await read('cv')).toBe('functions/invalid-argument');
  expect(await call(backend.visit(), 'parseDocumentExpiry')).toBe('functions/unauthenticated');
});

it('a passport and a criminal record are marked only when what was read on them names their owner', async () => {
  const account = backend.admin.db.doc('users/seafarer');
  // Lower-cased without the Turkish rules, IŞIL becomes işil and no longer equals Işıl, so the
  // comparison of names has to allow for the dotless ı.
  await account.update({ firstName: 'Işıl', lastName: 'Yıldız' });
  // The content decides whether the stored file is the one that was read: the reading below sends
  // 'YWJj', which is base64 for abc.
  const store = (typeId: string, content: string) =>
    uploadString(ref(seafarer.storage, `documents/seafarer/${typeId}`), content, 'raw', {
      contentType: 'image/jpeg',
      customMetadata: { state: 'new' },
    });
  const verify = (typeId: string, qrText = '') =>
    call(seafarer, 'verifyPaper', { typeId, name: 'belge.jpg', qrText });
  const refused = 'functions/failed-precondition';
  const entry = async (typeId: string) => (await account.get()).get(`documents.${typeId}`);
  // If the call were refused, its result would be a string, and the in operator throws on that, so
  // a refusal fails the case as well.
  const openOf = async (docId: string) =>
    'url' in (await call(seafarer, 'getSecureDocumentUrl', { uid: 'seafarer', docId }));

  expect(await verify('passport')).toBe('functions/not-found');
  await store('passport', 'abc');
  // The file is there, but nothing has been read from it yet, so there is no name to compare.
  expect(await verify('passport')).toBe(refused);
  const read = (holder: object) => {
    model.play([{ say: JSON.stringify({ expiryDate: '04.05.2034', ...holder }) }]);
    return call(seafarer, 'parseDocumentExpiry', {
      base64Data: 'YWJj',
      mimeType: 'image/jpeg',
      docTypeId: 'passport',
    });
  };
  // The right file, but another person's name on it.
  await read({ firstName: 'AYŞE', lastName: 'YILDIZ' });
  expect(await verify('passport')).toBe(refused);
  await read({ firstName: 'IŞIL', lastName: 'YILDIZ' });
  // Now the name fits, but the stored file is no longer the one it was read from.
  await store('passport', 'another picture');
  expect(await verify('passport')).toBe(refused);
  // With abc back in place both conditions hold, and the expiry date comes from the earlier
  // reading; verify itself sends none.
  await store('passport', 'abc');
  expect(await verify('passport')).toEqual({ expiryDate: '04.05.2034' });
  const marked = { verificationStatus: 'verified', verificationSource: 'mrz', expiryDate: '04.05.2034' };
  expect(await openOf('passport')).toBe(true);
  expect(await entry('passport')).toMatchObject(marked);
  expect((await backend.admin.db.doc('crew/c1').get()).data()).toMatchObject({ passportExp: '04.05.2034' });

  await store('passport', 'another picture');
  // The mark belongs to the content that was read. A replaced file can still be opened, but by
  // then its entry has fallen back to revision.
  expect(await openOf('passport')).toBe(true);
  expect(await entry('passport')).toMatchObject({ verificationStatus: 'revision' });

  await store('criminal_record', '%PDF');
  // For this paper the name comes from the QR text passed along, not from a model's reading.
  expect(await verify('criminal_record', '{"adSoyad":"AYŞE YILDIZ"}')).toBe(refused);
  expect(await verify('criminal_record', '{"adSoyad":"IŞIL YILDIZ"}')).toHaveProperty('expiryDate');
  expect(await entry('criminal_record')).toMatchObject({ verificationSource: 'qr+name', autoExpiry: true });
});

it('a CV fills the profile, unless it was replaced or removed while it was read', async () => {
  const account = backend.admin.db.doc('users/seafarer');
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/not-found');

  const upload = () =>
    uploadString(ref(seafarer.storage, 'documents/seafarer/cv'), '%PDF', 'raw', {
      contentType: 'application/pdf',
    });
  await upload();
  await account.update({ 'documents.cv': { hasFile: true } });
  // Months come as text and as a number, one entry is null, and the two role fields must not get
  // into the profile.
  const cv = JSON.stringify({
    denizDeneyimi: [
      { pozisyon: 'Gemici', gemi: 'M/V YOSUN', sureAy: '7' },
      { sureAy: 5, role: 'admin' },
      null,
    ],
    sertifikalar: ['STCW', 7, null],
    role: 'company',
  });
  // Four answers for the four calls that follow; the last one is no JSON and ends in unavailable.
  model.play([{ say: cv }], [{ say: cv }], [{ say: cv }], [{ say: 'Üzgünüm' }]);
  expect(await call(seafarer, 'keldoCvCikar')).toBeNull();
  const filled = (await account.get()).data();
  // 12 is 7 + 5 months, and the role stays candidate although the answer says company.
  expect(filled).toMatchObject({ role: 'candidate', cvToplamAy: 12 });
  expect(filled?.cvExtract).toMatchObject({
    denizDeneyimi: [{ pozisyon: 'Gemici', gemi: 'M/V YOSUN', sirket: '', sureAy: 7 }, { sureAy: 5 }],
    sertifikalar: ['STCW', '7'],
    egitim: [],
  });

  // The same content is uploaded again, and that already counts as replaced. Clearing cvExtract
  // here makes a late write visible: it has to be null afterwards.
  model.meanwhile = async () => {
    await upload();
    await account.update({ cvExtract: null });
  };
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/aborted');
  expect((await account.get()).get('cvExtract')).toBeNull();

  // The stored file stays and just its entry goes, which is enough for the result to be dropped.
  model.meanwhile = () => account.update({ 'documents.cv': null, cvExtract: null });
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/not-found');
  expect((await account.get()).get('cvExtract')).toBeNull();

  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/unavailable');
});

it("a ship's particulars are read from a picture too; what is no ship's, or a busy model, says so", async () => {
  const company = await backend.signIn(addressOf('company'));
  // Calls the function directly because the error message is compared here, while the helper gives
  // the error code.
  const read = () =>
    httpsCallable(
      company.functions,
      'parseShipPdf',
    )({ base64Data: 'YWJj', mimeType: 'image/jpeg' }).then(
      ({ data }) => data,
      ({ message }) => message,
    );
  model.play(
    [{ say: '{"shipName":"M/V ADA","imoNo":9001054,"role":"admin"}' }],
    [{ say: '{"shipName":null}' }],
  );
  const found = await read();
  expect(found).toMatchObject({ shipName: 'M/V ADA', imoNo: '9001054', owner: '' });
  expect(found).not.toHaveProperty('role');
  // An answer that names no ship and one that is no JSON must lead to different messages.
  expect(await read()).toContain('işlenemedi');
  model.play([{ say: 'Üzgünüm' }]);
  expect(await read()).toContain('503');
});
