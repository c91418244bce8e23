import { Button } from '@/components/ui/Button';
import type { InterviewTexts } from '../interviewTexts';
import { Stage } from './Stage';
import { StageHeading } from './StageHeading';

type ResumeStageProps = {
  texts: InterviewTexts;
  /** How far it has come. */
  state: string;
  onResume: () => void;
  onRestart: () => void;
};

/** For who comes back to an interview that was left in the middle. */
export const ResumeStage = ({ texts, state, onResume, onRestart }: ResumeStageProps) => (
  <Stage
    footer={
      <div className="grid gap-2.5 lg:grid-cols-2">
        <Button size="lg" onClick={onResume}>
          {texts.resume}
        </Button>
        <Button size="lg" tone="plain" onClick={onRestart}>
          {texts.restart}
        </Button>
      </div>
    }
  >
    <div className="my-auto">
      <StageHeading className="text-balance font-extrabold text-h2 lg:text-h1">
        {texts.unfinished}
      </StageHeading>
      <p className="mt-2 text-body text-ink-sub">{state}</p>
    </div>
  </Stage>
);
