import { listSource } from '@/services/backend/useLive';
import type { MockInterviewRecord } from './mockInterview';

/** The newest first. */
export const mockInterviewsSource = listSource<MockInterviewRecord>(
  async () => (await import('./watchMockInterviews')).watchMockInterviews,
);
