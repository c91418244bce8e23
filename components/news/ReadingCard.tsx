/*
 * Shows how much of the loaded news has been read: a rate, a bar and three figures. All of them
 * come from count, while everRead only adds a detail to the middle figure. On narrow screens the
 * heading is left to screen readers, and the bar and the detail are hidden.
 */
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import type { NewsCount } from '@/utils/news/countNews';

type ReadingCardProps = {
  /** Of the loaded items; null before there are any. */
  count: NewsCount | null;
  /** Everything that was ever read on this device. */
  everRead: number;
};

export function ReadingCard({ count, everRead }: ReadingCardProps) {
  // Without a count, total and unread stay undefined and show as a dash, while read becomes 0 so
  // that it can still be compared with everRead.
  const { total, read = 0, unread } = count ?? {};
  // With 3 read of 8, 37.5 rounds to 38. A total of 0 or undefined gives 0 instead of dividing by
  // zero.
  const rate = total ? Math.round((read / total) * 100) : 0;
  return (
    <Card
      as="section"
      padding="none"
      className="flex h-full flex-col md:p-5 max-md:flex-row max-md:flex-wrap max-md:items-center max-md:gap-x-4 max-md:border-0! max-md:bg-transparent! max-md:shadow-none!"
    >
      <div className="flex items-center justify-between gap-3 max-md:sr-only">
        <h2 className="font-bold text-body">Okuma Analitiği</h2>
        <Badge>Haftalık</Badge>
      </div>
      <p className="flex flex-wrap items-end gap-x-3 max-md:items-baseline max-md:gap-x-1.5 md:mt-4">
        <span className="font-extrabold tabular-nums max-md:text-sm md:text-h1/8">
          {count ? `%${rate}` : UNKNOWN}
        </span>
        <span className="text-ink-sub text-caption md:text-sm">Okuma Oranı</span>
      </p>
      <ProgressBar value={rate} label="Okuma Oranı" tone="blue" className="mt-3 max-md:hidden" />
      <dl className="flex flex-wrap gap-x-4 md:mt-auto md:grid md:grid-cols-3 md:gap-x-0 md:divide-x md:divide-line md:pt-5">
        <Figure label="Toplam" value={total} />
        <Figure label="Okunan" value={count?.read} detail={everRead > read && `Genel: ${everRead}`} />
        <Figure label="Kalan" value={unread} />
      </dl>
    </Card>
  );
}

/**
 * Shown for a number not known yet, which differs from a real 0.
 */
const UNKNOWN = '–';

type FigureProps = { label: string; value?: number | string; detail?: string | false };

/**
 * The default replaces undefined only, so a value of 0 is printed as 0. A detail of false draws
 * nothing.
 */
const Figure = ({ label, value = UNKNOWN, detail }: FigureProps) => (
  <div className="flex items-baseline gap-x-1.5 md:flex-col md:items-stretch md:px-4 md:first:pl-0">
    <dt className="order-1 text-caption text-ink-sub">{label}</dt>
    <dd className="font-bold text-sm tabular-nums md:text-h4">{value}</dd>
    {detail && <dd className="order-2 text-[11px]/4 text-ink-sub tabular-nums max-md:hidden">{detail}</dd>}
  </div>
);
