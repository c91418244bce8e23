import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { httpsCallable } from 'firebase/functions';
import { ref, uploadString } from 'firebase/storage';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, moveIn, tidyUp } from '../tests/support/people';

/** Plays the AI model: gives `answer`, after `meanwhile`. */
let model: Server;
let answer = '';
let asked = 0;
let meanwhile: () => Promise<unknown> = async () => {};

let backend: LocalBackend;
let seafarer: Client;

beforeAll(async () => {
  model = createServer(async (_, response) => {
    asked++;
    await meanwhile();
    response.setHeader('content-type', 'application/json');
    response.end(JSON.stringify({ choices: [{ message: { content: answer } }] }));
  });
  await new Promise<void>((resolve) => model.listen(0, '127.0.0.1', resolve));
  const { port } = model.address() as AddressInfo;
  backend = await LocalBackend.start({ KELDO_MODEL_ADDRESS: `http://127.0.0.1:${port}` });
  await moveIn(backend.admin);
  await tidyUp(backend.admin);
  seafarer = await backend.signIn(addressOf('seafarer'));
});
afterAll(async () => {
  await backend?.stop();
  model.close();
});

const call = (client: Client, name: string, data: object = {}): Promise<unknown> =>
  httpsCallable(
    client.functions,
    name,
  )(data).then(
    (result) => result.data,
    (error) => error.code,
  );

it('a document gives its dates, but no date that does not exist; a criminal record is never read', async () => {
  const read = (docTypeId: string) =>
    call(seafarer, 'parseDocumentExpiry', { base64Data: 'YWJj', mimeType: 'image/jpeg', docTypeId });
  answer = '```json\n{"expiryDate":"31.02.2030","issueDate":"05.03.2025","documentNumber":123}\n```';
  const found = { expiryDate: null, issueDate: '05.03.2025', documentNumber: '123' };
  expect(await read('health_report')).toEqual(found);
  expect(await read('passport')).toEqual({ ...found, firstName: '', lastName: '', fullName: '' });
  const before = asked;
  expect(await read('criminal_record')).toEqual({ expiryDate: null, issueDate: null, documentNumber: null });
  expect(asked).toBe(before);
  expect(await read('cv')).toBe('functions/invalid-argument');
  expect(await call(backend.visit(), 'parseDocumentExpiry')).toBe('functions/unauthenticated');
});

it('a CV fills the profile, unless it was removed while it was read', async () => {
  const account = backend.admin.db.doc('users/seafarer');
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/not-found');

  await uploadString(ref(seafarer.storage, 'documents/seafarer/cv'), '%PDF', 'raw', {
    contentType: 'application/pdf',
  });
  await account.update({ 'documents.cv': { hasFile: true } });
  answer = JSON.stringify({
    denizDeneyimi: [
      { pozisyon: 'Gemici', gemi: 'M/V YOSUN', sureAy: '7' },
      { sureAy: 5, role: 'admin' },
      null,
    ],
    sertifikalar: ['STCW', 7, null],
    role: 'company',
  });
  expect(await call(seafarer, 'keldoCvCikar')).toBeNull();
  const filled = (await account.get()).data();
  expect(filled).toMatchObject({ role: 'candidate', cvToplamAy: 12 });
  expect(filled?.cvExtract).toMatchObject({
    denizDeneyimi: [{ pozisyon: 'Gemici', gemi: 'M/V YOSUN', sirket: '', sureAy: 7 }, { sureAy: 5 }],
    sertifikalar: ['STCW', '7'],
    egitim: [],
  });

  meanwhile = () => account.update({ 'documents.cv': null, cvExtract: null });
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/not-found');
  expect((await account.get()).get('cvExtract')).toBeNull();

  answer = 'Üzgünüm';
  expect(await call(seafarer, 'keldoCvCikar')).toBe('functions/unavailable');
});
