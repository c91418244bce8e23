import { onSchedule } from 'firebase-functions/scheduler';
import { REGION, tree } from '../shared/backend';
import { type RunningAnswer, runningAnswers } from './conversation/runningAnswers';
import { StoredAnswer } from './mentor/StoredAnswer';

const LOST = 'Yanıt yarıda kaldı Kaptan, tekrar deneyelim. 🔄';
/** Longer than any answer may take. */
const LOST_AFTER_MS = 6 * 60_000;

/** Ends answers whose server was stopped, and takes away progress that nobody followed to its end. */
export const finishLostAnswers = onSchedule({ schedule: 'every 5 minutes', region: REGION }, async () => {
  const old = await runningAnswers
    .where('startedAt', '<', new Date(Date.now() - LOST_AFTER_MS))
    .limit(500)
    .get();
  await Promise.all(
    old.docs.map(async (record) => {
      const { stream, message } = record.data() as RunningAnswer;
      if (message) await new StoredAnswer(message).fail(LOST);
      await tree().ref(stream).remove();
      await record.ref.delete();
    }),
  );
});
