import { createHash } from 'node:crypto';
import type { ScanResult } from '@/utils/documents/scanResult';
import { db } from '../shared/backend';

type Reading = Omit<ScanResult, 'mode'>;
/** `passportReadings/{uid}`: what was found on a passport, until the passport is in the wallet. */
type PassportReading = { md5Hash: string; found: Reading };

const readingOf = (uid: string) => db.doc(`passportReadings/${uid}`);

export const keepReading = (uid: string, picture: Buffer, found: object) =>
  readingOf(uid).set({
    md5Hash: createHash('md5').update(picture).digest('base64'),
    found,
  } satisfies PassportReading);

/** Null for any other file than the picture that was read last. */
export async function findReading(uid: string, md5Hash: string | undefined): Promise<Reading | null> {
  const kept = (await readingOf(uid).get()).data() as PassportReading | undefined;
  return kept && kept.md5Hash === md5Hash ? kept.found : null;
}

export const forgetReading = (uid: string) => readingOf(uid).delete();
