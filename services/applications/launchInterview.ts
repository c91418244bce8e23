import { serverTimestamp } from 'firebase/firestore';
import type { Application } from './application';
import { at } from './companyMoves';
import type { Move } from './moveApplication';
import { SEAFARER_NOTICES } from './seafarerNotices';

type WrittenInterview = Required<
  Pick<Application, 'interviewTemplate' | 'customQuestions' | 'culturalMatrix'>
>;

/** A time is agreed, and no questions are out yet. */
export const mayLaunchInterview = at('interview_confirmed', 'reschedule_accepted');

/** The seafarer answers in writing, whenever there is time. */
export const launchInterview = (interview: WrittenInterview): Move => ({
  from: mayLaunchInterview,
  change: { ...interview, status: 'async_interview', interviewLaunchedAt: serverTimestamp() },
  notice: SEAFARER_NOTICES.writtenInterview,
});
