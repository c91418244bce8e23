/*
 * Sums up the saved interviews in a card: their number, the best grade, and two buttons that leave
 * opening the windows to the caller.
 */
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import type { MockInterviewRecord } from '@/services/interviews/mockInterview';
import { bestGrade } from './bestGrade';
import { GradeBadge } from './GradeBadge';

/**
 * The count shown is the length of this list, so it covers just the records handed in.
 */
type MockInterviewCardProps = {
  /** The newest ones; without any there is no card. */
  interviews: readonly MockInterviewRecord[];
  onShowResults: () => void;
  onStart: () => void;
};

export function MockInterviewCard({ interviews, onShowResults, onStart }: MockInterviewCardProps) {
  // Leaves early, so the text below never speaks of zero interviews.
  if (interviews.length === 0) return null;
  // May come back empty although there are interviews, for instance when the only grade is a C;
  // the badge is then left out while the count stays.
  const best = bestGrade(interviews);
  return (
    <Card as="section" padding="tight" className="flex flex-wrap items-center gap-3">
      <div className="min-w-0 flex-1">
        <h3 className="font-bold text-[15px]/5">🎯 Mülakat Performansım</h3>
        <p className="mt-0.5 text-[13px]/4.5 text-ink-sub">{interviews.length} mülakat tamamlandı</p>
      </div>
      {best && <GradeBadge grade={best}>En iyi: {best}</GradeBadge>}
      <div className="grid w-full grid-cols-2 gap-2 lg:w-auto">
        <Button tone="plain" size="sm" onClick={onShowResults}>
          Sonuçları Gör
        </Button>
        <Button tone="soft" size="sm" onClick={onStart}>
          Yeni Simülasyon
        </Button>
      </div>
    </Card>
  );
}
