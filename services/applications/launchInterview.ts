import { serverTimestamp } from 'firebase/firestore';
import type { Application } from './application';
import { at } from './companyMoves';
import type { Move } from './moveApplication';
import { SEAFARER_NOTICES } from './seafarerNotices';

type WrittenInterview = Required<
  Pick<Application, 'interviewTemplate' | 'customQuestions' | 'culturalMatrix'>
>;

/** The seafarer answers in writing, whenever there is time. */
export const launchInterview = (interview: WrittenInterview): Move => ({
  from: at('interview_confirmed', 'reschedule_accepted'),
  change: { ...interview, status: 'async_interview', interviewLaunchedAt: serverTimestamp() },
  notice: SEAFARER_NOTICES.writtenInterview,
});
