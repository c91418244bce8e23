import { type SetStateAction, useId } from 'react';
import { Button } from '@/components/ui/Button';
import { Pressable } from '@/components/ui/Pressable';
import type { InterviewQuestion } from '@/services/interviews/interviewScript';
import { INTERVIEW_TEXTS, type Language } from '../interviewTexts';
import { useDictation } from '../useDictation';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

const SPOKEN = { tr: 'tr-TR', en: 'en-US' };

type QuestionStageProps = {
  question: InterviewQuestion;
  /** From 1 on. */
  number: number;
  count: number;
  language: Language;
  answer: string;
  onAnswer: (next: SetStateAction<string>) => void;
  isEvaluating: boolean;
  onSubmit: () => void;
};

/** Not for a finger: its keyboard would cover the question. */
function takeTyping(field: HTMLTextAreaElement | null) {
  if (matchMedia('(pointer: fine)').matches) field?.focus({ preventScroll: true });
}

/** One question, one field. */
export function QuestionStage({
  question: { question, type, hint },
  number,
  count,
  language,
  answer,
  onAnswer,
  isEvaluating,
  onSubmit,
}: QuestionStageProps) {
  const texts = INTERVIEW_TEXTS[language];
  const questionId = useId();
  const { isListening, toggle, cancel } = useDictation(SPOKEN[language], (phrase) =>
    onAnswer((written) => (written && phrase ? `${written.trimEnd()} ${phrase}` : written || phrase)),
  );
  const submit = () => {
    cancel(); // what is still being said belongs to no other question
    onSubmit();
  };
  const progress = Math.round((100 * (number - 1)) / count);
  return (
    <Stage
      footer={
        <div className="grid gap-2.5 lg:grid-cols-2">
          <Pressable
            aria-pressed={isListening}
            busy={isEvaluating}
            onClick={toggle}
            className={`press flex min-h-14 items-center justify-center rounded-2xl border px-4 py-2 text-center font-semibold text-[15px] ${isListening ? 'border-red-400/60 bg-red-500/18 text-red-100' : 'border-line-strong bg-card hover:bg-surface-hover'}`}
          >
            {isListening ? texts.listening : texts.speak}
          </Pressable>
          <Button size="lg" disabled={!answer.trim()} busy={isEvaluating} onClick={submit}>
            {number < count ? texts.next : texts.finish}
          </Button>
        </div>
      }
    >
      <div className="flex items-baseline justify-between text-[13.5px]/5">
        <b className="font-semibold">{texts.counter(number, count)}</b>
        <span className="text-ink-sub tabular-nums">{progress}%</span>
      </div>
      <div aria-hidden className="mt-2 h-1.5 shrink-0 overflow-hidden rounded-full bg-white/12">
        <div className="h-full rounded-full bg-sky-400" style={{ width: `${progress}%` }} />
      </div>
      <p className="mt-6 w-fit rounded-full bg-white/10 px-3 py-1 font-semibold text-[12.5px]/5 lg:mt-10">
        {texts.types[type as keyof typeof texts.types] ?? texts.types.other}
      </p>
      <StageHeading
        id={questionId}
        className="mt-3 text-pretty font-bold text-[22px]/7.5 tracking-[-.3px] lg:text-[28px]/9"
      >
        {question}
      </StageHeading>
      {hint && <p className="mt-4 text-[14.5px]/[22px] text-amber-200">💡 {hint}</p>}
      <textarea
        ref={takeTyping}
        aria-label={texts.answer}
        aria-describedby={questionId}
        placeholder={texts.placeholder}
        value={answer}
        readOnly={isEvaluating}
        onChange={(event) => onAnswer(event.target.value)}
        className="mt-6 min-h-40 w-full flex-1 resize-none rounded-2xl border border-line-strong bg-card p-4 text-body outline-none placeholder:text-ink-sub read-only:text-ink-sub focus:border-sky-400 focus:ring-4 focus:ring-sky-400/20 lg:max-h-72"
      />
    </Stage>
  );
}
