/*
 * Lays out a finished pay calculation: days and daily wage as rows, then the pay for work and for
 * leave as two tiles, then the total. It adds up nothing itself; the total is the one in pay, and
 * the amounts go through money with the currency given.
 */
import { Card } from '@/components/ui/Card';
import { FactTile } from '@/components/ui/figures/FactTile';
import { SectionHeader } from '@/components/ui/SectionHeader';
import type { Pay } from '@/services/salary/salaryPay';
import type { ParaBirimi } from '@/utils/text/formatSalary';
import { FigureRow } from './FigureRow';
import { money } from './money';

/**
 * Leave days are rounded to one decimal for display, as they can be fractions: 4.1667 reads as
 * 4.2. The amount beside them comes from pay and not from the rounded days, so multiplying the
 * shown figures may not give it exactly.
 */
export const PaySummary = ({ pay, currency }: { pay: Pay; currency: ParaBirimi }) => (
  <Card as="section">
    <SectionHeader size="md" title="Hesaplanan Hakediş Özeti" />
    <dl className="space-y-2.5">
      <FigureRow label="Toplam Sefer Süresi">{pay.days} Gün</FigureRow>
      <FigureRow label="Günlük Yevmiye Oranı">{money(pay.dailyWage, currency)}</FigureRow>
    </dl>
    <div className="mt-4 grid grid-cols-2 gap-3">
      <FactTile label="Kıst Çalışma Maaşı">
        <Earned amount={money(pay.baseEarned, currency)} reason={`${pay.days} gün çalışma karşılığı`} />
      </FactTile>
      <FactTile label="Kazanılan İzin Parası">
        <Earned
          amount={money(pay.leaveEarned, currency)}
          reason={`${pay.leaveDays.toFixed(1)} gün hak edilen izin`}
        />
      </FactTile>
    </div>
    <div className="mt-3 flex flex-wrap items-baseline justify-between gap-x-4 rounded-2xl bg-blue-50 px-4 py-3.5 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
      <span className="font-semibold text-sm">Toplam Brüt Hakediş</span>
      <output className="font-extrabold text-h2 tabular-nums">{money(pay.totalEarned, currency)}</output>
    </div>
  </Card>
);

/**
 * Defined below PaySummary as a const, which works because it is first read when PaySummary
 * renders, after the module has finished loading.
 */
const Earned = ({ amount, reason }: { amount: string; reason: string }) => (
  <>
    <span className="block font-bold text-h4 tabular-nums">{amount}</span>
    <span className="mt-0.5 block font-normal text-caption text-ink-sub">{reason}</span>
  </>
);
