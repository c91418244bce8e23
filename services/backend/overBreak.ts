import { codeOf, messageOf } from '@/utils/errorFields';
import { pause } from '@/utils/pause';
import { checkConnection } from './connection';

/** Milliseconds. */
const LONGEST_BREAK = 8_000;
const PAUSE = 1_000;

/** A line that breaks off is often soon back: the attempt is then made once more. For what may arrive twice. */
export async function overBreak<Result>(attempt: () => Promise<Result>): Promise<Result> {
  try {
    return await attempt();
  } catch (error) {
    if (!/unavailable$/.test(codeOf(error) ?? messageOf(error))) throw error;
    const end = Date.now() + LONGEST_BREAK;
    while (!(await checkConnection()) && Date.now() < end) await pause(PAUSE);
    return attempt();
  }
}
