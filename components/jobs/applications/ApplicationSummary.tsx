import { Clock, Eye } from 'lucide-react';
import { PressLayer } from '@/components/ui/PressLayer';
import { useColorScheme } from '@/components/ui/useColorScheme';
import type { Application } from '@/services/jobs/application';
import { formatTrDate, resolveApplicationLabel, STATUS_TONE_HEX } from '@/services/jobs/applicationStatus';
import type { JobPost } from '@/services/jobs/jobPost';
import { PipelineStageBar } from '../PipelineStageBar';

type ApplicationSummaryProps = {
  item: Application;
  job?: Pick<JobPost, 'status'> | null;
  /** None when there is no post to open. */
  onOpen?: () => void;
  faded: boolean;
};

/** Which post, which company, how it stands. */
export function ApplicationSummary({ item, job, onOpen, faded }: ApplicationSummaryProps) {
  const { isDark } = useColorScheme();
  const { label, tone, secondary, stageIndex } = resolveApplicationLabel(item, { job });
  const colours = STATUS_TONE_HEX[tone];
  const title = item.jobTitle || 'Bilinmeyen İlan';
  return (
    <div className={`relative rounded-[inherit] p-5 ${faded ? 'opacity-70' : ''}`}>
      {onOpen && <PressLayer onClick={onOpen} aria-label={title} />}
      <div className="flex items-start gap-3">
        <div className="min-w-0 flex-1">
          <h2 className="truncate font-bold text-body">{title}</h2>
          <p className="truncate text-ink-sub text-sm">{item.companyName}</p>
        </div>
        <span
          className="max-w-[55%] shrink-0 rounded-full px-2.5 py-1 text-center font-semibold text-caption"
          style={
            isDark
              ? { backgroundColor: colours.bgDark, color: colours.textDark }
              : { backgroundColor: colours.bg, color: colours.text }
          }
        >
          {label}
        </span>
      </div>
      {secondary && (
        <p className="mt-3 flex items-center gap-1.5 text-ink-sub text-section">
          <Eye aria-hidden className="size-4 shrink-0" />
          {secondary}
        </p>
      )}
      {stageIndex !== null && (
        <div className="mt-4">
          <PipelineStageBar stageIndex={stageIndex} isDark={isDark} />
        </div>
      )}
      <p className="mt-3 flex items-center gap-1.5 text-caption text-ink-sub">
        <Clock aria-hidden className="size-3.5 shrink-0" />
        {formatTrDate(item.appliedAt) ?? formatTrDate(item.requestedAt) ?? 'Tarih yok'}
      </p>
    </div>
  );
}
