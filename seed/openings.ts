/*
 * Holds the jobs that demo companies can offer, as plain tables of rank, pay, contract length and
 * requirements. Officers are listed by sailing area, the rest of the crew once for several areas,
 * and OPENINGS joins them into one list per area. Everything is built when the module loads and
 * nothing here depends on chance or on the date. The order of the rows counts, since one list
 * takes only the beginning of the crew table.
 */
import type { Rank } from '@/utils/ranks/ranks';

/**
 * One row of a table with its values named. The rank must be one of the app's own ranks, which the
 * compiler checks.
 */
export interface Opening {
  position: Rank;
  /** A month, on a dry cargo ship. */
  dollars: number;
  /** Of the contract. */
  months: number;
  /**
   * The requirements in Turkish, as text for people to read.
   */
  wanted: string;
}

/**
 * Lets the rows be written as short tuples and names their values. Dollars and months are both
 * numbers, so swapping them would still compile: ['Fitter', 2600, 7, …] means 2,600 dollars a
 * month for seven months.
 */
const table = (rows: [Rank, dollars: number, months: number, wanted: string][]): Opening[] =>
  rows.map(([position, dollars, months, wanted]) => ({ position, dollars, months, wanted }));

/** Who sails everywhere. */
const OCEAN = table([
  ['Kaptan (Master)', 9500, 4, 'Aynı tip gemide en az iki yıl kaptanlık, geçerli GMDSS ve ECDIS belgesi.'],
  [
    '2. Mühendis (2nd Engineer)',
    6200,
    5,
    'Benzer makinede bir kontrat, geçerli yeterlilik ve sağlık raporu.',
  ],
  [
    '3. Kaptan (2nd Officer)',
    3900,
    6,
    'Seyir planlama tecrübesi, ECDIS tip eğitimi, iyi derecede İngilizce.',
  ],
  [
    'Baş Mühendis (Chief Engineer)',
    9200,
    4,
    'Planlı bakım sistemine hâkimiyet; kuru havuz tecrübesi tercih sebebidir.',
  ],
  [
    '2. Kaptan (Chief Officer)',
    6500,
    5,
    'Yük operasyonlarını bağımsız yürütebilme, stabilite hesaplarına hâkimiyet.',
  ],
  ['Elektrik Zabiti (ETO)', 4800, 5, 'Otomasyon ve yüksek gerilim eğitimi.'],
  ['4. Kaptan (3rd Officer)', 2900, 6, 'Yeni mezunlar başvurabilir; emniyet ekipmanı takibi bu görevdedir.'],
  ['3. Mühendis (3rd Engineer)', 4100, 6, 'Jeneratör ve yakıt ayırıcı bakımı, en az bir kontrat.'],
  [
    'Vardiya Zabiti (Watchkeeping Officer)',
    3100,
    6,
    'Köprüüstü vardiyası ve liman evrakı; yeterlilik belgesi zorunludur.',
  ],
  ['4. Mühendis (4th Engineer)', 3000, 6, 'Yeni mezunlar başvurabilir; pompa ve kazan bakımı bu görevdedir.'],
  ['İkinci Makinist (Second Engineer)', 5900, 5, 'Ana makine bakım defterini tek başına yürütebilme.'],
  ['Makine Zabiti (Watchkeeping Engineer)', 3200, 6, 'UMS gemide vardiya tecrübesi tercih sebebidir.'],
  ['Birinci Zabit (Chief Mate)', 6300, 5, 'Güverte bakım planı ve yük operasyonu; iki kontrat tecrübe.'],
  ['Telsiz Zabiti (Radio Officer)', 3300, 6, 'GMDSS genel telsiz operatörü belgesi.'],
]);

/**
 * For coastal trade. Two ranks also occur in OCEAN, with the same contract length but less pay: a
 * "2. Kaptan (Chief Officer)" gets 5,100 here and 6,500 there, a "3. Kaptan (2nd Officer)" 3,300
 * instead of 3,900. The lists stay separate, so a change to one rank has to be made in both where
 * it should apply to both.
 */
const COAST = table([
  [
    'Yakınyol Kaptanı (Near Coastal Master)',
    5200,
    4,
    'Karadeniz ve Ege limanlarını tanıyan, kılavuz muafiyeti olan adaylar önceliklidir.',
  ],
  [
    'Yakınyol Başmühendisi (Near Coastal Chief Engineer)',
    4900,
    4,
    'Orta devirli makinelerde üç yıl tecrübe.',
  ],
  ['3. Kaptan (2nd Officer)', 3300, 6, 'Kısa seferlerde yoğun liman temposuna alışkın olma.'],
  ['Yakınyol 1. Zabiti (Near Coastal Chief Officer)', 3900, 5, 'Dökme ve paletli yükte istif tecrübesi.'],
  [
    'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)',
    3700,
    5,
    'Yardımcı makinelerin bakımı, yedek parça takibi.',
  ],
  [
    'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)',
    2600,
    6,
    'Yakınyol yeterlilik belgesi; vardiya tecrübesi aranmaz.',
  ],
  [
    'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)',
    2600,
    6,
    'Makine vardiyası ve yakıt hesabı.',
  ],
  ['2. Kaptan (Chief Officer)', 5100, 5, 'Sık liman uğraklarında yük planını zamanında hazırlayabilme.'],
]);

