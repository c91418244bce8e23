import { collection, limit, onSnapshot, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { MockInterviewRecord } from './mockInterview';
import type { MockInterviewsFeed } from './mockInterviewsFeed';

const MOST = 5;

/** After an error the last list stays. */
export const watchMockInterviews: Watch<MockInterviewsFeed> = (uid, publish) =>
  onSnapshot(
    query(collection(db, 'users', uid, 'mockInterviews'), orderBy('completedAt', 'desc'), limit(MOST)),
    ({ docs }) => {
      meterQuery('Career · mock interviews', docs, 'listen');
      publish({
        interviews: docs.map((stored) => ({ ...stored.data(), id: stored.id }) as MockInterviewRecord),
      });
    },
    () => {},
  );
