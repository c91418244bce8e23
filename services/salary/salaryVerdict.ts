import type { SalaryRange } from '@/utils/jobs/salaryTable';

/** How far a salary has come from the lowest to the highest one. The needle never lies flat. */
export function gaugeShare(own: number, { min, max }: SalaryRange): number {
  if (own <= min) return 0.05;
  return own >= max ? 0.95 : 0.05 + (0.9 * (own - min)) / (max - min);
}

/** Where a salary stands, and the colour that says so. */
export function verdictOn(own: number, { min, avg }: SalaryRange) {
  const percent = Math.abs(Math.round(((own - avg) / avg) * 100));
  if (own === 0) return { tone: 'neutral', text: 'Karşılaştırma için maaşınızı girin' } as const;
  if (own < min)
    return {
      tone: 'danger',
      text: `Maaşınız piyasa tabanının altında kalıyor. Ortalamanın %${percent} altındasınız.`,
    } as const;
  if (own < 0.95 * avg)
    return { tone: 'warn', text: `Maaşınız piyasa ortalamasının biraz altında (%${percent}).` } as const;
  if (own > 1.05 * avg)
    return {
      tone: 'violet',
      text: `Tebrikler! Maaşınız piyasa ortalamasının %${percent} üzerinde.`,
    } as const;
  return { tone: 'ok', text: 'Maaşınız tam piyasa ortalamasında seyrediyor.' } as const;
}
