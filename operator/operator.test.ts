import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { doc, getDoc } from 'firebase/firestore';
import { ref, uploadBytes } from 'firebase/storage';
import { afterAll, beforeAll, expect, it, onTestFinished, vi } from 'vitest';
import { callFunction } from '../functions/testing/callFunction';
import { LocalBackend } from '../tests/support/localBackend';

vi.setConfig({ testTimeout: 90_000 }); // each command is a program that starts anew

let backend: LocalBackend;

/** What a program of ours prints, and its exit code. */
const run = (program: string, ...args: string[]) =>
  new Promise<{ code: number; says: string }>((resolve) => {
    const env = { ...process.env, KELDO_BACKEND_PORT: String(backend.port) };
    execFile(process.execPath, ['--import', 'tsx', program, ...args], { env }, (error, stdout, stderr) =>
      resolve({ code: Number(error?.code ?? 0), says: (stdout + stderr).trim() }),
    );
  });
const operator = (...args: string[]) => run('operator/main.ts', ...args);

beforeAll(async () => {
  backend = await LocalBackend.start();
  const seeded = await run('seed/main.ts');
  expect(seeded).toMatchObject({ code: 0, says: expect.stringContaining('turkuazpusula@keldo.example') });
});
afterAll(() => backend?.stop());

it('approves a paper with its right date, and sends one back with a reason', async () => {
  const { db, storage } = await backend.signIn('toprakmakara@keldo.example', 'Keldo2026');
  const member = backend.admin.db.doc('crew/toprak');
  await member.set({ userUid: 'toprakmakara', companyUid: 'sislikoy', stcwExp: '01.01.2026' });
  const entryOf = async (paper: string) =>
    (await getDoc(doc(db, 'users/toprakmakara'))).get(`documents.${paper}`);
  const judge = (command: string, ...rest: string[]) =>
    operator(command, 'toprakmakara@keldo.example', 'coc', ...rest);
  expect((await operator('papers')).says).toContain('documents/toprakmakara/coc');
  expect((await judge('approve-paper', '31.02.2029')).says).toBe(
    'Write dates as 31.12.2027, not "31.02.2029".',
  );
  onTestFinished(() => rmSync('toprakmakara-coc.pdf'));
  expect(await judge('copy-paper')).toMatchObject({ code: 0 });
  await uploadBytes(ref(storage, 'documents/toprakmakara/coc'), new Uint8Array(3), {
    contentType: 'application/pdf',
    customMetadata: { state: 'new' },
  });
  expect((await judge('approve-paper')).says).toContain('has another file since you looked at it');
  await judge('copy-paper');
  expect(await judge('approve-paper', '01.02.2029')).toMatchObject({ code: 0 });
  expect((await member.get()).data()).toMatchObject({ stcwExp: '01.02.2029', verifiedDocCount: 1 });
  const approved = { verificationStatus: 'verified', expiryDate: '01.02.2029', hasFile: true };
  expect(await entryOf('coc')).toMatchObject(approved);
  expect((await getDoc(doc(db, 'user_documents/toprakmakara-coc'))).get('status')).toBe('approved');
  expect((await judge('reject-paper', 'Geç kaldı.')).says).toContain('is not waiting');

  await operator('return-paper', 'adakiyi@keldo.example', 'visa_usa', 'Vize sayfası okunmuyor.');
  const returned = (await backend.admin.db.doc('users/adakiyi').get()).get('documents.visa_usa');
  expect(returned).toMatchObject({
    verificationStatus: 'revision',
    rejectionNote: 'Vize sayfası okunmuyor.',
  });
});

