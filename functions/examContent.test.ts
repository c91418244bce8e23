/*
 * Asks a running backend for the address of an exam's questions and fetches the file behind it. An
 * exam needs both a document in exams and a file in the bucket: 'announced' has no file, 'loose'
 * no document, and both end as not found. The tests share the backend and the exams that beforeAll
 * stores.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { LocalBackend } from '../tests/support/localBackend';
import { addressOf, moveIn } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;

beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  const { db, files } = backend.admin;
  const bucket = await files();
  // Each file contains its own name, so the text that arrives shows which one was served:
  // questions_v2 for mega_exam_600.
  for (const file of ['seyir', 'questions_v2', 'loose'])
    await bucket.file(`exams/${file}.json`).save(`["${file}"]`, { resumable: false });
  for (const id of ['seyir', 'mega_exam_600', 'announced']) await db.doc(`exams/${id}`).set({ active: true });
});
afterAll(() => backend?.stop());

it.each([
  ['seyir', '["seyir"]'],
  ['mega_exam_600', '["questions_v2"]'],
  ['announced', 'functions/not-found'],
  ['loose', 'functions/not-found'],
  ['../documents/seafarer/cv', 'functions/invalid-argument'],
])('the questions of "%s": %s', async (examId, expected) => {
  const seafarer = await backend.signIn(addressOf('seafarer'));
  const answer = await callFunction(seafarer, 'getExamContentUrl', { examId });
  if (typeof answer === 'string') return expect(answer).toBe(expected);
  const file = await fetch(answer.url);
  expect(await file.text()).toBe(expected);
  // Character count equals byte count here because the contents are plain ASCII.
  expect(file.headers.get('content-length'), 'for the progress bar').toBe(String(expected.length));
});

it('guests get no questions', async () => {
  expect(await callFunction(backend.visit(), 'getExamContentUrl', { examId: 'seyir' })).toBe(
    'functions/unauthenticated',
  );
});
