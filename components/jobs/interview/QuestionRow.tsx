/*
 * Draws one question as a button that unfolds its answer. The row keeps no state of its own: the
 * parent holds the text and decides which row is open. With onAnswer the answer is a field,
 * without it a plain paragraph or a note that there is none yet.
 */
import { Check, ChevronDown } from 'lucide-react';
import { useId } from 'react';
import { TextArea } from '@/components/ui/fields/TextArea';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { LONGEST, looksAnswered } from '@/services/applications/interviewQuestions';

type QuestionRowProps = {
  number: number;
  question: string;
  answer?: string;
  isOpen: boolean;
  onToggle: () => void;
  /** Without it the answer can only be read. */
  onAnswer?: (text: string) => void;
};

export function QuestionRow({ number, question, answer = '', isOpen, onToggle, onAnswer }: QuestionRowProps) {
  // Ties the parts together for screen readers: the button names the region that it controls, and
  // the question labels the text field.
  const id = useId();
  const isDone = looksAnswered(answer);
  // Done goes before open, so an answered question keeps its green border while it is unfolded.
  const border = isDone
    ? 'border-emerald-400 dark:border-emerald-500/60'
    : isOpen
      ? 'border-violet-400 dark:border-violet-500/60'
      : 'border-line';
  const marker = isDone
    ? 'bg-emerald-100 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300'
    : 'bg-violet-100 text-violet-700 dark:bg-violet-500/15 dark:text-violet-300';
  // The answer is hidden and not removed when folded, so aria-controls always has an element to
  // point to. The counter turns red only beyond LONGEST, which a text that came in from elsewhere
  // may exceed. Its "600" is part of the translated sentence and does not follow that constant.
  return (
    <li className={`rounded-2xl border ${border}`}>
      <Pressable
        id={`${id}-question`}
        aria-expanded={isOpen}
        aria-controls={`${id}-answer`}
        onClick={onToggle}
        className="flex w-full items-start gap-3 rounded-[inherit] p-4 text-left"
      >
        <span
          className={`grid size-7 shrink-0 place-items-center rounded-full font-bold text-caption ${marker}`}
        >
          {isDone ? <Check aria-hidden className="size-4" /> : number}
        </span>
        <span className="wrap-break-word min-w-0 flex-1 pt-0.5 font-semibold text-sm/6">{question}</span>
        <ChevronDown
          aria-hidden
          className={`mt-1 size-5 shrink-0 text-ink-sub transition-transform duration-180 ${isOpen ? 'rotate-180' : ''}`}
        />
      </Pressable>
      <div id={`${id}-answer`} hidden={!isOpen} className="px-4 pb-4">
        {onAnswer ? (
          <TextArea
            aria-labelledby={`${id}-question`}
            rows={5}
            maxLength={LONGEST}
            placeholder={tx(
              'Yanıtınızı buraya yazın... Teknik terimler ve deneyimlerinizden somut örnekler kullanın.',
            )}
            value={answer}
            onChange={onAnswer}
          />
        ) : answer ? (
          <p className="wrap-break-word whitespace-pre-line rounded-xl bg-surface-hover p-4 text-sm">
            {answer}
          </p>
        ) : (
          <p className="text-ink-sub text-sm italic">{tx('Henüz yanıtlanmadı.')}</p>
        )}
        <p
          className={`mt-2 text-right text-caption tabular-nums ${answer.length > LONGEST ? 'font-semibold text-danger' : 'text-ink-sub'}`}
        >
          {tx('{answerSayisi} / 600 karakter', { answerSayisi: answer.length })}
        </p>
      </div>
    </li>
  );
}
