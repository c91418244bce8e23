import { expect, test } from 'vitest';
import type { Cv } from '@/services/cv/cv';
import { cvPage } from './printCv';

const print = (cv: Cv, photo = '') => {
  const html = cvPage({ cv, accountName: 'Ada Kıyı', photo, today: '31.12.2026' });
  return new DOMParser().parseFromString(html, 'text/html');
};
const cellsOf = (row: string, page: Document) =>
  [...page.querySelectorAll('.columns tr')]
    .find(({ textContent }) => textContent?.includes(row))
    ?.textContent?.trim();

test('what people typed stays text, also in the address of the photo', () => {
  const evil = `</style></title><img src=x onerror="alert('1')">&amp;`;
  const page = print({ personalInfo: { name: evil, summary: evil }, skills: { technical: [evil] } }, evil);
  expect(page.title).toBe(`${evil} - CV`);
  expect(page.querySelector('h1')?.textContent).toBe(evil);
  expect(page.querySelector('.summary')?.textContent).toBe(evil);
  expect([...page.images].map((image) => image.getAttribute('src'))).toEqual([evil]);
});

test('papers told as a text stand where their expiry would; six STCW certificates fit beside them', () => {
  const page = print({
    personalInfo: { contact: { location: 'N/A' } },
    documents: { seamansBook: 'Geçerli', usVisa: 'Yok', schengenVisa: '01.01.2030' },
    stcwCertifications: Array.from({ length: 8 }, (_, index) => ({ name: `Belge ${index}` })),
    experience: [{ position: 'Kaptan', responsibilities: ['a', 'b', 'c', 'd', 'a'] }],
  });
  expect(page.querySelector('h1')?.textContent).toBe('Ada Kıyı');
  expect(cellsOf('Gemiadamı Cüzdanı', page)).toBe('Gemiadamı Cüzdanı——Geçerli');
  expect(cellsOf('Schengen', page)).toBe('Schengen Vizesi01.01.2030');
  expect(page.body.textContent).not.toMatch(/N\/A|ABD/);
  expect(page.querySelectorAll('.papers li')).toHaveLength(6);
  expect(page.querySelectorAll('.period li')).toHaveLength(5);
});
