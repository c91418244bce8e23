import type { Application, HandshakeDetails } from './application';
import { interviewPlanOf } from './interview';

/** As the company enters it: a date may still be empty. */
export type InterviewPlan = Required<HandshakeDetails> & {
  requirements: Record<'seamanBook' | 'passport' | 'healthReport' | 'stcw', boolean>;
};

const NO_PAPERS = { seamanBook: false, passport: false, healthReport: false, stcw: false };

export const EMPTY_PLAN: InterviewPlan = {
  type: 'online',
  dates: [''],
  location: '',
  reviewer: '',
  requirements: NO_PAPERS,
};

/** A sent request as its form shows it. */
export function planOf(application: Application): InterviewPlan {
  const { dates = [], requirements, ...details } = interviewPlanOf(application) ?? {};
  return {
    ...EMPTY_PLAN,
    ...details,
    dates: dates.length > 0 ? dates : [''],
    requirements: { ...NO_PAPERS, ...(requirements || {}) },
  };
}