it('prints no control characters that somebody has put into a name or an address', async () => {
  const account = backend.admin.db.doc('users/kotu');
  const companyName = '\u001b[2J\u009b31mMavi\r\u0007 Ufuk';
  await account.set({
    role: 'company',
    status: 'Pending',
    companyName,
    documentPath: 'companies/kotu/a.pdf',
  });
  onTestFinished(async () => void (await account.delete()));
  const { says } = await operator('waiting');
  expect(says).toMatch(/\[2J31mMavi +Ufuk/);
  expect(says + (await operator('approve', 'a\u001b[2J@b')).says).not.toMatch(/[^\P{Cc}\n]/u);
});

it('lists a company by its sign-in, whatever address and lines it has written', async () => {
  const [stranger, account] = ['turkuazpusula@keldo.example', backend.admin.db.doc('users/kuytuliman')];
  const stored = (await account.get()).data()!;
  onTestFinished(async () => void (await account.set(stored)));
  const testRequestNote = `Lütfen\n${stranger} · Turkuaz`;
  await account.update({ status: 'Pending', email: stranger, testRequest: true, testRequestNote });
  const lines = (await operator('waiting')).says.split('\n');
  expect(lines.some((line) => line.startsWith('kuytuliman@keldo.example · '))).toBe(true);
  expect(lines.some((line) => line.startsWith(stranger))).toBe(false);
});

/** A file for one test. */
function fileFor(name: string) {
  const folder = mkdtempSync(join(tmpdir(), 'keldo-operator-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, name);
  return { file, write: (content: unknown) => writeFileSync(file, JSON.stringify(content)) };
}

it('publishes exams with their questions, and none that cannot be answered', async () => {
  const { file, write } = fileFor('sinavlar.json');
  const question = { question: 'Pruva neresidir?', options: ['Baş', 'Kıç'], correctAnswer: 0 };
  const exam = { id: 'yonler', title: 'Yönler', active: true, questions: [question], role: 'company' };
  const publish = (change: object) => {
    write([{ ...exam, ...change }]);
    return operator('publish-exams', file);
  };
  expect(await publish({})).toEqual({ code: 0, says: 'Open: 1, with 1 questions. Announced: 0.' });
  const stored = (await backend.admin.db.doc('exams/yonler').get()).data();
  expect(stored).toEqual({ title: 'Yönler', active: true, questionCount: 1 });
  const [content] = await (await backend.admin.files()).file('exams/yonler.json').download();
  expect(JSON.parse(String(content))).toEqual([question]);

  const unanswerable = [question, { ...question, correctAnswer: 2 }];
  for (const [change, says] of [
    [{ questions: unanswerable }, 'Question 2 of "yonler" lacks a text, options or its right answer.'],
    [{ questions: undefined }, '"yonler" is active but has no questions.'],
    [{ id: '../yonler' }, 'An exam has the id "../yonler".'],
  ] as const)
    expect(await publish(change)).toEqual({ code: 1, says });
});

it('publishes an article once, however often an intake hands it over', async () => {
  const { file, write } = fileFor('haber.json');
  const article = {
    ...{ title: 'Boğazda sis', summary: 'Geçişler durdu.', analysis: 'Bekleme uzayabilir.' },
    ...{
      category: 'Genel',
      source: 'Kıyı Postası',
      sourceUrl: 'https://kiyi.example/sis',
      body: 'Sis **yoğun**.',
    },
    role: 'company',
  };
  const publish = async (change: object) => {
    write({ ...article, ...change });
    return operator('publish-news', file);
  };
  const { says } = await publish({});
  const news = backend.admin.db.doc(says.slice(says.indexOf('news/')));
  await news.update({ viewCount: 7 });
  await publish({ title: 'Boğazda sis dağıldı' });
  const stored = (await news.get()).data();
  expect(stored).toMatchObject({ title: 'Boğazda sis dağıldı', viewCount: 7, hasBody: true, active: true });
  expect(stored).not.toHaveProperty('role');
  expect(stored).not.toHaveProperty('body');
  expect((await backend.admin.db.doc(`news_bodies/${news.id}`).get()).get('body')).toBe('Sis **yoğun**.');
  expect(await publish({ summary: '' })).toEqual({ code: 1, says: 'The article needs summary.' });
});

it.each([
  [['aprove'], 'There is no command "aprove"; --help lists them all.'],
  [
    ['approve'],
    'Use it as approve <account>, for example: npm run operator -- approve sislikoy@keldo.example',
  ],
  [['approve', 'yok@keldo.example'], 'There is no account "yok@keldo.example".'],
  [
    ['broadcast', 'herkes', 'a', 'b'],
    'The audience must be all, seafarers, companies, unverified_companies, not "herkes".',
  ],
])('wrong use %j: one sentence', async (args, says) => {
  expect(await operator(...args)).toEqual({ code: 1, says });
});

// From here on they wait for server functions, which are busy with the demo data at first.

it('approves the demo company, which then reads so and may add photos of its ships until it loses that', async () => {
  const client = await backend.signIn('sislikoy@keldo.example', 'Keldo2026');
  const picture = btoa('RIFF    WEBP');
  const addPhoto = () => callFunction(client, 'storeShipPhoto', { imo: '9074729', picture });
  expect((await operator('waiting')).says).toContain('sislikoy@keldo.example');
  const copy = 'sislikoy-vergi_levhasi.pdf';
  onTestFinished(() => rmSync(copy));
  expect((await operator('copy-documents', 'sislikoy@keldo.example')).says).toContain(copy);
  expect(readFileSync(copy, 'latin1')).toMatch(/^%PDF/);
  expect(await addPhoto()).toBe('functions/permission-denied');
  expect(await operator('approve', 'sislikoy@keldo.example')).toMatchObject({ code: 0 });
  expect((await getDoc(doc(client.db, 'users/sislikoy'))).get('status')).toBe('Chosen');
  expect(await addPhoto()).toMatchObject({ photoUrl: expect.stringContaining('9074729') });
  await operator('send-back', 'sislikoy@keldo.example', 'Vergi levhası okunmuyor.');
  expect(await addPhoto()).toBe('functions/permission-denied');
});

it('demo companies read the accounts of their applicants', async () => {
  const { db } = await backend.signIn('turkuazpusula@keldo.example', 'Keldo2026');
  const account = await vi.waitFor(() => getDoc(doc(db, 'users/adakiyi')), {
    timeout: 20_000,
    interval: 200,
  });
  expect(account.get('role')).toBe('candidate');
});

it('demo data comes once, and what people change stays', async () => {
  await backend.admin.db.doc('users/adakiyi').update({ location: 'Bodrum' });
  expect((await run('seed/main.ts')).says).not.toContain('--reset');
  await backend.admin.db.doc('demoData/written').update({ version: 'older' });
  expect((await run('seed/main.ts')).says).toContain(
    `KELDO_BACKEND_PORT=${backend.port} npm run seed -- --reset`,
  );
  expect((await backend.admin.db.doc('users/adakiyi').get()).get('location')).toBe('Bodrum');
  await run('seed/main.ts', '--reset');
  expect((await backend.admin.db.doc('users/adakiyi').get()).get('location')).toBe('İzmir');
});
