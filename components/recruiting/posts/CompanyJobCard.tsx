/*
 * Draws one job post as a card: state, title, facts, number of applications and a footer of
 * buttons. The post flows down into the parts, and each press goes up through a callback that
 * receives the post. The card keeps no state and changes nothing itself, so a toggled or edited
 * post shows only once the parent passes new props.
 */
import {
  Anchor,
  Briefcase,
  CircleCheck,
  CircleDollarSign,
  Clock,
  Eye,
  MapPin,
  Ship,
  Trash2,
  Users,
} from 'lucide-react';
import { memo, useId } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { Fact } from '@/components/ui/figures/Fact';
import { aktifDil } from '@/i18n/aktifDil';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { readTime } from '@/utils/dates/readTime';
import { isPublished } from '@/utils/jobs/postFacts';
import { voyageRegionLabel } from '@/utils/ships/voyageRegionLabel';
import { formatSalary } from '@/utils/text/formatSalary';
import { CardAction } from './CardAction';
import { NewCount } from './NewCount';

/**
 * Each callback gets the post as its argument, so one set of functions can serve all cards. They
 * should stay the same between renders: a new function counts as a changed prop and makes memo
 * draw the card again.
 */
export type PostActions = {
  onViewCandidates: (post: JobPost) => void;
  onToggleStatus: (post: JobPost) => void;
  onEdit: (post: JobPost) => void;
  onDelete: (post: JobPost) => void;
};

type CompanyJobCardProps = PostActions & {
  job: JobPost;
  /**
   * Comes from outside the post and is separate from job.applicationCount, which is the total.
   */
  newApplicationCount: number;
  /**
   * Decides wording and the form of the delete button; widths are left to the CSS.
   */
  isDesktop: boolean;
};

/** One post of the company with all that can be done with it. Drawn anew only when something of its own changes. */
export const CompanyJobCard = memo(function CompanyJobCard({
  job,
  newApplicationCount,
  isDesktop,
  ...actions
}: CompanyJobCardProps) {
  // Links the buttons to the heading. Their words are the same on each card, so a screen reader
  // needs the title to tell which post they belong to.
  const titleId = useId();
  const isActive = isPublished(job);
  // Urgency outranks the state: a closed emergency post keeps its red stripe, and only the badge
  // tells that it is closed.
  const stripe = job.isEmergency ? 'bg-red-500' : isActive ? 'bg-accent' : 'bg-line-control';
  return (
    <Card
      as="article"
      size="sm"
      padding="none"
      tone={job.isEmergency ? 'urgent' : 'plain'}
      className="@container flex flex-col overflow-hidden [contain-intrinsic-height:auto_330px] [content-visibility:auto]"
    >
      <i aria-hidden className={`h-[3px] ${stripe}`} />
      <div className="flex flex-1 flex-col gap-4 p-5">
        <div>
          {job.isEmergency && <EmergencyLine departure={job.emergencyDeparture} />}
          <header className="flex items-start gap-3">
            <h2
              id={titleId}
              className="wrap-break-word line-clamp-2 min-w-0 flex-1 font-bold text-body tracking-[-.2px]"
            >
              {tx(job.title)}
            </h2>
            <Badge dot tone={isActive ? 'ok' : 'neutral'}>
              {isActive ? (isDesktop ? tx('Aktif') : tx('AKTİF')) : isDesktop ? tx('Kapalı') : tx('KAPALI')}
            </Badge>
          </header>
          <p className="mt-1 flex items-center gap-1.5 font-medium text-ink-sub text-section">
            <Anchor aria-hidden className="size-3.5 shrink-0" />
            <span className="truncate">{tx(job.position)}</span>
          </p>
        </div>
        <PostFacts job={job} />
        <Applications job={job} />
      </div>
      <Actions
        job={job}
        titleId={titleId}
        newCount={newApplicationCount}
        isDesktop={isDesktop}
        {...actions}
      />
    </Card>
  );
});

/**
 * The departure part brings its own separator, so without a date the line ends cleanly after the
 * first words.
 */
const EmergencyLine = ({ departure }: { departure?: string }) => (
  <p className="mb-2 flex items-center gap-2 font-bold text-caption text-danger">
    <i aria-hidden className="size-2 shrink-0 rounded-full bg-red-500" />
    {tx('ACİL PERSONEL{v1}', {
      v1: departure ? tx(' · Kalkış: {emergencyDeparture}', { emergencyDeparture: departure }) : '',
    })}
  </p>
);

/**
 * The region is drawn for each post, even when none is set. The names of ship and place appear as
 * written, while type, salary and region go through tx.
 */
