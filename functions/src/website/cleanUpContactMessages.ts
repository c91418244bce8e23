import { Timestamp } from 'firebase-admin/firestore';
import { getStorage } from 'firebase-admin/storage';
import { onSchedule } from 'firebase-functions/scheduler';
import { db, REGION } from '../shared/backend';
import { DAY } from '../shared/rateLimit';

/** Longer than any message should stay; photos of messages that never arrived go with the others. */
const LONGEST = 21 * DAY;
const AT_ONCE = 300;

export const cleanUpContactMessages = onSchedule(
  { schedule: 'every day 04:20', timeZone: 'Europe/Istanbul', region: REGION },
  () => removeExpired(Date.now()),
);

export async function removeExpired(now: number): Promise<void> {
  await Promise.all([
    removeMessages('deleteAt', now),
    removeMessages('createdAt', now - LONGEST), // the sender has chosen the other day
    removePhotos(now - LONGEST),
  ]);
}

async function removeMessages(field: 'deleteAt' | 'createdAt', until: number): Promise<void> {
  const expired = db.collection('contact_messages').where(field, '<=', Timestamp.fromMillis(until));
  for (;;) {
    const { docs } = await expired.limit(AT_ONCE).get();
    const batch = db.batch();
    for (const { ref } of docs) batch.delete(ref);
    await batch.commit();
    if (docs.length < AT_ONCE) return;
  }
}

async function removePhotos(createdBefore: number): Promise<void> {
  const [photos] = await getStorage().bucket().getFiles({ prefix: 'contact_images/' });
  for (const photo of photos)
    if (Date.parse(photo.metadata.timeCreated!) < createdBefore) await photo.delete({ ignoreNotFound: true });
}
