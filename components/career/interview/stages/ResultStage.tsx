import { Button } from '@/components/ui/Button';
import { GradeRing } from '../GradeRing';
import type { InterviewTexts } from '../interviewTexts';
import { ScoreBar } from '../ScoreBar';
import { answerColor } from '../scoreColors';
import type { InterviewRun } from '../useInterviewRun';
import { Remark } from './Remark';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

const QUESTION_START = 50;

type ResultStageProps = { run: InterviewRun; texts: InterviewTexts; onClose: () => void };

/** The grade first, then why, then where to work. */
export function ResultStage({ run, texts, onClose }: ResultStageProps) {
  const { answered, summary, result } = run;
  return (
    <Stage
      wide
      footer={
        <div className="grid grid-cols-2 gap-2.5 lg:grid-cols-[360px_200px_140px]">
          <Button size="lg" className="max-lg:col-span-2" busy={run.isSaving} onClick={run.save}>
            {texts.save}
          </Button>
          <Button size="lg" tone="plain" className="px-3" disabled={run.isSaving} onClick={run.tryAgain}>
            {texts.again}
          </Button>
          <Button size="lg" tone="quiet" disabled={run.isSaving} onClick={onClose}>
            {texts.close}
          </Button>
        </div>
      }
    >
      <div className="gap-x-14 lg:my-auto lg:grid lg:grid-cols-[360px_1fr]">
        <div>
          <StageHeading className="mb-6 text-center text-h3 lg:text-h2">{texts.result}</StageHeading>
          <GradeRing {...result} caption={texts.mean} />
          <Remark title={texts.assessment} text={summary?.summaryFeedback} />
        </div>
        <div>
          <div className="mt-6 grid grid-cols-2 gap-5 lg:mt-0">
            <Topics title={texts.strongTopics} dot="bg-emerald-400" topics={summary?.strongTopics} />
            <Topics title={texts.weakTopics} dot="bg-amber-400" topics={summary?.weakTopics} />
          </div>
          <h3 className="mt-8 mb-4 font-bold text-[15px]/5">{texts.questionScores}</h3>
          <div className="space-y-4">
            {answered.map(({ question: { question }, evaluation: { overall = 0 } }) => (
              <ScoreBar
                key={question}
                label={`${question.slice(0, QUESTION_START)}...`}
                share={overall}
                color={answerColor(overall)}
              />
            ))}
          </div>
        </div>
      </div>
    </Stage>
  );
}

type TopicsProps = { title: string; dot: string; topics?: readonly string[] };

const Topics = ({ title, dot, topics = [] }: TopicsProps) =>
  topics.length > 0 && (
    <section className="only:col-span-2">
      <h3 className="text-balance font-bold text-[14px]/5">{title}</h3>
      <ul className="mt-2.5 space-y-1.5">
        {topics.map((topic) => (
          <li key={topic} className="flex gap-2.5 text-[14.5px]/[21px]">
            <i aria-hidden className={`mt-[7px] size-2 shrink-0 rounded-full ${dot}`} />
            {topic}
          </li>
        ))}
      </ul>
    </section>
  );
