/*
 * Shows one amount in lira, dollars and euros, with the rate applied and a mark for where the
 * rates stand. The amount, its currency and the exchange all come from the parent; nothing is
 * fetched or kept here. The three figures are worked out on each render from whatever rates are
 * passed.
 */
import { Landmark, RefreshCw } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Spinner } from '@/components/ui/Spinner';
import { appliedRates, inAllCurrencies } from '@/services/salary/salaryPay';
import type { ParaBirimi } from '@/utils/text/formatSalary';
import { FigureRow } from './FigureRow';
import { money } from './money';
import type { Exchange } from './useRates';

type ExchangeCardProps = { amount: number; currency: ParaBirimi; exchange: Exchange };

/**
 * Keyed by the exchange state, so a new state needs an entry here or its lookup finds no mark.
 */
const MARKS = {
  loading: <Spinner label="Kurlar yükleniyor" className="size-4 text-ink-sub" />,
  live: (
    <Badge tone="ok" icon={RefreshCw}>
      Canlı
    </Badge>
  ),
  fixed: <Badge>Sabit kur</Badge>,
};

/**
 * The figures are drawn in all three states, loading included, so rates must be usable before live
 * ones arrive. The line naming the source of the rates appears for live alone.
 */
export function ExchangeCard({ amount, currency, exchange: { rates, state } }: ExchangeCardProps) {
  const worth = inAllCurrencies(amount, currency, rates);
  return (
    <Card as="section">
      <SectionHeader size="md" title="Anlık Döviz Karşılıkları" action={MARKS[state]} />
      <dl className="space-y-2.5">
        <FigureRow label="Türk Lirası (TRY)" className="text-ok">
          {money(worth.TRY, 'TRY')}
        </FigureRow>
        <FigureRow label="Amerikan Doları (USD)">{money(worth.USD, 'USD')}</FigureRow>
        <FigureRow label="Euro (EUR)">{money(worth.EUR, 'EUR')}</FigureRow>
      </dl>
      <div className="mt-4 space-y-1.5 border-line border-t pt-3.5 text-caption text-ink-sub">
        <p>Uygulanan Kur: {appliedRates(currency, rates)}</p>
        {state === 'live' && (
          <p className="flex gap-1.5">
            <Landmark aria-hidden className="mt-px size-3.5 shrink-0" />
            Canlı döviz kurları ExchangeRate-API üzerinden anlık çekilmiştir.
          </p>
        )}
      </div>
    </Card>
  );
}
