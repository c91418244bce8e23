import { Button } from '@/components/ui/Button';
import type { InterviewEvaluation } from '@/services/interviews/interviewScript';
import { gradeForScore } from '@/utils/interviews/gradeForScore';
import { SCORES } from '@/utils/interviews/interviewScores';
import { GradeRing } from '../GradeRing';
import type { InterviewTexts } from '../interviewTexts';
import { ScoreBar } from '../ScoreBar';
import { criterionColor } from '../scoreColors';
import { Remark } from './Remark';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

type FeedbackStageProps = { evaluation: InterviewEvaluation; texts: InterviewTexts; onNext: () => void };

/** How the answer just given was judged. */
export const FeedbackStage = ({ evaluation, texts, onNext }: FeedbackStageProps) => (
  <Stage
    footer={
      <Button size="lg" className="w-full" onClick={onNext}>
        {texts.next}
      </Button>
    }
  >
    <StageHeading className="text-h3 lg:text-h2">{texts.evaluation}</StageHeading>
    <div className="mt-6 grid items-center gap-7 md:grid-cols-[220px_1fr]">
      <GradeRing
        grade={gradeForScore(evaluation.overall)}
        score={evaluation.overall}
        caption={texts.overall}
      />
      <div className="space-y-4">
        {SCORES.map((score) => (
          <ScoreBar
            key={score}
            label={texts.scores[score]}
            share={evaluation[score]}
            color={criterionColor(evaluation[score])}
          />
        ))}
      </div>
    </div>
    <Remark title={texts.feedback} text={evaluation.feedback} />
    <div className="mt-6 grid gap-6 md:grid-cols-2">
      <Notes title={texts.strengths} look="text-emerald-300" items={evaluation.strengths} />
      <Notes title={texts.gaps} look="text-amber-300" items={evaluation.gaps} />
    </div>
  </Stage>
);

type NotesProps = { title: string; look: string; items?: readonly string[] };

const Notes = ({ title, look, items = [] }: NotesProps) =>
  items.length > 0 && (
    <section>
      <h3 className={`font-bold text-[14px]/5 ${look}`}>{title}</h3>
      <ul>
        {items.map((item) => (
          <li key={item} className="mt-1.5 text-[14.5px]/[21px]">
            • {item}
          </li>
        ))}
      </ul>
    </section>
  );
