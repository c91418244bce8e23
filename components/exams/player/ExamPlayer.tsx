/*
 * Takes an exam from preparation to the running view, with a page for failures. Which of the three
 * shows follows from two states, the prepared exam and the error; loading means that neither is
 * set. Preparation runs in an effect tied to that condition, so clearing the error is all a retry
 * needs.
 */
import { TriangleAlert } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import type { ExamProgress } from '@/services/exams/examProgress';
import { type PreparedExam, prepareExam } from '@/services/exams/prepareExam';
import type { DownloadProgress } from '@/utils/exams/downloadProgress';
import { fullTimeOf } from '@/utils/exams/examTime';
import { TAKEN } from '@/utils/exams/messages';
import { ExamLoading } from './ExamLoading';
import { RunningExam } from './RunningExam';

export { DEFAULT_EXAM_MINUTES } from '@/utils/exams/examTime';

export type ExamPlayerProps = {
  examId: string;
  user: { uid: string; role?: string } | null;
  /** An attempt in progress that the caller has read already. */
  resumeData: ExamProgress | null;
  /** Against going on with a stored attempt. */
  startAnew?: boolean;
  isPracticeMode: boolean;
  durationMinutes?: number;
  onExit: () => void;
};

/** Runs one exam, from its download to its report. */
export default function ExamPlayer({
  examId,
  user,
  resumeData,
  startAnew = false,
  isPracticeMode,
  durationMinutes,
  onExit,
}: ExamPlayerProps) {
  // Fixed at the first render. The effect depends on this object, so a new one on each render
  // would abort and restart the download. A caller that wants another exam has to remount the
  // player.
  const [wish] = useState({
    uid: user?.uid,
    fullTime: fullTimeOf(durationMinutes),
    ...{ examId, resumeData, startAnew },
  });
  const [progress, setProgress] = useState<DownloadProgress>({ percent: 0 });
  const [exam, setExam] = useState<PreparedExam>();
  const [error, setError] = useState<string>();
  const isLoading = !exam && error === undefined;

  useEffect(() => {
    // Turns false on success and on failure alike, so a settled preparation does not start again
    // by itself.
    if (!isLoading) return;
    const cancelled = new AbortController();
    setProgress({ percent: 0 });
    // An abort can reject as well; after leaving, that is no failure to show.
    prepareExam(wish, cancelled.signal, setProgress).then(
      setExam,
      ({ message }: Error) => cancelled.signal.aborted || setError(message),
    );
    // Runs on unmount and also once loading has ended, when there is nothing left to abort.
    return () => cancelled.abort();
  }, [wish, isLoading]);

  // Comes before the exam check, because an attempt can be taken while the exam is already there.
  // In that case no retry is offered, and leaving becomes the primary button.
  if (error !== undefined)
    return <ExamFailed text={error} onRetry={exam ? undefined : () => setError(undefined)} onExit={onExit} />;
  if (!exam || !user) return <ExamLoading progress={progress} onCancel={onExit} />;
  return (
    <RunningExam
      exam={exam}
      user={user}
      isPracticeMode={isPracticeMode}
      onExit={onExit}
      onTaken={() => setError(TAKEN)}
    />
  );
}

type ExamFailedProps = {
  text: string;
  /** None when another try would end in the same way. */
  onRetry?: () => void;
  onExit: () => void;
};

const ExamFailed = ({ text, onRetry, onExit }: ExamFailedProps) => (
  <main role="alert" className="mx-(--bleed,0px) grid h-full place-items-center bg-canvas text-ink">
    <EmptyState
      title={text}
      drawing={<IconTile icon={TriangleAlert} tone="warn" size="lg" round />}
      action={
        <div className="flex flex-wrap justify-center gap-3">
          <Button tone={onRetry ? 'plain' : 'primary'} onClick={onExit}>
            Çıkış
          </Button>
          {onRetry && <Button onClick={onRetry}>Tekrar Dene</Button>}
        </div>
      }
    />
  </main>
);
