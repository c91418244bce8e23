import { codeOf } from '@/utils/errorFields';
import { restartClient } from './restartClient';

/** Milliseconds; a slow line needs two seconds. */
const PATIENCE = 4_000;

/**
 * For a write that somebody waits for: of a short break of the line nothing tells, and the client may rest before it. It
 * then sends again what has arrived already, and the access rules refuse most things the second time: `hasArrived` looks.
 */
export async function promptly(write: Promise<void>, hasArrived: () => Promise<boolean>): Promise<void> {
  const timer = setTimeout(restartClient, PATIENCE);
  try {
    await write;
  } catch (error) {
    if (codeOf(error) !== 'permission-denied' || !(await hasArrived().catch(() => false))) throw error;
  } finally {
    clearTimeout(timer);
  }
}
