import {
  collection,
  type DocumentReference,
  doc,
  type FirestoreError,
  getDocFromServer,
  limit,
  onSnapshot,
  orderBy,
  query,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { askServerTime } from '@/services/backend/serverTime';
import { meterPointRead, meterQuery } from '@/services/meters/readMeter';
import { untilLoaded } from '@/utils/keepTrying';
import { quietly } from '@/utils/quietly';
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

/** What the device remembers may be older than the round. */
async function read<Stored>(reference: DocumentReference): Promise<Stored | null> {
  const stored = await getDocFromServer(reference);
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
 * Tells of the newest notice that `isSeen` does not know, as it stands once `untilFree` lets it come. The line may have gone
 * since the notice came: then it tells as soon as there is one.
 */
export function subscribeTournamentAnnouncements(
  uid: string,
  isSeen: (key: string) => boolean,
  untilFree: () => Promise<void>,
  onAnnouncement: (announcement: TournamentAnnouncement) => void,
) {
  let newest = 0;
  const stop = onSnapshot(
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
      const load = async (): Promise<TournamentAnnouncement | null> => {
        if (turn !== newest) return null;
        return roundNumber === null
          ? loadResultAnnouncement(tournamentId, uid)
          : loadRoundAnnouncement(tournamentId, roundNumber, uid);
      };
      const unlessRefused = (error: FirestoreError) => {
        if (error.code === 'unavailable') throw error;
        return null;
      };
      await untilFree();
      const announcement = await untilLoaded(() => load().catch(unlessRefused));
      if (announcement) onAnnouncement(announcement);
    },
    quietly,
  );
  return () => {
    newest++;
    stop();
  };
}
