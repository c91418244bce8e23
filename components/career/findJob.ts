import { isConnected } from '@/services/backend/connection';
import type { JobCard } from '@/services/career/answerCards';
import {
  type CardJob,
  type MarketSnapshot,
  postIdOfCard,
  withOpinion,
} from '@/services/career/marketSnapshot';
import { readJob } from '@/services/jobs/readJobPage';
import { codeOf } from '@/utils/errorFields';
import { isPublished } from '@/utils/jobs/postFacts';

/**
 * The published post that a card stands for, as it is stored now: an answer may be days old. Null when there is none; fails
 * when that cannot be known.
 */
export async function findJob(card: JobCard, market: MarketSnapshot['jobs']): Promise<CardJob | null> {
  const id = postIdOfCard(card, market);
  if (!id) return null;
  if (!isConnected()) throw new Error('unavailable');
  try {
    const job = await readJob(id);
    return job && isPublished(job) ? withOpinion(job, card) : null;
  } catch (error) {
    if (codeOf(error) === 'permission-denied') return null;
    throw error;
  }
}
