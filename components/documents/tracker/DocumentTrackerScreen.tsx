/*
 * Lays out one page of counters, missing titles and paper cards, telling how long the papers of a
 * profile last. PapersPage hands the profile to a render function. Tracker runs it through
 * trackPapers once and spreads the result over the counters, the missing list and two groups of
 * cards. No component here holds state, so a changed profile shows up through a new render. When
 * there are no papers at all, the second column is dropped and the missing list moves into its
 * place.
 */
import { ShieldCheck, Upload } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { SectionHeader } from '@/components/ui/SectionHeader';
import type { Profile } from '@/services/account/accountDocument';
import { type TrackedPaper, trackPapers } from '@/utils/documents/trackPapers';
import { PapersPage } from '../PapersPage';
import { VALIDITY_LOOKS } from '../validityLooks';
import { TrackerCard } from './TrackerCard';

/**
 * Shared by the upload button in the header and the one in the missing list, so that both lead to
 * the same screen.
 */
const WALLET = '/documents';

/** How long every paper lasts, the most urgent first. */
export const DocumentTrackerScreen = () => (
  <PapersPage
    title="Belge Takip"
    back="/(app)"
    figures="left"
    actions={<IconButton icon={Upload} label="Belge yükle" tone="plain" round href={WALLET} />}
  >
    {(profile) => <Tracker profile={profile} />}
  </PapersPage>
);

/**
 * The uploaded papers and the registry's records stay two lists, since each has a heading of its
 * own. The counters above them are drawn even when every figure is zero.
 */
function Tracker({ profile }: { profile: Profile }) {
  // count accepts several statuses in one call. The green box passes 'valid' and 'no_date'
  // together, so a paper that has no expiry date is counted among the valid ones there. Missing
  // papers have no status to count by; their figure is the length of the list.
  const { missing, uploaded, records, count } = trackPapers(profile);
  // With 0 uploads and 2 records the sum is 2 and the right column is drawn. With a sum of 0 the
  // left wrapper turns into "contents" on large screens, which makes the counters and the missing
  // list grid items themselves, side by side in the two columns.
  const hasPapers = uploaded.length + records.length > 0;
  return (
    <div className="gap-6 lg:grid lg:grid-cols-[320px_minmax(0,1fr)] lg:items-start">
      {/* Without papers, what is missing takes their place. */}
      <div
        className={`grid gap-4 ${hasPapers ? 'md:max-lg:grid-cols-2 md:max-lg:items-start' : 'lg:contents'}`}
      >
        <dl className="grid cramped:grid-cols-2 grid-cols-4 gap-2">
          <Counter label="Dolmuş" count={count('expired')} look="expired" />
          <Counter label="3 Ay" count={count('expiring_3m')} look="expiring_3m" />
          <Counter label="6 Ay" count={count('expiring_6m')} look="expiring_6m" />
          <Counter label="9 Ay" count={count('expiring_9m')} look="expiring_9m" />
          <Counter label="Eksik" count={missing.length} look="missing" />
          <div className="cramped:col-span-2 col-span-3 flex items-center gap-3 rounded-2xl bg-ok-soft px-4 py-3 text-ok">
            <ShieldCheck aria-hidden className="size-7 shrink-0" strokeWidth={1.75} />
            <dt className="font-semibold text-sm">Geçerli</dt>
            <dd className="ml-auto font-extrabold text-h2 tabular-nums">{count('valid', 'no_date')}</dd>
          </div>
        </dl>
        {missing.length > 0 && <Missing titles={missing} />}
      </div>
      {hasPapers && (
        <div className="mt-8 space-y-8 lg:mt-0">
          <Papers title="Yüklenen Belgelerim" subtitle="Belgelerim ekranından yüklenen" papers={uploaded} />
          <Papers
            title="Gemiadamı Resmi Kayıtları"
            subtitle="Devlet sisteminden çekilen veriler"
            papers={records}
          />
        </div>
      )}
    </div>
  );
}

/**
 * look is tied to the keys of VALIDITY_LOOKS, so a counter for a status without colours fails at
 * type checking instead of on the screen.
 */
type CounterProps = { label: string; count: number; look: keyof typeof VALIDITY_LOOKS };

/**
 * The label comes first in the markup because a dl expects dt before dd. The reversed column then
 * puts the figure on top for the eye.
 */
const Counter = ({ label, count, look }: CounterProps) => (
  <div
    className={`flex min-w-0 flex-col-reverse items-center rounded-2xl py-3 ${VALIDITY_LOOKS[look].strip}`}
  >
    <dt className="mt-0.5 font-semibold text-caption">{label}</dt>
    <dd className="font-extrabold text-h2 tabular-nums">{count}</dd>
  </div>
);

/**
 * Tracker mounts this for a list that has entries, so there is no text for an empty one. The
 * titles double as React keys and must differ from each other. In two columns the second entry
 * loses its top border as well, because it then stands in the first row.
 */
const Missing = ({ titles }: { titles: string[] }) => (
  <Card as="section" className="@container">
    <div className="flex flex-wrap items-center justify-between gap-2">
      <h2 className="min-w-0 font-bold text-body">Yüklenmeyen Belgeler ({titles.length})</h2>
      <Button tone="soft" size="sm" href={WALLET}>
        Yükle
      </Button>
    </div>
    <ul className="mt-3 gap-x-10 @2xl:grid @2xl:grid-cols-2">
      {titles.map((title) => (
        <li
          key={title}
          className="flex items-center justify-between gap-3 border-line border-t py-2.5 text-sm first:border-t-0 last:pb-0 @2xl:nth-2:border-t-0"
        >
          {title} <span className="font-semibold text-ink-sub">Eksik</span>
        </li>
      ))}
    </ul>
  </Card>
);

type PapersProps = { title: string; subtitle: string; papers: TrackedPaper[] };

/**
 * An empty list yields false, which React draws as nothing, so the heading disappears together
 * with its cards. The comparison with 0 matters: a bare papers.length would put a "0" on the page.
 */
const Papers = ({ title, subtitle, papers }: PapersProps) =>
  papers.length > 0 && (
    <section>
      <SectionHeader title={title} mark={<Badge>{papers.length}</Badge>} className="mb-0!" />
      <p className="mt-0.5 mb-4 text-ink-sub text-sm">{subtitle}</p>
      <ul className="grid gap-3 md:gap-4 md:max-lg:grid-cols-2 xl:grid-cols-2">
        {papers.map((paper, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the registry may list equal records; none has a state of its own
          <TrackerCard key={place} paper={paper} />
        ))}
      </ul>
    </section>
  );
