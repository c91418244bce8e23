/*
 * Draws a job post as a card for lists. The exported component wraps the drawing in an error
 * boundary and a memo, whose comparison goes by chosen fields of the post and not just by its
 * identity. Inside, a press layer carries the link to the post's page, while save and share are
 * buttons with handlers of their own. Whether the post is saved or expired comes in as props, and
 * opening and saving go back out through callbacks with the post's id.
 */
import { Bookmark, BookmarkCheck, ChevronRight, Share2, TriangleAlert } from 'lucide-react';
import { type CSSProperties, type MouseEvent, memo } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { Card } from '@/components/ui/Card';
import { Logo } from '@/components/ui/Logo';
import { springTransition } from '@/components/ui/motion/spring';
import { PressLayer } from '@/components/ui/PressLayer';
import type { JobPost } from '@/services/jobs/jobPost';
import { listPicture } from '@/services/listPicture';
import { firstPicture } from '@/utils/firstPicture';
import { formatSalary, hasFigure } from '@/utils/text/formatSalary';
import { CardTitle } from './card/CardTitle';
import { JobFacts } from './card/JobFacts';
import { cardLabel, postingDate } from './card/jobCardTexts';
import { useJobCompany } from './card/useJobCompany';
import { VesselPhoto } from './card/VesselPhoto';
import { ilanPaylasimSayfasiniAc } from './sharing/ilanPaylasimSayfasiniAc';

/**
 * Apart from the post, props are compared by identity, callbacks included: a caller that passes a
 * new function on each render has the card drawn again each time.
 */
type JobCardProps = {
  job: JobPost;
  /** Opens the post; the card itself only leads there for a new tab. */
  onClick?: (jobId: string) => void;
  isSaved?: boolean;
  /**
   * Is handed the post's id, so one function can serve a whole list and stay the same between
   * renders.
   */
  onToggleSave?: (jobId: string) => void;
  /** No longer published. */
  isExpired?: boolean;
  /** For a row that scrolls sideways. */
  compact?: boolean;
};

/** A finger that only scrolls must not make cards shrink, so pressing starts late. */
const PRESS = {
  '--down': `${springTransition('scale', { damping: 15, stiffness: 300, mass: 0.6 })} 100ms`,
  '--up': springTransition('scale', { damping: 12, stiffness: 250, mass: 0.6 }),
} as CSSProperties;

/** A job post in a list, wherever that list stands. One that cannot be drawn leaves the others standing. */
export const JobCard = memo(
  (props: JobCardProps) => (
    <ErrorBoundary instead="Bu ilan şu anda gösterilemiyor." of={[props.job]}>
      <PostCard {...props} />
    </ErrorBoundary>
  ),
  showsTheSame,
);

function PostCard({
  job,
  onClick,
  isSaved = false,
  onToggleSave,
  isExpired = false,
  compact = false,
}: JobCardProps) {
  // The logo may be missing; listPicture is then not called, and Logo gets the same empty value
  // for both sizes.
  const company = useJobCompany(job);
  // With no picture among the three the photo block is left out, and the header is the first thing
  // to be seen.
  const photo = firstPicture(job.vesselPhotoUrl, job.shipPhotoUrl, job.photoUrl);
  const open = (event: MouseEvent) => {
    // Has to come before preventDefault: with a modifier key held the browser follows the href
    // itself, for example into a new tab on Ctrl or Cmd.
    if (event.metaKey || event.ctrlKey || event.shiftKey) return;
    // A plain click must not follow the href as well, or the browser would load the page anew
    // while onClick opens the post.
    event.preventDefault();
    onClick?.(job.id);
  };
  // The has-[>:first-child] classes shrink and outline the card while its first child is pressed
  // or focused, so PressLayer has to stay in front of the other children. Pressing save or share
  // does not set them off, as neither button lies inside that first child. The layer over an
  // expired post is pointer-events-none, so that presses go through it to the card.
  return (
    <Card
      as="article"
      tone={job.isEmergency ? 'urgent' : 'plain'}
      padding={compact ? 'tight' : 'normal'}
      style={PRESS}
      className="@container isolate flex h-full flex-col overflow-hidden [transition:var(--up)] has-[>:first-child:active]:scale-[.97] has-[>:first-child:active]:[transition:var(--down)] has-[>:first-child:focus-visible]:outline-2 has-[>:first-child:focus-visible]:outline-blue-500 has-[>:first-child:focus-visible]:outline-offset-2"
    >
      <PressLayer href={`/job/${encodeURIComponent(job.id)}`} aria-label={cardLabel(job)} onClick={open} />
      {photo && <VesselPhoto src={photo} compact={compact} />}

      <header className="flex flex-wrap gap-3.5 @min-[250px]:flex-nowrap">
        <Logo src={company.logo} small={company.logo && listPicture(company.logo, 160)} verified />
        <div className="w-full min-w-0 pt-0.5 @min-[250px]:flex-1">
          <SaveButton isSaved={isSaved} onClick={() => onToggleSave?.(job.id)} />
          <h2 className="line-clamp-2 font-bold text-[17px]/[22px] tracking-[-.2px]">
            <CardTitle job={job} isNarrow={compact} />
          </h2>
          <p className="mt-1 truncate text-ink-sub text-sm">{company.name}</p>
          {job.position && job.position !== job.title && (
            <span className="wrap-break-word mt-2 line-clamp-2 w-fit rounded-md bg-blue-50 px-2 py-0.75 font-semibold text-blue-700 text-caption/4 dark:bg-blue-950 dark:text-blue-300">
              {job.position}
            </span>
          )}
        </div>
      </header>

      {job.isEmergency && <EmergencyStrip departure={job.emergencyDeparture} />}
      <div className={`my-auto @min-[250px]:mb-0 ${compact ? 'py-3' : 'py-4'}`}>
        <JobFacts job={job} />
      </div>

      <div className="flex flex-wrap items-end justify-between gap-x-2 border-line border-t pt-4">
        <span className="flex items-center gap-2 text-ink-sub text-sm/7">
          <i className="size-2 rounded-full bg-emerald-500" />
          {postingDate(job)}
        </span>
        <span className="flex items-baseline gap-1 whitespace-nowrap font-extrabold text-h3">
          {formatSalary(job.salary, job.currency)}
          {hasFigure(job.salary) && (
            <small className="font-medium text-ink-sub text-sm tracking-normal"> / Ay</small>
          )}
          <ChevronRight aria-hidden className="size-4 self-center text-ink-muted" />
        </span>
      </div>

      <div className="mt-4 flex gap-2">
        <span className="flex min-h-11 flex-1 items-center justify-center gap-1.5 rounded-xl bg-blue-50 font-semibold text-blue-700 text-sm dark:bg-blue-500/15 dark:text-blue-300">
          Detayları Gör
          <ChevronRight aria-hidden className="size-4" />
        </span>
        {!isExpired && (
          <button
            type="button"
            aria-label="İlanı paylaş"
            onClick={() => ilanPaylasimSayfasiniAc(job)}
            className="relative grid size-11 place-items-center rounded-xl border border-line text-ink-sub hover:bg-surface-hover active:opacity-60"
          >
            <Share2 aria-hidden className="size-4.5" />
          </button>
        )}
      </div>

      {isExpired && (
        <span className="pointer-events-none absolute inset-0 grid place-items-center bg-card/70">
          <span className="rounded-full bg-red-600 px-4 py-2 font-bold text-[11px]/4 text-white uppercase tracking-[.05em]">
            Bu ilan yayından kalkmıştır
          </span>
        </span>
      )}
    </Card>
  );
}

