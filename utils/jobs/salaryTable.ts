/*
 * Gives a usual monthly pay for a rank from a fixed table, scaled by the caller's factor. A rank
 * is looked up by text, not by exact key: both spellings are folded the same way, and one has to
 * contain the other. The first fitting row wins, and a rank that fits none gets a general range,
 * so there is a result for every text.
 */
import type { Rank } from '@/utils/ranks/ranks';
import { foldTurkish } from '@/utils/text/foldTurkish';

export type SalaryRange = { min: number; avg: number; max: number };

/** US dollars a month, for ranks with too few posts. The first row that fits a rank's text counts. */
const FALLBACK_SALARIES: Record<Rank, readonly [min: number, avg: number, max: number]> = {
  'Kaptan (Master)': [9000, 12500, 16000],
  '2. Kaptan (Chief Officer)': [7000, 9000, 11000],
  '3. Kaptan (2nd Officer)': [3500, 4500, 5500],
  '4. Kaptan (3rd Officer)': [2800, 3500, 4200],
  'Baş Mühendis (Chief Engineer)': [8500, 11800, 15000],
  '2. Mühendis (2nd Engineer)': [6500, 8500, 10500],
  '3. Mühendis (3rd Engineer)': [3500, 4500, 5500],
  '4. Mühendis (4th Engineer)': [2800, 3500, 4200],
  'Yakınyol Kaptanı (Near Coastal Master)': [5000, 6800, 8500],
  'Yakınyol 1. Zabiti (Near Coastal Chief Officer)': [4000, 5200, 6500],
  'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)': [2200, 3000, 3800],
  'Yakınyol Başmühendisi (Near Coastal Chief Engineer)': [4800, 6400, 8000],
  'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)': [3800, 4900, 6000],
  'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)': [2200, 3000, 3800],
  'Sınırlı Kaptan (Limited Master)': [2500, 3500, 4500],
  'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)': [1800, 2400, 3000],
  'Sınırlı Başmakinist (Limited Chief Engineer)': [2400, 3300, 4200],
  'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)': [1800, 2400, 3000],
  'Yat Kaptanı (Yacht Master)': [2500, 4500, 8000],
  'Elektrik Zabiti (ETO)': [3500, 4800, 6500],
  'Elektrikçi (Electrician)': [2000, 2800, 3800],
  'Telsiz Zabiti (Radio Officer)': [2000, 3000, 4000],
  'Güverte Lostromosu (Bosun)': [1800, 2200, 2800],
  'Usta Gemici (Able Seaman)': [1400, 1700, 2200],
  'Gemici (Ordinary Seaman)': [1100, 1400, 1800],
  'Makine Lostromosu (Donkeyman)': [1800, 2200, 2800],
  'Yağcı (Oiler)': [1400, 1700, 2200],
  'Silici (Wiper)': [1100, 1350, 1700],
  Fitter: [1600, 2050, 2600],
  'Aşçı (Cook)': [1500, 1950, 2500],
  'Kamarot (Steward)': [1100, 1350, 1700],
  'Makine Stajyeri (Engine Cadet)': [400, 650, 1000],
  'Güverte Stajyeri (Deck Cadet)': [400, 650, 1000],
  'Başmakinist (Chief Engineer)': [5500, 7400, 9500],
  'İkinci Makinist (Second Engineer)': [4500, 5800, 7500],
  'Makine Zabiti (Watchkeeping Engineer)': [2800, 3600, 4600],
  'Birinci Zabit (Chief Mate)': [4800, 6100, 7800],
  'Vardiya Zabiti (Watchkeeping Officer)': [2800, 3600, 4600],
  'Usta Makine Tayfası (Able Seafarer Engine)': [1600, 2000, 2500],
};
/**
 * In the order of the rows above, lowest, average and highest, since both are read by the same
 * destructuring.
 */
const UNKNOWN_RANK = [2000, 3000, 4000] as const;

/** Whether two spellings of a rank mean the same: one holds the other. */
export function isSameRank(one: string, other: string): boolean {
  const [a, b] = [foldTurkish(one).trim(), foldTurkish(other).trim()];
  // Tested both ways, as either side may be the shorter: "Kaptan" fits "Kaptan (Master)" whichever
  // comes first.
  return a.includes(b) || b.includes(a);
}

/**
 * Several rows can hold a short text, and their order then decides. "Chief Engineer" stops at "Baş
 * Mühendis (Chief Engineer)", so a factor of 1 gives 8500, 11800 and 15000, not the lower Near
 * Coastal figures further down.
 */
export function usualSalary(rank: string, factor: number): SalaryRange {
  // `Object.entries` follows the written order only because no key is a bare integer; such keys
  // would be moved to the front.
  const row = Object.entries(FALLBACK_SALARIES).find(([name]) => isSameRank(name, rank));
  // Each amount is rounded by itself to whole dollars: an unknown rank with a factor of 0.85 gives
  // 1700, 2550 and 3400.
  const [min, avg, max] = (row?.[1] ?? UNKNOWN_RANK).map((amount) => Math.round(amount * factor));
  // `map` loses the tuple's length for the type checker, but both sources hold exactly three
  // amounts.
  return { min: min!, avg: avg!, max: max! };
}
