import { getMessaging } from 'firebase-admin/messaging';
import { settings } from '../shared/settings';

const GONE = 'messaging/registration-token-not-registered';

/**
 * Pushes data to devices and names the tokens that no longer exist. Locally nothing is sent: an open page
 * shows new notifications by itself.
 */
export async function push(tokens: string[], data: Record<string, string>): Promise<string[]> {
  if (settings.isLocal || tokens.length === 0) return [];
  const { responses } = await getMessaging().sendEachForMulticast({ tokens, data });
  return tokens.filter((_, index) => responses[index]?.error?.code === GONE);
}
