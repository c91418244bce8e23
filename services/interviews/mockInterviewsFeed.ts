import type { LiveSource } from '@/services/liveData/useLive';
import type { MockInterviewRecord } from './mockInterview';

/** The newest first. */
export type MockInterviewsFeed = { interviews: readonly MockInterviewRecord[] };

export const mockInterviewsSource: LiveSource<MockInterviewsFeed> = {
  start: () => ({ interviews: [] }),
  load: async () => (await import('./watchMockInterviews')).watchMockInterviews,
};
