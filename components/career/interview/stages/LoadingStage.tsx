import type { InterviewFormat } from '@/services/interviews/mockInterview';
import { INTERVIEW_TEXTS, languageOfFormat } from '../interviewTexts';
import { Waiting } from './Waiting';

export function LoadingStage({ format }: { format: InterviewFormat }) {
  const language = languageOfFormat(format);
  return <Waiting title={INTERVIEW_TEXTS[language].preparing} lang={language} />;
}
