import { serverTimestamp } from 'firebase/firestore';
import type { Application } from './application';
import { at } from './companyMoves';
import type { Move } from './moveApplication';

type WrittenInterview = Required<
  Pick<Application, 'interviewTemplate' | 'customQuestions' | 'culturalMatrix'>
>;

/** The seafarer answers in writing, whenever there is time. */
export const launchInterview = (interview: WrittenInterview): Move => ({
  from: at('interview_confirmed', 'reschedule_accepted'),
  change: { ...interview, status: 'async_interview', interviewLaunchedAt: serverTimestamp() },
  notice: {
    type: 'async_interview',
    title: 'Asenkron Mülakat Daveti 🎥',
    body: '{companyName} sizi asenkron mülakata davet etti. Lütfen mülakatı tamamlayın.',
  },
});
