import {
  collection,
  doc,
  getDoc,
  getDocs,
  limit,
  onSnapshot,
  query,
  serverTimestamp,
  setDoc,
  updateDoc,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterPointRead, meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { NEW_CHESS_RECORD } from '@/utils/chess/newChessRecord';
import { quietly } from '@/utils/quietly';
import { asName } from '@/utils/text/asName';
import type { ChessPlayer } from './chessGame';
import type { ChessProfile } from './chessProfile';

/** What is shown of a player; a missing name reads "Denizci". */
export type ShownPlayer = Partial<Pick<ChessPlayer, 'name' | 'photoURL' | 'rank' | 'vessel' | 'companyUid'>>;

const MOST_SHIPMATES = 100;

const profileOf = (uid: string) => doc(db, 'chessProfiles', uid);

const shownFields = ({ name, photoURL, rank, vessel, companyUid }: ShownPlayer) => ({
  name: asName(name) || 'Denizci',
  photoURL: photoURL ?? null,
  rank: rank ?? null,
  vessel: vessel ?? null,
  companyUid: companyUid ?? null,
});

export async function readChessProfile(uid: string): Promise<ChessProfile | null> {
  const stored = await getDoc(profileOf(uid));
  meterPointRead('Satranç profili', stored);
  return stored.exists() ? ({ ...stored.data(), uid } as ChessProfile) : null;
}

/** Creates the profile or brings it up to date, and returns it as it is stored. */
export async function ensureChessProfile(
  uid: string,
  player: ShownPlayer | Promise<ShownPlayer>,
): Promise<ChessProfile> {
  const [stored, current] = await Promise.all([readChessProfile(uid), player]);
  const shown = shownFields(current);
  const fields = Object.keys(shown) as (keyof typeof shown)[];
  if (stored && fields.every((field) => stored[field] === shown[field])) return stored;
  const updatedAt = serverTimestamp();
  if (stored) await updateDoc(profileOf(uid), { ...shown, updatedAt } satisfies DocumentChange<ChessProfile>);
  else
    await setDoc(profileOf(uid), {
      uid,
      ...shown,
      ...NEW_CHESS_RECORD,
      ...{ createdAt: updatedAt, updatedAt },
    } satisfies NewDocument<ChessProfile>);
  return (await readChessProfile(uid))!;
}

export const subscribeChessProfile = (uid: string, listener: (profile: ChessProfile | null) => void) =>
  onSnapshot(
    profileOf(uid),
    { includeMetadataChanges: true },
    (stored) => {
      if (!stored.exists() && stored.metadata.fromCache) return; // the device does not know all that there are
      listener(stored.exists() ? ({ ...stored.data(), uid } as ChessProfile) : null);
    },
    quietly, // the last known one stays
  );

export async function getShipChessProfiles(
  companyUid: string,
  vessel: string,
  exceptUid: string,
): Promise<ChessProfile[]> {
  const { docs } = await getDocs(
    query(
      collection(db, 'chessProfiles'),
      where('companyUid', '==', companyUid),
      where('vessel', '==', vessel),
      limit(MOST_SHIPMATES),
    ),
  );
  meterQuery('Gemideki satranç profilleri', docs);
  return docs
    .filter(({ id }) => id !== exceptUid)
    .map((stored) => ({ ...stored.data(), uid: stored.id }) as ChessProfile);
}
