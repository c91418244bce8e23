import { FeedbackPresets } from '@/services/gamification/SoundManager';
import { trackEvent } from '@/services/gamification/trackEvent';
import type { ExamScore } from '@/utils/exams/scoreExam';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';
import { countResults } from './examRecords';

const PATIENCE = 3000;
/** Whole percentage that earns more than a nod. */
const EXCELLENT = 85;

/** For an exam that is completed for the first time. Never fails: its result is stored by then. */
export async function rewardExam(
  account: { uid: string; role?: string },
  examId: string,
  { correctCount, totalQuestions }: ExamScore,
): Promise<void> {
  const examScore = Math.round((correctCount / totalQuestions) * 100);
  const counted = await waitAtMost(countResults(account.uid), PATIENCE).catch(() => 1);
  const metadata = {
    examScore,
    totalExams: Math.max(counted ?? 1, 1),
    description: `Sınav tamamlandı: %${examScore}`,
  };
  // Two devices may both take theirs for the first: the name makes it one.
  await trackEvent(account.uid, { type: 'exam_complete', metadata, once: examId }, account).catch(quietly);
  await (examScore >= EXCELLENT ? FeedbackPresets.badgeUnlock() : FeedbackPresets.xpGain());
}
