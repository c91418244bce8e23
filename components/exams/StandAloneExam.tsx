/*
 * Runs a single exam opened by its address, from sign-in through loading and answering to the
 * score. The outer component waits for the user, the next one opens the exam file and deals with
 * failures, and the questions mount once that file is there. From then on the attempt hook holds
 * answers and position, while other hooks watch the device copy and the remaining time. Setting
 * the score is what ends the attempt and brings up the closing page.
 */
import { CircleCheck, Save } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuth, useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { useOnline } from '@/components/ui/lists/useOnline';
import { takeFocus } from '@/components/ui/takeFocus';
import { useGoBack } from '@/components/ui/useGoBack';
import { useHead, useIsShown, useParams, useRouter } from '@/router';
import { storeResult, writeProgress } from '@/services/exams/examRecords';
import { openAttempt } from '@/services/exams/openAttempt';
import { openExamFile } from '@/services/exams/openExamFile';
import { PROCTORED_EXAM } from '@/utils/exams/examFile';
import { NO_SESSION, PROCTORED_NEEDS_LINE, SESSION_OVER, TAKEN } from '@/utils/exams/messages';
import { countBlanks, firstBlank } from '@/utils/exams/questions';
import { scoreExam } from '@/utils/exams/scoreExam';
import { waitAtMost } from '@/utils/waitAtMost';
import { QuestionScreen } from './player/QuestionScreen';
import { QuestionSkeleton } from './player/QuestionSkeleton';
import { useAttempt } from './player/useAttempt';
import { useAttemptOnDevice } from './player/useAttemptOnDevice';
import { useTimeOver } from './player/useTimeOver';

type OpenedExam = Awaited<ReturnType<typeof openExamFile>>;

/**
 * Serves as the target of both go-back hooks and of the button on the closing page.
 */
const CENTRE = '/(app)/exams';
const PATIENCE = 3000;

/** One exam by its address, without the exam centre around it. */
export function StandAloneExam() {
  useHead({ title: 'Sınav - Keldo' });
  const { id = '' } = useParams<{ id: string }>();
  const { user, loading } = useAuth();
  const uid = user?.uid;
  // The key joins user and exam. A change of either remounts what follows, which matters because
  // the exam is opened once per mount and the attempt starts from the progress loaded then.
  return loading && !uid ? <QuestionSkeleton /> : <ExamOf key={`${uid}/${id}`} uid={uid} examId={id} />;
}

function ExamOf({ uid, examId }: { uid: string | undefined; examId: string }) {
  const { showAlert } = useAlert();
  const goBack = useGoBack(CENTRE);
  const isOnline = useOnline();
  const isShown = useIsShown();
  const [exam, setExam] = useState<OpenedExam>();

  // As an effect event it reads the current connection and user, though the effect that calls it
  // has no dependencies.
  const open = useEffectEvent(async () => {
    if (!uid) {
      // Not awaited, so the screen goes back at once while the alert is up. The offline case below
      // waits for its alert first.
      void showAlert({ type: 'error', title: 'Hata', message: NO_SESSION });
      return goBack();
    }
    if (examId === PROCTORED_EXAM && !isOnline) {
      await showAlert({ type: 'info', title: 'İnternet Bağlantısı Gerekli', message: PROCTORED_NEEDS_LINE });
      // The user may have left while the alert was open. Going back then would move them off
      // another screen.
      if (isShown()) goBack();
      return;
    }
    // The failure handler sits beside `setExam` in the same `then`, so it answers for the opening
    // of the file alone.
    await openExamFile(uid, examId).then(setExam, async ({ message }: Error) => {
      // Checked before the alert, so a late failure does not disturb another screen, and again
      // after it, because the answer can take any time.
      if (!isShown()) return;
      const triesAgain = await showAlert({
        type: 'warning',
        title: 'Hata',
        message: `Sınav verileri yüklenemedi: ${message}`,
        confirmText: 'Tekrar Dene',
        cancelText: 'Çıkış',
      });
      if (!isShown()) return;
      // A retry runs from the top, so the user and connection checks apply again.
      if (triesAgain) await open();
      else goBack();
    });
  });
  useEffect(() => void open(), []);
  // The skeleton also stays behind the alerts, as long as no exam has been opened.
  return exam && uid ? <Questions uid={uid} exam={exam} /> : <QuestionSkeleton />;
}

