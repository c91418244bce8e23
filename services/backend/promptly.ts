import { codeOf } from '@/utils/errorFields';
import { pause } from '@/utils/pause';
import { checkConnection } from './connection';
import { restartClient } from './restartClient';

/** Milliseconds; on a good line every write has arrived by then. */
const PATIENCE = 4_000;
/** A write may first have to open its way: on a slow line it gets the time of so many small questions more. */
const QUESTIONS = 4;

/**
 * Begins the document client anew when the line answers and the write still does not arrive. All lists are then asked for
 * again: on a slow line that would only hold the write up, so it gets the time that the line needs.
 */
async function helpWhenStuck(isWaiting: () => boolean) {
  await pause(PATIENCE);
  while (isWaiting()) {
    const asked = performance.now();
    if (!(await checkConnection())) {
      await pause(1_000);
      continue;
    }
    await pause((performance.now() - asked) * QUESTIONS);
    if (isWaiting()) void restartClient();
    return;
  }
}

/**
 * For a write that somebody waits for: of a short break of the line nothing tells, and the client may rest before it. It
 * then sends again what has arrived already, and the access rules refuse most things the second time: `hasArrived` looks.
 */
export async function promptly(write: Promise<void>, hasArrived: () => Promise<boolean>): Promise<void> {
  let isWaiting = true;
  void helpWhenStuck(() => isWaiting);
  try {
    await write;
  } catch (error) {
    if (codeOf(error) !== 'permission-denied' || !(await hasArrived().catch(() => false))) throw error;
  } finally {
    isWaiting = false;
  }
}
