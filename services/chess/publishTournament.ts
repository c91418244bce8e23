import { ref } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import { quietly } from '@/utils/quietly';
import { createTournament, updateTournamentDraft } from './tournamentService';

async function storePrizePicture(id: string, picture: Blob) {
  const prizeImageUrl = await uploadWithRetry(ref(storage, `tournaments/${id}/prize.jpg`), picture);
  await updateTournamentDraft(id, { prizeImageUrl });
}

/** Opens the registration and returns the tournament's id. It stands without a picture that could not be stored. */
export async function publishTournament(
  picture: Blob | null,
  ...tournament: Parameters<typeof createTournament>
): Promise<string> {
  // A write without a connection neither ends nor fails.
  if (!(await checkConnection())) throw Object.assign(new Error(), { code: 'unavailable' });
  const id = await createTournament(...tournament);
  if (picture) await storePrizePicture(id, picture).catch(quietly);
  return id;
}