function Questions({ uid, exam: { questions, progress } }: { uid: string; exam: OpenedExam }) {
  const { showAlert } = useAlert();
  const goBack = useGoBack(CENTRE);
  // Asked for apart from `uid`: without an auth user, the button on the last question reports the
  // lost session instead of finishing.
  const isSignedIn = useAuthUser() !== null;
  const [score, setScore] = useState<number>();
  const [isSaving, setSaving] = useState(false);
  // Compared with undefined because a score of 0 is a finished exam too.
  const isRunning = score === undefined;
  const { attempt, answer, move, show } = useAttempt(progress, isRunning);
  const { examId, answers, lastIndex, lastUpdated, remainingTimeMs } = attempt;

  useAttemptOnDevice({
    uid,
    attempt,
    isRunning,
    onTaken: () => {
      void showAlert({ type: 'info', title: 'Sınav', message: TAKEN });
      goBack();
    },
  });
  // Strictly zero, so an attempt without a remaining time does not count as over. The attempt is
  // forgotten before leaving, and nothing is scored or stored here.
  useTimeOver(isRunning && remainingTimeMs === 0, () => {
    openAttempt.forget(uid, examId);
    void showAlert({ type: 'info', title: 'Süre Doldu', message: 'Sınav süreniz bitti.' });
    goBack();
  });

  // Stores answers and position without ending the attempt; the button shows as busy meanwhile.
  async function save() {
    setSaving(true);
    const saved = writeProgress(uid, { examId, answers, lastIndex, lastUpdated });
    // `PATIENCE` bounds the wait, so the button does not stay busy for as long as the connection
    // is gone.
    await waitAtMost(saved, PATIENCE); // without a connection it is sent later
    setSaving(false);
  }

  async function finish() {
    // Blanks change the question asked and what a refusal does. With 3 blanks the user is warned,
    // and declining jumps to the first of them; with none, declining leaves the question as it is.
    const blanks = countBlanks(questions, answers);
    const isSure = await showAlert(
      blanks > 0
        ? {
            type: 'warning',
            title: 'Uyarı',
            message: `Henüz ${blanks} boş sorunuz var. Yine de bitirmek istiyor musunuz?`,
            confirmText: 'Bitir',
          }
        : { type: 'confirm', title: 'Onay', message: 'Sınavı bitirmek üzeresiniz.', confirmText: 'Tamamla' },
    );
    if (!isSure) {
      if (blanks > 0) show(firstBlank(questions, answers));
      return;
    }
    const { score, rawScore, total } = scoreExam(questions, answers, true);
    // Not awaited: the score was worked out on the device, so the closing page need not wait for
    // the write.
    storeResult(uid, {
      ...{ score, rawScore, total, examId, answers },
      completedAt: new Date().toISOString(),
      status: 'completed',
    });
    // This also turns `isRunning` false, which tells the hooks above that the attempt is over.
    setScore(score);
  }

  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (score !== undefined) return <Completed score={score} />;
  // The main button depends on the position: of 10 questions, index 8 still moves on, while index
  // 9 finishes or reports the lost session. Back is disabled at index 0.
  return (
    <QuestionScreen
      questions={questions}
      attempt={attempt}
      onAnswer={answer}
      onExit={goBack}
      save={<IconButton icon={Save} label="Kaydet" tone="soft" round busy={isSaving} onClick={save} />}
      moves={
        <>
          <Button tone="plain" size="lg" disabled={lastIndex === 0} onClick={() => move(-1)}>
            Önceki
          </Button>
          <Button
            size="lg"
            className="flex-1 md:w-60 md:flex-none"
            onClick={
              lastIndex < questions.length - 1
                ? () => move(1)
                : isSignedIn
                  ? finish
                  : () => showAlert({ type: 'error', title: 'Hata', message: SESSION_OVER })
            }
          >
            {lastIndex < questions.length - 1 ? 'Sonraki' : 'Tamamla'}
          </Button>
        </>
      }
    />
  );
}

/**
 * Shows the score to one decimal, so 80 reads "%80.0". The heading takes focus, for which it needs
 * the `tabIndex`; -1 keeps it out of the tab order. The button replaces the route, so going back
 * does not lead to the finished exam again.
 */
function Completed({ score }: { score: number }) {
  const router = useRouter();
  return (
    <main className="mx-(--bleed,0px) grid h-full place-items-center overflow-y-auto bg-canvas p-5 text-ink">
      <Card size="lg" className="w-full max-w-110 text-center">
        <CircleCheck aria-hidden className="mx-auto mt-4 size-20 text-ok" strokeWidth={1.5} />
        <h1 ref={takeFocus} tabIndex={-1} className="mt-4 text-h2 outline-none">
          Sınav Tamamlandı!
        </h1>
        <p className="mt-1.5 text-balance text-ink-sub">Tebrikler, sınavı başarıyla tamamladınız.</p>
        <div className="mt-6 rounded-card bg-surface-hover p-5">
          <p className="font-semibold text-caption text-ink-sub tracking-[.05em]">GENEL SKOR</p>
          <p className="mt-1 text-display tabular-nums">%{score.toFixed(1)}</p>
        </div>
        <Button size="lg" className="mt-6 w-full" onClick={() => router.replace(CENTRE)}>
          Listeye Dön
        </Button>
      </Card>
    </main>
  );
}
