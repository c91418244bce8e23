import { useEffect, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import {
  conductMockInterview,
  evaluateInterviewAnswer,
  generateInterviewSummary,
} from '@/services/interviews/interviewCalls';
import type {
  InterviewEvaluation,
  InterviewQuestion,
  InterviewScript,
  InterviewSummary,
} from '@/services/interviews/interviewScript';
import type { InterviewFormat } from '@/services/interviews/mockInterview';
import { saveMockInterview } from '@/services/interviews/saveMockInterview';
import { gradeForScore } from '@/utils/interviews/gradeForScore';
import { meanScore } from '@/utils/interviews/interviewScores';
import { INTERVIEW_TEXTS, languageOfFormat } from './interviewTexts';
import type { InterviewSetting } from './MockInterviewModal';
import { startFailure } from './startFailure';

export type AnsweredQuestion = {
  question: InterviewQuestion;
  answer: string;
  evaluation: InterviewEvaluation;
};

type Run = {
  stage: 'format_select' | 'loading' | 'intro' | 'questions' | 'feedback' | 'results' | 'saving';
  format: InterviewFormat;
  script?: InterviewScript;
  answered: readonly AnsweredQuestion[];
  summary?: Partial<InterviewSummary> | null;
  /** The window was closed over it: who opens it again is asked first. */
  isLeft?: boolean;
  /** Its result was looked at and put away. */
  isOver?: boolean;
  /** Why the last start failed. */
  startError?: string;
};
/** Milliseconds; the formats are back by then. */
const ALERT_AFTER = 100;

const BEGINNING: Run = { stage: 'format_select', format: 'full', answered: [] };

/** For an answer that could not be judged: the interview goes on. */
const FALLBACK_EVALUATION: InterviewEvaluation = {
  technicalAccuracy: 50,
  communicationClarity: 50,
  problemSolving: 50,
  culturalFit: 50,
  overall: 50,
  feedback: 'Değerlendirme alınamadı, ancak cevabınız kaydedildi.',
  strengths: [],
  gaps: [],
};

/** A summary may lack its score, or have 0. */
function resultOf({ answered, summary }: Run) {
  const score = summary?.overallScore || meanScore(answered.map(({ evaluation }) => evaluation));
  return { score, grade: summary?.grade || gradeForScore(score) };
}

const reopened = (run: Run): Run => {
  if (run.stage === 'loading') return run;
  return run.script && run.stage !== 'saving' && !run.isOver ? { ...run, isLeft: true } : BEGINNING;
};

/**
 * One interview, from the choice of its format to the saved result. It outlives its window: twenty minutes of answers
 * are soon closed by a slip.
 */
export function useInterviewRun({ position, userProfile, userUid }: InterviewSetting, isOpen: boolean) {
  const { showAlert } = useAlert();
  const [run, setRun] = useState(BEGINNING);
  const [answer, setAnswer] = useState('');
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isOpen) setRun(reopened);
  }
  /** Unless another one has been begun meanwhile. */
  const advance = (change: Partial<Run>) =>
    setRun((now) => (now.script === run.script ? { ...now, ...change } : now));
  const { busy: isEvaluating, run: evaluating } = useBusy();
  const { busy: isSaving, run: saving } = useBusy();
  const { script, format, answered, summary, startError } = run;
  const result = resultOf(run);

  const errorTitle = INTERVIEW_TEXTS[languageOfFormat(format)].error;
  useEffect(() => {
    if (!startError || !isOpen) return;
    const tell = () => void showAlert({ title: errorTitle, message: startError, type: 'error' });
    const timer = setTimeout(tell, ALERT_AFTER);
    return () => clearTimeout(timer);
  }, [startError, isOpen, errorTitle, showAlert]);

  const start = async (format: InterviewFormat) => {
    setRun({ ...BEGINNING, stage: 'loading', format });
    setAnswer('');
    try {
      const script = await conductMockInterview(position || 'Denizci', userProfile, format);
      if (script.questions.length === 0) throw new Error('no questions');
      setRun({ ...BEGINNING, stage: 'intro', format, script });
    } catch (error) {
      setRun({ ...BEGINNING, format, startError: startFailure(error, languageOfFormat(format)) });
    }
  };

  const submit = () =>
    evaluating(async () => {
      const given = answer.trim();
      const { questions, position } = script!;
      const question = questions[answered.length]!;
      const evaluation = await evaluateInterviewAnswer(question, given, position).catch(() => null);
      const all = [...answered, { question, answer: given, evaluation: evaluation ?? FALLBACK_EVALUATION }];
      if (all.length < questions.length) return advance({ stage: 'feedback', answered: all });
      const evaluations = all.map(({ evaluation }) => evaluation);
      const summary = evaluation && (await generateInterviewSummary(evaluations, position).catch(() => null));
      advance({ stage: 'results', answered: all, summary });
    });

  const save = () =>
    saving(async () => {
      if (!userUid || answered.length === 0) return;
      try {
        await saveMockInterview(userUid, {
          position: script?.position ?? '',
          format,
          language: script?.language ?? 'tr',
          questions: answered.map(({ question: { question, type }, answer, evaluation }) => ({
            question,
            type,
            answer,
            evaluation,
          })),
          overallScore: result.score,
          grade: result.grade,
          summaryFeedback: summary?.summaryFeedback ?? '',
          weakTopics: summary?.weakTopics ?? [],
          strongTopics: summary?.strongTopics ?? [],
        });
        advance({ stage: 'saving' });
      } catch {
        void showAlert({ title: 'Hata', message: 'Sonuçlar kaydedilemedi.', type: 'error' });
      }
    });

  return {
    ...run,
    ...{ result, isEvaluating, isSaving },
    ...{ answer, setAnswer, start, submit, save },
    goOn() {
      setAnswer('');
      setRun({ ...run, stage: 'questions' });
    },
    resume: () => setRun({ ...run, isLeft: false }),
    end: () => setRun({ ...run, isOver: true }),
    tryAgain: () => setRun({ ...BEGINNING, format }),
  };
}

export type InterviewRun = ReturnType<typeof useInterviewRun>;
