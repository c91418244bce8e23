import {
  collection,
  type DocumentReference,
  doc,
  getDoc,
  limit,
  onSnapshot,
  orderBy,
  query,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { askServerTime } from '@/services/backend/serverTime';
import { meterPointRead, meterQuery } from '@/services/meters/readMeter';
import type { Tournament, TournamentRound } from './tournament';
import {
  ANNOUNCED,
  announceResult,
  announceRound,
  nextToAnnounce,
  type TournamentAnnouncement,
  type TournamentNotice,
} from './tournamentAnnouncement';

const MOST_NOTICES = 5;

const tournamentOf = (id: string) => doc(db, 'tournaments', id);

async function read<Stored>(reference: DocumentReference): Promise<Stored | null> {
  const stored = await getDoc(reference);
  meterPointRead('Turnuva duyurusu', stored);
  return stored.exists() ? ({ ...stored.data(), id: stored.id } as Stored) : null;
}

export async function loadRoundAnnouncement(tournamentId: string, roundNumber: number, uid: string) {
  const tournament = tournamentOf(tournamentId);
  const [stored, round] = await Promise.all([
    read<Tournament>(tournament),
    read<TournamentRound>(doc(tournament, 'rounds', String(roundNumber))),
  ]);
  return stored && round && announceRound(stored, { ...round, roundNumber }, uid);
}

export async function loadResultAnnouncement(tournamentId: string, uid: string) {
  const tournament = await read<Tournament>(tournamentOf(tournamentId));
  return tournament && announceResult(tournament, uid);
}

/**
 * Tells of the newest notice that `isSeen` does not know, as it stands once `untilFree` lets it come. What cannot be loaded
 * is tried again with the next notice.
 */
export function subscribeTournamentAnnouncements(
  uid: string,
  isSeen: (key: string) => boolean,
  untilFree: () => Promise<void>,
  onAnnouncement: (announcement: TournamentAnnouncement) => void,
) {
  let newest = 0;
  return onSnapshot(
    query(
      collection(db, 'users', uid, 'notifications'),
      where('type', 'in', ANNOUNCED),
      orderBy('createdAt', 'desc'),
      limit(MOST_NOTICES),
    ),
    async ({ docs }) => {
      meterQuery('Turnuva duyuruları', docs, 'listen');
      const notices = docs.map((stored) => stored.data() as TournamentNotice);
      if (notices.length === 0) return;
      const next = nextToAnnounce(notices, isSeen, await askServerTime());
      if (!next) return;
      const { tournamentId, roundNumber } = next;
      const turn = ++newest;
      const load = (): Promise<TournamentAnnouncement | null> =>
        roundNumber === null
          ? loadResultAnnouncement(tournamentId, uid)
          : loadRoundAnnouncement(tournamentId, roundNumber, uid);
      const announcement = await untilFree()
        .then(() => (turn === newest ? load() : null))
        .catch(() => null);
      if (announcement) onAnnouncement(announcement);
    },
    () => {},
  );
}
