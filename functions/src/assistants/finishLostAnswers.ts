import { onSchedule } from 'firebase-functions/scheduler';
import { db, REGION, tree } from '../shared/backend';
import { type RunningAnswer, runningAnswers } from './conversation/runningAnswers';
import { StoredAnswer } from './mentor/StoredAnswer';

const LOST = 'Yanıt yarıda kaldı Kaptan, tekrar deneyelim. 🔄';
/** Longer than any answer may take. */
const LOST_AFTER_MS = 6 * 60_000;
const AT_ONCE = 500;

/** Ends answers whose server was stopped, and takes away progress that nobody followed to its end. */
export const finishLostAnswers = onSchedule({ schedule: 'every 5 minutes', region: REGION }, async () => {
  const before = new Date(Date.now() - LOST_AFTER_MS);
  await Promise.all([endMessages(before), removeProgress(before)]);
});

/** Also those whose question has never reached a server. */
async function endMessages(before: Date): Promise<void> {
  const waiting = db.collectionGroup('messages').where('isStreaming', '==', true);
  const { docs } = await waiting.where('createdAt', '<', before).limit(AT_ONCE).get();
  await Promise.all(docs.map(({ ref }) => new StoredAnswer(ref.path).fail(LOST)));
}

async function removeProgress(before: Date): Promise<void> {
  const { docs } = await runningAnswers.where('startedAt', '<', before).limit(AT_ONCE).get();
  await Promise.all(
    docs.map(async (record) => {
      await tree()
        .ref((record.data() as RunningAnswer).stream)
        .remove();
      await record.ref.delete();
    }),
  );
}
