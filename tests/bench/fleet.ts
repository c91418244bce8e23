import type { Page } from 'playwright-core';
import { workbook } from '../support/crewSheet';
import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';
import { longestStandstill } from './longestStandstill';

const RUNS = 7;
const ROWS = 2000;
const WATCHED_MS = 3000;
/** The last panel of the page, drawn with all before it. */
const ANALYTICS = {
  path: '/fleet-analytics',
  selector: 'section h2',
  count: 6,
  from: '/(company)/company-chats',
};

/** Every column that is read, as office programs fill them. */
const crewList = () => {
  const day = new Date(Date.UTC(2026, 11, 31));
  const headers = [
    ...['Ad Soyad', 'Rütbe', 'Telefon', 'E-posta', 'Gemi', 'Göreve Başlama', 'Kontrat (Ay)'],
    ...['Pasaport Son Tarih', 'Gemi Adamı Cüzdanı', 'Sağlık Raporu', 'STCW Genel', 'PSCR (Kişisel Güvenlik)'],
    ...[
      'Denizde Hayatta Kalma',
      'Yangınla Mücadele',
      'İlk Yardım',
      'Vize',
      'Endorsement',
      'Aşı Kartı',
      'Sarı Humma',
    ],
  ];
  const people = Array.from({ length: ROWS }, (_, row) => [
    ...[`Gemici ${row}`, 'Gemici (Ordinary Seaman)', 5_000_000_000 + row, `gemici${row}@ornek.com`],
    ...['M/V TURKUAZ ADA', day, 6, ...Array.from({ length: 12 }, () => day)],
  ]);
  return workbook([headers, ...people]);
};

/** In the page: from the choice of a file until its people are listed. */
async function timeToPreview(rows: number) {
  await new Promise((chosen) => document.addEventListener('change', chosen, { capture: true, once: true }));
  const start = performance.now();
  while (!document.body.textContent?.includes(`${rows} personel aktarılmaya hazır`))
    await new Promise((drawn) => requestAnimationFrame(drawn));
  return performance.now() - start;
}

async function measureImport(page: Page) {
  const button = page.getByRole('button', { name: 'Excel Aktar' });
  await button.waitFor();
  await page.waitForTimeout(6000); // the code of the import is fetched ahead
  const chooser = page.waitForEvent('filechooser');
  await button.click();
  const file = { name: 'liste.xlsx', mimeType: 'application/vnd.ms-excel', buffer: crewList() };
  const time = page.evaluate(timeToPreview, ROWS);
  const standstill = page.evaluate(longestStandstill, WATCHED_MS);
  await (await chooser).setFiles(file);
  figure(`spreadsheet of ${ROWS} people read and shown`, await time, 'ms', 2000);
  figure('longest standstill meanwhile', await standstill, 'ms', 100);
}

export async function measureFleet() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'turkuazpusula');
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, ANALYTICS));
  figure('fleet analytics', median(times), 'ms', 300);
  const page = await visitor.newPage();
  await page.goto(`${origin}/crew`);
  await measureImport(page);
  await close();
}
