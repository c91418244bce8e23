import { collection, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { MockInterviewRecord } from './mockInterview';

export const watchMockInterviews: Watch<LiveItems<MockInterviewRecord>> = (uid, ...answers) =>
  watchList(
    'Career · mock interviews',
    query(collection(db, 'users', uid, 'mockInterviews'), orderBy('completedAt', 'desc')),
    ...answers,
  );
