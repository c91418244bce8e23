/*
 * Runs one attempt from its questions to the report that is laid over them. The attempt lives in
 * useAttempt, and isRunning switches its clock, its copy on the device, the camera and the end of
 * time together. Pausing, finishing and running out of time all go through show, which fixes the
 * score and ends isRunning; resuming only clears isReported, and everything starts again from the
 * same attempt.
 */
import { ArrowLeft, Save } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCamera } from '@/components/core/camera/useCamera';
import { useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { IconButton } from '@/components/ui/IconButton';
import { storeResult, writeProgress } from '@/services/exams/examRecords';
import { openAttempt } from '@/services/exams/openAttempt';
import type { PreparedExam } from '@/services/exams/prepareExam';
import { rewardExam } from '@/services/exams/rewardExam';
import { askInBox, tellInBox } from '@/services/messageBox';
import { SESSION_OVER } from '@/utils/exams/messages';
import { countBlanks, firstBlank } from '@/utils/exams/questions';
import { scoreExam } from '@/utils/exams/scoreExam';
import { CameraPreview } from './CameraPreview';
import { ExamReport, type Report } from './ExamReport';
import { QuestionScreen } from './QuestionScreen';
import { useAttempt } from './useAttempt';
import { useAttemptOnDevice } from './useAttemptOnDevice';
import { useTimeOver } from './useTimeOver';

type RunningExamProps = {
  exam: PreparedExam;
  user: { uid: string; role?: string };
  isPracticeMode: boolean;
  onExit: () => void;
  onTaken: () => void;
};

export function RunningExam({ exam, user, isPracticeMode, onExit, onTaken }: RunningExamProps) {
  const { questions, isFirst } = exam;
  const { uid } = user;
  const { showAlert } = useAlert();
  const isSignedIn = useAuthUser() !== null;
  // Kept apart from isReported, so that the report still has its contents while its overlay is
  // closed after resuming.
  const [report, setReport] = useState<Report>();
  const [isReported, setReported] = useState(false);
  // An exam without questions never runs, so its clock stands still and cannot time it out.
  const isRunning = !isReported && questions.length > 0;
  const { attempt, answer, move, show: showQuestion } = useAttempt(exam.progress, isRunning);
  useAttemptOnDevice({ uid, attempt, isRunning, onTaken });
  const { examId, answers, lastIndex, remainingTimeMs } = attempt;
  const isWatched = !isPracticeMode && isRunning;
  const { permission, stream } = useCamera(isWatched, { side: 'user', width: 640, asksAtOnce: true });
  const hasCamera = isWatched && permission === 'given'; // refused, the exam goes on without it

  // The default score is worked out at the call, from the answers of this render. It is returned
  // so that finish stores and rewards exactly what the report shows.
  const show = (kind: Report['kind'], score = scoreExam(questions, answers, !isPracticeMode)) => {
    setReport({ kind, score });
    setReported(true);
    return score;
  };

  // The progress goes into the records and the device's open copy is dropped. show must follow in
  // the same step: it ends isRunning, and otherwise the next tick of the clock would change the
  // attempt and write the open copy again.
  function pause() {
    writeProgress(uid, attempt);
    openAttempt.forget(uid, examId);
    show('paused');
  }

  function finish(kind: 'completed' | 'timedOut') {
    // Stops before anything is shown or stored, so the answers stay in the attempt.
    if (!isSignedIn) return void showAlert({ type: 'error', title: 'Hata', message: SESSION_OVER });
    const score = show(kind);
    storeResult(uid, {
      ...score,
      examId,
      completedAt: new Date().toISOString(),
      status: 'completed',
      answers,
      ...(kind === 'timedOut' && { timedOut: true }),
    });
    // isFirst is a promise, so the report is already on screen while this waits; only a first
    // attempt that counts is rewarded.
    void isFirst.then((counts) => (counts ? rewardExam(user, examId, score) : undefined));
  }

  // With 3 blanks, an exam outside practice mode cannot be finished: the user is told and taken to
  // the first blank. In practice mode the same 3 blanks only add a sentence to the question; yes
  // finishes, no leads to the first blank. Without blanks, no changes nothing.
  function askToFinish() {
    const blanks = countBlanks(questions, answers);
    const open = `Henüz ${blanks} boş sorunuz var.`;
    const question = 'Sınavı bitirmek istediğinize emin misiniz?';
    if (blanks > 0 && !isPracticeMode) tellInBox(open);
    else if (askInBox(blanks > 0 ? `${open} ${question}` : question)) return finish('completed');
    if (blanks > 0) showQuestion(firstBlank(questions, answers));
  }

  // The comparison with exactly 0 works because useAttempt never lets the time fall below it.
  useTimeOver(isRunning && remainingTimeMs === 0, () => finish('timedOut'));

  // Only leaving through the report forgets the open copy; the exit on the question screen calls
  // onExit directly and leaves it on the device.
  function leaveReport() {
    openAttempt.forget(uid, examId);
    onExit();
  }

  // Without questions this compares 0 with -1, so the button reads as a plain next and is
  // disabled.
  const isLast = lastIndex === questions.length - 1;
  return (
    <>
      <QuestionScreen
        questions={questions}
        attempt={attempt}
        onAnswer={answer}
        onExit={onExit}
        hasCamera={hasCamera}
        save={
          <Button tone="quiet" icon={Save} className="px-3" onClick={pause}>
            <span className="cramped:sr-only">Kaydet</span>
          </Button>
        }
        moves={
          <>
            <IconButton
              icon={ArrowLeft}
              label="Önceki soru"
              tone="plain"
              className={`size-14! rounded-2xl! ${lastIndex === 0 ? 'invisible' : ''}`}
              onClick={() => move(-1)}
            />
            <Button
              size="lg"
              className="flex-1 md:w-60 md:flex-none"
              disabled={questions.length === 0}
              onClick={isLast ? askToFinish : () => move(1)}
            >
              {isLast ? 'Bitir' : 'İleri'}
            </Button>
          </>
        }
      />
      {hasCamera && <CameraPreview stream={stream} />}
      {report && (
        <ExamReport
          open={isReported}
          report={report}
          withReview={isPracticeMode && report.kind !== 'paused'}
          onLeave={leaveReport}
          onResume={() => setReported(false)}
        />
      )}
    </>
  );
}
