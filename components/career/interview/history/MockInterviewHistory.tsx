/*
 * Lists the saved interviews in a sheet and opens the chosen one in a second sheet. The parent
 * controls the list, while the chosen record is kept here. The detail stands beside the list and
 * not inside it, so it can open after the list has closed. Closing the detail does not bring the
 * list back.
 */
import { ChevronRight } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { ListRow } from '@/components/ui/ListRow';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tarihMetni } from '@/i18n/tarihMetni';
import type { MockInterviewRecord } from '@/services/interviews/mockInterview';
import { readTime } from '@/utils/dates/readTime';
import { GradeBadge } from './GradeBadge';
import { MockInterviewDetail } from './MockInterviewDetail';

/** Milliseconds: the one sheet goes before the other comes. */
const CHANGE_OF_SHEETS = 200;

type MockInterviewHistoryProps = OverlayProps & { interviews: readonly MockInterviewRecord[] };

/** The newest saved interviews, and each in full. */
export function MockInterviewHistory({ open, onClose, interviews }: MockInterviewHistoryProps) {
  const [shown, setShown] = useState<MockInterviewRecord | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A change still waiting when the component goes away is dropped.
  useEffect(() => () => clearTimeout(timer.current), []);

  const show = (interview: MockInterviewRecord) => {
    // Closing comes first and the record is set 200 ms later, so the two sheets follow each other.
    // This component must stay mounted while open is false, or the timer is cleared and no detail
    // appears.
    onClose();
    timer.current = setTimeout(() => setShown(interview), CHANGE_OF_SHEETS);
  };
  return (
    <>
      <Sheet
        open={open}
        onClose={onClose}
        title="Mülakat Geçmişim"
        detail={`${interviews.length} mülakat tamamlandı`}
        height="max-h-[80%]"
      >
        <div className="-mx-3 space-y-1">
          {interviews.map((interview) => (
            <ListRow
              key={interview.id}
              title={<span className="block truncate">{interview.position || 'Mülakat Simülasyonu'}</span>}
              subtitle={dateAndScore(interview)}
              onClick={() => show(interview)}
              end={
                <>
                  {interview.grade && <GradeBadge grade={interview.grade} />}
                  <ChevronRight aria-hidden className="size-5 text-ink-sub" />
                </>
              }
            />
          ))}
        </div>
      </Sheet>
      <MockInterviewDetail interview={shown} onClose={() => setShown(null)} />
    </>
  );
}

function dateAndScore({ completedAt, overallScore }: MockInterviewRecord) {
  // Gives nothing usable for a record without a completion time, and the date is then left out.
  const time = readTime(completedAt);
  const date = time && tarihMetni(new Date(time), { day: 'numeric', month: 'short', year: 'numeric' });
  // Compares with undefined because 0 is a real score: "7 May 2026 · 0/100". With neither date nor
  // score the text is empty.
  return `${date ?? ''}${overallScore === undefined ? '' : ` · ${overallScore}/100`}`;
}