/**
 * For work inside harbours, with contracts of twelve months throughout. It names officers only;
 * deck hands, cook and oiler are added from CREW in OPENINGS.
 */
const HARBOUR = table([
  ['Sınırlı Kaptan (Limited Master)', 2700, 12, 'Liman içi manevra tecrübesi, bölgede ikamet.'],
  [
    'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)',
    2000,
    12,
    'Yüksek devirli dizel makinelerde bakım tecrübesi.',
  ],
  [
    'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)',
    1900,
    12,
    'Vardiyalı çalışmaya uygun, geçerli yeterlilik belgesi.',
  ],
  [
    'Sınırlı Başmakinist (Limited Chief Engineer)',
    2500,
    12,
    'Azimut pervaneli teknelerde tecrübe tercih sebebidir.',
  ],
]);

/**
 * Complete in itself, because OPENINGS adds no CREW to it. That is why cook, steward and able
 * seaman appear here again with pay of their own: a steward earns 1,700 instead of 1,400, an able
 * seaman 1,700 instead of 1,900. All contracts last seven months.
 */
const YACHT = table([
  [
    'Yat Kaptanı (Yacht Master)',
    4200,
    7,
    'Ege koylarını tanıyan, misafir ağırlamaya alışkın, İngilizce bilen kaptan.',
  ],
  ['Kamarot (Steward)', 1700, 7, 'Servis tecrübesi, güler yüz, ikinci bir yabancı dil artıdır.'],
  ['Aşçı (Cook)', 2400, 7, 'Akdeniz mutfağı; on iki kişilik misafir grubuna menü hazırlama.'],
  ['Usta Gemici (Able Seaman)', 1700, 7, 'Bot kullanımı, demirleme ve güverte bakımı.'],
  ['Sınırlı Başmakinist (Limited Chief Engineer)', 3000, 7, 'Su yapıcı, klima ve jeneratör bakımı.'],
]);

/** Needed on every ship. */
const CREW = table([
  ['Usta Gemici (Able Seaman)', 1900, 8, 'Vardiya tutma belgesi, dümen tecrübesi, temel STCW sertifikaları.'],
  ['Aşçı (Cook)', 2100, 7, 'Gemi aşçısı belgesi, 20 kişilik mürettebata yemek çıkarabilme.'],
  ['Yağcı (Oiler)', 1800, 8, 'Makine dairesinde en az bir kontrat, temel STCW sertifikaları.'],
  ['Güverte Lostromosu (Bosun)', 2400, 7, 'Ekip yönetimi ve güverte bakımında en az üç yıl tecrübe.'],
  ['Gemici (Ordinary Seaman)', 1400, 8, 'Temel STCW sertifikaları; ilk kontratına çıkacaklar başvurabilir.'],
  ['Fitter', 2600, 7, 'Kaynak ve torna; boru değişiminde tecrübe.'],
  ['Makine Lostromosu (Donkeyman)', 2300, 7, 'Makine dairesinde beş yıl tecrübe.'],
  ['Kamarot (Steward)', 1400, 8, 'Hijyen eğitimi; yaşam mahalli ve kumanya düzeni.'],
  ['Usta Makine Tayfası (Able Seafarer Engine)', 1900, 8, 'Makine vardiyasına katılma belgesi.'],
  ['Silici (Wiper)', 1300, 8, 'Temel STCW sertifikaları; öğrenmeye istekli olma.'],
  ['Elektrikçi (Electrician)', 2700, 6, 'Pano ve motor bakımı; reefer tecrübesi artıdır.'],
  ['Güverte Stajyeri (Deck Cadet)', 450, 6, 'Staj defteri ve okul yazısı; uzak yol stajı için uygundur.'],
  [
    'Makine Stajyeri (Engine Cadet)',
    450,
    6,
    'Staj defteri ve okul yazısı; iş güvenliği eğitimi tamamlanmış olmalı.',
  ],
]);

/**
 * Gives 27 openings for uzakyol, 21 for yakinyol, 9 for kabotaj and 5 for yacht; no rank occurs
 * twice within a list. kabotaj takes the first five rows of CREW, from able seaman to ordinary
 * seaman, so a row inserted among them would push the last one out. The crew rows are the same
 * objects in three lists: changing one at run time would change it in each.
 */
export const OPENINGS = {
  uzakyol: [...OCEAN, ...CREW],
  yakinyol: [...COAST, ...CREW],
  kabotaj: [...HARBOUR, ...CREW.slice(0, 5)],
  yacht: YACHT,
};
