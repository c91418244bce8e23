/*
 * Lists the questions of a scored exam with the answers given. It works from the details alone and
 * keeps no state; the status of each decides between one box and two. A correct answer needs one
 * box, while a wrong or blank one is followed by the right answer.
 */
import type { QuestionDetail } from '@/utils/exams/scoreExam';

/** Every question with its answer, and the right one where that was another. */
export const AnswerReview = ({ details }: { details: readonly QuestionDetail[] }) => (
  <section className="mt-10">
    <h3 className="text-h4">Soru Detayları (Tümü)</h3>
    <ol className="mt-1 divide-y divide-line">
      {details.map(({ question, userAnswer, correctAnswer, status }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <li key={at} className="py-5">
          <p className="wrap-break-word font-semibold text-[15px]/5.5">
            {at + 1}. {question}
          </p>
          <div className="mt-3 space-y-2">
            {status === 'correct' ? (
              <Answer label="Senin Cevabın (Doğru)" text={userAnswer} tone="correct" />
            ) : (
              <>
                <Answer label="Senin Cevabın" text={userAnswer} tone={status} />
                <Answer label="Doğru Cevap" text={correctAnswer} tone="correct" />
              </>
            )}
          </div>
        </li>
      ))}
    </ol>
  </section>
);

/**
 * The box of the right answer takes the "correct" tone even under a wrong one, so green marks what
 * was right, not what was chosen.
 */
const TONES: Record<QuestionDetail['status'], string> = {
  correct: 'bg-ok-soft text-ok',
  incorrect: 'bg-danger-soft text-danger',
  blank: 'bg-surface-hover text-ink-sub',
};

/**
 * The tone colours background and label; the answer itself returns to the normal ink to stay
 * readable.
 */
const Answer = ({ label, text, tone }: { label: string; text: string; tone: QuestionDetail['status'] }) => (
  <p className={`rounded-xl px-4 py-2.5 ${TONES[tone]}`}>
    <span className="block font-semibold text-caption">{label}</span>
    <span className="wrap-break-word mt-0.5 block text-[15px]/5.5 text-ink">{text}</span>
  </p>
);