const PostFacts = ({ job }: { job: JobPost }) => (
  <div className="flex flex-wrap gap-1.5">
    {job.vesselName && <Fact icon={Ship}>{job.vesselName}</Fact>}
    {job.vesselType && <Fact icon={Ship}>{tx(job.vesselType)}</Fact>}
    {job.salary && <Fact icon={CircleDollarSign}>{tx(formatSalary(job.salary, job.currency))}</Fact>}
    {job.duration && <Fact icon={Clock}>{tx('{duration} Ay', { duration: job.duration })}</Fact>}
    {job.location && <Fact icon={MapPin}>{job.location}</Fact>}
    <Fact icon={Anchor}>{tx(voyageRegionLabel(job.voyageRegion))}</Fact>
  </div>
);

function Applications({ job }: { job: JobPost }) {
  // A post without a count shows 0, in the muted colour.
  const appCount = job.applicationCount ?? 0;
  // Null means that no time could be read, and the date is then left out. The test below is
  // against null because 0 is a valid time.
  const created = readTime(job.createdAt);
  return (
    <p className="mt-auto flex flex-wrap items-center gap-2 whitespace-nowrap font-semibold text-section">
      <span className={`flex items-center gap-2 ${appCount ? 'text-accent-ink' : 'text-ink-muted'}`}>
        <Users aria-hidden className="size-4" />
        {tx('{appCount} başvuru', { appCount })}
      </span>
      {created !== null && (
        <time className="ml-auto font-normal text-caption text-ink-sub">
          {tarihMetni(new Date(created), { day: 'numeric', month: 'short' })}
        </time>
      )}
    </p>
  );
}

type ActionsProps = PostActions & { job: JobPost; titleId: string; newCount: number; isDesktop: boolean };

/**
 * The rest parameter gathers the four callbacks under one name.
 */
function Actions({ job, titleId, newCount, isDesktop, ...on }: ActionsProps) {
  // Georgian words are longer.
  const isOneRow = isDesktop && aktifDil() !== 'ka';
  // The total appears on the button only when nothing is new. With 12 applications of which 3 are
  // new it reads '+3 Yeni', and the 12 stays in the line above; with none new it reads 12, and
  // with no applications at all there is no pill.
  const appCount = job.applicationCount ?? 0;
  // The same test as for the badge, so button and badge agree. onToggleStatus is not told the
  // direction; the receiver has to read it from the post.
  const isActive = isPublished(job);
  // In one row the two groups stand side by side once the card is 350px wide; otherwise they are
  // stacked. Keying NewCount by the number mounts it afresh whenever the number changes, as from 2
  // to 3. On the desktop the delete button shows only its icon and so needs the aria-label;
  // elsewhere its visible text names it.
  return (
    <footer
      className={`grid gap-2 border-line border-t bg-surface-alt p-3 lg:gap-1.5 lg:p-2.5 lg:@min-[350px]:@max-[400px]:pt-4 ${isOneRow ? '@min-[350px]:grid-cols-[1.5fr_1fr]' : ''}`}
    >
      <div className="flex flex-wrap gap-2 lg:flex-nowrap lg:gap-1.5">
        <CardAction
          icon={Eye}
          tone="main"
          className={newCount ? 'ring-[1.5px] ring-orange-500' : ''}
          aria-describedby={titleId}
          onClick={() => on.onViewCandidates(job)}
        >
          {tx('Başvurular')}
          {newCount > 0 ? (
            <span className="flex items-center gap-1 whitespace-nowrap rounded-full bg-red-600 px-1.5 font-bold text-[11px]/4.5 text-white tabular-nums lg:@min-[350px]:@max-[400px]:absolute lg:@min-[350px]:@max-[400px]:-top-3.25 lg:@min-[350px]:@max-[400px]:right-1">
              <NewCount key={newCount} className="size-1.5 rounded-full bg-white" />
              {tx('+{newApplicationCount} Yeni', { newApplicationCount: newCount })}
            </span>
          ) : (
            appCount > 0 && (
              <span className="rounded-full bg-white/20 px-1.5 text-[11px]/4 tabular-nums dark:bg-white/30">
                {appCount}
              </span>
            )
          )}
        </CardAction>
        <CardAction
          icon={isActive ? Clock : CircleCheck}
          tone={isActive ? 'danger' : 'ok'}
          aria-describedby={titleId}
          onClick={() => on.onToggleStatus(job)}
        >
          {isActive ? tx('Kapat') : tx('Aktifleştir')}
        </CardAction>
      </div>
      <div className="flex flex-wrap gap-2 lg:flex-nowrap lg:gap-1.5">
        <CardAction icon={Briefcase} aria-describedby={titleId} onClick={() => on.onEdit(job)}>
          {tx('Düzenle')}
        </CardAction>
        <CardAction
          icon={Trash2}
          aria-label={isDesktop ? tx('Sil') : undefined}
          aria-describedby={titleId}
          className={isDesktop ? 'flex-none! w-9 px-0!' : ''}
          onClick={() => on.onDelete(job)}
        >
          {!isDesktop && tx('Sil')}
        </CardAction>
      </div>
    </footer>
  );
}
