import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { ProgressBar } from '@/components/ui/ProgressBar';
import type { NewsCount } from '@/utils/news/countNews';

type ReadingCardProps = {
  /** Of the loaded items. */
  count: NewsCount;
  /** Everything that was ever read on this device. */
  everRead: number;
};

export function ReadingCard({ count: { total, read, unread }, everRead }: ReadingCardProps) {
  const rate = total ? Math.round((read / total) * 100) : 0;
  return (
    <Card as="section" className="flex h-full flex-col">
      <div className="flex items-center justify-between gap-3">
        <h2 className="font-bold text-body">Okuma Analitiği</h2>
        <Badge>Haftalık</Badge>
      </div>
      <p className="mt-4 flex flex-wrap items-end gap-x-3">
        <span className="font-extrabold text-h1/8 tabular-nums">%{rate}</span>
        <span className="text-ink-sub text-sm">Okuma Oranı</span>
      </p>
      <ProgressBar value={rate} label="Okuma Oranı" tone="blue" className="mt-3" />
      <dl className="mt-auto grid grid-cols-3 divide-line pt-5 not-cramped:divide-x">
        <Figure label="Toplam" value={total} />
        <Figure label="Okunan" value={read} detail={everRead > read && `Genel: ${everRead}`} />
        <Figure label="Kalan" value={unread} />
      </dl>
    </Card>
  );
}

type FigureProps = { label: string; value: number; detail?: string | false };

const Figure = ({ label, value, detail }: FigureProps) => (
  <div className="flex flex-col not-cramped:px-4 first:pl-0">
    <dt className="order-1 text-caption text-ink-sub">{label}</dt>
    <dd className="font-bold text-h4 tabular-nums">{value}</dd>
    {detail && <dd className="order-2 text-[11px]/4 text-ink-sub tabular-nums">{detail}</dd>}
  </div>
);
