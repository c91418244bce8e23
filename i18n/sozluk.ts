import type { DictionaryRow } from './dictionary';
import { FILO } from './tables/filo';
import { GIRIS } from './tables/giris';
import { HAVUZ } from './tables/havuz';
import { ILANLAR } from './tables/ilanlar';
import { ORTAK } from './tables/ortak';
import { PANEL } from './tables/panel';
import { PERSONEL } from './tables/personel';
import { PROFIL } from './tables/profil';
import { RUTBE } from './tables/rutbe';
import { SOHBET } from './tables/sohbet';
import { YARDIMCI } from './tables/yardimci';

/** The dictionary by subject: common words first, helpers last. */
export const TABLES = {
  ORTAK,
  RUTBE,
  GIRIS,
  SOHBET,
  ILANLAR,
  PERSONEL,
  FILO,
  PANEL,
  PROFIL,
  HAVUZ,
  YARDIMCI,
};

export const SOZLUK: readonly DictionaryRow[] = Object.values(TABLES).flat();

/** What the kit's controls and our own checks say beside the texts of the tables. */
export const FURTHER_TEXTS: readonly DictionaryRow[] = [
  ['Ara...', 'Search...', 'ძიება...'],
  ['Temizle', 'Clear', 'გასუფთავება'],
  ['Seçiniz', 'Select', 'აირჩიეთ'],
  ['İş İlanı', 'Job Post', 'ვაკანსია'],
  ['Dosya seç', 'Choose a file', 'აირჩიეთ ფაილი'],
  ['Dosya seç veya buraya bırak', 'Choose a file or drop it here', 'აირჩიეთ ფაილი ან ჩააგდეთ აქ'],
  [
    'Bu dosya türü desteklenmiyor.',
    'This file type is not supported.',
    'ფაილის ეს ტიპი მხარდაჭერილი არ არის.',
  ],
  ['Şifreyi göster', 'Show password', 'პაროლის ჩვენება'],
  ['Şifreyi gizle', 'Hide password', 'პაროლის დამალვა'],
  [
    'Şirket hesapları başvuru yapamaz.',
    'Company accounts cannot apply for jobs.',
    'კომპანიის ანგარიშით განაცხადის გაგზავნა შეუძლებელია.',
  ],
];
