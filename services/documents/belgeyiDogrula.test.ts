import { expect, test } from 'vitest';
import { belgeIsmiKarsilastir } from '@/utils/documents/belgeIsmiKarsilastir';
import { BELGE_TURLERI, belgeyiDogrula } from './belgeyiDogrula';

const WORD = 'PK\x03\x04 word/document.xml';

test.each([
  ['%PDF-1.7', 'pdf'],
  ['\xff\xd8\xff\xe0', 'jpeg'],
  ['\x89PNG\r\n', 'png'],
  ['RIFF\x10\x00\x00\x00WEBPVP8', 'webp'],
  ['\x00\x00\x00\x18ftypheic', 'heic'],
  ['\x00\x00\x00\x18ftypmif1', 'heic'],
  ['\x00\x00\x00\x18ftypheix', 'Dosya türü tanınamadı'],
  ['%PD', 'Dosya türü tanınamadı'],
  ['  \n<!DOCTYPE html><title>e-Devlet', 'bir web sayfası'],
  ['<?xml version="1.0"?>', 'bir web sayfası'],
  [WORD, 'Word belgesi yerine PDF'],
])('a file that begins with %j', async (content, expected) => {
  const file = new File([Uint8Array.from(content, (c) => c.charCodeAt(0))], 'belge.pdf');
  const result = await belgeyiDogrula(file);
  expect(result.gecerli ? result.tur : result.mesaj).toContain(expected);
});

test('Word files pass where they are wanted, unreadable files everywhere', async () => {
  const word = new Blob([WORD]);
  expect(await belgeyiDogrula(word, [...BELGE_TURLERI, 'docx'])).toEqual({ gecerli: true, tur: 'docx' });
  const gone = { slice: () => ({ arrayBuffer: () => Promise.reject(new Error('gone')) }) } as unknown as Blob;
  expect(await belgeyiDogrula(gone)).toEqual({ gecerli: true, tur: 'bilinmiyor' });
});

test.each([
  ['ŞÜKRÜ ÇİÇEK', 'Şükrü', 'Çiçek', 'eslesti'],
  ['YILMAZ, AYŞE NUR', 'Ayşe', 'Yılmaz', 'eslesti'],
  ['AYŞE YILMAZ', 'Ayşe Nur', 'Yılmaz', 'eslesmedi'],
  ['AYŞE YILMAZ', '', undefined, 'eslesmedi'],
  ['გიორგი', 'Ayşe', 'Yılmaz', 'isim-yok'],
])('the name %s on a document of %s %s', (found, first, last, outcome) => {
  expect(belgeIsmiKarsilastir(found, first, last)).toBe(outcome);
});
