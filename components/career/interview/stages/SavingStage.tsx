import { useEffect, useEffectEvent } from 'react';
import type { InterviewTexts } from '../interviewTexts';
import { Waiting } from './Waiting';

/** Milliseconds. */
const TIME_TO_READ = 1200;

type SavingStageProps = { texts: InterviewTexts; onEnd: () => void };

/** Says good-bye: the result is stored by now. */
export function SavingStage({ texts, onEnd }: SavingStageProps) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => end(), TIME_TO_READ);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Waiting title={texts.saving}>
      <p className="text-ink-sub text-sm">{texts.beingSaved}</p>
    </Waiting>
  );
}
