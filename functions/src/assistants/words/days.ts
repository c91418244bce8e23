const NUMBERS = ['', 'bir', 'iki', 'uc', 'dort', 'bes', 'alti'];
const DAYS: Record<string, number> = { gun: 1, day: 1, hafta: 7, week: 7, ay: 30, month: 30 };
const SPAN = new RegExp(
  `\\b(?:(\\d{1,3}|${NUMBERS.slice(1).join('|')})|bu|gelecek|onumuzdeki|this|next) (gun|hafta|ay|day|week|month)`,
);

/** How many days a folded question speaks of: "iki ay", "bu hafta", "30 gün". */
export function daysIn(folded: string): number | undefined {
  const [, number, unit = ''] = SPAN.exec(folded) ?? [];
  const times =
    number === undefined ? 1 : NUMBERS.indexOf(number) > 0 ? NUMBERS.indexOf(number) : Number(number);
  return times * (DAYS[unit] ?? 0) || undefined;
}
