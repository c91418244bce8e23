import { ProgressRing } from '@/components/ui/figures/ProgressRing';
import { getCompletionColor } from '@/utils/profile/calculateProfileCompletion';

/** How complete the profile is, in the colour that says whether that is enough. */
export const CompletionRing = ({ percent }: { percent: number }) => (
  <span className="rounded-full bg-card" style={{ color: getCompletionColor(percent) }}>
    <ProgressRing size="sm" tone="given" value={percent} label="Profil doluluğu">
      %{percent}
    </ProgressRing>
  </span>
);
