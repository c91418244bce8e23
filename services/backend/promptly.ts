import { restartClient } from './restartClient';

/** Milliseconds; a slow line needs two seconds. */
const PATIENCE = 4_000;

/** For a write that somebody waits for: of a short break of the line nothing tells, and the client may rest before it. */
export async function promptly(write: Promise<void>): Promise<void> {
  const timer = setTimeout(restartClient, PATIENCE);
  try {
    await write;
  } finally {
    clearTimeout(timer);
  }
}
