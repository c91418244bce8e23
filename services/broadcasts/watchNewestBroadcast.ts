import { collection, limit, onSnapshot, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import type { Broadcast } from './broadcast';

export const watchNewestBroadcast: Watch<{ newest: Broadcast | null }> = (_uid, publish, fail) =>
  onSnapshot(
    query(collection(db, 'broadcasts'), orderBy('createdAt', 'desc'), limit(1)),
    ({ docs: [document] }) => publish({ newest: document ? { ...document.data(), id: document.id } : null }),
    fail,
  );
