/*
 * Lays out a loaded post from the photo down to the sharing section, with the apply bar beneath.
 * Score, photo and ownership are derived once here and handed to the sections. The content scrolls
 * by itself while `ApplyBar` stands beside it in the column, so applying stays in reach. Whether
 * the post is published decides on the share button, the sharing section, and whether a match or a
 * warning is shown.
 */
import { Calendar, MapPin, Share2, Ship as ShipIcon, TriangleAlert, X } from 'lucide-react';
import { ilanPaylasimSayfasiniAc } from '@/components/jobs/sharing/ilanPaylasimSayfasiniAc';
import { FactTile } from '@/components/ui/figures/FactTile';
import { MatchRing } from '@/components/ui/figures/MatchRing';
import { Notice } from '@/components/ui/Notice';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { companyIdOf, type Profile } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { rankMatchScore } from '@/utils/jobs/matchScore';
import { companyNameOf, isPublished } from '@/utils/jobs/postFacts';
import { getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import { ApplyBar } from './ApplyBar';
import { CompanySection } from './CompanySection';
import { JobDescription } from './JobDescription';
import { JobHeader } from './JobHeader';
import { JobSection } from './JobSection';
import { jobHead } from './jobHead';
import { shipPhotoOf, shortTitle } from './jobTexts';
import { OverPhotoButton } from './OverPhotoButton';
import { ShareSection } from './ShareSection';
import { ShipSection } from './ShipSection';
import type { JobPage } from './useJobPage';

/**
 * Stricter than the 80 of the header's badge: a score of 85 brings the badge alone, 90 brings this
 * notice too.
 */
const GREAT_MATCH = 90;

/**
 * Takes over what `useJobPage` returns, but with a `job` that must be there. `JobPage` renders
 * this view after checking for it.
 */
type JobViewProps = Omit<JobPage, 'job' | 'loading'> & {
  job: JobPost;
  /**
   * `null` when there is no account document, as for a guest; the score and the ownership below
   * are asked with it all the same.
   */
  seafarer: Profile | null;
  onClose: () => void;
  /**
   * Passed down to the form, which calls it after an application was stored.
   */
  onSent: () => void;
};

export function JobView({ job, ship, logo, companyText, seafarer, onClose, onSent }: JobViewProps) {
  const matchScore = rankMatchScore(seafarer, job);
  const photo = shipPhotoOf(job, ship);
  // A post without `companyUid` belongs to nobody here. Comparing alone could match two missing
  // ids and show a visitor the button for viewing applications.
  const isOwn = Boolean(job.companyUid) && companyIdOf(seafarer) === job.companyUid;
  // Shared by the round button over the photo and the sharing section, so both open the same page.
  const share = () => ilanPaylasimSayfasiniAc(job);
  // Gets the same photo as the header, so the page's head and its picture agree.
  useHead(jobHead(job, photo));
  // The buttons over the photo lie outside the scrolling part and stay put. Facts have stand-by
  // values: the route gives way to the location and then to a general word, and a missing or zero
  // duration reads as unspecified. The company's own text comes before the one in the post, and
  // `CompanySection` has a last resort for neither.
  return (
    <>
      <div className="absolute top-5 right-4 z-2 flex gap-2">
        {isPublished(job) && <OverPhotoButton icon={Share2} label={tx('İlanı paylaş')} onClick={share} />}
        <OverPhotoButton icon={X} label={tx('Kapat')} onClick={onClose} />
      </div>
      <div className="flex min-h-0 flex-1 flex-col footless:block footless:overflow-y-auto">
        {/* No scroll bar: it would stand beside the photo, which reaches to the edge. */}
        <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain pb-6 [scrollbar-width:none] footless:overflow-visible">
          <div
            aria-hidden
            className="job-top bg-linear-to-b from-70% from-canvas to-transparent dark:from-card"
          >
            <p className="truncate whitespace-nowrap! pt-5 pr-32 pl-5 font-bold text-body/11 md:pl-7">
              {shortTitle(job.title || job.position || '')}
            </p>
          </div>
          <JobHeader job={job} photo={photo} logo={logo} matchScore={matchScore} />
          <div className="space-y-6 px-5 pt-5 md:px-7">
            {isPublished(job) ? (
              matchScore >= GREAT_MATCH && <GreatMatch matchScore={matchScore} />
            ) : (
              <Notice icon={TriangleAlert} tone="danger" title={tx('Bu ilan yayından kalkmıştır')} />
            )}
            <div className="grid grid-cols-3 gap-2 sm:gap-2.5">
              <FactTile icon={ShipIcon} label={tx('Gemi Tipi')}>
                {tx(getFriendlyVesselType(job.vesselType))}
              </FactTile>
              <FactTile icon={Calendar} label={tx('Kontrat')}>
                {job.duration ? tx('{duration} Ay', { duration: job.duration }) : tx('Belirsiz')}
              </FactTile>
              <FactTile icon={MapPin} label={tx('Rota')}>
                {job.route || job.location || tx('Global')}
              </FactTile>
            </div>
            <JobDescription text={job.description} />
            <ShipSection job={job} ship={ship} />
            {job.requirements && (
              <JobSection title={tx('Aranan Nitelikler')}>
                <p className="wrap-break-word whitespace-pre-line text-[15px]/6 text-ink-sub">
                  {job.requirements}
                </p>
              </JobSection>
            )}
            <CompanySection
              name={companyNameOf(job)}
              logo={logo}
              text={companyText || job.companyDescription}
            />
            {isPublished(job) && <ShareSection job={job} isOwn={isOwn} onMore={share} />}
          </div>
        </div>
        <ApplyBar job={job} isOwn={isOwn} onSent={onSent} />
      </div>
    </>
  );
}

/**
 * Shown for published posts from `GREAT_MATCH` on. The ring's label and the sentence use the same
 * number, so 93 reads as 93 in both.
 */
const GreatMatch = ({ matchScore }: { matchScore: number }) => (
  <div className="flex items-center gap-4 rounded-card border border-ok-line bg-ok-soft p-4">
    <MatchRing value={matchScore} label={tx('% {matchScore} Uyumlu', { matchScore })} />
    <div>
      <p className="font-bold text-body">{tx('Senin İçin Harika Bir Fırsat!')}</p>
      <p className="text-ink-sub text-sm">
        {tx('Bu ilan profiline %{matchScore} oranında uyum sağlıyor.', { matchScore })}
      </p>
    </div>
  </div>
);
