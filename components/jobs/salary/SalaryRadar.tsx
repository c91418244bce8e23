/*
 * Compares a typed monthly salary with the posts for a rank and ship type, and shows it as a
 * gauge, a verdict, three market figures and the matching posts. The rank drives the fetch;
 * marketOf then narrows the posts by rank and ship type, and the figures, verdict, gauge and list
 * all draw on that one market. Changes of rank or ship type go through choose, which also clears
 * the typed salary. A rank that arrives later from the account takes the same path during
 * rendering.
 */
import { DollarSign, Info } from 'lucide-react';
import { useState } from 'react';
import { Card } from '@/components/ui/Card';
import { Select } from '@/components/ui/fields/Select';
import { TextField } from '@/components/ui/fields/TextField';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { TINTS } from '@/components/ui/theme/tones';
import { marketOf, SHIP_KINDS, type ShipKindName } from '@/services/salary/salaryMarket';
import { gaugeShare, verdictOn } from '@/services/salary/salaryVerdict';
import { money } from './money';
import { RankPicker } from './RankPicker';
import { SalaryGauge } from './SalaryGauge';
import { SalaryPostList } from './SalaryPostList';
import { useSalaryPosts } from './useSalaryPosts';

type SalaryRadarProps = {
  /** The seafarer's own rank. */
  initialPosition?: string;
};

/**
 * The names are keys of the market, so each one both picks the figure and serves as the React key.
 */
const FIGURES = [
  ['min', 'En Düşük'],
  ['avg', 'Ortalama'],
  ['max', 'En Yüksek'],
] as const;
/**
 * The keys of SHIP_KINDS become the option values, which is why the Select's answer can be cast
 * back to ShipKindName.
 */
const SHIP_OPTIONS = Object.entries(SHIP_KINDS).map(([value, { label }]) => ({ value, label }));

/** Places the seafarer's salary among what ships pay for the rank. */
export function SalaryRadar({ initialPosition }: SalaryRadarProps) {
  // Read on mounting alone; a later initialPosition is taken up further down. With ||, an empty
  // position falls back to the default as well.
  const [rank, setRank] = useState(initialPosition || 'Kaptan (Master)');
  const [shipKind, setShipKind] = useState<ShipKindName>('Tümü');
  // Holds at most six digits and nothing else, as the field strips the rest: "1a9b00,5678" becomes
  // "190056". Number(own) is therefore never NaN, and empty text gives 0.
  const [own, setOwn] = useState('');
  // Depends on the rank alone, so another ship type filters the posts already read and asks for no
  // new ones.
  const posts = useSalaryPosts(rank);

  /** Another rank or ship type is another question: the salary typed for the last one goes. */
  function choose(nextRank: string, nextKind: ShipKindName) {
    if (nextRank === rank && nextKind === shipKind) return; // the typed salary stays
    setRank(nextRank);
    setShipKind(nextKind);
    setOwn('');
  }
  // The last initialPosition seen. The account may load after the first render, and this tells a
  // new position from one already taken up.
  const [known, setKnown] = useState(initialPosition);
  // Setting state while rendering makes React render again at once, before the children show the
  // old rank. It must stay behind this comparison, and setKnown must run in it, or the renders
  // would never end. A position that goes missing is noted but leaves the rank as it is.
  if (initialPosition !== known) {
    setKnown(initialPosition);
    if (initialPosition) choose(initialPosition, shipKind);
  }

  const market = marketOf(posts.jobs, rank, shipKind);
  // Empty input reaches verdictOn as 0, for which it asks for a salary. The gauge treats 0
  // differently: it falls back to the average, so the needle has a place before anything is typed.
  const verdict = verdictOn(Number(own), market);

  // While posts load, the verdict, the figures and the source line give way to placeholders, so
  // figures from an unfinished read are not shown as the answer. In the list, jobs must come after
  // the spread of posts: it replaces all posts of the read with those that match the ship type
  // too.
  return (
    <div className="grid items-start gap-4 xl:grid-cols-[minmax(0,7fr)_minmax(0,5fr)] lg:gap-5">
      <div className="grid gap-4 lg:gap-5">
        <div className="grid gap-3 sm:grid-cols-[3fr_2fr]">
          <RankPicker rank={rank} onChange={(next) => choose(next, shipKind)} />
          <Select
            label="Gemi Tipi"
            options={SHIP_OPTIONS}
            value={shipKind}
            onChange={(next) => choose(rank, next as ShipKindName)}
          />
        </div>
        <Card as="section">
          <SectionHeader size="md" title="Maaş Karşılaştırma Radarı" />
          <div className="grid grid-cols-1 items-center gap-5 sm:grid-cols-2">
            <TextField
              label="Maaşınız (USD / Aylık)"
              help={<span className="sm:hidden">Kendi maaşını yaz — piyasayla anında karşılaştıralım.</span>}
              icon={DollarSign}
              trailing={<span className="pr-3 font-semibold text-sm">USD</span>}
              inputMode="numeric"
              autoComplete="off"
              placeholder={posts.isLoading ? '' : String(market.avg)}
              value={own}
              onChange={(text) => setOwn(text.replace(/\D/g, '').slice(0, 6))}
              onFocus={(event) => event.target.select()}
            />
            <SalaryGauge share={gaugeShare(Number(own) || market.avg, market)} />
          </div>
          <div aria-live="polite" className="mt-4">
            {posts.isLoading ? (
              <div className="shimmer h-11.5 rounded-xl" />
            ) : (
              <p
                className={`text-balance rounded-xl border px-4 py-3 text-center font-semibold text-sm ${TINTS[verdict.tone]}`}
              >
                {verdict.text}
              </p>
            )}
          </div>
          <dl className="mt-5 grid grid-cols-3 text-center" aria-busy={posts.isLoading}>
            {FIGURES.map(([name, label]) => (
              <div key={name}>
                <dt className="text-caption text-ink-sub">{label}</dt>
                {posts.isLoading ? (
                  <dd className="shimmer mx-auto mt-1.5 h-6 w-16" />
                ) : (
                  <dd
                    className={`mt-0.5 tabular-nums ${name === 'avg' ? 'font-extrabold text-blue-700 text-h3 dark:text-blue-400' : 'font-bold text-h4/7'}`}
                  >
                    {money(market[name])}
                  </dd>
                )}
              </div>
            ))}
          </dl>
          <p className="mt-5 flex gap-1.5 border-line border-t pt-3.5 text-caption text-ink-sub">
            <Info aria-hidden className="mt-px size-3.5 shrink-0" />
            {posts.isLoading ? (
              <span className="shimmer h-4 w-60" />
            ) : market.isLive ? (
              `Keldo'daki ${market.count} aktif iş ilanı analiz edilerek oluşturuldu.`
            ) : (
              'Keldo piyasa veri tabanı ve sektör ortalamaları baz alındı.'
            )}
          </p>
        </Card>
      </div>
      <SalaryPostList {...posts} jobs={market.matchingJobs} />
    </div>
  );
}
