import { callFunction } from '@/services/backend/callFunction';

/** "sent" when the other one has to answer; anything else means that the two are friends now. */
export async function sendFriendRequest(targetUid: string): Promise<string> {
  const answer = await callFunction<{ status?: string } | null>('sendFriendRequest', { targetUid });
  return answer?.status ?? 'sent';
}

export async function respondFriendRequest(requesterUid: string, accept: boolean): Promise<void> {
  await callFunction('respondFriendRequest', { requesterUid, accept });
}

export async function removeFriend(targetUid: string): Promise<void> {
  await callFunction('removeFriend', { targetUid });
}
