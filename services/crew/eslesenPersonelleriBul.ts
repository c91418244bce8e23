import { callFunction } from '@/services/backend/callFunction';
import type { ContactItem, MatchedAccount, MatchOrder } from './matchedAccount';

/** The most that one call of the server function takes. */
export const MATCH_BATCH_SIZE = 50;

type Answer = { matches?: (MatchedAccount | null)[] } | null;

/** The seafarers' accounts that fit these contacts: for each one its account, or null. */
export async function eslesenPersonelleriBul(
  items: readonly ContactItem[],
  order: MatchOrder,
): Promise<(MatchedAccount | null)[]> {
  const found: (MatchedAccount | null)[] = [];
  for (let start = 0; start < items.length; start += MATCH_BATCH_SIZE) {
    const batch = items
      .slice(start, start + MATCH_BATCH_SIZE)
      .map(({ email = '', phone = '' }) => ({ email, phone }));
    const answer = await callFunction<Answer>('matchCrewUsers', { items: batch, order });
    found.push(...batch.map((_, at) => answer?.matches?.[at] || null));
  }
  return found;
}
