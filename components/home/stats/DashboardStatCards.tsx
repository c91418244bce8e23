/*
 * Draws the home's counts as a grid of tiles, most of them links and one a button that calls
 * `onOpenProfileViews`. A figure passes through `shown`, which tells three states apart: on its
 * way, not to be had, and known. The papers tile takes its colour, sign and pulse from
 * `docStatus`. The component is memoised, so it is spared a render only while its props, the
 * callback included, stay the same.
 */
import './papersPulse.css';
import { Anchor, BookOpen, Eye, FileText, ShieldCheck, Swords } from 'lucide-react';
import { memo } from 'react';
import type { Figure } from '@/components/core/useLastFigures';
import { CountTile, type CountTone } from '@/components/ui/figures/CountTile';
import type { DocStatus } from './documentFigures';
import { HorizonDrawing } from './HorizonDrawing';

type DashboardStatCardsProps = {
  myApplicationsCount: Figure;
  totalJobs: Figure;
  profileViewCount: Figure;
  examCategoryCount: Figure;
  docStatus: DocStatus;
  totalDocumentsCount: number;
  /**
   * Left out, it counts as 0.
   */
  pendingFriendRequests?: number;
  onOpenProfileViews: () => void;
};

/**
 * Written behind the slash on the papers tile. The count before it runs over `REQUIRED_DOCUMENTS`,
 * so a change to that list has to be carried over here.
 */
const REQUIRED = 11;
/**
 * Up to 9 requests are shown as they are, 10 become "9+"; `newsLabel` still gives the exact
 * number.
 */
const MOST_REQUESTS = 9;
const JOBS = '/(app)/jobs';

/**
 * The record asks for an entry for each `DocStatus`, so a new status does not compile until it has
 * a tone here.
 */
const PAPERS: Record<DocStatus, { tone: CountTone; sign?: string }> = {
  none: { tone: 'yellow' },
  valid: { tone: 'green' },
  warning: { tone: 'amber', sign: '⚠' },
  expired: { tone: 'red', sign: '🚨' },
};

/**
 * Strict comparisons keep 0 a real figure: it is drawn as "0", not as a dash or a placeholder.
 * `grouped` puts a dot before each full group of three digits from the right, so 1234567 becomes
 * "1.234.567" and 999 stays.
 */
const shown = (figure: Figure) =>
  figure === null ? <Coming /> : figure === undefined ? '–' : grouped(figure);
/** Keeps the room of a figure that is not known yet. */
const Coming = () => (
  <i aria-hidden className="inline-block h-6 w-9 rounded-lg bg-current align-middle opacity-20" />
);
/** "1.284". Not by the browser's own formats: loading them would hold up the first picture. */
const grouped = (figure: number) => String(figure).replace(/\B(?=(\d{3})+$)/g, '.');

/** The main counts, and the way to what is behind each. */
export const DashboardStatCards = memo(function DashboardStatCards(props: DashboardStatCardsProps) {
  const { docStatus, pendingFriendRequests: requests = 0 } = props;
  // `sign` is undefined for "none" and "valid"; the filter in the label drops it, so no stray
  // space is left in front.
  const { tone, sign } = PAPERS[docStatus];
  return (
    <section aria-label="Sayılarla durumum" className="grid grid-cols-2 gap-4 min-[769px]:grid-cols-4">
      <CountTile
        icon={FileText}
        tone="blue"
        value={shown(props.myApplicationsCount)}
        label="Başvurularım"
        href={JOBS}
      />
      <CountTile icon={Anchor} tone="plain" value={shown(props.totalJobs)} label="Tüm İlanlar" href={JOBS} />
      <CountTile
        icon={Eye}
        tone="violet"
        value={shown(props.profileViewCount)}
        label="Görüntülenme"
        onClick={props.onOpenProfileViews}
      />
      <CountTile
        icon={ShieldCheck}
        tone={tone}
        value={
          <>
            {props.totalDocumentsCount}
            <small className="font-bold text-h4"> / {REQUIRED}</small>
          </>
        }
        label={[sign, 'Yüklenen Belgelerim'].filter(Boolean).join(' ')}
        href="/(app)/document-tracker"
        className={docStatus === 'expired' ? 'papers-pulse' : ''}
      />
      <CountTile
        icon={BookOpen}
        tone="orange"
        value={shown(props.examCategoryCount)}
        label="Sınav Kategorisi"
        href="/(app)/exams"
      />
      <CountTile
        icon={Swords}
        tone="indigo"
        label="Satranç"
        href="/(app)/chess"
        news={requests > MOST_REQUESTS ? `${MOST_REQUESTS}+` : requests}
        newsLabel={`${requests} yeni arkadaşlık isteği`}
      />
      <HorizonDrawing className="col-span-2 mt-auto hidden h-25 w-full min-[769px]:block" />
    </section>
  );
});
