/** What the server has made up for one rehearsal. */
export type InterviewScript = {
  questions: InterviewQuestion[];
  position: string;
  /** In which the whole interview is held. */
  language: 'tr' | 'en';
  interviewerRole: string;
  closingAdvice?: string;
  totalQuestions: number;
  /** As text: "~10 dk". */
  estimatedDuration: string;
  /** What counts for how much, in percent. */
  scoringRubric?: Record<string, number>;
};

export type InterviewQuestion = {
  question: string;
  type: 'technical' | 'behavioral' | 'situational';
  expectedKeywords?: string[];
  hint?: string;
};

/** Scores from 0 to 100. */
export type InterviewEvaluation = {
  technicalAccuracy: number;
  communicationClarity: number;
  problemSolving: number;
  culturalFit: number;
  overall: number;
  feedback: string;
  strengths?: string[];
  gaps?: string[];
};

export type InterviewSummary = {
  overallScore: number;
  grade: string;
  summaryFeedback: string;
  weakTopics: string[];
  strongTopics: string[];
};
