import { collection, limit, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { Broadcast } from './broadcast';

export const watchNewestBroadcast: Watch<LiveItems<Broadcast>> = (_uid, ...answers) =>
  watchList(
    'Duyuru',
    query(collection(db, 'broadcasts'), orderBy('createdAt', 'desc'), limit(1)),
    ...answers,
  );
