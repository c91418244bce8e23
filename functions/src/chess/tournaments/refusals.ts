/*
 * Holds the refusals that tournament calls share, and reads the tournament's id from what a caller
 * sent.
 */
import { HttpsError } from 'firebase-functions/https';
import { invalid, isPathSegment } from '../../shared/input';

export const refuse = (message: string) => new HttpsError('failed-precondition', message);
export const unfitting = () => refuse('Turnuva bu işlem için uygun durumda değil.');

export function readTournamentId(data: unknown): string {
  // Data that is null or absent becomes an empty object, so it ends in the refusal below and not
  // in a TypeError. The id must be a single path segment because document paths are built from it.
  const { tournamentId } = (data ?? {}) as { tournamentId?: unknown };
  if (!isPathSegment(tournamentId)) throw invalid('Turnuva bulunamadı.');
  return tournamentId;
}
