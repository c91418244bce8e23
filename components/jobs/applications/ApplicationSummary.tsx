/*
 * Draws the part of an application card that names post and company and tells how things stand.
 * resolveApplicationLabel turns the application and the post's status into label, tone, an
 * optional note and a stage; the tone then picks the colours of the pill. When a step's panel
 * stands above, the same content is drawn with a smaller title, less padding and only the lower
 * corners rounded.
 */
import { Clock, Eye } from 'lucide-react';
import { useJobCompany } from '@/components/jobs/card/useJobCompany';
import { PipelineStageBar } from '@/components/jobs/PipelineStageBar';
import { Logo } from '@/components/ui/Logo';
import { PressLayer } from '@/components/ui/PressLayer';
import { useColorScheme } from '@/components/ui/theme/useColorScheme';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';
import { listPicture } from '@/services/listPicture';
import {
  formatTrDate,
  resolveApplicationLabel,
  STATUS_TONE_HEX,
} from '@/utils/applications/applicationStatus';
import type { HandshakeStep } from '@/utils/applications/handshakeStep';

type ApplicationSummaryProps = {
  item: Application;
  /**
   * Only the post's status is needed, so a caller can pass less than a whole post; null or
   * undefined is handed on as it is.
   */
  job?: Pick<JobPost, 'status'> | null;
  /** None when there is no post to open. */
  onOpen?: () => void;
  /** The step whose panel stands above and has named the post already. */
  below: HandshakeStep | null;
};

/** Which post, which company, how it stands. */
export function ApplicationSummary({ item, job, onOpen, below }: ApplicationSummaryProps) {
  const { isDark } = useColorScheme();
  // Only the logo is taken from here; the company's name is read from the application itself.
  const { logo } = useJobCompany(item);
  // A stageIndex of null means no stage bar. It is compared with null because 0 is the first stage
  // and has to be drawn.
  const { label, tone, secondary, stageIndex } = resolveApplicationLabel(item, { job });
  const colours = STATUS_TONE_HEX[tone];
  // An empty title gets the substitute too, as this text is also the accessible name of the press
  // layer.
  const title = item.jobTitle || 'Bilinmeyen İlan';
  // The date at the bottom is that of appliedAt, else that of requestedAt, else a fixed text,
  // going on whenever formatTrDate returns null or undefined.
  return (
    <div
      className={`@container relative px-5 ${below ? 'rounded-b-[inherit] py-4' : 'rounded-[inherit] py-4.5'} ${below === 'dutyCall' ? 'opacity-70' : ''}`}
    >
      {onOpen && <PressLayer onClick={onOpen} aria-label={title} />}
      <div className="flex items-center gap-3">
        <Logo src={logo} small={logo && listPicture(logo, 160)} size="md" />
        <div className="min-w-0 flex-1 items-center gap-3 @md:flex">
          <div className="min-w-0 flex-1">
            <h2 className={`truncate font-bold ${below ? 'text-sm' : 'text-body'}`}>{title}</h2>
            <p className="wrap-break-word text-ink-sub text-sm">{item.companyName}</p>
          </div>
          <span
            className="block w-fit max-w-full truncate rounded-full px-2.5 py-1 font-semibold text-caption @max-md:mt-1.5"
            style={
              isDark
                ? { backgroundColor: colours.bgDark, color: colours.textDark }
                : { backgroundColor: colours.bg, color: colours.text }
            }
          >
            {label}
          </span>
        </div>
      </div>
      {secondary && (
        <p className="mt-2 flex items-start gap-1.5 text-ink-sub text-section">
          <Eye aria-hidden className="mt-0.5 size-3.5 shrink-0" />
          {secondary}
        </p>
      )}
      {stageIndex !== null && (
        <div className="mt-3.5">
          <PipelineStageBar stageIndex={stageIndex} isDark={isDark} />
        </div>
      )}
      <p className="mt-2.5 flex items-center gap-1.5 text-caption text-ink-sub">
        <Clock aria-hidden className="size-3.5 shrink-0" />
        {formatTrDate(item.appliedAt) ?? formatTrDate(item.requestedAt) ?? 'Tarih yok'}
      </p>
    </div>
  );
}
