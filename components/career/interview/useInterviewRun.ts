import { type SetStateAction, useEffect, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useDraft } from '@/components/core/useDraft';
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
import { startFailure } from './startFailure';

/** Who rehearses, and for what. */
export type InterviewSetting = {
  /** Handed to the server as it is. */
  userProfile: object;
  /** The wanted one. */
  position: string;
  /** Whose result is saved; "" for nobody's. */
  userUid: string;
};

export type AnsweredQuestion = {
  question: InterviewQuestion;
  answer: string;
  evaluation: InterviewEvaluation;
};

/** What there is of an interview until it is saved or put away. */
type Run = {
  stage: 'intro' | 'questions' | 'feedback' | 'results' | 'saving';
  format: InterviewFormat;
  script: InterviewScript | null;
  answered: readonly AnsweredQuestion[];
  summary: Partial<InterviewSummary> | null;
  /** What is being typed. */
  answer: string;
};
const NONE: Run = { stage: 'intro', format: 'full', script: null, answered: [], summary: null, answer: '' };

/** Milliseconds; the formats are back by then. */
const ALERT_AFTER = 100;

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

/**
 * One interview, from the choice of its format to the saved result. Twenty minutes of answers are soon closed by a slip:
 * they outlive the window, and the page too.
 */
export function useInterviewRun({ position, userProfile, userUid }: InterviewSetting, isOpen: boolean) {
  const { showAlert } = useAlert();
  const { draft, change } = useDraft('mock interview', NONE, { lasting: true });
  /** Over, though the closing window still shows it. */
  const [ended, setEnded] = useState<Run>();
  const [attempt, setAttempt] = useState<{ format: InterviewFormat; error?: string }>();
  const [isLeft, setLeft] = useState(false);
  const { busy: isEvaluating, run: evaluating } = useBusy();
  const { busy: isSaving, run: saving } = useBusy();
  const [wasOpen, setWasOpen] = useState(false);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isOpen) {
      setEnded(undefined);
      setLeft(!!draft.script && !isSaving);
      if (attempt?.error) setAttempt(undefined);
    }
  }
  const run = ended ?? draft;
  const { script, format, answered, summary, answer } = run;
  const result = resultOf(run);
  /** Unless another one has been begun meanwhile. */
  const advance = (part: Partial<Run>) => change((now) => (now.script === script ? part : {}));
  const end = (last: Run) => {
    setEnded(last);
    advance(NONE);
  };

  const startError = attempt?.error;
  const errorTitle = INTERVIEW_TEXTS[languageOfFormat(attempt?.format ?? format)].error;
  useEffect(() => {
    if (!startError || !isOpen) return;
    const tell = () => void showAlert({ title: errorTitle, message: startError, type: 'error' });
    const timer = setTimeout(tell, ALERT_AFTER);
    return () => clearTimeout(timer);
  }, [startError, isOpen, errorTitle, showAlert]);

  const start = async (format: InterviewFormat) => {
    setAttempt({ format });
    try {
      const script = await conductMockInterview(position || 'Denizci', userProfile, format);
      if (script.questions.length === 0) throw new Error('no questions');
      change({ ...NONE, format, script });
      setAttempt(undefined);
    } catch (error) {
      setAttempt({ format, error: startFailure(error, languageOfFormat(format)) });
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
        end({ ...run, stage: 'saving' });
      } catch {
        void showAlert({ title: 'Hata', message: 'Sonuçlar kaydedilemedi.', type: 'error' });
      }
    });

  const stageNow = () => {
    if (isLeft) return 'left';
    if (attempt && !startError) return 'loading';
    return script ? run.stage : 'format_select';
  };
  return {
    ...run,
    stage: stageNow(),
    /** Whether a result is all that waits. */
    isJudged: run.stage === 'results',
    /** The one that is on its way. */
    wanted: attempt?.format ?? format,
    ...{ result, isEvaluating, isSaving, startError, start, submit, save },
    setAnswer: (next: SetStateAction<string>) =>
      change((now) => ({ answer: typeof next === 'function' ? next(now.answer) : next })),
    goOn: () => advance({ stage: 'questions', answer: '' }),
    resume: () => setLeft(false),
    end: () => end(run),
    tryAgain() {
      advance(NONE);
      setLeft(false);
    },
  };
}

export type InterviewRun = ReturnType<typeof useInterviewRun>;
