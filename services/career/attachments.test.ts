import { expect, test } from 'vitest';
import { admitFiles, encloseFiles, wordsOfQuestion } from './attachments';

const MB = 1_048_576;
const file = (name: string, type = 'image/png', size = 1) =>
  Object.defineProperty(new File([], name, { type }), 'size', { value: size });
const files = (count: number, size?: number) =>
  Array.from({ length: count }, (_, at) => file(`${at}`, undefined, size));

test.each([
  [3, 2, 1, 2, undefined],
  [3, 4, 1, 2, 'Tek seferde en fazla 5 dosya ekleyebilirsin, ilk 2 tanesi alındı.'],
  [5, 1, 1, 0, 'Tek seferde en fazla 5 dosya ekleyebilirsin.'],
  [4, 1, 12 * MB, 0, "Eklenen dosyaların toplam boyutu 50MB'ı aşıyor."],
  [1, 1, 13 * MB, 0, "“0” eklenemedi: Mentor en fazla 12 MB'lık dosyaları okuyabilir."],
])('beside %i files %i more of %i bytes: %i are taken', (pending, chosen, size, taken, message) => {
  const admitted = admitFiles(files(pending, size), files(chosen, size));
  expect([admitted.taken.length, admitted.notice?.message]).toEqual([taken, message]);
});

test('a question names its files and hands them over by their place', () => {
  const ready = [file('a[1].png'), file('CV.pdf', 'application/pdf')].map((one) => ({
    file: one,
    stored: { storagePath: `p/${one.name}`, downloadUrl: 'https://f/1' },
  }));
  expect(encloseFiles('Bak', ready)).toEqual({
    question: 'Bak\n\n📎 [Görsel Yüklendi: a(1).png](https://f/1)\n📎 [Belge Yüklendi: CV.pdf](https://f/1)',
    enclosure: {
      images: [{ storagePath: 'p/a[1].png', mimeType: 'image/png' }],
      files: [{ storagePath: 'p/CV.pdf', mimeType: 'application/pdf', fileName: 'CV.pdf' }],
    },
  });
  const withoutWords = encloseFiles('', ready).question;
  expect(withoutWords).toMatch(/^📎 \[Görsel/);
  expect([encloseFiles('Bak', ready).question, withoutWords].map(wordsOfQuestion)).toEqual([
    'Bak',
    'a(1).png',
  ]);
  expect(encloseFiles('Bak', []).question).toBe('Bak');
});
