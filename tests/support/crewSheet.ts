import zlib from 'node:zlib';
import { CFB, utils, write } from '@e965/xlsx';
import { dateInDays } from '../../seed/dates';

CFB.utils.use_zlib(zlib);

export const workbook = (rows: readonly unknown[][]): Buffer =>
  Buffer.from(
    write(
      {
        SheetNames: ['Personel'],
        Sheets: { Personel: utils.aoa_to_sheet([...rows], { cellDates: true, UTC: true }) },
      },
      { type: 'array', bookType: 'xlsx', compression: true },
    ),
  );

/** The same day as a date cell and in the ways in which people type it. */
const written = (days: number) => {
  const [day = '', month = '', year = ''] = dateInDays(days).split('.');
  return {
    cell: new Date(Date.UTC(Number(year), Number(month) - 1, Number(day))),
    short: `${Number(day)}.${Number(month)}.${year}`,
    slashes: `${day}/${month}/${year}`,
    iso: `${year}-${month}-${day}`,
  };
};

const HEADERS = [
  ...['Ad Soyad', 'Rütbe', 'Telefon', 'E-posta', 'Gemi'],
  ...['Göreve Başlama', 'Kontrat (Ay)', 'Pasaport Son Tarih', 'Vize'],
];

/** A crew list as it comes out of an office: every way to write a date, a phone and a ship, and what was forgotten. */
export const crewSheet = () =>
  workbook([
    HEADERS,
    [
      'Ada Kıyı',
      'Kaptan (Master)',
      '0500 000 00 01',
      'adakiyi@keldo.example',
      'm/v turkuaz ada ',
      written(-10).cell,
      6,
      written(900).cell,
    ],
    [
      'Bora Capa',
      '2. Kaptan (Chief Officer)',
      5000000002,
      'bora.capa@ornek.com',
      'M/V TURKUAZ UFUK',
      written(-10).slashes,
      '4',
      written(900).iso,
    ],
    [
      'Ege Halat',
      'Güverte Lostromosu (Bosun)',
      '+90 500 000 00 03',
      'egehalat@keldo.example',
      'M/V TURKUAZ YILDIZ',
      written(-30).short,
      9,
    ],
    [
      'Giorgi Örnekadze',
      'Usta Gemici (Able Seaman)',
      '00995 555 12 34 56',
      'giorgi@ornek.com',
      'M/V TURKUAZ KUZEY',
      written(0).short,
      6,
      '31.11.2030',
    ],
    [
      'Nehir Yalı',
      'Aşçı (Cook)',
      '0 (500) 111-22-33',
      'nehir@ornek.com',
      'Turkuaz Yıldız',
      written(5).iso,
      5,
    ],
    ['Selin Liman', 'Kamarot (Steward)', '500 111 22 44', 'selin@ornek.com'],
    [
      'Selin Liman',
      'Kamarot (Steward)',
      '500 111 22 44',
      'selin@ornek.com',
      null,
      null,
      null,
      null,
      written(500).cell,
    ],
    [
      'Poyraz Kaya',
      '2. Mühendis (2nd Engineer)',
      '500 111 22 55',
      'poyraz@ornek.com',
      'M/V TURKUAZ RÜZGAR',
      null,
      6,
    ],
    ['Kerem Dalga', 'Fitter', '500 111 22 66', null, 'M/V TURKUAZ RÜZGAR', written(5).short],
    ['Rütbesi unutulan', null, '500 111 22 77', 'unutulan@ornek.com'],
  ]);

/** Some hundred kilobytes that unpack to hundreds of megabytes. */
export function hugeWhenUnpacked(): Buffer {
  const book = CFB.read(workbook([HEADERS]), { type: 'buffer' });
  const place = '/xl/worksheets/sheet1.xml';
  const row = '<row><c t="inlineStr"><is><t>a</t></is></c></row>';
  CFB.utils.cfb_del(book, place);
  CFB.utils.cfb_add(
    book,
    place,
    Buffer.from(`<worksheet><sheetData>${row.repeat(5_000_000)}</sheetData></worksheet>`),
  );
  return CFB.write(book, { fileType: 'zip', compression: true, type: 'buffer' }) as Buffer;
}
