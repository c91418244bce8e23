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
