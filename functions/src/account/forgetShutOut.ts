import { onSchedule } from 'firebase-functions/scheduler';
import { REGION, tree } from '../shared/backend';

/** By then every sign-in has been renewed, and says itself what it may open. */
const LONGEST_SIGN_IN = 2 * 3_600_000;

/** Nothing is kept about people who have gone. */
export const forgetShutOut = onSchedule({ schedule: 'every 60 minutes', region: REGION }, async () => {
  const shutOut: Record<string, number> = (await tree().ref('shutOut').get()).val() ?? {};
  const over = Object.keys(shutOut).filter((uid) => shutOut[uid]! < Date.now() - LONGEST_SIGN_IN);
  await tree()
    .ref('shutOut')
    .update(Object.fromEntries(over.map((uid) => [uid, null])));
});
