import { collection, limit, onSnapshot, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import { readTime } from '@/utils/dates/readTime';
import type { Application } from './application';
import type { Handshakes } from './companyHandshakes';
import { HANDSHAKE_STATUSES } from './handshakeStatuses';

const MOST = 300;

const lastChangeOf = ({ updatedAt, createdAt }: Application) =>
  readTime(updatedAt) ?? readTime(createdAt) ?? 0;

export const watchHandshakes: Watch<Handshakes> = (companyUid, publish) =>
  onSnapshot(
    query(
      collection(db, 'applications'),
      where('companyUid', '==', companyUid),
      where('status', 'in', HANDSHAKE_STATUSES),
      limit(MOST),
    ),
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      meterQuery('company-jobs · handshakes', docs, 'listen');
      const handshakes = docs.map((found) => ({ ...found.data(), id: found.id }) as Application);
      publish({
        handshakes: handshakes.sort((a, b) => lastChangeOf(b) - lastChangeOf(a)),
        // The device knows only those that it has happened to see.
        loading: metadata.fromCache,
      });
    },
    () => publish({ loading: false }),
  );
