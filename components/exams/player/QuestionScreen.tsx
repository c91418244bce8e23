/*
 * Draws the current question between a header with exit, clock and progress bar, and a footer with
 * the moves. It holds no state: position, answers and time come from the attempt, and a press on
 * an option goes up through onAnswer and returns as a changed attempt. The save button and the
 * moves are handed in ready-made, so the caller decides what they do and when they are disabled.
 */
import { Check, Clock, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from '@/components/ui/overlays/lowWindows';
import { Pressable } from '@/components/ui/Pressable';
import { takeFocus } from '@/components/ui/takeFocus';
import type { ExamProgress } from '@/services/exams/examProgress';
import { clockText, SHORT_TIME } from '@/utils/exams/examTime';
import type { Question } from '@/utils/exams/questions';

type QuestionScreenProps = {
  questions: readonly Question[];
  /**
   * Answers are looked up by question position, and lastIndex counts from 0.
   */
  attempt: ExamProgress;
  /** Takes the position of the chosen option. */
  onAnswer: (option: number) => void;
  /**
   * Called straight from the button, without a question first; anything that must be asked or
   * saved before leaving is up to the caller.
   */
  onExit: () => void;
  /** Right of the clock. */
  save: ReactNode;
  /** Lead to the questions beside this one. */
  moves: ReactNode;
  /** Leaves room for the camera: at the head on phones, beside the question on wide screens. */
  hasCamera?: boolean;
};

/** One question at a time, the clock always in sight. */
export function QuestionScreen({
  questions,
  attempt: { lastIndex, answers, remainingTimeMs },
  onAnswer,
  onExit,
  save,
  moves,
  hasCamera,
}: QuestionScreenProps) {
  // Undefined when there are no questions. The middle part then stays empty, while header and
  // footer are still drawn, so the exit remains within reach.
  const shown = questions[lastIndex];
  // Counts from 1, for the label and for the bar, which is a full-width strip pushed to the left.
  // Question 3 of 20 gives (3 / 20 - 1) * 100 = -85, so 15% of it shows; the last question gives
  // 0. The cap at 0 also catches an empty list, where the division yields Infinity.
  const number = lastIndex + 1;
  // On wide screens the camera's 260px are set once as --aside on the root, and header, body and
  // footer each keep that much free on the right. The key on the scrolling part makes React build
  // it anew for each position: without it the same elements would be reused, the scroll offset
  // would stay, and the ref on the heading would not run again. An unanswered question has
  // undefined in answers, which equals no option, whereas position 0 is a real answer. Letters
  // follow the position: 0 becomes A, 3 becomes D.
  return (
    <main
      data-exam
      className={`relative mx-(--bleed,0px) h-full bg-canvas text-ink ${SCROLLS_WHOLE} ${hasCamera ? 'md:[--aside:260px]' : ''}`}
    >
      <header className="shrink-0 border-line border-b bg-card pt-[env(safe-area-inset-top)]">
        <div className="pr-(--aside)">
          <div className="mx-auto grid min-h-18 max-w-[800px] grid-cols-[1fr_auto_1fr] items-center px-3 py-2 lg:px-6">
            <Button tone="quiet" icon={X} className="justify-self-start px-3" onClick={onExit}>
              Çıkış
            </Button>
            <div className="text-center">
              <p className="font-medium text-caption text-ink-sub tabular-nums">
                Soru {number} / {questions.length}
              </p>
              <p
                role="timer"
                aria-label="Kalan süre"
                className={`mt-0.5 flex items-center gap-1.5 font-extrabold text-h4 tabular-nums ${remainingTimeMs < SHORT_TIME ? 'text-danger' : ''}`}
              >
                <Clock aria-hidden className="size-4" strokeWidth={2.4} />
                {clockText(remainingTimeMs)}
              </p>
            </div>
            <div className="justify-self-end">{save}</div>
          </div>
        </div>
        <div aria-hidden className="h-1 overflow-hidden bg-surface-hover">
          <div
            className="h-full rounded-r-full bg-blue-600 transition-[translate] duration-[420ms] ease-settle"
            style={{ translate: `${Math.min(0, (number / questions.length - 1) * 100)}%` }}
          />
        </div>
      </header>
      {/* The next question begins at its top, and is read out. */}
      <div key={lastIndex} className={`${SCROLLS_ALONG} pr-(--aside)`}>
        {shown && (
          <div
            className={`mx-auto max-w-[800px] px-5 pt-7 pb-7 lg:px-8 lg:py-12 ${hasCamera ? 'max-md:pt-68' : ''}`}
          >
            {shown.category && (
              <p className="mb-4 inline-flex min-h-7 items-center rounded-lg bg-blue-50 px-2.5 font-semibold text-[13px] text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
                {shown.category}
              </p>
            )}
            <h1
              ref={takeFocus}
              tabIndex={-1}
              className="wrap-break-word scroll-my-24 text-balance font-bold text-h3 outline-none lg:text-[26px]/9"
            >
              {shown.question}
            </h1>
            <ol className="mt-7 space-y-3">
              {shown.options.map((text, option) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: an answer is its position
                <li key={option}>
                  <Option
                    letter={String.fromCharCode(65 + option)}
                    text={text}
                    isChosen={option === answers[lastIndex]}
                    onChoose={() => onAnswer(option)}
                  />
                </li>
              ))}
            </ol>
          </div>
        )}
      </div>
      <footer className="shrink-0 border-line border-t bg-card pr-(--aside) pb-[env(safe-area-inset-bottom)]">
        <div className="mx-auto flex max-w-[800px] gap-3 px-5 py-3.5 md:justify-between lg:px-8">{moves}</div>
      </footer>
    </main>
  );
}

type OptionProps = { letter: string; text: string; isChosen: boolean; onChoose: () => void };

/**
 * The outline is an inset shadow because shadows take no room in the layout: going from 1px to 2px
 * does not shift the text, as a thicker border would.
 */
const CHOSEN = 'bg-blue-50 shadow-[inset_0_0_0_2px_var(--color-blue-600)] dark:bg-blue-500/12';
const OPEN = 'bg-card shadow-[inset_0_0_0_1px_var(--line-strong)] hover:bg-surface-hover';

/**
 * The whole row is one toggle button. Its state reaches screen readers through aria-pressed, which
 * is why the check mark is hidden from them. Pressing the chosen option calls onChoose again with
 * the same position; there is no press that clears an answer.
 */
const Option = ({ letter, text, isChosen, onChoose }: OptionProps) => (
  <Pressable
    aria-pressed={isChosen}
    onClick={onChoose}
    className={`press flex min-h-16 w-full items-center gap-3.5 rounded-2xl px-4 py-3 text-left ${isChosen ? CHOSEN : OPEN}`}
  >
    <span
      className={`grid size-9 shrink-0 place-items-center rounded-xl font-bold text-[15px]/none ${isChosen ? 'bg-blue-600 text-white' : 'bg-surface-hover text-ink-sub'}`}
    >
      {letter}
    </span>
    <span className={`wrap-break-word min-w-0 flex-1 text-body ${isChosen ? 'font-semibold' : ''}`}>
      {text}
    </span>
    {isChosen && (
      <Check aria-hidden className="size-5 shrink-0 text-blue-600 dark:text-blue-400" strokeWidth={3} />
    )}
  </Pressable>
);
