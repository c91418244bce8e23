import { foldSearch } from '@/utils/text/normalizeSearch';

export type Il = {
  /** Licence-plate code, 1 to 81. */
  plaka: number;
  ad: string;
  /** The name as `aramaMetni` folds it. */
  arama: string;
};

/** For finding a province however it is typed: "HAKKARİ", "hakkari" and "Hakkâri" are one. */
export const aramaMetni = (text: string | null | undefined) => foldSearch(text).trim();

/** In the order of their plates. */
const NAMES =
  'Adana Adıyaman Afyonkarahisar Ağrı Amasya Ankara Antalya Artvin Aydın Balıkesir Bilecik Bingöl Bitlis Bolu Burdur Bursa Çanakkale Çankırı Çorum Denizli Diyarbakır Edirne Elazığ Erzincan Erzurum Eskişehir Gaziantep Giresun Gümüşhane Hakkâri Hatay Isparta Mersin İstanbul İzmir Kars Kastamonu Kayseri Kırklareli Kırşehir Kocaeli Konya Kütahya Malatya Manisa Kahramanmaraş Mardin Muğla Muş Nevşehir Niğde Ordu Rize Sakarya Samsun Siirt Sinop Sivas Tekirdağ Tokat Trabzon Tunceli Şanlıurfa Uşak Van Yozgat Zonguldak Aksaray Bayburt Karaman Kırıkkale Batman Şırnak Bartın Ardahan Iğdır Yalova Karabük Kilis Osmaniye Düzce';

export const TURKIYE_ILLERI: readonly Il[] = NAMES.split(' ').map((ad, at) => ({
  plaka: at + 1,
  ad,
  arama: aramaMetni(ad),
}));

/** By name or plate, in the order of the plates; everything for an empty search. */
export function illeriAra(search: string): readonly Il[] {
  const wanted = aramaMetni(search);
  const plate = /^\d+$/.test(wanted) ? Number(wanted) : 0;
  return TURKIYE_ILLERI.filter(({ plaka, arama }) => (plate ? plaka === plate : arama.includes(wanted)));
}

/** The province that a free text means: "İstanbul / Tuzla", "Maraş". */
export function ileEsle(city: string | null | undefined): Il | undefined {
  const wanted = aramaMetni(city);
  if (!wanted) return undefined;
  return (
    TURKIYE_ILLERI.find(({ arama }) => arama === wanted) ??
    TURKIYE_ILLERI.find(({ arama }) => wanted.includes(arama) || arama.includes(wanted))
  );
}
