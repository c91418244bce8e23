import { updateAccount } from '@/services/account/accountStore';
import { checkConnection } from '@/services/backend/connection';
import type { ExperienceEntry } from '@/utils/profile/experience';

/**
 * Writes the whole list. A plain write, because the live account shows it before the answer comes: the next change
 * is built on what the account shows, and would bring back what this one removed.
 */
export async function storeExperience(uid: string, experience: ExperienceEntry[]) {
  if (!(await checkConnection())) throw new Error('network unavailable');
  await updateAccount(uid, { experience });
}
