import { Button } from '@/components/ui/Button';
import type { InterviewScript } from '@/services/interviews/interviewScript';
import type { InterviewTexts } from '../interviewTexts';
import { ScoreBar } from '../ScoreBar';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

type IntroStageProps = { script: InterviewScript; texts: InterviewTexts; onStart: () => void };

/** Who asks, how long it takes and what counts. */
export function IntroStage({ script, texts, onStart }: IntroStageProps) {
  const { interviewerRole, closingAdvice, totalQuestions, estimatedDuration, scoringRubric } = script;
  const criterion = (key: string) => texts.weights[key as keyof typeof texts.weights] ?? texts.weights.other;
  return (
    <Stage
      footer={
        <Button size="lg" className="w-full" onClick={onStart}>
          {texts.start}
        </Button>
      }
    >
      <div className="my-auto">
        <p className="font-semibold text-sky-300 text-sm">{texts.interviewer}</p>
        <StageHeading className="mt-1 text-balance font-extrabold text-h2 lg:text-h1">
          {interviewerRole}
        </StageHeading>
        <p className="mt-3 text-pretty text-[15px]/[23px] text-ink-sub">{closingAdvice || texts.goodLuck}</p>
        <dl className="mt-7 grid grid-cols-2 gap-3">
          <Tile label={texts.questions} value={totalQuestions} />
          <Tile label={texts.duration} value={estimatedDuration} />
        </dl>
        {scoringRubric && (
          <section className="mt-8">
            <h3 className="mb-4 font-bold text-[15px]/5">{texts.criteria}</h3>
            <div className="space-y-4">
              {Object.entries(scoringRubric).map(([key, weight]) => (
                <ScoreBar key={key} label={criterion(key)} share={weight} figure={`%${weight}`} />
              ))}
            </div>
          </section>
        )}
      </div>
    </Stage>
  );
}

const Tile = ({ label, value }: { label: string; value: string | number }) => (
  <div className="flex flex-col-reverse rounded-2xl border border-line bg-card p-4">
    <dt className="mt-0.5 text-ink-sub text-sm">{label}</dt>
    <dd className="font-extrabold text-[28px]/9 tabular-nums tracking-[-.6px]">{value}</dd>
  </div>
);
