/*
 * Keeps a live list of one company's applications whose status is among `HANDSHAKE_STATUSES`, the
 * latest change first. The query only filters; the order is left to the comparison handed to
 * `watchList`.
 */
import { collection, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import { HANDSHAKE_STATUSES } from '@/utils/applications/statusFacts';
import { readTime } from '@/utils/dates/readTime';
import type { Application } from './application';

/**
 * An application without a readable time counts as 0 and so sorts last.
 */
const lastChangeOf = ({ updatedAt, createdAt }: Application) =>
  readTime(updatedAt) ?? readTime(createdAt) ?? 0;

export const watchHandshakes: Watch<LiveItems<Application>> = (companyUid, publish, fail) =>
  watchList(
    'company-jobs · handshakes',
    query(
      collection(db, 'applications'),
      where('companyUid', '==', companyUid),
      where('status', 'in', HANDSHAKE_STATUSES),
    ),
    publish,
    fail,
    (a, b) => lastChangeOf(b) - lastChangeOf(a),
  );