/**
 * The button keeps no state: a press only calls onClick, and the look changes when the owner of
 * the list passes a new isSaved.
 */
type SaveButtonProps = { isSaved: boolean; onClick: () => void };

/** Floats beside the title, so that the lines beneath it have the card's whole width. */
function SaveButton({ isSaved, onClick }: SaveButtonProps) {
  // Glyph and colours show how things stand now, while the aria-label names what a press will do:
  // a saved post has the filled bookmark and the label for removing it.
  const Glyph = isSaved ? BookmarkCheck : Bookmark;
  const look = isSaved
    ? 'bg-amber-100 text-amber-600 dark:bg-amber-500/20 dark:text-amber-400'
    : 'bg-card/70 text-ink-sub hover:bg-card';
  // In a container narrower than 250px the button is placed absolutely in the card's corner. From
  // 250px on it is a right float in the text block, and must stand before the title in the markup
  // for the title's lines to flow around it.
  return (
    <button
      type="button"
      aria-label={isSaved ? 'Favorilerden çıkar' : 'Favorilere ekle'}
      onClick={onClick}
      className={`press z-1 absolute top-3.5 right-3.5 grid size-11 place-items-center @min-[250px]:relative @min-[250px]:inset-auto @min-[250px]:float-right @min-[250px]:-mt-2 @min-[250px]:-mr-1.5 @min-[250px]:ml-1 rounded-full ${look}`}
    >
      <Glyph aria-hidden className={`size-5 ${isSaved ? 'fill-current/20' : ''}`} />
    </button>
  );
}

/**
 * An undefined or empty departure adds nothing after the label; with "Tuzla" the strip reads "ACİL
 * PERSONEL · Kalkış: Tuzla".
 */
const EmergencyStrip = ({ departure }: { departure?: string }) => (
  <p className="relative mt-4 flex items-center gap-1.5 rounded-xl bg-red-50 px-2.5 py-2 font-bold text-caption text-red-700 tracking-[-.015em] @max-[250px]:items-start @max-[250px]:gap-1 @max-[250px]:px-2 @max-[250px]:text-[11px]/4 dark:bg-[#2d1416] dark:text-red-300">
    <TriangleAlert aria-hidden className="size-4 shrink-0 @max-[250px]:size-3.5" />
    <span className="line-clamp-3 min-w-0 text-balance">
      ACİL PERSONEL{departure && ` · Kalkış: ${departure}`}
    </span>
    <i className="ml-auto size-2 shrink-0 rounded-full bg-red-500 @max-[250px]:absolute @max-[250px]:top-3 @max-[250px]:right-2.5" />
  </p>
);

/** A change of any other field leaves a card as it stands. */
const SHOWN_FIELDS = [
  'id',
  'companyUid',
  'logo',
  'companyName',
  'company',
  'title',
  'position',
  'salary',
  'vesselType',
  'vesselPhotoUrl',
  'shipPhotoUrl',
  'status',
  'isEmergency',
  'emergencyDeparture',
  'voyageRegion',
] as const satisfies (keyof JobPost)[];

/**
 * Tells memo whether the card may stay as drawn: true skips the render. The post is split off from
 * the other props because a reloaded list may bring a new object with the same content; such a
 * post passes if its shown fields are strictly equal. The identity check comes first and spares
 * the walk through the fields.
 */
function showsTheSame({ job: before, ...old }: JobCardProps, { job: after, ...now }: JobCardProps) {
  // The keys of both sides are merged so that a dropped prop counts too. Going from isSaved true
  // to no isSaved at all, the merged keys still hold it, and true against undefined asks for a
  // render; the new keys alone would miss it.
  return (
    (before === after || SHOWN_FIELDS.every((field) => before[field] === after[field])) &&
    (Object.keys({ ...old, ...now }) as (keyof typeof now)[]).every((prop) => old[prop] === now[prop])
  );
}
